import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import portrait from '@imgs/other/no_portrait.png';
import { AdImagePagerView } from '@/components/ads/AdImagePagerView';
import { CachedImage } from '@/components/images/CachedImage';
import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { isIphoneX } from '@/services/device/device';
import { getImageUrl } from '@/services/images/images';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { VideoCardView } from './components/VideoCard';
import { categoryOf, type CategoryReply, type VideoCategory, type VideoSummary } from './video';

type State = { category: VideoCategory | null };

/** The subject whose screen has an ad. */
const STEEL_SCRAP = 2;
const PORTRAIT = 90;

/** One subject of the editors' videos. */
export default class VideoDetailPage extends BasePage<ScreenProps, State> {
  state: State = { category: null };

  private readonly title: string | undefined = getParams(this).pName;
  private readonly query = { id: categoryOf(getParams(this)) };

  private readonly takeReply = (reply: CategoryReply | null): unknown => {
    if (reply?.videoCategory) this.setState({ category: reply.videoCategory });
    return reply?.videoList;
  };

  private renderHeader({ icon, name, description }: VideoCategory): ReactNode {
    const hasAd = String(this.query.id) === String(STEEL_SCRAP);
    return (
      <>
        {hasAd && <AdImagePagerView adData={globals.adConfig?.IduvavavAD?.IduvavavAD5} marginH={0} marginV={0} />}
        <View style={styles.category}>
          <CachedImage
            source={{ uri: icon && getImageUrl(PORTRAIT, PORTRAIT, icon) }}
            defaultSource={portrait}
            fallbackSource={portrait}
            style={styles.icon}
          />
          <View style={styles.words}>
            <Text style={styles.name}>{name}</Text>
            <Text style={styles.description}>{description}</Text>
          </View>
        </View>
      </>
    );
  }

  render(): ReactNode {
    const { category } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: this.title || category?.name || '' }}
        header={category && this.renderHeader(category)}
        style={styles.page}
      >
        <QueryList<VideoSummary, CategoryReply | null>
          action="video/queryCategoriesVideo.do"
          query={this.query}
          pick={this.takeReply}
          numColumns={2}
          style={[styles.list, isIphoneX() && styles.aboveEdge]}
          renderItem={(video) => (
            <VideoCardView
              data={video}
              onClick={({ videoID }) => this.navigateWithHorizontal('VideoListPage', { videoID })}
            />
          )}
        />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#F4F4F4' },
  category: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: 15 },
  icon: { width: PORTRAIT, height: PORTRAIT, borderRadius: PORTRAIT / 2 },
  words: { flex: 1, gap: 6 },
  name: { fontSize: 16, color: '#202020' },
  description: { fontSize: 12, color: '#666666' },
  list: { flex: 1, backgroundColor: 'white' },
  aboveEdge: { marginBottom: 20 },
});
