/*
 * A screen that walks from province to city to area, with a row for the phone's own position above
 * the provinces. `opened` is the path walked so far: its length picks the level, its last entry
 * supplies the rows, and the back button shortens it. Region data and position load independently
 * and both end in state. Whether the user taps an area or the location row, the choice passes
 * through `deliver` or straight to `finish`, which calls the callback and leaves.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { BasePage } from '@/components/screen/BasePage';
import { LoadFailedView } from '@/components/status/LoadFailedView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { openAppSettings } from '@/native/device/appSettings';
import { loadArea } from '@/services/regions/area';
import { lastPlace, locatePlace, type Place } from '@/services/regions/locatePlace';
import { hasLocationPermission } from '@/services/regions/location';
import { getParams } from '@/services/links/navigation';
import { globals, type Region } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { LocationRow, type LocationState } from './components/LocationRow';

type State = {
  provinces: Region[];
  failed: boolean;
  /** The province, and then the city, that the user has opened. */
  opened: Region[];
  /**
   * False until the permission callback runs; until then the location row is drawn as 'refused'
   * whatever `location` says.
   */
  granted: boolean;
  location: LocationState;
  address: string;
  /** The place that a tap on the location row delivers. */
  place: Place | null;
};

/**
 * Lets the user choose a place in mainland China, or take the one where the phone is.
 * `type` "AuctionIndex" ends at the city, "currency" delivers a record with the phone's coordinates.
 */
export default class AreaPickerPage extends BasePage<ScreenProps, State> {
  private readonly params = getParams(this);
  /**
   * A plain field and not state, because setState may take effect later, and a second tap must see
   * the change at once.
   */
  private delivered = false;

  /**
   * Starts from what is already at hand, the regions in `globals` and the last place found, so the
   * first render can show them before anything has loaded.
   */
  state: State = {
    provinces: globals.area,
    failed: false,
    opened: [],
    granted: false,
    location: lastPlace() ? 'found' : 'locating',
    address: lastPlace()?.address ?? '',
    place: lastPlace(),
  };

  protected screenDidMount(): void {
    this.load();
    // The position is looked up here if no address is known yet; otherwise the place from the
    // initial state stays until the user asks to locate again.
    hasLocationPermission(() => {
      this.setState({ granted: true });
      if (!globals.locationAddress) this.locate();
    });
  }

  private readonly load = (): void => {
    // Clears the failure first, so a retry takes the failed view away while the request runs. If
    // it fails again, the view comes back.
    this.setState({ failed: false });
    loadArea().then(
      (provinces) => this.setState({ provinces }),
      () => this.setState({ failed: true }),
    );
  };

  private readonly locate = (): void => {
    this.setState({ location: 'locating' });
    locatePlace((place) => {
      // A missing place changes the state to 'failed' but leaves the earlier `place` and `address`
      // as they were.
      if (place) this.setState({ location: 'found', place, address: place.address });
      else this.setState({ location: 'failed' });
    });
  };

  /**
   * The order of the tests matters: without permission a tap leads to the system settings, after a
   * failure it tries again, and only then can it deliver. With no place, or no callback to receive
   * it, the tap does nothing.
   */
  private readonly pressLocation = (): void => {
    const { granted, location, place } = this.state;
    if (!granted) openAppSettings();
    else if (location === 'failed') this.locate();
    else if (place && this.params.callback) this.deliver(place.province, place.city, place.area);
  };

  private readonly pressRegion = (region: Region): void => {
    // `opened` holds two regions at most, since a tap with a city open delivers and doesn't add a
    // third. For an ordinary type the first tap opens 浙江, the second 杭州, and the third delivers
    // 浙江, 杭州 and the tapped area.
    const [province, city] = this.state.opened;
    if (city) this.deliver(province.name, city.name, region.name);
    else if (province && this.params.type === 'AuctionIndex') {
      // Ends one level early with a single text, such as "浙江 杭州", and no separate names after it.
      this.finish(`${province.name} ${region.name}`);
    } else this.setState({ opened: [...this.state.opened, region] });
  };

