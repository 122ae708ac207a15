import { createRef, type ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { LeaveQuestion } from '@/components/form/LeaveQuestion';
import { MediaUploader } from '@/components/media/MediaUploader';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { VideoLayer } from '@/components/video/VideoLayer';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { actionFailed } from '@/services/http/actionFailed';
import { contentPath } from '@/services/images/images';
import { getParams } from '@/services/links/navigation';
import { events, OWN_VIDEOS_CHANGED } from '@/base/events';
import type { ScreenProps } from '@/base/navigationTypes';

import { VideoArea } from './components/VideoArea';

type State = {
  /** The address that the upload gave. */
  video: string;
  title: string;
  city: string;
  isPlaying: boolean;
};

/** Publishes a video of goods that are for sale or wanted. */
export default class PublishZelvoVideoPage extends BasePage<ScreenProps, State> {
  state: State = { video: '', title: '', city: '', isPlaying: false };

  private readonly callback: (() => void) | undefined = getParams(this).callback;
  private readonly uploader = createRef<MediaUploader>();
  private readonly leaveQuestion = new LeaveQuestion(this, {
    entered: () => [this.state.video, this.state.title],
    text: '您的视频还在编辑中,是否需要退出?',
  });

  protected screenDidMount(): void {
    this.own(this.leaveQuestion.start());
  }

  protected ignoreBack(): boolean {
    return this.leaveQuestion.ask();
  }

  private readonly leave = (): void => {
    Keyboard.dismiss();
    this.leaveQuestion.leave();
  };

  private readonly stopPlaying = (): void => this.setState({ isPlaying: false });

  private readonly addVideo = (): void => {
    Keyboard.dismiss();
    this.uploader.current?.addVideo((video) => this.setState({ video }));
  };

  private readonly chooseCity = (): void =>
    this.navigateWithHorizontal('AreaPickerPage', {
      title: '所在城市',
      callback: (city: string) => this.setState({ city }),
    });

  private missing(): string | null {
    const { video, title, city } = this.state;
    if (!video) return '请添加一段视频！';
    if (!title.trim()) return '请输入标题！';
    return city.trim() ? null : '请选择所在城市！';
  }

  private readonly publish = (): void => {
    Keyboard.dismiss();
    const missing = this.missing();
    if (missing) AlertUtils.alertWithMsg(missing);
    else AlertUtils.alertWithMsg('确定需要发布吗?', '是的', this.send, '取消');
  };

  private readonly send = (): void => {
    const { video, title, city } = this.state;
    const body = { address: city, feedTypeVideo: contentPath(video), feedType: title };
    this.requests.submit('index/saveSupplyAndDemand.do', body, this.finish, { failed: actionFailed });
  };

  private readonly finish = (): void => {
    events.emit(OWN_VIDEOS_CHANGED);
    AlertUtils.alertWithMsg('发布成功!', '确定', () => {
      this.goBack();
      this.callback?.();
    });
  };

  render(): ReactNode {
    const { video, title, city, isPlaying } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: '发布视频', rightItemTitle: '发布', rightTitleStyle: styles.publish, rightItemFunc: this.publish, leftItemFunc: this.leave }}
        overlay={
          <>
            <MediaUploader ref={this.uploader} />
            {isPlaying && <VideoLayer video={video} onClose={this.stopPlaying} />}
          </>
        }
      >
        <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag" automaticallyAdjustKeyboardInsets>
          <VideoArea video={video} onAdd={this.addVideo} onPlay={() => this.setState({ isPlaying: true })} />
          <TextInput
            value={title}
            placeholder="请输入标题"
            placeholderTextColor="grey"
            returnKeyType="done"
            enablesReturnKeyAutomatically
            clearButtonMode="while-editing"
            style={styles.title}
            onChangeText={(text) => this.setState({ title: text })}
          />
          <View style={styles.city}>
            <Text style={styles.label}>
              所在城市（<Text style={styles.required}>必填</Text>）
            </Text>
            <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.7} style={styles.field} onPress={this.chooseCity}>
              <Text style={[styles.value, !city && styles.none]}>{city || '请选择所在城市'}</Text>
            </ZVTouchableOpacity>
          </View>
        </ScrollView>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  publish: { fontSize: 16 },
  title: {
    minHeight: 48,
    marginHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#D8D8D8',
    fontSize: 14,
    color: '#202020',
    outlineWidth: 0,
  },
  city: { gap: 10, padding: 15 },
  label: { fontSize: 14, color: '#202020' },
  required: { fontSize: 14, color: 'red' },
  field: { padding: 12, borderWidth: 1, borderRadius: 6, borderColor: '#D8D8D8' },
  value: { fontSize: 14, color: '#202020' },
  none: { color: 'darkgrey' },
});
