import type { ComponentType, ReactNode } from 'react';

import type { NavigatorBarProps } from '@/components/bars/ZVNavigatorBar';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { NewsList, type NewsListHost, type NewsListKind } from './NewsList';

export type NewsListScreen<Row> = NewsListKind<Row> & {
  title?: string | null;
  /** Where the bar differs from the usual one. */
  bar?: NavigatorBarProps;
};

/** Makes a screen of a bar and a list of news; `describe` gets what the screen was opened with, and the screen. */
export function newsListPage<Row, Params = any>(
  describe: (params: Params, screen: NewsListHost) => NewsListScreen<Row>,
): ComponentType<ScreenProps> {
  return class NewsListPage extends BasePage {
    private readonly list = describe(getParams(this), this);

    render(): ReactNode {
      const { title, bar, ...kind } = this.list;
      return (
        <ScreenFrame
          screen={this}
          bar={{ title: title ?? '', barBGColor: globals.__NAV_TWO_BG_COLOR__, ...bar }}
        >
          <NewsList screen={this} kind={kind} />
        </ScreenFrame>
      );
    }
  };
}
