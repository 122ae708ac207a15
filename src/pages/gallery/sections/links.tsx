/*
 * Draws a scrolling list of sample links, each a title with an `open` function that runs when its
 * row is pressed. Two small builders make most of the entries, and the rest call the link services
 * directly. Nothing opens before a press, because every entry wraps its call in a function.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableHighlight } from '@/components/touch/ZVTouchableHighlight';
import { ActionUtils } from '@/services/links/ActionUtils';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import { navigateLink } from '@/services/links/navigateLink';

/**
 * `pid` falls back to 1, so only an entry that passes a third argument, such as 21, differs.
 */
const menu = (pName: string, pURL: string, pid = 1) => ({
  title: `菜单 ${pName}`,
  // The link goes in twice: as the target itself and as `pURL` inside the menu entry.
  open: () => navigateLink(pURL, { id: 7, pid, pName, pURL }),
});
const ad = (name: string, link: string) => ({
  title: `广告 ${name}`,
  open: () => ActionUtils.intentAction(null, link),
});

/** One link of each kind that the server sends. */
const links = [
  menu('钢厂调价', 'duvavavtiaojiaByDuvavav', 21),
  menu('废钢现货', 'pelkoByDuvavav'),
  menu('行情', 'SpotPage'),
  menu('方坯行情', 'duvavavtiaojiaByfangpi'),
  menu('网页', 'https://example.com/?topBar=true'),
  menu('总经理信箱', 'mailbox'),
  menu('其他栏目', 'unknownKey'),
  ad('数据宝', 'treasure'),
  ad('处置公告', 'disposal'),
  ad('小程序', 'gh_000000000000'),
  ad('电话', 'tel:4000000000'),
  { title: '处置 求购', open: () => AuctionUtils.intentAction(null, 'zc_buy', false, '求购') },
  {
    title: '处置 无权限',
    // The call of the entry before it plus a final `false`, the no-permission case of the title.
    open: () => AuctionUtils.intentAction(null, 'zc_buy', false, '求购', false),
  },
  {
    title: '报价 重废',
    open: () => ActionUtils.productAction({ pid: 9, name: '重废', avg: 2500, uad: 10 }),
  },
];

/**
 * Titles double as React keys, so two links must not share one.
 */
function Links() {
  return (
    <ScrollView>
      {links.map(({ title, open }) => (
        <ZVTouchableHighlight key={title} underlayColor="#f2f2f2" style={styles.row} onPress={open}>
          <Text style={styles.title}>{title}</Text>
        </ZVTouchableHighlight>
      ))}
    </ScrollView>
  );
}

export const linkSections = [{ title: '链接', View: Links }];

const styles = StyleSheet.create({
  row: { padding: 15, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#d8d8d8' },
  title: { fontSize: 16, color: '#202020' },
});
