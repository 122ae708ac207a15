import type { ReactNode } from 'react';
import { View } from 'react-native';

import { RecordView } from '@/components/status/ErrorBoundary';

/** What a part of a header is drawn from, and how. */
export type HeaderSection = [record: unknown, draw: () => ReactNode];

const isThere = (record: unknown) => (Array.isArray(record) ? record.length > 0 : Boolean(record));

/** The parts of a channel's header in their order, without those that there is nothing for or that can't be drawn. */
export function HeaderSections({ sections }: { sections: readonly HeaderSection[] }) {
  return (
    <View>
      <View style={{ height: 8 }} />
      {sections.map(([record, draw], index) =>
        isThere(record) ? <RecordView key={index} record={record} render={draw} /> : null,
      )}
    </View>
  );
}
