/*
 * Draws one tab's name with badges at its corner. One count comes from the owner as `badge`; the
 * other is kept here from the `unreadMessage` event and is drawn only on the tab whose name equals
 * `MESSAGE_CHANNEL`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';

import { Badge } from '@/components/badge/Badge';
import { Text } from '@/components/text/Text';
import { events } from '@/base/events';

/** The channel whose unread messages are counted on its tab. */
const MESSAGE_CHANNEL = '短信';

type Props = {
  name: string;
  barHeight: number;
  tabsBarBgColor?: string;
  textColor: string;
  fontWeight: TextStyle['fontWeight'];
  fontSize: number;
  /** A count at the tab's corner. */
  badge?: number | string | null;
};

/**
 * `font` gathers the props not named here, `fontWeight` and `fontSize`, and is used directly as a
 * text style.
 */
export function TabLabelView({ name, barHeight, tabsBarBgColor, textColor, badge, ...font }: Props) {
  const [unread, setUnread] = useState<number | null>(null);
  // The effect returns what `events.on` returns, so the listener ends with the view. An event
  // without a count sets null.
  useEffect(() => events.on('unreadMessage', (count) => setUnread(count ?? null)), []);
  return (
    <View style={[styles.box, { height: barHeight, backgroundColor: tabsBarBgColor }]}>
      <Text numberOfLines={1} style={[font, styles.name, { color: textColor }]}>
        {name}
      </Text>
      {name === MESSAGE_CHANNEL && <Badge count={unread} style={styles.badge} />}
      <Badge isLarge count={badge} style={styles.badge} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 14, alignItems: 'center', justifyContent: 'center' },
  // Names without Chinese characters would stand higher.
  name: { lineHeight: 24 },
  badge: { position: 'absolute', top: 2, right: 0 },
});
