/*
 * Loads the channel names of a section and shows them as tags between a keyword field and the
 * list. A typed keyword and a tapped tag reach the same `search`, but in separate calls with one
 * field apiece, so joining the two is left to the receiver. The list is rendered whether or not
 * the channels have arrived.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RadioTagGroupView } from '@/components/filters/RadioTagGroupView';
import { SearchMenuBar } from '@/components/filters/SearchMenuBar';
import { MINOR_METALS } from '@/services/quotes/sections';
import { globals } from '@/base/globals';

import type { SearchBarProps } from './searchBars';

export type NewsChannel = { channelName: string };

/** A keyword field over the channels of a section; the first looks chosen, but takes a tap to be. */
export function ChannelSearch({ requests, item, search, children }: SearchBarProps) {
  const action = item.pid === MINOR_METALS ? 'index/querychannelbyXjs.do' : 'index/querychannelbyDud.do';
  const [channels, setChannels] = useState<NewsChannel[]>([]);
  // Whatever `loadList` returns becomes the effect's cleanup, which React runs before a load for
  // another action and on unmount.
  useEffect(
    () => requests.loadList<NewsChannel>(action, null, setChannels, { keepsContent: true }),
    [requests, action],
  );
  // Four to a row, with nothing lost to rounding.
  const width = Math.floor((globals.__ScreenWidth__ - 50) / 4);
  // On a screen 375 wide, 325 / 4 = 81.25 gives 81, so four tags take 324; their height is 81 * 31
  // / 75, about 33.5.
  return (
    <SearchMenuBar reloadAction={({ keyword }) => search({ keyword })}>
      <View style={styles.channels}>
        <RadioTagGroupView
          foldEnable
          data={channels}
          dataKey="channelName"
          radioChangeAction={({ channelName }) => search({ channel: channelName })}
          customStyles={{
            itemContainer: styles.group,
            baseItem: [styles.tag, { minWidth: width, height: (width * 31) / 75 }],
            selectedItem: styles.chosenTag,
            selectedTxt: styles.chosenText,
            unSelectedItem: styles.otherTag,
            unSelectedTxt: styles.otherText,
          }}
        />
      </View>
      {children}
    </SearchMenuBar>
  );
}

const styles = StyleSheet.create({
  channels: { backgroundColor: 'white' },
  group: { paddingVertical: 0, paddingHorizontal: 5 },
  tag: { marginVertical: 10, borderRadius: 6 },
  chosenTag: { backgroundColor: '#469BF4', borderColor: '#5FAAF5' },
  chosenText: { color: 'white' },
  otherTag: { backgroundColor: '#FAFAFA', borderColor: '#F6F6F6' },
  otherText: { color: '#707070' },
});
