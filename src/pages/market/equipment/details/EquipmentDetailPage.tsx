import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { IconButton } from '@/components/icons/IconButton';
import { PhotoPager } from '@/components/images/PhotoPager';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { FittedText } from '@/components/text/FittedText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { isIphoneX } from '@/services/device/device';
import { askToCall } from '@/services/device/phone';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { openURL, toDownloadPelkoApp } from '@/services/sharing/handOffs';
import { settings } from '@/settings';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import type { EquipmentSalesNote, EquipmentSellGroupDetail } from '../equipment';
import { SalesNoteRow } from './SalesNoteRow';

const ACTION = 'business/querySellGroupDetail.do';

type State = { data: EquipmentSellGroupDetail | null };

/** The sibling app sells what is shown here. */
function offerPelko(): void {
  const open = () => void openURL(settings.pelkoShortLink, () => toDownloadPelkoApp());
  AlertUtils.alertWithMsg('是否需要打开佩可再生App?', '确定', open, '取消');
}

/** What a maker offers of one machine in one size. */
export default class EquipmentDetailPage extends BasePage<ScreenProps, State> {
  state: State = { data: null };

  protected screenDidMount(): void {
    this.requests.load<EquipmentSellGroupDetail>(
      ACTION,
      { groupID: getParams(this).id },
      (data) => this.setState({ data }),
      { accepts: (reply) => Boolean(reply) && typeof reply === 'object' },
    );
  }

  /** The server decides anew whether the maker can be called. */
  private readonly contact = (): void => {
    const { data } = this.state;
    if (!data) return;
    const decide = (result: unknown) => {
      if (result === null || result === undefined) return;
      if (result) askToCall('确定拨打此电话吗?', data.sms, '确定');
      else offerPelko();
    };
    this.requests.load(ACTION, { groupID: data.groupID }, decide, {
      slot: 'contact',
      keepsContent: true,
      failed: tellConnectionLost,
    });
  };

  private renderFacts(data: EquipmentSellGroupDetail): ReactNode {
    const facts = [`价格区间：${data.priceRange ?? ''}`, `产量：${data.yield ?? ''}`, `描述：${data.description ?? ''}`];
    return (
      <View style={styles.facts}>
        <Text style={styles.title}>{[data.corpName, data.productValue, data.productName].join('')}</Text>
        {facts.map((fact) => (
          <Text key={fact} style={styles.fact}>
            {fact}
          </Text>
        ))}
      </View>
    );
  }

  render(): ReactNode {
    const { data } = this.state;
    const color = globals.__NAV_BAR_BG_COLOR__;
    return (
      <ScreenFrame screen={this} bar={{ title: '详情' }}>
        <ScrollView style={styles.content}>
          {data && (
            <>
              <PhotoPager pics={data.pics} />
              {this.renderFacts(data)}
              {listOf<EquipmentSalesNote>(data.salesNotes).map((note, index) => (
                <SalesNoteRow key={index} {...note} onPress={offerPelko} />
              ))}
            </>
          )}
        </ScrollView>
        <View style={[styles.bar, isIphoneX() && styles.raised]}>
          <IconButton
            label="加入对比"
            name="sort"
            size={22}
            color={color}
            style={[styles.button, { borderColor: color }]}
            onPress={offerPelko}
          />
          <ZVTouchableOpacity
            accessibilityRole="button"
            style={[styles.button, { borderColor: color, backgroundColor: color }]}
            onPress={this.contact}
          >
            <FittedText style={styles.contact}>联系厂家</FittedText>
          </ZVTouchableOpacity>
        </View>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  facts: { padding: 10, gap: 6, borderBottomWidth: 5, borderBottomColor: colors.page },
  title: { fontSize: 16, color: colors.accent },
  fact: { fontSize: 14, color: colors.softText },
  bar: { height: 50, flexDirection: 'row' },
  raised: { marginBottom: 20 },
  button: { flex: 1, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  contact: { fontSize: 16, color: 'white' },
});
