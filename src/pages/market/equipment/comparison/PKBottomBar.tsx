/*
 * Draws a bar with three buttons: one opens the comparison, and two offer to call the maker. The
 * count is only for the badge; whether there is enough to compare is decided on a tap, from the
 * stored list.
 */
import { StyleSheet, View } from 'react-native';

import { Badge } from '@/components/badge/Badge';
import { Icon } from '@/components/icons/Icon';
import { FittedText } from '@/components/text/FittedText';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { isIphoneX } from '@/services/device/device';
import { askToCall } from '@/services/device/phone';
import { globals } from '@/base/globals';

import { loadCompared } from './comparedProducts';

/**
 * Shared with the editor page, which sets the same minimum.
 */
export const TOO_FEW = '请至少选择2个产品进行对比';

type Props = {
  /** How many machines are collected. */
  count?: number;
  /** The maker's phone number. */
  sms?: string | null;
  /** Opens the comparison of what is collected. */
  callBack(compared: { noteIds: number[] }): void;
};

/** Leads from a maker's machines to their comparison, and to the maker's phone. */
export function PKBottomBar({ count = 0, sms, callBack }: Props) {
  // Reads the stored ids at the moment of the tap, so the result does not depend on a count that
  // may lag behind. One id brings the message; two or more go to the callback.
  const compare = async () => {
    const noteIds = await loadCompared();
    // Without a list the tap ends here, with no message.
    if (!noteIds) return;
    if (noteIds.length < 2) AlertUtils.alertWithMsg(TOO_FEW);
    else callBack({ noteIds });
  };
  // Both hotlines ring the same number; just the question differs, such as 是否拨打维修热线?
  const call = (line: string) => askToCall(`是否拨打${line}?`, sms);

  const color = globals.__NAV_BAR_BG_COLOR__;
  // The colour comes from the globals at each render, so it is added here and not in the style
  // sheet.
  const outline = [styles.button, styles.outlined, { borderColor: color }];
  return (
    <View style={[styles.bar, isIphoneX() && styles.raised]}>
      <ZVTouchableOpacity accessibilityRole="button" style={outline} onPress={compare}>
        <FittedText style={[styles.text, { color }]}>参数PK</FittedText>
        <Badge count={count} style={styles.badge} />
      </ZVTouchableOpacity>
      <ZVTouchableOpacity accessibilityRole="button" style={outline} onPress={() => call('维修热线')}>
        <FittedText style={[styles.text, { color }]}>售后维修</FittedText>
      </ZVTouchableOpacity>
      <ZVTouchableOpacity
        accessibilityRole="button"
        style={[styles.button, styles.call, { backgroundColor: color }]}
        onPress={() => call('销售热线')}
      >
        <Icon name="phone" size={18} color="white" />
        <FittedText style={[styles.text, styles.callText]}>销售热线</FittedText>
      </ZVTouchableOpacity>
    </View>
  );
}

/**
 * The sales button has twice the flex of the others. The badge hangs 6 above its button, and the
 * raised style replaces the bar's bottom padding of 10 with 30.
 */
const styles = StyleSheet.create({
  bar: {
    padding: 10,
    flexDirection: 'row',
    gap: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#D8D8D8',
    backgroundColor: 'white',
  },
  raised: { paddingBottom: 30 },
  button: {
    flex: 1,
    height: 42,
    paddingHorizontal: 6,
    borderRadius: 21,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  outlined: { borderWidth: 1 },
  call: { flex: 2, gap: 6 },
  text: { fontSize: 15 },
  callText: { color: 'white' },
  badge: { position: 'absolute', top: -6, right: 2 },
});
