import { NavigationContext } from '@react-navigation/native';
import { Component, type ContextType, type ReactNode } from 'react';
import {
  Animated,
  PanResponder,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

import { AboveKeyboard } from '@/components/screen/AboveKeyboard';
import { onBackKey } from '@/native/input/backKey';
import { ignoreHeldPress } from '@/native/input/heldPress';
import { nativeDriver } from '@/native/drawing/nativeDriver';
import { events, LAYER_CHANGED } from '@/base/events';

export type ModalBoxCloser = 'backKey' | 'backdrop' | 'swipe';

type Props = {
  open: boolean;
  /** Called when the user closes the box in one of the ways of `closedBy`. */
  onClose?(): void;
  closedBy?: readonly ModalBoxCloser[];
  position?: 'bottom' | 'center';
  /** Without a height the box is as high as its content. */
  height?: number;
  width?: number;
  backdropOpacity?: number;
  /** How long the box takes to come and to go, in ms. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

type State = { present: boolean; contentHeight: number };

const ALL_WAYS: readonly ModalBoxCloser[] = ['backKey', 'backdrop', 'swipe'];
const SWIPE_START = 10;
const SWIPE_CLOSES_AT = 60;
const FLING = 0.8;

/** A box over the whole parent, with a dark backdrop that keeps touches from what lies beneath. */
export class ModalBox extends Component<Props, State> {
  static contextType = NavigationContext;

  state: State = { present: this.props.open, contentHeight: 0 };

  private readonly progress = new Animated.Value(0);
  private readonly pulled = new Animated.Value(0);
  private releaseBackKey = () => {};

  /** A closing box stays until it is out of sight. */
  static getDerivedStateFromProps({ open }: Props): Partial<State> | null {
    return open ? { present: true } : null;
  }

  componentDidMount(): void {
    if (this.props.open) this.enter();
  }

  componentDidUpdate({ open }: Props): void {
    if (open === this.props.open) return;
    if (open) this.leave();
    else this.enter();
  }

  componentWillUnmount(): void {
    if (this.props.open) events.emit(LAYER_CHANGED);
    this.releaseBackKey();
    this.progress.stopAnimation();
  }

  /** The one that the box lies in; nothing for a box over all screens. */
  private get screen() {
    return this.context as ContextType<typeof NavigationContext>;
  }

  /**
   * An open box keeps the back key from the screen beneath, whether or not the key closes it. A screen that
   * has opened over both, such as the login page, gets the key itself.
   */
  private enter(): void {
    ignoreHeldPress();
    events.emit(LAYER_CHANGED);
    this.releaseBackKey();
    this.releaseBackKey = onBackKey(() => {
      if (this.screen?.isFocused() === false) return false;
      if (this.closesBy('backKey')) this.props.onClose?.();
      return true;
    }, this.screen ? 0 : 1);
    this.pulled.setValue(0);
    this.moveTo(1);
  }

  private leave(): void {
    events.emit(LAYER_CHANGED);
    this.releaseBackKey();
    this.moveTo(0, () => this.setState({ present: false }));
  }

  private moveTo(toValue: 0 | 1, then?: () => void): void {
    const { duration = 300 } = this.props;
    Animated.timing(this.progress, { toValue, duration, useNativeDriver: nativeDriver }).start(
      ({ finished }) => finished && then?.(),
    );
  }

  private closesBy(way: ModalBoxCloser): boolean {
    return (this.props.closedBy ?? ALL_WAYS).includes(way);
  }

  private readonly swipe = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
      this.closesBy('swipe') && dy > SWIPE_START && dy > Math.abs(dx),
    onPanResponderMove: (_event, { dy }) => this.pulled.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_event, { dy, vy }) => {
      if (dy > SWIPE_CLOSES_AT || vy > FLING) this.props.onClose?.();
      else this.settle();
    },
    onPanResponderTerminate: () => this.settle(),
  });

  private settle(): void {
    Animated.timing(this.pulled, {
      toValue: 0,
      duration: 150,
      useNativeDriver: nativeDriver,
    }).start();
  }

  private motion() {
    const { position = 'bottom', height = this.state.contentHeight } = this.props;
    if (position === 'center') {
      return { opacity: this.progress, transform: [{ translateY: this.pulled }] };
    }
    const below = this.progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
    // A phone draws the box before it tells how high it is, and so how far below it starts.
    return { opacity: height ? 1 : 0, transform: [{ translateY: Animated.add(below, this.pulled) }] };
  }

  render() {
    const { open, onClose, position = 'bottom', width, height, style, testID } = this.props;
    if (!this.state.present) return null;
    const shade = Animated.multiply(this.progress, this.props.backdropOpacity ?? 0.5);
    return (
      <AboveKeyboard
        style={[styles.cover, position === 'center' ? styles.center : styles.bottom]}
        pointerEvents={open ? 'auto' : 'none'}
        role="dialog"
        aria-modal
        testID={testID}
      >
        <Animated.View style={[styles.backdrop, { opacity: shade }]}>
          <Pressable
            accessible={false}
            style={StyleSheet.absoluteFill}
            onPress={this.closesBy('backdrop') ? onClose : undefined}
          />
        </Animated.View>
        <Animated.View
          {...this.swipe.panHandlers}
          onLayout={({ nativeEvent }) =>
            this.setState({ contentHeight: nativeEvent.layout.height })
          }
          style={[styles.box, { height, width: width ?? '100%' }, style, this.motion()]}
        >
          {this.props.children}
        </Animated.View>
      </AboveKeyboard>
    );
  }
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  bottom: { justifyContent: 'flex-end' },
  center: { justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
  // A swipe with the mouse would select text.
  box: { backgroundColor: 'white', userSelect: 'none' },
});
