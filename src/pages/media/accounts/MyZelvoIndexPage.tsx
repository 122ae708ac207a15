import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZelvoArticleRowView } from '@/components/feed/ZelvoArticleRowView';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { type AuthorFollowed, followed, FollowPraiseUtils } from '@/services/account/FollowPraiseUtils';
import { whenAllowed } from '@/services/account/whenAllowed';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { type FetchPage, listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { storage } from '@/services/storage/storage';
import { AUTHOR_FOLLOWED, events, OWN_ARTICLES_CHANGED, OWN_VIDEOS_CHANGED } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import {
  type AccountReply,
  isSameCorp,
  mayEdit,
  mayPublish,
  noticeOf,
  type ZelvoAccountRecord,
  type ZelvoArticleItem,
  type ZelvoVideoItem,
} from './account';
import type { ArticleChannel } from './article';
import { AccountButton } from './components/AccountButton';
import { AccountHeader } from './components/AccountHeader';
import { AccountTabs } from './components/AccountTabs';
import { ZelvoVideoRowView } from './components/ZelvoVideoRowView';

const ARTICLES = 0;
const VIDEOS = 1;

type Item = ZelvoArticleItem | ZelvoVideoItem;
type State = { reply: AccountReply | null; tab: number };

const NO_ITEMS = { [ARTICLES]: '尚未发表文章', [VIDEOS]: '尚未发布视频' };
const isVideo = (item: Item): item is ZelvoVideoItem => 'zelvoVideoID' in item;

/** The home of a self-media account: the user's own, or that of someone else. */
export default class MyZelvoIndexPage extends BasePage<ScreenProps, State> {
  private readonly params = getParams(this);
  private readonly list = createRef<ListHandle<Item>>();
  private channels: ArticleChannel[] = [];

  state: State = { reply: null, tab: globals.hasZVVideo && this.params.selectIndex === VIDEOS ? VIDEOS : ARTICLES };

  protected screenDidMount(): void {
    this.own(events.on(AUTHOR_FOLLOWED, this.showFollow));
  }

  protected screenWillUnmount(): void {
    this.params.callback?.();
  }

  private get isOwn(): boolean {
    const corpID = this.state.reply?.zelvoSign?.corpID ?? this.params.corpID;
    return corpID ? isSameCorp(corpID, this.getUser()?.corpID) : true;
  }

  private readonly queryData: FetchPage = (page, deliver, fail, options) => {
    const corpID = this.params.corpID ?? this.getUser()?.corpID;
    const action = this.state.tab === VIDEOS ? 'business/getMyZelvoVideo.do' : 'business/ZelvoSign.do';
    const fields = { page, pageSize: globals.__SYS_PAGE_SIZE__, ...(corpID && { corpID }) };
    const take = (reply: AccountReply) =>
      this.setState({ reply }, () => {
        this.noteOwnAccount(reply);
        deliver(noticeOf(reply, this.isOwn) === undefined ? listOf(reply.list) : []);
      });
    this.requests.load<AccountReply>(action, fields, take, {
      background: true,
      // What only the owner sees of an account goes with him.
      failed: () => (options?.dropsRows ? this.setState({ reply: null }, fail) : fail()),
      accepts: Boolean,
    });
  };

  private noteOwnAccount({ zelvoSign }: AccountReply): void {
    if (!zelvoSign || !isSameCorp(zelvoSign.corpID, this.getUser()?.corpID)) return;
    void storage.save({ key: 'zelvoSign', data: { avatar: zelvoSign.avatar } });
    this.params.callback?.();
  }

  private readonly reload = (): void => this.list.current?.refresh();

  private readonly showFollow = ({ zelvoSignID, isFollow }: AuthorFollowed): void => {
    const { reply } = this.state;
    if (!reply?.zelvoSign) return;
    // The user's own page counts whom he follows.
    if (this.isOwn) this.reload();
    else if (String(reply.zelvoSign.zelvoSignID) === String(zelvoSignID)) {
      this.setState({ reply: { ...reply, zelvoSign: followed(reply.zelvoSign, isFollow) } });
    }
  };

  private toZelvoSign({ zelvoSignID }: ZelvoAccountRecord): void {
    FollowPraiseUtils.saveOrDeleteZelvoSignFollow(this, zelvoSignID, {
      isOn: () => Boolean(this.state.reply?.zelvoSign?.isFollow),
      question: '是否取消关注?',
      done: () => AlertUtils.alertWithMsg('操作成功'),
    });
  }

  private readonly toEdit = (): void => {
    const { reply } = this.state;
    if (reply && this.isOwn && mayEdit(reply)) {
      this.navigateWithHorizontal('EditZelvoUserPage', { data: reply.zelvoSign, callback: this.reload });
    }
  };

  private readonly showAvatar = (): void => {
    const avatar = this.state.reply?.zelvoSign?.avatar;
    if (this.isOwn) this.toEdit();
    else if (avatar) {
      this.navigateWithoutAnimation('ImageGalleryPage', { images: [avatar], showPageMark: false, showCloseButton: false });
    }
  };

  /** After a login the user may turn out to have an account. */
  private readonly toRegister = (): void =>
    whenAllowed({ needsLogin: true, right: () => !this.state.reply?.zelvoSign, screen: this, offer: () => {} }, () =>
      this.navigateWithVertical('EditZelvoUserPage', { isRegister: true, data: {}, callback: this.reload }),
    );

  private showPeople(isFans: boolean): void {
    const kind = isFans ? '粉丝' : '关注';
    const title = this.isOwn ? `我的${kind}` : kind;
    this.navigateWithHorizontal('FansListPage', { isFans, title, corpID: this.state.reply?.zelvoSign?.corpID });
  }

  private readonly toPublishArticle = (): void => whenAllowed({ needsLogin: true }, () => this.queryChannel());

  private queryChannel(): void {
    if (this.channels.length) {
      this.openComposer();
      return;
    }
    const take = (channels: ArticleChannel[]) => {
      this.channels = channels;
      if (channels.length) this.openComposer();
      else AlertUtils.alertWithMsg('暂时没有可以发表文章的类别，请稍后再试');
    };
    this.requests.loadList('business/queryChannel.do', null, take, { keepsContent: true, failed: tellConnectionLost });
  }

  private openComposer(): void {
    this.navigateWithVertical('PublishNewsPage', {
      channelArray: this.channels.map(({ channelName }) => channelName),
      array: this.channels,
      callback: () => this.state.tab === ARTICLES && this.reload(),
    });
  }

  private readonly toPublishVideo = (): void =>
    this.navigateWithVertical('PublishZelvoVideoPage', {
      callback: () => this.state.tab === VIDEOS && this.reload(),
    });

  private delete(item: Item): void {
    const [action, fields] = isVideo(item)
      ? ['business/delZelvoSignVideo.do', { zelvoVideoID: item.zelvoVideoID }]
      : ['business/delZelvoSignNews.do', { generalID: item.generalID }];
    const done = () => {
      AlertUtils.alertWithMsg('操作成功');
      events.emit(isVideo(item) ? OWN_VIDEOS_CHANGED : OWN_ARTICLES_CHANGED);
      this.reload();
    };
    const act = () => this.requests.send(action as string, fields as object, done);
    AlertUtils.alertWithMsg('确定需要删除吗?', '确定', act, '取消');
  }

  private createButtons(reply: AccountReply): ReactNode {
    const { zelvoSign } = reply;
    if (zelvoSign && !this.isOwn) {
      const isFollow = Boolean(zelvoSign.isFollow);
      const turn = () => this.toZelvoSign(zelvoSign);
      return <AccountButton text={isFollow ? '已关注' : '关注'} isQuiet={isFollow} onPress={turn} />;
    }
    if (!mayPublish(reply)) return null;
    return (
      <>
        <AccountButton text="发文章" onPress={this.toPublishArticle} />
        {globals.hasZVVideo && <AccountButton text="发视频" onPress={this.toPublishVideo} />}
      </>
    );
  }

  private readonly createHeader = (): ReactNode => {
    const { reply, tab } = this.state;
    if (!reply || noticeOf(reply, this.isOwn) !== undefined) return null;
    return (
      <>
        <AccountHeader
          reply={reply}
          isOwn={this.isOwn}
          onFollows={() => this.showPeople(false)}
          onFans={() => this.showPeople(true)}
          onAvatar={this.showAvatar}
          onProfile={this.toEdit}
        >
          {this.createButtons(reply)}
        </AccountHeader>
        <View style={styles.tabs}>
          <AccountTabs
            labels={globals.hasZVVideo ? ['文章', '视频'] : ['文章']}
            selected={tab}
            onSelect={(index) => this.setState({ tab: index })}
          />
        </View>
      </>
    );
  };

  private readonly createEmptyView = (): ReactNode => {
    const { reply, tab } = this.state;
    const notice = reply ? noticeOf(reply, this.isOwn) : '';
    const canRegister = Boolean(notice) && this.isOwn;
    return (
      <View style={styles.empty}>
        <Text style={styles.notice}>{notice ?? NO_ITEMS[tab as keyof typeof NO_ITEMS]}</Text>
        {canRegister && <AccountButton text="我要开通" onPress={this.toRegister} />}
      </View>
    );
  };

  private readonly createRow = (item: Item): ReactNode => {
    const row = {
      canSwipe: isSameCorp(item.corpID, this.getUser()?.corpID),
      deleteButtonCallback: () => this.delete(item),
    };
    return isVideo(item) ? <ZelvoVideoRowView item={item} {...row} /> : <ZelvoArticleRowView item={item} {...row} />;
  };

  render() {
    return (
      <ScreenFrame screen={this} bar={{ barBGColor: globals.__ZELVO_NUMBER_NAV_NAR_BG_COLOR__ }}>
        <ListView<Item>
          ref={this.list}
          question={this.state.tab}
          refreshableMode="basic"
          refreshableTintColor="white"
          fetchingViewHeight={EMPTY_HEIGHT}
          headerView={this.createHeader}
          emptyView={this.createEmptyView}
          separatorMarginLeft={0}
          onFetch={this.queryData}
          renderItem={this.createRow}
        />
      </ScreenFrame>
    );
  }
}

const EMPTY_HEIGHT = 260;

const styles = StyleSheet.create({
  tabs: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#E4E7ED',
  },
  empty: { height: EMPTY_HEIGHT, alignItems: 'center', justifyContent: 'center', gap: 20, paddingHorizontal: 20 },
  notice: { fontSize: 15, textAlign: 'center', color: '#808080' },
});
