/*
 * Shows one form for four kinds of listing and sends it to the address that listingRequest picks
 * for the kind. The route's type decides which parts appear: trade kinds add details of the goods,
 * and auctions add two rows of notice types. After mounting, the page loads the choices for these
 * parts and looks for the user's position if none is known. Each control writes into the draft in
 * the state, and toPublish turns that draft into checks and a request. Photos and video share a
 * single uploader, mounted in the overlay.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { chooseText } from '@/components/form/chooseText';
import { DigitsField, FormField, PickField } from '@/components/form/FormField';
import type { Check } from '@/components/form/sendForm';
import { TextBox } from '@/components/form/TextBox';
import { MediaUploader } from '@/components/media/MediaUploader';
import { PhotoGrid } from '@/components/media/PhotoGrid';
import { VideoTile } from '@/components/media/VideoTile';
import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { VideoLayer } from '@/components/video/VideoLayer';
import { getParams } from '@/services/links/navigation';
import type { LotLabel } from '@/services/lots/lotSummary';
import { lastPlace, locatePlace } from '@/services/regions/locatePlace';
import { hasLocationPermission } from '@/services/regions/location';
import type { ScreenProps } from '@/base/navigationTypes';

import { CardButton, WelcomeFrame } from '../components/WelcomeFrame';
import { KindRow } from './KindRow';
import { isTrade, type ListingDraft, listingRequest, type LotChoice } from './listing';
import { publish } from './publish';

/**
 * The fields that bind can serve; each must be a plain string in the draft.
 */
type Texts = 'title' | 'quantity' | 'condition' | 'brand' | 'price' | 'content';

/**
 * The draft is what gets published; the fields added here are choices and display state for the
 * page.
 */
type State = ListingDraft & {
  industryArr: LotChoice[];
  messageTypeArr: LotChoice[];
  noticeTypeArr: LotChoice[];
  isPlay: boolean;
};

/**
 * Typed by LotLabel, so a new kind does not compile until it has a name here.
 */
const KINDS: Record<LotLabel, string> = { sell: '供应', buy: '求购', dispose: '企业处置', auction: '拍卖招标' };
/**
 * The text itself is stored in the draft, not its position, so a change of wording changes the
 * value kept there.
 */
const STORAGES = ['仓库存放', '露天存放'];
const PHOTO_LIMIT = 9;

/** Publishes a listing of one of the board's four kinds. */
export default class AuctionPublishPages extends BasePage<ScreenProps, State> {
  /** Missing when a link opens the screen; it then publishes a factory's own notice. */
  private readonly type: LotLabel | undefined = getParams(this).type;
  /**
   * PhotoGrid and addVideo reach the uploader through this ref, so it has to stay mounted for as
   * long as the form is shown.
   */
  private readonly uploader = createRef<MediaUploader>();

  /**
   * Null marks a choice not yet made, while text fields start empty.
   */
  state: State = {
    title: '',
    industryValue: null,
    tradeAddress: lastPlace()?.address ?? '',
    quantity: '',
    condition: '',
    brand: '',
    price: '',
    storage: null,
    content: '',
    messageItem: null,
    noticeItem: null,
    images: [],
    coverImage: null,
    industryArr: [],
    messageTypeArr: [],
    noticeTypeArr: [],
    isPlay: false,
  };

  protected screenDidMount(): void {
    this.getSelectArr();
    // A known place is already in the initial state, so the position is looked for only without
    // one.
    hasLocationPermission(() => !lastPlace() && this.queryCurrentPosition());
  }

  private getSelectArr(): void {
    // The first choice stands for all of them, which serves filters only.
    const load = (action: string, take: (choices: LotChoice[]) => void) =>
      this.requests.loadList<LotChoice>(action, {}, (choices) => take(choices.slice(1)));
    // Each kind needs an industry, so this list is loaded before the return below. The other two
    // serve rows that only an auction shows.
    load('disposalNew/getIndustry.do', (industryArr) => this.setState({ industryArr }));
    if (this.type !== 'auction') return;
    load('disposalNew/getInfoType.do', (messageTypeArr) => this.setState({ messageTypeArr }));
    load('disposalNew/getNoticeType.do', (noticeTypeArr) => this.setState({ noticeTypeArr }));
  }

  private queryCurrentPosition(): void {
    // A failed search changes nothing, and the user can still pick the place by hand.
    locatePlace((place) => {
      // What the user has chosen in the meantime stays.
      if (place && !this.requests.isClosed && !this.state.tradeAddress) this.setState({ tradeAddress: place.address });
    });
  }

  private readonly closePlayer = (): void => this.setState({ isPlay: false });

  /**
   * The video is kept in coverImage, which also feeds the tile and the player.
   */
  private readonly addVideo = (): void => this.uploader.current?.addVideo((coverImage) => this.setState({ coverImage }));

  private readonly chooseIndustry = (): void => {
    const { industryArr } = this.state;
    chooseText(this, {
      title: '请选择行业',
      texts: industryArr.map(({ text }) => text),
      chosen: this.industryName,
      // The index refers to the list held since the chooser was opened, the same one its texts
      // came from. What is stored is the value, from which industryName finds the text again.
      take: (index) => this.setState({ industryValue: industryArr[index].value }),
    });
  };

  private readonly chooseStorage = (): void =>
    chooseText(this, {
      title: '存放方式',
      texts: STORAGES,
      chosen: this.state.storage,
      take: (index) => this.setState({ storage: STORAGES[index] }),
    });

  private readonly choosePlace = (): void =>
    this.navigateWithHorizontal('AreaPickerPage', {
      title: '所在地',
      callback: (tradeAddress: string) => this.setState({ tradeAddress }),
    });

