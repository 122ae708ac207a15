/*
 * Loads one listing and shows it with media, facts, text, disclaimer and a bar of buttons, while
 * subclasses fill in what differs through type, kind and the render methods. After the opening
 * transition queryData asks for the listing, show puts it in the state, and render builds page and
 * overlay from there. A change of user runs the same path again. The boxes and the video lie over
 * the page and are driven by box and video in the state. Until a listing has arrived, the frame
 * stands alone with its title.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BarButton, BottomBar } from '@/components/bars/BottomBar';
import type { NavigatorBarProps } from '@/components/bars/ZVNavigatorBar';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { VideoLayer } from '@/components/video/VideoLayer';
import { toggleFavourite } from '@/services/account/toggleFavourite';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { whenAllowed } from '@/services/account/whenAllowed';
import { isIphoneX } from '@/services/device/device';
import { getParams } from '@/services/links/navigation';
import { toAuctionShare } from '@/services/sharing/share';
import { markRead } from '@/services/storage/readMarks';
import { settings } from '@/settings';
import { afterTransitions } from '@/base/afterTransitions';
import { __SYS_WIDTH_UPDATE__, events, LISTING_READ } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type ContactSection, hasRight, type ListingDetail, type ListingParams } from '../listing';
import { ContactSheet } from './ContactSheet';
import { Disclaimer } from './Disclaimer';
import { type Fact, FactCard } from './FactCard';
import { ListingMedia } from './ListingMedia';
import { MembersOnly } from './MembersOnly';

type State<Detail> = {
  listing: Detail | null;
  /** The video that plays over the screen. */
  video: string | null;
  /** The box that lies over the screen. */
  box: 'contacts' | 'report' | 'registration' | null;
};

/** How one kind of listing is loaded and shown. */
export type ListingKind<Detail> = {
  title: string;
  /**
   * The fields of more are spread after the listing's id in the request, so an id among them would
   * win.
   */
  request: [action: string, more?: object];
  facts(listing: Detail): Fact[];
  /** Null when nobody can be called. */
  contacts(listing: Detail): ContactSection[] | null;
  /**
   * The message shown when contacts returns null.
   */
  noContacts: string;
  /** The height of what takes the place of a text that is closed to the user. */
  closedHeight: number;
};

/** The screen of a listing of the disposal board. The kinds differ in their facts, their text and their buttons. */
export abstract class ListingPage<Detail extends ListingDetail> extends BasePage<ScreenProps, State<Detail>> {
  /**
   * Read once when the screen is created; later methods take the listing's id and its origin from
   * here.
   */
  protected readonly params: ListingParams = getParams(this);

  state: State<Detail> = { listing: null, video: null, box: null };

  protected abstract readonly type: string;
  /**
   * Read in methods that run after construction, so a subclass can set it as a plain field.
   */
  protected abstract readonly kind: ListingKind<Detail>;
  /** The text with what belongs to it. */
  protected abstract renderContent(listing: Detail): ReactNode;
  /** The small buttons at the left of the bottom bar. */
  protected abstract renderBarItems(listing: Detail): ReactNode;

  /**
   * Asked for once a listing is there; what it returns overrides the bar's default title and
   * colour.
   */
  protected barProps(): NavigatorBarProps {
    return {};
  }
  protected renderTitleAction(): ReactNode {
    return null;
  }
  /** Buttons beside the one that calls. */
  protected renderBarButtons(_listing: Detail): ReactNode {
    return null;
  }
  /**
   * False turns the call button gray and disables it, whatever rights the user has.
   */
  protected isCallable(_listing: Detail): boolean {
    return true;
  }
  protected renderBoxes(_listing: Detail): ReactNode {
    return null;
  }

