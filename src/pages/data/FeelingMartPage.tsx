/*
 * Shows the votes on one of two topics with a figure and a button for each choice, and below them
 * a page whose address comes with the same reply. The tabs in the title only switch which part of
 * the loaded reply is shown, so changing topic sends no request. Voting asks for confirmation,
 * sends the choice and puts the returned counts into the reply, or loads everything again if no
 * counts came back. Other parts of the app hear of a vote through an event.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { actionFailed } from '@/services/http/actionFailed';
import { getParams } from '@/services/links/navigation';
import { afterTransitions } from '@/base/afterTransitions';
import { events, MARKET_VOTED } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { NavTitleTabBar } from './components/NavTitleTabBar';
import { SectionHeaderBar } from './components/SectionHeaderBar';
import { ServerPage } from './components/ServerPage';
import { VoteFigure } from './components/VoteFigure';
import { itemsOf, sharesOf, TOPICS, type VoteItem, type VoteReply } from './votes';

type State = { reply: VoteReply | null; tabIndex: number };

const SIDE = 12;
/** Of the page under the votes, which gets the rest of the screen. */
const LEAST_HEIGHT = 300;

/** What the trade thinks of how mills run and where prices go; everyone votes once on each. */
export default class FeelingMartPage extends BasePage<ScreenProps, State> {
  /**
   * Accepts the index as a number or as text, so 1 and "1" both open the second tab. A missing or
   * different value, such as 5 or "x", opens the first, which keeps the index within the two tabs.
   */
  state: State = { reply: null, tabIndex: Number(getParams(this).index) === 1 ? 1 : 0 };

  protected screenDidMount(): void {
    // The first request goes through afterTransitions, while a change of user queries directly.
    afterTransitions(() => this.queryVote());
  }

  protected userDidChange(shown: () => void): void {
    this.queryVote(shown);
  }

  private queryVote(shown?: () => void): void {
    this.requests.load<VoteReply>('treasure/queryVote.do', null, (reply) => this.setState({ reply }, shown), {
      // The rendering reads fields of the reply, so null, text and numbers are not accepted as
      // one.
      accepts: (reply) => Boolean(reply) && typeof reply === 'object',
    });
  }

  private voteAction({ itemTitle, itemID, voteID }: VoteItem): void {
    // Read before the question is asked, so the counts are filed under the topic voted on even if
    // another tab is open when the reply comes.
    const topic = TOPICS[this.state.tabIndex];
    const counted = (items: unknown) => {
      // Replaces the items of this topic and copies the rest, so the other topic and the page
      // below stay. A reply that is no list cannot be shown as items, hence the full query in its
      // place.
      if (Array.isArray(items)) this.setState(({ reply }) => ({ reply: { ...reply, vote: { ...reply?.vote, [topic]: items } } }));
      else this.queryVote();
      // Sent after either way of updating, since the vote has been counted in both.
      events.emit(MARKET_VOTED);
      AlertUtils.alertWithMsg('操作成功');
    };
    // Runs only when the user confirms; a failure goes to the shared handler, and the items stay
    // as they are.
    const vote = () => this.requests.send('treasure/saveVote.do', { itemID, voteID }, counted, { failed: actionFailed });
    AlertUtils.alertWithMsg(`是否需要投 ${itemTitle ?? ''} 一票?`, '是的', vote, '取消');
  }

  render(): ReactNode {
    const { reply, tabIndex } = this.state;
    const tabs = <NavTitleTabBar array={TOPICS} index={tabIndex} callback={(index) => this.setState({ tabIndex: index })} />;
    // Until the reply is there, a plain title takes the place of the tabs, as there is nothing to
    // switch between.
    return (
      <ScreenFrame screen={this} bar={reply ? { titleView: tabs, wideTitle: true } : { title: '情绪市场' }}>
        {reply && (
          <ScrollView contentContainerStyle={styles.content}>
            {this.createVoteView(itemsOf(reply.vote, TOPICS[tabIndex]))}
            {reply.data ? (
              <>
                <SectionHeaderBar title={reply.title ?? ''} showBottomLine={false} />
                <ServerPage url={reply.data} style={styles.page} requests={this.requests} />
              </>
            ) : null}
          </ScrollView>
        )}
      </ScreenFrame>
    );
  }

  private createVoteView(items: readonly VoteItem[]): ReactNode {
    // The mark on the first item speaks for the whole topic: one vote locks every button in the
    // row. An empty list counts as not voted.
    const isVote = Boolean(items[0]?.isVoted);
    // Worked out from the whole list, as a share depends on the other items, and matched to the
    // items by position.
    const shares = sharesOf(items);
    // An equal column for each item, less a margin on both sides: 360 wide with three items gives
    // 120 - 24 = 96. Without items the division yields Infinity, but then no figure is drawn with
    // it.
    const size = Math.floor(globals.__ScreenWidth__ / items.length) - 2 * SIDE;
    return (
      <View style={styles.choices}>
        {items.map((item, index) => (
          <View key={item.itemID} testID="vote-item" style={styles.choice}>
            <VoteFigure share={shares[index]} color={item.color ?? globals.__NAV_BAR_BG_COLOR__} size={size} />
            <Text style={styles.title}>{item.itemTitle}</Text>
            <ZVTouchableOpacity
              accessibilityRole="button"
              aria-disabled={isVote}
              activeOpacity={isVote ? 1 : 0.7}
              style={[styles.button, isVote ? styles.voted : { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]}
              onPress={() => !isVote && this.voteAction(item)}
            >
              <Text style={[styles.buttonText, isVote && styles.votedText]}>{isVote ? '已投票' : '投票'}</Text>
            </ZVTouchableOpacity>
          </View>
        ))}
      </View>
    );
  }
}

/**
 * The growing content fills the screen even when it is short, which lets the page below take what
 * the votes leave. On a small screen its minimum height holds and the whole scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  page: { flexGrow: 1, minHeight: LEAST_HEIGHT },
  choices: { flexDirection: 'row', paddingTop: SIDE, paddingBottom: 8 },
  choice: { flex: 1, alignItems: 'center' },
  title: { marginVertical: 5, fontSize: 16, color: '#2B2B2B' },
  button: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'gray',
    borderRadius: 3.5,
  },
  buttonText: { fontSize: 14, color: 'white' },
  voted: { borderColor: '#D9D9D9', backgroundColor: '#F0EFF0' },
  votedText: { color: 'gray' },
});
