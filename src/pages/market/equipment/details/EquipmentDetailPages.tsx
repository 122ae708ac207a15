import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { VideoLayer } from '@/components/video/VideoLayer';
import { getParams } from '@/services/links/navigation';
import { propertiesOf } from '@/services/values/properties';
import { textOf } from '@/services/values/texts';
import type { ScreenProps } from '@/base/navigationTypes';

import { watchCompared } from '../comparison/comparedProducts';
import { PKBottomBar } from '../comparison/PKBottomBar';
import { PKJoinButton } from '../comparison/PKJoinButton';
import type { EquipmentCommodityDetail } from '../equipment';
import { ProductMediaView } from './ProductMediaView';
import { TitleValueView } from './TitleValueView';

type State = {
  detail: EquipmentCommodityDetail;
  noteIds: number[];
  /** Plays over the whole screen. */
  video: string | null;
};

/** A machine of a maker. */
export default class EquipmentDetailPages extends BasePage<ScreenProps, State> {
  state: State = { detail: {}, noteIds: [], video: null };

  private readonly noteId: number = getParams(this).noteId;

  protected screenDidMount(): void {
    this.own(watchCompared((noteIds) => this.setState({ noteIds })));
    this.requests.load<EquipmentCommodityDetail | null>(
      'equipment/brandCommodityDetail.do',
      { noteId: this.noteId },
      (detail) => this.setState({ detail: detail ?? {} }),
    );
  }

  private readonly play = (video: string): void => this.setState({ video });
  private readonly stop = (): void => this.setState({ video: null });

  private renderHead(): ReactNode {
    const { detail, noteIds } = this.state;
    return (
      <View style={styles.block}>
        <View style={styles.head}>
          <Text style={styles.title}>{detail.note}</Text>
          <PKJoinButton id={this.noteId} noteIds={noteIds} />
        </View>
        <TitleValueView title="价格区间：" value={textOf(detail.price) || '-'} valueStyle={{ color: colors.price }} />
        <TitleValueView title="产量：" value={textOf(detail.amount) || '-'} />
      </View>
    );
  }

  private renderProperties(): ReactNode {
    const { propertyStrValues } = this.state.detail;
    if (!propertyStrValues) return null;
    return (
      <View>
        <Text style={styles.title}>商品详情</Text>
        {propertiesOf(propertyStrValues).map(({ name, value }) => (
          <TitleValueView key={name} title={name && `${name}：`} value={value} style={styles.property} />
        ))}
      </View>
    );
  }

  render(): ReactNode {
    const { detail, noteIds, video } = this.state;
    const pics = textOf(detail.pics);
    return (
      <ScreenFrame
        screen={this}
        style={{ backgroundColor: colors.page }}
        overlay={video && <VideoLayer video={video} onClose={this.stop} />}
      >
        <ScrollView style={styles.content}>
          <Text style={styles.notice}>
            <Text style={styles.noticeLabel}>友情提示：</Text>
            交易前签署合同协议，是确保双方利益不受损害的有效途径之一
          </Text>
          {this.renderHead()}
          <View style={styles.block}>
            {this.renderProperties()}
            <Text style={styles.heading}>投产案例</Text>
            <ProductMediaView
              pics={pics ? pics.split(',') : []}
              video={detail.videos}
              callBack={(gallery) => this.navigateWithHorizontal('ImageGalleryPage', gallery)}
              playCallback={this.play}
            />
            <Text style={[styles.notice, styles.description]}>{`产品说明：${detail.note ?? ''}`}</Text>
          </View>
        </ScrollView>
        <PKBottomBar
          count={noteIds.length}
          sms={detail.corpBasic?.sms}
          callBack={(compared) => this.navigateWithHorizontal('PKEditorPage', compared)}
        />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  notice: { margin: 10, padding: 10, borderRadius: 6, fontSize: 13, lineHeight: 18, color: colors.text, backgroundColor: '#FFF8E1' },
  noticeLabel: { fontSize: 12, color: colors.label },
  description: { marginHorizontal: 0 },
  block: { marginBottom: 10, padding: 15, gap: 10, backgroundColor: 'white' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, fontSize: 18, fontWeight: 'bold', color: colors.text },
  property: { minHeight: 40, paddingVertical: 6, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  heading: { fontSize: 15, fontWeight: 'bold', color: colors.text },
});
