import { StyleSheet, View } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { setFontOffset } from '@/services/device/fontSize';
import { globals } from '@/base/globals';

import { StepSlider } from './components/StepSlider';

/** What each step of the slider adds to the size of every text. */
const OFFSETS = [0, 2, 4, 6];

/** Sets how large the app's texts are. */
export default class FontSizeSettingPage extends BasePage {
  protected screenDidMount(): void {
    // At its first mark the handle lies where that swipe begins.
    this.props.navigation.setSwipeBack(false);
  }

  private readonly _onValueChange = (step: number): void => {
    setFontOffset(OFFSETS[step]);
    this.forceUpdate();
  };

  render() {
    return (
      <ScreenFrame screen={this} bar={{ title: '字体设置' }}>
        <View style={styles.letters}>
          <Text fixedSize style={styles.small}>
            A
          </Text>
          <Text fixedSize style={styles.large}>
            A
          </Text>
        </View>
        <StepSlider
          label="字体大小"
          steps={OFFSETS.length}
          value={Math.max(0, OFFSETS.indexOf(globals.font))}
          onChange={this._onValueChange}
        />
        <Text style={styles.sample}>字体大小设置</Text>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  letters: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: 40,
    marginHorizontal: 26,
  },
  small: { fontSize: 16, color: '#333333' },
  large: { fontSize: 22, color: '#333333' },
  sample: { marginTop: 30, textAlign: 'center', fontSize: 16, color: '#333333' },
});
