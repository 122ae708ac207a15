import { type ReactNode, type RefObject, useContext, useEffect, useRef, useState } from 'react';

import type { FetchPage } from '@/services/http/paging';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { events } from '@/base/events';
import { globals } from '@/base/globals';

import { ListChoices } from './ListChoices';
import { type ListHandle, ListView, type ListViewProps } from './ListView';

export type QueryListProps<Row, Reply = any> = Omit<
  ListViewProps<Row>,
  'ref' | 'onFetch' | 'question' | 'firstLoader' | 'headerView'
> & {
  ref?: RefObject<ListHandle<Row> | null>;
  action: string;
  /** The action sends all rows at once and knows no pages. */
  isWhole?: boolean;
  /** The action has a page size of its own, and is told the page's number alone. */
  hasOwnPageSize?: boolean;
  /** What is asked for. With another query the list starts anew, without the rows of the old one. */
  query?: Readonly<Record<string, unknown>>;
  /**
   * Counts the user's choices: one that leaves the query as it is loads the rows again. Those in a drop-down
   * menu around the list count by themselves.
   */
  choices?: number;
  /** What requests carry that starts nothing anew, such as where the user is; all pages of a list get the same. */
  surroundings?: () => Record<string, unknown>;
  /** Finds the rows in a reply that isn't the list itself. */
  pick?(reply: Reply): unknown;
  /** Drawn above the rows from the last reply; it goes when the rows go. */
  renderHeader?(reply: Reply): ReactNode;
  /** App-wide events after which the rows are loaded again. */
  reloadsOn?: readonly string[];
};

const NO_QUERY = {};

/** A list of what the server finds for a query. It never shows the rows of another query. */
export function QueryList<Row, Reply = any>({
  ref,
  action,
  isWhole = false,
  hasOwnPageSize = false,
  query = NO_QUERY,
  choices,
  surroundings,
  pick = (reply) => reply,
  renderHeader,
  reloadsOn = [],
  ...list
}: QueryListProps<Row, Reply>) {
  const own = useRef<ListHandle<Row>>(null);
  const handle = ref ?? own;
  const [requests] = useState(() => new ScreenRequests());
  const [answer, setAnswer] = useState<{ asked: string; reply: Reply }>();
  const asked = JSON.stringify([action, query]);

  useEffect(() => () => requests.close(), [requests]);

  const eventNames = reloadsOn.join();
  useEffect(() => {
    const removers = eventNames.split(',').filter(Boolean).map((name) => events.on(name, () => handle.current?.refresh()));
    return () => removers.forEach((remove) => remove());
  }, [eventNames, handle]);

  const chosen = `${useContext(ListChoices)} ${choices}`;
  const before = useRef({ asked, chosen });
  useEffect(() => {
    if (before.current.asked === asked && before.current.chosen !== chosen) {
      handle.current?.scrollToTop(false);
      handle.current?.refresh();
    }
    before.current = { asked, chosen };
  }, [asked, chosen, handle]);

  const fetch: FetchPage = (page, deliver, fail, options, place) => {
    const surrounding = page === 1 ? surroundings?.() : (place as Record<string, unknown>);
    const size = isWhole || hasOwnPageSize ? null : { pageSize: globals.__SYS_PAGE_SIZE__ };
    // Not through `pages`: a reply that came too late would take the header away.
    requests.load<Reply>(
      action,
      { ...size, ...query, ...surrounding, ...(!isWhole && { page }) },
      (reply) => {
        setAnswer({ asked, reply });
        deliver(pick(reply), { place: surrounding });
      },
      {
        background: true,
        failed: () => {
          if (options?.dropsRows) setAnswer(undefined);
          fail();
        },
      },
    );
  };

  return (
    <ListView<Row>
      pagination={!isWhole}
      {...list}
      ref={handle}
      question={asked}
      onFetch={fetch}
      headerView={() => renderHeader && answer?.asked === asked && renderHeader(answer.reply)}
    />
  );
}
