import { Button, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { HttpUtils } from '@/services/http/HttpUtils';
import { __APP_MODAL_BOX_NOTIFICATION__, events } from '@/base/events';

type Props = { text?: string };

/** Tells that the membership runs out, in the app's modal box. */
export function RenewalPromptView({ text = '' }: Props) {
  const renew = () => {
    HttpUtils.navigate('PurchasePage');
    events.emit(__APP_MODAL_BOX_NOTIFICATION__, { action: 'close' });
  };
  return (
    <View style={styles.view}>
      <Text fixedSize style={styles.text}>
        {text}
      </Text>
      <Button title="去续费" color="#841584" onPress={renew} />
    </View>
  );
}

/** Shows the notice in the app's modal box. */
export function openRenewalPrompt(text: string): void {
  const view = <RenewalPromptView text={text} />;
  events.emit(__APP_MODAL_BOX_NOTIFICATION__, { action: 'open', view });
}

const styles = StyleSheet.create({
  view: { alignItems: 'center' },
  text: { margin: 10, marginBottom: 30, fontSize: 16, color: '#333333' },
});
