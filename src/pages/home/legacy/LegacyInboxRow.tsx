import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { copyText } from '@/services/sharing/copyText';
import type { InboxItem } from '@/services/storage/inbox';
import { ActionUtils } from '@/services/links/ActionUtils';
import type { LinkSource } from '@/services/links/serverLinks';

import { type InboxRow, messageTime, type TextAd } from './legacyHome';

type Props = {
  row: InboxRow;
  screen: LinkSource;
  onPress(message: InboxItem): void;
  onMenu(message: InboxItem): void;
};

const READ = '#999999';

export function LegacyInboxRow({ row, screen, onPress, onMenu }: Props) {
  if ('ad' in row) return <TextAdRow ad={row.ad} screen={screen} />;
  const { type, text, time, hits, pic, isRead } = row;
  const shownTime = messageTime(time);
  const isArticle = type === 'zvhNew';
  return (
    <ZVTouchableOpacity
      testID="inbox-message"
      activeOpacity={0.8}
      style={styles.row}
      onPress={() => onPress(row)}
      onLongPress={() => copyText(text)}
    >
      <View style={[styles.dot, isRead === 1 && styles.noDot]} />
      <View style={styles.texts}>
        <Text numberOfLines={isArticle ? 2 : undefined} style={[styles.text, isRead === 1 && { color: READ }]}>
          {text}
        </Text>
        <View style={styles.facts}>
          <Text style={[styles.fact, shownTime.startsWith(' ') && styles.today]}>{shownTime}</Text>
          {hits ? <Text style={styles.fact}>{`${hits}浏览`}</Text> : null}
          <ZVTouchableOpacity accessibilityRole="button" accessibilityLabel="更多操作" style={styles.menu} onPress={() => onMenu(row)}>
            <Text style={styles.fact}>...</Text>
          </ZVTouchableOpacity>
        </View>
      </View>
      {isArticle && <CachedImage source={{ uri: pic }} style={styles.picture} />}
    </ZVTouchableOpacity>
  );
}

/** An ad that is a mere text, in a colour of its own. */
export function TextAdRow({ ad, screen, isPlain }: { ad: TextAd; screen: LinkSource; isPlain?: boolean }) {
  return (
    <ZVTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      style={styles.row}
      onPress={() => ActionUtils.intentAction(screen, ad.linkUrl, ad.showTitlebar)}
    >
      <Text style={[styles.text, styles.ad, { color: ad.txtColor || '#289AF3' }]}>{ad.content}</Text>
      {!isPlain && <Text style={styles.fact}>广告</Text>}
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 10, paddingVertical: 12, flexDirection: 'row' },
  dot: { width: 6, height: 6, marginTop: 8, marginRight: 6, borderRadius: 3, backgroundColor: 'red' },
  noDot: { opacity: 0 },
  texts: { flex: 1 },
  text: { fontSize: 16, lineHeight: 22, color: '#333333' },
  ad: { flex: 1 },
  facts: { marginTop: 6, flexDirection: 'row', alignItems: 'center', gap: 10 },
  fact: { fontSize: 12, color: READ },
  today: { color: 'red' },
  menu: { marginLeft: 'auto', paddingHorizontal: 12 },
  picture: { width: 100, height: 76, marginLeft: 10 },
});
