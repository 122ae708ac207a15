/*
 * Shows a longer form for supply or demand, with wheels for variety and area, a period of validity
 * and the user's location as the default place. After mounting, the page loads the varieties and,
 * if no earlier place is known, asks for the position; the fields stay hidden until varieties have
 * arrived. Wheels and fields write into the state, from which toPublish builds the checks and the
 * request. Leaving by the back action or by the bar goes through one shared leave question, which
 * looks at what has been entered.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { chooseText } from '@/components/form/chooseText';
import { DigitsField, PickField } from '@/components/form/FormField';
import { FormPage } from '@/components/form/FormPage';
import { LeaveQuestion } from '@/components/form/LeaveQuestion';
import type { Check } from '@/components/form/sendForm';
import { TextBox } from '@/components/form/TextBox';
import { MediaUploader } from '@/components/media/MediaUploader';
import { ThreeLevelWheelPicker, TwoLevelWheelPicker } from '@/components/pickers/WheelPicker';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { groupsOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { loadArea } from '@/services/regions/area';
import { lastPlace, locatePlace } from '@/services/regions/locatePlace';
import { hasLocationPermission } from '@/services/regions/location';
import { globals, type Region } from '@/base/globals';

import { offerBody, type VarietyCategory } from './offer';
import { OfferFormPage, PHOTO_LIMIT } from './OfferFormPage';
import { publish } from './publish';

type Extra = {
  vidData: VarietyCategory[];
  /** The category, and the variety in it. */
  vidIndexArr: number[];
  /**
   * Nested three deep through list; areaIndexArr holds the places of province, city and district,
   * in that order.
   */
  areaData: Region[];
  areaIndexArr: number[];
  price: string;
  validity: number;
  /**
   * Changes the placeholder of the place field, so it shows only while no address is set.
   */
  hasNoPosition: boolean;
  /**
   * A single value and not two flags, so the two wheels can't be open together.
   */
  wheel: 'variety' | 'area' | null;
  /** Names the step that last covered the form. */
  busyText: string;
};

/** By the place of the category; further ones are weighed, too. */
const UNITS = [
  ['台', '批'],
  ['吨', '千克', '米', '件', '卷'],
];
/**
 * Category 0 counts in 台 or 批. Category 1 and any without an entry, such as 5, get the second
 * list.
 */
const unitsOf = (category: number) => UNITS[category] ?? UNITS[1];

/**
 * The state keeps the position in this list, not the days: validity 1 means 三个月 and is sent as
 * "90".
 */
const VALIDITIES = [
  { text: '一个月', days: 30 },
  { text: '三个月', days: 90 },
  { text: '半年', days: 180 },
  { text: '一年', days: 365 },
];
const SHORTEST_TITLE = 6;

/** Publishes supply or demand on the older board, by variety and for a time. */
export default class AuctionPublishPage extends OfferFormPage<Extra> {
  /**
   * A missing type becomes 'sell', so the request always carries one. typeName reads this field,
   * which therefore has to stay above it.
   */
  private readonly type: string = getParams(this).type ?? 'sell';
  private readonly typeName = this.type === 'sell' ? '供应' : '求购';
  /**
   * The entries are passed as a function, so the question sees the state at the time of leaving
   * and not the empty form of the start.
   */
  private readonly leaveQuestion = new LeaveQuestion(this, {
    entered: () => this.entered(),
    text: '您发布的内容还在编辑中,是否需要退出?',
  });

  /**
   * The first unit belongs to category 0, to which vidIndexArr points at the start; the two have
   * to match. A place located earlier fills the address at once.
   */
  state = {
    title: '',
    quantity: '',
    unit: UNITS[0][0],
    tradeAddress: lastPlace()?.address ?? '',
    content: '',
    images: [] as string[],
    vidData: [] as VarietyCategory[],
    vidIndexArr: [0, 0],
    areaData: globals.area,
    areaIndexArr: [0, 0, 0],
    price: '',
    validity: 0,
    hasNoPosition: false,
    wheel: null as Extra['wheel'],
    busyText: '加载中',
  };

  protected screenDidMount(): void {
    // Handing the result of start to own ties it to the life of the page.
    this.own(this.leaveQuestion.start());
    this.requests.load('disposal/getVarietyNew.do', {}, (reply) => this.setState({ vidData: groupsOf<VarietyCategory>(reply) }), {
      // The starting indices [0, 0] point at the first variety of the first category, so a reply
      // without one can't serve the form.
      accepts: (reply) => Boolean(groupsOf<VarietyCategory>(reply)[0]?.values.length),
    });
    // Runs the search only if no place is known, as the initial state has already taken a known
    // one.
    hasLocationPermission(() => !lastPlace() && this.queryCurrentPosition());
  }

