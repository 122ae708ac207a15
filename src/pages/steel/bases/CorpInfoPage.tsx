/*
 * Loads the record of a scrap base and frames the page that shows it. A subclass supplies the bar
 * and the content, while this class owns the request, the state, the map choice around the page
 * and the strip for calling. The content is drawn once a record has arrived, and the record is
 * loaded again when the user changes.
 */
import type { ReactNode } from 'react';

import type { NavigatorBarProps } from '@/components/bars/ZVNavigatorBar';
import { MapChoice, type ShowOnMap } from '@/components/dialogs/MapChoice';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { callCompany } from '@/services/market/callCompany';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

import type { BaseParams, CorpInfo } from './base';
import { CallStrip } from './components/CallStrip';

type State = {
  corp: CorpInfo | null;
  /** The page stays still while a finger moves its map. */
  isMovingMap?: boolean;
};

/** What the two layouts of a scrap base have in common: its record, photos, map and calls. */
export abstract class CorpInfoPage extends BasePage<ScreenProps, State> {
  state: State = { corp: null };

  protected readonly params: BaseParams = getParams(this);

  protected get corpID(): BaseParams['corpID'] {
    return this.params.corpID;
  }

  protected screenDidMount(): void {
    this.load();
  }

  /** What is followed, and who may be called, depends on the user. */
  protected userDidChange(shown: () => void): void {
    this.load(shown);
  }

  /**
   * The optional callback is handed to setState, so it runs after the new record has been
   * rendered. A reply without a corpID is not accepted as a record.
   */
  private load(shown?: () => void): void {
    this.requests.load<CorpInfo>(
      'business/getCorpInfo.do',
      { corpID: this.corpID },
      (corp) => this.setState({ corp }, shown),
      { accepts: (reply) => Boolean(reply?.corpID) },
    );
  }

  /**
   * Spread after the defaults in render, so a subclass can override the white bar and its bottom
   * line.
   */
  protected abstract bar(): NavigatorBarProps;
  /**
   * Called with a loaded record, so an implementation need not handle null.
   */
  protected abstract createContent(corp: CorpInfo, showOnMap?: ShowOnMap): ReactNode;

  render(): ReactNode {
    const { corp } = this.state;
    // Truthy only when the page was opened from a spot and the record has a picture, which is why
    // linkTel can be read below without a null check.
    const ad = this.params.isFromSpot && corp?.ad;
    return (
      <MapChoice tellsFailure>
        {(showOnMap) => (
          <ScreenFrame screen={this} bar={{ barBGColor: 'white', showBarBorderBottomLine: true, ...this.bar() }}>
            {corp && this.createContent(corp, showOnMap)}
            {ad ? <CallStrip picture={ad} onPress={() => callCompany(corp.linkTel)} /> : null}
          </ScreenFrame>
        )}
      </MapChoice>
    );
  }
}
