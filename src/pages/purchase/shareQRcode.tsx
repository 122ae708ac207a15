/*
 * Shows the invitation code and its QR picture on a card, with the sharing panel below.
 * InvitationScreen gets the address of the request, and this class draws what stands in its reply
 * state. The picture on the card and the picture to share are separate fields of that reply.
 */
import type { ReactNode } from 'react';
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';

import card from '@imgs/QRcodeBg.png';
import { CachedImage } from '@/components/images/CachedImage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ShareViewHint } from '@/components/share/ShareViewHint';
import { Text } from '@/components/text/Text';
import { isIphoneX } from '@/services/device/device';
import type { ScreenProps } from '@/base/navigationTypes';

import type { InviteCodeReply } from './invitation/friends';
import { InvitationScreen } from './invitation/InvitationScreen';
import { PictureTitleBar } from './invitation/WhiteTitleBar';

/** The user's code for inviting friends, and where to send the picture that holds it. */
export default class ShareQRcode extends InvitationScreen<InviteCodeReply> {
  /**
   * Only the address is this page's own; the type argument of the base class says what its reply
   * looks like.
   */
  constructor(props: ScreenProps) {
    super(props, 'corp/getInviteCode.do');
  }

  /**
   * An arrow function keeps this bound when the panel calls it as closeAction.
   */
  private readonly close = (): void => this.goBack();

  render(): ReactNode {
    // The fields are taken without a check, so state.reply has to be an object from the first
    // render on, even if its fields are still missing.
    const { inviteCode, qrCodeImg, shareImg } = this.state.reply;
    return (
      <ScreenFrame screen={this} bar={<PictureTitleBar title="邀请享好礼" navigation={this.props.navigation} />}>
        <ScrollView contentContainerStyle={styles.content}>
          <ImageBackground source={card} style={styles.card}>
            <Text fixedSize style={styles.code}>
              {inviteCode}
            </Text>
            {qrCodeImg && <CachedImage source={{ uri: qrCodeImg }} accessibilityLabel="邀请二维码" style={styles.picture} />}
          </ImageBackground>
        </ScrollView>
        <View style={[styles.panel, { marginBottom: isIphoneX() ? 20 : 0 }]}>
          <ShareViewHint image={shareImg} closeAction={this.close} />
        </View>
      </ScreenFrame>
    );
  }
}

/**
 * The card has a fixed size because the code and the picture are placed on its background by fixed
 * offsets; the picture covers 200 to 410 of the 500 in height. A change of one of these numbers
 * needs the others checked. The panel hides its overflow so that its content follows the round
 * corners.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: 10 },
  card: { width: 400, height: 500, alignItems: 'center' },
  code: { position: 'absolute', top: 90, fontSize: 31, fontWeight: 'bold', color: 'white' },
  picture: { position: 'absolute', top: 200, width: 210, height: 210 },
  panel: { minHeight: 240, borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: '#F3F3F3', overflow: 'hidden' },
});
