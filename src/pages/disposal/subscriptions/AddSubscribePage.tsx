import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { FormPage } from '@/components/form/FormPage';
import { CheckBox } from '@/components/icons/CheckBox';
import { BasePage } from '@/components/screen/BasePage';
import { MultiLineTextInput } from '@/components/text/MultiLineTextInput';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { groupsOf, listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { textOf } from '@/services/values/texts';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import type { ChoiceColumn, ChoiceEntry } from './choices';
import { type Choices, ChoiceSections, Section } from './ChoiceSections';
import type { CorpDisposalSubscription } from './olderSubscription';

type State = { offered: Choices | null; chosen: Choices; search: string; push: boolean };

const LABELS: ChoiceEntry[] = ['拍卖招标', '拆迁信息', '物资处理'].map((text) => ({ text }));

const entriesIn = (texts?: string | null): ChoiceEntry[] =>
  textOf(texts).split(',').filter(Boolean).map((text) => ({ text }));

const joined = (entries: readonly ChoiceEntry[]) => entries.map(({ text }) => text).join() || undefined;

/** Subscribes to notices of the older board, or changes a subscription, which the opener gives whole. */
export default class AddSubscribePage extends BasePage<ScreenProps, State> {
  private readonly saved: Partial<CorpDisposalSubscription> = getParams(this);

  state: State = {
    offered: null,
    chosen: {
      labels: entriesIn(this.saved.type),
      industries: entriesIn(this.saved.channel),
      areas: entriesIn(this.saved.category),
    },
    search: textOf(this.saved.search),
    push: this.saved.id ? this.saved.push === true : true,
  };

  protected screenDidMount(): void {
    this.requests.loadList<ChoiceColumn>('disposal/addDisposaltype.do', null, (columns) => {
      const [industries = [], areas = []] = columns.map(({ values }) => groupsOf<ChoiceEntry>(listOf(values)));
      this.setState({ offered: { labels: LABELS, industries, areas } });
    });
  }

  private readonly saveSubscribe = (): void => {
    const { chosen, search, push } = this.state;
    const body = {
      push,
      id: this.saved.id,
      type: joined(chosen.labels),
      channel: joined(chosen.industries),
      category: joined(chosen.areas),
      search: search || undefined,
    };
    this.requests.submit('disposal/saveCorpDisposa.do', body, () => {
      globals.auctionSubscribeDidUpdateData = true;
      AlertUtils.alertWithMsg('添加成功', '确定', () => this.goBack());
    });
  };

  render(): ReactNode {
    const { offered, chosen, search, push } = this.state;
    return (
      <FormPage
        screen={this}
        bar={{ title: this.saved.id ? '修改订阅' : '添加订阅', barBGColor: globals.__AUCTION_NAV_NAR_BG_COLOR__ }}
        isWide
        submitText="提交"
        submitEnabled={offered !== null}
        onSubmit={this.saveSubscribe}
      >
        {offered && (
          <>
            <ChoiceSections offered={offered} chosen={chosen} onChange={(next) => this.setState({ chosen: next })} />
            <Section title="关键词：">
              <MultiLineTextInput
                value={search}
                placeholder="请输入关键词"
                placeholderTextColor="#A3A8B3"
                style={styles.search}
                onChangeText={(text) => this.setState({ search: text })}
              />
            </Section>
            <ZVTouchableOpacity
              accessibilityRole="checkbox"
              aria-checked={push}
              style={styles.push}
              onPress={() => this.setState({ push: !push })}
            >
              <CheckBox checked={push} color="red" />
              <Text style={styles.pushText}>是否推送</Text>
            </ZVTouchableOpacity>
          </>
        )}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  search: {
    height: 80,
    padding: 12,
    fontSize: 16,
    color: '#202020',
    textAlignVertical: 'top',
    borderRadius: 12,
    backgroundColor: '#F4F6FA',
    outlineWidth: 0,
  },
  push: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 10, padding: 8 },
  pushText: { fontSize: 16, color: '#333333' },
});
