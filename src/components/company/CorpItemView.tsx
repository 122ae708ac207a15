import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { parseCoordinate } from '@/services/CommonUtils';
import { copyText } from '@/services/sharing/copyText';
import { colorIsLight } from '@/services/values/colorIsLight';
import { mapNaviGo } from '@/services/regions/maps';
import { globals } from '@/base/globals';

import { BlueTag, FollowBadge, followBadgeWidth, FollowTag } from './FollowBadge';

type PlaceProps = {
  province?: string | null;
  city?: string | null;
  address?: string | null;
  /** Shows the address in place of the region, and the way there when `lAL` is known. */
  showNaviBtn?: boolean;
  /** "latitude,longitude" */
  lAL?: string | null;
  fontStyle?: StyleProp<TextStyle>;
  /** Keeps the address to one line. */
  isNews?: boolean;
};

type Props = PlaceProps & {
  name?: string | null;
  logo?: string | null;
  logoSize?: number;
  /** Cards in a row. */
  columnNum?: number;
  borderRadius?: number;
  bgColor?: string;
  /** A badge on the logo, or a tag after the name. */
  showFollow?: boolean;
  showNameFollow?: boolean;
  isFollow?: boolean;
  followAction?(): void;
  /** In kilometres. */
  distance?: string | number | null;
};

const BOX_PADDING = 5;
const SQUARE_PADDING = 5;
const GAP = 10;
const NAME_SIZE = 16;
/** Names with no room for so many letters in a line stand under the logo. */
const LEAST_LETTERS = 3;

/** A company's card. */
export function CorpItemView({
  name,
  logo,
  logoSize = 50,
  columnNum = 2,
  borderRadius = 10,
  bgColor: backgroundColor = 'white',
  showFollow = false,
  showNameFollow = false,
  isFollow,
  followAction,
  distance,
  ...place
}: Props) {
  const width = globals.__ScreenWidth__ / columnNum;
  const logoWidth = showFollow ? followBadgeWidth(logoSize) : logoSize;
  const room = width - 2 * BOX_PADDING - 2 * (borderRadius || SQUARE_PADDING) - logoWidth - GAP;
  const isStacked = room < LEAST_LETTERS * (NAME_SIZE + globals.font);
  const onDark = !colorIsLight(backgroundColor) && styles.white;
  const inset = borderRadius ? { borderRadius, padding: borderRadius } : styles.square;
  return (
    <View style={[styles.box, { width }]}>
      <View style={[styles.card, isStacked && styles.stacked, { backgroundColor }, inset]}>
        <ZVTouchableOpacity
          activeOpacity={1}
          style={{ width: logoWidth }}
          onPress={showNameFollow ? undefined : followAction}
        >
          <CachedImage
            source={{ uri: logo }}
            style={{ width: logoSize, height: logoSize, borderRadius: logoSize / 2 }}
          />
          {showFollow && <FollowBadge isFollow={isFollow} logoSize={logoSize} />}
        </ZVTouchableOpacity>
        <View style={isStacked ? [styles.textsBelow, showFollow && { marginTop: 10 + globals.font }] : styles.texts}>
          <View style={[styles.row, styles.wrapping]}>
            <Text style={[styles.name, onDark]}>{name}</Text>
            {showNameFollow && name ? <FollowTag isFollow={isFollow} onPress={followAction} /> : null}
            {distance ? (
              <Text numberOfLines={1} style={[styles.distance, onDark]}>
                距您：<Text style={[styles.kilometres, onDark]}>{`${distance}公里`}</Text>
              </Text>
            ) : null}
          </View>
          {!!(place.province || place.city) && <PlaceRow {...place} onDark={onDark} />}
        </View>
      </View>
    </View>
  );
}

function PlaceRow({
  province,
  city,
  address,
  showNaviBtn,
  lAL,
  fontStyle,
  isNews,
  onDark,
}: PlaceProps & { onDark: StyleProp<TextStyle> }) {
  const { latitude, longitude } = parseCoordinate(lAL);
  // These lines are so close that they must grow as much as their text.
  const lineHeight = 16 + globals.font / 2;
  const text = (showNaviBtn ? address : `${province ?? ''}${city ?? ''}`) ?? '';
  return (
    <View style={styles.row}>
      <ZVTouchableOpacity
        activeOpacity={1}
        disabled={!showNaviBtn}
        style={styles.placeBox}
        onLongPress={() => copyText(text, '地址复制成功！')}
      >
        <Text numberOfLines={isNews ? 1 : 2} style={[styles.place, { lineHeight }, onDark, fontStyle]}>
          {text}
        </Text>
      </ZVTouchableOpacity>
      {showNaviBtn && latitude && longitude && (
        <ZVTouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.9}
          onPress={() => mapNaviGo({ latitude, longitude, address: text })}
        >
          <BlueTag txt="导航" icon="location-arrow" iconSize={12} />
        </ZVTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, padding: BOX_PADDING },
  card: { flexGrow: 1, flexDirection: 'row', paddingVertical: 5 },
  square: { paddingHorizontal: SQUARE_PADDING },
  texts: { flex: 1, marginLeft: GAP, justifyContent: 'space-between' },
  stacked: { flexDirection: 'column' },
  textsBelow: { flexGrow: 1, marginTop: 8, justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'center' },
  // Tag and distance go below a name that leaves them no room.
  wrapping: { flexWrap: 'wrap', rowGap: 4 },
  name: { flexShrink: 1, fontSize: NAME_SIZE, fontWeight: 'bold', color: '#4A4A4A' },
  distance: { flexShrink: 0, marginLeft: 'auto', paddingLeft: 6, fontSize: 14, color: '#B2B2B2' },
  kilometres: { color: '#333333' },
  placeBox: { flex: 1, marginRight: 10 },
  place: { fontSize: 14, color: '#B2B2B2' },
  white: { color: 'white' },
});
