import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { PhotoPager } from '@/components/images/PhotoPager';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import type { SalesNote, SalesNoteDetail } from '@/services/market/salesNote';
import { whenAllowed } from '@/services/account/whenAllowed';
import { getParams } from '@/services/links/navigation';
import { toShare } from '@/services/sharing/share';
import { settings } from '@/settings';
import { afterTransitions } from '@/base/afterTransitions';
import type { ScreenProps } from '@/base/navigationTypes';

import { SalesNoteText } from './SalesNoteText';

type State = { data: SalesNoteDetail | null };

/** One offer of alloy scrap. */
export default class SteelAlloyGoodsDetailPage extends BasePage<ScreenProps, State> {
  state: State = { data: null };

  private readonly id: number | string = getParams(this).id;
  /** Whether the user may call the seller; null when the server could not tell. */
  private isCall: Promise<boolean | null> = Promise.resolve(null);

  protected screenDidMount(): void {
    this.isCall = this.getIsCall();
    afterTransitions(() => this.queryDetailData());
  }

  /** A membership brings the right to call, and the number. */
  protected userDidChange(shown: () => void): void {
    this.isCall = this.getIsCall();
    this.queryDetailData(shown);
  }

  private getIsCall(): Promise<boolean | null> {
    return new Promise((resolve) =>
      this.requests.send(
        'business/saveSalesNoteCorpSMSHits.do',
        { id: this.id },
        (allowed) => resolve(allowed === true),
        { background: true, hidesLostConnection: true, failed: () => resolve(null) },
      ),
    );
  }

  private queryDetailData(shown?: () => void): void {
    if (this.requests.isClosed) return;
    this.requests.load<SalesNoteDetail>(
      'business/getSalesNoteDetail.do',
      { id: this.id },
      (data) => this.setState({ data }, shown),
      { accepts: (reply) => Boolean(reply?.salesNote) },
    );
  }

  private share({ note, firstPhoto }: SalesNote): void {
    const page = `${settings.dataHost}/data/hjfg/share.do?id=${this.id}`;
    toShare(null, note, note, page, firstPhoto, this.getUser()?.corpID);
  }

  /** The answer about the right to call may still be on its way, or has to be asked for again. */
  private async getPhone({ sms }: SalesNote): Promise<void> {
    if (!sms) {
      AlertUtils.alertWithTitle('未填写联系方式', '', [{ text: '确定' }]);
      return;
    }
    let allowed = await this.requests.during(this.isCall);
    if (allowed === null) {
      this.isCall = this.getIsCall();
      allowed = await this.requests.during(this.isCall);
    }
    if (allowed === null || this.requests.isClosed) return;
    const offer = { reason: 'membersOnly', accept: '立即购买', decline: '下次再说' } as const;
    whenAllowed({ right: allowed, offer }, () => AuctionUtils.callWithWarning(sms));
  }

  render(): ReactNode {
    const note = this.state.data?.salesNote;
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: '详情', barBGColor: 'white', showBarBorderBottomLine: true, barBorderBottomColor: '#CCC' }}
      >
        <ScrollView style={styles.content}>
          <PhotoPager pics={note?.pics} />
          {note && <SalesNoteText note={note} />}
        </ScrollView>
        <View style={styles.bottom}>
          <ZVTouchableOpacity
            accessibilityRole="button"
            style={styles.share}
            onPress={() => note && this.share(note)}
          >
            <Icon name="share" size={20} color="#454545" />
            <Text style={styles.shareText}>分享</Text>
          </ZVTouchableOpacity>
          <ZVTouchableOpacity
            accessibilityRole="button"
            style={styles.call}
            onPress={() => note && this.getPhone(note)}
          >
            <Text fixedSize style={styles.callText}>
              拨打联系电话
            </Text>
          </ZVTouchableOpacity>
        </View>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  bottom: {
    height: 60,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#EFEFEF',
  },
  share: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
  shareText: { fontSize: 15, color: '#454545' },
  call: {
    flex: 1,
    margin: 10,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#3B75F1',
  },
  callText: { fontSize: 18, color: 'white' },
});
