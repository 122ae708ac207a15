/*
 * Lays out a form screen as a white scrolling card below a welcome text, all on a blue gradient
 * that fills the page. The caller passes its screen and overlay through to ScreenFrame, names the
 * service for the heading and gives the fields as children. CardButton is meant to be placed among
 * those children, so it scrolls with the card and does not stick to the bottom of the screen.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/**
 * Both props are taken from the type of ScreenFrame, so they follow it when it changes.
 */
type Props = Pick<ComponentProps<typeof ScreenFrame>, 'screen' | 'overlay'> & {
  /** What the user is welcomed to. */
  service: string;
  /**
   * Drawn inside the ScrollView, so a child that should cover the whole screen belongs in overlay.
   */
  children: ReactNode;
};

/**
 * The texts also serve as React keys, so no two of them may be equal.
 */
const CLAIMS = ['千万用户流量', '精确定位需求用户'];

/** A white card that scrolls, under a welcome on blue. */
export const WelcomeFrame = ({ screen, overlay, service, children }: Props) => (
  <LinearGradient colors={['#719bfd', '#F8F8F8']} end={{ x: 0.5, y: 0.5 }} start={{ x: 0.5, y: 0 }} style={styles.page}>
    <ScreenFrame
      screen={screen}
      bar={{ barBGColor: 'transparent', backButtonColor: 'white' }}
      overlay={overlay}
      style={styles.clear}
      header={
        <View style={styles.head}>
          <Text style={styles.heading}>{`欢迎使用泽沃 ${service}`}</Text>
          <View style={styles.claims}>
            {CLAIMS.map((claim) => (
              <View key={claim} style={styles.claim}>
                <Icon name="check" size={13} color="white" strokeWidth={3} />
                <Text style={styles.claimText}>{claim}</Text>
              </View>
            ))}
          </View>
        </View>
      }
    >
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        style={styles.card}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
    </ScreenFrame>
  </LinearGradient>
);

/** The main button of the card. */
export const CardButton = ({ text, onPress }: { text: string; onPress(): void }) => (
  <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.button} onPress={onPress}>
    <Text style={styles.buttonText}>{text}</Text>
  </ZVTouchableOpacity>
);

/**
 * The frame has to be transparent, or it would hide the gradient of the page behind it. That
 * gradient ends at half the height, so the lower half of the page has the light end colour
 * throughout. The card fills the space under the head, and its bottom padding of 40 keeps the last
 * child off the edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  clear: { backgroundColor: 'transparent' },
  head: { paddingHorizontal: 20, paddingBottom: 18, gap: 10 },
  heading: { fontSize: 20, fontWeight: 'bold', color: 'white' },
  claims: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 4 },
  claim: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  claimText: { fontSize: 14, color: 'white' },
  card: { flex: 1, borderTopLeftRadius: 14, borderTopRightRadius: 14, backgroundColor: 'white' },
  content: { paddingHorizontal: 10, paddingBottom: 40 },
  button: {
    width: '80%',
    minHeight: 44,
    marginTop: 28,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '#3675FC',
  },
  buttonText: { fontSize: 17, fontWeight: '600', color: 'white' },
});
