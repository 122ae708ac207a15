import { Component, createRef } from 'react';

import type { CropBox, PickedMedia } from '@/native/pictures/mediaPicker';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import { listOf } from '@/services/http/paging';
import { needUserLogin } from '@/services/account/needUserLogin';
import { toFormData } from '@/services/http/uploadForm';

import { ImagePickerView } from './ImagePickerView';
import { UploadCover } from './UploadCover';

type Kind = 'photo' | 'video';
type Done = (urls: string[], files: PickedMedia[]) => void;

type PhotoOptions = {
  crop?: CropBox;
  /** Called when the album was closed without a choice. */
  choseNothing?(): void;
};

type State = PhotoOptions & {
  kind: Kind;
  /** How many photos can be picked. */
  room: number;
  failure: string;
  isUploading: boolean;
};

const FAILED = '上传失败';
const PHOTOS_FAILED = '图片上传出错！';

const isAddress = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** A single file's can come without a list around it; a text without any path is one for the user. */
const addressesIn = (reply: unknown): string[] =>
  typeof reply === 'string' && reply.includes('/') ? [reply] : listOf<unknown>(reply).filter(isAddress);

/**
 * How forms get photos and videos: they draw it last, over everything, and call `addPhotos` or `addVideo`.
 * What the user picks goes to the server at once, so that the form itself only holds and sends addresses.
 *
 *     this.uploader.current?.addPhotos(photos.length, 9, (urls) => this.setState({ photos: [...photos, ...urls] }));
 *     this.uploader.current?.addVideo((video) => this.setState({ video }));
 */
export class MediaUploader extends Component<object, State> {
  state: State = { kind: 'photo', room: 1, failure: FAILED, isUploading: false };

  private readonly picker = createRef<ImagePickerView>();
  private underWay: AbortController | null = null;

  componentWillUnmount(): void {
    this.underWay?.abort();
  }

  /** For a form that takes `limit` photos and holds some already. */
  addPhotos(held: number, limit: number, done: Done): void {
    if (held >= limit) AlertUtils.alertWithMsg(`最多只能上传${limit}张照片`);
    else this.pick('photo', limit - held, done);
  }

  /** For a place that holds one photo; hands on the photo itself, too, which tells its size. */
  addPhoto(done: (url: string, photo: PickedMedia) => void, options: PhotoOptions = {}): void {
    this.pick('photo', 1, ([url], [photo]) => done(url, photo), { ...options, isSingle: true });
  }

  addVideo(done: (url: string) => void): void {
    this.pick('video', 1, ([url]) => done(url));
  }

  private pick(kind: Kind, room: number, done: Done, options: PhotoOptions & { isSingle?: boolean } = {}): void {
    const { crop, choseNothing, isSingle } = options;
    const failure = kind === 'photo' && !isSingle ? PHOTOS_FAILED : FAILED;
    this.setState({ kind, room, crop, choseNothing, failure }, () => this.picker.current?.open(done));
  }

  private readonly upload = (picked: PickedMedia[] | PickedMedia | null, done: Done): void => {
    const files = [picked ?? []].flat();
    // The server takes them from users only.
    if (files.length) needUserLogin(HttpUtils.navigation, () => this.send(files, done));
    else this.state.choseNothing?.();
  };

  private send(files: PickedMedia[], done: Done): void {
    const { failure } = this.state;
    const { signal } = (this.underWay = new AbortController());
    this.setState({ isUploading: true });
    const take = (reply: unknown, error: unknown) => {
      if (signal.aborted) return;
      this.setState({ isUploading: false });
      const urls = error === null ? addressesIn(reply) : [];
      const missing = files.length - urls.length;
      if (!urls.length) AlertUtils.alertWithMsg(failure);
      else if (missing > 0) AlertUtils.alertWithMsg(`${files.length}张图片中有${missing}张上传失败，请重新添加`);
      if (urls.length) done(urls, files);
    };
    void HttpUtils.upload('business/uploadPhoto.do', toFormData(files), take, { signal });
  }

  private readonly cancel = (): void => {
    this.underWay?.abort();
    this.setState({ isUploading: false });
  };

  render() {
    const { kind, room, crop, isUploading } = this.state;
    return (
      <>
        {isUploading && <UploadCover onCancel={this.cancel} />}
        <ImagePickerView
          ref={this.picker}
          mediaType={kind}
          multiple={room > 1}
          maxFiles={room}
          cropping={Boolean(crop)}
          {...crop}
          callback={this.upload}
        />
      </>
    );
  }
}
