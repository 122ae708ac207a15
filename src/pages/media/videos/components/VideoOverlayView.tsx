/*
 * Lays the phone number, feed type, address and day of an item over its video, beside two buttons
 * to publish and to call. The facts let touches through to the video, and of the button column
 * only the buttons take them.
 */
import { Image, StyleSheet, View } from 'react-native';

import portrait from '@imgs/other/no_portrait.png';
import { Text } from '@/components/text/Text';
import { formatPhone } from '@/services/values/texts';

import { dayOf, type SupplyVideoItem } from '../supplyVideo';
import { OVER_VIDEO, OverlayButton } from './OverlayButton';

/**
 * `height` sizes the button column, which takes 40 percent of it: 700 gives 280, counted from 50
 * above the bottom.
 */
type Props = { item: SupplyVideoItem; height: number; onPublish(): void; onCall(): void };

/** Who offers what and where, with the ways to call them and to publish a video of one's own. */
export function VideoOverlayView({ item, height, onPublish, onCall }: Props) {
  // May be an empty string, and then the whole remark about publishing is left out.
  const day = dayOf(item.createAt);
  // An item without `sms` shows a notice in place of the number but keeps the phone button, so
  // `onCall` has to cope with a missing number.
  return (
    <>
      <View style={[styles.buttons, { height: height * 0.4 }]}>
        <OverlayButton icon="compose" label="发布" onPress={onPublish} />
        <OverlayButton icon="phone" label="电话" onPress={onCall} />
      </View>
      <View style={styles.facts}>
        <View style={styles.publisher}>
          <Image source={portrait} style={styles.portrait} />
          <Text numberOfLines={1} style={styles.phone}>
            {item.sms ? formatPhone(item.sms) : '未知手机号码'}
          </Text>
        </View>
        <Text numberOfLines={2} style={styles.text}>
          {item.feedType}
        </Text>
        <View style={styles.line}>
          <Text style={styles.text}>{item.address}</Text>
          {day !== '' && <Text style={styles.text}>{`${day} 发布`}</Text>}
        </View>
      </View>
    </>
  );
}

/**
 * `facts` ends 75 from the right, which leaves 10 between it and the buttons, 50 wide and 15 in.
 * `maxWidth` and `flexShrink` together cut a long number short within its pill.
 */
const styles = StyleSheet.create({
  buttons: { position: 'absolute', right: 15, bottom: 50, width: 50, gap: 50, pointerEvents: 'box-none' },
  facts: { position: 'absolute', left: 15, right: 75, bottom: 20, pointerEvents: 'none' },
  publisher: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    height: 44,
    marginBottom: 20,
    paddingHorizontal: 6,
    borderRadius: 22,
    backgroundColor: 'rgba(40, 40, 40, 0.75)',
  },
  portrait: { width: 32, height: 32, borderRadius: 16 },
  phone: { flexShrink: 1, marginHorizontal: 10, fontSize: 16, color: 'white' },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, marginTop: 4 },
  text: { fontSize: 16, color: 'white', ...OVER_VIDEO },
});
