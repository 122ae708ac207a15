/*
 * Lists the user's posts on the disposal board, filtered by two choices: the kind, picked in the
 * title bar, and the review status, picked in the tabs below it. Both live in the state and go to
 * QueryList as its query. A tap on a status also raises a counter that the list gets as choices,
 * so even a tap on the current status changes something for it. Switching the kind keeps the
 * status, and the other way round.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import noData from '@imgs/no_data2.png';
import { colors } from '@/components/colors';
import { EmptyPicture } from '@/components/list/EmptyPicture';
import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { SegmentedBarView } from '@/components/tabs/SegmentedBarView';
import { FittedText } from '@/components/text/FittedText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

/** An offer or a request of the user on the disposal board, in the server's spelling. */
export type OwnDisposalPost = { title?: string | null; updatetime?: string | null; tradeaddress?: string | null };

/**
 * type goes to the server as it stands. "as const" keeps the two words as literal types, from
 * which State takes its type, so a new entry here widens the state by itself.
 */
const KINDS = [
  { type: 'sell', text: '我的供应' },
  { type: 'buy', text: '我的求购' },
] as const;

/** The server counts them from 1. */
const STATUSES = [{ name: '已审核' }, { name: '待审核' }, { name: '未通过' }];

/**
 * statusTaps counts the taps on the status bar and is never sent in the query. It tells a repeated
 * tap from no tap at all.
 */
type State = { type: (typeof KINDS)[number]['type']; status: number; statusTaps: number };

/** What the user has put on the disposal board, by the outcome of its review. */
export default class QuanMyRelease extends BasePage<ScreenProps, State> {
  /**
   * Starts with the approved offers: status 1 is the first entry of STATUSES.
   */
  state: State = { type: 'sell', status: 1, statusTaps: 0 };

  /**
   * Builds the switch that stands in place of a title. The colour is read at each render, not once
   * in the styles below.
   */
  private renderKinds(): ReactNode {
    const accent = globals.__NAV_BAR_BG_COLOR__;
    return (
      <View role="tablist" style={[styles.kinds, { borderColor: accent }]}>
        {KINDS.map(({ type, text }) => {
          // The chosen kind is filled with the accent and has white text; the other has accent
          // text on the bar's white.
          const isChosen = type === this.state.type;
          return (
            <ZVTouchableOpacity
              key={type}
              role="tab"
              aria-selected={isChosen}
              style={[styles.kind, isChosen && { backgroundColor: accent }]}
              onPress={() => this.setState({ type })}
            >
              <FittedText style={[styles.kindText, { color: isChosen ? 'white' : accent }]}>{text}</FittedText>
            </ZVTouchableOpacity>
          );
        })}
      </View>
    );
  }

  render(): ReactNode {
    // The bar counts from 0 and the state from 1, so it is one less on the way in and one more on
    // the way out: a tap on the third tab gives index 2 and status 3. Tapping that tab again
    // leaves status at 3 but takes statusTaps from 1 to 2. A post without a date or an address
    // still shows the label, with nothing after it.
    const { type, status, statusTaps } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{ titleView: this.renderKinds(), barBGColor: 'white', showBarBorderBottomLine: true }}
        header={
          <SegmentedBarView
            tabs={STATUSES}
            tabIndex={status - 1}
            justifyItem="equal"
            indicatorType="short"
            selectedColor={colors.accent}
            onChange={(index) => this.setState({ status: index + 1, statusTaps: statusTaps + 1 })}
          />
        }
      >
        <QueryList<OwnDisposalPost>
          action="disposal/supplyAndDemandList.do"
          isWhole
          query={{ type, status }}
          choices={statusTaps}
          separatorMarginLeft={10}
          separatorMarginRight={20}
          emptyView={(height) => <EmptyPicture source={noData} height={height} text="暂无数据" />}
          renderItem={({ title, updatetime, tradeaddress }) => (
            <View testID="own-post" style={styles.row}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.fact}>{`发布时间：${updatetime ?? ''}`}</Text>
              <Text style={styles.fact}>{`所在地：${tradeaddress ?? ''}`}</Text>
            </View>
          )}
        />
      </ScreenFrame>
    );
  }
}

/**
 * overflow cuts the fill of the chosen kind to the rounded ends of the switch.
 */
const styles = StyleSheet.create({
  kinds: { width: 180, height: 30, flexDirection: 'row', overflow: 'hidden', borderWidth: 1, borderRadius: 15 },
  kind: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  kindText: { fontSize: 14 },
  row: { paddingVertical: 12, paddingHorizontal: 15, gap: 5 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.text },
  fact: { fontSize: 13, color: colors.faintText },
});
