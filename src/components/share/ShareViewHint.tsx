/*
 * Draws the share panel and sends what its props describe to the target that was tapped. `share`
 * chooses between a mini program card and a picture, and `shareMiniProgram` and `sharePicture`
 * then call the operation of the platform. With neither to send, the user gets an alert instead.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { type ShareTarget, UMengShare } from '@/native/otherApps/UMengShare';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { securePicture } from '@/services/sharing/share';
import { globals } from '@/base/globals';

import { ShareTargets } from './ShareTargets';

type ShareViewHintProps = {
  title?: string;
  content?: string;
  /** The web page for WeChat versions without mini programs. */
  url?: string;
  thumbImage?: string;
  /** The picture that is shared wherever no mini program can be. */
  image?: string;
  page?: string;
  /** Makes the chat get a card of this mini program. */
  miniId?: string;
  closeAction?(): void;
};

/**
 * The two platforms take the same values in a different order: Android ends with `page, miniId`,
 * the other with `miniId, page`. Both are strings, so the type check would not notice a swap.
 */
function shareMiniProgram(props: ShareViewHintProps): Promise<unknown> {
  const { title = globals.__SYS_APP_NAME__, content, url, thumbImage, page, miniId } = props;
  return globals.__IS_ANDROID__
    ? UMengShare.toShareMiniProgram(title, content, url, thumbImage, page, miniId)
    : UMengShare.shareWithTitleAndPlatformType('WEIXIN', title, content, url, thumbImage, miniId, page);
}

/**
 * The order differs here as well: the picture comes first on Android, the target first elsewhere.
 */
function sharePicture(image: string, target: ShareTarget): Promise<unknown> {
  const url = securePicture(image);
  return globals.__IS_ANDROID__
    ? UMengShare.toShareImage(url, target)
    : UMengShare.sharePureImageWithPlatformType(target, url);
}

/**
 * With a `miniId` and an `image`, `WEIXIN` gets the card and the other two get the picture. With a
 * `miniId` alone, those two end in the alert.
 */
function share(props: ShareViewHintProps, target: ShareTarget): void {
  const viaMiniProgram = props.miniId && target === 'WEIXIN';
  if (!viaMiniProgram && !props.image) {
    AlertUtils.alertWithMsg('获取失败,请重试');
    return;
  }
  // The `!` holds because the return above has dealt with a missing image. The `catch` below keeps
  // a failed share from becoming an unhandled rejection.
  const shared = viaMiniProgram ? shareMiniProgram(props) : sharePicture(props.image!, target);
  // WeChat itself tells how it went.
  shared.catch(() => undefined);
}

/** The content of a share panel; its holder closes it. */
export function ShareViewHint(props: ShareViewHintProps) {
  return (
    <View style={styles.panel}>
      <Text style={styles.title}>请选择分享平台</Text>
      <ShareTargets onPress={(target) => share(props, target)} />
      <ZVTouchableOpacity
        accessibilityRole="button"
        style={styles.cancel}
        onPress={props.closeAction}
      >
        <Text style={styles.cancelText}>取消分享</Text>
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center' },
  title: { marginVertical: 15, fontSize: 14, color: '#333333' },
  cancel: {
    alignSelf: 'stretch',
    marginTop: 15,
    padding: 15,
    alignItems: 'center',
    backgroundColor: 'white',
  },
  cancelText: { fontSize: 15, color: '#333333' },
});
