import type { ComponentProps, ReactNode } from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import type { NavigatorBarProps } from '@/components/bars/ZVNavigatorBar';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { LoadingView } from '@/components/status/LoadingView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { callPhone } from '@/services/tools/phone';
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
export function AccountForm({ submitEnabled = true, ...props }: Props) {
  return (
    <ScreenFrame
      screen={props.screen}
      bar={{ barBGColor: 'white', ...props.bar }}
      loadingText={props.busyText}
    >
      <ScrollView
        style={styles.scroller}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        <Pressable accessible={false} style={styles.form} onPress={Keyboard.dismiss}>
          {props.heading}
          {props.children}
          <AgreementRow isAgree={props.isAgree} onAgree={props.onAgree} />
          <ZVTouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.8}
            disabled={!submitEnabled}
            style={[styles.submit, !submitEnabled && styles.busy]}
            onPress={props.onSubmit}
          >
            <Text style={styles.submitText}>{props.submitText}</Text>
          </ZVTouchableOpacity>
          <View style={styles.links}>
            <FormLink text={props.otherText} onPress={props.onOther} />
            <FormLink text="遇到问题" onPress={() => callPhone(settings.hotline)} />
          </View>
        </Pressable>
      </ScrollView>
      <LoadingView isVisible={Boolean(props.loadingText)} text={props.loadingText ?? undefined} />
    </ScreenFrame>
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
  scroller: { flex: 1 },
  form: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 28, paddingBottom: 32 },
  submit: {
    minHeight: 48,
    marginTop: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: '#3675FC',
  },
  busy: { opacity: 0.5 },
  submitText: { fontSize: 17, fontWeight: '600', color: 'white' },
  links: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 20 },
  link: { fontSize: 14, color: '#666666' },
});
