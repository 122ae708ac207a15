/*
 * Asks for the location permission, finds the position and sends it to the server, which answers
 * with a map address and the places around. The first filled answer fixes the rows of the list;
 * tapping a row asks again with that place's coordinates, and then just the map changes. The
 * button in the bar passes the chosen address to the callback from the params and goes back.
 * Locating and asking share one counter, so an answer overtaken by a newer step is dropped.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { Icon } from '@/components/icons/Icon';
import { IconButton } from '@/components/icons/IconButton';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { WebFrame } from '@/components/web/WebFrame';
import { openAppSettings } from '@/native/device/appSettings';
import { GPS } from '@/services/regions/GPS';
import { HttpUtils } from '@/services/http/HttpUtils';
import { listOf } from '@/services/http/paging';
import { getCurrentPosition, hasLocationPermission } from '@/services/regions/location';
import { getParams } from '@/services/links/navigation';
import { textOf } from '@/services/values/texts';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

type Place = { title: string; address: string; location: { lat: number; lng: number } };

const INPOSTION = 0;
const SUCCESS = 1;
const FAILED = 2;

type State = {
  /**
   * Tells how the latest search stands, apart from the permission; createStateView weighs the two
   * together.
   */
  position: typeof INPOSTION | typeof SUCCESS | typeof FAILED;
  /** Null until known. */
  permitted: boolean | null;
  /**
   * An address for WebFrame. It stays set while a new search runs, so the old map remains visible
   * until an answer replaces it.
   */
  map: string | null;
  /**
   * Holds the latest reply, which after a tap can differ from the rows on show; those come from
   * the places field.
   */
  list: Place[];
  /**
   * Points into places, not into list; -1 means that nothing is chosen.
   */
  selectedIndex: number;
};

/** Lets the user pick one of the places around as an address. */
export default class MapAddressPage extends BasePage<ScreenProps, State> {
  private readonly params: { title?: string; callback?: (address: string) => void } = getParams(this);
  private readonly listView = createRef<ListHandle<Place>>();
  /** The places as the list shows them; later replies only move the map. */
  private places: Place[] = [];
  /**
   * Raised by both locate and queryPlaces. Say locate takes 1 and its position leads to question
   * 2; if the user taps a row before the answer, question 3 starts, and the answer to 2 no longer
   * matches and is ignored.
   */
  private query = 0;

  state: State = { position: INPOSTION, permitted: null, map: null, list: [], selectedIndex: -1 };

  protected screenDidMount(): void {
    // Locating starts in the granted branch alone. Until one of the two callbacks runs, permitted
    // stays null and no notice is drawn.
    hasLocationPermission(
      () => {
        this.setState({ permitted: true });
        this.locate();
      },
      () => this.setState({ permitted: false }),
    );
  }

  private readonly locate = (): void => {
    // With a map on show the status is left as it was, so the locating text appears just when
    // there is nothing else to look at. After a failure without a map, this swaps the warning for
    // that text.
    if (!this.state.map) this.setState({ position: INPOSTION });
    const turn = ++this.query;
    getCurrentPosition(
      !globals.__IS_ANDROID__,
      (longitude, latitude) => {
        if (turn !== this.query) return;
        // The position arrives with longitude first, while the conversion and queryPlaces take
        // latitude first; mixing up the order would still compile, as both are numbers.
        const { lat, lon } = forChineseMaps(latitude, longitude);
        this.queryPlaces(lat, lon);
      },
      () => turn === this.query && this.setState({ position: FAILED }),
    );
  };

  /** A newer question makes the answer to an older one worthless. */
  private queryPlaces(lat: number, lng: number): void {
    const turn = ++this.query;
    void HttpUtils.post('business/getAddress.do', { lat, lng }, (result, error) => {
      if (turn !== this.query) return;
      // A failed question changes the status and nothing else, so an earlier map, list and choice
      // survive beside the warning.
      if (error !== null) {
        this.setState({ position: FAILED });
        return;
      }
      const list = listOf<Place>(result?.list);
      // Takes over the rows if the state holds no list yet, or if the last reply was an empty one.
      // Suppose the first reply has 20 places and the user taps index 3: the next reply finds a
      // filled list, places stays as it is, and index 3 still names the tapped row. The choice is
      // reset along with places because an old index would point at another row.
      if (list.length && !this.state.list.length) {
        this.places = list;
        this.setState({ selectedIndex: -1 });
      }
      // Comes after places is set, since a filled list mounts the ListView, which fetches its rows
      // from places. An empty map address becomes null, which hides both the map and the confirm
      // button.
      this.setState({ position: SUCCESS, map: result?.map || null, list });
    });
  }

  private readonly select = (place: Place, selectedIndex: number): void => {
    this.setState({ selectedIndex });
    // A place without a location can still be chosen and confirmed, but the map doesn't move to
    // it. The coordinates go out as the server gave them; the conversion is for positions from the
    // device.
    if (place.location) this.queryPlaces(place.location.lat, place.location.lng);
  };

