/*
 * Draws one listing as a card, in one of two layouts chosen by its label. ListingRow puts a
 * touchable frame around ListingCard and decides what a tap does; lists with their own touch
 * handling use ListingCard directly. ListingCard looks up the read mark once, turns it into a
 * title colour and a fade flag, and hands both down, so the layouts and Time don't consult the
 * read marks themselves. Nothing here holds state: a listing turns grey only when its list draws
 * it again with ids that mark it as read.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { PriceText } from '@/components/text/PriceText';
import { TagTxtView } from '@/components/text/TagTxtView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { type ReadIds, wasRead } from '@/services/storage/readMarks';
import { type DisposalLotSummary, lotId } from '@/services/lots/lotSummary';
import { type ListingOpener, openListing } from '@/services/lots/openListing';
import { globals } from '@/base/globals';
import noPicture from '@imgs/no_pic.png';

import { ListingTitle } from './ListingTitle';

type Props = {
  row: DisposalLotSummary;
  /** What the reader has opened, kept under `news`; lists without read marks leave it out. */
  ids?: ReadIds | null;
  /**
   * Goes down to the title, which marks it; in a picture card it also lifts the limit of two title
   * lines.
   */
  keyword?: string;
  /** Leaves the way of bidding out, and greys nothing but the title once the listing is read. */
  isPlain?: boolean;
  /** Goes along to the screen of the listing. */
  opener?: ListingOpener;
  /** Takes the place of opening the listing. */
  onPress?(row: DisposalLotSummary): void;
  /**
   * Comes after the card's own style, so it can override the white background or the round
   * corners.
   */
  style?: StyleProp<ViewStyle>;
};

type CardProps = Pick<Props, 'row' | 'ids' | 'keyword' | 'isPlain'>;
type PartProps = Omit<CardProps, 'ids'> & { titleColor: string; /** Greys what stands beside the title. */ isFaded: boolean };

const READ = '#A7A7A7';
const QUIET = '#B5B5B5';

/** The labels of listings with a picture, and what stands over its corner. */
const WITH_PICTURE: Record<string, { text: string; color: string } | null> = {
  sell: { text: '供应', color: '#F2711C' },
  buy: { text: '求购', color: '#13A37F' },
  dispose: null,
};

/** A listing of the disposal board, the same in every list: a white card that opens it. */
export function ListingRow({ row, ids, keyword, isPlain, opener, onPress, style }: Props) {
  // A listing with a null or empty title draws nothing at all. ListingCard has no such check, so a
  // list that uses it directly has to leave such rows out itself.
  if (!row.title) return null;
  return (
    <ZVTouchableOpacity
      testID="listing"
      style={[styles.card, style]}
      onPress={() => (onPress ? onPress(row) : openListing(row, opener))}
    >
      <ListingCard row={row} ids={ids} keyword={keyword} isPlain={isPlain} />
    </ZVTouchableOpacity>
  );
}

/** What the row shows, for lists that deal with taps themselves. */
export function ListingCard({ row, ids, keyword, isPlain }: CardProps) {
  const isRead = wasRead(ids, lotId(row) ?? '');
  // The two diverge for plain lists: a read listing there gets the title colour '#A7A7A7' but
  // isFaded false, so its region and time keep their colours. Without isPlain, the same listing is
  // grey throughout.
  const part = { row, keyword, isPlain, titleColor: isRead ? READ : '#404040', isFaded: isRead && !isPlain };
  // The test is for the key, not for its value: 'dispose' is mapped to null, yet belongs to the
  // picture cards. Object.hasOwn also keeps labels that match inherited names, such as 'toString',
  // out of them. A missing label becomes '', which is no key, and gets the text card.
  return Object.hasOwn(WITH_PICTURE, row.label ?? '') ? <PictureCard {...part} /> : <TextCard {...part} />;
}

function Time({ row, isFaded }: PartProps) {
  // Fading comes first, so a faded listing of today is grey, not red.
  const color = isFaded ? READ : row.isToday ? 'red' : QUIET;
  return <PriceText style={[styles.time, { color }]}>{row.updateTime}</PriceText>;
}

