/*
 * Draws a notice with a picture and two lines of text, which together form one touch area that
 * runs the callback. Outside Android a separate button below it can open a page through
 * HttpUtils.navigate. Nothing here watches the connection, so the owner decides when the notice is
 * mounted.
 */
import { Image, StyleSheet, View, type ViewProps } from 'react-native';

import nonetwork from '@imgs/nonetwork.png';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import { globals } from '@/base/globals';

/**
 * The remaining view props are spread after the cover style, so a style passed in replaces the
 * absolute cover instead of adding to it.
 */
type Props = ViewProps & {
  callback?: () => void;
  imageWidth?: number;
  imageHeight?: number;
  showSolutionButton?: boolean;
  errorText?: string;
};

/** Covers its parent while there is no network. */
export function NoNetWorkView({
  callback,
  imageWidth = 200,
  imageHeight = 200,
  showSolutionButton = true,
  errorText = '网络状态待提升，请检查您的网络',
  ...cover
}: Props) {
  return (
    <View style={styles.cover} {...cover}>
      <ZVTouchableOpacity activeOpacity={1} style={styles.centred} onPress={callback}>
        <Image source={nonetwork} style={{ width: imageWidth, height: imageHeight }} />
        <Text fixedSize style={styles.error}>
          {errorText}
        </Text>
        <Text fixedSize style={styles.hint}>
          ( 点击上面的图片可以重新加载... )
        </Text>
      </ZVTouchableOpacity>
      {showSolutionButton && !globals.__IS_ANDROID__ && (
        <ZVTouchableOpacity
          style={styles.button}
          onPress={() => HttpUtils.navigate('IosNoNetWorkSolutionPage')}
        >
          <Text fixedSize style={styles.buttonText}>
            查看解决方案
          </Text>
        </ZVTouchableOpacity>
      )}
    </View>
  );
}

/**
 * Shared by two styles; as const keeps 'center' a literal type, which the style types ask for
 * where a plain string would be refused.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, ...centred },
  centred,
  error: { marginTop: 10, fontSize: 16, color: '#B16A30' },
  hint: { paddingTop: 10, fontSize: 12, color: '#F96443' },
  button: {
    marginTop: 40,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#bababa',
    borderRadius: 3.5,
  },
  buttonText: { fontSize: 15, color: '#a2a2a2' },
});
