import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { savePictureToAlbum } from '@/native/pictures/photoAlbum';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { ensurePermission } from '@/services/device/permissions';
import { referer } from '@/services/images/referer';
import type { ScreenProps } from '@/base/navigationTypes';

import { CardButton, WelcomeFrame } from '../components/WelcomeFrame';

type State = { QRcodeImage: string | null };

const STEPS = [
  '操作步骤：',
  '1.保存二维码至手机；',
  '2.打开微信，点击右上角“+”按钮，选择“扫一扫“',
  '3.点击右下角“相册”，选择保存的二维码，即可！',
];

/** Leads to the customer service, which publishes listings for those who don't want to do it themselves. */
export default class AuctionQRcodePages extends BasePage<ScreenProps, State> {
  state: State = { QRcodeImage: null };

  protected screenDidMount(): void {
    this.requests.load<{ codeImg?: string }>('disposalNew/customerQRCode.do', {}, ({ codeImg }) =>
      this.setState({ QRcodeImage: codeImg ?? null }),
    );
  }

  private readonly save = async (): Promise<void> => {
    const { QRcodeImage } = this.state;
    if (!QRcodeImage || !(await ensurePermission('photo', '保存图片需要同意相册权限，请您同意'))) return;
    try {
      await savePictureToAlbum(QRcodeImage, referer());
      ToastUtils.show('保存成功！');
    } catch (error) {
      const reason = error instanceof Error ? error.message : '';
      AlertUtils.alertWithTitle('保存失败！', reason, [{ text: '确定' }]);
    }
  };

  render(): ReactNode {
    const { QRcodeImage } = this.state;
    return (
      <WelcomeFrame screen={this} service="人工辅助发布">
        <View style={styles.frame}>
          {QRcodeImage && <CachedImage source={{ uri: QRcodeImage }} style={styles.code} />}
        </View>
        <CardButton text="保存二维码至相册" onPress={this.save} />
        <View style={styles.steps}>
          {STEPS.map((step) => (
            <Text key={step} style={styles.step}>
              {step}
            </Text>
          ))}
        </View>
      </WelcomeFrame>
    );
  }
}

const styles = StyleSheet.create({
  frame: {
    width: 180,
    height: 180,
    marginTop: 30,
    alignSelf: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '#719bfd',
    borderRadius: 10,
  },
  code: { width: '100%', height: '100%' },
  steps: { marginTop: 26, paddingHorizontal: 14, gap: 8 },
  step: { fontSize: 14, color: '#555555' },
});
