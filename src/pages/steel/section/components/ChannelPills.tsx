/*
 * Shows the channels of a reply as radio tags and reports the name of the chosen one through
 * onChannel. It keeps no choice itself: the checked index is worked out from the channel prop on
 * each render.
 */
import { StyleSheet, View } from 'react-native';

import { RadioTagGroupView } from '@/components/filters/RadioTagGroupView';
import { listOf } from '@/services/http/paging';
import { globals } from '@/base/globals';

import type { SectionHeaderProps } from '../sectionScreens';

const SIDES = 50;
const HEIGHT_TO_WIDTH = 31 / 75;

/** A choice among the channels of a section. */
export function ChannelPills({ reply, channel, onChannel }: SectionHeaderProps) {
  // A channel that is unset or not in the list gives -1, which Math.max lifts to 0, so the first
  // pill is checked without onChannel having been called.
  const channels = listOf<{ channelName: string }>(reply.channel);
  if (!channels.length) return null;
  // A screen of 390 gives (390 - 50) / 4 = 85 and a height of about 35. Where 24 + globals.font is
  // more, that becomes the height.
  const width = (globals.__ScreenWidth__ - SIDES) / 4;
  return (
    <View style={styles.group}>
      <RadioTagGroupView
        data={channels}
        dataKey="channelName"
        checkedIndex={Math.max(channels.findIndex(({ channelName }) => channelName === channel), 0)}
        foldEnable
        radioChangeAction={({ channelName }) => onChannel(channelName)}
        customStyles={{
          baseItem: [styles.pill, { minWidth: width, height: Math.max(width * HEIGHT_TO_WIDTH, 24 + globals.font) }],
          selectedItem: styles.selected,
          unSelectedItem: styles.unselected,
          selectedTxt: styles.selectedText,
          unSelectedTxt: styles.unselectedText,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { backgroundColor: 'white' },
  pill: { marginVertical: 10, borderRadius: 6 },
  selected: { borderColor: '#5FAAF5', backgroundColor: '#469BF4' },
  unselected: { borderColor: '#F6F6F6', backgroundColor: '#FAFAFA' },
  selectedText: { color: 'white' },
  unselectedText: { color: '#707070' },
});
