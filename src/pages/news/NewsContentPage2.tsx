import { createRef, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { CommentBar, type CommentBarHandle } from '@/components/article/CommentBar';
import { PartsFrame } from '@/components/article/PartsFrame';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ShareButton } from '@/components/share/ShareButton';
import { keepScreenshots, offerScreenshot, takeScreenshot } from '@/native/pictures/screenshots';
import type { ShareTarget } from '@/native/otherApps/UMengShare';
import { PICTURE_TAPPED } from '@/services/html/htmlPage';
import { preparedBody } from '@/services/html/preparedBody';
import { actionFailed } from '@/services/http/actionFailed';
import { unasked } from '@/services/http/unasked';
import { ActionUtils } from '@/services/links/ActionUtils';
import { answerVerb, type VerbHandlers } from '@/services/links/linkVerbs';
import { openAddress, openPicture } from '@/services/links/openAddress';
import { offerToKnown } from '@/services/account/offerToKnown';
import { toggle } from '@/services/account/toggle';
import { whenAllowed } from '@/services/account/whenAllowed';
import { getParams } from '@/services/links/navigation';
import { toShare, toSharePureImage, toShareUrlWithoutUI } from '@/services/sharing/share';
import { callPhone } from '@/services/device/phone';
import { speak, stopSpeak } from '@/services/device/speech';
import { markRead } from '@/services/storage/readMarks';
import { countAfter } from '@/services/values/counts';
import { settings } from '@/settings';
import { afterTransitions } from '@/base/afterTransitions';
import { __DUVAVAV_PRICETABLE_RELOAD_PAGE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { ArticleTools } from './article/ArticleTools';
import { type NewsArticle, spokenText } from './article/newsArticle';
import { NEWS_PARTS, newsParts, newsStyle } from './article/newsParts';

const SCREENSHOT_DELAY_MS = 200;

/** The article that the phone keeps a picture of: the one that was on show last. */
let pictured: NewsContentPage2 | null = null;

type State = {
  news: NewsArticle | null;
  isSpeaking: boolean;
};

/** A news article with what the service offers around it. */
export default class NewsContentPage2 extends BasePage<ScreenProps, State> {
  /** Most openers wrap the id once more. */
  private readonly id: number | string | undefined =
    getParams(this).data?.id ?? getParams(this).id;
  private readonly bar = createRef<CommentBarHandle<string>>();
  private readonly style = newsStyle();

  state: State = { news: null, isSpeaking: false };

  protected screenDidMount(): void {
    const { id } = this;
    if (id) void markRead(id, { data: { id } });
    this.tellLists();
    this.queryNews();
  }

  /** Whoever comes back from another article finds that one's picture. */
  protected componentDidFocus(): void {
    if (!globals.showExra || pictured === this) return;
    pictured = this;
    keepScreenshots(true);
    if (this.state.news) afterTransitions(this.onShown);
  }

  /** A membership opens what was closed to the reader; stars and praises are those of the user. */
  protected userDidChange(shown: () => void): void {
    this.queryNews(shown);
  }

  componentDidUpdate(): void {
    this.tellLists();
  }

  protected screenWillUnmount(): void {
    if (globals.showExra) keepScreenshots(false);
    if (pictured === this) pictured = null;
    else if (pictured) keepScreenshots(true);
    stopSpeak();
  }

  /** Lists of mill prices and industry data show the article as read. */
  private tellLists(): void {
    events.emit(__DUVAVAV_PRICETABLE_RELOAD_PAGE__, this.id);
  }

  /** What the reader sees already stays while it is renewed, and after a failure unless another user saw it. */
  private queryNews(shown?: () => void): void {
    const show = (reply: NewsArticle) => {
      const article = { ...reply.article, content: preparedBody(reply.article.content) };
      this.setState({ news: { ...reply, article } }, shown);
    };
    this.requests.load<NewsArticle | null>('applets/getNews2.do', { id: this.id }, (reply) => show(reply!), {
      background: (!shown || unasked.isNow()) && this.state.news !== null,
      isQuiet: this.state.news !== null,
      accepts: (reply) => typeof reply?.article === 'object' && reply.article !== null,
    });
  }

  private get article(): NewsArticle['article'] {
    return this.state.news?.article ?? {};
  }

  private forMembers(action: () => void): void {
    whenAllowed({ right: this.state.news?.role, offer: { reason: 'closedFunction', onAccept: this.toPay } }, action);
  }

  private readonly toPay = (): void => this.navigateWithHorizontal('NewPurchasePage', {});

  private toShare(asImage = this.article.shareType === 'image'): void {
    const { description, title, url, imgUrl } = this.article;
    if (asImage) toSharePureImage(imgUrl ?? '');
    else toShare(this.id, description, title, url, settings.shareThumbnail, this.getUser()?.corpID);
  }

  private shareTo(target: string): void {
    const { description, title, url } = this.article;
    const sharer = this.getUser()?.corpID;
    if (target === 'TAKE_PHOTO') offerScreenshot();
    else {
      const { shareThumbnail } = settings;
      toShareUrlWithoutUI(target as ShareTarget, this.id, description, title, url, shareThumbnail, sharer);
    }
  }

  private toSpeak(): void {
    const action = this.state.isSpeaking ? 'stop' : 'start';
    const callback = (isSpeaking: boolean) => this.setState({ isSpeaking });
    speak({ text: spokenText(this.article), action, callback });
  }

  private readonly handFavor = (): void =>
    toggle(this, {
      isOn: () => Boolean(this.article.isFavorite),
      action: 'index/saveOrdeleteFavorite.do',
      fields: { generalID: this.article.articleID },
      question: '是否需要取消收藏?',
      lists: 'favouritesDidUpdateData',
      done: () => this.queryNews(),
      failed: actionFailed,
    });

  private readonly toPublish = (content: string, commentID: string | null): void => {
    const { generalID } = this.article;
    const params = { content, generalID, ...(commentID && { commentID }) };
    const published = () => {
      this.bar.current?.clear();
      Keyboard.dismiss();
      this.setState(({ news }) => {
        if (!news) return null;
        const countComment = countAfter(news.article.countComment, 1);
        return { news: { ...news, article: { ...news.article, countComment } } };
      });
      this.queryNews();
    };
    const failed = (error: string) => {
      actionFailed(error);
      Keyboard.dismiss();
    };
    this.requests.send('index/saveComment.do', params, published, { failed });
  };

  private toReplay(commentID?: string): void {
    if (commentID) this.bar.current?.reply('回复:', commentID);
  }

  private toPraiseComment(commentID: string | undefined, isPraise: boolean): void {
    if (!commentID) return;
    toggle(this, {
      isOn: isPraise,
      action: 'index/saveOrdeletePraise.do',
      fields: { generalID: this.article.generalID, commentID },
      question: '是否取消点赞?',
      done: () => this.queryNews(),
      failed: actionFailed,
    });
  }

  private readonly toCommitPage = (): void => {
    const { generalID } = this.article;
    this.navigateWithHorizontal('CommentListPage', { generalID, id: this.id, isNew: true });
  };

  private toQuan(url: string | undefined, showWebViewTitleBar: boolean): void {
    if (url) this.navigateWithHorizontal('QuanPage', { url, showWebViewTitleBar });
  }

  private readonly verbs: VerbHandlers = {
    tospeak: () => this.forMembers(() => this.toSpeak()),
    toshare: () => this.toShare(),
    goshare: (target) => this.forMembers(() => this.shareTo(target)),
    collection: this.handFavor,
    tocomment: this.toCommitPage,
    replay: (_, parts) => this.toReplay(parts[2] && parts.at(-1)),
    praise: (_, [commentID, isPraise]) => this.toPraiseComment(commentID, isPraise === 'true'),
    zv_policydata2: (id) => {
      if (this.state.news?.listArticle) this.replaceWithHorizontal('NewsContentPage2', { data: { id } });
    },
    zv_news: (id) => this.navigateWithHorizontal('NewsContentPage2', { data: { id } }),
    zv_mobilepay: (more) => ActionUtils.intentAction(this, `mobilepay${more}`),
    goadpage: () => this.toQuan(this.state.news?.newsAdMobile?.linkUrl, true),
    topay: () => void offerToKnown(this.toPay),
    tel: () => callPhone(this.article.tel),
    tosteeldetail: () =>
      this.navigateWithHorizontal('SteelFactoryDetailPage', { id: this.state.news?.factoryID }),
  };

  private readonly openExternalLink = (address: string): boolean =>
    !answerVerb(address, this.verbs) && openAddress(this.props.navigation, address);

  private readonly handlerMessage = (text: string): void => {
    if (text.startsWith(PICTURE_TAPPED)) this.imageClick(text.slice(PICTURE_TAPPED.length));
  };

  private imageClick(address: string): void {
    openPicture(this.props.navigation, address);
  }

  private readonly onShown = (): void => {
    if (globals.showExra) this.after(SCREENSHOT_DELAY_MS, takeScreenshot);
  };

  private createShareButton(): ReactNode {
    const { imgUrl } = this.article;
    return (
      <ShareButton
        label="分享文章"
        color="#454545"
        onPress={() => this.forMembers(() => this.toShare(Boolean(imgUrl) || undefined))}
      />
    );
  }

  private createArticle(): ReactNode {
    const { news, isSpeaking } = this.state;
    return (
      <View style={styles.content}>
        <PartsFrame
          style={this.style}
          names={NEWS_PARTS}
          parts={news && newsParts(news, isSpeaking)}
          onLink={this.openExternalLink}
          onMessage={this.handlerMessage}
          onShown={this.onShown}
        />
      </View>
    );
  }

  private createCommentBar(): ReactNode {
    const { countComment, isFavorite } = this.article;
    return (
      <CommentBar
        ref={this.bar}
        onSend={this.toPublish}
        tools={
          <ArticleTools
            countComment={countComment}
            isFavorite={isFavorite}
            onComments={this.toCommitPage}
            onFavourite={this.handFavor}
            onShare={() => this.toShare()}
          />
        }
      />
    );
  }

  render(): ReactNode {
    const { news } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title: globals.__SYS_APP_NAME__,
          barBGColor: 'white',
          showBarBorderBottomLine: true,
          rightItemView: news && this.createShareButton(),
        }}
      >
        {this.createArticle()}
        {news && !globals.__IS_HUAWEI__ && this.createCommentBar()}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  content: { flex: 1 },
});
