import { Component, createRef } from 'react';

import type { PickedMedia } from '@/native/mediaPicker';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import { listOf } from '@/services/http/paging';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { needUserLogin } from '@/services/account/needUserLogin';
import { toFormData } from '@/services/http/uploadForm';

import { ImagePickerView } from './ImagePickerView';

type Done = (urls: string[]) => void;

type Props = {
  /** Those of the screen, which is covered while photos are on their way. */
  requests: ScreenRequests;
};

const isAddress = (value: unknown): value is string => typeof value === 'string' && value !== '';

/**
 * How forms get photos: they draw it last and call `add`. What the user picks goes to the server at
 * once, so that the form itself only holds and sends addresses.
 */
export class PhotoUploader extends Component<Props, { room: number }> {
  state = { room: 1 };

  private readonly picker = createRef<ImagePickerView>();

  /** Lets the user pick photos for a form that takes `limit` of them and holds some already. */
  add(held: number, limit: number, done: Done): void {
    if (held >= limit) AlertUtils.alertWithMsg(`最多只能上传${limit}张照片`);
    else this.setState({ room: limit - held }, () => this.picker.current?.open(done));
  }

  private readonly upload = (files: PickedMedia[] | PickedMedia | null, done: Done): void => {
    // The server takes photos of users only.
    if (files) needUserLogin(HttpUtils.navigation, () => this.send(files, done));
  };

  private send(files: PickedMedia[] | PickedMedia, done: Done): void {
    const { requests } = this.props;
    const uncover = requests.cover();
    void HttpUtils.upload('business/uploadPhoto.do', toFormData(files), (reply, error) => {
      uncover();
      if (requests.isClosed) return;
      const urls = error === null ? listOf<unknown>(reply).filter(isAddress) : [];
      if (urls.length) done(urls);
      else AlertUtils.alertWithMsg('图片上传出错！');
    });
  }

  render() {
    const { room } = this.state;
    return <ImagePickerView ref={this.picker} multiple={room > 1} maxFiles={room} callback={this.upload} />;
  }
}
