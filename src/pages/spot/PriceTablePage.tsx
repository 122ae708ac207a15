import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { getParams } from '@/services/tools/navigation';
import { BasePage } from '@/shell/BasePage';

import { NamedPriceTable } from './components/NamedPriceTable';

/** One of the service's price tables; coke makers' adjustments have a route of their own. */
export default class PriceTablePage extends BasePage {
  private readonly params = getParams(this);

  protected logsPageView(): boolean {
    return false;
  }

  render(): ReactNode {
    return (
      <View style={styles.page}>
        <ZVNavigatorBar
          navigation={this.props.navigation}
          title={this.params.pName}
          barBGColor="white"
          showBarBorderBottomLine
        />
        <NamedPriceTable {...this.params} isCoke={this.routeName === 'OtherTablePage'} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
