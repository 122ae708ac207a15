import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/components/bars/BackButton';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { toggle } from '@/services/account/toggle';
import { listOf } from '@/services/http/paging';
import { unasked } from '@/services/http/unasked';
import { getParams } from '@/services/links/navigation';
import { toShare } from '@/services/sharing/share';
import { countAfter } from '@/services/values/counts';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';
import { settings } from '@/settings';

import { CommentPanel } from './components/CommentPanel';
import { VideoDetailOverlay } from './components/VideoDetailOverlay';
import { VideoPager } from './components/VideoPager';
import type { VideoDetail } from './video';

type State = {
  /** The video whose comments are open. */
  discussed: VideoDetail | null;
  isWriting: boolean;
  /** The comment that is typed but not sent. */
  draft: string;
};

/** Marks what was shared from here. */
const SHARER = 168;

/** Plays a video of the editors, and the next ones after it. */
export default class VideoListPage extends BasePage<ScreenProps, State> {
  state: State = { discussed: null, isWriting: false, draft: '' };

  private readonly query = { videoID: getParams(this).videoID, pageSize: 1 };
  private readonly pager = createRef<VideoPager<VideoDetail>>();

  /** The videos stay as they are; what the user likes of them is learnt anew, and nothing is left of another's likes. */
  protected userDidChange(shown: () => void): void {
    const rows = this.pager.current?.rows ?? [];
    const fields = { ...this.query, page: 1, pageSize: rows.length };
    const take = (videos: VideoDetail[]) => {
      for (const { videoID, isPraise, praiseCount } of videos) {
        const row = rows.find((known) => known.videoID === videoID);
        if (row) Object.assign(row, { isPraise, praiseCount });
      }
      this.pager.current?.redraw();
      shown();
    };
    const forget = () => {
      for (const row of rows) row.isPraise = false;
      this.pager.current?.redraw();
    };
    const options = { background: true, failed: unasked.keepsContent() ? undefined : forget };
    if (rows.length) this.requests.load('video/getVideoDetail.do', fields, (reply) => take(listOf(reply)), options);
    else shown();
  }

  private change(video: VideoDetail, facts: Partial<VideoDetail>): void {
    Object.assign(video, facts);
    this.pager.current?.redraw();
  }

  private like(video: VideoDetail): void {
    toggle(this, {
      isOn: () => Boolean(video.isPraise),
      action: 'video/praise.do',
      fields: { videoID: video.videoID },
      done: (_wanted, result: unknown) => {
        const isPraise = result === true;
        const change = Number(isPraise) - Number(Boolean(video.isPraise));
        this.change(video, { isPraise, praiseCount: countAfter(video.praiseCount, change) });
      },
    });
  }

  private share({ videoID, title, description }: VideoDetail): void {
    const page = `${settings.dataHost}/data2/common/getVideo.do?videoID=${videoID}`;
    toShare(SHARER, description, title, page, settings.shareThumbnail, SHARER);
  }

  private readonly closeComments = (): void => this.setState({ discussed: null });

  private readonly pressVideo = (): boolean => {
    const hasComments = this.state.discussed !== null;
    if (hasComments) this.closeComments();
    return hasComments;
  };

  private renderComments(video: VideoDetail): ReactNode {
    const count = video.commentCount ?? 0;
    return (
      <CommentPanel
        key={video.videoID}
        videoID={video.videoID}
        count={count}
        startsWriting={this.state.isWriting}
        draft={this.state.draft}
        requests={this.requests}
        onDraft={(draft) => this.setState({ draft })}
        onSent={() => {
          this.change(video, { commentCount: countAfter(video.commentCount, 1) });
          this.forceUpdate();
        }}
        onClose={this.closeComments}
      />
    );
  }

  render(): ReactNode {
    const { discussed } = this.state;
    return (
      <ScreenFrame
        screen={this}
        style={styles.page}
        bar={
          <View style={{ paddingTop: globals.__SYS_STATE_BAR_HEIGHT__ }}>
            <BackButton onPress={() => this.goBack()} />
          </View>
        }
        overlay={discussed && this.renderComments(discussed)}
      >
        <VideoPager<VideoDetail>
          ref={this.pager}
          navigation={this.props.navigation}
          action="video/getVideoDetail.do"
          query={this.query}
          pageLimit={1}
          videoOf={({ url }) => url}
          onPress={this.pressVideo}
          onTurn={this.closeComments}
          renderOverlay={(video, { width }) => (
            <VideoDetailOverlay
              video={video}
              width={width}
              onCategory={() => this.replaceWithVertical('VideoDetailPage', { id: video.categoryID })}
              onLike={() => this.like(video)}
              onComments={(isWriting) => this.setState({ discussed: video, isWriting })}
              onShare={() => this.share(video)}
            />
          )}
        />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({ page: { backgroundColor: 'black' } });
