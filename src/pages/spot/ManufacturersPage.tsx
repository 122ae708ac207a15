import type { ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { getParams } from '@/services/links/navigation';

import { PreferredCompanyList } from './components/PreferredCompanyList';

/** The recommended companies of a market as a screen of their own; markets show the list among their tabs. */
export default class ManufacturersPage extends BasePage {
  private readonly params = getParams(this);

  render(): ReactNode {
    return <PreferredCompanyList array={this.params.array} navigation={this.props.navigation} />;
  }
}
