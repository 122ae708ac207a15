import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { ActionUtils } from '@/services/links/ActionUtils';
import { globals } from '@/shell/globals';
import type { ScreenNavigation } from '@/shell/navigationTypes';

import type { NoticeAd } from './notices';

type Props = {
  hotWords: readonly string[];
  ad: NoticeAd | null;
  navigation: ScreenNavigation;
  onWord(word: string): void;
};

const AD_SHAPE = 346 / 1080;

/** Stands above a list of notices: words to search for with one tap, and an ad. */
export function NoticeHead({ hotWords, ad, navigation, onWord }: Props) {
  const width = globals.__ScreenWidth__;
  return (
    <>
      {hotWords.length > 0 && (
        <View style={styles.words}>
          {hotWords.map((word) => (
            <ZVTouchableOpacity key={word} accessibilityRole="button" style={styles.word} onPress={() => onWord(word)}>
              <Text style={styles.text}>{word}</Text>
            </ZVTouchableOpacity>
          ))}
        </View>
      )}
      {ad?.imgUrl ? (
        <ZVTouchableOpacity
          testID="notice-ad"
          accessibilityRole="imagebutton"
          activeOpacity={0.9}
          onPress={() => ActionUtils.intentAction({ props: { navigation } }, ad.linkUrl, ad.showTitlebar)}
        >
          <CachedImage source={{ uri: ad.imgUrl }} resizeMode="stretch" style={{ width, height: width * AD_SHAPE }} />
        </ZVTouchableOpacity>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  words: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 6, marginBottom: 6 },
  word: { paddingVertical: 6, paddingHorizontal: 10 },
  text: { fontSize: 16, color: '#3084FA' },
});
