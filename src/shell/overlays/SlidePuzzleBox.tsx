import { Component } from 'react';
import { StyleSheet } from 'react-native';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { isFormBegun } from '@/components/form/LeaveQuestion';
import { TRACK_GAP, TRACK_HEIGHT } from '@/components/slideVerify/SlideVerifyStyles';
import { SlideVerifyView } from '@/components/slideVerify/SlideVerifyView';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { HttpUtils } from '@/services/http/HttpUtils';
import { endPuzzle } from '@/services/http/puzzleQueue';

import { events } from '@/base/events';

type SlidePuzzle = {
  bigImageBase64: string;
  smallImageBase64: string;
  /** Some servers send these four as texts. */
  bigWidth: number | string;
  bigHeight: number | string;
  smallWidth: number | string;
  posY: number | string;
  verifyToken: string;
};

/** Why a puzzle is asked for: 0 too many requests, 1 an SMS code to log in, 2 one to register. */
type Reason = 0 | 1 | 2;

/** One asking for a puzzle; an outdated puzzle is replaced within it. */
type Round = { number: number; notNum: Reason };

type State = { open: boolean; round: Round; puzzle: SlidePuzzle | null };

const PASSED = 1;
const OUTDATED = -1;

const png = (base64: string) => ({ uri: `data:image/png;base64,${base64}` });

const sizeOf = ({ bigWidth, bigHeight, smallWidth, posY }: SlidePuzzle) => ({
  puzzleWidth: Number(bigWidth),
  puzzleHeight: Number(bigHeight),
  puzzlePieceWidth: Number(smallWidth),
  puzzlePiecePosY: Number(posY),
});

/** Proves that a person is at the phone before the server takes more requests or sends an SMS code. */
export class SlidePuzzleBox extends Component<object, State> {
  private latest: Round = { number: 0, notNum: 0 };
  private removeListener = () => {};

  state: State = { open: false, round: this.latest, puzzle: null };

  componentDidMount(): void {
    this.removeListener = events.on('SlideVerify', (request?: { notNum?: Reason }) => {
      this.latest = { number: this.latest.number + 1, notNum: request?.notNum ?? 0 };
      this.requireSlideVerifyData();
    });
  }

  componentWillUnmount(): void {
    this.removeListener();
  }

  private requireSlideVerifyData(): void {
    const round = this.latest;
    const action = round.notNum ? 'corpVerify/getSmsImage.do' : 'corpVerify/getImage.do';
    void HttpUtils.post(action, {}, (puzzle: SlidePuzzle | null, error) => {
      if (round !== this.latest) return;
      tellConnectionLost(error);
      if (puzzle?.bigImageBase64) this.setState({ open: true, round, puzzle });
      else this.close();
    });
  }

  /** Has the drop checked; the puzzle view learns the answer by event. */
  private readonly slideVerify = (posX: number): void => {
    const { round, puzzle } = this.state;
    if (!puzzle) return;
    const { verifyToken, posY } = puzzle;
    const action = round.notNum ? 'corpVerify/checkSms.do' : 'corpVerify/check.do';
    void HttpUtils.post(action, { verifyToken, posX, posY }, (answer, error) => {
      if (round !== this.state.round) return;
      if (error !== null) {
        tellConnectionLost(error);
        this.close();
        return;
      }
      events.emit('toSlideVerify', answer === PASSED ? 1 : 0);
      if (answer === PASSED) {
        const finish = () => this.finish(round, verifyToken);
        AlertUtils.alertWithMsgTwo('验证通过！', '确定', finish, null, null, finish);
      } else if (answer === OUTDATED) {
        this.requireSlideVerifyData();
      } else {
        AlertUtils.alertWithMsg('验证失败！');
      }
    });
  };

  /** Users can't close the box themselves, so it closes as soon as the puzzle can't be solved. */
  private close(): void {
    this.setState({ open: false });
    endPuzzle();
  }

  private finish({ notNum }: Round, verifyToken: string): void {
    this.close();
    if (notNum !== 0) events.emit(notNum === 1 ? 'codeVerification' : 'codeVerification2', { verifyToken });
    else if (!isFormBegun()) HttpUtils.navigation?.pop();
  }

  render() {
    const { open, puzzle } = this.state;
    const size = puzzle && sizeOf(puzzle);
    return (
      <ModalBox
        testID="modalBox4"
        open={open}
        closedBy={[]}
        position="center"
        width={size?.puzzleWidth}
        height={size ? size.puzzleHeight + TRACK_GAP + TRACK_HEIGHT : 0}
        backdropOpacity={0.6}
        duration={0}
        style={styles.box}
      >
        {puzzle && this.createModal4Content(puzzle)}
      </ModalBox>
    );
  }

  private createModal4Content(puzzle: SlidePuzzle) {
    return (
      <SlideVerifyView
        key={this.state.round.number}
        puzzle={png(puzzle.bigImageBase64)}
        puzzlePiece={png(puzzle.smallImageBase64)}
        imageSize={sizeOf(puzzle)}
        displayType="embedded"
        slideVerify={this.slideVerify}
      />
    );
  }
}

const styles = StyleSheet.create({ box: { backgroundColor: 'transparent' } });