  private readonly backToMyPlace = (): void => {
    // Clearing the choice also takes away the confirm button until a row is tapped again. The rows
    // stay, as the reply to locate doesn't replace a filled list.
    this.setState({ selectedIndex: -1 });
    this.listView.current?.scrollToTop();
    this.locate();
  };

  private readonly confirm = (): void => {
    // An index of -1 yields undefined, in which case the callback is skipped and the screen simply
    // closes.
    const place = this.places[this.state.selectedIndex];
    if (place) this.params.callback?.(textOf(place.address));
    this.goBack();
  };

  private createStateView(): ReactNode {
    const { permitted, position, map } = this.state;
    if (permitted === null) return null;
    const failed = position === FAILED;
    // Past this block either the search failed or the permission is missing. A failure goes first:
    // its tap tries again, whereas a missing permission leads to the app's settings.
    if (permitted && !failed) {
      if (position !== INPOSTION || map) return null;
      return <Text style={styles.locating}>定位中...</Text>;
    }
    return (
      <ZVTouchableOpacity style={styles.warning} onPress={failed ? this.locate : openAppSettings}>
        <Icon name="warning" size={40} color="#FF6666" />
        <Text style={styles.warningText}>
          {failed ? '定位失败,请重试!' : '无法获取位置权限，请前往设置里打开应用权限'}
        </Text>
      </ZVTouchableOpacity>
    );
  }

  private createMap(map: string): ReactNode {
    // Keeps a ratio of 4 to 3 after taking 30 off the screen's width: a width of 390 gives (3 *
    // 360) / 4 = 270.
    return (
      <View style={{ height: (3 * (globals.__ScreenWidth__ - 30)) / 4 }}>
        <WebFrame source={{ uri: map }} />
        <IconButton label="我的位置" name="locate" size={30} color="grey" style={styles.myPlace} onPress={this.backToMyPlace} />
      </View>
    );
  }

  private readonly renderRow = (place: Place, index: number): ReactNode => {
    // Compares positions instead of places, which works because the rows keep their order for as
    // long as the index is valid.
    const selected = index === this.state.selectedIndex;
    return (
      <ZVTouchableOpacity
        accessibilityRole="radio"
        accessibilityState={{ checked: selected }}
        style={styles.row}
        onPress={() => this.select(place, index)}
      >
        <View style={styles.marker}>
          {selected ? (
            <Icon name="pin" size={18 + globals.font} color="#1788EA" />
          ) : (
            <Icon name="circle" size={16 + globals.font} color="grey" />
          )}
        </View>
        <View style={styles.place}>
          <Text numberOfLines={1} style={[styles.title, selected && styles.selected]}>
            {place.title}
          </Text>
          <Text numberOfLines={1} style={styles.address}>
            {place.address}
          </Text>
        </View>
      </ZVTouchableOpacity>
    );
  };

  render(): ReactNode {
    // Here list just decides whether the ListView is mounted; its rows are delivered from places
    // at once, without a request, which is why refreshing and paging are switched off.
    const { map, list, selectedIndex } = this.state;
    return (
      <View style={styles.page}>
        <ZVNavigatorBar
          title={this.params.title}
          navigation={this.props.navigation}
          rightItemView={
            map &&
            selectedIndex >= 0 && (
              <ZVTouchableOpacity
                accessibilityRole="button"
                style={[styles.confirm, { width: globals.__SYS_NAV_TITLE_BAR_HEIGHT__ }]}
                onPress={this.confirm}
              >
                <Text style={styles.confirmText}>确定</Text>
              </ZVTouchableOpacity>
            )
          }
        />
        {this.createStateView()}
        {!!map && this.createMap(map)}
        {list.length > 0 && (
          <ListView
            ref={this.listView}
            refreshable={false}
            pagination={false}
            separatorMarginLeft={0}
            onFetch={(_page, deliver) => deliver(this.places)}
            renderItem={this.renderRow}
          />
        )}
      </View>
    );
  }
}

/** A position as the maps in China draw it; where that can't be worked out, as it was found. */
function forChineseMaps(lat: number, lon: number): { lat: number; lon: number } {
  try {
    // GCJ-02 is the shifted coordinate system of Chinese maps; an unconverted satellite position
    // would appear some hundred metres off there.
    return GPS.gcj_encrypt(lat, lon);
  } catch {
    return { lat, lon };
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F3F5F9' },
  locating: { marginVertical: 40, textAlign: 'center', fontSize: 14, color: 'grey' },
  warning: { alignItems: 'center', paddingVertical: 40, paddingHorizontal: 20 },
  warningText: { marginTop: 20, textAlign: 'center', fontSize: 14, color: 'grey' },
  myPlace: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  row: { flexDirection: 'row', alignItems: 'center', padding: 10, backgroundColor: 'white' },
  marker: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  place: { flex: 1, marginLeft: 10 },
  title: { fontSize: 16, color: '#2B2B2B' },
  selected: { color: '#1788EA' },
  address: { marginTop: 8, fontSize: 14, color: 'grey' },
  confirm: { alignItems: 'center', justifyContent: 'center' },
  confirmText: { fontSize: 16, color: 'white' },
});
