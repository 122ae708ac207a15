/*
 * Shows one catalytic converter: pictures, total price, powder weight, the share of each metal, a
 * description and fixed notices. The id comes from the navigation parameters, and `load` puts the
 * product into the state, from which everything is drawn. Sums over the product come from the
 * helpers in `catalyst`. The page is already drawn while the product is still null, so each part
 * has to cope with that.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/carousel/Carousel';
import { CachedImage } from '@/components/images/CachedImage';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { HtmlBlock } from '@/components/web/HtmlBlock';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

import { type CatalystProduct, type CatalystSpecification, partsOf, roundedSum, sumOf } from './catalyst';

/**
 * Pairs of the key that the sums are looked up by and the label on the screen; their order is the
 * order of the columns.
 */
const METALS = [
  ['ba', '钯'],
  ['bo', '铂'],
  ['lao', '铑'],
] as const;

/**
 * Each text is also its own React key, so no two may be the same.
 */
const NOTICES = [
  '1.由于和车型，年份，批次，车况不同级测试样品选取等原因，可导致报价有一定误差，本平台报价仅提供参考，敬请知悉！',
  '2.三元催发化属于危废，请根据国家政策合法交易',
  '3.偷盗三元催化器是犯法行为，一经发现必须配合公安部门举报检举揭发',
];

/**
 * Styles for class names inside the description's HTML; markup without these classes is touched by
 * the list rules alone.
 */
const DESCRIPTION_STYLE = `
  .mod_convenient, .w252 { width: 100% }
  .margin10 { margin: 10px 0 }
  .cell_header { font-weight: bold }
  ul { margin: 0; padding: 0; list-style: none }
  li { height: 30px; line-height: 30px; border-bottom: 1px solid #E4E4E4 }`;

/**
 * Null until an answer has been accepted.
 */
type State = { product: CatalystProduct | null };

/** A catalytic converter with its price and the metals that make it up. */
export default class wayCatalysisPage extends BasePage<ScreenProps, State> {
  /**
   * The list passes either { data: { id } } or { id, type }, so the nested id is tried first and
   * the top-level one after it.
   */
  private readonly id = getParams(this).data?.id ?? getParams(this).id;

  state: State = { product: null };

  protected screenDidMount(): void {
    this.load();
  }

  protected userDidChange(shown: () => void): void {
    this.load(shown);
  }

  private load(shown?: () => void): void {
    // `shown` is passed to `setState` as its callback, so it runs after the new product has been
    // rendered.
    const show = (product: CatalystProduct) => this.setState({ product }, shown);
    this.requests.load('mia/getProductInfo.do', { id: this.id }, show, {
      // A name or a list of specifications is enough; an answer with neither isn't accepted as a
      // product.
      accepts: (product) => Boolean(product?.productName || product?.specificationList),
    });
  }

  private createPictures(): ReactNode {
    const pictures = listOf<{ url: string }>(this.state.product?.picture);
    // Without pictures the carousel is left out altogether, so its fixed height leaves no gap on
    // the page.
    if (!pictures.length) return null;
    // A single picture doesn't loop, as there is no other to turn to.
    return (
      <Carousel
        data={pictures}
        style={styles.pictures}
        loop={pictures.length > 1}
        autoPlay
        interval={4}
        renderPage={({ url }) => <CachedImage source={{ uri: url }} style={styles.picture} />}
      />
    );
  }

