/*
 * Shows one list of equipment makers whose header carries purchase requests and the choices that
 * narrow the offers. A tap in the header ends in choose, which stores the choice and then
 * refreshes the list. The list calls fetch, which builds its question from the state and hands the
 * reply on twice: whole to the state, for the header, and its groups to the list, for the rows.
 * The choice last answered is kept beside the state, so that a failed request can bring the header
 * back in step with the rows.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { CachedImage } from '@/components/images/CachedImage';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { type FetchPage, listOf } from '@/services/http/paging';
import { getImageUrl } from '@/services/images/images';
import { unasked } from '@/services/http/unasked';
import { getParams } from '@/services/links/navigation';
import { textOf } from '@/services/values/texts';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';
import noPicture from '@imgs/no_pic.png';

import type { EquipmentIndex, EquipmentProduct, EquipmentProductValue, EquipmentSellGroup } from './equipment';
import { IndexHeader } from './IndexHeader';

/**
 * Both are positions in the lists of the last reply, not ids.
 */
type Choice = { tabIndex: number; productValueIndex: number | null };
/**
 * Null data means that nothing is loaded; a reply without content is stored as an empty object
 * instead.
 */
type State = Choice & { data: EquipmentIndex | null };

const FIRST: Choice = { tabIndex: 0, productValueIndex: null };

/** Who wants to buy equipment, and who makes it. */
export default class EquipmentPage extends BasePage<ScreenProps, State> {
  state: State = { ...FIRST, data: null };

  private readonly list = createRef<ListHandle>();
  /** What the data on show was asked for. */
  private answered = FIRST;

  /**
   * Turns the chosen positions into what the server is asked. Before the first reply there are no
   * lists to look in, so both values are null. With tabIndex 1 and no size tapped, vid is the id
   * of the second product and productValue is null; a position beyond its list gives null too.
   */
  private question(): object {
    const { data, tabIndex, productValueIndex } = this.state;
    if (!data) return { productValue: null, vid: null };
    const value = productValueIndex === null ? null : listOf<EquipmentProductValue>(data.productValues)[productValueIndex];
    return {
      productValue: value?.productValue ?? null,
      vid: listOf<EquipmentProduct>(data.products)[tabIndex]?.id ?? null,
    };
  }

  private readonly fetch: FetchPage = (_page, deliver, fail) => {
    // Taken when the request starts, so that the answer is noted under the choice it was asked
    // for.
    const { data: before, tabIndex, productValueIndex } = this.state;
    const dropsContent = unasked.dropsContent();
    this.requests.load<EquipmentIndex | null>(
      'index/querySellGroupIndex.do',
      this.question(),
      (data) => {
        this.answered = { tabIndex, productValueIndex };
        // An empty reply becomes an empty object, so that the header is drawn and later requests
        // count as having content.
        this.setState({ data: data ?? {} });
        deliver(data?.sellGroups);
      },
      {
        background: !before,
        keepsContent: true,
        failed: (error) => {
          fail();
          // Where content is to be dropped, the choice goes with it: positions mean nothing
          // without the lists that they point into.
          if (dropsContent) this.setState({ ...FIRST, data: null });
          if (dropsContent || !before) return;
          // The old offers stay, and so does the choice that they belong to.
          this.setState(this.answered);
          // Reached only while old rows stay in sight, where nothing else on the page would tell
          // of the failure.
          tellConnectionLost(error);
        },
      },
    );
  };

  private choose(choice: Choice): void {
    // The refresh waits for the state to be set, because question reads the choice from there; an
    // earlier one could ask for the old choice.
    this.setState(choice, () => this.list.current?.refresh());
  }

  private readonly renderHeader = (): ReactNode => {
    const { data, tabIndex, productValueIndex } = this.state;
    if (!data) return null;
    // A new product clears the size, whereas a new size keeps the product.
    return (
      <IndexHeader
        {...{ data, tabIndex, productValueIndex }}
        onProduct={(index) => this.choose({ tabIndex: index, productValueIndex: null })}
        onProductValue={(index) => this.choose({ tabIndex, productValueIndex: index })}
      />
    );
  };

  private readonly renderGroup = ({ groupID, corpName, firstPic, priceRange }: EquipmentSellGroup): ReactNode => (
    <ZVTouchableOpacity
      testID="sell-group"
      activeOpacity={0.7}
      style={styles.row}
      onPress={() => this.navigateWithHorizontal('EquipmentDetailPage', { id: groupID })}
    >
      <CachedImage
        source={{ uri: getImageUrl(80, 80, textOf(firstPic)) }}
        defaultSource={noPicture}
        fallbackSource={noPicture}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text style={styles.name}>{corpName}</Text>
        <PriceText style={styles.price}>{priceRange}</PriceText>
      </View>
    </ZVTouchableOpacity>
  );

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: getParams(this).pName }}>
        <ListView<EquipmentSellGroup>
          ref={this.list}
          onFetch={this.fetch}
          refreshable={false}
          pagination={false}
          headerView={this.renderHeader}
          renderItem={this.renderGroup}
          emptyViewHeight={globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__ - 150}
        />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  row: { padding: 10, flexDirection: 'row', gap: 10, backgroundColor: 'white' },
  picture: { width: 80, height: 80 },
  texts: { flex: 1, justifyContent: 'center', gap: 8 },
  name: { fontSize: 16, color: colors.text },
  price: { fontSize: 16, color: colors.alert },
});
