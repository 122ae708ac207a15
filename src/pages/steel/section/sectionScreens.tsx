import type { ComponentType } from 'react';

import type { RouteName } from '@/base/navigationTypes';

import { ChannelPills } from './components/ChannelPills';
import { MillStrip } from './components/MillStrip';
import { SectionPrices } from './components/SectionPrices';
import { commonActions, initActionByPid, searchedActions } from './sectionActions';
import type { SectionPlace } from './sectionKinds';
import type { SectionNavigationReply } from './sectionReply';

export type SectionHeaderProps = SectionPlace & {
  reply: SectionNavigationReply;
  /** The one that the tabs show. */
  channel?: string;
  onChannel(channelName: string): void;
};

/** All that one route's section page has to itself. */
type SectionScreen = {
  /** Stands above the tabs. */
  Header?: ComponentType<SectionHeaderProps>;
  /** Makes the title a switch of the city. */
  switchesCity?: boolean;
  /** A search over all tabs: above everything, or right above the tabs. */
  search?: 'top' | 'tabs';
  /** What the tabs ask for until the user chooses a channel; left out, they name none. */
  channel?: string;
  barColor?: string;
  tabBarColor?: string;
  actions?: typeof initActionByPid;
};

const screens = {
  SteelCityPage: { Header: MillStrip, switchesCity: true },
  FysTabModulePage: { Header: MillStrip },
  DudTabModulePage: { Header: ChannelPills, channel: '' },
  JcTabModulePage: { Header: MillStrip, search: 'tabs', tabBarColor: 'white' },
  GcTabModulePage: { Header: SectionPrices },
  TxtNewsListPage: { Header: MillStrip, channel: '' },
  resourcesMoule: { Header: MillStrip, search: 'top', barColor: '#F5F5F5', actions: searchedActions },
  ResourcesModulePage: { Header: ChannelPills, search: 'top', tabBarColor: '#FFFFFF', actions: searchedActions },
  SteelResearchPage2: { tabBarColor: 'white', actions: commonActions },
} satisfies Partial<Record<RouteName, SectionScreen>>;

export const screenOf = (route: string): SectionScreen => screens[route as keyof typeof screens] ?? {};
