import type { ReactNode } from 'react';

import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { listOf } from '@/services/http/paging';
import { __SYS_WIDTH_UPDATE__, events } from '@/base/events';
import type { ScreenProps } from '@/base/navigationTypes';

import { SearchDropdownBar } from './components/SearchDropdownBar';
import { VideoCardView } from './components/VideoCard';
import { VideoCategoryGridView } from './components/VideoCategoryGridView';
import type { VideoCategory, VideoHomeReply, VideoSummary } from './video';

type State = { keyword: string; searches: number; categories: VideoCategory[] };

const COLUMNS = 5;

/** The editors' videos: their subjects, and all of them or what a keyword finds. */
export default class VideoHomePage extends BasePage<ScreenProps, State> {
  state: State = { keyword: '', searches: 0, categories: [] };

  protected screenDidMount(): void {
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.forceUpdate()));
  }

  /** The subjects stay above the videos, so they aren't drawn as a part of the list. */
  private readonly takeReply = (reply: VideoHomeReply | null): unknown => {
    const categories = listOf<VideoCategory>(reply?.videoCategories);
    if (categories.length) this.setState({ categories });
    return reply?.videoList;
  };

  private readonly search = ({ keyword }: { keyword: string }): void =>
    this.setState(({ searches }) => ({ keyword, searches: searches + 1 }));

  render(): ReactNode {
    const { keyword, searches, categories } = this.state;
    return (
      <SearchDropdownBar goBack={() => this.goBack()} reloadAction={this.search}>
        <VideoCategoryGridView
          data={categories}
          column={COLUMNS}
          cateItemClick={({ id }) => this.navigateWithHorizontal('VideoDetailPage', { id })}
        />
        {searches > 0 && (
          <QueryList<VideoSummary, VideoHomeReply | null>
            action="video/indexList.do"
            query={{ search: keyword }}
            choices={searches}
            pick={this.takeReply}
            numColumns={2}
            renderItem={(video) => (
              <VideoCardView
                data={video}
                onClick={({ videoID }) => this.navigateWithHorizontal('VideoListPage', { videoID })}
              />
            )}
          />
        )}
      </SearchDropdownBar>
    );
  }
}
