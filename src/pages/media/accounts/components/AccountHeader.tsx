/*
 * Lays out the top of an account's page from one reply: a coloured band with the two counts, the
 * portrait overlapping it, the caller's buttons, then the profile with its name and introduction.
 * Owners also see why they were refused and which state the account is in. It holds no state, and
 * each press goes to a callback of the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AccountName } from '@/components/selfMedia/AccountName';
import { AccountPortrait } from '@/components/selfMedia/AccountPortrait';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import { type AccountReply, CLOSED, refusalOf, UNDER_REVIEW } from '../account';

type Props = {
  reply: AccountReply;
  isOwn: boolean;
  onFollows(): void;
  onFans(): void;
  onAvatar(): void;
  /**
   * Called for visitors' presses as well. They merely get no dimming, so the caller has to tell
   * the two apart.
   */
  onProfile(): void;
  /** The buttons at the right, under the counts. */
  children?: ReactNode;
};

/**
 * Sets the portrait's size and the layout around it: half of it, 35, is pulled up over the band,
 * and the band keeps 100 free at its left so the counts stay clear of it.
 */
const AVATAR = 70;
/** How far the colour of the bar reaches up, to be seen while the list is pulled down. */
const BACKDROP = 200;

/**
 * Statuses without an entry, 0 and 3, show no badge. A refusal has its own text instead.
 */
const STATES: Record<number, { text: string; color: string } | undefined> = {
  [UNDER_REVIEW]: { text: '审核中', color: '#2AAB5A' },
  [CLOSED]: { text: '已关闭', color: '#3675FC' },
};

/** Who an account is, over the list of what it has published. */
export function AccountHeader({ reply, isOwn, onFollows, onFans, onAvatar, onProfile, children }: Props) {
  const { zelvoSign, status } = reply;
  // Without an account nothing is drawn, not even the caller's buttons.
  if (!zelvoSign) return null;
  const { avatar, nickname, introduction, zelvoSignLevel, countFollows, countFans } = zelvoSign;
  // The badge is for owners whose level is missing, null or 0; any other level hides it, even
  // under review. The type check is needed because the status can be null or missing.
  const state = isOwn && !Number(zelvoSignLevel) && typeof status === 'number' && STATES[status];
  // Either false, undefined or a text that isn't empty, since `refusalOf` falls back to a usual
  // remark. That is why it can stand before `&&` in the markup, while an empty introduction has to
  // go through `Boolean` first.
  const refusal = isOwn && refusalOf(reply);
  // Shared by the band and the backdrop above it, so that no seam shows when the list is pulled
  // down.
  const barColour = { backgroundColor: globals.__ZELVO_NUMBER_NAV_NAR_BG_COLOR__ };
  return (
    <View testID="account-header" style={styles.header}>
      <View style={[styles.backdrop, barColour]} />
      <View style={[styles.band, barColour, { minHeight: (100 * globals.__ScreenWidth__) / 640 }]}>
        <Count label="关注" count={countFollows} onPress={onFollows} />
        <Count label="粉丝" count={countFans} onPress={onFans} />
      </View>
      <View style={styles.line}>
        <ZVTouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="头像"
          activeOpacity={0.8}
          style={styles.avatar}
          onPress={onAvatar}
        >
          <AccountPortrait avatar={avatar} zelvoSignLevel={zelvoSignLevel} size={AVATAR} />
        </ZVTouchableOpacity>
        <View style={styles.buttons}>{children}</View>
      </View>
      <ZVTouchableOpacity activeOpacity={isOwn ? 0.7 : 1} style={styles.profile} onPress={onProfile}>
        {refusal && <Text style={styles.refusal}>{refusal}</Text>}
        <View style={styles.nameLine}>
          <View style={styles.nameBox}>
            <AccountName name={nickname} zelvoSignLevel={zelvoSignLevel} style={styles.name} />
          </View>
          {state && <Text style={[styles.state, { backgroundColor: state.color }]}>{state.text}</Text>}
        </View>
        {Boolean(introduction) && <Text style={styles.introduction}>{introduction}</Text>}
      </ZVTouchableOpacity>
    </View>
  );
}

/**
 * A count that is null or missing shows as 0.
 */
const Count = ({ label, count, onPress }: { label: string; count?: number | null; onPress(): void }) => (
  <ZVTouchableOpacity accessibilityRole="button" hitSlop={6} style={styles.count} onPress={onPress}>
    <Text style={styles.countLabel}>{label}</Text>
    <Text style={styles.countFigure}>{count ?? 0}</Text>
  </ZVTouchableOpacity>
);

const styles = StyleSheet.create({
  header: { backgroundColor: 'white' },
  backdrop: { position: 'absolute', top: -BACKDROP, left: 0, right: 0, height: BACKDROP },
  band: { flexDirection: 'row', justifyContent: 'flex-end', gap: 20, paddingLeft: AVATAR + 30, paddingRight: 20 },
  count: { alignItems: 'center', justifyContent: 'center' },
  countLabel: { fontSize: 13, color: 'white' },
  countFigure: { fontSize: 16, fontWeight: 'bold', color: 'white' },
  line: { flexDirection: 'row', alignItems: 'flex-start', paddingHorizontal: 15 },
  avatar: { marginTop: -AVATAR / 2, borderRadius: AVATAR / 2, backgroundColor: 'white' },
  buttons: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 10, marginTop: 10 },
  profile: { paddingHorizontal: 15, paddingVertical: 12, gap: 6 },
  refusal: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: 'red' },
  nameLine: { flexDirection: 'row', alignItems: 'center' },
  nameBox: { flexShrink: 1 },
  state: { flexShrink: 0, marginLeft: 5, paddingHorizontal: 4, borderRadius: 3, fontSize: 10, color: 'white' },
  name: { fontSize: 18, color: '#202020' },
  introduction: { fontSize: 14, lineHeight: 20, color: '#808080' },
});
