import { TierPurchasePage } from '@/components/payment/TierPurchasePage';
import type { ScreenProps } from '@/base/navigationTypes';

/** Sells the membership of the disposal board. */
export default class AuctionPurchasePage extends TierPurchasePage {
  constructor(props: ScreenProps) {
    super(props, 'corp/queryZelvoDisPayMoney.do');
  }
}
