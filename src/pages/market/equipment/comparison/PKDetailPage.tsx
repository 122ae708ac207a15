/*
 * Loads a comparison for the ids that it was opened with and shows it as a table. Removing a
 * machine asks the server again with one id fewer, and table and ids are replaced together when
 * the reply arrives.
 */
import type { ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

import { ComparisonTable } from './ComparisonTable';
import type { PKTable } from './pkTable';

type State = { table: PKTable; noteIds: number[] };

/** The parameters of the chosen machines side by side. */
export default class PKDetailPage extends BasePage<ScreenProps, State> {
  state: State = { table: {}, noteIds: getParams(this).noteIds ?? [] };

  protected screenDidMount(): void {
    this.load(this.state.noteIds);
  }

  /** The ids change only together with the columns, so that these always tell which machine goes. */
  private load(noteIds: number[]): void {
    // Titles mean that a table is in sight: it then stays during the request, and a failure is
    // only announced.
    const isShown = Boolean(this.state.table.titles);
    this.requests.load<PKTable | null>(
      'equipment/pkDetail.do',
      { noteIDs: noteIds.join(',') },
      (table) => this.setState({ table: table ?? {}, noteIds }),
      { keepsContent: isShown, failed: (error) => isShown && tellConnectionLost(error) },
    );
  }

  /**
   * Goes by position, so of two equal ids just one would go. From 7, 9, 12, column 1 asks for 7,
   * 12; if that fails, the state still holds all three.
   */
  private readonly remove = (column: number): void =>
    this.load(this.state.noteIds.filter((_, index) => index !== column));

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '设备PK' }}>
        <ComparisonTable table={this.state.table} onRemove={this.remove} />
      </ScreenFrame>
    );
  }
}
