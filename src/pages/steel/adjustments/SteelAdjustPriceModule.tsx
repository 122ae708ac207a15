/*
 * Wraps a NoticeList of adjustment cards for use as a tab. The index prop selects the address and
 * whether hot words appear. The module passes itself as the screen, so the list works with the
 * module's own navigation and requests, and RequestCover watches those same requests.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AdjustPriceRowView } from '@/components/feed/AdjustPriceRowView';
import { RequestCover } from '@/components/screen/RequestCover';
import { TabModuleBase } from '@/components/tabs/TabModuleBase';
import { SCRAP_STEEL } from '@/services/quotes/sections';
import type { ScreenProps } from '@/base/navigationTypes';

import { type NoticeKind, NoticeList, openNotice } from './NoticeList';
import { searchHint } from './noticePage';
import { cardOf, type NoticeRow } from './notices';

type Props = ScreenProps & {
  pid?: number;
  /** 0 lists the adjustments of all mills, 1 those of the followed ones. */
  index?: number;
};

/** A tab of mills' price adjustments. Its list loads when its search bar says so, not when it is entered. */
export default class SteelAdjustPriceModule extends TabModuleBase<Props> {
  protected readonly moduleName = 'SteelAdjustPriceModule';
  /**
   * Has to precede kind, which reads it while the fields are being initialised.
   */
  protected pid = this.props.pid ?? SCRAP_STEEL;

  /**
   * Index 0 and a missing index both count as false here, so a module without an index lists all
   * mills and shows hot words.
   */
  private readonly kind: NoticeKind<NoticeRow> = {
    action: this.props.index ? 'index/priceByDuvavavSub.do' : 'index/priceByDuvavav.do',
    fields: { pid: this.pid },
    placeholder: searchHint(this.pid),
    hidesHotWords: Boolean(this.props.index),
    // uad is set after the spread, so the row's own value replaces whatever cardOf may have put
    // there.
    renderRow: (row, { index }, toggle) => (
      <AdjustPriceRowView
        data={{ ...cardOf(row), uad: row.uad }}
        index={index}
        ppid={SCRAP_STEEL}
        showPush
        showShare={false}
        pushAndConfig={toggle}
        onClick={openNotice}
      />
    ),
  };

  render(): ReactNode {
    return (
      <RequestCover requests={this.requests}>
        <View style={styles.page}>
          <NoticeList screen={this} kind={this.kind} />
        </View>
      </RequestCover>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, paddingTop: 10, backgroundColor: 'white' } });