  /**
   * Serves both the silent search at the start, which passes no uncover, and the search by button,
   * which does.
   */
  private queryCurrentPosition(uncover?: () => void): void {
    this.setState({ hasNoPosition: false });
    // The address is remembered before the search and compared afterwards. A test for an empty
    // address would not do, because the button may be pressed to replace one that is already
    // filled in.
    const { tradeAddress } = this.state;
    locatePlace((place) => {
      // Comes before the check for a closed page, so the cover is released whatever the outcome.
      uncover?.();
      if (this.requests.isClosed) return;
      if (!place) this.setState({ hasNoPosition: true });
      // What the user has chosen in the meantime stays.
      else if (this.state.tradeAddress === tradeAddress) this.setState({ tradeAddress: place.address });
    });
  }

  /**
   * The text is set before the form is covered. From then on each way out must uncover it: refused
   * does so when permission is denied, and queryCurrentPosition when the search ends.
   */
  private readonly getGpsPosition = (): void => {
    this.setState({ busyText: '定位中' });
    const uncover = this.requests.cover();
    const refused = () => {
      uncover();
      this.setState({ hasNoPosition: true });
    };
    hasLocationPermission(() => this.queryCurrentPosition(uncover), refused);
  };

  /** A title too short to be published is not worth a question. */
  private entered(): unknown[] {
    const { title, content, quantity, images } = this.state;
    // A title of five characters yields false and so doesn't count by itself, while the other
    // fields are handed over as they are.
    return [title.length >= SHORTEST_TITLE && title, content, quantity, images];
  }

  protected ignoreBack(): boolean {
    return this.leaveQuestion.ask();
  }

  private readonly closeWheel = (): void => this.setState({ wheel: null });

  private readonly openAreas = (): void => {
    const failed = () => AlertUtils.alertWithMsg('地区加载失败，请重试');
    this.setState({ busyText: '加载中' });
    // Areas and wheel are set together, so the picker opens with the loaded list. If loading
    // fails, the wheel stays shut and the user gets a message.
    this.requests.during(loadArea()).then((areaData) => this.setState({ areaData, wheel: 'area' }), failed);
  };

  private readonly chooseVariety = (vidIndexArr: number[]): void => {
    const hasOtherUnits = vidIndexArr[0] !== this.state.vidIndexArr[0];
    // A new category may not know the old unit, so its first one is taken: going from category 0
    // to 1 turns 台 into 吨. Another variety in the same category keeps the chosen unit.
    const unit = hasOtherUnits ? unitsOf(vidIndexArr[0])[0] : this.state.unit;
    this.setState({ vidIndexArr, unit, wheel: null });
  };

  private readonly chooseArea = (areaIndexArr: number[]): void => {
    const [province, city, district] = areaIndexArr;
    const first = this.state.areaData[province];
    const second = first?.list?.[city];
    // A region may have no list below it, so missing levels become undefined here and are filtered
    // out next. join without an argument puts commas between the rest: three levels give "A,B,C",
    // a province alone gives "A".
    const names = [first, second, second?.list?.[district]].map((region) => region?.name);
    this.setState({ areaIndexArr, tradeAddress: names.filter(Boolean).join(), wheel: null });
  };

  private readonly chooseValidity = (): void => {
    const texts = VALIDITIES.map(({ text }) => text);
    chooseText(this, {
      title: '请选择有效期',
      texts,
      chosen: texts[this.state.validity],
      take: (validity) => this.setState({ validity }),
    });
  };

  /**
   * Undefined until the varieties are loaded, which is why the callers read it with a question
   * mark.
   */
  private get variety() {
    const [category, variety] = this.state.vidIndexArr;
    return this.state.vidData[category]?.values[variety];
  }

  private readonly toPublish = (): void => {
    const { title, content, quantity, tradeAddress, price, validity } = this.state;
    // The title is measured without outer blanks: four characters between two spaces have a length
    // of six but fail here.
    const checks: Check[] = [
      [title.trim().length < SHORTEST_TITLE, '标题字数太少'],
      [!content.trim(), '描述不能为空'],
      [!quantity, '总量不能为空'],
      [!tradeAddress, '请选择所在地'],
    ];
    // The same cover serves loading, locating and publishing, so its text has to be set before the
    // sending starts.
    this.setState({ busyText: '发布中' });
    // Own fields follow the spread and win over equal names in it. An empty price is sent as
    // undefined and not as an empty string, since the form lets the user leave it open.
    publish(this, checks, 'disposal/saveSell.do', {
      ...offerBody(this.state, `${this.typeName}：`),
      type: this.type,
      vid: this.variety?.id,
      price: price || undefined,
      validDate: String(VALIDITIES[validity].days),
    });
  };