  private createMetals(): ReactNode {
    const { product } = this.state;
    // Only 'bo' with a sum of exactly 0 is shown as "暂无"; the other metals show their rounded sum
    // even then. The parts are split behind each plus sign, so "1.2+3.4+5" becomes "1.2+", "3.4+"
    // and "5", each in a text of its own that can wrap. An empty text gives no match, and nothing
    // is drawn below the value.
    return (
      <View style={styles.card}>
        <View style={styles.row}>
          <Text style={styles.head}>当前含量组成价</Text>
          <Text style={styles.grey}>参考价</Text>
        </View>
        <View style={styles.row}>
          {METALS.map(([metal, name]) => (
            <View key={metal} style={styles.metal}>
              <Text style={styles.grey}>{name}</Text>
              {metal === 'bo' && sumOf(product, metal) === 0 ? (
                <Text style={styles.none}>暂无</Text>
              ) : (
                <PriceText style={styles.value}>{roundedSum(product, metal)}</PriceText>
              )}
              <View style={styles.parts}>
                {/* A line can end after each plus sign. */}
                {partsOf(product, metal).match(/[^+]+\+?/g)?.map((part, at) => (
                  <PriceText key={at} style={styles.part}>
                    {part}
                  </PriceText>
                ))}
              </View>
            </View>
          ))}
        </View>
      </View>
    );
  }

  render(): ReactNode {
    const { product } = this.state;
    // An empty list while there is no product, so the line of specifications is blank at first.
    const pieces = listOf<CatalystSpecification>(product?.specificationList);
    // The specifications are joined without a separator, and a missing one adds nothing. If there
    // is no sum of weights, the unit stands alone instead of "undefinedkg".
    return (
      <ScreenFrame screen={this} bar={{ title: '产品详情' }} style={styles.page}>
        <ScrollView>
          {this.createPictures()}
          <View style={styles.card}>
            <Text style={styles.name}>{product?.productName}</Text>
            <Text numberOfLines={2} style={styles.grey}>
              {pieces.map(({ specification }) => specification ?? '').join('')}
            </Text>
            <PriceText style={styles.price}>{`￥${roundedSum(product, 'price')}`}</PriceText>
            <Text style={styles.note}>（ 三 元 催 化 价 格 包 含 多 个 表 示 一 个 三 元 有 多 截 ）</Text>
          </View>
          <View style={[styles.card, styles.row]}>
            <Text style={styles.head}>粉重</Text>
            <Text style={styles.head}>{`${sumOf(product, 'weight') ?? ''}kg`}</Text>
          </View>
          {this.createMetals()}
          <View style={styles.card}>
            <Text style={styles.head}>描述</Text>
            <View style={styles.description}>
              <HtmlBlock
                inert
                html={product?.description}
                navigation={this.props.navigation}
                fontSize={14}
                color="#545454"
                css={DESCRIPTION_STYLE}
              />
            </View>
          </View>
          <View style={styles.card}>
            <Text style={styles.head}>特别提示</Text>
            {NOTICES.map((text) => (
              <Text key={text} style={styles.notice}>
                {text}
              </Text>
            ))}
          </View>
        </ScrollView>
      </ScreenFrame>
    );
  }
}

/**
 * The pictures need a fixed height because each one fills its container by percentage. `parts`
 * wraps, which is what lets a long sum run over several lines within its metal's column.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#F4F4F4' },
  pictures: { height: 400, backgroundColor: 'white' },
  picture: { width: '100%', height: '100%' },
  card: { marginBottom: 10, padding: 15, backgroundColor: 'white' },
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  name: { fontSize: 17, fontWeight: '600', color: '#333333' },
  price: { marginTop: 8, fontSize: 22, fontWeight: '600', color: '#F5403E' },
  note: { marginTop: 4, fontSize: 11, color: '#999999' },
  head: { fontSize: 15, color: '#333333' },
  grey: { marginTop: 4, fontSize: 13, color: '#999999' },
  metal: { flex: 1, alignItems: 'center', marginTop: 10 },
  value: { marginTop: 6, fontSize: 18, color: '#333333' },
  none: { marginTop: 6, fontSize: 18, color: '#AAAAAA' },
  parts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginTop: 2 },
  part: { fontSize: 11, color: '#999999' },
  description: { width: 300, marginTop: 10 },
  notice: { marginTop: 8, fontSize: 13, lineHeight: 20, color: '#666666' },
});
