import { StyleSheet } from 'react-native';

import { QueryList } from '@/components/list/QueryList';
import { ListingRow } from '@/components/lots/ListingRow';
import type { DisposalLotSummary } from '@/services/lots/lotSummary';
import type { ListingOpener } from '@/services/lots/openListing';
import type { ReadIds } from '@/services/storage/readMarks';

type Props = {
  action: string;
  /** The company. */
  id?: string | number;
  pick?(reply: any): unknown;
  ids?: ReadIds;
  isPlain?: boolean;
  opener?: ListingOpener;
};

/** The lots that a company has on the disposal board. */
export const ProjectList = ({ id, ids, isPlain, opener, ...list }: Props) => (
  <QueryList<DisposalLotSummary>
    {...list}
    query={{ id }}
    separatorView={() => null}
    renderItem={(row) => <ListingRow row={row} ids={ids} isPlain={isPlain} opener={opener} style={styles.row} />}
  />
);

const styles = StyleSheet.create({ row: { marginTop: 10, marginHorizontal: 10 } });
