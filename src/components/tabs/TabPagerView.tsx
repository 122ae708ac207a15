import {
  Children,
  type ReactElement,
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { useDrawnCount } from '@/components/screen/useDrawnCount';
import { UserWatchContext } from '@/components/screen/UserWatchContext';

import { PageScroller } from './PageScroller';
import { PagerTabBar, type TabBarLook, type TabLabel } from './PagerTabBar';

export type TabChange = {
  /** The page shown now. */
  i: number;
  ref: ReactElement;
  /** The page shown before; -1 when it is gone. */
  from: number;
};

export type TabPagerHandle = { goToPage(page: number): void };

type PageProps = { tabLabel: string; tabBadge?: TabLabel['badge'] };
type Page = ReactElement<PageProps>;

type Props = TabBarLook & {
  ref?: Ref<TabPagerHandle>;
  /** The pages, each with its `tabLabel`; `TabPage` is one for any content. */
  children?: ReactNode;
  /** The page shown first. When it changes, the pager goes there. */
  initialPage?: number;
  /**
   * Goes back to `initialPage` whenever the owner draws the pager again, unless this is false. What the screen
   * draws anew after a login or a purchase moves nothing.
   */
  autoResetCurrentPage?: boolean;
  /** How many neighbours of the shown page are created ahead. */
  preLoadNum?: number;
  /** Leaves swipes to the pages' own content. */
  isLock?: boolean;
  /** Called after each change of the shown page, once that page exists. */
  handleChangeTab?(change: TabChange): void;
};

/**
 * Swipeable pages under a bar of tabs. A page is created when it is first shown, and kept. The shown one stays
 * in front when others come or go before it.
 */
export function TabPagerView(props: Props) {
  const pages = Children.toArray(props.children) as Page[];
  return pages.length ? <Pager {...props} pages={pages} /> : null;
}

/** A page of the pager around any content. */
export function TabPage({ children }: PageProps & { children?: ReactNode }) {
  return children;
}

function Pager({
  ref,
  children,
  pages,
  initialPage = 0,
  autoResetCurrentPage = true,
  preLoadNum = 0,
  isLock,
  handleChangeTab,
  ...look
}: Props & { pages: Page[] }) {
  const [wanted, goToPage] = useState(initialPage);
  const page = placeAmong(pages, wanted);
  const keys = pages.map(({ key }) => key);

  // The children are new whenever the owner has drawn them again.
  const drawing = autoResetCurrentPage && children;
  const [followed, setFollowed] = useState({ drawing, initialPage, keys });
  const isRenewing = useContext(UserWatchContext)?.isRenewing();
  const isLedBack = initialPage !== followed.initialPage || (drawing !== followed.drawing && !isRenewing);
  if (isLedBack || drawing !== followed.drawing || String(keys) !== String(followed.keys)) {
    setFollowed({ drawing, initialPage, keys });
    const place = keys.indexOf(followed.keys[placeAmong(followed.keys, wanted)]);
    goToPage(isLedBack || place < 0 ? initialPage : place);
  }
  useImperativeHandle(ref, () => ({ goToPage }), []);

  const reported = useRef(keys[page]);
  useEffect(() => {
    const before = reported.current;
    if (before === keys[page]) return;
    reported.current = keys[page];
    handleChangeTab?.({ i: page, ref: pages[page], from: keys.indexOf(before) });
  });

  const drawn = useDrawnCount(pages.length, page + 2);

  return (
    <View style={styles.fill}>
      <PagerTabBar
        {...look}
        labels={pages.map(({ props }) => ({ name: props.tabLabel, badge: props.tabBadge }))}
        page={page}
        onPress={goToPage}
      />
      <PageScroller page={page} isLock={isLock} onSwipe={goToPage}>
        {pages.slice(0, drawn).map((item, index) => (
          <LazyPage key={item.key} near={Math.abs(index - page) <= preLoadNum}>
            {item}
          </LazyPage>
        ))}
      </PageScroller>
    </View>
  );
}

const placeAmong = (pages: readonly unknown[], wanted: number) => Math.min(Math.max(wanted, 0), pages.length - 1);

function LazyPage({ near, children }: { near: boolean; children: ReactNode }) {
  const [created, setCreated] = useState(near);
  if (near && !created) setCreated(true);
  return created ? children : null;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
