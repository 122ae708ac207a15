import type { ReactNode } from 'react';

import { FormField } from '@/components/form/FormField';
import { BasePage } from '@/components/screen/BasePage';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { groupsOf, labelledOf, listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { __SYS_NOTIFICATION_SUBSCRIBE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { CardButton, WelcomeFrame } from '../components/WelcomeFrame';
import { ChoiceChips } from './ChoiceChips';
import type { ChoiceColumn, ChoiceEntry } from './choices';
import { type Choices, ChoiceSections, Section } from './ChoiceSections';
import type { DisposalSubscription } from './subscription';

type State = {
  offered: Choices | null;
  /** Missing until a subscription that is changed has arrived, so that it isn't overwritten with nothing. */
  chosen: Choices | null;
  keyword: string | null;
  push: boolean;
};

const PUSH: ChoiceEntry = { text: '泽沃软件' };

const valuesOf = (entries: readonly ChoiceEntry[]) => JSON.stringify(entries.map(({ value }) => value));

/** Subscribes to listings, or changes a subscription. */
export default class AddSubscribePages extends BasePage<ScreenProps, State> {
  private readonly id: string | number | undefined = getParams(this).id;

  state: State = {
    offered: null,
    chosen: this.id ? null : { labels: [], industries: [], areas: [] },
    keyword: null,
    push: true,
  };

  protected screenDidMount(): void {
    this.requests.load('disposalNew/getDisFilterNav.do', { type: '订阅' }, this.takeOffered);
    if (this.id) this.requests.load('disposalNew/subDetails.do', { id: this.id }, this.takeSubscription);
  }

  /** The first choice of each list stands for all, which is the same as none here. */
  private readonly takeOffered = (reply: unknown): void => {
    const [industries = [], areas = [], labels = []] = listOf<ChoiceColumn>(reply).map(({ values }) => groupsOf<ChoiceEntry>(values).slice(1));
    const provinces = areas.map((area) => ({ ...area, values: area.values.slice(1) }));
    this.setState({ offered: { industries, areas: provinces, labels } });
  };

  private readonly takeSubscription = ({ keyword = null, push = false, ...saved }: DisposalSubscription): void => {
    const chosen = {
      labels: labelledOf<ChoiceEntry>(saved.labelData),
      industries: labelledOf<ChoiceEntry>(saved.industryTypeData),
      areas: labelledOf<ChoiceEntry>(saved.regionData),
    };
    this.setState({ chosen, keyword, push });
  };

  private readonly saveSubscribe = (): void => {
    const { keyword, push } = this.state;
    const { labels, industries, areas } = this.state.chosen!;
    if (!keyword && !labels.length && !industries.length && !areas.length) {
      AlertUtils.alertWithMsg('请至少选择一个订阅');
      return;
    }
    const choices = { industryType: valuesOf(industries), region: valuesOf(areas), label: valuesOf(labels) };
    this.requests.submit('disposalNew/setSub.do', { id: this.id, keyword, ...choices, push }, () => {
      globals.auctionSubscribeDidUpdateData = true;
      AlertUtils.alertWithMsg('添加成功', '确定', () => {
        events.emit(__SYS_NOTIFICATION_SUBSCRIBE__);
        this.goBack();
      });
    });
  };

  render(): ReactNode {
    const { offered, chosen, keyword, push } = this.state;
    return (
      <WelcomeFrame screen={this} service="订阅功能">
        {offered && chosen && (
          <>
            <Section title="请输入关键词:">
              <FormField
                value={keyword ?? ''}
                placeholder="一次只能输入一个关键词"
                onChangeText={(text) => this.setState({ keyword: text })}
              />
            </Section>
            <ChoiceSections offered={offered} chosen={chosen} onChange={(next) => this.setState({ chosen: next })} />
            <Section title="推送：">
              <ChoiceChips entries={[PUSH]} chosen={push ? [PUSH] : []} onTurn={() => this.setState({ push: !push })} />
            </Section>
            <CardButton text="提交" onPress={this.saveSubscribe} />
          </>
        )}
      </WelcomeFrame>
    );
  }
}
