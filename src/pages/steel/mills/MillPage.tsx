import type { ReactNode } from 'react';

import { CorpItemView } from '@/components/company/CorpItemView';
import { BasePage } from '@/components/screen/BasePage';
import { ListTableHead, ListTableRow } from '@/components/table/ListTable';
import { priceTableConfig } from '@/services/CommonUtils';
import { listOf } from '@/services/http/paging';
import { openHistory } from '@/services/quotes/openHistory';
import { isHidden } from '@/services/quotes/quote';
import { SCRAP_STEEL } from '@/services/quotes/sections';
import { getParams } from '@/services/links/navigation';
import { toShare } from '@/services/sharing/share';
import { toggle } from '@/services/account/toggle';
import { whenAllowed } from '@/services/account/whenAllowed';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import type { FactoryPriceRow, MillReply } from './mill';

type Params = {
  id?: number | string;
  name?: string;
  /** The material that the reader came for. */
  showName?: string;
  /** The channel whose mills the reader came from; scrap steel unless told otherwise. */
  pid?: number | string;
  /** The name of a price table; it becomes the title and may bring a layout of its own. */
  type?: string;
  /** Called when the page closes after the mill was followed, or is no longer. */
  followCallback?(): void;
};

/** Nothing until the server has answered. */
export type MillState = { mill: MillReply | null };

/** What both pages of a mill share: its data, following it and sharing it. */
export abstract class MillPage<State extends MillState = MillState> extends BasePage<ScreenProps, State> {
  protected readonly params: Params = getParams(this);
  private readonly position = { lng: globals.longitude, lat: globals.latitude };
  private followChanged = false;

  protected screenDidMount(): void {
    if (this.params.id) this.queryMill();
  }

  /** Another user may see other prices and follow other mills. */
  protected userDidChange(shown: () => void): void {
    this.queryMill(this.state.mill !== null, shown);
  }

  protected screenWillUnmount(): void {
    if (this.followChanged) this.params.followCallback?.();
  }

  private queryMill(isQuiet = false, shown?: () => void): void {
    this.requests.load<MillReply | null>(
      'index/queryFactoryLastData.do',
      { id: this.params.id, ...this.position },
      (mill) => this.setState({ mill }, shown),
      { isQuiet, accepts: (reply) => typeof reply === 'object' && reply !== null },
    );
  }

  protected get prices(): FactoryPriceRow[] {
    return listOf<FactoryPriceRow>(this.state.mill?.data);
  }

  /** The prices in the columns that belong to the table's name; nothing where it has none of its own. */
  protected createNamedTable(): ReactNode {
    const { type } = this.params;
    if (!type || !Object.hasOwn(priceTableConfig, type)) return null;
    const layout = priceTableConfig[type];
    return (
      <>
        <ListTableHead layout={layout} />
        {this.prices.map((row, index) => (
          <ListTableRow key={index} layout={layout} row={row} onPress={() => this.openPrice(row)} />
        ))}
      </>
    );
  }

  protected get title(): string {
    return this.params.type || this.state.mill?.topText?.name || '';
  }

  protected readonly share = (): void => {
    const { uri, title, description, thumbImage } = this.state.mill?.weixin ?? {};
    if (uri) toShare(undefined, description, title, uri, thumbImage, this.getUser()?.corpID);
  };

  private readonly toggleFollow = (): void =>
    toggle(this, {
      isOn: () => Boolean(this.state.mill?.topText?.isFollow),
      action: 'index/saveOrdeleteFactory.do',
      fields: { id: this.params.id },
      question: '是否取消关注此钢厂？',
      decline: '再看看',
      done: (isFollow) => {
        this.followChanged = !this.followChanged;
        this.setState(({ mill }) => ({ mill: { ...mill, topText: { ...mill?.topText, isFollow } } }));
      },
    });

  protected readonly openPrice = (row: FactoryPriceRow): void => {
    // After a login it has come anew, in its place among those of one name.
    const namesakes = () => this.prices.filter(({ name }) => name === row.name);
    const place = namesakes().indexOf(row);
    const present = () => namesakes()[place] ?? row;
    const isOpen = () => !isHidden(present().priceStr);
    const offer = { channel: this.params.pid ?? SCRAP_STEEL };
    whenAllowed({ needsLogin: !isOpen(), right: isOpen, screen: this, offer }, () => {
      const { factoryID, name, uad, priceStr: price } = present();
      openHistory({ factoryID, name, uad, price });
    });
  };

  protected createCard(look: { logoSize: number; isNews?: boolean; fontStyle?: { fontSize: number } }): ReactNode {
    const { isFollow, ...card } = this.state.mill?.topText ?? {};
    return (
      <CorpItemView
        {...look}
        name={card.name}
        logo={card.logo}
        province={card.province}
        city={card.city}
        address={card.address}
        lAL={card.lAL}
        distance={card.distance}
        columnNum={1}
        showNaviBtn
        showNameFollow={!this.params.type}
        isFollow={Boolean(isFollow)}
        followAction={this.toggleFollow}
      />
    );
  }
}
