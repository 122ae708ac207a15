import { FloatingButton } from '@/components/touch/FloatingButton';
import { HttpUtils } from '@/services/http/HttpUtils';

/** Floats over the quotes and leads to those who open accounts. */
export const OpenAccountButton = () => (
  <FloatingButton
    icon="compose"
    text="开户"
    label="期货开户"
    testID="open-account"
    onPress={() => HttpUtils.navigate('OpenAccountPage1')}
  />
);
