/*
 * Lists subsidies in cards, one card per group and one line per mill. The same load serves the
 * first display and every change of user, with pid and id taken from the screen's params. Its
 * result replaces the groups in state as a whole, and render copes with groups that have no list.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

type Subsidy = { diffName?: string | null; lpriceStr?: string | null };
export type SubsidyGroup = { name?: string | null; list?: Subsidy[] | null };

type State = { groups: SubsidyGroup[] };

/**
 * Compared with the server's text letter by letter; a line that says exactly this is grey instead
 * of red.
 */
const NONE = '暂无补贴';

/** What paper mills pay on top of their prices. */
export default class PaperSubsidyPage extends BasePage<ScreenProps, State> {
  state: State = { groups: [] };

  protected screenDidMount(): void {
    this.load();
  }

  /**
   * What the server returns may depend on the user, so the groups are fetched again. The old ones
   * stay visible until the reply arrives.
   */
  protected userDidChange(shown: () => void): void {
    this.load(shown);
  }

  /**
   * shown is handed to setState as its callback, so it runs once the new groups are drawn. The
   * first load has nobody to tell and leaves it out.
   */
  private load(shown?: () => void): void {
    const { pid, id } = getParams(this);
    const show = (groups: SubsidyGroup[]) => this.setState({ groups }, shown);
    this.requests.loadList('index/paperSubsidy.do', { pid, id }, show);
  }

  render(): ReactNode {
    // A fixed width lines up the subsidies of all cards, and the mill's name takes what is left.
    // On a screen of 400 that is 250; margins and padding take 40, so 110 remain for the name.
    const subsidyWidth = globals.__ScreenWidth__ / 2 + 50;
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: '纸厂补贴', barBGColor: globals.__NAV_TWO_BG_COLOR__ }}
        style={styles.page}
      >
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {this.state.groups.map(({ name, list }, group) => (
            <View key={group} style={styles.card}>
              <Text style={styles.name}>{name}</Text>
              {listOf<Subsidy>(list).map(({ diffName, lpriceStr }, index) => (
                <View key={index} style={styles.line}>
                  <Text style={styles.mill}>{diffName}</Text>
                  <Text style={[styles.subsidy, { width: subsidyWidth }, lpriceStr === NONE && styles.none]}>
                    {lpriceStr}
                  </Text>
                </View>
              ))}
            </View>
          ))}
        </ScrollView>
      </ScreenFrame>
    );
  }
}

/**
 * In render, none comes after subsidy in the style array, and that order lets its grey win over
 * the red.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#f6f6f6' },
  cards: { paddingBottom: 20 },
  card: { marginTop: 10, marginHorizontal: 10, padding: 10, borderRadius: 10, backgroundColor: 'white' },
  name: { marginBottom: 8, fontSize: 17, fontWeight: 'bold', color: '#333333' },
  line: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10, borderTopWidth: 1, borderTopColor: '#f6f6f6' },
  mill: { flex: 1, fontSize: 15, color: '#525252' },
  subsidy: { fontSize: 15, textAlign: 'center', color: 'red' },
  none: { color: '#969696' },
});
