/*
 * Lets a user describe goods, give quantity, unit, place, channel, photos and a video, and sends
 * this to the server as an offer. The draft's fields lie flat in the state beside the flags of the
 * screen, so a loaded source is merged in as it is and the checks and the request are built from
 * the same state. A tap on publish goes through the checks, then the server's answer about the
 * real name, then the save, and ends with a message whose button leaves the page. Photo grid and
 * video tile share one uploader, which the overlay mounts.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { ChoiceTags } from '@/components/form/ChoiceTags';
import { CountedTextBox } from '@/components/form/CountedTextBox';
import { DigitsField, PickField } from '@/components/form/FormField';
import { FormPage } from '@/components/form/FormPage';
import { passes } from '@/components/form/sendForm';
import { MediaUploader } from '@/components/media/MediaUploader';
import { PhotoGrid } from '@/components/media/PhotoGrid';
import { VideoTile } from '@/components/media/VideoTile';
import { BasePage } from '@/components/screen/BasePage';
import { LoadFailedView } from '@/components/status/LoadFailedView';
import { Text } from '@/components/text/Text';
import { VideoLayer } from '@/components/video/VideoLayer';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import type { ChannelItem, ChannelNavigation } from '@/services/channels/ChannelOrderUtils';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { labelledOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import type { GoodsSourceDetail } from '@/services/market/goodsSource';
import { __VERARODA_MODULES_RELOAD_PAGE__, events } from '@/base/events';
import type { ScreenProps } from '@/base/navigationTypes';

import { RealNamePrompt } from './RealNamePrompt';
import { checksOf, draftOf, emptyDraft, requestOf, type SourceDraft } from './sourceDraft';

/** An offer to begin with, which stays as it is. */
type Params = { id?: number | string; isFromResource?: boolean };

type State = SourceDraft & {
  channels: ChannelItem[];
  hasNoChannels: boolean;
  /**
   * Turns true when the quantity first gets the focus; nothing here sets it back, so the units
   * then stay in view.
   */
  showsUnits: boolean;
  isPlaying: boolean;
  asksForName: boolean;
};

/**
 * ChoiceTags works with positions in this list: '千克' is 2, and a tap on 2 writes '千克' back. A unit
 * that is not in the list gives -1.
 */
const UNITS = ['台', '吨', '千克', '批', '辆'];
const LONGEST = 150;
const MOST_PHOTOS = 6;

