/*
 * Collects an application line by line and sends it. A scrap base gets lines for its licence, its
 * photos and what it buys; other types get a shorter list. A tap goes through toAction, which
 * opens the uploader or a separate page for text, and the answer comes back through a callback
 * into the state. The text helper supplies both the shown number and the one that is sent.
 */
import { createRef, type ReactNode } from 'react';

import { FormPage } from '@/components/form/FormPage';
import { ValueRow } from '@/components/form/ValueRow';
import { MediaUploader } from '@/components/media/MediaUploader';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

import { MOST_PHOTOS, PhotosRow } from './PhotosRow';
import { sendForm } from '@/components/form/sendForm';
import { BasePage } from '@/components/screen/BasePage';

/**
 * Null means that nothing has been entered yet, which differs from a text that was emptied: for
 * sms only null falls back to the user's own number.
 */
type Texts = {
  corpName: string | null;
  buy: string | null;
  sell: string | null;
  address: string | null;
  sms: string | null;
};
type State = Texts & { license: string | null; images: string[] };

/**
 * The id travels to the input page and back to find the cell again, so it must be unique among the
 * cells and differ from the ids of the licence and the photos. The title heads the input page and
 * falls back to the label.
 */
type TextCell = {
  id: number;
  field: keyof Texts;
  label: string;
  title?: string;
  placeholder: string;
  isText?: boolean;
};

/**
 * The type that gets the full form; it also applies when the screen is opened without a type.
 */
const BASE = 1;
const LICENSE_CELL = 0;
const PHOTOS_CELL = 1;

/**
 * Kept apart from the other cells because it is spread in for a base alone.
 */
const buy: TextCell = { id: 3, field: 'buy', label: '采购料型', placeholder: '请输入采购料型', isText: true };

/** The lines that take a text. Makers buy no scrap. */
const textCells = (isBase: boolean): TextCell[] => [
  {
    id: 2,
    field: 'corpName',
    label: isBase ? '基地名称' : '名        称',
    title: isBase ? '基地名称' : '名称',
    placeholder: '请输入名称',
  },
  ...(isBase ? [buy] : []),
  { id: 9, field: 'sell', label: '销售料型', placeholder: '请输入销售料型', isText: true },
  { id: 5, field: 'address', label: '详细地址', placeholder: '请输入详细地址' },
  { id: 6, field: 'sms', label: '联系方式', placeholder: '请留下您的联系方式' },
];

/** The application of a scrap base to be listed, or the shorter one of a maker. */
export default class SteelScrapBasePublishPage extends BasePage<ScreenProps, State> {
  /**
   * Kept as it was passed, since it is sent along unchanged; the comparison below converts it, so
   * '1' and 1 both count as a base. The order of these fields matters: isBase needs the type, and
   * cells needs isBase.
   */
  private readonly type: number | string = getParams(this).type ?? BASE;
  private readonly isBase = Number(this.type) === BASE;
  private readonly cells = textCells(this.isBase);
  private readonly uploader = createRef<MediaUploader>();

  state: State = {
    license: null,
    images: [],
    corpName: null,
    buy: null,
    sell: null,
    address: null,
    sms: null,
  };

  /** The number is the user's own until another one is typed. */
  private text(field: keyof Texts): string | null {
    const own = field === 'sms' ? this.getUser()?.username : null;
    // With ?? an emptied number stays empty and is caught by the check on submit, where || would
    // bring the user's name back.
    return this.state[field] ?? own ?? null;
  }

  private toAction(id: number): void {
    if (id === LICENSE_CELL) {
      // One photo is asked for, so the first of the list is taken as the licence.
      this.uploader.current?.addPhotos(0, 1, ([license]) => this.setState({ license }));
    } else if (id === PHOTOS_CELL) {
      // The list handed over replaces the one in the state; nothing is appended here.
      this.uploader.current?.addPhotos(0, MOST_PHOTOS, (images) => this.setState({ images }));
    } else {
      // The find succeeds as long as every id other than the two above comes from cells, which is
      // what the rows pass.
      const { field, label, title = label, placeholder, isText } = this.cells.find((cell) => cell.id === id)!;
      const text = this.text(field);
      const callback = this.textInputViewCallback;
      this.navigateWithHorizontal('InputTextPage', { id, title, placeholder, text, isText, callback });
    }
  }

  /**
   * Gets back the id that was sent with the navigation, and so knows which field to fill. It is an
   * arrow function because it is called without the screen.
   */
  private readonly textInputViewCallback = (text: string, id: number): void => {
    const { field } = this.cells.find((cell) => cell.id === id)!;
    this.setState({ [field]: text } as Pick<State, keyof Texts>);
  };

  /**
   * The checks of the licence and the photos apply to a base alone, as the other form has no lines
   * for them. The fields that buy and sell fill are not checked.
   */
  private readonly toPublish = (): void => {
    const { license, images, corpName, address } = this.state;
    // Read through the helper, so that an untouched number is sent as the user's own; it stands
    // after the spread of the state in the request and replaces the null there.
    const sms = this.text('sms');
    sendForm(
      this,
      'business/saveApply.do',
      [
        [this.isBase && !license, '请上传您的营业执照'],
        [this.isBase && !images.length, '请上传您的场地图片'],
        [!corpName, `${this.isBase ? '基地名称' : '名称'}不能为空`],
        [!address, '请填写您基地详细的地址'],
        [!sms, '请留下您的联系方式'],
      ],
      { ...this.state, sms, images: images.join(), type: this.type },
    );
  };

  render(): ReactNode {
    const { license, images } = this.state;
    return (
      <FormPage
        screen={this}
        bar={{ title: this.isBase ? '基地加入' : '厂商申请' }}
        isWide
        submitText="发布"
        onSubmit={this.toPublish}
        overlay={<MediaUploader ref={this.uploader} />}
      >
        {this.isBase && (
          <>
            <ValueRow
              label="营业执照"
              value={license && '已上传'}
              placeholder="请上传营业执照"
              onPress={() => this.toAction(LICENSE_CELL)}
            />
            <PhotosRow label="场地图片" photos={images} onPress={() => this.toAction(PHOTOS_CELL)} />
          </>
        )}
        {this.cells.map(({ id, field, label, placeholder }) => (
          <ValueRow
            key={id}
            label={label}
            value={this.text(field)}
            placeholder={placeholder}
            onPress={() => this.toAction(id)}
          />
        ))}
      </FormPage>
    );
  }
}
