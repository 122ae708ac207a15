/*
 * Lets the user drag a slider that moves a puzzle piece along with it, and has the place of
 * release checked. A drag runs through `start`, `moveTo` and `handleRelease`. In demo mode the
 * check happens right there; otherwise `slideVerify` is called and the answer arrives through the
 * listener set up in `componentDidMount`. Both ways end in `handleVerifyPassed`, which leaves the
 * piece where it is, or in `handleVerifyFailed`, which sends it back to the start. The animated
 * `offset` is shared by the piece, the slider and the fill, so they can't drift apart.
 */
import { Component } from 'react';
import {
  ActivityIndicator,
  Animated,
  Image,
  type ImageSourcePropType,
  PanResponder,
  View,
} from 'react-native';

import demoPuzzle from '@imgs/slideVerify/puzzle.png';
import demoPiece from '@imgs/slideVerify/piece.png';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { events } from '@/base/events';
import { globals } from '@/base/globals';

import { looks, type SlideStatus, SlideVerifyStyles as styles } from './SlideVerifyStyles';

type PuzzleSize = {
  puzzleWidth: number;
  puzzleHeight: number;
  puzzlePieceWidth: number;
  /**
   * Scaled by height over width to get the top edge: 40 in a puzzle of 300 by 150 puts the piece
   * at 20.
   */
  puzzlePiecePosY?: number;
};

type Props = {
  /** Demo mode: built-in pictures, and a check without the server. */
  useDefault: boolean;
  imageSize: PuzzleSize;
  /** "triggered" shows the puzzle only while it is needed; any other value always. */
  displayType: 'triggered' | 'embedded';
  slideTips: string;
  showRefresh: boolean;
  puzzle?: ImageSourcePropType;
  puzzlePiece?: ImageSourcePropType;
  onVerifyPassed(): void;
  onVerifyFailed(): void;
  /** Has the release offset checked; the answer comes as the event `toSlideVerify`. */
  slideVerify(offset: number): unknown;
  refresh(): void;
};

/**
 * `result` belongs to the current try and is cleared by the next one. `lastResult` outlasts it:
 * `null` before the first outcome, `true` after a pass, `false` once the piece has slid back.
 */
type State = {
  status: SlideStatus;
  moving: boolean;
  verifying: boolean;
  result: boolean | null;
  lastResult: boolean | null;
};

/**
 * Used in demo mode alone: with the tolerance of 3, a release from 76 to 82 passes.
 */
const pieceOffsetX = 79;
const allowableOffsetError = 3;
const RETURN_DELAY_MS = 500;
const RETURN_MS = 500;

const nothing = () => {};

/** A puzzle that is solved by dragging its piece into the gap. */
export class SlideVerifyView extends Component<Props, State> {
  static defaultProps: Props = {
    useDefault: false,
    imageSize: { puzzleWidth: 300, puzzleHeight: 150, puzzlePieceWidth: 50 },
    displayType: 'triggered',
    slideTips: '向右滑动左侧箭头填充拼图',
    showRefresh: false,
    onVerifyPassed: nothing,
    onVerifyFailed: nothing,
    slideVerify: nothing,
    refresh: nothing,
  };

  state: State = {
    status: 'READY',
    moving: false,
    verifying: false,
    result: null,
    lastResult: null,
  };

  private readonly offset = new Animated.Value(0);
  private removeListener = nothing;
  private returning?: Animated.CompositeAnimation;

  /**
   * Refusing the termination request keeps a surrounding scroll view from taking over a drag once
   * it has begun. If the system ends the drag all the same, the piece returns at once and nothing
   * is checked.
   */
  private readonly dragging = PanResponder.create({
    onStartShouldSetPanResponder: () => this.acceptsDrag(),
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: () => this.start(),
    // The finger's own place: the summed distance lacks moves that browsers hand over late.
    onPanResponderMove: ({ nativeEvent }, { x0 }) => this.moveTo(nativeEvent.pageX - x0),
    onPanResponderRelease: ({ nativeEvent }, { x0 }) => {
      const distance = nativeEvent.pageX - x0;
      this.moveTo(distance);
      void this.handleRelease(distance);
    },
    onPanResponderTerminate: () => this.slideBack(0),
  });

  /**
   * The number 1 is a pass; whatever else the event carries counts as a failure.
   */
  componentDidMount(): void {
    this.removeListener = events.on('toSlideVerify', (answer) => {
      if (answer === 1) this.handleVerifyPassed();
      else this.handleVerifyFailed();
    });
  }

  componentWillUnmount(): void {
    this.removeListener();
    this.returning?.stop();
  }

  /**
   * On Android a new drag may begin at any moment, even while the piece slides back. Elsewhere it
   * has to wait until `moving` is off again, and after a pass no further drag begins.
   */
  private acceptsDrag(): boolean {
    return globals.__IS_ANDROID__ || (!this.state.moving && this.state.lastResult !== true);
  }

  /**
   * The return has to stop before the state changes, or its end would put `READY` over the new
   * `MOVING`.
   */
  private start(): void {
    this.returning?.stop();
    this.setState({ moving: true, result: null, status: 'MOVING' });
  }

