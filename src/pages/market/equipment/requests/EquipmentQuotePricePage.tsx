/*
 * Shows a purchase request with its facts and the suppliers' quotes, and lets the user send a
 * quote of their own. The detail is loaded once the screen has mounted, and the content is drawn
 * as soon as a salesNote is in the state. The button at the bottom opens a box with the price
 * input, which reports back through submitQuotePrice or hideOverlayView. A submitted price is kept
 * in unsent until the server has taken it, so that it can be offered again after a failure.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { ModalBox } from '@/components/dialogs/ModalBox';
import { LineView } from '@/components/lines/LineView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { NameValueView } from '@/components/text/NameValueView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { whenAllowed } from '@/services/account/whenAllowed';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { isIphoneX } from '@/services/device/device';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { propertiesOf } from '@/services/values/properties';
import { objToArrByKeName } from '@/services/values/records';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import type { EquipmentDemandDetail, EquipmentQuote } from '../equipment';
import { QuotePriceInputView } from './QuotePriceInputView';
import { QuoteRow } from './QuoteRow';

/**
 * The facts appear in this order, ahead of the properties of the sales note.
 */
const FIELDS = [
  { key: 'corpName', name: '姓名' },
  { key: 'note', name: '需求' },
  { key: 'status', name: '状态' },
  { key: 'transport', name: '提货方式' },
  { key: 'province+city', name: '所在地' },
];

/**
 * The loaded detail lies flat beside isQuoting, so a load and the box can each set their own part
 * without touching the other.
 */
type State = EquipmentDemandDetail & { isQuoting: boolean };

/** What someone wants to buy, and what suppliers ask for it. */
export default class EquipmentQuotePricePage extends BasePage<ScreenProps, State> {
  state: State = { isQuoting: false };

  private readonly id: number = getParams(this).id;
  /**
   * Set when a price is submitted, and emptied when it has been sent or the box is dismissed. It
   * lives outside of the state because changing it needn't draw anything by itself; the render
   * that opens the box passes it on.
   */
  private unsent = '';

  protected screenDidMount(): void {
    this.requestData();
  }

  /**
   * A reply without a salesNote isn't accepted, as there would be nothing to draw. The list of
   * quotes may be missing.
   */
  private requestData(): void {
    this.requests.load<EquipmentDemandDetail>(
      'index/getSalesNoteDetail.do',
      { id: this.id },
      ({ salesNote, list }) => this.setState({ salesNote, list }),
      { accepts: (reply) => Boolean(reply?.salesNote) },
    );
  }

  private readonly toQuotePrice = (): void => this.setState({ isQuoting: true });

  /**
   * Dismissing the box also drops a price left over from a failed attempt, so the next opening
   * starts empty.
   */
  private readonly hideOverlayView = (): void => {
    this.unsent = '';
    this.setState({ isQuoting: false });
  };

  private readonly submitQuotePrice = (price: string): void => {
    // An empty price ends here with a hint, and the box stays open.
    if (!price) {
      ToastUtils.show('请先填写您的报价！');
      return;
    }
    // The price has to be kept before the box closes and the request starts. If '5000' fails to go
    // out, unsent still holds '5000', and an input mounted later starts with it.
    this.unsent = price;
    this.setState({ isQuoting: false });
    whenAllowed({ needsLogin: true }, () =>
      this.requests.submit('index/saveSalesNoteUnauditedLink.do', { id: this.id, price }, () => {
        // Reached only once the request has succeeded; emptying it any earlier would lose the
        // price on a failure.
        this.unsent = '';
        ToastUtils.show('报价成功');
      }),
    );
  };

  private renderContent({ salesNote, list }: EquipmentDemandDetail): ReactNode {
    // Anything but an array from objToArrByKeName counts as no facts, since spreading it could
    // throw. The rows are keyed by position, because nothing here keeps a fact and a property from
    // having the same name.
    const known = objToArrByKeName(salesNote, FIELDS);
    const facts = [...(Array.isArray(known) ? known : []), ...propertiesOf(salesNote?.propertyStrValues)];
    // listOf yields the quotes to draw; when there are none, a text takes their place.
    const quotes = listOf<EquipmentQuote>(list);
    return (
      <ScrollView style={styles.content}>
        <View style={styles.facts}>
          {facts.map(({ name, value }, index) => (
            <NameValueView key={index} name={name} value={value} />
          ))}
        </View>
        <LineView height={10} color={colors.page} />
        <View style={styles.head}>
          <Text fixedSize style={styles.heading}>
            商家报价
          </Text>
        </View>
        {quotes.map((quote, index) => (
          <QuoteRow key={index} {...quote} />
        ))}
        {!quotes.length && (
          <View style={styles.empty}>
            <Text fixedSize style={styles.emptyText}>
              暂时没有报价～～
            </Text>
          </View>
        )}
      </ScrollView>
    );
  }

  /** Stands outside of what a load covers, so that one can quote at once. */
  private renderBottom(): ReactNode {
    // The button is 70 high where isIphoneX says so and 50 elsewhere; on Android that check isn't
    // even made. The back key closes the box through hideOverlayView, so it discards the price
    // just as the cancel button does.
    return (
      <>
        <ZVTouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.8}
          style={[styles.quote, { height: !globals.__IS_ANDROID__ && isIphoneX() ? 70 : 50 }]}
          onPress={this.toQuotePrice}
        >
          <Text fixedSize style={styles.quoteText}>
            我要报价
          </Text>
        </ZVTouchableOpacity>
        <ModalBox
          open={this.state.isQuoting}
          position="center"
          closedBy={['backKey']}
          backdropOpacity={0.3}
          width={globals.__ScreenWidth__ - 40}
          onClose={this.hideOverlayView}
        >
          <QuotePriceInputView
            unsent={this.unsent}
            submitQuotePrice={this.submitQuotePrice}
            hideOverlayView={this.hideOverlayView}
          />
        </ModalBox>
      </>
    );
  }

  /**
   * The bottom goes in as the overlay and is drawn with or without a salesNote, whereas the
   * content waits for one.
   */
  render(): ReactNode {
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: '设备采购详情', barBGColor: 'white', showBarBorderBottomLine: true }}
        overlay={this.renderBottom()}
      >
        {this.state.salesNote && this.renderContent(this.state)}
      </ScreenFrame>
    );
  }
}

/**
 * The quotes' heading has rounded upper corners, through which the grey of the content shows.
 */
const styles = StyleSheet.create({
  content: { flex: 1, backgroundColor: '#F5F5F5' },
  facts: { paddingVertical: 10, backgroundColor: 'white' },
  head: {
    height: 50,
    marginBottom: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: 'white',
  },
  heading: { fontSize: 16, color: 'black' },
  empty: { height: 200, alignItems: 'center', justifyContent: 'center' },
  emptyText: { fontSize: 14, color: colors.faintText },
  quote: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.accent },
  quoteText: { fontSize: 18, color: 'white' },
});
