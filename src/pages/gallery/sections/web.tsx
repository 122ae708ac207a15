/*
 * Demonstration screens for HTML: a whole page in a web frame that grows to its content, and
 * fragments drawn by HtmlBlock. For the first, the fragment passes through cleanHtml and is
 * wrapped in a page once, when the module loads. The frame then reports its height, messages and
 * link requests back into state, which is printed below it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { HtmlBlock } from '@/components/web/HtmlBlock';
import { WebFrame } from '@/components/web/WebFrame';
import { cleanHtml } from '@/services/html/cleanHtml';
import { HttpUtils } from '@/services/http/HttpUtils';
import { settings } from '@/settings';

import { Case } from './Case';

/**
 * The script, the image's error handler and the `javascript:` link all carry the words 不该出现,
 * "should not appear". The screen prints what its frame reports, so a message from one of them
 * would be readable there.
 */
const BODY = `<h3 style="color:#3675FC">今日废钢</h3><p>华东重废 <b>2450</b> 元/吨。<a href="http://toPay">查看更多</a></p>
  <details><summary>展开</summary><p>华北重废 2390 元/吨。</p><p>华南重废 2400 元/吨。</p></details>
  <a href="javascript:parent.postMessage('不该出现', '*')">无效链接</a>
  <img src="x" onerror="window.postMessage('不该出现')"><script>window.postMessage('不该出现')</script>`;

const PAGE = `<!doctype html><html><head><meta name="viewport" content="width=device-width, initial-scale=1">
  <style>body { margin: 0; padding: 12px; font: 16px/1.6 sans-serif }</style></head>
  <body>${cleanHtml(BODY)}</body></html>`;

/** HTML from a server in a frame as high as its content. */
function Article() {
  // Starts at 1 and not 0, so the frame has some size before its first report. Each `onHeight`
  // then resizes the surrounding View, and the outer ScrollView does the scrolling.
  const [height, setHeight] = useState(1);
  const [said, setSaid] = useState('');
  return (
    <ScrollView>
      <View testID="article" style={{ height }}>
        <WebFrame
          source={{ html: PAGE }}
          scrollEnabled={false}
          onHeight={setHeight}
          onMessage={setSaid}
          onRequest={(link) => {
            // The requested address is shown as text, and the false below it is the answer handed
            // back to the frame.
            setSaid(link);
            return false;
          }}
        />
      </View>
      <Text style={styles.below}>正文高 {height}</Text>
      <Text style={styles.below}>{said}</Text>
    </ScrollView>
  );
}

/**
 * Mixes what a description may hold: a picture, a script, a run of 52 letters with no place to
 * break, a table, a folding part, and links with a relative and an absolute address.
 */
const LOT = `<p>江苏某钢厂处置一批废旧设备，现场看货，联系电话：13800138000（王经理）。</p>
  <img src="${settings.imageHost}/pictures/lot/2.jpg"><script>document.body.innerHTML = ''</script>
  <p>编号ABCDEFGHIJKLMNOPQRSTUVWXYZABCDEFGHIJKLMNOPQRSTUVWXYZ</p>
  <table><tr><td>品名</td><td>数量</td></tr><tr><td>行车</td><td>3台</td></tr></table>
  <details><summary>竞价须知</summary><p>保证金5万元，竞价结束后三个工作日内退还。</p></details>
  <p><a href="/quan/help.do">竞价规则</a> <a href="https://example.com/">来源</a></p>`;

function Blocks() {
  // The `!` checks nothing at run time, so the navigation must have been set before this screen is
  // drawn.
  const navigation = HttpUtils.navigation!;
  return (
    <ScrollView>
      <Case name="拍卖详情">
        <HtmlBlock html={LOT} navigation={navigation} />
      </Case>
      <Case name="没有内容">
        <HtmlBlock html={null} navigation={navigation} />
      </Case>
      <Case name="只能看">
        <HtmlBlock inert fontSize={14} color="#545454" html={LOT} navigation={navigation} />
      </Case>
    </ScrollView>
  );
}

export const webSections = [
  { title: '正文', View: Article },
  { title: '网页片段', View: Blocks },
];

const styles = StyleSheet.create({ below: { padding: 12, fontSize: 14, color: '#808080' } });