  protected screenDidMount(): void {
    // The media read the screen width from globals during render and not from state, so a new
    // width needs a forced render to show.
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.forceUpdate()));
    // Waits for the transition, so that loading and the first large render don't compete with the
    // animation.
    afterTransitions(() => this.queryData());
  }

  /**
   * The answer carries isRole and roleID, which decide what is shown, so another user needs a new
   * request and not just a new render.
   */
  protected userDidChange(shown: () => void): void {
    this.queryData(shown);
  }

  /**
   * An answer with neither title nor content isn't accepted as a listing. The optional shown
   * callback is passed through to show.
   */
  private queryData(shown?: () => void): void {
    const [action, more] = this.kind.request;
    const show = (listing: Detail) => this.show(listing, shown);
    this.requests.load<Detail>(action, { id: this.params.id, ...more }, show, {
      accepts: (listing) => Boolean(listing?.title || listing?.content),
    });
  }

  private show(listing: Detail, shown?: () => void): void {
    const { id, fromSearch, isFromModule0 } = this.params;
    // A reload also ends a playing video but leaves an open box alone. React calls shown after the
    // new state has been applied.
    this.setState({ listing, video: null }, shown);
    if (id === undefined) return;
    // The event waits until the mark is stored, so that lists which read the marks again on
    // LISTING_READ find this one. It is sent for screens opened from a search or with
    // isFromModule0.
    void markRead(id).then(() => {
      if (fromSearch || isFromModule0) events.emit(LISTING_READ);
    });
  }

  /**
   * Merges fields into the latest listing, not into the one a caller may have captured earlier.
   * While no listing is loaded, null stays null.
   */
  protected update(change: Partial<Detail>): void {
    this.setState(({ listing }) => ({ listing: listing && { ...listing, ...change } }));
  }

  /**
   * One field holds the open box, so opening one replaces another and two can't be open together.
   */
  protected readonly openBox = (box: State<Detail>['box']): void => this.setState({ box });
  protected readonly closeBox = (): void => this.setState({ box: null });
  private readonly stopVideo = (): void => this.setState({ video: null });

  /**
   * The action is left to whenAllowed, which gets the right to test and the membership page to
   * offer.
   */
  protected forMembers(right: unknown, action: () => void): void {
    whenAllowed({ right, offer: { reason: 'membersOnly', route: 'AuctionVipPage' } }, action);
  }

  /**
   * The right comes first and the contacts second, so the noContacts message is kept for users who
   * pass the check. An empty array of sections is not null and still opens the sheet.
   */
  private readonly callOrPay = (listing: Detail): void => {
    const { contacts, noContacts } = this.kind;
    this.forMembers(listing.isRole, () => {
      if (contacts(listing)) this.openBox('contacts');
      else AlertUtils.alertWithMsg(noContacts);
    });
  };

  protected readonly toFavor = ({ title }: Detail): void =>
    toggleFavourite(this, {
      // A function, so the flag is read from the state when it is asked for and not from the
      // listing of an earlier render.
      isOn: () => Boolean(this.state.listing?.isFavorite),
      action: 'disposalNew/favorite.do',
      fields: { targetId: this.params.id, label: this.type, title },
      // Writes the new flag into the loaded listing, which redraws the buttons without a new
      // request. The cast is needed because TypeScript can't match this literal to a generic
      // Detail.
      done: (isFavorite) => this.update({ isFavorite } as Partial<Detail>),
    });

  /**
   * Reads title and user at the moment of the tap; without a user, from is undefined.
   */
  protected readonly toShare = (): void => {
    const title = this.state.listing?.title;
    const text = '我在用泽沃资讯查看信息，强烈推荐！';
    const from = this.getUser()?.corpID;
    toAuctionShare(this.params.id, text, title, null, settings.shareThumbnail, from, null, null, this.type);
  };

  /**
   * Text and call label follow separate checks: isRole chooses between the content and
   * MembersOnly, while roleID and the screen's origin choose the button's words.
   */
  private renderListing(listing: Detail): ReactNode {
    const { facts, closedHeight } = this.kind;
    const isCallable = this.isCallable(listing);
    return (
      <View style={[styles.page, { paddingBottom: isIphoneX() ? 20 : 0 }]}>
        <ScrollView bounces={false} overScrollMode="never" showsVerticalScrollIndicator={false}>
          <ListingMedia
            listing={listing}
            navigation={this.props.navigation}
            onPlay={(video) => this.setState({ video })}
          />
          <FactCard listing={listing} facts={facts(listing)} action={this.renderTitleAction()} />
          {listing.isRole ? this.renderContent(listing) : <MembersOnly height={closedHeight} />}
          <Disclaimer />
          <View style={styles.end} />
        </ScrollView>
        <BottomBar>
          {this.renderBarItems(listing)}
          {this.renderBarButtons(listing)}
          <BarButton
            text={hasRight(listing.roleID, this.params.isFromResource) ? '拨打联系电话' : '查看联系方式'}
            color={isCallable ? globals.__AUCTION_NAV_NAR_BG_COLOR__ : 'gray'}
            disabled={!isCallable}
            onPress={() => this.callOrPay(listing)}
          />
        </BottomBar>
      </View>
    );
  }

  /**
   * ContactSheet stays mounted while closed and is steered by isOpen, so a null from contacts
   * becomes an empty list. VideoLayer, by contrast, exists just while a video is set.
   */
  private renderOverlay(listing: Detail): ReactNode {
    const { video, box } = this.state;
    return (
      <>
        <ContactSheet
          isOpen={box === 'contacts'}
          sections={this.kind.contacts(listing) ?? []}
          onClose={this.closeBox}
        />
        {this.renderBoxes(listing)}
        {video && <VideoLayer video={video} onClose={this.stopVideo} />}
      </>
    );
  }

  render(): ReactNode {
    const { listing } = this.state;
    // Spreading null adds nothing, so the defaults stand until a listing is loaded.
    const bar: ComponentProps<typeof ScreenFrame>['bar'] = {
      title: this.kind.title,
      barBGColor: 'white',
      ...(listing && this.barProps()),
    };
    return (
      <ScreenFrame screen={this} bar={bar} overlay={listing && this.renderOverlay(listing)}>
        {listing && this.renderListing(listing)}
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#EFEFEF' },
  end: { height: 20 },
});
