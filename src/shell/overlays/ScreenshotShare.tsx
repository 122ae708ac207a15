import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { ShareTargets } from '@/components/share/ShareTargets';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { lastScreenshot } from '@/native/pictures/screenshots';
import type { ShareTarget } from '@/native/otherApps/UMengShare';
import { toShareScreenImage } from '@/services/sharing/share';

import { events } from '@/base/events';
import { globals } from '@/base/globals';

const PANEL_HEIGHT = 200;

/** Half the screen's size and some more in height, above the panel. */
function previewPlace() {
  const { __ScreenWidth__: width, __ScreenHeight__: screenHeight, __IS_ANDROID__ } = globals;
  const height = 0.5 * (screenHeight + (__IS_ANDROID__ ? 200 : 132));
  return { top: (screenHeight - height) / 2 - 100, left: width / 4, width: width / 2, height };
}

/** Offers to share a screenshot that the user has just taken. */
export function ScreenshotShare() {
  const [imageData, setImageData] = useState('');
  const [open, setOpen] = useState(false);

  useEffect(
    () =>
      events.on('screenPhoto', (kind?: string) => {
        const picture = lastScreenshot(kind === 'firstEnterPage');
        if (!picture) return;
        setImageData(picture);
        setOpen(true);
      }),
    [],
  );

  const close = () => setOpen(false);
  const share = (target: ShareTarget) => {
    toShareScreenImage(imageData, target);
    close();
  };

  return (
    <ModalBox
      testID="modalBox3"
      open={open}
      onClose={close}
      closedBy={globals.__IS_ANDROID__ ? ['backKey'] : []}
      height={globals.__ScreenHeight__}
      backdropOpacity={0.3}
      style={styles.box}
    >
      <Image
        source={{ uri: `data:image/png;base64,${imageData}` }}
        resizeMode="stretch"
        style={[styles.preview, previewPlace()]}
      />
      <View style={styles.targets}>
        <Text style={styles.title}>请选择分享平台</Text>
        <ShareTargets timelineName="微信朋友圈" nameSize={13} nameColor="black" onPress={share} />
      </View>
      <ZVTouchableOpacity accessibilityRole="button" style={styles.cancel} onPress={close}>
        <Text style={styles.title}>取消分享</Text>
      </ZVTouchableOpacity>
    </ModalBox>
  );
}

const TARGETS_HEIGHT = (PANEL_HEIGHT * 3) / 4.2;
const styles = StyleSheet.create({
  box: { justifyContent: 'flex-end', backgroundColor: 'transparent' },
  preview: { position: 'absolute' },
  targets: {
    height: TARGETS_HEIGHT,
    paddingVertical: 10,
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: '#e9eef3',
  },
  title: { fontSize: 18, color: '#777777' },
  cancel: {
    height: PANEL_HEIGHT - TARGETS_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f5f9fc',
  },
});
