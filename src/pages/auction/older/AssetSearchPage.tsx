import type { ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { SearchRow } from '@/components/bars/SearchRow';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { Icon } from '@/components/icons/Icon';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { KeywordChips } from '@/components/search/KeywordChips';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { searchHistory } from '@/services/storage/searchHistory';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { kindsFor, targetOf } from './searchKinds';

type Params = {
  /** The kind of the list that the search was opened from, and how that list gets the text. */
  typeName?: string;
  callback?(keyword: string): void;
};

type State = { typeName: string; keyword: string; history: readonly string[]; isChoosing: boolean };

/** Searches the older disposal board, one kind of listings at a time. */
export default class AssetSearchPage extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);
  private readonly kinds = kindsFor(this.params.typeName);

  state: State = {
    typeName: this.params.typeName || this.kinds[0],
    keyword: '',
    history: searchHistory.get(),
    isChoosing: false,
  };

  private readonly search = (keyword: string): void => {
    const { typeName } = this.state;
    const { callback } = this.params;
    const [route, type] = targetOf(typeName);
    searchHistory.add(keyword);
    if (callback && typeName === this.params.typeName) {
      callback(keyword);
      this.props.navigation.goBack(route);
    } else {
      this.replaceWithHorizontal(route, { title: typeName, keyword, type, ...this.params });
    }
  };

  private readonly openKinds = (): void => {
    Keyboard.dismiss();
    this.setState({ isChoosing: true });
  };

  private readonly clearHistory = (): void => {
    searchHistory.clear();
    this.setState({ history: [] });
  };

  private renderBar(): ReactNode {
    const { typeName, keyword } = this.state;
    return (
      <View style={styles.bar}>
        <ZVTouchableOpacity accessibilityRole="button" style={styles.kind} onPress={this.openKinds}>
          <Text fixedSize style={styles.kindText}>
            {typeName}
          </Text>
          <Icon name="chevron-down" size={12} color="white" />
        </ZVTouchableOpacity>
        <View style={styles.search}>
          <SearchRow
            value={keyword}
            placeholder="请输入搜索的内容"
            onChangeText={(text) => this.setState({ keyword: text })}
            onSearch={this.search}
            onCancel={() => this.goBack()}
          />
        </View>
      </View>
    );
  }

  render(): ReactNode {
    const { history, isChoosing } = this.state;
    const close = () => this.setState({ isChoosing: false });
    const kinds = this.kinds.map((typeName) => ({
      text: typeName,
      onPress: () => this.setState({ typeName, isChoosing: false }),
    }));
    return (
      <ScreenFrame
        screen={this}
        bar={{ barBGColor: globals.__AUCTION_NAV_NAR_BG_COLOR__, customNavBar: this.renderBar() }}
        overlay={<ActionSheet open={isChoosing} title="请选择筛选种类" actions={kinds} onClose={close} />}
      >
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <Text style={styles.head}>热搜</Text>
          <KeywordChips look="bordered" words={listOf<string>(globals.zcKeyword)} onPress={this.search} />
          {history.length > 0 && (
            <>
              <Text style={styles.head}>搜索记录</Text>
              <KeywordChips look="own" words={history} onPress={this.search} />
              <ZVTouchableOpacity accessibilityRole="button" style={styles.clear} onPress={this.clearHistory}>
                <Icon name="trash" size={16} color="#999999" />
                <Text style={styles.clearText}>清空搜索记录</Text>
              </ZVTouchableOpacity>
            </>
          )}
        </ScrollView>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  bar: { flex: 1, paddingLeft: 12, flexDirection: 'row', alignItems: 'center', gap: 10 },
  kind: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  kindText: { fontSize: 16, color: 'white' },
  search: { flex: 1 },
  content: { paddingBottom: 30 },
  head: { marginTop: 16, paddingHorizontal: 15, fontSize: 14, color: '#999999' },
  clear: { minHeight: 44, marginTop: 16, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  clearText: { fontSize: 14, color: '#999999' },
});
