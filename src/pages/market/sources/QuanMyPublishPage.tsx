/*
 * Lists the user's own offers as cards and lets them be opened, published anew or taken down.
 * QueryList does the loading, with the user's corpID sent along, and calls renderRow for each
 * offer. Taking one down asks first, then sends the request, and on success moves the list to the
 * top and refreshes it through the ref. The page itself holds no state, so the rows change only
 * through the list or a forced render.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import noData from '@imgs/no_data2.png';
import { colors } from '@/components/colors';
import { EmptyPicture } from '@/components/list/EmptyPicture';
import type { ListHandle } from '@/components/list/ListView';
import { QueryList } from '@/components/list/QueryList';
import { PhotoStrip } from '@/components/market/PhotoStrip';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import type { GoodsSourcePost } from '@/services/market/goodsSource';
import { __SYS_WIDTH_UPDATE__, __VERARODA_MODULES_RELOAD_PAGE__, events } from '@/base/events';
import { globals } from '@/base/globals';

/** A newly published offer. */
const RELOADING = [__VERARODA_MODULES_RELOAD_PAGE__];

/** The goods that the user offers: to look at, to publish once more and to take down. */
export default class QuanMyPublishPage extends BasePage {
  /**
   * Lets takeDown reach the list; it is null while the list isn't mounted, hence the optional
   * calls.
   */
  private readonly list = createRef<ListHandle<GoodsSourcePost>>();

  protected screenDidMount(): void {
    // The height of the photos comes from globals.__ScreenWidth__, which isn't state. A change of
    // the width therefore has to force a render.
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.forceUpdate()));
  }

  /**
   * Only the id is needed from the row. The row isn't removed locally; it goes when the refreshed
   * list comes back without it.
   */
  private takeDown({ id }: GoodsSourcePost): void {
    // Only defined here and handed to the question below, so opening the question sends nothing
    // yet.
    const send = () =>
      this.requests.send('goodsSource/delSource.do', { id }, () => {
        this.list.current?.scrollToTop();
        this.list.current?.refresh();
      });
    AlertUtils.alertWithMsg('是否下架', '确认', send, '取消');
  }

  /**
   * An arrow function in a field, so that it keeps its this when the list calls it and stays the
   * same function across renders.
   */
  private readonly renderRow = (row: GoodsSourcePost): ReactNode => {
    // Missing hits count as 0 and a missing time leaves an empty text. The photo strip is a fifth
    // of the screen's width less 60: 375 gives 63.
    const { id, content, quantity, unit, photo, hits, updateTime, tradeAddress } = row;
    return (
      <ZVTouchableOpacity
        testID="own-source"
        activeOpacity={0.9}
        style={styles.card}
        onPress={() => this.navigateWithHorizontal('ResourceDetailPage', { id })}
      >
        <Text lines={1} style={styles.content}>
          {content}
        </Text>
        <Text style={styles.quantity}>
          {quantity}
          <Text style={styles.unit}>{unit}</Text>
        </Text>
        <PhotoStrip photo={photo} height={(globals.__ScreenWidth__ - 60) / 5} />
        <View style={styles.facts}>
          <Text style={styles.small}>{`${hits ?? 0}预览      ${updateTime ?? ''}`}</Text>
          <Text style={styles.small}>{tradeAddress}</Text>
        </View>
        <View style={styles.buttons}>
          <CardButton
            text="新 发"
            color={colors.accent}
            onPress={() => this.navigateWithHorizontal('QuanNewPublishPage', { id, isFromResource: true })}
          />
          <CardButton text="下架货源" color={colors.faintText} onPress={() => this.takeDown(row)} />
        </View>
      </ZVTouchableOpacity>
    );
  };

  render(): ReactNode {
    // surroundings is a function, so the user is looked up when the list calls it; without a user
    // corpID is undefined. RELOADING stands outside of the class, so the list gets the same array
    // at each render.
    return (
      <ScreenFrame screen={this} bar={{ title: '我的货源' }} style={styles.page}>
        <QueryList<GoodsSourcePost>
          ref={this.list}
          action="goodsSource/mySourceData.do"
          surroundings={() => ({ corpID: this.getUser()?.corpID })}
          reloadsOn={RELOADING}
          separatorMarginLeft={10}
          separatorMarginRight={20}
          emptyView={(height) => <EmptyPicture source={noData} height={height} text="暂无数据" />}
          renderItem={this.renderRow}
        />
      </ScreenFrame>
    );
  }
}

type ButtonProps = { text: string; color: string; onPress(): void };

/**
 * Sits inside the touchable card. The innermost touchable takes the press, so a button doesn't
 * open the offer's detail as well.
 */
const CardButton = ({ text, color, onPress }: ButtonProps) => (
  <ZVTouchableOpacity accessibilityRole="button" style={[styles.button, { borderColor: color }]} onPress={onPress}>
    <Text style={[styles.buttonText, { color }]}>{text}</Text>
  </ZVTouchableOpacity>
);

/**
 * The facts may wrap, so a long address moves below the views and the time instead of squeezing
 * them.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.page },
  card: { margin: 10, padding: 10, borderRadius: 10, backgroundColor: colors.surface },
  content: { fontSize: 16, fontWeight: 'bold', color: colors.text },
  quantity: { marginTop: 6, fontSize: 20, fontWeight: 'bold', color: colors.price },
  unit: { fontSize: 12 },
  facts: { marginTop: 4, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10 },
  small: { fontSize: 12, lineHeight: 18, color: colors.faintText },
  buttons: {
    marginTop: 8,
    paddingTop: 10,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  button: { minWidth: 84, minHeight: 30, paddingHorizontal: 8, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 15 },
  buttonText: { fontSize: 14 },
});
