import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { SearchRow } from '@/components/bars/SearchRow';
import { IconButton } from '@/components/icons/IconButton';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { searchHistory } from '@/services/storage/searchHistory';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

type Params = {
  /** The section that the results begin with; lists of one section call it `type`. */
  typeName?: string;
  type?: string;
  keyword?: string;
};

type State = { keyword: string; history: readonly string[] };

/** Searches the disposal board. */
export default class AssetSearchPages extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);

  state: State = { keyword: String(this.params.keyword ?? ''), history: searchHistory.get() };

  private readonly search = (keyword: string): void => {
    searchHistory.add(keyword);
    this.setState({ keyword, history: searchHistory.get() });
    this.replaceWithHorizontal('SearchResultePage', { type: this.params.typeName, ...this.params, keyword });
  };

  private readonly askToClear = (): void =>
    AlertUtils.alertWithMsg(
      '确认删除搜索记录？',
      '删除',
      () => {
        searchHistory.clear();
        this.setState({ history: [] });
      },
      '取消',
    );

  private renderHistory(): ReactNode {
    return (
      <>
        <View style={styles.head}>
          <Text style={styles.heading}>搜索记录</Text>
          <IconButton label="删除" name="trash" size={18} color="#999999" hitSlop={12} onPress={this.askToClear} />
        </View>
        {[...this.state.history].reverse().map((word) => (
          <ZVTouchableOpacity
            key={word}
            testID="searched-word"
            accessibilityRole="button"
            style={styles.row}
            onPress={() => this.search(word)}
          >
            <Text numberOfLines={1} style={styles.word}>
              {word}
            </Text>
          </ZVTouchableOpacity>
        ))}
      </>
    );
  }

  render(): ReactNode {
    const { keyword, history } = this.state;
    const searchRow = (
      <View style={styles.bar}>
        <SearchRow
          value={keyword}
          placeholder="请输入搜索的内容"
          buttonColor="#333333"
          onChangeText={(text) => this.setState({ keyword: text })}
          onSearch={this.search}
          onCancel={() => this.goBack()}
        />
      </View>
    );
    return (
      <ScreenFrame screen={this} bar={{ barBGColor: GROUND, customNavBar: searchRow }} style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled">{history.length > 0 && this.renderHistory()}</ScrollView>
      </ScreenFrame>
    );
  }
}

const GROUND = '#F0F0F0';

const styles = StyleSheet.create({
  page: { backgroundColor: GROUND },
  bar: { flex: 1, paddingLeft: 12, justifyContent: 'center' },
  head: {
    minHeight: 40,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  heading: { fontSize: 14, color: '#999999' },
  row: { minHeight: 44, marginBottom: StyleSheet.hairlineWidth, paddingHorizontal: 15, justifyContent: 'center', backgroundColor: 'white' },
  word: { fontSize: 15, color: '#333333' },
});
