import { type ReactNode, useState } from 'react';
import {
  type ImageSourcePropType,
  Keyboard,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { PanelCover } from './PanelCover';
import { SearchField } from './SearchField';
import { TurningArrow } from './TurningArrow';

/** What every search bar of the family lets its host set. */
export type SearchBarSettings = {
  placeholder?: string;
  searchBarHeight?: number;
  searchBarBottomMargin?: number;
  searchInputBgColor?: string;
  iconSize?: number;
  arrowImg?: ImageSourcePropType;
  arrowSize?: number;
  /** Called by a tap on the bar beside its controls. */
  toSearchAction?: () => void;
  menuOpenAction?: () => void;
  menuCloseAction?: () => void;
  /** The content under the bar, which the panel drops over. */
  children?: ReactNode;
};

type Props = SearchBarSettings & {
  keyword: string;
  onChangeKeyword: (keyword: string) => void;
  onFocusChange?: (focused: boolean) => void;
  onSubmit?: () => void;
  onClear?: () => void;
  /** Text of the filter at the left end; without it the bar has no filter. */
  label?: string;
  arrowImgColor?: string;
  /** Draws the open panel; a choice calls `close`. */
  panel?: (close: () => void) => ReactNode;
  /** Without it the bar and its content fill the free space. */
  containerStyle?: StyleProp<ViewStyle>;
};

const BAR_HEIGHT = 44;
const BAR_MARGIN = 10;

/** A rounded keyword field with an optional filter at its left end, whose panel drops over the content. */
export function SearchBarFrame({
  searchBarHeight: height = BAR_HEIGHT,
  searchBarBottomMargin: margin = BAR_MARGIN,
  placeholder = '请输入想搜索的内容',
  label,
  panel,
  ...props
}: Props) {
  const [open, setOpen] = useState(false);
  const hasFilter = label !== undefined;
  const toggle = () => {
    if (open) props.menuCloseAction?.();
    else {
      Keyboard.dismiss();
      props.menuOpenAction?.();
    }
    setOpen(!open);
  };

  const pill = { height, borderRadius: height / 2, marginVertical: margin };
  return (
    <View style={props.containerStyle ?? styles.container}>
      <View style={[styles.pill, pill, { backgroundColor: props.searchInputBgColor }]}>
        {props.toSearchAction && (
          <ZVTouchableOpacity
            testID="search-bar"
            activeOpacity={1}
            style={StyleSheet.absoluteFill}
            onPress={props.toSearchAction}
          />
        )}
        {hasFilter && (
          <ZVTouchableOpacity
            testID="search-bar-filter"
            accessibilityRole="button"
            aria-expanded={open}
            activeOpacity={1}
            style={[styles.filter, { paddingLeft: height / 2 }]}
            onPress={toggle}
          >
            <Text fixedSize numberOfLines={1} style={styles.label}>
              {label}
            </Text>
            <TurningArrow
              open={open}
              source={props.arrowImg}
              size={props.arrowSize ?? 14}
              color={props.arrowImgColor ?? '#999999'}
            />
            <View style={styles.divider} />
          </ZVTouchableOpacity>
        )}
        <View pointerEvents="box-none" style={[styles.search, !hasFilter && { paddingLeft: 12 }]}>
          <SearchField
            value={props.keyword}
            placeholder={placeholder}
            iconSize={props.iconSize}
            focusGap={hasFilter ? 0 : height / 4}
            onChangeText={props.onChangeKeyword}
            onFocusChange={props.onFocusChange}
            onSubmit={props.onSubmit}
            onClear={props.onClear}
          />
        </View>
      </View>
      {props.children}
      {open && hasFilter && (
        <PanelCover top={margin + height} dim={0.3} fade={300} onClose={toggle}>
          {panel?.(toggle)}
        </PanelCover>
      )}
    </View>
  );
}

type HeightRule = Pick<SearchBarSettings, 'searchBarHeight' | 'searchBarBottomMargin'> & {
  /** Height of the area that the bar stands in; without it the panel has no limit. */
  containerHeight?: number;
  /** Share of the free height that a panel takes which does not fit. */
  menuShrinkRate?: number;
};

/** The greatest height of a panel whose rows are `content` high. */
export function panelMaxHeight(content: number, rule: HeightRule): number | undefined {
  const { containerHeight, menuShrinkRate = 0.8 } = rule;
  const { searchBarHeight = BAR_HEIGHT, searchBarBottomMargin = BAR_MARGIN } = rule;
  if (containerHeight === undefined) return undefined;
  const free = containerHeight - (searchBarHeight + searchBarBottomMargin);
  return content < free ? content : free * menuShrinkRate;
}

export type PanelHeightSettings = Pick<HeightRule, 'containerHeight' | 'menuShrinkRate'>;

const styles = StyleSheet.create({
  container: { flex: 1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#eee',
    overflow: 'hidden',
  },
  filter: { flexDirection: 'row', alignItems: 'center', height: '100%', maxWidth: '50%' },
  label: { flexShrink: 1, marginRight: 4, fontSize: 16, color: '#999999' },
  divider: {
    alignSelf: 'stretch',
    width: StyleSheet.hairlineWidth,
    marginLeft: 10,
    backgroundColor: '#DDD',
  },
  search: { flex: 1, height: '100%', paddingLeft: 10 },
});
