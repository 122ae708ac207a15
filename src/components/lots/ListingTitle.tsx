/*
 * Writes a listing's title as one text, with the members' badge in front and the search word in
 * red. The pieces are nested texts, so they flow and wrap together, and a line limit counts for
 * the whole.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';
import type { DisposalLotSummary } from '@/services/lots/lotSummary';

import { MembersBadge } from './MembersBadge';

type Props = {
  row: DisposalLotSummary;
  color: string;
  lines?: number;
  /** What was searched for: red wherever the title has it, and told after a title without it. */
  keyword?: string;
};

export function ListingTitle({ row, color, lines, keyword }: Props) {
  return (
    <Text lines={lines} style={[styles.title, { color }]}>
      <MembersBadge lot={row} />
      {keyword && row.title ? <Marked title={row.title} keyword={keyword} /> : row.title}
    </Text>
  );
}

function Marked({ title, keyword }: { title: string; keyword: string }) {
  const found = <Text style={styles.found}>{keyword}</Text>;
  // Splitting leaves one more piece than there are matches: 'abcab' split by 'ab' gives '', 'c'
  // and '', so the keyword is put back twice. Matching is exact, including case. The keyword can't
  // be empty here, as ListingTitle checks it first.
  const [first, ...others] = title.split(keyword);
  if (!others.length) {
    return (
      <>
        {title}（{found}在正文中）
      </>
    );
  }
  return (
    <>
      {first}
      {others.map((part, index) => (
        <Fragment key={index}>
          {found}
          {part}
        </Fragment>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16, lineHeight: 22, fontWeight: '900' },
  found: { color: 'red' },
});
