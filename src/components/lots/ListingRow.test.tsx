import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { openedScreens } from '@/services/links/openedScreens.fixture';
import type { DisposalLotSummary } from '@/services/lots/lotSummary';

import { ListingRow } from './ListingRow';

const row: DisposalLotSummary = { articleId: 7, title: '报废公交车', region: '江苏 无锡', updateTime: '16:05', isToday: true };
const auction = { ...row, label: 'auction', noticeTypeName: '拍卖公告', biddingMethod: '网络竞价', auctionBidsTime: '06-03 17:00' };
const colorOf = (text: string | RegExp) => StyleSheet.flatten(screen.getByText(text).props.style).color;

test.each([
  [{ ...row, label: 'sell' }, 'AuctionDetailPages', { id: 7, type: 'sell' }],
  [auction, 'AuctionDetailPages2', { id: 7, type: 'auction' }],
  [{ ...row, label: 'other' }, 'AuctionDetailPages', { id: 7, type: 'other' }],
  [{ ...auction, articleId: undefined, targetId: '9' }, 'AuctionDetailPages2', { id: '9', type: 'auction' }],
])('%o opens %s', (listing, route, data) => {
  const opened = openedScreens();
  render(<ListingRow row={listing} opener={{ fromSearch: true }} />);
  fireEvent.press(screen.getByText('报废公交车'));
  expect(opened).toMatchObject([{ route, data: { title: '报废公交车', ...data, fromSearch: true } }]);
});

test('only auctions have tags and a bidding time; a read one is grey', () => {
  const { rerender } = render(<ListingRow row={{ ...auction, label: 'other' }} />);
  expect(screen.queryByText(/拍卖公告|网络竞价|06-03/)).toBeNull();
  rerender(<ListingRow row={auction} />);
  expect([colorOf('拍卖公告'), colorOf('网络竞价'), colorOf('16:05')]).toEqual(['red', '#F49A22', 'red']);
  rerender(<ListingRow row={auction} ids={['7']} />);
  expect(['报废公交车', '拍卖公告', '网络竞价', '16:05'].map(colorOf)).toEqual(Array(4).fill('#A7A7A7'));
  rerender(<ListingRow row={auction} ids={['7']} isPlain />);
  expect(['报废公交车', '拍卖公告', '16:05'].map(colorOf)).toEqual(['#A7A7A7', 'red', 'red']);
  expect(screen.queryByText('网络竞价')).toBeNull();
});

test.each([[5, true], ['5', true], [4, false], [null, false]])('permission role %p', (permissionRoles, isMarked) => {
  render(<ListingRow row={{ ...row, label: 'buy', permissionRoles }} />);
  expect(screen.queryAllByText('会员')).toHaveLength(isMarked ? 1 : 0);
  expect(screen.getByText('求购')).toBeTruthy();
});

test('every hit of a search is red, and a listing without one says where it is', () => {
  const { rerender } = render(<ListingRow row={{ ...row, title: '废钢换废钢' }} keyword="废钢" />);
  expect(screen.getAllByText('废钢')).toHaveLength(2);
  expect(screen.getByText('废钢换废钢')).toBeTruthy();
  rerender(<ListingRow row={row} keyword="轧辊" />);
  expect(screen.getByText('报废公交车（轧辊在正文中）')).toBeTruthy();
});
