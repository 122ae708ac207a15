import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/icons/IconButton';

import { FeedText } from './FeedText';
import { PinnedBadge } from './PinnedBadge';
import { RowPicture } from './RowPicture';

type Props = {
  title?: string | null;
  tag?: string | null;
  hits?: number | null;
  time?: string | null;
  img?: string | null;
  /** Shows the whole title, and never greys the row. */
  isAd?: boolean;
  /** Leaves out the tag and the time. */
  hideAd?: boolean;
  isRead?: boolean;
  color?: string | null;
  selectable?: boolean;
  /** Gives the row a close icon. */
  deleteAction?(): void;
  /** Marks the row as pinned. */
  top?: boolean;
};

/** A news row with an optional picture at its right. */
export function NewsItemView({ title, tag, time, img, hideAd, deleteAction, ...row }: Props) {
  return (
    <View style={styles.row}>
      <FeedText
        {...row}
        title={
          <>
            {!!row.top && <PinnedBadge />}
            {!!row.top && ' '}
            {title}
          </>
        }
        numberOfLines={row.isAd ? 0 : 3}
        tag={hideAd ? null : row.isAd ? '广告' : tag}
        time={hideAd ? null : time}
        end={
          deleteAction && (
            <IconButton label="不再显示" name="close" size={16} color="#9DA1A2" hitSlop={10} onPress={deleteAction} />
          )
        }
      />
      <RowPicture img={img} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { padding: 10, flexDirection: 'row' } });
