/*
 * Lists figures under the heading of their group and puts a call button in the title bar when the
 * reply names a contact. One request feeds both: `pick` returns the groups to the list and stores
 * the contact in the state, from which `render` builds the button. A row opens the history of its
 * series, and a heading leads on to `ReferralsListPage`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { IconButton } from '@/components/icons/IconButton';
import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { PriceText } from '@/components/text/PriceText';
import { SectionTitleRow } from '@/components/text/SectionTitleRow';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { askToCall } from '@/services/device/phone';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import type { DataSeries } from '@/services/quotes/dataSeries';
import { historyOf, openHistory } from '@/services/quotes/openHistory';
import { getPriceColor } from '@/services/values/priceColors';
import type { ScreenProps } from '@/base/navigationTypes';

import { topView } from './components/topView';
import { contactIn, type DataOverview } from './dataGroup';

/**
 * The type of one entry in `shuju`. `NonNullable` comes first because a list that may be null or
 * missing can't be indexed.
 */
type Group = NonNullable<DataOverview['shuju']>[number];
type State = { contact: ReturnType<typeof contactIn> };

/** Figures by group, and whom to call about them. */
export default class ReferralsDataPage extends BasePage<ScreenProps, State> {
  private readonly params: { id?: number | string; pName?: string } = getParams(this);

  /**
   * Made by the same function as the later contacts, so `render` can take it apart before a reply
   * has come.
   */
  state: State = { contact: contactIn(null) };

  /**
   * Sets the state besides picking, since the title bar lies outside the list and has no other way
   * to the reply. A null reply also replaces the contact, so the number of an earlier reply
   * doesn't stay in the bar.
   */
  private readonly pick = (reply: DataOverview | null): Group[] => {
    this.setState({ contact: contactIn(reply?.title) });
    return listOf<Group>(reply?.shuju);
  };

  render(): ReactNode {
    const { number, message } = this.state.contact;
    // Needs both the number and the message. If one is empty, the chain yields that empty value
    // instead of a button, and `|| undefined` below keeps it out of the bar.
    const phone = number && message && (
      <IconButton
        label="拨打电话"
        name="phone"
        size={20}
        color="white"
        style={styles.call}
        onPress={() => askToCall(message, number, '拨打电话')}
      />
    );
    return (
      <ScreenFrame screen={this} bar={{ title: this.params.pName, rightItemView: phone || undefined }}>
        <QueryList<Group, DataOverview | null>
          action="index/shuju.do"
          isWhole
          query={{ id: this.params.id }}
          pick={this.pick}
          renderHeader={(reply) => listOf(reply?.shuju).length > 0 && topView()}
          renderItem={(group) => this.renderGroup(group)}
          separatorView={() => null}
        />
      </ScreenFrame>
    );
  }

  /**
   * Heading and rows form one list item, so the list counts groups and not series. The rows inside
   * need their own keys, for which `pid` must be unique within the group.
   */
  private renderGroup({ title, listData }: Group): ReactNode {
    return (
      <>
        <SectionTitleRow
          tag={title}
          bgColor={colors.page}
          textStyle={styles.title}
          callback={() => this.navigateWithHorizontal('ReferralsListPage', { title })}
        />
        {listOf<DataSeries>(listData).map((row) => {
          // The change decides the colour of the price as well, so the two figures of a row match.
          const color = getPriceColor(row.uad);
          return (
            <ZVTouchableOpacity key={row.pid} testID="data-row" style={styles.row} onPress={() => openHistory(historyOf(row))}>
              <Text style={styles.name}>{row.shortName}</Text>
              <View style={styles.price}>
                <PriceText style={[styles.figure, { color }]}>{row.priceStr}</PriceText>
              </View>
              <View style={styles.change}>
                <PriceText oneLine style={[styles.uad, { color }]}>{row.uad}</PriceText>
              </View>
            </ZVTouchableOpacity>
          );
        })}
      </>
    );
  }
}

/**
 * Name, price and change share a row as 3:2:1. On a screen 380 wide, 360 remain inside the
 * padding, which gives 180, 120 and 60.
 */
const styles = StyleSheet.create({
  call: { padding: 8 },
  title: { fontWeight: 'bold' },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.surface,
  },
  name: { flex: 3, fontSize: 14, color: colors.text },
  price: { flex: 2, alignItems: 'flex-end' },
  figure: { fontSize: 14 },
  change: { flex: 1, alignItems: 'flex-end' },
  uad: { fontSize: 12 },
});
