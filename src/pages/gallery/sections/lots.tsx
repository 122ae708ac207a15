/*
 * Draws sample disposal listings through `ListingRow`, first plain and then two of them again with
 * `ids` and a `keyword`. The rows are fixed data, so the page needs no request for them, and only
 * the pictures come from the image host.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { ListingRow } from '@/components/lots/ListingRow';
import type { DisposalLotSummary } from '@/services/lots/lotSummary';
import { settings } from '@/settings';

const photo = `${settings.imageHost}/pictures/press/3.jpg`;
/**
 * Defaults for every row. They are spread first, so a field written after them wins: row 3 ends
 * with `isToday` false and its own date in place of 16:05.
 */
const place = { region: '江苏 无锡', updateTime: '16:05', isToday: true, defaultPicUrl: photo };

/**
 * The roles appear once as the string '5' and once as the number 5, so both forms reach the row.
 */
const ROWS: DisposalLotSummary[] = [
  { ...place, articleId: 1, label: 'sell', title: '芜湖：100台旧织机及配件，现场看货，价高者得，欢迎各地同行来电', permissionRoles: '5' },
  { ...place, articleId: 2, label: 'buy', title: '长期求购56台闲置反应釜', defaultPicUrl: '' },
  { ...place, articleId: 3, label: 'dispose', title: '宁波通宇83台旧车床处置公告', isToday: false, updateTime: '2025-05-28' },
  { ...place, articleId: 4, label: 'auction', title: '潍坊大禹98吨不锈钢管道及储罐拍卖公告', permissionRoles: 5, noticeTypeName: '拍卖公告', biddingMethod: '网络竞价', auctionBidsTime: '06-03 17:00' },
  { ...place, articleId: 5, label: 'auction', title: '没有标签和时间的拍卖' },
  { ...place, articleId: 6, label: 'other', title: '其他信息', noticeTypeName: '不显示' },
];

/**
 * Rows 2 and 4 are drawn twice with the same keys. That causes no clash, because each mapped array
 * is a separate child and React compares keys only within one array.
 */
const Listings = () => (
  <ScrollView style={styles.page} contentContainerStyle={styles.rows}>
    {ROWS.map((row) => (
      <ListingRow key={row.articleId} row={row} />
    ))}
    {[ROWS[1], ROWS[3]].map((row) => (
      <ListingRow key={row.articleId} row={row} ids={['2', '4']} keyword="反应釜" />
    ))}
  </ScrollView>
);

export const lotSections = [{ title: '处置信息', View: Listings }];

const styles = StyleSheet.create({
  page: { backgroundColor: '#F5F5F5' },
  rows: { gap: 10, padding: 5 },
});
