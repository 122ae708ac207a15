import { TitleBadge } from '@/components/text/TitleBadge';
import { isForMembers } from '@/services/lots/lotSummary';

type Props = { lot: Parameters<typeof isForMembers>[0] };

/** Marks what only members may read and call about; stands before a title, within its text. */
export function MembersBadge({ lot }: Props) {
  if (!isForMembers(lot)) return null;
  return (
    <>
      <TitleBadge text="会员" color="#C98A1B" />
      {'\u2005'}
    </>
  );
}
