/*
 * Loads the record of a paid article and shows its web page in a frame, which talks back to the
 * app through links and messages. Those pass a check of the host and then reach the verbs, which
 * share, call, navigate or start a payment. A finished payment opens a box, and closing the box
 * loads the article again. The article in the state is what the frame, the host check, the prices
 * and the sharing all rely on.
 */
import { createRef, type ReactNode } from 'react';

import { PaymentCover } from '@/components/payment/PaymentCover';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ShareButton } from '@/components/share/ShareButton';
import { ReloadView } from '@/components/status/ReloadView';
import { type PageState, type Sender, WebFrame, type WebFrameHandle } from '@/components/web/WebFrame';
import { PICTURE_TAPPED } from '@/services/html/htmlPage';
import { ActionUtils } from '@/services/links/ActionUtils';
import { callPhone } from '@/services/device/phone';
import { unasked } from '@/services/http/unasked';
import { answerVerb, type VerbHandlers } from '@/services/links/linkVerbs';
import { openOutsideApp, openPicture } from '@/services/links/openAddress';
import { hostOf } from '@/services/links/trustedPages';
import { offerToKnown } from '@/services/account/offerToKnown';
import { userChanges } from '@/services/account/userChanges';
import { whenAllowed } from '@/services/account/whenAllowed';
import { actionOrder } from '@/services/payment/orders';
import { Payment } from '@/services/payment/Payment';
import { getParams } from '@/services/links/navigation';
import { toShare, toSharePureImage } from '@/services/sharing/share';
import { markRead } from '@/services/storage/readMarks';
import { settings } from '@/settings';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { ReportLogo } from '../reports/ReportLogo';
import { isPicture, type PaidArticle } from './paidArticle';
import { PaidBox } from './PaidBox';

type State = {
  article: PaidArticle | null;
  /** Rises with each load that the user waits for, so that the page itself is loaded anew. */
  edition: number;
  /** The page itself did not come. */
  isMissing: boolean;
  isPaid: boolean;
};

/** A paid article; its page offers to buy it, for itself or for a year. */
export default class VipNewsContentPage extends BasePage<ScreenProps, State> {
  /**
   * Without an id in the parameters this is 0, which is not marked as read below but is still sent
   * with the request.
   */
  private readonly id: number | string = getParams(this).data?.id ?? 0;
  private readonly payment = new Payment(this, {
    confirm: 'none',
    // Leaving the payment opens the box on this page; the article is not loaded again until the
    // reader closes it.
    leave: () => this.setState({ isPaid: true }),
  });
  private readonly frame = createRef<WebFrameHandle>();
  /** What the frame shows; a link can have led it to another site. */
  private shownPage: Sender = null;

  state: State = { article: null, edition: 0, isMissing: false, isPaid: false };

  protected screenDidMount(): void {
    const { id } = this;
    if (id) void markRead(id, { data: { id } });
    this.loadArticle();
  }

  /**
   * Once an article is there, a change of user loads it quietly; before that it counts as a first
   * load.
   */
  protected userDidChange(shown: () => void): void {
    this.loadArticle(this.state.article !== null, shown);
  }

  private loadArticle(isQuiet = false, shown?: () => void): void {
    // Settled when the load starts and kept for the reply, by which time unasked.isNow() could
    // answer otherwise. Without an article there is no frame that could stay.
    const staysInPlace = this.state.article !== null && unasked.isNow();
    const show = (article: PaidArticle) => {
      // There are two ways to refresh the page. In place, the same frame reloads and the edition
      // stays, say, 3; otherwise it rises to 4, and as it is the key of the frame, React drops the
      // old one and mounts another.
      if (staysInPlace) this.frame.current?.reload();
      this.setState(
        ({ edition }) => ({ article, edition: staysInPlace ? edition : edition + 1, isMissing: false }),
        shown,
      );
    };
    this.requests.load<PaidArticle>('articlePayment/getNews.do', { id: this.id }, show, {
      isQuiet,
      keepsContent: staysInPlace,
      // A reply without a url is refused, as the frame would have nothing to load and the host
      // check nothing to compare with.
      accepts: (reply) => Boolean(reply?.url),
    });
  }

  private readonly closeBox = (): void => {
    this.setState({ isPaid: false });
    this.loadArticle(true);
  };

