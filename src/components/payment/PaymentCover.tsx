import { LoadingView } from '@/components/status/LoadingView';
import { useObserved } from '@/services/state/Observed';
import type { Payment } from '@/services/payment/Payment';

/** Keeps touches from the whole screen while an order is being made or was just paid. */
export function PaymentCover({ payment }: { payment: Payment }) {
  const { busy, text } = useObserved(payment);
  return <LoadingView isVisible={busy} text={text} />;
}
