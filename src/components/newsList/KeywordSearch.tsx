import { cloneElement, type ReactElement, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ChoiceQuery } from '@/components/filters/SearchWithChoices';
import { ProvinceSearchBarView } from '@/components/filters/ProvinceSearchBarView';
import type { ListViewProps } from '@/components/list/ListView';
import { globals } from '@/base/globals';

import { HotWords } from './HotWords';
import type { NewsListKind, SearchNews } from './NewsList';

type Settings = {
  placeholder?: string;
  /** Adds a choice of province, which is sent as `category`. */
  provinces?: boolean;
  /** What is sent until the reader has searched. */
  firstKeyword?: '' | null;
  /** Words over the list, each a search of one tap. */
  words?: readonly string[];
};

type Props = Settings & { search: SearchNews; list: ReactElement<ListViewProps<any>> };

/** A keyword field over a list of news. */
export function KeywordSearch({ search, list, words = [], firstKeyword = '', ...settings }: Props) {
  const { placeholder, provinces = false } = settings;
  const [word, put] = useState({ text: '', count: 0 });
  const hasAsked = useRef(false);
  const report = ({ keyword, ...query }: ChoiceQuery) => {
    const asked = hasAsked.current ? keyword : keyword || firstKeyword;
    hasAsked.current = true;
    search({ ...query, keyword: asked });
  };
  const wordsView = () => (
    <HotWords words={words} onWord={(text) => put({ text, count: word.count + 1 })} />
  );
  return (
    <ProvinceSearchBarView
      showLeftPanel={provinces}
      placeholder={placeholder ?? '请输入您想搜索的内容'}
      searchBarHeight={36}
      searchInputBgColor="#F4F4F4"
      containerHeight={globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__}
      containerStyle={styles.area}
      defaultInputVal={word.text}
      resetInput={word.count}
      reloadAction={report}
    >
      {words.length > 0 ? cloneElement(list, { headerView: wordsView }) : list}
    </ProvinceSearchBarView>
  );
}

/** Gives a list a keyword field. */
export const keywordSearch =
  (settings?: Settings): NewsListKind<any>['renderSearch'] =>
  (search, list) => <KeywordSearch {...settings} {...{ search, list }} />;

const styles = StyleSheet.create({ area: { flex: 1, marginTop: 10 } });
