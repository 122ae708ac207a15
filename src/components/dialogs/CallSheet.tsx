import { type Ref, useImperativeHandle, useState } from 'react';

import { callPhone } from '@/services/device/phone';

import { ActionSheet } from './ActionSheet';

type Callee = { name?: string | null; tel?: string | number | null };

export type CallSheetHandle = {
  /** Calls the only one of them, or lets the user choose among several. */
  call(people: readonly Callee[]): void;
};

/** The people of a company, to choose whom to call. */
export function CallSheet({ ref }: { ref: Ref<CallSheetHandle> }) {
  const [people, setPeople] = useState<readonly Callee[]>([]);
  // The names stay in sight while the sheet slides away.
  const [isOpen, setOpen] = useState(false);

  const call = (callees: readonly Callee[]) => {
    if (callees.length < 2) {
      callPhone(callees[0]?.tel);
      return;
    }
    setPeople(callees);
    setOpen(true);
  };
  useImperativeHandle(ref, () => ({ call }));

  const choose = (tel: Callee['tel']) => {
    setOpen(false);
    callPhone(tel);
  };
  const actions = people.map(({ name, tel }) => ({ text: name || String(tel), onPress: () => choose(tel) }));
  return <ActionSheet open={isOpen} onClose={() => setOpen(false)} actions={actions} />;
}
