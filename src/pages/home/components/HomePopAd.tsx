import { type Ref, useImperativeHandle, useRef } from 'react';

import { PopAdView } from '@/components/ads/PopAdView';
import type { AdConfigReply } from '@/services/ads/adConfig';
import { AdUtils } from '@/services/ads/AdUtils';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { popAdOfToday } from '../popAd';

export type HomePopAdHandle = {
  /** Fetches the ads if they are due, and shows the one of today. */
  query(): Promise<void>;
};

type Props = {
  ref: Ref<HomePopAdHandle>;
  navigation: ScreenNavigation;
  /** Runs the action once the ad hides nothing that is to be answered. */
  whenFree(action: () => void): void;
  isInFront(): boolean;
};

/** The ad that pops up over the home tab. */
export function HomePopAd({ ref, navigation, whenFree, isInFront }: Props) {
  const view = useRef<PopAdView>(null);

  /** The reader may leave while the ad's picture is on its way. */
  const show = async (reply: AdConfigReply) => {
    const ad = await popAdOfToday(reply).catch(() => null);
    if (!ad || !isInFront()) return;
    const { imgUrl, linkUrl, showTitlebar } = ad;
    view.current?.loadImage(imgUrl, 640, 772, linkUrl, showTitlebar, () => isInFront() && view.current?.show());
  };
  const query = async () => {
    if (await AdUtils.canLoadConfig()) AdUtils.queryAdConfig((reply) => whenFree(() => void show(reply)));
  };
  useImperativeHandle(ref, () => ({ query }));

  return <PopAdView ref={view} navigation={navigation} />;
}
