import { StyleSheet } from 'react-native';

import type { ScreenNavigation } from '@/base/navigationTypes';

import { SearchTitleView } from './SearchTitleView';
import { ZVNavigatorBar } from './ZVNavigatorBar';

type Props = {
  /** The keyword at the start. */
  text?: string;
  placeholder?: string;
  /** Called with the keyword, which may be empty, when the keyboard's search key is pressed. */
  searchAction?(keyword: string): void;
  navigation?: Pick<ScreenNavigation, 'goBack'>;
};

const LOOK = { color: 'white', iconColor: 'white', clearColor: 'white', iconStays: true, fixedSize: false };

/** The top bar of screens that begin with a search: a field, and a button that leaves. */
export function SearchNavigatorBar({ text, placeholder = '请输入搜索的内容', searchAction, navigation }: Props) {
  const title = (
    <SearchTitleView
      text={text}
      field={{ ...LOOK, placeholder }}
      boxStyle={styles.box}
      onSearch={searchAction}
      onCancel={() => navigation?.goBack()}
    />
  );
  return <ZVNavigatorBar backButtonShow={false} titleView={title} />;
}

const styles = StyleSheet.create({ box: { marginLeft: 10, borderRadius: 4.5, backgroundColor: '#8BC8FC' } });
