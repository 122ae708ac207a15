import type { ComponentProps, ReactNode } from 'react';
import { Keyboard, Pressable, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { NavigatorBarProps } from '@/components/bars/ZVNavigatorBar';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = {
  screen: ComponentProps<typeof ScreenFrame>['screen'];
  bar: NavigatorBarProps;
  /** Shown while a request of the screen runs. */
  busyText?: string;
  children: ReactNode;
  /** Lets the fields reach from side to side, as rows and photos do. */
  isWide?: boolean;
  submitText: string;
  submitEnabled?: boolean;
  /** How the page and its button differ from the usual ones. */
  style?: StyleProp<ViewStyle>;
  submitStyle?: StyleProp<ViewStyle>;
  onSubmit(): void;
  /** Stands under the button. */
  footer?: ReactNode;
  /** Lies over the form. */
  cover?: ReactNode;
  /** Lies over the bar, too. */
  overlay?: ReactNode;
};

/** A screen with fields and one main button; a tap beside them hides the keyboard. */
export function FormPage({ submitEnabled = true, isWide, ...props }: Props) {
  return (
    <ScreenFrame
      screen={props.screen}
      bar={props.bar}
      loadingText={props.busyText}
      overlay={props.overlay}
      style={props.style}
    >
      <ScrollView style={styles.scroller} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <Pressable accessible={false} style={[styles.form, !isWide && styles.column]} onPress={Keyboard.dismiss}>
          <View style={!isWide && styles.inset}>{props.children}</View>
          <View style={styles.inset}>
            <ZVTouchableOpacity
              accessibilityRole="button"
              activeOpacity={0.8}
              disabled={!submitEnabled}
              style={[styles.submit, props.submitStyle, !submitEnabled && styles.busy]}
              onPress={props.onSubmit}
            >
              <Text style={styles.submitText}>{props.submitText}</Text>
            </ZVTouchableOpacity>
            {props.footer}
          </View>
        </Pressable>
      </ScrollView>
      {props.cover}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  scroller: { flex: 1 },
  form: { width: '100%', paddingBottom: 32 },
  column: { maxWidth: 480, alignSelf: 'center' },
  inset: { paddingHorizontal: 28 },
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
});
