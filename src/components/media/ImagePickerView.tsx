import { Component, type ComponentType } from 'react';

import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { pickFromAlbum, type PickedMedia, type PickOptions, takePhoto } from '@/native/pictures/mediaPicker';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ensurePermission, ensurePermissionPair } from '@/services/device/permissions';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { globals } from '@/base/globals';

import { cutToBox } from './cutToBox';
import type { VideoRecorderProps } from './VideoRecorderView';

type Props = {
  mediaType?: 'photo' | 'video';
  /** Lets iPhone users choose several items; Android users may choose `maxFiles` in any case. */
  multiple?: boolean;
  maxFiles?: number;
  /** Lets the user crop a photo, which must then be a single one. */
  cropping?: boolean;
  /** The crop box in points: a cropped photo has its proportions. */
  width?: number;
  height?: number;
  /** From 0 to 100. */
  compressQuality?: number;
  isPlayGif?: boolean;
  /**
   * Told what was chosen and the key that `open` was called with: a list of photos or videos, the
   * single record of a new recording, or null when the album or the recorder gave nothing.
   */
  callback?: (files: PickedMedia[] | PickedMedia | null, key?: any) => void;
};

type State = {
  isSheetOpen: boolean;
  /** The recorder while it is open; its code comes with its first use. */
  Recorder: ComponentType<VideoRecorderProps> | null;
};

const CAMERA = 1;
const ALBUM = 2;

const SHEET_GONE_MS = 400;
const LARGEST_VIDEO = 10 * 1024 * 1024;

const STORAGE_REASON = '需要申请存储权限拍摄或录制货源信息';
const CAMERA_REASON = '需要申请摄像头权限拍摄或录制货源信息';
const MICROPHONE_REASON = '需要申请麦克风权限拍摄或录制货源信息';
const CAMERA_AND_MICROPHONE_REASON = '需要申请摄像头权限和麦克风权限拍摄或录制货源信息';
const ALBUM_REASON = '需要申请相册储存权限上传货源信息';

/**
 * How screens get photos and videos from the user: they draw it last, without any look of its own,
 * and call `open`.
 */
export class ImagePickerView extends Component<Props, State> {
  state: State = { isSheetOpen: false, Recorder: null };

  private key: unknown;
  private timer: ReturnType<typeof setTimeout> | undefined;

  componentWillUnmount(): void {
    clearTimeout(this.timer);
  }

  open(key?: unknown): void {
    this.key = key;
    this.setState({ isSheetOpen: true });
  }

  private readonly closeSheet = (): void => this.setState({ isSheetOpen: false });

  private btnOnClick(entry: number): void {
    this.closeSheet();
    // The sheet still takes taps while it slides away.
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      this.toExecuteByID(entry).catch(() => ToastUtils.show('打开失败，请重试'));
    }, SHEET_GONE_MS);
  }

  private async toExecuteByID(entry: number): Promise<void> {
    if (globals.__IS_ANDROID__ && !(await ensurePermission('storage', STORAGE_REASON))) return;
    if (entry === ALBUM) {
      if (await ensurePermission('photo', ALBUM_REASON)) await this.toAlbum();
    } else if (this.props.mediaType === 'video') {
      const reasons = { both: CAMERA_AND_MICROPHONE_REASON, second: MICROPHONE_REASON };
      if (await ensurePermissionPair(['camera', 'microphone'], reasons)) {
        const { default: Recorder } = await import('./VideoRecorderView');
        this.setState({ Recorder });
      }
    } else if (await ensurePermission('camera', CAMERA_REASON)) {
      await this.toCamera();
    }
  }

  private options(): PickOptions {
    const { mediaType = 'photo', multiple = true, maxFiles = 1, cropping = false, width, height } = this.props;
    const crops = cropping && mediaType === 'photo';
    return {
      mediaType,
      maxFiles: cropping || (!multiple && !globals.__IS_ANDROID__) ? 1 : maxFiles,
      cropping: crops,
      box: crops && width && height ? { width: Math.trunc(width), height: Math.trunc(height) } : undefined,
      quality: (this.props.compressQuality ?? 50) / 100,
    };
  }

  private async handOver(files: PickedMedia[]): Promise<void> {
    const { box, quality } = this.options();
    const result = box ? [await cutToBox(files[0], box, quality)] : files;
    this.props.callback?.(result, this.key);
  }

  private async toCamera(): Promise<void> {
    const photos = await takePhoto(this.options()).catch(() => null);
    if (photos) await this.handOver(photos);
  }

  private async toAlbum(): Promise<void> {
    const options = this.options();
    const files = await pickFromAlbum(options).catch(() => null);
    const isAndroidVideo = globals.__IS_ANDROID__ && options.mediaType === 'video';
    if (!files) {
      if (!isAndroidVideo) this.props.callback?.(null);
    } else if (isAndroidVideo && Number(files[0].size) > LARGEST_VIDEO) {
      AlertUtils.alertWithMsg(
        '上传的视频过大,不得超过10M。如您无法压缩视频，请选择软件的拍摄功能',
      );
    } else {
      await this.handOver(files);
    }
  }

  private readonly onRecorderClosed = (result: PickedMedia | null): void => {
    this.setState({ Recorder: null });
    this.props.callback?.(result, this.key);
  };

  render() {
    const { Recorder, isSheetOpen } = this.state;
    if (Recorder) return <Recorder onClosed={this.onRecorderClosed} />;
    const cameraText = this.props.mediaType === 'video' ? '拍摄' : '拍照';
    return (
      <ActionSheet
        open={isSheetOpen}
        onClose={this.closeSheet}
        background="#B2B2B2"
        actions={[
          { text: cameraText, onPress: () => this.btnOnClick(CAMERA) },
          { text: '从照片相册选择', onPress: () => this.btnOnClick(ALBUM) },
        ]}
      />
    );
  }
}
