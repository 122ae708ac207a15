import { StyleSheet, View } from 'react-native';

import { NONE } from '@/components/filters/entries';
import { PanelCover } from '@/components/filters/PanelCover';
import { panelHeight } from '@/components/filters/panelHeight';
import { TwoLevelList } from '@/components/filters/TwoLevelList';
import { globals } from '@/base/globals';

import { GOLD, TIER_BUTTON, USER_ROW_HEIGHT } from './VipHead';

type Props = { titles: readonly string[]; index: number; onChoose(index: number): void; onClose(): void };

const GAP = 6;
const separator = () => <View style={styles.separator} />;

/** The levels of the membership, dropping from the button that shows the chosen one. */
export function TierMenu({ titles, index, onChoose, onClose }: Props) {
  const top = globals.__SYS_NAV_BAR_HEIGHT__ + (USER_ROW_HEIGHT + TIER_BUTTON.height) / 2 + GAP;
  return (
    <PanelCover top={0} dim={0.2} onClose={onClose}>
      <View style={[styles.panel, { top }]}>
        <TwoLevelList
          entries={titles.map((text) => ({ text }))}
          pair={[index, NONE]}
          onChoose={([next]) => onChoose(next)}
          maxHeight={panelHeight()}
          separator={separator}
          separatorHeight={1}
          listBGcolor={GOLD}
          itemFont={14}
        />
      </View>
    </PanelCover>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', right: TIER_BUTTON.margin, width: 140, borderRadius: 8, overflow: 'hidden' },
  separator: { height: 1, backgroundColor: '#979595' },
});
