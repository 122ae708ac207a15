import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { contentAddress } from '@/services/images/images';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { SearchDropdownBar } from './components/SearchDropdownBar';
import { VideoCard } from './components/VideoCard';
import type { SupplyVideoItem, SupplyVideoReply } from './supplyVideo';

/** Searches the videos of what traders sell and look for. */
export default class indexSearchPage extends BasePage<ScreenProps, { keyword: string; searches: number }> {
  state = { keyword: '', searches: 0 };

  private readonly renderItem = ({ id, coverPic, comment }: SupplyVideoItem): ReactNode => (
    <VideoCard
      cover={contentAddress(coverPic)}
      text={comment}
      onPress={() => this.navigateWithHorizontal('VideoIndexPage', { id, keyword: '', isFromSearchPage: true })}
    />
  );

  private readonly search = ({ keyword }: { keyword: string }): void =>
    this.setState(({ searches }) => ({ keyword, searches: searches + 1 }));

  render(): ReactNode {
    const { keyword, searches } = this.state;
    return (
      <SearchDropdownBar autoFocus goBack={() => this.goBack()} reloadAction={this.search}>
        <View style={styles.heading}>
          <View style={[styles.mark, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]} />
          <Text style={styles.title}>热门推荐</Text>
        </View>
        {searches > 0 && (
          <QueryList<SupplyVideoItem, SupplyVideoReply | null>
            action="index/indexByProduct_v2.do"
            query={{ pid: 3000, keyword }}
            choices={searches}
            pick={(reply) => reply?.video}
            numColumns={2}
            renderItem={this.renderItem}
          />
        )}
      </SearchDropdownBar>
    );
  }
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 10, paddingTop: 12, paddingBottom: 2 },
  mark: { width: 2, height: 17 },
  title: { fontSize: 18, fontWeight: 'bold', color: '#333333' },
});
