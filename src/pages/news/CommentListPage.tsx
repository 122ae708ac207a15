import { createRef, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { CommentBar, type CommentBarHandle } from '@/components/article/CommentBar';
import { type CommentRecord, isPraised } from '@/components/comments/comment';
import { CommentRowView } from '@/components/comments/CommentRowView';
import { publishComment, type ReplyTarget } from '@/components/comments/publishComment';
import { type FetchPage, type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { actionFailed } from '@/services/http/actionFailed';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { toggle } from '@/services/account/toggle';
import { whenAllowed } from '@/services/account/whenAllowed';
import { getParams } from '@/services/links/navigation';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

type Params = { generalID?: number | string; isNew?: boolean };

type State = { isLoaded: boolean };

/** News articles and self-media articles keep their comments apart. */
const ACTIONS = {
  news: { list: 'index/queryComment2.do', praise: 'index/saveOrdeletePraise.do' },
  selfMedia: { list: 'business/queryComment2.do', praise: 'business/praises.do' },
};

/** Every comment on an article, to answer and to praise. */
export default class CommentListPage extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);
  private readonly isNew = this.params.isNew === true;
  private readonly actions = this.isNew ? ACTIONS.news : ACTIONS.selfMedia;
  private readonly list = createRef<ListHandle<CommentRecord>>();
  private readonly bar = createRef<CommentBarHandle<ReplyTarget>>();

  state: State = { isLoaded: false };

  private readonly loadPage = this.requests.pages(this.actions.list, {
    generalID: this.params.generalID,
  });

  private readonly onFetch: FetchPage = (page, deliver, fail, options) => {
    const show: typeof deliver = (...rows) => {
      this.setState({ isLoaded: true });
      deliver(...rows);
    };
    const load = () => this.loadPage(page, show, fail, options);
    if (options?.isUnasked) load();
    else afterTransitions(load);
  };

  private readonly toReplay = (toUser: string, userName: string, commentID: ReplyTarget['commentID']): void =>
    this.bar.current?.reply(`回复${userName}:`, { toUser, commentID });

  private readonly toPublish = (content: string, target: ReplyTarget | null): void => {
    // Nobody publishes by the tap that led to a login; what was typed stays.
    whenAllowed({ needsLogin: true, right: this.getUser() }, () => this.publish(content, target));
  };

  private publish(content: string, target: ReplyTarget | null): void {
    const comment = { content, generalID: this.params.generalID };
    const published = () => {
      this.bar.current?.clear();
      this.showAnew();
    };
    if (this.isNew) {
      const failed = actionFailed;
      this.requests.send('index/saveComment.do', { ...comment, ...target }, published, { failed });
    } else {
      publishComment(this.requests, comment, target, published);
    }
  }

  private readonly toPraises = (commentID: ReplyTarget['commentID']): void => {
    // Others may have written meanwhile.
    const pageSize = (this.list.current?.getRows().length ?? 0) + globals.__SYS_PAGE_SIZE__;
    toggle(this, {
      isOn: () => isPraised(this.list.current?.getRows(), commentID),
      ask: (answer) =>
        this.requests.loadList<CommentRecord>(
          this.actions.list,
          { generalID: this.params.generalID, page: 1, pageSize },
          (comments) => answer(isPraised(comments, commentID)),
          { keepsContent: true, failed: tellConnectionLost },
        ),
      action: this.actions.praise,
      fields: { commentID },
      done: () => this.showAnew(),
      failed: actionFailed,
    });
  };

  private showAnew(): void {
    Keyboard.dismiss();
    this.list.current?.refresh();
  }

  render(): ReactNode {
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: '评论', barBGColor: 'white', showBarBorderBottomLine: true }}
      >
        <View style={styles.list}>
          <ListView<CommentRecord>
            ref={this.list}
            refreshable
            pagination
            keyboardDismissMode="on-drag"
            keyboardShouldPersistTaps="handled"
            onFetch={this.onFetch}
            renderItem={(item) => (
              <CommentRowView
                item={item}
                isNew={this.isNew}
                navigation={this.props.navigation}
                callback={this.toReplay}
                praisesCallback={this.toPraises}
              />
            )}
          />
        </View>
        {this.state.isLoaded && <CommentBar ref={this.bar} onSend={this.toPublish} />}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({ list: { flex: 1 } });
