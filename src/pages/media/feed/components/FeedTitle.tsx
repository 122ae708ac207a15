/*
 * Draws the search field and the reader's portrait, either as a plain row or inside a navigation
 * bar. The portrait is drawn anew when the user watch reports or when the account page calls back,
 * both by way of one counter.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchPill } from '@/components/bars/SearchPill';
import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { UserPortrait } from '@/components/images/UserPortrait';
import { useUserWatch } from '@/components/screen/useUserWatch';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { needUserLogin } from '@/services/account/needUserLogin';
import { navigate } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

type Props = {
  navigation: ScreenNavigation;
  /** Puts the row into a bar with a way back. */
  hasBar: boolean;
  /** The way to the reader's own account comes with the channels. */
  hasAccount: boolean;
};

/** The way to the search and to the reader's own account. */
export function FeedTitle({ navigation, hasBar, hasAccount }: Props) {
  // Used as the portrait's key: going from 0 to 1 makes React drop the old portrait and mount a
  // new one.
  const [edition, setEdition] = useState(0);
  // Counts from the last value and not from the one at render, so the account page can hold on to
  // this function and call it later.
  const reloadPortrait = () => setEdition((last) => last + 1);
  useUserWatch((shown) => {
    reloadPortrait();
    shown();
  });

  // The search page gets a bar colour to match the way this title is shown.
  const search = () =>
    navigate(navigation, 'NewsSearchPage', {
      navBarBgColor: hasBar ? globals.__NAV_TWO_BG_COLOR__ : globals.__ZELVO_NUMBER_NAV_NAR_BG_COLOR__,
      isFromZelvoNumber: true,
      hideKeywords: true,
    });
  // The account page opens from inside the login check, which is given the navigation as a
  // callback.
  const openAccount = () =>
    needUserLogin(navigation, () => navigate(navigation, 'MyZelvoIndexPage', { callback: reloadPortrait }));

  // The account's cell keeps its width of 56 even while empty, so the search field doesn't jump
  // when the channels arrive.
  const row = (
    <View style={[styles.row, { height: globals.__SYS_NAV_TITLE_BAR_HEIGHT__ }, hasBar && styles.inBar]}>
      <SearchPill text="请输入搜索的内容" color="#808489" style={styles.search} onPress={search} />
      <View style={styles.account}>
        {hasAccount && (
          <ZVTouchableOpacity accessibilityRole="button" accessibilityLabel="我的泽沃号" hitSlop={8} onPress={openAccount}>
            <UserPortrait key={edition} size={30} style={styles.portrait} />
          </ZVTouchableOpacity>
        )}
      </View>
    </View>
  );
  if (!hasBar) return row;
  return <ZVNavigatorBar wideTitle barBGColor={globals.__NAV_BAR_BG_COLOR__} navigation={navigation} titleView={row} />;
}

/**
 * Inside the bar, the row gives up its own background and left padding.
 */
const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', paddingLeft: 10, backgroundColor: 'white' },
  inBar: { paddingLeft: 0, backgroundColor: 'transparent' },
  search: { height: 34, borderRadius: 17, backgroundColor: '#F2F4F7' },
  account: { width: 56, alignItems: 'center' },
  portrait: { borderRadius: 15 },
});
