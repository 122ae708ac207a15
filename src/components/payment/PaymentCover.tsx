import { useEffect, useLayoutEffect } from 'react';

import { closeRenewalPrompt } from '@/components/dialogs/RenewalPromptView';
import { LoadingView } from '@/components/status/LoadingView';
import { buying } from '@/services/payment/buying';
import { useObserved } from '@/services/state/Observed';
import type { Payment } from '@/services/payment/Payment';

/** Keeps touches from the whole screen while an order is being made or was just paid. */
export function PaymentCover({ payment }: { payment: Payment }) {
  const { busy, text } = useObserved(payment);
  // The screen's first loads wait for this.
  useLayoutEffect(() => payment.checkUser(), [payment]);
  useEffect(() => {
    // The login on the way here may have opened it.
    closeRenewalPrompt();
    return buying.enterShop();
  }, []);
  return <LoadingView isVisible={busy} text={text} />;
}
