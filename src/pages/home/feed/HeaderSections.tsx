import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useDrawnCount } from '@/components/screen/useDrawnCount';
import { RecordView } from '@/components/status/ErrorBoundary';

/** What a part of a header is drawn from, and how. */
export type HeaderSection = [record: unknown, draw: () => ReactNode];

/** So many parts nearly fill a phone's screen; the ones below are drawn right after them. */
const FIRST_PARTS = 3;

const isThere = (record: unknown) => (Array.isArray(record) ? record.length > 0 : Boolean(record));

/** The parts of a channel's header in their order, without those that there is nothing for or that can't be drawn. */
export function HeaderSections({ sections }: { sections: readonly HeaderSection[] }) {
  const shown = sections
    .map(([record, draw], index) => ({ record, draw, index }))
    .filter(({ record }) => isThere(record));
  const count = useDrawnCount(shown.length, FIRST_PARTS);
  return (
    <View>
      <View style={{ height: 8 }} />
      {shown.slice(0, count).map(({ record, draw, index }) => (
        <RecordView key={index} record={record} render={draw} />
      ))}
    </View>
  );
}