/** Offers goods for sale. */
export default class QuanNewPublishPage extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);
  private readonly uploader = createRef<MediaUploader>();
  /**
   * A plain field, since nothing drawn depends on it. It turns true once a save has succeeded, and
   * a later tap on publish then shows a message instead of sending the offer a second time.
   */
  private isPublished = false;

  state: State = {
    ...emptyDraft,
    channels: [],
    hasNoChannels: false,
    showsUnits: false,
    isPlaying: false,
    asksForName: false,
  };

  /**
   * The two requests do not wait for each other. Either reply may come first, because the chosen
   * channel is worked out anew at each render from the channels and VID.
   */
  protected screenDidMount(): void {
    this.loadChannels();
    if (this.params.isFromResource) this.loadSource();
  }

  /**
   * Serves the mount and the retry button alike. The flag is cleared first, so the failure view
   * goes away while the new attempt runs and comes back only if that fails too.
   */
  private readonly loadChannels = (): void => {
    this.setState({ hasNoChannels: false });
    this.requests.load<ChannelNavigation | null>(
      'index/navigation.do',
      null,
      (reply) => this.setState({ channels: labelledOf<ChannelItem>(reply?.showData) }),
      { keepsContent: true, failed: () => this.setState({ hasNoChannels: true }) },
    );
  };

  /**
   * Fills the form from an offer that exists. An empty reply is not accepted, so draftOf is given
   * a source to read; after a failure the draft stays as it was.
   */
  private loadSource(): void {
    const fill = (source: GoodsSourceDetail) => this.setState(draftOf(source));
    this.requests.load('goodsSource/detail.do', { id: this.params.id }, fill, {
      keepsContent: true,
      accepts: Boolean,
      failed: tellConnectionLost,
    });
  }

  private readonly stopVideo = (): void => this.setState({ isPlaying: false });
  private readonly closePrompt = (): void => this.setState({ asksForName: false });

  /**
   * The prompt is closed before the page changes, otherwise it would still be open when the user
   * comes back from the verification.
   */
  private readonly toRealName = (): void => {
    this.closePrompt();
    this.navigateWithHorizontal('RealNamePage');
  };

  /**
   * The ref is null until the overlay is mounted; a tap before that does nothing.
   */
  private readonly addVideo = (): void => this.uploader.current?.addVideo((video) => this.setState({ video }));

  private readonly choosePlace = (): void =>
    this.navigateWithHorizontal('AreaPickerPage', {
      title: '所在地',
      type: 'currency',
      // Text and coordinates are replaced together, so a place without coordinates also clears
      // those of the place chosen before.
      callback: ({ text, lng, lat }: { text: string; lng?: number | null; lat?: number | null }) =>
        this.setState({ tradeAddress: text, lng, lat }),
    });

  /**
   * The server is asked at each attempt, so someone who leaves to verify the name and returns can
   * tap again and get through. Only a strict true counts; null or any other reply opens the
   * prompt. Nothing is asked while the checks of the draft fail.
   */
  private readonly publish = (): void => {
    if (!passes(checksOf(this.state))) return;
    this.requests.submit<unknown>('goodsSource/hasAuthName.do', {}, (isVerified) => {
      if (isVerified !== true) this.setState({ asksForName: true });
      else if (this.isPublished) AlertUtils.alertWithMsg('已发布成功！', '确定', this.finish);
      else this.save();
    });
  };

  private save(): void {
    this.requests.submit('goodsSource/saveSource.do', requestOf(this.state), () => {
      // Set before the message appears, so the offer counts as published however the user goes on
      // from there.
      this.isPublished = true;
      AlertUtils.alertWithMsg('发布成功', '确定', this.finish);
    });
  }

  /**
   * Leaves first and then emits the reload event with 'ResourcePage', the name that tells
   * listeners which page is meant.
   */
  private readonly finish = (): void => {
    this.goBack();
    events.emit(__VERARODA_MODULES_RELOAD_PAGE__, 'ResourcePage');
  };

  private renderGoods(): ReactNode {
    const { quantity, unit, showsUnits, tradeAddress } = this.state;
    return (
      <View style={styles.card}>
        <DigitsField
          isAmount
          label="数量"
          value={quantity}
          placeholder="请填写真实数据"
          onFocus={() => this.setState({ showsUnits: true })}
          onChangeText={(text) => this.setState({ quantity: text })}
        >
          <Text style={styles.unit}>{unit}</Text>
        </DigitsField>
        {showsUnits && (
          <View style={styles.units}>
            <ChoiceTags
              label="单位"
              choices={UNITS}
              chosen={UNITS.indexOf(unit)}
              onChoose={(index) => this.setState({ unit: UNITS[index] })}
            />
          </View>
        )}
        <PickField label="所在地" value={tradeAddress} placeholder="选择货物所在地" onPress={this.choosePlace} />
      </View>
    );
  }

  /**
   * The grid hands over a function instead of a list. Running it on the last state lets uploads
   * that finish close together build on each other, where a list taken from this render would lose
   * one of them.
   */
  private renderMedia(): ReactNode {
    const { images, video } = this.state;
    return (
      <View style={styles.card}>
        <Text style={styles.label}>
          添加图片或视频<Text style={styles.note}>（至少添加3张图片）</Text>
        </Text>
        <PhotoGrid
          photos={images}
          limit={MOST_PHOTOS}
          addText="上传图片"
          uploader={this.uploader}
          onChange={(change) => this.setState((last) => ({ images: change(last.images) }))}
        />
        <VideoTile
          video={video}
          onAdd={this.addVideo}
          onPlay={() => this.setState({ isPlaying: true })}
          onDelete={() => this.setState({ video: null })}
        />
      </View>
    );
  }

  /**
   * The uploader is mounted at all times, because the photo grid and addVideo reach it by its ref.
   * The video layer needs both the flag and a video.
   */
  private renderOverlay(): ReactNode {
    const { video, isPlaying, asksForName } = this.state;
    return (
      <>
        <MediaUploader ref={this.uploader} />
        {isPlaying && video && <VideoLayer video={video} onClose={this.stopVideo} />}
        <RealNamePrompt isOpen={asksForName} onAccept={this.toRealName} onClose={this.closePrompt} />
      </>
    );
  }

  /**
   * Channels are compared as strings, so an id of 12 matches a VID of '12'; without a match the
   * position is -1. The texts keep the order of the channels, which is why a chosen index can be
   * looked up in channels directly.
   */
  render(): ReactNode {
    const { content, channels, hasNoChannels, VID } = this.state;
    return (
      <FormPage
        screen={this}
        bar={{ title: '我要发布' }}
        isWide
        submitText="发布"
        onSubmit={this.publish}
        overlay={this.renderOverlay()}
      >
        <View style={styles.card}>
          <Text style={styles.label}>货源描述</Text>
          <CountedTextBox
            value={content}
            maxLength={LONGEST}
            placeholder="尽可能详细的描述您货物的情况，分类"
            onChangeText={(text) => this.setState({ content: text })}
          />
        </View>
        {this.renderGoods()}
        <View style={styles.card}>
          <Text style={[styles.label, styles.spaced]}>分类</Text>
          <ChoiceTags
            label="分类"
            choices={channels.map(({ text }) => text)}
            chosen={channels.findIndex(({ id }) => String(id) === String(VID))}
            onChoose={(index) => this.setState({ VID: channels[index].id })}
          />
          {hasNoChannels && <LoadFailedView onRetry={this.loadChannels} />}
        </View>
        {this.renderMedia()}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  card: { paddingTop: 16, paddingHorizontal: 10 },
  label: { fontSize: 16, color: colors.text },
  spaced: { marginBottom: 12 },
  note: { fontSize: 13, color: colors.faintText },
  unit: { marginLeft: 8, fontSize: 15, lineHeight: 22, color: colors.softText },
  units: { marginTop: 12 },
});
