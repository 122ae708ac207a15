import type { NewsItem } from '@/components/feed/pressRow';
import sign from '@imgs/dataSpeci.png';

import { TickerBox } from '../components/TickerBox';

type Props = { data: readonly NewsItem[]; width: number; onPress(): void };

/** The titles that everyone should read, one after the other from the last to the first. */
export function MustReadBox({ data, ...rest }: Props) {
  const texts = data.map(({ text }) => text).reverse();
  return <TickerBox {...rest} testID="must-read" texts={texts} sign={sign} />;
}