function PictureCard(part: PartProps) {
  const { row, keyword, titleColor, isFaded } = part;
  // The label is certain to be a key here, because ListingCard picks this layout only after
  // checking that. For 'dispose' the value is null, and the card has no corner label.
  const corner = WITH_PICTURE[row.label!];
  const region = isFaded ? { back: READ, color: 'white' } : { back: '#DDE4FF', color: globals.__NAV_BAR_BG_COLOR__ };
  return (
    <View style={styles.pictureCard}>
      <CachedImage
        source={{ uri: row.defaultPicUrl }}
        fallbackSource={noPicture}
        style={styles.picture}
      />
      <View style={styles.facts}>
        {/* A search shows all of its hits. */}
        <ListingTitle row={row} keyword={keyword} color={titleColor} lines={keyword ? undefined : 2} />
        <Ends>
          {!!row.region && (
            <Text style={[styles.region, { backgroundColor: region.back, color: region.color }]}>{row.region}</Text>
          )}
          <Time {...part} />
        </Ends>
      </View>
      {corner && (
        <View style={[styles.corner, { backgroundColor: corner.color }]}>
          <Text fixedSize style={styles.cornerText}>
            {corner.text}
          </Text>
        </View>
      )}
    </View>
  );
}

function TextCard(part: PartProps) {
  const { row, keyword, isPlain, titleColor, isFaded } = part;
  const isAuction = row.label === 'auction';
  // Only auctions have chips, at most two. The colours must differ, since each also serves as the
  // React key of its chip.
  const chips = isAuction ? [[row.noticeTypeName, 'red'], [isPlain ? null : row.biddingMethod, '#F49A22']] : [];
  // Drops chips without a text. An auction with a noticeTypeName but no biddingMethod keeps just
  // the red one; with neither, the list is empty and its container is left out, so the card's gap
  // isn't added twice.
  const shown = chips.filter(([text]) => text);
  return (
    <View style={styles.textCard}>
      <ListingTitle row={row} keyword={keyword} color={titleColor} />
      {shown.length > 0 && (
        <View style={styles.chips}>
          {shown.map(([text, color]) => (
            <TagTxtView key={color} txt={text} color={isFaded ? READ : color!} borderColor={isFaded ? READ : color!} />
          ))}
        </View>
      )}
      <Ends>
        <View style={styles.place}>
          <Text style={styles.quiet}>{row.region}</Text>
          {isAuction && !!row.auctionBidsTime && (
            <>
              <View style={styles.divider} />
              <PriceText style={styles.quiet}>{row.auctionBidsTime}</PriceText>
            </>
          )}
        </View>
        <Time {...part} />
      </Ends>
    </View>
  );
}

/**
 * The bottom line of both layouts. It wraps when region and time don't fit side by side; the
 * automatic left margin of Time pushes it to the right edge, even when nothing stands before it.
 */
const Ends = ({ children }: { children: ReactNode }) => <View style={styles.ends}>{children}</View>;

/**
 * The corner label is placed at the very edge of the picture card, and the rounding of its outer
 * corner comes from `card`, which clips its content. A list that uses ListingCard alone has to
 * clip in its own frame.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: 'white' },
  pictureCard: { flexDirection: 'row', gap: 10, padding: 10 },
  picture: { width: 105, height: 80, borderRadius: 4 },
  facts: { flex: 1, justifyContent: 'space-between', gap: 6 },
  textCard: { gap: 8, padding: 10 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  ends: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  place: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  region: { flexShrink: 1, paddingHorizontal: 6, paddingVertical: 2, borderRadius: 3, overflow: 'hidden', fontSize: 13 },
  time: { marginLeft: 'auto', fontSize: 12 },
  quiet: { fontSize: 12, color: QUIET },
  divider: { width: 1, height: 11, marginHorizontal: 8, backgroundColor: QUIET },
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 50,
    height: 20,
    borderBottomRightRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cornerText: { fontSize: 12, lineHeight: 16, color: 'white' },
});
