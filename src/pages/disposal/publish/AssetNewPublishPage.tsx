/*
 * Shows a short form for one offer and sends it to the server. The route parameters, read once
 * when the page is built, settle whether the user must still pick a variety and which prefix the
 * title gets. If a variety is needed, its list and the units are loaded after mounting. The fields
 * write into the state, from which toPublish builds the checks and the body. The title, quantity
 * and photo parts come from OfferFormPage, which works on the same state.
 */
import type { ReactNode } from 'react';

import { chooseText } from '@/components/form/chooseText';
import { PickField } from '@/components/form/FormField';
import { FormPage } from '@/components/form/FormPage';
import type { Check } from '@/components/form/sendForm';
import { TextBox } from '@/components/form/TextBox';
import { MediaUploader } from '@/components/media/MediaUploader';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';

import { type ChannelVarieties, offerBody } from './offer';
import { OfferFormPage } from './OfferFormPage';
import { publish } from './publish';

/**
 * The type goes to the server as it came, even when it is missing.
 */
type Params = {
  type?: string;
  /** A channel, whose varieties are offered; or the variety itself. */
  pid?: number | string;
  /**
   * When set, pid is already the variety, so the page neither loads varieties nor asks for one.
   */
  isFromResource?: boolean;
};
/**
 * What this page keeps in its state beyond the fields that OfferFormPage brings.
 */
type Extra = { unitArray: string[]; varietyArray: ChannelVarieties['varietyNews']; varietyIndex: number | null };

/** Publishes supply or demand on the older board, in few fields. */
export default class AssetNewPublishPage extends OfferFormPage<Extra> {
  /**
   * Must stay the first field, since the next two initialisers read it and class fields are set in
   * the order they are written.
   */
  private readonly params: Params = getParams(this);
  /**
   * A missing pid, an empty one or the number 0 counts as no channel, and then no variety is asked
   * for.
   */
  private readonly asksVariety = Boolean(this.params.pid) && !this.params.isFromResource;
  /**
   * Any type other than 'buy', a missing one included, is worded as supply.
   */
  private readonly prefix = this.params.type === 'buy' ? '求购:' : '供应:';

  /**
   * The units listed here are a fallback until the server names its own. A varietyIndex of null
   * means that nothing is chosen yet, which differs from 0, the first variety.
   */
  state = {
    title: '',
    quantity: '',
    unit: '吨',
    tradeAddress: '',
    content: '',
    images: [] as string[],
    unitArray: ['台', '吨', '千克', '批', '辆'],
    varietyArray: [] as ChannelVarieties['varietyNews'],
    varietyIndex: null as number | null,
  };

  protected screenDidMount(): void {
    if (!this.asksVariety) return;
    const body = { channelType: this.params.pid };
    // An empty list of units leaves the current ones in place, so the quantity field does not lose
    // its choices.
    this.requests.load<ChannelVarieties>('disposal/getVarietyNewByType.do', body, ({ units, varietyNews }) => {
      const offered = listOf<string>(units);
      this.setState({ varietyArray: listOf(varietyNews), unitArray: offered.length ? offered : this.state.unitArray });
    });
  }

  private readonly chooseVariety = (): void => {
    const { varietyArray, varietyIndex } = this.state;
    const names = varietyArray.map(({ name }) => name);
    chooseText(this, {
      title: '请选择品种',
      texts: names,
      chosen: names[varietyIndex ?? -1],
      take: (index) => this.setState({ varietyIndex: index }),
    });
  };

  private readonly choosePlace = (): void =>
    this.navigateWithHorizontal('AreaPickerPage', {
      title: '所在地',
      callback: (tradeAddress: string) => this.setState({ tradeAddress }),
    });

  private readonly toPublish = (): void => {
    const { title, quantity, unit, tradeAddress, content, varietyArray, varietyIndex } = this.state;
    const { type, pid } = this.params;
    // Where a variety is asked for, its own id is sent and not the pid of the channel. With
    // varietyIndex 2 that is varietyArray[2].id; with null it is undefined, and the second check
    // below catches the gap.
    const vid = this.asksVariety ? varietyArray[varietyIndex ?? -1]?.id : pid;
    // In each pair the first value is true when the field is not acceptable, and the second is the
    // message for it.
    const checks: Check[] = [
      [!title.trim(), '标题不能为空'],
      [this.asksVariety && varietyIndex === null, '请选择品种'],
      [!quantity, '总量不能为空'],
      [!unit, '请选择单位'],
      [!tradeAddress, '请选择所在地'],
      [!content.trim(), '请填写资源描述'],
    ];
    // The spread comes first, so type and vid from this page win over fields of the same name in
    // the offer body.
    publish(this, checks, 'disposal/saveSupplyAndDemand.do', { ...offerBody(this.state, this.prefix), type, vid });
  };

  render(): ReactNode {
    const { unitArray, varietyArray, varietyIndex, tradeAddress, content } = this.state;
    const variety = varietyArray[varietyIndex ?? -1]?.name;
    return (
      <FormPage
        screen={this}
        bar={{ title: '我要发布' }}
        isWide
        submitText="发布"
        onSubmit={this.toPublish}
        overlay={<MediaUploader ref={this.uploader} />}
      >
        {this.renderPart({ text: '标题', isRequired: true }, this.renderTitle(this.prefix, '请填写标题'))}
        {this.asksVariety &&
          this.renderPart(
            { text: '品种', isRequired: true },
            <PickField value={variety} placeholder="请选择品种" onPress={this.chooseVariety} />,
          )}
        {this.renderPart({ text: '数量', isRequired: true }, this.renderQuantity('请填写数量', unitArray))}
        {this.renderPart(
          { text: '所在地', isRequired: true },
          <PickField value={tradeAddress} placeholder="请选择所在地" onPress={this.choosePlace} />,
        )}
        {this.renderPart(
          { text: '货源描述', isRequired: true, hint: '，控制在500字以内' },
          <TextBox
            value={content}
            maxLength={500}
            placeholder="请填写真实情况，包括品牌型号、新旧程度、规格、材质等"
            onChangeText={(text) => this.setState({ content: text })}
          />,
        )}
        {this.renderPart({ text: '选择图片', hint: '（最多上传9张）' }, this.renderPhotos())}
      </FormPage>
    );
  }
}
