/*
 * Shows one settlement statement as a bordered table: text rows first, then the total in figures
 * and in capital numerals, then photos of the transfer receipt and the weighing slip. The id from
 * the navigation parameters picks the statement, and getOrder puts the reply into state, from
 * which the table is drawn. Until a statement is there, only the frame and its title show. Text
 * and photo cells share the same row layout, so their borders join into one grid.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getParams } from '@/services/links/navigation';
import { isObject } from '@/services/values/checks';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { DX } from './DX';
import { getUrls, type SettlementStatement, type StatementRow, statementRows } from './statement';

type State = { statement: SettlementStatement | null };

/** One statement: what was delivered, what was deducted, and what it comes to. */
export default class ScrapTradingDetailPage extends BasePage<ScreenProps, State> {
  state: State = { statement: null };

  private readonly id: number | string = getParams(this).id;

  protected screenDidMount(): void {
    afterTransitions(() => this.getOrder());
  }

  /** Statements are for the driver alone. */
  protected userDidChange(shown: () => void): void {
    // The old statement goes before the new request starts, so another user does not see it while
    // waiting or when the request fails. For the same user it stays on screen until the reply
    // replaces it.
    if (!this.userWatch.isForSameUser()) this.setState({ statement: null });
    this.getOrder(shown);
  }

  private getOrder(shown?: () => void): void {
    // The first load waits for the screen transition, and the page may have been closed by then.
    if (this.requests.isClosed) return;
    this.requests.load<SettlementStatement>(
      'corp/getOrder.do',
      { id: this.id },
      (statement) => this.setState({ statement }, shown),
      { accepts: isObject },
    );
  }

  /**
   * The first line is drawn even when its value is empty, so the row keeps its place. The second
   * appears only if it is neither null nor an empty string; a 0 would still show.
   */
  private createCellView({ label, value, second }: StatementRow): ReactNode {
    return (
      <Row key={label} label={label}>
        {[value, second].map(
          (text, line) =>
            (line === 0 || (text != null && text !== '')) && (
              <PriceText key={line} fixedSize style={styles.text}>
                {text}
              </PriceText>
            ),
        )}
      </Row>
    );
  }

  private createImageCell(label: string, images: string[]): ReactNode {
    // Leaves room for two photos side by side. On a width of 390 the side is 135: margins of 20,
    // the label of 80 and padding of 10 leave 280 for the cell, and two photos with their gap of 5
    // need 275. A smaller deduction than 120 could push the second photo onto a line of its own.
    const side = (globals.__ScreenWidth__ - 120) / 2;
    // The gallery gets the photos of this one cell, so index counts within the cell and not across
    // both photo rows.
    const open = (index: number) =>
      this.navigateWithoutAnimation('ImageGalleryPage', { showPageMark: true, index, images, callback: () => {} });
    return (
      <Row label={label}>
        <View style={styles.photos}>
          {images.map((uri, index) => (
            <ZVTouchableOpacity
              key={index}
              accessibilityRole="imagebutton"
              accessibilityLabel={`${label}${index + 1}`}
              onPress={() => open(index)}
            >
              <CachedImage source={{ uri }} style={[styles.photo, { width: side, height: side }]} />
            </ZVTouchableOpacity>
          ))}
        </View>
      </Row>
    );
  }

  render(): ReactNode {
    const { statement } = this.state;
    // Without a statement or its json the three values are undefined instead of an error. The
    // amount then shows as a bare ¥ and DX answers 数据非法. An amount of 1200.5 shows as ¥1200.5 and
    // 壹千贰百元伍角.
    const { paymentAmount, remittance, weighing } = statement?.json ?? {};
    return (
      <ScreenFrame screen={this} bar={{ title: '结算单详情' }}>
        {statement && (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.table}>
            {statementRows(statement).map((row) => this.createCellView(row))}
            {this.createCellView({ label: '结算总金额', value: `¥${paymentAmount ?? ''}` })}
            {this.createCellView({ label: '大写金额', value: DX(paymentAmount) })}
            {this.createImageCell('转账回执单', getUrls(remittance))}
            {this.createImageCell('过磅单', getUrls(weighing))}
          </ScrollView>
        )}
      </ScreenFrame>
    );
  }
}

/**
 * The label column has a fixed width and the value takes the rest; minWidth 0 there lets long
 * content shrink into the cell.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.label}>
      <Text fixedSize style={styles.text}>
        {label}
      </Text>
    </View>
    <View style={styles.value}>{children}</View>
  </View>
);

/**
 * Styles spread this first and then set two sides of their own. The table draws the top and left
 * edges and each cell its right and bottom, so neighbouring cells share one thin line instead of
 * doubling it.
 */
const BORDER = { borderColor: '#C9C9C9', borderWidth: 0 };

const styles = StyleSheet.create({
  table: { margin: 10, ...BORDER, borderTopWidth: StyleSheet.hairlineWidth, borderLeftWidth: StyleSheet.hairlineWidth },
  row: { flexDirection: 'row' },
  label: {
    width: 80,
    paddingHorizontal: 4,
    paddingVertical: 8,
    justifyContent: 'center',
    ...BORDER,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    backgroundColor: '#F7F7F7',
  },
  value: {
    flex: 1,
    minWidth: 0,
    minHeight: 36,
    paddingHorizontal: 5,
    paddingVertical: 8,
    gap: 4,
    justifyContent: 'center',
    ...BORDER,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  text: { fontSize: 14, lineHeight: 20, color: '#333333' },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
  photo: { borderWidth: StyleSheet.hairlineWidth, borderColor: '#C9C9C9' },
});
