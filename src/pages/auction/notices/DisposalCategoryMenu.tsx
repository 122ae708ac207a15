/*
 * Covers the screen with the saved categories, where a tap on a name selects it, or in managing
 * mode offers buttons for default, push and deletion. The rows come from the screen, and changes
 * go back in one of two ways. Those that can move the default or the selected category close the
 * menu and emit an event, upon which the screen loads the categories again; the others hand an
 * edited copy to onChange and leave the menu open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackKey } from '@/components/screen/useBackKey';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { __SYS_NOTIFICATION_BIDDING_TAG_UPDATE__, events } from '@/base/events';

import type { SavedDisposalCategory } from './notices';

type Props = {
  categories: readonly SavedDisposalCategory[];
  selectedId: number;
  /** Cover the screen while a change is under way. */
  requests: ScreenRequests;
  onChange(categories: SavedDisposalCategory[]): void;
  onSelect(category: SavedDisposalCategory): void;
  onClose(): void;
};

/** The saved categories, to choose from or to manage. It shows a change once the server has made it. */
export function DisposalCategoryMenu({ categories, selectedId, requests, onChange, onSelect, onClose }: Props) {
  // Not reset anywhere, as the screen unmounts the menu on closing and the next opening starts
  // with false.
  const [isManaging, setManaging] = useState(false);
  useBackKey(onClose);
  // Id 0 does not count as the user's own. With nothing but that, or with no categories at all,
  // there is nothing to manage and the bottom button just closes.
  const hasOwn = categories.some(({ id }) => id !== 0);

  // Closing comes first, so the menu is gone even before the screen has its new categories.
  const reload = () => {
    onClose();
    events.emit(__SYS_NOTIFICATION_BIDDING_TAG_UPDATE__);
  };

  // Reached from the second row on: the first row is the default already, and its button does
  // nothing when pressed.
  const makeDefault = ({ id }: SavedDisposalCategory) =>
    requests.send('business/defaultRuleCorpDisposa.do', { id }, reload);

  // The present state of push picks the action, and on success the one row is copied with push
  // flipped. Neither the order nor the selection changes, so no reload is needed.
  const turnPush = ({ id, push }: SavedDisposalCategory) => {
    const action = push ? 'business/detelePushCorpDisposa.do' : 'business/pushCorpDisposa.do';
    requests.send<string>(action, { id }, (text) => {
      onChange(categories.map((one) => (one.id === id ? { ...one, push: !push } : one)));
      ToastUtils.show(text);
    });
  };

  // Asks first, then deletes. With ids 5, 8 and 9 and 8 selected, deleting 9 just hands 5 and 8 to
  // onChange, while deleting 5, the default, or 8 reloads.
  const remove = ({ id, title }: SavedDisposalCategory) =>
    AlertUtils.alertWithMsg(
      `确定要删除『${title}』吗？`,
      '删除',
      () =>
        requests.send<string>('business/deleteCorpDisposa.do', { id }, (text) => {
          ToastUtils.show(text);
          // The list must not go on asking for a category that is gone.
          if (id === categories[0].id || id === selectedId) reload();
          else onChange(categories.filter((one) => one.id !== id));
        }),
      '取消',
    );

  // The one button has three roles: it starts managing, ends it, or closes. Ending also closes the
  // menu instead of going back to choosing.
  const press = () => {
    if (!hasOwn || isManaging) onClose();
    else setManaging(true);
  };

  // Names cannot be pressed while managing, so a missed button does not select a category. For the
  // same reason the bar around the bottom button closes the menu only outside managing.
  return (
    <View style={styles.cover}>
      <ScrollView>
        {categories.map((category, index) => (
          <View key={category.id} testID="saved-category" style={styles.row}>
            <ZVTouchableOpacity
              accessibilityRole="button"
              disabled={isManaging}
              style={styles.name}
              onPress={() => onSelect(category)}
            >
              <Text numberOfLines={1} style={[styles.title, category.id === selectedId && styles.selected]}>
                {category.title}
                {index === 0 && ' (默认)'}
              </Text>
            </ZVTouchableOpacity>
            {isManaging && (
              <View style={styles.buttons}>
                <RowButton text={index ? '设为默认' : '默认'} onPress={() => index && makeDefault(category)} />
                <RowButton text={category.push ? '取消推送' : '加为推送'} onPress={() => turnPush(category)} />
                <RowButton text="删除" color="red" onPress={() => remove(category)} />
              </View>
            )}
          </View>
        ))}
      </ScrollView>
      <ZVTouchableOpacity activeOpacity={1} disabled={isManaging} style={styles.bar} onPress={onClose}>
        <RowButton text={isManaging ? '完成' : hasOwn ? '管理' : '关闭'} color={isManaging ? 'blue' : undefined} onPress={press} />
      </ZVTouchableOpacity>
    </View>
  );
}

type ButtonProps = { text: string; color?: string; onPress(): void };

/**
 * The colour serves both border and text. Passing undefined gives the grey default, which the
 * bottom button relies on.
 */
const RowButton = ({ text, color = '#606060', onPress }: ButtonProps) => (
  <ZVTouchableOpacity accessibilityRole="button" hitSlop={8} style={[styles.button, { borderColor: color }]} onPress={onPress}>
    <Text fixedSize style={[styles.buttonText, { color }]}>
      {text}
    </Text>
  </ZVTouchableOpacity>
);

/**
 * The name asks for 130 and the gap takes 8. On a screen 360 wide, 330 remain inside the padding,
 * so buttons wider than 192 wrap to a line of their own, where the auto margin keeps them at the
 * right.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
  row: {
    minHeight: 50,
    paddingHorizontal: 15,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D8D8D8',
  },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 130, minHeight: 50, justifyContent: 'center' },
  buttons: { flexShrink: 1, flexDirection: 'row', gap: 8, marginLeft: 'auto', paddingVertical: 8 },
  title: { fontSize: 16, color: '#808080' },
  selected: { color: '#7B1FA2' },
  bar: { minHeight: 60, alignItems: 'center', justifyContent: 'center', backgroundColor: '#F5F5F5' },
  button: { paddingHorizontal: 8, paddingVertical: 5, borderWidth: 1, borderRadius: 4 },
  buttonText: { fontSize: 13 },
});
