/*
 * A full-screen picture viewer with optional page mark, close button and save button. ImagePager
 * reports the page shown, and that index in state drives the page mark, the picture to save and
 * the number handed to the callback on closing. A long press opens a sheet whose one action is the
 * same save method that the button uses. Saving asks for permission first and reports its outcome
 * in a toast.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { IconButton } from '@/components/icons/IconButton';
import { GalleryPicture } from '@/components/images/GalleryPicture';
import { ImagePager } from '@/components/images/ImagePager';
import { referer } from '@/services/images/referer';
import { Text } from '@/components/text/Text';
import { savePictureToAlbum } from '@/native/pictures/photoAlbum';
import { ensurePermission } from '@/services/device/permissions';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { isIphoneX } from '@/services/device/device';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

type Params = {
  images?: string[];
  index?: number;
  /** Told the page that was shown when the user closed the gallery by its button or a tap. */
  callback?: (index: number) => void;
  /**
   * When left out, the close button and the page mark are shown and the download button is not.
   */
  showCloseButton?: boolean;
  showPageMark?: boolean;
  showdownloadBtn?: boolean;
};

type State = { index: number; isSheetOpen: boolean };

/** Pictures over the whole screen, to swipe through, enlarge and save. */
export default class ImageGalleryPage extends Component<ScreenProps, State> {
  private readonly params: Params = getParams(this);
  /**
   * Without a list the gallery opens with zero pages.
   */
  private readonly images = this.params.images ?? [];

  /**
   * The index counts from 0, and the page mark adds 1: index 0 of three pictures reads "1 / 3".
   */
  state: State = { index: this.params.index ?? 0, isSheetOpen: false };

  componentDidMount(): void {
    // Sideways swipes are for turning pages here, so the gesture that goes back is turned off for
    // this screen.
    this.props.navigation.setSwipeBack(false);
  }

  /**
   * Tells the caller the current page before going back, so that it can move to the same picture.
   * The key names this screen as the one to leave.
   */
  private readonly close = (): void => {
    const { navigation } = this.props;
    this.params.callback?.(this.state.index);
    navigation.goBack(navigation.state.key);
  };

  private readonly toClose = (): void => {
    // A tap closes the gallery just when the close button was turned off, so there is still a way
    // out. The comparison with false is strict because a missing parameter means that the button
    // is shown.
    if (this.params.showCloseButton === false) this.close();
  };

  private readonly closeSheet = (): void => this.setState({ isSheetOpen: false });

  private readonly downloadImage = async (): Promise<void> => {
    // The sheet goes first, so it isn't still open under the permission question. When the save
    // button started this, it was closed already and nothing changes.
    this.closeSheet();
    // Read before the wait for permission, so a page turned meanwhile doesn't change which picture
    // is saved.
    const url = this.images[this.state.index];
    // With no picture at this index, or with permission refused, it ends without a toast of its
    // own.
    if (!url || !(await ensurePermission('photo', '保存图片需要同意相册权限，请您同意'))) return;
    try {
      await savePictureToAlbum(url, referer());
      ToastUtils.show('图片已保存至相册');
    } catch {
      // Whatever goes wrong inside the try ends in this one message, and the cause is dropped.
      ToastUtils.show('保存失败');
    }
  };

  render() {
    const { showCloseButton = true, showPageMark = true, showdownloadBtn = false } = this.params;
    const { index, isSheetOpen } = this.state;
    // Moves the page mark up from 0 to 44 and the close button down from 40 to 80 when isIphoneX
    // is true.
    const notch = isIphoneX();
    return (
      <View style={styles.dark}>
        <View style={styles.dark}>
          <ImagePager
            count={this.images.length}
            initialIndex={index}
            createPage={(at) => <GalleryPicture url={this.images[at]} />}
            onPageSelected={(at) => this.setState({ index: at })}
            onSingleTap={this.toClose}
            onLongPress={() => this.setState({ isSheetOpen: true })}
          />
        </View>
        {showPageMark && (
          <View style={[styles.mark, { bottom: notch ? 44 : 0 }]}>
            <Text style={styles.markText} testID="page-mark">
              {index + 1} / {this.images.length}
            </Text>
          </View>
        )}
        {showCloseButton && (
          <IconButton
            label="关闭"
            name="close"
            size={30}
            color="white"
            style={[styles.close, { top: notch ? 80 : 40 }]}
            onPress={this.close}
          />
        )}
        {showdownloadBtn && (
          <IconButton
            label="保存图片"
            name="download"
            size={30}
            color="white"
            style={styles.download}
            onPress={this.downloadImage}
          />
        )}
        <ActionSheet
          open={isSheetOpen}
          onClose={this.closeSheet}
          sideMargin={20}
          actions={[{ text: '保存图片', onPress: this.downloadImage }]}
        />
      </View>
    );
  }
}

/**
 * `dark` is used on two nested views, and their shades add up: each lets 30% through, so together
 * 9% of what lies behind remains. `mark` spans the full width over the pager, and pointerEvents
 * 'none' lets swipes and taps there reach the pictures.
 */
const styles = StyleSheet.create({
  dark: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  mark: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 65,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  markText: { fontSize: 15, fontStyle: 'italic', color: 'white' },
  close: { position: 'absolute', left: 5, width: 40, height: 40, padding: 5 },
  download: { position: 'absolute', right: 30, bottom: 30 },
});
