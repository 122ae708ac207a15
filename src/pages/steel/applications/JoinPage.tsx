/*
 * Shows a form for joining a directory and sends it to the server. The typed texts and the lists
 * of photos live in the state: bind ties a text field to its key there, and the photo grids change
 * their lists through the shared uploader. On submit, toPublish pairs its checks with messages and
 * hands them to sendForm together with the fields to send.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CountedTextBox } from '@/components/form/CountedTextBox';
import { DigitsField, FormField } from '@/components/form/FormField';
import { FormPage } from '@/components/form/FormPage';
import { PhotoGrid } from '@/components/media/PhotoGrid';
import { MediaUploader } from '@/components/media/MediaUploader';
import { MultiLineTextInput } from '@/components/text/MultiLineTextInput';
import { Text } from '@/components/text/Text';
import { isMobileNumber } from '@/services/values/checks';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

import { sendForm } from '@/components/form/sendForm';
import { BasePage } from '@/components/screen/BasePage';

/**
 * The keys serve three ends: they name the state, tell bind which value to use, and are sent to
 * the server as field names. Renaming one changes the request.
 */
type Texts = {
  introduction: string;
  corpName: string;
  buy: string;
  sell: string;
  address: string;
  sms: string;
};
/**
 * Photos are kept apart from the texts, because bind and createLine work on strings.
 */
type State = Texts & { licenseImages: string[]; images: string[] };

/**
 * The limits are used both by the grids and by the counts in their labels, so one photo of eight
 * reads 1/8.
 */
const LICENSE_LIMIT = 1;
const PHOTO_LIMIT = 8;

/** The application of a base to be listed in a directory. */
export default class JoinPage extends BasePage<ScreenProps, State> {
  /** The directory. */
  private readonly params: { id?: number | string; pid?: number | string } = getParams(this);
  /**
   * Filled once the overlay of the form is mounted; both photo grids share this one uploader.
   */
  private readonly uploader = createRef<MediaUploader>();

  state: State = {
    introduction: '',
    corpName: '',
    buy: '',
    sell: '',
    address: '',
    sms: '',
    licenseImages: [],
    images: [],
  };

  /**
   * An arrow function, so that it keeps its this when the form calls it as onSubmit. Each check is
   * a condition that is true when an answer is missing or wrong, with the message for it. The
   * number is checked for being empty before it is checked for its form, so the two cases have
   * their own messages. The selling field has no check, as its label calls it optional.
   */
  private readonly toPublish = (): void => {
    // Taking the two lists out leaves only strings in texts, which can then be spread into the
    // request. The lists go in another shape: the licence as its first entry, the photos joined by
    // commas, so ['a', 'b'] is sent as "a,b".
    const { licenseImages, images, ...texts } = this.state;
    const { id, pid } = this.params;
    sendForm(
      this,
      'business/saveApply.do',
      [
        [!texts.introduction, '请填写基地描述'],
        [!texts.corpName, '基地名称不能为空'],
        [!licenseImages.length, '请上传您的营业执照'],
        [!images.length, '请上传您的场地图片'],
        [!texts.buy, '采购料型不能为空'],
        [!texts.address, '请填写您基地详细的地址'],
        [!texts.sms, '请填写您的联系方式'],
        [!isMobileNumber(texts.sms), '请输入正确的手机号码'],
      ],
      { ...texts, id, pId: pid, license: licenseImages[0], images: images.join() },
    );
  };

  /** What a field shows and how it keeps what is typed. */
  private bind(field: keyof Texts) {
    return {
      value: this.state[field],
      // TypeScript widens a computed key to any string, hence the cast; setState merges, so the
      // other fields keep their values.
      onChangeText: (text: string) => this.setState({ [field]: text } as Pick<State, keyof Texts>),
    };
  }

  /**
   * Builds a one-line field with a counter behind it. The same maxLength limits the input and
   * stands in the counter, so five letters of twenty read 5/20.
   */
  private createLine(field: keyof Texts, maxLength: number, placeholder: string): ReactNode {
    return (
      <FormField {...this.bind(field)} maxLength={maxLength} placeholder={placeholder}>
        <Text style={styles.count}>{`${this.state[field].length}/${maxLength}`}</Text>
      </FormField>
    );
  }

  render(): ReactNode {
    // These copies serve for display. The grids hand over a function from the old list to the new
    // one, and it is applied to the last state inside setState, so that changes in quick
    // succession build on each other instead of on the list of this render.
    const { licenseImages, images } = this.state;
    return (
      <FormPage
        screen={this}
        bar={{ title: '申请加入' }}
        isWide
        submitText="确认提交"
        onSubmit={this.toPublish}
        overlay={<MediaUploader ref={this.uploader} />}
      >
        <Section label="基地描述：">
          <CountedTextBox
            {...this.bind('introduction')}
            maxLength={150}
            placeholder="请简单介绍贵基地的情况，譬如占地面积、月加工量等"
          />
        </Section>
        <Section label="基地名称：">{this.createLine('corpName', 20, '请填写基地名称')}</Section>
        <Section label={`营业执照 (${licenseImages.length}/${LICENSE_LIMIT})`}>
          <PhotoGrid
            photos={licenseImages}
            limit={LICENSE_LIMIT}
            uploader={this.uploader}
            onChange={(change) => this.setState((last) => ({ licenseImages: change(last.licenseImages) }))}
          />
        </Section>
        <Section label={`场地图片 (${images.length}/${PHOTO_LIMIT})`}>
          <PhotoGrid
            photos={images}
            limit={PHOTO_LIMIT}
            uploader={this.uploader}
            onChange={(change) => this.setState((last) => ({ images: change(last.images) }))}
          />
        </Section>
        <Section label="采购料型：">{this.createLine('buy', 60, '请填写采购料型')}</Section>
        <Section label="销售料型（选填）：">{this.createLine('sell', 60, '请填写销售料型')}</Section>
        <Section label="详细地址：">
          <MultiLineTextInput
            {...this.bind('address')}
            placeholder="请填写详细地址"
            placeholderTextColor="#A3A8B3"
            style={styles.address}
          />
        </Section>
        <Section label="联系方式：">
          <DigitsField isPhone {...this.bind('sms')} placeholder="请填写联系方式" />
        </Section>
      </FormPage>
    );
  }
}

/**
 * Gives each part of the form the same label and spacing.
 */
function Section({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text style={styles.label}>{label}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 16, paddingHorizontal: 10 },
  label: { fontSize: 16, fontWeight: '600', color: '#333333' },
  count: { marginLeft: 8, fontSize: 13, color: '#A3A8B3' },
  address: {
    height: 80,
    marginTop: 14,
    paddingVertical: 12,
    paddingHorizontal: 18,
    fontSize: 16,
    color: '#202020',
    textAlignVertical: 'top',
    borderRadius: 12,
    backgroundColor: '#F4F6FA',
    outlineWidth: 0,
  },
});
