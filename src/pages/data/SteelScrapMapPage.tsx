/*
 * Draws arrivals by area twice from one reply: as a web map and as a list below it. Loading puts
 * the whole reply into the state. A press on a row passes its area to `open`, while a tap on the
 * map posts a key that is first looked up in the same reply, so both ways end at the same chart
 * page.
 */
import type { ReactNode } from 'react';
import { FlatList } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { getPriceColor } from '@/services/values/priceColors';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { AreaFigureRow } from './components/AreaFigureRow';
import { SectionHeaderBar } from './components/SectionHeaderBar';
import { ServerPage } from './components/ServerPage';
import type { Arrival } from './dataHub';

/** The arrivals by the key that the map has for their area. */
export type ArrivalReply = { url?: string | null; data?: Record<string, Arrival | null> | null };

type State = { reply: ArrivalReply | null };

/** The map's height, of the width. */
const MAP_SHAPE = 0.75;

/** How much scrap reached the mills of each area: a map over a list. */
export default class SteelScrapMapPage extends BasePage<ScreenProps, State> {
  state: State = { reply: null };

  protected screenDidMount(): void {
    afterTransitions(() => this.load());
  }

  /**
   * `shown` is handed on as the callback of `setState`, so it runs only after the new reply has
   * been drawn.
   */
  protected userDidChange(shown: () => void): void {
    this.load(shown);
  }

  private load(shown?: () => void): void {
    this.requests.load<ArrivalReply>('treasure/queryArrivalOfGoods.do', null, (reply) => this.setState({ reply }, shown), {
      // `typeof null` is also 'object', which is why the reply must pass the truth test too.
      accepts: (reply) => Boolean(reply) && typeof reply === 'object',
    });
  }

  private readonly open = ({ pid, diffName }: Arrival): void => {
    // An area without a `pid` has no chart to open, so pressing it does nothing.
    if (pid) this.navigateWithHorizontal('DataChartPage', { pids: pid, titleName: diffName });
  };

  /** The map posts the key of the area that was tapped. */
  private readonly handlerMessage = (key: string): void => {
    const areas = this.state.reply?.data ?? {};
    // The key comes from the web page. Checking for an own property keeps a key such as
    // `constructor` from finding something that each object inherits. Unknown keys and areas that
    // are null end up as null and are ignored.
    const area = Object.hasOwn(areas, key) ? areas[key] : null;
    if (area) this.open(area);
  };

  render(): ReactNode {
    const { reply } = this.state;
    // Only the frame shows until there is a reply. Areas that are null are left out before the
    // rows read their fields, and `diffName` must differ between areas as it is the key of the
    // row.
    return (
      <ScreenFrame screen={this} bar={{ title: '全国废钢到货' }}>
        {reply && (
          <FlatList
            data={Object.values(reply.data ?? {}).filter((area) => area !== null)}
            keyExtractor={({ diffName }) => diffName}
            initialNumToRender={15}
            ListHeaderComponent={this.createMap(reply)}
            renderItem={({ item }) => (
              <AreaFigureRow
                name={item.diffName}
                figure={item.priceStr ?? '--'}
                change={item.uad}
                color={getPriceColor(item.uad)}
                time={item.datetime}
                onPress={() => this.open(item)}
              />
            )}
          />
        )}
      </ScreenFrame>
    );
  }

  /**
   * Serves as the list's header, so the map scrolls away with the rows. A screen 400 wide gives a
   * map 300 high; without a `url` only the section bar remains.
   */
  private createMap({ url }: ArrivalReply) {
    return (
      <>
        {url ? (
          <ServerPage
            testID="arrivals-map"
            url={url}
            style={{ height: globals.__ScreenWidth__ * MAP_SHAPE }}
            requests={this.requests}
            onMessage={this.handlerMessage}
          />
        ) : null}
        <SectionHeaderBar title="全国" />
      </>
    );
  }
}
