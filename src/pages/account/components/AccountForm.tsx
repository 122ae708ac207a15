import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { NavigatorBarProps } from '@/components/bars/ZVNavigatorBar';
import { FormPage } from '@/components/form/FormPage';
import type { ScreenFrame } from '@/components/screen/ScreenFrame';
import { LoadingView } from '@/components/status/LoadingView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { callPhone } from '@/services/device/phone';
import { settings } from '@/settings';

import { AgreementRow } from './AgreementRow';

type Props = {
  screen: ComponentProps<typeof ScreenFrame>['screen'];
  bar: NavigatorBarProps;
  /** What stands above the fields. */
  heading: ReactNode;
  /** The fields. */
  children: ReactNode;
  isAgree: boolean;
  onAgree(): void;
  submitText: string;
  submitEnabled?: boolean;
  onSubmit(): void;
  /** The other way in, below the main button. */
  otherText: string;
  onOther(): void;
  /** Shown while a request of the screen runs. */
  busyText: string;
  /** What else runs right now; the form is covered meanwhile. */
  loadingText?: string | null;
};

/** The form by which a user gets into the app: fields, agreement, main button and a line of links. */
export function AccountForm(props: Props) {
  return (
    <FormPage
      screen={props.screen}
      bar={{ barBGColor: 'white', ...props.bar }}
      busyText={props.busyText}
      submitText={props.submitText}
      submitEnabled={props.submitEnabled}
      onSubmit={props.onSubmit}
      footer={
        <View style={styles.links}>
          <FormLink text={props.otherText} onPress={props.onOther} />
          <FormLink text="遇到问题" onPress={() => callPhone(settings.hotline)} />
        </View>
      }
      cover={<LoadingView isVisible={Boolean(props.loadingText)} text={props.loadingText ?? undefined} />}
    >
      {props.heading}
      {props.children}
      <AgreementRow isAgree={props.isAgree} onAgree={props.onAgree} />
    </FormPage>
  );
}

function FormLink({ text, onPress }: { text: string; onPress(): void }) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" hitSlop={10} onPress={onPress}>
      <Text style={styles.link}>{text}</Text>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 20 },
  link: { fontSize: 14, color: '#666666' },
});
