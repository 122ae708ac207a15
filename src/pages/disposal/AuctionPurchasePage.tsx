import { TierPurchasePage } from '@/components/payment/TierPurchasePage';
import type { ScreenProps } from '@/shell/navigationTypes';

/** Sells the membership of the disposal board. */
export default class AuctionPurchasePage extends TierPurchasePage {
  constructor(props: ScreenProps) {
    super(props, 'corp/queryZelvoDisPayMoney.do');
  }
}
