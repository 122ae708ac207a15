import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { productAction } from '@/services/links/productAction';
import { isIphoneX } from '@/services/device/device';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';

import { LonghuBoardView, type Mover } from './LonghuBoardView';

/** Prices that moved, under what they have in common. */
export type Board = { name: string; list?: Mover[] | null };

const LIGHT_BLUE = '#9CC3FB';
const PALE = '#F4F6FA';

/** The non-ferrous prices that have moved most. */
export default class LonghuPage extends BasePage {
  private readonly fetch = this.requests.whole('index/fysLongHuList.do');

  private createBar(): ReactNode {
    return (
      <ZVNavigatorBar
        navigation={this.props.navigation}
        title={getParams(this).pName ?? ''}
        titleStyle={styles.title}
        barBGColor="transparent"
      />
    );
  }

  render(): ReactNode {
    const barHeight = globals.__SYS_NAV_BAR_HEIGHT__;
    return (
      <ScreenFrame
        screen={this}
        style={styles.page}
        bar={<LinearGradient colors={[globals.__NAV_BAR_BG_COLOR__, LIGHT_BLUE]}>{this.createBar()}</LinearGradient>}
      >
        <LinearGradient colors={[LIGHT_BLUE, PALE]} style={[styles.fade, { height: barHeight + 30 }]} />
        <ListView<Board>
          // The boards come all at once.
          pagination={false}
          style={[styles.list, isIphoneX() && styles.aboveEdge]}
          separatorView={() => <View style={styles.gap} />}
          onFetch={this.fetch}
          renderItem={({ name, list }) => (
            <LonghuBoardView title={name} data={list} itemClick={(mover) => productAction(mover)} />
          )}
        />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: PALE },
  title: { fontSize: 18 },
  fade: { position: 'absolute', top: 0, left: 0, right: 0 },
  list: { flex: 1, marginTop: 10 },
  aboveEdge: { marginBottom: 20 },
  gap: { height: 12 },
});
