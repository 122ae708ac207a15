import { TierPurchasePage } from '@/components/payment/TierPurchasePage';
import type { ScreenProps } from '@/base/navigationTypes';

/** Sells the membership for offers of non-ferrous scrap. */
export default class FyszyPurchasePage extends TierPurchasePage {
  constructor(props: ScreenProps) {
    super(props, 'corp/queryFysMoney.do');
  }
}
