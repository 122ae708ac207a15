import type { ImageSourcePropType } from 'react-native';

import home from '@imgs/tab/home.png';
import homeSelected from '@imgs/tab/home_selected.gif';
import my from '@imgs/tab/my.png';
import mySelected from '@imgs/tab/my_selected.gif';
import spot from '@imgs/tab/spot.png';
import spotSelected from '@imgs/tab/spot_selected.gif';
import vip from '@imgs/tab/vip1.png';
import vipSelected from '@imgs/tab/vip.gif';
import auction from '@imgs/tab/zichan.png';
import auctionSelected from '@imgs/tab/zichan1.gif';

import type { TabName } from './navigationTypes';

type TabEntry = {
  name: TabName;
  label: string;
  normalImage: ImageSourcePropType;
  selectedImage: ImageSourcePropType;
};

/** The tab bar from left to right. */
export const tabs: readonly TabEntry[] = [
  { name: 'HomePage', label: '首页', normalImage: home, selectedImage: homeSelected },
  { name: 'SpotPage', label: '行情', normalImage: spot, selectedImage: spotSelected },
  { name: 'VipPage', label: '报告', normalImage: vip, selectedImage: vipSelected },
  { name: 'AuctionIndexPage', label: '处置', normalImage: auction, selectedImage: auctionSelected },
  { name: 'MyPage', label: '我的', normalImage: my, selectedImage: mySelected },
];

export const isTab = (name: string): name is TabName => tabs.some((tab) => tab.name === name);
