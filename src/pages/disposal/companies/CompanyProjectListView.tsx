import type { ReactNode } from 'react';

import { TabModuleBase, type TabModuleState } from '@/components/tabs/TabModuleBase';
import { events, LISTING_READ } from '@/base/events';
import type { ScreenProps } from '@/base/navigationTypes';

import type { CompanyInfo } from './company';
import { ProjectList } from './ProjectList';

type Props = ScreenProps & { id: string | number };

const FROM_HERE = { isFromModule0: true } as const;

/** What a company offers on the disposal board. */
export class CompanyProjectListView extends TabModuleBase<Props, TabModuleState> {
  protected readonly moduleName = 'CompanyProjectListView';
  protected readonly pid = this.props.id;

  protected moduleDidMount(): void {
    this.own(events.on(LISTING_READ, () => this.updateReadIds()));
  }

  render(): ReactNode {
    return (
      <ProjectList
        action="disposalNew/getCompanyInfo.do"
        id={this.props.id}
        pick={(reply?: CompanyInfo) => reply?.list}
        ids={this.state.ids}
        opener={FROM_HERE}
      />
    );
  }
}
