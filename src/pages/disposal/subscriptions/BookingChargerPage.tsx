import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/icons/IconButton';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { ReloadFlag } from '@/services/state/ReloadFlag';
import { __SYS_NOTIFICATION_SUBSCRIBE__, events } from '@/base/events';

import type { SubscriptionRow } from './subscription';

/** The user's subscriptions to listings: to add, change and delete. */
export default class BookingChargerPage extends BasePage {
  private readonly list = createRef<ListHandle<SubscriptionRow>>();
  private readonly changed = new ReloadFlag('auctionSubscribeDidUpdateData');
  private readonly fetch = this.requests.pagesOfOwnSize('disposalNew/getSubs.do');

  protected componentDidFocus(): void {
    if (this.changed.take()) this.list.current?.refresh();
  }

  private toAddSubscribePage(row?: SubscriptionRow): void {
    this.navigateWithHorizontal('AddSubscribePages', row);
  }

  private toDelete({ id, title }: SubscriptionRow): void {
    const remove = () =>
      this.requests.send<string>('disposalNew/delSub.do', { id }, (text) => {
        events.emit(__SYS_NOTIFICATION_SUBSCRIBE__);
        this.list.current?.refresh();
        ToastUtils.show(text);
      });
    AlertUtils.alertWithMsg(`是否删除『${title}』订阅项`, '删除', remove, '取消');
  }

  private readonly renderRow = (row: SubscriptionRow): ReactNode =>
    Boolean(row.id) && (
      <View testID="subscription" style={styles.card}>
        <Text style={styles.title}>{row.title}</Text>
        <View style={styles.buttons}>
          <ZVTouchableOpacity
            accessibilityRole="button"
            hitSlop={6}
            style={styles.button}
            onPress={() => this.toAddSubscribePage(row)}
          >
            <Text style={styles.buttonText}>查看</Text>
          </ZVTouchableOpacity>
          <IconButton
            label="删除"
            name="trash"
            size={15}
            color="white"
            hitSlop={6}
            style={[styles.button, styles.remove]}
            onPress={() => this.toDelete(row)}
          />
        </View>
      </View>
    );

  render(): ReactNode {
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title: '订阅管理器',
          barBGColor: GROUND,
          rightItemTitle: '添加',
          rightItemFunc: () => this.toAddSubscribePage(),
        }}
        style={styles.page}
      >
        <ListView<SubscriptionRow> ref={this.list} hideLoadMoreView onFetch={this.fetch} renderItem={this.renderRow} />
      </ScreenFrame>
    );
  }
}

const GROUND = '#EFEFEF';

const styles = StyleSheet.create({
  page: { backgroundColor: GROUND },
  card: { marginTop: 10, marginHorizontal: 10, padding: 14, gap: 12, borderRadius: 8, backgroundColor: 'white' },
  title: { fontSize: 16, color: '#333333' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
  button: {
    minWidth: 62,
    minHeight: 30,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 15,
    backgroundColor: '#3675FC',
  },
  remove: { backgroundColor: '#fe3418' },
  buttonText: { fontSize: 14, color: 'white' },
});
