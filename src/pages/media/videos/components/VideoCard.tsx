/*
 * Draws a tappable cover with up to two lines of text, and a variant that fills the same card from
 * a `VideoSummary`. The variant passes its facts in as children, so size and touch handling are
 * settled in the plain card alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import type { VideoSummary } from '../video';

type Props = { cover?: string | null; text?: string | null; /** Stands under the text. */ children?: ReactNode; onPress(): void };

/** A video in a grid of two columns. */
export const VideoCard = ({ cover, text, children, onPress }: Props) => (
  <ZVTouchableOpacity
    testID="video-card"
    accessibilityRole="button"
    activeOpacity={0.9}
    style={[styles.card, { width: globals.__ScreenWidth__ / 2 }]}
    onPress={onPress}
  >
    <CachedImage source={{ uri: cover }} style={styles.cover} />
    <Text numberOfLines={2} style={styles.text}>
      {text}
    </Text>
    {children}
  </ZVTouchableOpacity>
);

/**
 * A tap hands back the whole summary, so the caller needn't look it up. Missing `hits` are shown
 * as 0.
 */
type CardProps = { data: VideoSummary; onClick(video: VideoSummary): void };

/** The same with what the editors' videos tell of themselves. */
export const VideoCardView = ({ data, onClick }: CardProps) => (
  <VideoCard cover={data.photo} text={data.title} onPress={() => onClick(data)}>
    <View style={styles.facts}>
      <Text style={styles.fact}>{data.name}</Text>
      <Text style={styles.fact}>{data.updateTime}</Text>
      <Text style={[styles.fact, styles.hits]}>{`${data.hits ?? 0}播放`}</Text>
    </View>
  </VideoCard>
);

/**
 * The padding lies within the half screen a card takes, so two cards fill a row exactly: on a
 * screen 360 wide each has 180, of which the cover gets 160. The automatic margin pushes the hits
 * to the right end of their line.
 */
const styles = StyleSheet.create({
  card: { padding: 10 },
  cover: { height: 250, borderRadius: 10 },
  text: { marginTop: 6, fontSize: 14, lineHeight: 20, color: '#202020' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, marginTop: 4 },
  fact: { fontSize: 12, color: 'grey' },
  hits: { marginLeft: 'auto' },
});
