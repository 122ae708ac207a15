import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { WebFrame } from '@/components/web/WebFrame';
import { cleanHtml } from '@/services/html/cleanHtml';

const BODY = `<h3 style="color:#3675FC">今日废钢</h3><p>华东重废 <b>2450</b> 元/吨。<a href="http://toPay">查看更多</a></p>
  <details><summary>展开</summary><p>华北重废 2390 元/吨。</p><p>华南重废 2400 元/吨。</p></details>
  <a href="javascript:parent.postMessage('不该出现', '*')">无效链接</a>
  <img src="x" onerror="window.postMessage('不该出现')"><script>window.postMessage('不该出现')</script>`;

const PAGE = `<!doctype html><html><head><meta name="viewport" content="width=device-width, initial-scale=1">
  <style>body { margin: 0; padding: 12px; font: 16px/1.6 sans-serif }</style></head>
  <body>${cleanHtml(BODY)}</body></html>`;

/** HTML from a server in a frame as high as its content. */
function Article() {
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

export const webSections = [{ title: '正文', View: Article }];

const styles = StyleSheet.create({ below: { padding: 12, fontSize: 14, color: '#808080' } });
