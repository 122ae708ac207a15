/*
 * Runs the priceStr of the flash entries, in the order given, through a ticker as wide as the
 * screen. The click handler takes no argument, so it is not told which entry was showing.
 */
import { globals } from '@/base/globals';
import sign from '@imgs/flashNews.png';

import { TickerBox } from '../components/TickerBox';
import type { FlashEntry } from './channelParts';

type Props = { data: readonly FlashEntry[]; onClick(): void };

/** The latest flash news, one at a time. */
export function FlashMarqueeView({ data, onClick }: Props) {
  return (
    <TickerBox
      testID="flash-news"
      texts={data.map(({ priceStr }) => priceStr)}
      sign={sign}
      signWidth={550 / 19}
      signHeight={25}
      height={40}
      width={globals.__ScreenWidth__}
      onPress={onClick}
    />
  );
}
