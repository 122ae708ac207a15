import {
  Children,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { useDrawnCount } from '@/components/screen/useDrawnCount';

import { PageScroller } from './PageScroller';
import { PagerTabBar, type TabBarLook, type TabLabel } from './PagerTabBar';

export type TabChange = {
  /** The page shown now. */
  i: number;
  ref: ReactElement;
  /** The page shown before. */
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
  /** Goes back to `initialPage` whenever the owner draws the pager again, unless this is false. */
  autoResetCurrentPage?: boolean;
  /** How many neighbours of the shown page are created ahead. */
  preLoadNum?: number;
  /** Leaves swipes to the pages' own content. */
  isLock?: boolean;
  /** Called after each change of the shown page, once that page exists. */
  handleChangeTab?(change: TabChange): void;
};

/** Swipeable pages under a bar of tabs. A page is created when it is first shown, and kept. */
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
  const page = Math.min(Math.max(wanted, 0), pages.length - 1);

  // The children are new whenever the owner has drawn them again.
  const request = autoResetCurrentPage ? children : initialPage;
  const [followed, setFollowed] = useState(request);
  if (request !== followed) {
    setFollowed(request);
    goToPage(initialPage);
  }
  useImperativeHandle(ref, () => ({ goToPage }), []);

  const reported = useRef(page);
  useEffect(() => {
    const from = reported.current;
    if (from === page) return;
    reported.current = page;
    handleChangeTab?.({ i: page, ref: pages[page], from });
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

function LazyPage({ near, children }: { near: boolean; children: ReactNode }) {
  const [created, setCreated] = useState(near);
  if (near && !created) setCreated(true);
  return created ? children : null;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
