import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeywordBar } from '@/components/filters/KeywordBar';
import { LetterIndex } from '@/components/filters/LetterIndex';
import type { ListHandle } from '@/components/list/ListView';
import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

export type OlderCompanyRow = { company: string };

type State = {
  /** A text, or the one letter that names begin with. */
  keyword: string | null;
};

const LETTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];
/** The room that the column of letters leaves free above and below it. */
const AROUND_LETTERS = 64;

/** The companies of the older disposal board, by a search text or their first letter. */
export default class AuctionCompanyPage extends BasePage<ScreenProps, State> {
  private readonly params: { title?: string; keyword?: string | null } = getParams(this);
  private readonly list = createRef<ListHandle<OlderCompanyRow>>();
  private readonly letterSize =
    (globals.__ScreenHeight__ - globals.__SYS_NAV_TITLE_BAR_HEIGHT__ - globals.__SYS_STATE_BAR_HEIGHT__ - AROUND_LETTERS) /
    LETTERS.length;

  state: State = { keyword: this.params.keyword ?? null };

  private readonly search = (keyword: string | null): void => {
    if (keyword === this.state.keyword) {
      this.list.current?.scrollToTop(false);
      this.list.current?.refresh();
    } else {
      this.setState({ keyword });
    }
  };

  private readonly toSearch = (): void =>
    this.navigateWithoutAnimation('AuctionSearchPage', {
      type: 'new',
      typeName: this.params.title,
      callback: this.search,
    });

  private readonly renderRow = ({ company }: OlderCompanyRow): ReactNode =>
    company ? (
      <ZVTouchableOpacity
        testID="company"
        style={styles.row}
        onPress={() => this.navigateWithHorizontal('SubscribeListPage', { title: company, type: 'company' })}
      >
        <Text numberOfLines={2} style={styles.name}>
          {company}
        </Text>
      </ZVTouchableOpacity>
    ) : null;

  render(): ReactNode {
    const { title } = this.params;
    const { keyword } = this.state;
    const bar = {
      title,
      barBGColor: globals.__AUCTION_NAV_NAR_BG_COLOR__,
      rightItemTitle: '搜索',
      rightItemFunc: this.toSearch,
    };
    return (
      <ScreenFrame screen={this} bar={bar}>
        {!!keyword && <KeywordBar keyword={keyword} onClose={() => this.search(null)} />}
        <View style={styles.list}>
          <QueryList<OlderCompanyRow>
            ref={this.list}
            action="disposal/queryCompany.do"
            hasOwnPageSize
            query={{ type: title, keyword }}
            separatorMarginRight={20}
            renderItem={this.renderRow}
          />
        </View>
        <LetterIndex
          letters={LETTERS}
          letterSize={this.letterSize}
          top={32}
          chosen={keyword}
          onRelease={(index) => this.search(LETTERS[index])}
        />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { minHeight: 50, paddingVertical: 12, paddingLeft: 17, paddingRight: 36, justifyContent: 'center' },
  name: { fontSize: 16, lineHeight: 22, color: '#404040' },
});