  /**
   * The callback's arguments depend on the type. "currency" gets one object whose text is joined
   * by hyphens, as in 浙江-杭州-西湖; the others get the text joined by spaces, followed by the three
   * names as separate arguments.
   */
  private deliver(...names: [province: string, city: string, area: string]): void {
    if (this.params.type === 'currency') {
      const { longitude: lng, latitude: lat } = globals;
      this.finish({ text: names.join('-'), lng, lat });
    } else this.finish(names.join(' '), ...names);
  }

  /** The screen still takes taps while it slides away; only the first choice counts. */
  private finish(...choice: unknown[]): void {
    if (this.delivered) return;
    this.delivered = true;
    // The callback runs before the screen goes back, so the choice has reached the caller by the
    // time the screen starts to leave.
    this.params.callback?.(...choice);
    this.goBack();
  }

  /**
   * Goes up one level at a time: from areas to cities, from cities to provinces, and from
   * provinces out of the screen.
   */
  private readonly stepBack = (): void => {
    const { opened } = this.state;
    if (opened.length === 0) this.goBack();
    else if (opened.length === 1) this.setState({ opened: [], place: null });
    else this.setState({ opened: opened.slice(0, 1) });
  };

  render() {
    const { provinces, opened, failed } = this.state;
    // With nothing opened, `at(-1)` is undefined and the provinces are listed. The list's key is
    // the depth, so each change of level mounts a new list that starts at the top and doesn't keep
    // the old scroll offset.
    const rows = opened.at(-1)?.list ?? provinces;
    return (
      <View style={styles.page}>
        <ZVNavigatorBar
          title={this.params.title}
          navigation={this.props.navigation}
          leftItemFunc={this.stepBack}
        />
        {failed ? (
          <LoadFailedView onRetry={this.load} />
        ) : (
          <FlatList
            key={opened.length}
            data={rows}
            keyExtractor={(_, index) => String(index)}
            initialNumToRender={20}
            ListHeaderComponent={opened.length ? null : this.createHeader()}
            renderItem={({ item }) => this.createRow(item)}
          />
        )}
      </View>
    );
  }

  /**
   * Drawn above the provinces alone; the deeper levels have no header.
   */
  private createHeader() {
    const { granted, location, address } = this.state;
    return (
      <View>
        <SectionTitle text="您的位置" />
        <LocationRow
          height={rowHeight()}
          state={granted ? location : 'refused'}
          address={address}
          onPress={this.pressLocation}
          onLocate={this.locate}
        />
        <SectionTitle text="切换城市" />
      </View>
    );
  }

  private createRow(region: Region) {
    return (
      <ZVTouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.7}
        style={[styles.row, { height: rowHeight() }]}
        onPress={() => this.pressRegion(region)}
      >
        <Text style={styles.name}>{region.name}</Text>
      </ZVTouchableOpacity>
    );
  }
}

/**
 * Scales a height of 44 on a screen 320 wide: at 360 it is 49.5. It is a function so that the
 * width is read at each render and not when the module loads.
 */
const rowHeight = () => (44 * globals.__ScreenWidth__) / 320;

function SectionTitle({ text }: { text: string }) {
  return (
    <View style={[styles.section, { height: rowHeight() + 15 }]}>
      <Text style={styles.sectionText}>{text}</Text>
    </View>
  );
}

const LINE = '#F0EFF0';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F3F5F9' },
  row: {
    justifyContent: 'center',
    paddingLeft: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: LINE,
    backgroundColor: 'white',
  },
  name: { fontSize: 16, color: 'black' },
  section: {
    justifyContent: 'center',
    paddingTop: 15,
    paddingLeft: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: LINE,
  },
  sectionText: { fontSize: 14, color: 'grey' },
});
