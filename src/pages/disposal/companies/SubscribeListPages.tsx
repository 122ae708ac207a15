import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { getParams } from '@/services/links/navigation';
import { type ReadIds, updateReadIdsByKey } from '@/services/storage/readMarks';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { ProjectList } from './ProjectList';

type State = { ids?: ReadIds };

/** What one company offers on the disposal board. */
export default class SubscribeListPages extends BasePage<ScreenProps, State> {
  private readonly params: { title?: string; id?: string | number } = getParams(this);

  state: State = {};

  protected componentDidFocus(): void {
    updateReadIdsByKey('news', (ids) => this.setState({ ids }));
  }

  render(): ReactNode {
    const { title, id } = this.params;
    return (
      <ScreenFrame screen={this} bar={{ title, barBGColor: globals.__AUCTION_NAV_NAR_BG_COLOR__ }} style={styles.page}>
        <ProjectList action="disposalNew/getCompanyArticle.do" id={id} ids={this.state.ids} isPlain />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({ page: { backgroundColor: '#EFEFEF' } });