  private get industryName(): string | undefined {
    // Undefined while nothing is chosen or the list has not arrived, so the field shows its
    // placeholder.
    return this.state.industryArr.find(({ value }) => value === this.state.industryValue)?.text;
  }

  private readonly toPublish = (): void => {
    const { title, industryValue, tradeAddress, quantity, content } = this.state;
    // The request is built before the checks are passed on, so listingRequest has to cope with a
    // draft that is still incomplete.
    const [action, body] = listingRequest(this.state, this.type);
    // The industry is compared with null because an empty or zero value could be a real choice.
    // Quantity is required under the same isTrade test that shows its field, so a kind without the
    // field is not held up by it.
    const checks: Check[] = [
      [!title.trim(), '标题不能为空'],
      [industryValue === null, '请选择所属行业'],
      [!tradeAddress, '请选择所在地'],
      [isTrade(this.type) && !quantity, '请填写数量'],
      [!content.trim(), '请填写资源描述'],
    ];
    publish(this, checks, action, body);
  };

  /**
   * Gives a text field its value and its change handler in one spread. bind('brand'), for example,
   * reads state.brand and writes the typed text back to it.
   */
  private bind(field: Texts) {
    return {
      value: this.state[field],
      // The cast is needed because TypeScript widens a computed key to any string and would not
      // match it to the state.
      onChangeText: (text: string) => this.setState({ [field]: text } as Pick<State, Texts>),
    };
  }

  private renderKinds(): ReactNode {
    const { messageTypeArr, messageItem, noticeTypeArr, noticeItem } = this.state;
    return (
      <>
        <KindRow
          label="信息类型"
          choices={messageTypeArr}
          chosen={messageItem}
          onChoose={(value) => this.setState({ messageItem: value })}
        />
        <KindRow
          label="公告类型"
          choices={noticeTypeArr}
          chosen={noticeItem}
          onChoose={(value) => this.setState({ noticeItem: value })}
        />
      </>
    );
  }

  private renderGoods(): ReactNode {
    // The condition takes one digit, read together with the unit behind it: 9 shows as 9 成新.
    // Labels and units are display only, so the draft holds the bare entry.
    return (
      <>
        <DigitsField isAmount {...this.bind('quantity')} label="数量" maxLength={8} placeholder="请输入数量">
          <Text style={styles.unit}>吨/台</Text>
        </DigitsField>
        <DigitsField {...this.bind('condition')} label="成色" maxLength={1} placeholder="请输入成色">
          <Text style={styles.unit}>成新</Text>
        </DigitsField>
        <FormField {...this.bind('brand')} label="品牌/型号" placeholder="请输入品牌/型号" />
        <DigitsField isAmount {...this.bind('price')} label="价格" maxLength={8} placeholder="请输入价格">
          <Text style={styles.unit}>元</Text>
        </DigitsField>
        <PickField label="存放方式" value={this.state.storage} placeholder="请选择存放方式" onPress={this.chooseStorage} />
      </>
    );
  }

  private renderMedia(): ReactNode {
    // The grid passes a function that turns the old photos into the new ones. It is applied to the
    // latest state, so uploads that finish close together do not overwrite each other.
    const { images, coverImage } = this.state;
    return (
      <>
        <Text style={styles.label}>添加图片或视频</Text>
        <Text style={styles.hint}>最多可上传9张，不包含公司名称、电话及logo等水印</Text>
        <PhotoGrid
          photos={images}
          limit={PHOTO_LIMIT}
          uploader={this.uploader}
          onChange={(change) => this.setState((last) => ({ images: change(last.images) }))}
        />
        <VideoTile
          video={coverImage}
          onAdd={this.addVideo}
          onPlay={() => this.setState({ isPlay: true })}
          onDelete={() => this.setState({ coverImage: null })}
        />
      </>
    );
  }

  render(): ReactNode {
    const { tradeAddress, coverImage, isPlay } = this.state;
    // Strict, so a missing type gets neither the kind rows nor the auction placeholder, although
    // the heading below falls back to the auction name. The player needs both isPlay and a video,
    // so deleting the video takes it away as well.
    const isAuction = this.type === 'auction';
    return (
      <WelcomeFrame
        screen={this}
        service={`发布${KINDS[this.type ?? 'auction'] ?? KINDS.auction}`}
        overlay={
          <>
            <MediaUploader ref={this.uploader} />
            {isPlay && coverImage && <VideoLayer video={coverImage} onClose={this.closePlayer} />}
          </>
        }
      >
        {isAuction && this.renderKinds()}
        <FormField {...this.bind('title')} placeholder="请输入物资/设备名称" />
        <PickField label="行业" value={this.industryName} placeholder="请选择行业" onPress={this.chooseIndustry} />
        <PickField label="所在地" value={tradeAddress} placeholder="请选择所在地" icon="pin" onPress={this.choosePlace} />
        {isTrade(this.type) && this.renderGoods()}
        <TextBox {...this.bind('content')} maxLength={500} placeholder={isAuction ? '公告内容' : '详情描述'} />
        {this.renderMedia()}
        <CardButton text="发布" onPress={this.toPublish} />
      </WelcomeFrame>
    );
  }
}

/**
 * The units share one style, as they stand behind the input of their field.
 */
const styles = StyleSheet.create({
  unit: { marginLeft: 8, fontSize: 15, lineHeight: 22, color: '#808080' },
  label: { marginTop: 20, fontSize: 16, color: '#333333' },
  hint: { marginTop: 4, fontSize: 12, color: '#A3A8B3' },
});
