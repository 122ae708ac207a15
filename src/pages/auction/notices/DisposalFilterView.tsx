/*
 * Offers industries, regions and types as chips on three tabs, with a keyword field and a summary
 * of the choices below. Every edit passes through change, which hands the choices to keepChoices
 * as well as to the state, so they outlast this view. The notices themselves are not touched by
 * this: only the filter button turns the choices into an option and gives it to onSelect. Leaving
 * by the back key keeps the choices but applies nothing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackKey } from '@/components/screen/useBackKey';
import { AboveKeyboard } from '@/components/screen/AboveKeyboard';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { globals } from '@/base/globals';

import { FilterChips } from './FilterChips';
import {
  keepChoices,
  lastChoices,
  NO_CHOICES,
  type NoticeChoices,
  type NoticeFilterData,
  type NoticeFilterOption,
  optionOf,
} from './noticeFilter';

type Kind = keyof NoticeFilterData;
type Props = { data: NoticeFilterData; onSelect(option: NoticeFilterOption): void; onClose(): void };

/**
 * Fixes the order of the tabs and of the summary, and gives both their labels. Note that category
 * holds the regions and channel the industries.
 */
const KINDS: readonly (readonly [Kind, string])[] = [
  ['channel', '行业'],
  ['category', '地区'],
  ['type', '类型'],
];

/** Narrows notices down by industries, regions, types and a keyword. */
export function DisposalFilterView({ data, onSelect, onClose }: Props) {
  // The screen unmounts this view on closing, so each opening starts from the choices kept last,
  // not from the filter in force.
  const [choices, setChoices] = useState(lastChoices);
  useBackKey(onClose);

  // Both calls are needed: the first for the next opening, the second to redraw this one.
  const change = (changed: NoticeChoices) => {
    keepChoices(changed);
    setChoices(changed);
  };
  // Adds the text or takes it out, always in a new array. With A and B chosen, a tap on A leaves
  // B, and a tap on C gives A, B, C; the summary lists them in that order of tapping.
  const toggle = (kind: Kind, text: string) => {
    const chosen = choices[kind];
    change({ ...choices, [kind]: chosen.includes(text) ? chosen.filter((one) => one !== text) : [...chosen, text] });
  };
  // Brings the kinds to one shape, a list of groups. Regions come grouped already, so two
  // provinces with their cities give two blocks of chips; the other kinds are wrapped into a
  // single group.
  const groupsOf = (kind: Kind) => (kind === 'category' ? listOf<string[]>(data.category) : [listOf<string>(data[kind])]);

  // With the keyboard up, a tap on a chip would by default only dismiss it; "handled" lets the
  // chip take the tap. Resetting clears the keyword along with the chips, but the list keeps its
  // old filter until the filter button is pressed.
  return (
    <AboveKeyboard style={styles.cover}>
      <TabPagerView autoResetCurrentPage={false}>
        {KINDS.map(([kind, label]) => (
          <TabPage key={kind} tabLabel={label}>
            <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
              {groupsOf(kind).map((texts, index) => (
                <FilterChips
                  key={index}
                  texts={listOf<string>(texts)}
                  chosen={choices[kind]}
                  hasHead={kind === 'category'}
                  onPress={(text) => toggle(kind, text)}
                />
              ))}
            </ScrollView>
          </TabPage>
        ))}
      </TabPagerView>
      <View style={styles.foot}>
        {KINDS.some(([kind]) => choices[kind].length > 0) && (
          <Text numberOfLines={3} style={styles.summary}>
            {KINDS.filter(([kind]) => choices[kind].length > 0).map(([kind, label]) => (
              <Text key={kind}>
                {` ${label}：`}
                <Text style={styles.chosen}>{choices[kind].join('，')}</Text>
              </Text>
            ))}
          </Text>
        )}
        <View style={styles.keyword}>
          <Text style={styles.label}>关键字：</Text>
          <TextInput
            style={styles.input}
            value={choices.search}
            placeholder="选填"
            placeholderTextColor="#999999"
            clearButtonMode="while-editing"
            returnKeyType="done"
            onChangeText={(search) => change({ ...choices, search })}
          />
        </View>
        <View style={styles.buttons}>
          <FootButton text="重置" color="#999999" onPress={() => change(NO_CHOICES)} />
          <FootButton text="筛选" color={globals.__NAV_BAR_BG_COLOR__} onPress={() => onSelect(optionOf(choices))} />
        </View>
      </View>
    </AboveKeyboard>
  );
}

const FootButton = ({ text, color, onPress }: { text: string; color: string; onPress(): void }) => (
  <ZVTouchableOpacity accessibilityRole="button" style={[styles.button, { backgroundColor: color }]} onPress={onPress}>
    <Text fixedSize style={styles.buttonText}>
      {text}
    </Text>
  </ZVTouchableOpacity>
);

/**
 * Both foot buttons have flex 1 and so share the width equally.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
  page: { padding: 10, gap: 12 },
  foot: { padding: 12, gap: 10, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#CCCCCC' },
  summary: { fontSize: 13, lineHeight: 19, color: '#606060' },
  chosen: { color: '#FDA900' },
  keyword: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 0, fontSize: 15, color: '#454545' },
  input: { flex: 1, minWidth: 0, minHeight: 40, paddingHorizontal: 10, borderWidth: 1, borderColor: '#DDDDDD', borderRadius: 4, fontSize: 15 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, minHeight: 44, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 16, color: 'white' },
});
