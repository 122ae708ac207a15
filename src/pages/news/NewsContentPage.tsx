import { createRef, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { CommentBar, type CommentBarHandle } from '@/components/article/CommentBar';
import { PartsFrame } from '@/components/article/PartsFrame';
import { authorText, isPraised } from '@/components/comments/comment';
import { publishComment, type ReplyTarget } from '@/components/comments/publishComment';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { drawAdNumber, pickAd } from '@/services/ads/pickAd';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { type AuthorProfile, withAuthor } from '@/services/account/authorProfile';
import { toggle } from '@/services/account/toggle';
import { type ArticlePraised, type AuthorFollowed, followed, FollowPraiseUtils } from '@/services/account/FollowPraiseUtils';
import { PICTURE_TAPPED } from '@/services/html/htmlPage';
import { answerVerb, type VerbHandlers } from '@/services/links/linkVerbs';
import { openBodyLink, openPicture } from '@/services/links/openAddress';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { getParams } from '@/services/links/navigation';
import { toShare } from '@/services/sharing/share';
import { markRead } from '@/services/storage/readMarks';
import { countAfter } from '@/services/values/counts';
import { unasked } from '@/services/http/unasked';
import { settings } from '@/settings';
import { afterTransitions } from '@/base/afterTransitions';
import { ARTICLE_COMMENTED, ARTICLE_PRAISED, AUTHOR_CHANGED, AUTHOR_FOLLOWED, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import type { ShownArticle } from './article/articleDetail';
import { COMMENT_COUNT_WIDTH, CommentCount } from './article/CommentCount';
import { DetailButtons } from './article/DetailButtons';
import { DETAIL_PARTS, detailBody, detailParts } from './article/detailParts';
import { detailStyle } from './article/detailStyle';
import { type ArticleRecord, loadDetail, type PolicyRecord } from './article/loadDetail';
import { Notice } from './article/Notice';
import { readingVerbs } from './article/readingVerbs';

type Id = number | string;

type Params = {
  data?: ArticleRecord;
  policyData?: PolicyRecord;
  /** "zelvo" for self-media, "futures", "news", or nothing for the rest. */
  isFromBusiness?: string;
  /** Names the ads that the article shows one of. */
  pid?: Id;
  cid?: Id;
  followcallback?(zelvoSignID: Id, isFollow: boolean): void;
  praiseCallback?(isPraise: boolean, countPraise: number): void;
};

type State = { article: ShownArticle | null };

const CHANNEL_WITHOUT_ADS = '83';

/** Articles of self-media accounts, policies, and what older lists lead to. */
export default class NewsContentPage extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);
  private readonly record: ArticleRecord = this.params.data ?? this.params.policyData ?? {};
  private readonly byAccount = this.params.isFromBusiness === 'zelvo';
  /** Openers that leave the right out show what everybody may read. */
  private readonly hasRight =
    Boolean(this.params.isFromBusiness || this.params.policyData) || this.record.hasRight !== false;
  private readonly ad = this.pickAd();
  private readonly bar = createRef<CommentBarHandle<ReplyTarget>>();
  private readonly style = detailStyle();

  state: State = { article: null };

  protected screenDidMount(): void {
    const { id } = this.record;
    const key = this.params.policyData && !this.params.data ? 'policy' : 'news';
    if (id && this.hasRight) void markRead(id, { key, data: { item: this.record } });
    afterTransitions(() => this.fetchNewsContent());
    this.own(events.on(AUTHOR_FOLLOWED, this.showFollow));
    this.own(events.on(AUTHOR_CHANGED, this.showAuthor));
    this.own(events.on(ARTICLE_PRAISED, this.showPraise));
    this.own(events.on(ARTICLE_COMMENTED, this.showComment));
  }

  private readonly showFollow = ({ zelvoSignID, isFollow }: AuthorFollowed): void => {
    const { article } = this.state;
    if (article && String(zelvoSignID) === String(article.zelvoSignID)) this.change(followed(article, isFollow));
  };

  private readonly showAuthor = (profile: AuthorProfile): void => {
    const { article } = this.state;
    if (article) this.change(withAuthor(article, profile));
  };

  private readonly showPraise = ({ generalID, isPraise }: ArticlePraised): void => {
    const { article } = this.state;
    if (!article || String(generalID) !== String(article.generalID) || Boolean(article.isPraise) === isPraise) return;
    this.change({ isPraise, countPraise: countAfter(article.countPraise, isPraise ? 1 : -1) });
  };

  private readonly showComment = (generalID?: Id): void => {
    const { article } = this.state;
    if (!article || String(generalID) !== String(article.generalID)) return;
    this.change({ countComment: countAfter(article.countComment, 1) });
    this.fetchNewsContent();
  };

  private pickAd() {
    const { pid, cid } = this.params;
    const ads = globals.adConfig?.INewsDAD?.[`INewsDAD${pid}`];
    return Array.isArray(ads) && String(cid) !== CHANNEL_WITHOUT_ADS ? pickAd(ads, drawAdNumber()) : null;
  }

  /** Follows, praises and stars are those of the user. */
  protected userDidChange(shown: () => void): void {
    this.fetchNewsContent(shown);
  }

  private fetchNewsContent(shown?: () => void): void {
    const { isFromBusiness, policyData } = this.params;
    const show = (article: ShownArticle) =>
      this.setState({ article: { ...article, content: detailBody(article.content) } }, shown);
    // Nobody loses what he reads for want of a connection.
    const keepsContent = unasked.isNow() && this.state.article !== null;
    loadDetail(this.requests, { id: this.record.id, isFromBusiness, policyData }, show, keepsContent);
  }

  private change(changes: Partial<ShownArticle>): void {
    this.setState(({ article }) => ({ article: { ...article, ...changes } }));
  }

  private readonly toZelvoSign = (): void => {
    const { zelvoSignID } = this.state.article ?? {};
    if (!zelvoSignID) return;
    FollowPraiseUtils.saveOrDeleteZelvoSignFollow(this, zelvoSignID, {
      isOn: () => Boolean(this.state.article?.isFollow),
      question: '是否取消关注?',
      done: (isFollow) => {
        AlertUtils.alertWithMsg('操作成功');
        this.params.followcallback?.(zelvoSignID, isFollow);
      },
    });
  };

  private readonly toPraise = (): void => {
    const { generalID } = this.state.article ?? {};
    if (!generalID) return;
    FollowPraiseUtils.toPraise(this, generalID, {
      isOn: () => Boolean(this.state.article?.isPraise),
      question: '是否取消点赞?',
      done: (isPraise) => {
        ToastUtils.show('操作成功');
        this.params.praiseCallback?.(isPraise, countAfter(this.state.article?.countPraise, isPraise ? 1 : -1));
      },
    });
  };

  private toPraiseComment(commentID: string): void {
    if (!commentID) return;
    FollowPraiseUtils.toPraiseComment(this, commentID, {
      isOn: () => isPraised(this.state.article?.listComment2, commentID),
      question: '是否取消点赞?',
      done: () => {
        this.fetchNewsContent();
        ToastUtils.show('操作成功');
      },
    });
  }

  private toReplay([corpID, userName, commentID]: string[]): void {
    if (!commentID) return;
    const toUser = authorText({ commentID, corpID, userName });
    this.bar.current?.reply(`回复${userName}:`, { toUser, commentID });
  }

  private readonly publishMsgAction = (content: string, target: ReplyTarget | null): void => {
    const { generalID } = this.state.article ?? {};
    publishComment(this.requests, { content, generalID }, target, () => {
      Keyboard.dismiss();
      this.bar.current?.clear();
    });
  };

  private readonly toCommitPage = (): void =>
    this.navigateWithHorizontal('CommentListPage', { generalID: this.state.article?.generalID });

  private readonly handFavor = (): void =>
    toggle(this, {
      isOn: () => Boolean(this.state.article?.isFavorite),
      action: 'index/saveOrdeleteFavorite.do',
      fields: { generalID: this.record.id },
      question: '是否需要取消收藏?',
      lists: 'favouritesDidUpdateData',
      done: (isFavorite, text) => {
        if (text) ToastUtils.show(text);
        this.change({ isFavorite });
      },
    });

  private readonly toShare = (): void => {
    const { title, description, zelvoSignID }: ShownArticle = this.state.article ?? this.record;
    const thumbnail = zelvoSignID ? settings.selfMediaThumbnail : settings.shareThumbnail;
    toShare(this.record.id, description, title, null, thumbnail, this.getUser()?.corpID);
  };

  private readonly verbs: VerbHandlers = {
    toshare: this.toShare,
    ...readingVerbs(() => this.state.article),
    topraise: this.toPraise,
    tocomment: this.toCommitPage,
    follow: this.toZelvoSign,
    replay: (_, parts) => this.toReplay(parts),
    praise: (_, [commentID]) => this.toPraiseComment(commentID),
  };

  private readonly openExternalLink = (address: string): boolean => {
    if (!answerVerb(address, this.verbs)) {
      openBodyLink(this.props.navigation, address, this.ad?.showTitlebar);
    }
    return false;
  };

  private readonly handlerMessage = (text: string): void => {
    if (text.startsWith(PICTURE_TAPPED)) openPicture(this.props.navigation, text.slice(PICTURE_TAPPED.length));
  };

  private createArticle(article: ShownArticle | null): ReactNode {
    const look = { byAccount: this.byAccount, isSelf: Boolean(this.record.isSelf), ad: this.ad };
    return (
      <View style={styles.content}>
        <PartsFrame
          style={this.style}
          names={DETAIL_PARTS}
          parts={article && detailParts(article, look)}
          onLink={this.openExternalLink}
          onMessage={this.handlerMessage}
        />
      </View>
    );
  }

  private createContent(): ReactNode {
    const { article } = this.state;
    if (!this.hasRight) return <Notice text="您无权限查看此文章" />;
    if (article && !article.content) return <Notice text="此文章不存在或已被删除" />;
    return (
      <>
        {this.createArticle(article)}
        {article?.isComment && !!article.generalID && (
          <CommentBar
            ref={this.bar}
            onSend={this.publishMsgAction}
            sendStays
            toolsWidth={COMMENT_COUNT_WIDTH}
            tools={<CommentCount count={article.countComment} onPress={this.toCommitPage} />}
          />
        )}
      </>
    );
  }

  render(): ReactNode {
    const { article } = this.state;
    const buttons = article?.content ? (
      <DetailButtons isFavorite={article.isFavorite} onFavourite={this.handFavor} onShare={this.toShare} />
    ) : undefined;
    return (
      <ScreenFrame
        screen={this}
        bar={{ barBGColor: 'white', showBarBorderBottomLine: true, rightItemView: buttons }}
        header={!this.params.isFromBusiness && this.waterMark()}
      >
        {this.createContent()}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({ content: { flex: 1 } });
