import type { ScreenProps } from '@/base/navigationTypes';

import { type RightsOffer, RightsPurchasePage } from './rights/RightsPurchasePage';

const MEMBERSHIP: RightsOffer = {
  actions: {
    rights: 'mobile/zelvoPayNav.do',
    prices: 'corp/queryZelvoPayMoney.do',
    order: 'pay/appMealOrder.do',
  },
  title: (isMember) => (isMember ? '续费页面' : '开通会员'),
  rightsHead: '选择会员权限',
  timeHead: '选择会员时长',
  hasPrices: true,
};

/** Sells a membership made of groups of rights. */
export default class NewPurchasePage extends RightsPurchasePage {
  constructor(props: ScreenProps) {
    super(props, MEMBERSHIP);
  }
}
