/*
 * Loads a company by its id and shows a card with its contact data above the list of its posts. A
 * tap on a post opens its details with this page's own parameters added, so that a flag such as
 * isFromDetail reaches them. One reply feeds both parts, and either may be missing without
 * affecting the other.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Icon } from '@/components/icons/Icon';
import { BizItemView } from '@/components/market/BizItemView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { callPhone } from '@/services/device/phone';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { postOf, type QuanPostRow } from '@/services/market/quanPost';
import { whiteBar } from '@/services/Utils';
import { textOf } from '@/services/values/texts';
import type { ScreenProps } from '@/base/navigationTypes';

import type { QuanShopInfo } from './shop';

/**
 * While this is null, the card is left out and the list is empty.
 */
type State = { shop: QuanShopInfo | null };

/** A company and what it offers in the circles. */
export default class QuanShopPage extends BasePage<ScreenProps, State> {
  private readonly params = getParams(this);

  state: State = { shop: null };

  /**
   * Requests the company once, on mounting; a reply that is not truthy is not accepted.
   */
  protected screenDidMount(): void {
    const { corpID } = this.params;
    this.requests.load<QuanShopInfo>('business/companyInfo.do', { corpID }, (shop) => this.setState({ shop }), { accepts: Boolean });
  }

  /** Lists of companies name kinds of their own for `type`, so each row tells what it is. */
  private readonly open = (row: QuanPostRow): void => {
    // The type from the route is tried first; if it yields no post, the row is read again without
    // it.
    const post = postOf(row, this.params.type) ?? postOf(row);
    // The order of the spreads matters: the post's own values replace those of the same name from
    // the route, while the rest, such as isFromDetail, is kept. A row that gives no post at all
    // ignores the tap.
    if (post) this.navigateWithHorizontal('QuanDetailPage', { ...this.params, ...post });
  };

  render(): ReactNode {
    const { shop } = this.state;
    // Works before the reply too, when `shop` is null, and then gives no rows to draw.
    const posts = listOf<QuanPostRow>(shop?.sell);
    return (
      <ScreenFrame screen={this} bar={{ title: '公司详情', ...whiteBar }} style={styles.page}>
        <ScrollView>
          {shop?.corp && <CompanyCard corp={shop.corp} />}
          <View style={styles.posts}>
            {posts.map((row, index) => (
              <View key={index}>
                {index > 0 && <View style={styles.separator} />}
                <BizItemView row={row} isSale={this.params.type === 'sell'} hasPicture isUncut onPress={this.open} />
              </View>
            ))}
          </View>
        </ScrollView>
      </ScreenFrame>
    );
  }
}

/**
 * Builds the card from label and value pairs, so a new line needs just one more entry. Every line
 * is drawn as a touchable, but those without a function are disabled.
 */
function CompanyCard({ corp }: { corp: NonNullable<QuanShopInfo['corp']> }) {
  // The labels must differ from each other, since they are the keys of the lines. With `as const`
  // each entry is a pair and not a loose array of texts.
  const lines = [
    ['公司名称', corp.corpName],
    ['联系方式', corp.sms],
    ['联系人', corp.name],
    ['主营产品', corp.products],
    ['公司地址', corp.address],
  ] as const;
  // The first line has no border above it; it is found by comparing with the first label, so this
  // still holds after a change of order.
  return (
    <View style={styles.card}>
      {lines.map(([label, value]) => {
        // The contact line is recognised by its label, so renaming it above without doing so here
        // would take away its icon and its call. It shows corp.sms, while the tap dials corp.tel.
        const canCall = label === '联系方式';
        return (
          <ZVTouchableOpacity
            key={label}
            accessibilityRole={canCall ? 'button' : undefined}
            disabled={!canCall}
            style={[styles.line, label !== lines[0][0] && styles.separated]}
            onPress={() => callPhone(corp.tel)}
          >
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.colon}>：</Text>
            <Text style={styles.value}>{textOf(value)}</Text>
            {canCall && <Icon name="phone" size={18} color={colors.done} />}
          </ZVTouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#F8F8F8' },
  card: {
    margin: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: 4,
    backgroundColor: colors.surface,
  },
  line: { paddingRight: 12, paddingVertical: 10, flexDirection: 'row', alignItems: 'center' },
  separated: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  label: { width: 90, fontSize: 16, textAlign: 'right', color: colors.softText },
  colon: { fontSize: 16, color: colors.softText },
  value: { flex: 1, fontSize: 16, color: colors.text },
  posts: { marginHorizontal: 10, marginBottom: 20, backgroundColor: colors.surface },
  separator: { height: StyleSheet.hairlineWidth, marginLeft: 20, backgroundColor: colors.line },
});
