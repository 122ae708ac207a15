/*
 * Puts the payment components together as one purchase page with fixed prices. The chosen index
 * selects the option, and the pay bar takes its amount and saving from that option. A single
 * agreement object links the row, the popup and the submit button.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AgreementRow } from '@/components/payment/AgreementRow';
import { MembershipAgreementPopup } from '@/components/payment/MembershipAgreementPopup';
import { PayBar } from '@/components/payment/PayBar';
import { PaySectionHead } from '@/components/payment/PaySectionHead';
import { PriceOptions } from '@/components/payment/PriceOptions';
import { WeChatRow } from '@/components/payment/WeChatRow';
import { MembershipAgreement } from '@/services/payment/MembershipAgreement';
import { savingOf } from '@/services/payment/prices';
import { ToastUtils } from '@/services/alerts/ToastUtils';

/**
 * The first option has equal prices; the second is 196 lower, 1764 against 1960.
 */
const OPTIONS = [
  { longTime: 1, costPrice: 980, specialPrice: 980 },
  { longTime: 2, costPrice: 1960, specialPrice: 1764 },
];

function Purchase() {
  // Starts on the second option, so the bar first shows an amount of 1764.
  const [index, setIndex] = useState(1);
  // Created once per mount. The row, the popup and `whenAgreed` have to share this instance; a new
  // one on each render would drop the state it holds.
  const [agreement] = useState(() => new MembershipAgreement());
  // Not state of its own: it is read anew from the index, so amount and saving cannot drift from
  // the choice.
  const price = OPTIONS[index];
  return (
    <View style={styles.page}>
      <ScrollView>
        <PaySectionHead text="请选择购买时长" />
        <PriceOptions options={OPTIONS} unit="年" index={index} onChoose={setIndex} />
        <PaySectionHead text="请选择支付方式" />
        <WeChatRow />
      </ScrollView>
      <AgreementRow agreement={agreement} />
      <PayBar
        amount={price.specialPrice}
        saving={savingOf(price)}
        onSubmit={() => agreement.whenAgreed(() => ToastUtils.show('结算'))}
      />
      <MembershipAgreementPopup agreement={agreement} />
    </View>
  );
}

export const paymentSections = [{ title: '支付', View: Purchase }];

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
