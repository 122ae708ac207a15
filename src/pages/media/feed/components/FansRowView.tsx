/*
 * Draws one account of a fans list as a row with portrait, name and a single line of introduction.
 * The whole row is one button, which hands the account's id to the callback.
 */
import { StyleSheet, View } from 'react-native';

import { AccountName } from '@/components/selfMedia/AccountName';
import { AccountPortrait } from '@/components/selfMedia/AccountPortrait';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { portraitSize } from '../portraitSize';

/** Someone who follows an account, or is followed by it. */
export type FanItem = {
  corpID: number | string;
  /**
   * These may all be missing; the row is drawn all the same, and only corpID is required.
   */
  nickname?: string | null;
  avatar?: string | null;
  introduction?: string | null;
  zelvoSignLevel?: number | null;
};

type Props = { item: FanItem; callback?(account: Pick<FanItem, 'corpID'>): void };

/**
 * The id is split off from the rest because the callback gets it alone, and the page passes that
 * object on as navigation params.
 */
export function FansRowView({ item: { corpID, ...item }, callback }: Props) {
  return (
    <ZVTouchableOpacity testID="fan" activeOpacity={0.7} style={styles.row} onPress={() => callback?.({ corpID })}>
      <AccountPortrait avatar={item.avatar} zelvoSignLevel={item.zelvoSignLevel} size={portraitSize()} />
      <View style={styles.column}>
        <AccountName name={item.nickname} zelvoSignLevel={item.zelvoSignLevel} style={styles.name} />
        <Text numberOfLines={1} style={styles.introduction}>
          {item.introduction}
        </Text>
      </View>
    </ZVTouchableOpacity>
  );
}

/**
 * The column takes the width left by the portrait, which gives a long introduction an edge to be
 * cut at.
 */
const styles = StyleSheet.create({
  row: {
    paddingHorizontal: 15,
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    backgroundColor: 'white',
  },
  column: { flex: 1, gap: 4 },
  name: { fontSize: 16, color: '#242935' },
  introduction: { fontSize: 13, color: '#808489' },
});
