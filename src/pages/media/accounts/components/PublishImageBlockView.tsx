/*
 * Shows the user's own copy of a picture at its full proportions, with a delete button over its
 * lower right corner.
 */
import { Image, StyleSheet, View } from 'react-native';

import { globals } from '@/base/globals';

import type { PictureBlock } from '../article';
import { DeleteButton } from './DeleteButton';

type Props = { image: Pick<PictureBlock, 'path' | 'ratio'>; onDelete(): void };

const MARGINS = 20;

/** A picture of an article that is being written. */
export function PublishImageBlockView({ image, onDelete }: Props) {
  // The height follows from the ratio of height to width: on a screen of 375 the width is 355, and
  // a ratio of 0.75 makes it 266.25 high.
  const width = globals.__ScreenWidth__ - MARGINS;
  return (
    <View testID="article-picture" style={styles.frame}>
      <Image source={{ uri: image.path }} style={{ width, height: width * image.ratio }} />
      <DeleteButton style={styles.delete} onPress={onDelete} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginBottom: 10 },
  delete: { position: 'absolute', right: 5, bottom: 5, opacity: 0.7 },
});
