import type { ReloadFlagName } from '@/services/state/ReloadFlag';

/** What follows wherever a membership for channels is paid: tabs and articles open what was closed. */
export const channelsBought = {
  flags: ['spotDidUpdateNavigationData', 'vipDidUpdateNavigationData'] satisfies ReloadFlagName[],
  makesMember: true,
};
