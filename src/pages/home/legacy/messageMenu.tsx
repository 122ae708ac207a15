import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { copyText } from '@/services/sharing/copyText';
import type { InboxItem } from '@/services/storage/inbox';
import { DBManager } from '@/services/storage/DBManager';
import { __APP_MODAL_BOX_NOTIFICATION__, events } from '@/base/events';

const HEIGHT = 240;

/** Offers to copy a message or to delete it. */
export function openMessageMenu(message: InboxItem, onDeleted: () => void): void {
  const choices = [
    { text: '复制到剪贴板', run: () => void copyText(message.text) },
    { text: '删除此条信息', run: () => void DBManager.deleteInboxByID(message).then(onDeleted) },
    { text: '取消', run: () => {} },
  ];
  const choose = (run: () => void) => {
    events.emit(__APP_MODAL_BOX_NOTIFICATION__, { action: 'close' });
    run();
  };
  const view = (
    <View style={styles.menu}>
      {choices.map(({ text, run }) => (
        <ZVTouchableOpacity key={text} accessibilityRole="button" style={styles.choice} onPress={() => choose(run)}>
          <Text style={styles.text}>{text}</Text>
        </ZVTouchableOpacity>
      ))}
    </View>
  );
  events.emit(__APP_MODAL_BOX_NOTIFICATION__, { action: 'open', height: HEIGHT, view });
}

const styles = StyleSheet.create({
  menu: { alignSelf: 'stretch' },
  choice: { height: 55, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 16, color: '#333333' },
});