  private renderWheels(): ReactNode {
    const { wheel, vidData, vidIndexArr, areaData, areaIndexArr } = this.state;
    // Each picker is mounted only while its wheel is chosen, so it starts from the stored indices
    // on every opening, and cancelling leaves them as they were.
    return (
      <ModalBox open={wheel !== null} onClose={this.closeWheel} closedBy={['backKey', 'backdrop']}>
        {wheel === 'variety' && (
          <TwoLevelWheelPicker
            data={vidData}
            indexArr={vidIndexArr}
            cancelAction={this.closeWheel}
            confirmAction={this.chooseVariety}
          />
        )}
        {wheel === 'area' && (
          <ThreeLevelWheelPicker
            data={areaData}
            indexArr={areaIndexArr}
            cancelAction={this.closeWheel}
            confirmAction={this.chooseArea}
          />
        )}
      </ModalBox>
    );
  }

  private renderPlace(): ReactNode {
    const { tradeAddress, hasNoPosition } = this.state;
    // A press on the field opens the area wheel, while the small button below it searches for the
    // position again.
    return (
      <>
        <PickField
          value={tradeAddress}
          placeholder={hasNoPosition ? '定位失败' : '正在定位中···'}
          onPress={this.openAreas}
        />
        <ZVTouchableOpacity accessibilityRole="button" hitSlop={8} style={styles.locate} onPress={this.getGpsPosition}>
          <Text style={styles.locateText}>定位</Text>
        </ZVTouchableOpacity>
      </>
    );
  }

  private renderFields(): ReactNode {
    const { vidData, vidIndexArr, price, validity, content, images } = this.state;
    // Without varieties this would read "undefined-undefined"; render prevents that by calling the
    // method only when vidData has entries.
    const variety = `${vidData[vidIndexArr[0]]?.text}-${this.variety?.text}`;
    // With two images the hint offers PHOTO_LIMIT - 2 more; with none it states the limit and that
    // photos are optional.
    const room = images.length ? `(还可以添加${PHOTO_LIMIT - images.length}张图片)` : '(最多添加9张图片)(可选)';
    return (
      <>
        {this.renderPart({ text: '信息标题', isRequired: true }, this.renderTitle(`${this.typeName}：`, '6-30个字', 30))}
        {this.renderPart(
          { text: '选择行业', isRequired: true },
          <PickField value={variety} placeholder="" onPress={() => this.setState({ wheel: 'variety' })} />,
        )}
        {this.renderPart(
          { text: '数量', isRequired: true },
          this.renderQuantity('请填写数字', unitsOf(vidIndexArr[0])),
        )}
        {this.renderPart({ text: '所在地', isRequired: true }, this.renderPlace())}
        {this.renderPart(
          { text: '产品价格', hint: '（必须为整数；产品价格为空，系统将默认为面议）' },
          <DigitsField
            isAmount
            value={price}
            placeholder="面议"
            onChangeText={(text) => this.setState({ price: text })}
          />,
        )}
        {this.renderPart(
          { text: '有效期' },
          <PickField value={VALIDITIES[validity].text} placeholder="" onPress={this.chooseValidity} />,
        )}
        {this.renderPart(
          { text: '产品描述' },
          <TextBox
            value={content}
            placeholder="800个字以内（不能带有电话，微信等直接联系的号码及字符）"
            onChangeText={(text) => this.setState({ content: text })}
          />,
        )}
        {this.renderPart({ text: '上传图片', hint: room }, this.renderPhotos())}
      </>
    );
  }

  render(): ReactNode {
    // The back button of the bar gets the leave question here, as the back action does in
    // ignoreBack, so both ways out ask alike. The overlay holds the uploader, to which the photo
    // part refers.
    return (
      <FormPage
        screen={this}
        bar={{
          title: `发布${this.typeName}`,
          barBGColor: globals.__AUCTION_NAV_NAR_BG_COLOR__,
          leftItemFunc: this.leaveQuestion.leave,
        }}
        busyText={this.state.busyText}
        isWide
        submitText="提交发布"
        onSubmit={this.toPublish}
        overlay={
          <>
            {this.renderWheels()}
            <MediaUploader ref={this.uploader} />
          </>
        }
      >
        {this.state.vidData.length > 0 && this.renderFields()}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  locate: { alignSelf: 'flex-end', paddingTop: 10, paddingHorizontal: 8 },
  locateText: { fontSize: 15, color: '#3675FC' },
});
