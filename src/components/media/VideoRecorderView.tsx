/*
 * Runs a full-screen recorder from the moment it is mounted until it reports one clip or null.
 * Mounting shows the panel and slides it up; starting and stopping drive the clock and the buttons
 * through the state, while the address of the file arrives later by a promise. The buttons for
 * leaving and the back key all end in `close`, which ends the recording, slides the panel down and
 * only then calls `onClosed`. A counter shared by starting and closing decides whether a late
 * address still counts.
 */
import { Component, createRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/icons/IconButton';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { onBackKey } from '@/native/input/backKey';
import type { PickedMedia } from '@/native/pictures/mediaPicker';
import { nativeDriver } from '@/native/drawing/nativeDriver';
import { VideoCamera, type VideoCameraHandle } from '@/native/video/VideoCamera';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';

import { formatTime } from '@/components/video/formatTime';

/**
 * 104,857,600, handed to the camera with each recording; nothing here measures the file itself.
 */
const MAX_FILE_SIZE = 100 * 1024 * 1024;

export type VideoRecorderProps = {
  /** Told once, with the clip or null, when the recorder has closed. */
  onClosed(result: PickedMedia | null): void;
};

type State = {
  isShow: boolean;
  isRecording: boolean;
  /** Whether a recording was stopped since the last start. */
  recorded: boolean;
  /** The last finished clip. */
  uri: string | null;
  /**
   * Ticks of a one-second interval, not the length of the file.
   */
  time: number;
};

/** Records one clip over the whole screen. It slides in when it is first drawn. */
export default class VideoRecorderView extends Component<VideoRecorderProps, State> {
  state: State = { isShow: false, isRecording: false, recorded: false, uri: null, time: 0 };

  private readonly camera = createRef<VideoCameraHandle>();
  /**
   * Starts a full screen height down, so the panel is out of sight until `slideTo` brings it to 0.
   */
  private readonly offset = new Animated.Value(globals.__ScreenHeight__);
  private readonly barOpacity = new Animated.Value(0);
  private clock: ReturnType<typeof setInterval> | undefined;
  /** Tells the answer of the present recording from those of earlier ones. */
  private recording = 0;
  private isClosing = false;
  private releaseBackKey = () => {};

  componentDidMount(): void {
    this.releaseBackKey = onBackKey(() => {
      // Back drops any clip and, unlike the close button, doesn't ask during a recording.
      this.close(false);
      return true;
    });
    // The bar stays invisible for 3 seconds and is fully there after 4.
    Animated.timing(this.barOpacity, {
      toValue: 1,
      duration: 1000,
      delay: 3000,
      useNativeDriver: nativeDriver,
    }).start();
    this.open();
  }

  componentWillUnmount(): void {
    this.releaseBackKey();
    // A parent may drop the recorder without `close`, so the interval and the camera are ended
    // here too.
    this.endRecording();
  }

  open(): void {
    this.setState({ isShow: true });
    this.slideTo(0, 350);
  }

  /** Closes the recorder and hands over the clip, unless told not to. */
  close(withResult = true): void {
    // A second tap during the slide must not report twice.
    if (this.isClosing) return;
    this.isClosing = true;
    const { uri } = this.state;
    this.endRecording();
    this.slideTo(globals.__ScreenHeight__, 200, () =>
      afterTransitions(() => {
        this.setState({ isShow: false });
        const mime = globals.__IS_ANDROID__ ? 'mp4' : 'mov';
        // Without a finished clip the result is null, even if one was asked for.
        this.props.onClosed(withResult && uri ? { path: uri, mime } : null);
      }),
    );
  }

  private slideTo(toValue: number, duration: number, then?: () => void): void {
    const slide = { toValue, duration, easing: Easing.linear, useNativeDriver: nativeDriver };
    Animated.timing(this.offset, slide).start(then);
  }

  private endRecording(): void {
    clearInterval(this.clock);
    // Makes the number of the running recording stale, so an address that arrives after closing no
    // longer touches the state.
    this.recording++;
    if (this.state.isRecording) this.camera.current?.stop();
  }

  private readonly toRecordAsync = (): void => {
    // Start with number 1 and stop: the number stays 1, so the address is taken. Start again
    // before it arrives: the number is 2, and the address from 1 is dropped instead of passing for
    // the new clip.
    const recording = ++this.recording;
    // A rejected recording is swallowed; `uri` then stays null, so the finish button doesn't
    // appear for it.
    this.camera.current?.record(MAX_FILE_SIZE).then(
      (uri) => recording === this.recording && this.setState({ uri }),
      () => undefined,
    );
    // Two intervals at once would count double, and the handle of the first would be lost.
    clearInterval(this.clock);
    this.clock = setInterval(() => this.setState(({ time }) => ({ time: time + 1 })), 1000);
    this.setState({ isRecording: true, recorded: false, uri: null, time: 0 });
  };

  private readonly stopRecording = (): void => {
    this.camera.current?.stop();
    clearInterval(this.clock);
    // The clock keeps its last time on screen. The finish button waits longer, until the camera
    // has delivered `uri`.
    this.setState({ isRecording: false, recorded: true });
  };

  private readonly askToClose = (): void => {
    if (!this.state.isRecording) {
      this.close(false);
      return;
    }
    // Recording goes on behind the question; agreeing closes without a clip, even if the camera
    // still delivers one.
    AlertUtils.alertWithMsg(
      '正在拍摄视频中,是否需要中断并结束拍摄?',
      '是的',
      () => this.close(false),
      '取消',
    );
  };

  render() {
    const { isShow, isRecording, recorded } = this.state;
    // The camera is mounted only from `open` on, so `camera.current` is null before that.
    if (!isShow) return null;
    const size = { width: globals.__ScreenWidth__, height: globals.__ScreenHeight__ };
    return (
      <Animated.View
        testID="video-recorder"
        style={[styles.panel, size, { transform: [{ translateY: this.offset }] }]}
      >
        <VideoCamera ref={this.camera} style={StyleSheet.absoluteFill} />
        {(isRecording || recorded) && this.createClock()}
        {this.createBar()}
      </Animated.View>
    );
  }

  private createClock() {
    return (
      <View style={[styles.clock, { top: globals.__SYS_STATE_BAR_HEIGHT__ + 10 }]}>
        <Text style={styles.time}>
          <Text style={[styles.dot, { fontSize: globals.__IS_ANDROID__ ? 20 : 10 }]}>●</Text>{' '}
          {formatTime(this.state.time)}
        </Text>
      </View>
    );
  }

  private createBar() {
    const { isRecording, recorded, uri } = this.state;
    // Two sides and the ring, 60 wide, fill the row exactly, which centres the ring: for 375 that
    // is 157.5 + 60 + 157.5. The right side keeps its width while the finish button is absent.
    const side = { width: globals.__ScreenWidth__ / 2 - 30 };
    return (
      <Animated.View style={[styles.bar, { opacity: this.barOpacity }]}>
        <View style={[styles.side, side]}>
          <IconButton label="关闭" name="arrow-down" size={34} color="white" style={styles.button} onPress={this.askToClose} />
        </View>
        <View style={styles.ring}>
          <ZVTouchableOpacity
            key={isRecording ? 'stop' : 'start'}
            accessibilityRole="button"
            accessibilityLabel={isRecording ? '停止' : '拍摄'}
            style={isRecording ? styles.stop : styles.start}
            onPress={isRecording ? this.stopRecording : this.toRecordAsync}
          />
        </View>
        <View style={[styles.side, side]}>
          {recorded && !isRecording && uri && (
            <IconButton label="完成" name="check" size={34} color="#2ecc71" style={styles.button} onPress={() => this.close()} />
          )}
        </View>
      </Animated.View>
    );
  }
}

/**
 * `createBar` counts on the ring's width of 60; changing it here alone moves the ring off centre.
 */
const styles = StyleSheet.create({
  panel: { position: 'absolute', top: 0, left: 0, zIndex: 100, backgroundColor: 'black' },
  clock: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
  },
  time: { fontSize: 20, color: 'white' },
  dot: { lineHeight: 20, color: '#D91E18' },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 40,
    height: 100,
    flexDirection: 'row',
    alignItems: 'center',
  },
  side: { alignItems: 'center' },
  button: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  ring: {
    width: 60,
    height: 60,
    borderWidth: 5,
    borderRadius: 30,
    borderColor: 'white',
    alignItems: 'center',
    justifyContent: 'center',
  },
  start: { width: 35, height: 35, borderRadius: 17.5, backgroundColor: '#bbb' },
  stop: { width: 25, height: 25, borderRadius: 4, backgroundColor: '#D91E18' },
});