  /**
   * The action and the price field must belong together: one action sells the single article, the
   * other a year. The amount is read from the loaded article, never from the link that asked for
   * the payment.
   */
  private buy(action: string, price: 'price' | 'priceOneYear'): void {
    const { article } = this.state;
    if (!article) return;
    // Who logs in first may own the article; the page, loaded anew, tells.
    const fields = { money: article[price], articleId: article.articleID };
    whenAllowed({ needsLogin: true, right: this.getUser() }, () =>
      this.payment.createWxpayOrder(actionOrder(action, fields, userChanges.tell)),
    );
  }

  private share(asImage: boolean): void {
    const { imgUrl = '', shareType, description, title, shareUrl } = this.state.article ?? {};
    // The share button asks for the picture whenever there is one. The verb of the page does not,
    // yet an article of type "image" is still shared as a picture.
    if (asImage || shareType === 'image') toSharePureImage(imgUrl);
    else toShare(this.id, description, title, shareUrl, settings.shareThumbnail, this.getUser()?.corpID);
  }

  /**
   * What the page can ask for, by the name of the verb. Each handler reads the state when it is
   * called, so it works with the article loaded last.
   */
  private readonly verbs: VerbHandlers = {
    toshare: () => this.share(false),
    zv_news: (id) => this.navigateWithHorizontal('NewsContentPage2', { data: { id } }),
    zv_mobilepay: (more) => ActionUtils.intentAction(this, `mobilepay${more}`),
    topay: () => void offerToKnown(() => this.navigateWithHorizontal('PurchasePage')),
    tel: () => callPhone(this.state.article?.tel),
    articlepayment: () => this.buy('pay/articleVIP.do', 'price'),
    articleyearpayment: () => this.buy('pay/articleVIPByYear.do', 'priceOneYear'),
    newsdetail: (id) => this.navigateWithHorizontal('VipNewsContentPage', { data: { id } }),
  };

  /** Only the service's own page may ask something of the app. */
  private isOwn(address: Sender): boolean {
    const host = address && hostOf(address);
    // The host must exist before it is compared; otherwise two addresses without one could count
    // as equal, as when no article is loaded yet.
    return Boolean(host) && host === hostOf(this.state.article?.url ?? '');
  }

  /** Answers whether the frame may load the address. */
  private readonly openLink = (address: string): boolean => {
    // On a foreign page, and before the frame has reported any page, links simply load and no verb
    // is looked at. This also lets the first load of the article through.
    if (!this.isOwn(this.shownPage)) return true;
    if (answerVerb(address, this.verbs)) return false;
    if (/^tel:/i.test(address)) openOutsideApp(address);
    else if (isPicture(address)) openPicture(this.props.navigation, address);
    else return true;
    return false;
  };

  private readonly onMessage = (text: string, from: Sender): void => {
    // The sender is checked in its own right, since the page shown may differ from the one that
    // sent the message.
    if (!this.isOwn(from)) return;
    // The picture's address is whatever follows the marker. On Android other texts are treated as
    // links, with the answer of openLink dropped, so an ordinary address does nothing here.
    if (text.startsWith(PICTURE_TAPPED)) openPicture(this.props.navigation, text.slice(PICTURE_TAPPED.length));
    else if (globals.__IS_ANDROID__) this.openLink(text);
  };

  /**
   * Kept in a field and not in the state, because nothing drawn depends on it and openLink needs
   * the newest value at once.
   */
  private readonly onChange = ({ url }: PageState): void => {
    this.shownPage = url;
  };

  /**
   * A failed frame brings up the reload view. The next article that arrives clears the flag, and
   * outside a reload in place it also brings a new frame.
   */
  render(): ReactNode {
    const { article, edition, isMissing, isPaid } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{
          titleView: <ReportLogo />,
          showBarBorderBottomLine: true,
          rightItemView: !!article?.title && (
            <ShareButton label="分享文章" onPress={() => this.share(Boolean(article.imgUrl))} />
          ),
        }}
        overlay={
          <>
            <PaymentCover payment={this.payment} />
            <PaidBox open={isPaid} onClose={this.closeBox} />
          </>
        }
      >
        {article && (
          <WebFrame
            key={edition}
            ref={this.frame}
            source={{ uri: article.url }}
            onRequest={this.openLink}
            onMessage={this.onMessage}
            onChange={this.onChange}
            onFail={() => this.setState({ isMissing: true })}
          />
        )}
        <ReloadView isVisible={isMissing} reloadAction={() => this.loadArticle()} customStyle={{ top: 0 }} />
      </ScreenFrame>
    );
  }
}
