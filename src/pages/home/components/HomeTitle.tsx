/*
 * Draws the home tab's title row with the first hot search word, and hands the whole list to the
 * search screen when the user starts a search. The words are fetched after the first picture, with
 * a limited number of attempts, and until they arrive the title simply has no word.
 */
import { useEffect, useState } from 'react';

import { TabTitle } from '@/components/bars/TabTitle';
import { afterPicture } from '@/native/drawing/afterPicture';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { navigate } from '@/services/links/navigation';
import type { ScreenNavigation } from '@/base/navigationTypes';

type HotWord = { text?: string };
type Props = { width: number; navigation: ScreenNavigation; requests: ScreenRequests };

/**
 * Counts the first attempt too: 3, 2, 1, with a pause after each of the first two failures.
 */
const TRIES = 3;
const PAUSE_MS = 3000;

/** The title row of the home tab, which names what others search for now. */
export function HomeTitle({ width, navigation, requests }: Props) {
  const [words, setWords] = useState<HotWord[] | null>(null);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const ask = (tries: number) => {
      const again = () => {
        if (tries > 1) timer = setTimeout(() => ask(tries - 1), PAUSE_MS);
      };
      const show = (reply: unknown) => {
        // A reply that is not a list counts as a failure, while an empty list is accepted and ends
        // the attempts.
        if (Array.isArray(reply)) setWords(reply);
        else again();
      };
      requests.load('applets/getIndexHot.do', { api: '2021' }, show, { failed: again, background: true });
    };
    const stop = afterPicture(() => ask(TRIES));
    return () => {
      // Covers both waits: the one for the picture and the one between two attempts.
      stop();
      clearTimeout(timer);
    };
  }, [requests]);

  return (
    <TabTitle
      searchID="home-search"
      width={width}
      hotWord={words?.[0]?.text}
      navigation={navigation}
      onSearch={() => navigate(navigation, 'AuctionSearchPage', { type: 1, data: words, from: 0 }, 'null')}
    />
  );
}
