import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = { isFavorite?: boolean; onFavourite(): void; onShare(): void };

const GREY = '#808080';

/** The buttons in the bar of an article. */
export function DetailButtons({ isFavorite, onFavourite, onShare }: Props) {
  return (
    <View style={styles.buttons}>
      <ZVTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={isFavorite ? '取消收藏' : '收藏'}
        style={styles.button}
        onPress={onFavourite}
      >
        <Icon name="star" size={20} filled={isFavorite} color={GREY} />
      </ZVTouchableOpacity>
      <ZVTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="分享文章"
        style={styles.button}
        onPress={onShare}
      >
        <Icon name="more" size={20} color={GREY} />
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  button: { width: 36, height: 44, alignItems: 'center', justifyContent: 'center' },
});