  /** Whatever the finger does, the piece stays within the puzzle. */
  private moveTo(distance: number): void {
    // With a puzzle of 300 and a piece of 50 the range is 0 to 250: a distance of 270 becomes 250,
    // and -20 becomes 0.
    const { puzzleWidth, puzzlePieceWidth } = this.props.imageSize;
    this.offset.setValue(Math.max(0, Math.min(distance, puzzleWidth - puzzlePieceWidth)));
  }

  async handleRelease(x: number): Promise<void> {
    if (this.props.useDefault) {
      if (Math.abs(x - pieceOffsetX) <= allowableOffsetError) this.handleVerifyPassed();
      else this.handleVerifyFailed();
      return;
    }
    // While this is set, the slider shows a spinner and the refresh button is disabled.
    this.setState({ verifying: true });
    await this.props.slideVerify(x);
    this.setState({ verifying: false });
  }

  handleVerifyPassed(): void {
    // With `moving` off and `lastResult` true, a triggered puzzle disappears again.
    this.setState({ moving: false, result: true, status: 'VERIFY_PASS', lastResult: true });
    this.props.onVerifyPassed();
  }

  handleVerifyFailed(): void {
    // `moving` stays on here: it keeps a triggered puzzle in sight during the pause and the way
    // back, and `slideBack` turns it off at the end.
    this.setState({ result: false, status: 'VERIFY_FAIL' });
    this.props.onVerifyFailed();
    this.slideBack(RETURN_DELAY_MS);
  }

  private slideBack(delay: number): void {
    this.returning?.stop();
    // The native driver can't animate a width, and the fill takes its width from `offset`, so this
    // runs in JavaScript. After a failure the piece rests for 500 ms and then needs 500 ms for the
    // way back.
    this.returning = Animated.sequence([
      Animated.delay(delay),
      Animated.timing(this.offset, { toValue: 0, duration: RETURN_MS, useNativeDriver: false }),
    ]);
    this.returning.start(({ finished }) => {
      // A return cut short by a new drag or by unmounting must not touch the state.
      if (!finished) return;
      this.setState({ status: 'READY', moving: false, result: null, lastResult: false });
    });
  }

  render() {
    return (
      <View style={{ width: this.props.imageSize.puzzleWidth }}>
        {this.createPuzzle()}
        {this.createTrack()}
      </View>
    );
  }

  private createPuzzle() {
    const { useDefault, displayType, imageSize, showRefresh, refresh } = this.props;
    const { puzzleWidth, puzzleHeight, puzzlePieceWidth, puzzlePiecePosY = 0 } = imageSize;
    const floats = displayType === 'triggered';
    // A triggered puzzle shows from the first touch, and after a failed or broken-off try it stays
    // until one passes. Hiding it by style keeps its pictures mounted.
    const shown = !floats || this.state.moving || this.state.lastResult === false;
    // The demo piece is a picture as high as the puzzle, so it starts at the top; any other piece
    // is a square that needs its own height position.
    const piece = useDefault
      ? { width: puzzlePieceWidth, height: puzzleHeight, top: 0 }
      : {
          width: puzzlePieceWidth,
          height: puzzlePieceWidth,
          top: (puzzlePiecePosY * puzzleHeight) / puzzleWidth,
        };
    return (
      <View
        style={[
          styles.puzzle,
          floats ? styles.floating : styles.embedded,
          !shown && styles.hidden,
          { height: puzzleHeight },
        ]}
      >
        <Image
          testID="puzzle"
          source={useDefault ? demoPuzzle : this.props.puzzle}
          style={{ width: puzzleWidth, height: puzzleHeight }}
        />
        <Animated.Image
          testID="puzzle-piece"
          source={useDefault ? demoPiece : this.props.puzzlePiece}
          style={[styles.piece, piece, { transform: [{ translateX: this.offset }] }]}
        />
        {showRefresh && (
          <ZVTouchableOpacity
            accessibilityLabel="换一张"
            style={styles.refresh}
            disabled={this.state.verifying}
            onPress={refresh}
          >
            <Icon name="refresh" size={35} color="white" />
          </ZVTouchableOpacity>
        )}
      </View>
    );
  }

  private createTrack() {
    const { imageSize, slideTips } = this.props;
    // The hint shows while nothing is dragged and no result stands, so it comes back after a
    // failed try but not after a pass.
    const { status, moving, verifying, result } = this.state;
    const look = looks[status];
    return (
      <View style={styles.track}>
        {!moving && result === null && (
          <View style={styles.hint}>
            <Text fixedSize numberOfLines={1} style={styles.hintText}>
              {slideTips}
            </Text>
          </View>
        )}
        <Animated.View
          style={[
            styles.fill,
            { width: this.offset, backgroundColor: look.fill, borderColor: look.border },
          ]}
        />
        <Animated.View
          testID="puzzle-slider"
          accessibilityLabel={slideTips}
          {...this.dragging.panHandlers}
          style={[
            styles.button,
            {
              width: imageSize.puzzlePieceWidth,
              backgroundColor: look.button,
              borderColor: look.border,
              transform: [{ translateX: this.offset }],
            },
          ]}
        >
          {verifying ? (
            <ActivityIndicator color="white" />
          ) : (
            <Icon name={look.icon} size={25} color={look.iconColor} />
          )}
        </Animated.View>
      </View>
    );
  }
}
