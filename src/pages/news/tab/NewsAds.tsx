/*
 * Finds and draws the ads of the news tab. Both kinds are looked up in `globals.adConfig` by a
 * slot name and then by that name joined with a place: a channel for the picture, a channel and
 * category for the text ads. The list asks after each row whether an ad follows and draws it under
 * that row.
 */
import { StyleSheet } from 'react-native';

import { AdPicture } from '@/components/ads/AdPicture';
import { ItemSeparatorView } from '@/components/lines/ItemSeparatorView';
import { TagTxtView } from '@/components/text/TagTxtView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { AdRecord } from '@/services/ads/storedAds';
import { listOf } from '@/services/http/paging';
import type { LinkSource } from '@/services/links/serverLinks';
import { openQuoteAd } from '@/services/quotes/openQuoteAd';
import { globals } from '@/base/globals';

type Id = number | string;
type TextAd = Omit<AdRecord, 'imgUrl'> & { content?: string | null };

const COLOR = '#CC7832';
const ROWS_BETWEEN_ADS = 4;

/**
 * Slot 'INewsAD' and place '12' read `adConfig.INewsAD.INewsAD12`. The optional chaining lets a
 * missing configuration or slot through as `undefined`.
 */
const adsOf = <Ad,>(slot: string, place: string) => listOf<Ad>(globals.adConfig?.[slot]?.[slot + place]);

/** The picture over the news of a channel. */
export function NewsBanner({ channelId, screen }: { channelId: Id; screen: LinkSource }) {
  const [ad] = adsOf<AdRecord>('INewsAD', String(channelId));
  const width = globals.__ScreenWidth__;
  // Keeps the proportion of 640 to 95: a width of 320 gives a height of 47.5.
  return <AdPicture ad={ad} screen={screen} style={{ width, height: (width * 95) / 640 }} />;
}

/** The ad that follows a row; only the first page has any. */
export function adAfter(row: number, channelId: Id, categoryId?: Id): TextAd | undefined {
  // Row 3 gives 4 / 4 - 1 = 0, the first ad, and row 7 gives 1. Row 4 gives 0.25 and row 0 gives
  // -0.75; neither is an index of the array, so no ad follows them.
  const place = (row + 1) / ROWS_BETWEEN_ADS - 1;
  if (row >= globals.__SYS_PAGE_SIZE__) return undefined;
  return adsOf<TextAd>('TNewsAD', `${channelId}_${categoryId}`)[place];
}

export function TextAdRow({ ad }: { ad: TextAd }) {
  return (
    <>
      <ItemSeparatorView />
      <ZVTouchableOpacity style={styles.row} onPress={() => openQuoteAd(ad.linkUrl, ad.showTitlebar)}>
        <Text style={styles.content}>{ad.content}</Text>
        <TagTxtView txt="广告" color={COLOR} borderColor={COLOR} />
      </ZVTouchableOpacity>
    </>
  );
}

const styles = StyleSheet.create({
  row: { padding: 12, flexDirection: 'row', alignItems: 'center', gap: 8 },
  content: { flex: 1, fontSize: 15, color: COLOR },
});
