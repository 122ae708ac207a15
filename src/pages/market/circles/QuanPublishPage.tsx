/*
 * Collects the fields of a new post and sends them. The rows hold no input themselves: each opens
 * a page or a picker that returns a text, and `take` writes it into the state under the field's
 * name. The form stays empty and cannot be sent until the unit for the category has been loaded.
 * Publishing splits the state into the post and its photos, has them checked and turned into a
 * request body, and then announces the new post and leaves.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { chooseText } from '@/components/form/chooseText';
import { FormPage } from '@/components/form/FormPage';
import { sendForm } from '@/components/form/sendForm';
import { ValueRow } from '@/components/form/ValueRow';
import { MediaUploader } from '@/components/media/MediaUploader';
import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { getParams } from '@/services/links/navigation';
import type { PostType } from '@/services/market/quanPost';
import { textOf } from '@/services/values/texts';
import { afterTransitions } from '@/base/afterTransitions';
import { events, POST_PUBLISHED } from '@/base/events';
import type { ScreenProps } from '@/base/navigationTypes';

import { TYPE_NAMES } from './circleFilters';
import { PhotoRow } from './components/PhotoRow';
import { bodyOf, checksOf, EMPTY_POST, type NewPost, TRADE_TYPES, unitsWith } from './newPost';

/**
 * The fields of the post lie directly in the state, next to two entries that are not part of it;
 * publish has to separate them again.
 */
type State = NewPost & { photos: string[]; isReady: boolean };

/**
 * Passed to PhotoRow as the most photos that one offer may have.
 */
const PHOTO_LIMIT = 4;

/** The form for a new post in a category of a circle. */
export default class QuanPublishPage extends BasePage<ScreenProps, State> {
  private readonly params = getParams(this);
  /**
   * Anything but 'buy' counts as an offer, also a missing type, so the fields, the checks and the
   * request all work with one of two known values.
   */
  private readonly type: PostType = this.params.type === 'buy' ? 'buy' : 'sell';
  private readonly uploader = createRef<MediaUploader>();

  state: State = { ...EMPTY_POST, photos: [], isReady: false };

  /**
   * The reply is the unit that the category suggests. It is set together with isReady, so the unit
   * row already has its value when the fields first appear, and a late reply cannot overwrite a
   * choice of the user.
   */
  protected screenDidMount(): void {
    const { vid } = this.params;
    afterTransitions(() =>
      this.requests.load('business/addSell.do', { vid }, (unit) => this.setState({ unit: textOf(unit), isReady: true })),
    );
  }

  /**
   * The one place where an answer enters the form. The cast is needed because TypeScript widens a
   * computed key to any string and would not accept the object as part of the state.
   */
  private take(field: keyof NewPost, text: string): void {
    this.setState({ [field]: text } as Pick<State, keyof NewPost>);
  }

  /**
   * `kind` is spread first, so an option in it cannot replace the title, the text or the callback
   * set below it.
   */
  private write(field: keyof NewPost, title: string, placeholder: string, kind: object = {}): void {
    this.navigateWithHorizontal('InputTextPage', {
      ...kind,
      title,
      placeholder,
      id: field,
      text: this.state[field],
      // Bound to the field, so the input page needs no knowledge of the form's state.
      callback: (text: string) => this.take(field, text),
    });
  }

  /**
   * The picker answers with an index, which is turned back into the text here; for the second
   * entry, index 1 stores array[1].
   */
  private choose(field: 'unit' | 'tradeType', title: string, array: string[]): void {
    chooseText(this, { title, texts: array, chosen: this.state[field], take: (index) => this.take(field, array[index]) });
  }

  private readonly choosePlace = (): void =>
    this.navigateWithHorizontal('AreaPickerPage', {
      title: '所在地',
      callback: (text: string) => this.take('tradeAddress', text),
    });

  /**
   * Reads the state on the press, so the checks and the body are made from the same values.
   */
  private readonly publish = (): void => {
    // isReady is taken out under an unused name just to keep it from `post`, which is then left
    // with the fields of NewPost.
    const { photos, isReady: _, ...post } = this.state;
    const body = bodyOf(post, this.type, this.params.vid, photos);
    sendForm(this, 'business/saveSell.do', checksOf(post, this.type), body, {
      doneText: '发布成功',
      // Lets lists elsewhere learn of the new post, as this form has no link to the page that
      // shows them.
      done: () => events.emit(POST_PUBLISHED),
      // Back to where the publishing began: the posts of a circle, or the trade of a channel.
      leave: () => this.props.navigation.goBack(['QuanPublishPage', 'QuanPublishCategoryPage']),
    });
  };

  /**
   * The uploader is an overlay of the page and not part of the fields; PhotoRow reaches it through
   * the ref.
   */
  render(): ReactNode {
    return (
      <FormPage
        screen={this}
        bar={{ title: '我要发布' }}
        isWide
        submitText="发布"
        submitEnabled={this.state.isReady}
        onSubmit={this.publish}
        overlay={<MediaUploader ref={this.uploader} />}
      >
        {this.state.isReady && this.renderFields()}
      </FormPage>
    );
  }

  /**
   * Photos and price belong to offers, so a request has neither row. The tags need both names:
   * with only one of them the whole line is left out. Photo changes arrive as functions and are
   * applied to the latest list, so that two uploads finishing close together both stay.
   */
  private renderFields(): ReactNode {
    const { pName, vName } = this.params;
    return (
      <>
        {pName && vName && (
          <View style={styles.tags}>
            {[TYPE_NAMES[this.type], pName, vName].map((tag) => (
              <Text key={tag} style={styles.tag}>
                {tag}
              </Text>
            ))}
          </View>
        )}
        {this.type === 'sell' && (
          <PhotoRow
            photos={this.state.photos}
            limit={PHOTO_LIMIT}
            uploader={this.uploader}
            onChange={(change) => this.setState((last) => ({ photos: change(last.photos) }))}
          />
        )}
        {this.renderText('title', '标题', '请输入品牌型号等')}
        {this.renderText('content', '描述', '物品状况/亮点等', { isText: true })}
        {this.type === 'sell' && this.renderText('price', '单价', '请输入价格', { isNumc: true })}
        {this.renderText('quantity', '总量', '请输入数量', { isNumc: true })}
        {this.renderChoice('unit', '单位', '请选择单位', unitsWith(this.state.unit))}
        {this.renderChoice('tradeType', '交货方式', '请选择交货方式', [...TRADE_TYPES])}
        <ValueRow
          label="交货地"
          value={this.state.tradeAddress}
          placeholder="请选择交货地"
          onPress={this.choosePlace}
        />
      </>
    );
  }

  /**
   * The label serves as the title of the input page too, and the row shows whatever the state
   * holds for the field.
   */
  private renderText(field: keyof NewPost, label: string, placeholder: string, kind?: object): ReactNode {
    const write = () => this.write(field, label, placeholder, kind);
    return <ValueRow label={label} value={this.state[field]} placeholder={placeholder} onPress={write} />;
  }

  /**
   * Here the title does double duty: it is the placeholder of an empty row and the heading of the
   * picker.
   */
  private renderChoice(field: 'unit' | 'tradeType', label: string, title: string, texts: string[]): ReactNode {
    const choose = () => this.choose(field, title, texts);
    return <ValueRow label={label} value={this.state[field]} placeholder={title} onPress={choose} />;
  }
}

const styles = StyleSheet.create({
  tags: { padding: 15, flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tag: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 4,
    fontSize: 14,
    color: colors.softText,
  },
});
