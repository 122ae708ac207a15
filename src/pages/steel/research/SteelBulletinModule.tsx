/*
 * Loads one bulletin by its `id` and lists its prices below an optional notice and the column
 * titles. QueryList makes the request and hands the reply to `pick` for the rows and to
 * `renderHeader` for the head. Starring is kept in a hook beside the list, which refreshes the
 * list through its ref when done.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ListHandle } from '@/components/list/ListView';
import { QueryList } from '@/components/list/QueryList';
import { useQuoteStars } from '@/components/quote/useQuoteStars';
import { ListTableHead } from '@/components/table/ListTable';
import { Text } from '@/components/text/Text';
import { unbroken } from '@/native/drawing/fittedText';
import type { PriceRow } from '@/services/quotes/quote';
import { __VERARODA_MODULES_RELOAD_PAGE__ } from '@/base/events';

import { StarPriceRow } from '../section/components/StarPriceRow';

type BulletinPrice = PriceRow & { tax?: string | null };

export type Bulletin = {
  /** The column titles show with it, even when it has no text. */
  topText?: { priceStr?: string | null; datadate?: string | null } | null;
  price?: BulletinPrice[] | null;
};

type Props = { id: number | string; pid?: number | string | null };

/**
 * Built once, so QueryList gets the same array on every render.
 */
const RELOADING = [__VERARODA_MODULES_RELOAD_PAGE__];
/**
 * Serves the head alone, as `StarPriceRow` draws the rows; that is why `itemKeys` can be empty.
 */
const COLUMNS = { headers: ['城市', '料型', '规格', '参考价'], itemKeys: [], flexArr: [1, 1, 1, 90], colorRule: {} };

/** The prices of one bulletin. */
export function SteelBulletinModule({ id, pid }: Props) {
  const list = useRef<ListHandle<BulletinPrice>>(null);
  // Stars go by the row's own `pid`, not by the section's `pid` from the props.
  const stars = useQuoteStars<PriceRow>((row) => row.pid, { done: () => list.current?.refresh() });
  // The subtitle drops whichever of `tax` and `specification` is missing before joining, so a
  // single one stands without a stray space.
  return (
    <QueryList<BulletinPrice, Bulletin | null>
      ref={list}
      isWhole
      separatorMarginLeft={10}
      action="index/bulletinByDuvavav.do"
      query={{ id }}
      pick={(reply) => reply?.price}
      reloadsOn={RELOADING}
      renderHeader={(reply) => reply?.topText && <Head {...reply.topText} />}
      renderItem={(row) => (
        <StarPriceRow
          row={row}
          subTitle={[row.tax, row.specification].filter(Boolean).join(' ')}
          stars={stars}
          pid={pid}
        />
      )}
    />
  );
}

/**
 * The date shows only behind a text: with `datadate` but no `priceStr` the notice is left out and
 * the column titles stand alone.
 */
function Head({ priceStr, datadate }: NonNullable<Bulletin['topText']>) {
  return (
    <>
      {priceStr ? (
        <View testID="bulletin-tips" style={styles.tips}>
          <Text style={styles.tipsText}>
            {priceStr}
            {datadate ? <Text style={unbroken}>{` (${datadate})`}</Text> : null}
          </Text>
        </View>
      ) : null}
      <ListTableHead layout={COLUMNS} textStyle={styles.title} />
    </>
  );
}

const styles = StyleSheet.create({
  tips: { margin: 10, padding: 8, borderWidth: 1, borderRadius: 4, borderColor: '#d6a471', backgroundColor: '#E6B481' },
  tipsText: { fontSize: 14, color: 'white' },
  title: { fontSize: 16, color: '#67686A' },
});
