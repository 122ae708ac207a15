/*
 * Collects an inquiry about goods for a scrap base: photos, tonnage, place of origin and an
 * optional question. Each row opens the uploader, the area picker or the text page by way of
 * toAction, and their callbacks write the answers into the state. On submit the state is checked
 * and sent with the id of the base, along with the wish to ask the other bases of the city as
 * well.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { FormPage } from '@/components/form/FormPage';
import { ValueRow } from '@/components/form/ValueRow';
import { CheckBox } from '@/components/icons/CheckBox';
import { MediaUploader } from '@/components/media/MediaUploader';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { MOST_PHOTOS, PhotosRow } from './PhotosRow';
import { sendForm } from '@/components/form/sendForm';
import { BasePage } from '@/components/screen/BasePage';

type Params = {
  /** The base that is asked. */
  corpID?: number | string;
  /**
   * Used with count for the offer to ask others; if either is missing, the offer is not shown.
   */
  city?: string;
  /** How many other bases that city has. */
  count?: number;
};

type State = {
  images: string[];
  /**
   * Kept as the text that was typed, so an empty string means that no tonnage was given.
   */
  quantity: string;
  content: string;
  /** Where the goods are: province, city and district. */
  place: string[];
  /** Whether the other bases of the city are asked, too. */
  isAgree: boolean;
};

/**
 * These ids tell toAction which row was tapped. Those of the quantity and the content also go to
 * the text page and come back with the answer.
 */
const PHOTOS_CELL = 1;
const QUANTITY_CELL = 2;
const PLACE_CELL = 3;
const CONTENT_CELL = 4;

/**
 * Serves twice: as the placeholder of the input page, and as the question that is sent when none
 * was typed.
 */
const USUAL_QUESTION = '老板,这种废钢收么?送到给什么价?';

/** Asks a scrap base, by photos of the goods, what it would pay. */
export default class SteelScrapBasePublishPage2 extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);
  private readonly uploader = createRef<MediaUploader>();

  /**
   * The wish to ask the other bases starts out ticked, so the user has to clear it to ask one base
   * alone.
   */
  state: State = { images: [], quantity: '', content: '', place: [], isAgree: true };

  private toAction(id: number): void {
    const { quantity, content } = this.state;
    // Shared by both text inputs, which is why the id is passed along with it.
    const callback = this.textInputViewCallback;
    if (id === PHOTOS_CELL) {
      this.uploader.current?.addPhotos(0, MOST_PHOTOS, (images) => this.setState({ images }));
    } else if (id === PLACE_CELL) {
      // The picker answers with separate parts of a place, so it gets a callback of its own.
      this.navigateWithHorizontal('AreaPickerPage', { title: '货源地', callback: this.areaCallback });
    } else if (id === QUANTITY_CELL) {
      // The current text goes along, so that reopening the row continues from the earlier answer.
      const input = { title: '吨数', placeholder: '请输入吨数', text: quantity, isNumc: true };
      this.navigateWithHorizontal('InputTextPage', { id, ...input, callback });
    } else {
      const input = { title: '询价内容', placeholder: USUAL_QUESTION, text: content, isText: true };
      this.navigateWithHorizontal('InputTextPage', { id, ...input, callback });
    }
  }

  /**
   * Two rows use this callback, so whatever is not the quantity is the content. A third text row
   * would need a branch here.
   */
  private readonly textInputViewCallback = (text: string, id: number): void => {
    if (id === QUANTITY_CELL) this.setState({ quantity: text });
    else this.setState({ content: text });
  };

  /**
   * Drops the first argument and gathers the rest as the parts of the place.
   */
  private readonly areaCallback = (_text: string, ...place: string[]): void => this.setState({ place });

  private hasPlace(): boolean {
    const { place } = this.state;
    // The length must be checked too, because every is true for an empty list. A place with three
    // parts passes, while one whose district is '' does not.
    return place.length === 3 && place.every(Boolean);
  }

  /**
   * Three answers are required. The question is not among them, since an empty one is replaced by
   * the usual wording. The parts of the place are joined without a space here, although the row
   * shows them with spaces, and the photos are joined by commas.
   */
  private readonly toPublish = (): void => {
    const { images, quantity, content, place, isAgree } = this.state;
    sendForm(
      this,
      'business/saveBaseInquiry.do',
      [
        [!images.length, '请上传货源图片'],
        [!quantity, '请填写货物吨数'],
        [!this.hasPlace(), '请选择货源地'],
      ],
      {
        content: content || USUAL_QUESTION,
        address: place.join(''),
        quantity,
        toCorpID: this.params.corpID,
        image: images.join(),
        sendAll: isAgree,
      },
    );
  };

  /**
   * Builds the box that offers to ask the other bases of the city. Its tick becomes sendAll in the
   * request.
   */
  private createCopyMark(): ReactNode {
    const { city, count } = this.params;
    // A count of 0 hides the box as well, as there would be nobody else to ask.
    if (!city || !count) return null;
    const { isAgree } = this.state;
    return (
      <ZVTouchableOpacity
        accessibilityRole="checkbox"
        aria-checked={isAgree}
        activeOpacity={0.7}
        style={styles.copy}
        onPress={() => this.setState({ isAgree: !isAgree })}
      >
        <CheckBox checked={isAgree} color={globals.__NAV_BAR_BG_COLOR__} />
        <Text style={styles.copyText}>{`同时向${city}其他${count}家基地询价`}</Text>
      </ZVTouchableOpacity>
    );
  }

  /**
   * An incomplete place is shown as empty, by the same test that the submit uses, so the row never
   * looks filled when the check would refuse it.
   */
  render(): ReactNode {
    const { images, quantity, content, place } = this.state;
    return (
      <FormPage
        screen={this}
        bar={{ title: '发图询价' }}
        isWide
        submitText="发布"
        onSubmit={this.toPublish}
        overlay={<MediaUploader ref={this.uploader} />}
      >
        <PhotosRow label="货源图片(必选)" photos={images} onPress={() => this.toAction(PHOTOS_CELL)} />
        <ValueRow
          label="货物吨数(必填)"
          value={quantity}
          placeholder="请输入吨数"
          onPress={() => this.toAction(QUANTITY_CELL)}
        />
        <ValueRow
          label="货源地(必选)"
          value={this.hasPlace() ? place.join(' ') : ''}
          onPress={() => this.toAction(PLACE_CELL)}
        />
        <ValueRow label="询价内容(非必填)" value={content} onPress={() => this.toAction(CONTENT_CELL)} />
        {this.createCopyMark()}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  copy: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 17 },
  copyText: { flex: 1, fontSize: 15, color: '#333333' },
});
