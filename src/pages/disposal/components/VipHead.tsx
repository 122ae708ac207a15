/*
 * Draws the head of a membership screen: a transparent navigation bar with its title, and below it
 * a row with the portrait, the name, the role and a button that shows the chosen level. The
 * gradient ground is a component of its own, so other content can be laid on the same blue. The
 * head keeps no state: the level and whether the menu is open come in as props, and a press on the
 * button goes back through onMenu.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { Icon } from '@/components/icons/Icon';
import { UserPortrait } from '@/components/images/UserPortrait';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { ScreenNavigation } from '@/base/navigationTypes';

/**
 * Read-only, as the gradient takes a fixed tuple of colours.
 */
const BLUES = ['#2F62F0', '#6A9BFF'] as const;
export const GOLD = '#dbbb87';
export const USER_ROW_HEIGHT = 106;
/**
 * The styles below use these numbers too, so a layout that reckons with them stays in step with
 * the head. The button is centred in the row: with a height of 30 in 106 it starts (106 - 30) / 2
 * = 38 below the top of the row and ends at 68.
 */
export const TIER_BUTTON = { width: 90, height: 30, margin: 15 };

/** The blue ground of the head, which goes on behind the prices. */
export function VipGround({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  // Start and end differ in x alone, so the colour changes from left to right and is the same at
  // every height. Grounds of equal width therefore join without a visible edge.
  return (
    <LinearGradient colors={BLUES} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={style}>
      {children}
    </LinearGradient>
  );
}

type Props = {
  navigation: ScreenNavigation;
  username?: string | null;
  roleName: string;
  /** The chosen level. */
  tier: string;
  /**
   * Reaches the button as aria-expanded alone; the chevron points down in both states.
   */
  isMenuOpen: boolean;
  onMenu(): void;
};

/** Who the user is, and the level of the membership that is looked at. */
export function VipHead({ navigation, username, roleName, tier, isMenuOpen, onMenu }: Props) {
  const title = (
    <Text fixedSize style={styles.title}>
      会员中心
    </Text>
  );
  return (
    <VipGround>
      <ZVNavigatorBar navigation={navigation} titleView={title} barBGColor="transparent" backButtonColor="white" />
      <View style={styles.user}>
        <UserPortrait size={50} style={styles.portrait} />
        <View style={styles.names}>
          <Text fixedSize numberOfLines={1} style={styles.name}>
            {username}
          </Text>
          <Text fixedSize numberOfLines={1} style={styles.role}>
            {roleName}
          </Text>
        </View>
        <ZVTouchableOpacity
          accessibilityRole="button"
          aria-expanded={isMenuOpen}
          activeOpacity={0.8}
          hitSlop={8}
          style={styles.tier}
          onPress={onMenu}
        >
          <Text fixedSize numberOfLines={1} style={styles.tierText}>
            {tier}
          </Text>
          <Icon name="chevron-down" size={12} color="#454545" />
        </ZVTouchableOpacity>
      </View>
    </VipGround>
  );
}

/**
 * The names take the width left between the portrait and the button, so a long name is cut to its
 * one line and does not push the button out. In the button the text may shrink, which keeps room
 * for the chevron.
 */
const styles = StyleSheet.create({
  title: { fontSize: 18, color: 'white' },
  user: {
    height: USER_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 20,
    paddingRight: TIER_BUTTON.margin,
  },
  portrait: { borderRadius: 10 },
  names: { flex: 1, marginHorizontal: 12, gap: 5 },
  name: { fontSize: 18, fontWeight: '600', color: 'white' },
  role: { fontSize: 13, color: '#E3EBFF' },
  tier: {
    width: TIER_BUTTON.width,
    height: TIER_BUTTON.height,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 15,
    backgroundColor: GOLD,
  },
  tierText: { flexShrink: 1, fontSize: 13, color: '#454545' },
});
