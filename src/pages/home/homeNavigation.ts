import { shownChannels } from '@/services/storage/cachedReplies';
import { numberedOf } from '@/services/http/paging';
import { ModulesUtils } from '@/services/channels/ModulesUtils';

import type { Channel } from './channels';

/** The channels of the home tab, and those that the user can add. */
export type HomeNavigation = { showData: Channel[] | null; moreData?: Channel[] | null; roleName?: string | null };
export type HomeReply = HomeNavigation & { isLogin?: boolean; popUp?: boolean };

/** The action that tells the channels, and its fields. */
export const CHANNELS_REQUEST = ['index/indexNew.do', { api: '2021' }] as const;

const channelsOf = (rows: unknown): Channel[] =>
  numberedOf<Channel>(rows).filter(({ text }) => typeof text === 'string');

/** Without a list of channels the reply tells nothing about them. */
export const hasChannels = (reply?: HomeReply | null) => Array.isArray(reply?.showData);

/** Takes the channels of a reply, and keeps them. Visitors keep those that this phone's user had last. */
export function takeChannels({ showData, moreData, roleName, isLogin }: HomeReply): HomeNavigation {
  const received = { showData: channelsOf(showData), moreData: channelsOf(moreData), roleName };
  if (isLogin === true) ModulesUtils.saveIndexNavigationData(received);
  const channels: HomeNavigation = isLogin === true ? received : (ModulesUtils.indexNavigationData ?? received);
  shownChannels.save(channels);
  return channels;
}
