/*
 * Shows the photos and facts of one sales note and lets the user call its seller. The note is
 * loaded after the screen transition and again when the user changes. A call passes two gates in
 * order: toCall asks for a login, then beforeCall reports the request to the server and goes on
 * only if it agrees. Only then is the number taken from the loaded note.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { PhotoPager } from '@/components/images/PhotoPager';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { UNKNOWN_CHANNEL } from '@/services/account/membershipPrompt';
import { whenAllowed } from '@/services/account/whenAllowed';
import { callPhone } from '@/services/device/phone';
import { getParams } from '@/services/links/navigation';
import type { SalesNoteDetail } from '@/services/market/salesNote';
import { afterTransitions } from '@/base/afterTransitions';
import type { ScreenProps } from '@/base/navigationTypes';

import { SalesNoteFacts } from './components/SalesNoteFacts';

type State = { data: SalesNoteDetail | null };

/** One offer of the recycling app, and a call to its seller, whose number never shows. */
export default class SteelScrapDetailPage extends BasePage<ScreenProps, State> {
  state: State = { data: null };

  private readonly id: number | string = getParams(this).id;

  protected screenDidMount(): void {
    afterTransitions(() => this.queryDetailData());
  }

  /** A membership brings the number. */
  protected userDidChange(shown: () => void): void {
    this.queryDetailData(shown);
  }

  private queryDetailData(shown?: () => void): void {
    // The first load is delayed by the transition, so the page can already be closed when it runs.
    if (this.requests.isClosed) return;
    this.requests.load<SalesNoteDetail>('business/getSalesNoteDetail.do', { id: this.id }, (data) =>
      this.setState({ data }, shown),
    );
  }

  /** Only the present user's note tells whether they may call. */
  private readonly toCall = (): void =>
    whenAllowed({ needsLogin: true, right: () => true, screen: this }, this.beforeCall);

  /** The server counts who asks for the seller, and may refuse. */
  private readonly beforeCall = (): void => {
    // Where a user goes whom the server does not allow to call: the purchase page, with no
    // particular channel suggested.
    const offer = () => this.navigateWithVertical('PurchasePage', { guessVid: { id: UNKNOWN_CHANNEL } });
    this.requests.send('business/saveSalesNoteCorpSMSHits.do', { id: this.id }, (allowed) =>
      whenAllowed({ right: allowed === true, offer }, () => {
        // Read after the server's answer and not at the tap, so a note that was loaded again in
        // the meantime counts. The number is passed on only if isCall is set; otherwise callPhone
        // gets null.
        const { salesNote, isCall } = this.state.data ?? {};
        callPhone(isCall ? salesNote?.sms : null);
      }),
    );
  };

  render(): ReactNode {
    const note = this.state.data?.salesNote;
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: '详情', barBGColor: 'white', showBarBorderBottomLine: true, barBorderBottomColor: '#CCC' }}
      >
        {note && (
          <ScrollView>
            <PhotoPager pics={note.pics} />
            <SalesNoteFacts note={note} onCall={this.toCall} />
          </ScrollView>
        )}
      </ScreenFrame>
    );
  }
}
