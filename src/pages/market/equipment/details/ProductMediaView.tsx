import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { CachedImage } from '@/components/images/CachedImage';
import { TradeDisclaimer } from '@/components/market/TradeDisclaimer';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getImageUrl } from '@/services/images/images';
import { globals } from '@/base/globals';

import { VideoCoverView } from './VideoCoverView';

type Props = {
  pics?: string[];
  video?: string | null;
  hint?: string | null;
  /** A picture was tapped. */
  callBack(gallery: { images: string[]; index: number }): void;
  /** The video is to play over the whole screen. */
  playCallback(url: string): void;
};

/** What a machine looks like at work. */
export function ProductMediaView({ pics = [], video, hint, callBack, playCallback }: Props) {
  const width = globals.__ScreenWidth__ - 30;
  const size = { width, height: width / 2 };
  return (
    <View style={styles.column}>
      {hint ? <Text style={styles.hint}>{`温馨提示：${hint}`}</Text> : null}
      {video ? <VideoCoverView video={video} cover={pics[0] || undefined} playCallback={playCallback} /> : null}
      {pics.map((pic, index) => (
        <ZVTouchableOpacity
          key={index}
          accessibilityRole="imagebutton"
          accessibilityLabel={`照片${index + 1}`}
          activeOpacity={0.9}
          onPress={() => callBack({ images: pics, index })}
        >
          <CachedImage source={{ uri: getImageUrl(size.width, size.height, pic) }} style={size} />
        </ZVTouchableOpacity>
      ))}
      <TradeDisclaimer />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  hint: { padding: 10, borderRadius: 6, fontSize: 13, color: colors.softText, backgroundColor: '#FFF8E1' },
});
