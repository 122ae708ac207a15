/*
 * Lists the scrap bases of one place, with a panel over the list in which the province and then
 * the city are chosen. Places come from a store in globals or from the server; choosing a city
 * closes the panel, refreshes the list and reports the name of the place. Each request for a page
 * reads the chosen place through filter, and each reply passes through takePage, which also sets
 * the ad above the rows. The parent uses reload and canGoBack to bring the panel back.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AdStrip } from '@/components/ads/AdStrip';
import type { ListHandle } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { RequestCover } from '@/components/screen/RequestCover';
import type { AdRecord } from '@/services/ads/storedAds';
import { groupsOf, labelledOf, listOf } from '@/services/http/paging';
import { type CountedPlace, globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import type { ScrapBaseSummary } from './base';
import { BaseList } from './components/BaseList';
import { PlacePanel } from './components/PlacePanel';

/**
 * One page of the answer: the rows, and the ads that come along with them.
 */
export type PlaceBases = { list?: ScrapBaseSummary[] | null; ad?: AdRecord[] | null };

type Props = ScreenProps & {
  /** Told the name of the chosen place. */
  textChanged?(label: string): void;
};

type State = {
  /**
   * Provinces, whose values are their cities; province and city below are positions in these
   * lists, not ids.
   */
  places: readonly CountedPlace[];
  province: number;
  /** -1 while none is chosen. */
  city: number;
  isChoosing: boolean;
  ad?: AdRecord;
};

/**
 * Height of the ad as a share of its width, so one 400 wide is 100 high.
 */
const AD_HEIGHT = 0.25;
/**
 * No position in a list is negative, so looking up a city with it gives undefined.
 */
const NONE = -1;
/**
 * The text of the entry that stands for all cities of a province.
 */
const WHOLE_PROVINCE = '全部';

/** The scrap bases of a province or city, which is chosen first. */
export default class SteelScrapBaseList extends BasePage<Props, State> {
  /**
   * Starts on the first province with the panel open, since there is no city to ask for yet.
   */
  state: State = { places: [], province: 0, city: NONE, isChoosing: true };

  private readonly list = createRef<ListHandle<ScrapBaseSummary>>();

  protected screenDidMount(): void {
    this.loadPlaces();
  }

  /**
   * Takes the places from globals when they are there, which saves a request each time the screen
   * opens. Otherwise the reply is stored for later screens as well as shown; accepts asks for at
   * least one labelled entry, so that an empty answer is not kept.
   */
  private loadPlaces(): void {
    if (globals.DuvavavYardFiterData) {
      this.setState({ places: globals.DuvavavYardFiterData });
      return;
    }
    this.requests.load<CountedPlace[]>(
      'business/queryDuvavavYardFiter2.do',
      null,
      (reply) => {
        const places = groupsOf<CountedPlace>(reply);
        globals.DuvavavYardFiterData = places;
        this.setState({ places });
      },
      { accepts: (reply) => labelledOf(reply).length > 0 },
    );
  }

  /** Lets the user choose another place. */
  reload(): void {
    // A first load that brought no places is tried again here; otherwise the panel opens on those
    // already held.
    if (!this.state.places.length) this.loadPlaces();
    this.setState({ isChoosing: true });
  }

  /** Whether the screen around the list may close; otherwise the choice of the place comes back first. */
  canGoBack(): boolean {
    // The answer is taken before reload, which sets isChoosing, and so tells how things stood when
    // the user went back.
    const { isChoosing } = this.state;
    if (!isChoosing) this.reload();
    return isChoosing;
  }

  /**
   * Expects a position within the cities of the current province, as the panel offers them.
   */
  private readonly chooseCity = (city: number): void => {
    const { places, province } = this.state;
    const { text, values } = places[province];
    const name = values![city].text;
    // The refresh waits for the state to be set because filter reads the place from there; sooner,
    // it would ask for the old one. The ad of the former place is cleared at once.
    this.setState({ city, isChoosing: false, ad: undefined }, () => {
      this.list.current?.refresh({ noRefreshAnim: true });
    });
    // The entry for a whole province adds nothing to the label: 河北 with 全部 gives 河北, while 河北 with
    // 唐山 gives 河北唐山.
    this.props.textChanged?.(name === WHOLE_PROVINCE ? text : text + name);
  };

  /**
   * Turns the positions into the texts that the server is sent. Without places or a city the
   * lookups end in undefined instead of failing.
   */
  private readonly filter = () => {
    const { places, province, city } = this.state;
    return { province: places[province]?.text, city: places[province]?.values?.[city]?.text };
  };

  /**
   * Sets the ad from every page that arrives, using the first of its ads, and hands on the rows
   * alone.
   */
  private readonly takePage = (reply: PlaceBases) => {
    this.setState({ ad: listOf<AdRecord>(reply.ad)[0] });
    return reply.list;
  };
  /**
   * Has to stay below filter and takePage: fields are set up in order, and above them it would be
   * given undefined.
   */
  private readonly fetch = this.requests.pages('business/queryDuvavavYard.do', this.filter, this.takePage);

  private readonly createAd = (): ReactNode => (
    <AdStrip screen={this} ad={this.state.ad} heightToWidth={AD_HEIGHT} />
  );

  /**
   * The panel comes after the list so that it lies on top. Choosing another province resets the
   * city, whose position belonged to the former province.
   */
  render(): ReactNode {
    const { places, province, city, isChoosing } = this.state;
    return (
      <RequestCover requests={this.requests}>
        <View style={styles.fill}>
          <BaseList
            ref={this.list}
            requests={this.requests}
            navigation={this.props.navigation}
            firstLoader={false}
            headerView={this.createAd}
            onFetch={this.fetch}
          />
          <PlacePanel
            provinces={places}
            province={province}
            city={city}
            isOpen={isChoosing}
            onChooseProvince={(index) => this.setState({ province: index, city: NONE })}
            onChooseCity={this.chooseCity}
          />
        </View>
      </RequestCover>
    );
  }
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
