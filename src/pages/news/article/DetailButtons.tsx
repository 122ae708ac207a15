/*
 * Draws the favourite and share buttons side by side; the parent owns the favourite state and acts
 * on the taps.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/icons/IconButton';

type Props = { isFavorite?: boolean; onFavourite(): void; onShare(): void };

const GREY = '#808080';

/** The buttons in the bar of an article. */
export function DetailButtons({ isFavorite, onFavourite, onShare }: Props) {
  // The star is grey in both states, so only its filling and its label show a favourite. The label
  // names what a tap will do.
  return (
    <View style={styles.buttons}>
      <IconButton
        label={isFavorite ? '取消收藏' : '收藏'}
        name="star"
        size={20}
        filled={isFavorite}
        color={GREY}
        style={styles.button}
        onPress={onFavourite}
      />
      <IconButton label="分享文章" name="more" size={20} color={GREY} style={styles.button} onPress={onShare} />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  button: { width: 36, height: 44, alignItems: 'center', justifyContent: 'center' },
});
