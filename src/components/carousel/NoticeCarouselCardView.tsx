/*
 * Draws a bordered card with an optional icon and divider at the left and, beside them, texts that
 * take turns in a RowCarousel. One height, derived from the row count and the app's font step,
 * sizes both the icon and the carousel. The renderRow callback turns each entry into a text that
 * can be tapped on its own, apart from the card's clickAction.
 */
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

import { LineView } from '@/components/lines/LineView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import { RowCarousel } from './RowCarousel';

type Props<Entry> = {
  data?: readonly Entry[] | null;
  /** The field of an entry that is shown. */
  showTxtKey?: string;
  /** Texts in sight at a time. */
  rowNum?: number;
  /**
   * Passed on even when undefined, so that RowCarousel's default of true applies.
   */
  auto?: boolean;
  horizontal?: boolean;
  iconSource?: ImageSourcePropType;
  customStyle?: StyleProp<ViewStyle>;
  clickAction?(): void;
  /** Takes the taps on a text, with its place on its page. */
  rowItemClickAction?(entry: Entry, index: number): void;
};

/** A card in which notices take turns. */
export function NoticeCarouselCardView<Entry extends object>(props: Props<Entry>) {
  const { data, showTxtKey = 'text', rowNum = 1, iconSource, customStyle, clickAction, rowItemClickAction } = props;
  // Null, undefined and an empty list all draw nothing, so the carousel gets at least one entry.
  if (!data?.length) return null;
  // Two rows and a globals.font of 3 give 40 + 2 * 3 = 46.
  const height = 40 + rowNum * globals.font;
  // A globals.font of 3 gives a size of 14 + 2 = 16 and a line height of 16 + 1.5 = 17.5.
  const look = { fontSize: 14 + (globals.font * 2) / 3, lineHeight: 16 + globals.font / 2 };
  return (
    <ZVTouchableOpacity activeOpacity={0.9} style={[styles.card, customStyle]} onPress={clickAction}>
      {iconSource !== undefined && (
        <>
          <Image source={iconSource} style={{ width: height, height }} />
          <LineView isHorizontal={false} height={30} style={styles.divider} />
        </>
      )}
      <RowCarousel
        data={data}
        rowNum={rowNum}
        height={height}
        auto={props.auto}
        horizontal={props.horizontal}
        renderRow={(entry, index) => (
          <ZVTouchableOpacity
            disabled={!rowItemClickAction}
            activeOpacity={0.7}
            onPress={() => rowItemClickAction?.(entry, index)}
          >
            <Text fixedSize numberOfLines={rowNum > 1 ? 1 : 2} style={[styles.text, look]}>
              {(entry as Record<string, string | undefined>)[showTxtKey]}
            </Text>
          </ZVTouchableOpacity>
        )}
      />
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#D8D8D8',
    borderRadius: 8,
    backgroundColor: 'white',
  },
  divider: { marginHorizontal: 8 },
  text: { color: '#454545' },
});
