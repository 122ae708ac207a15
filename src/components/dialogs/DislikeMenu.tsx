/*
 * Lets the user say why an item is unwanted and then removes that item. The reasons come from the
 * service, are drawn as a card, and travel to the popup as a view inside an event. Choosing a
 * reason closes the popup, deletes the item from local storage, tells listeners and the caller,
 * and for some types reports the choice. The item and onRemoved are handed along through the whole
 * chain, so the menu itself holds no state.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { DBManager } from '@/services/storage/DBManager';
import { callAction } from '@/services/http/dataServer';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { systemHeaders } from '@/services/http/systemHeaders';
import { callPhone } from '@/services/device/phone';
import { __INBOX_DATA_CHANGE_NOTIFICATION__, events, POP_MENU } from '@/base/events';

/** What the user doesn't want: a message of the inbox or a row of news. */
type DislikedItem = { id: number; link?: string | null; type: string; text?: string | null };

/**
 * The text is what the chip shows; the id is what goes back to the service.
 */
type Reason = { id: number | string; text: string };
type Source = 'channelID' | 'channelIDs' | 'zelvoSignID';

/** Why an item may be unwanted; each part can be missing. */
export type DislikeReasons = Partial<Record<Source, Reason | null>> & {
  remark?: { text: string }[] | null;
  tel?: { tel?: string | null; text?: string | null } | null;
};

/**
 * Doubles as the name of the field in the report, so renaming a key changes what the service
 * receives.
 */
type ReasonKey = Source | 'remark';
type OnRemoved = () => void;

/**
 * Also sets the order of the chips on the card.
 */
const SOURCES: Source[] = ['channelID', 'channelIDs', 'zelvoSignID'];
/** Of other items the service keeps no record. */
const REPORTED = ['news', 'zvhNew'];

const close = () => events.emit(POP_MENU, { action: 'close' });

/** Asks why an item is unwanted, removes it from the phone and tells the service. */
export const DislikeMenu = {
  // The methods call each other through DislikeMenu rather than this, so they also work when
  // passed on as plain functions.
  menuClick(screen: { readonly requests: ScreenRequests }, item: DislikedItem, onRemoved?: OnRemoved): void {
    const { id, link, type } = item;
    // An answer of null still opens the menu, with the headings but no chips and no phone link.
    screen.requests.send<DislikeReasons | null>('corp/getDisLike.do', { id, link, type }, (reasons) =>
      DislikeMenu.showPopMenu(reasons ?? {}, item, onRemoved),
    );
  },

  showPopMenu(reasons: DislikeReasons, item: DislikedItem, onRemoved?: OnRemoved): void {
    events.emit(POP_MENU, { action: 'open', view: DislikeMenu.createPopContent(reasons, item, onRemoved) });
  },

  createPopContent(reasons: DislikeReasons, item: DislikedItem, onRemoved?: OnRemoved) {
    // Binds the item and the callback here, so the card needs to know nothing but the reason.
    const choose = (key: ReasonKey, value: number | string) =>
      DislikeMenu.unLikeAction(key, value, item, onRemoved);
    return <ReasonCard reasons={reasons} onChoose={choose} />;
  },

  unLikeAction(key: ReasonKey, value: number | string, item: DislikedItem, onRemoved?: OnRemoved): void {
    // Closes before the work starts, so the popup doesn't wait for storage or the network.
    close();
    void DislikeMenu.saveZelvoDisLikeLog(key, value, item, onRemoved);
  },

  /** Nobody learns of a failure here. */
  async saveZelvoDisLikeLog(
    key: ReasonKey,
    value: number | string,
    item: DislikedItem,
    onRemoved?: OnRemoved,
  ): Promise<void> {
    const { type, text, id, link } = item;
    try {
      // The deletion is awaited before the event goes out, so that listeners who read the inbox
      // again no longer find the item. If it fails, the steps after it are skipped.
      await DBManager.deleteInboxByID(item);
      events.emit(__INBOX_DATA_CHANGE_NOTIFICATION__);
      onRemoved?.();
      // Other types end here: they are removed on the phone and nothing is sent.
      if (!REPORTED.includes(type)) return;
      // The reason becomes a field named after its key: choosing the third remark adds remark: 2,
      // and a channel adds channelID with the id of its reason.
      await callAction('corp/saveZelvoDisLikeLog.do', { type, text, id, link, [key]: value }, systemHeaders());
    } catch {
      // The item is gone from the list all the same.
    }
  },
};

type CardProps = { reasons: DislikeReasons; onChoose(key: ReasonKey, value: number | string): void };

/**
 * Remarks have no id, so their place in the list, counted from 0, serves as the value. Their order
 * must stay as the service sent it, or the report would name another remark.
 */
function ReasonCard({ reasons, onChoose }: CardProps) {
  const { remark, tel } = reasons;
  // Calling is no choice of a reason: the popup closes, but the item stays and nothing is
  // reported.
  const call = () => {
    close();
    callPhone(tel?.tel);
  };
  return (
    <ScrollView contentContainerStyle={styles.card}>
      <View style={styles.row}>
        <Icon name="broken-heart" size={22} color="red" />
        <Text style={styles.title}>不喜欢的原因</Text>
        <Text style={styles.hint}>(可选原因，精准屏蔽)</Text>
      </View>
      <View style={styles.line} />
      <Text style={styles.section}>反馈垃圾内容：</Text>
      <View style={styles.row}>
        {remark?.map(({ text }, index) => (
          <Chip key={index} text={text} onPress={() => onChoose('remark', index)} />
        ))}
      </View>
      <Text style={styles.section}>推送过多：</Text>
      <View style={styles.row}>
        {SOURCES.map((key) => {
          const reason = reasons[key];
          // A source that is missing or null draws nothing.
          return reason && <Chip key={key} text={reason.text} onPress={() => onChoose(key, reason.id)} />;
        })}
      </View>
      {tel?.tel ? (
        <Text accessibilityRole="link" style={styles.call} onPress={call}>
          {tel.text}
        </Text>
      ) : null}
    </ScrollView>
  );
}

function Chip({ text, onPress }: { text: string; onPress(): void }) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.7} style={styles.chip} onPress={onPress}>
      <Text style={styles.chipText}>{text}</Text>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  title: { fontSize: 16, fontWeight: 'bold', color: '#202020' },
  hint: { fontSize: 13, color: 'gray' },
  line: { height: StyleSheet.hairlineWidth, marginTop: 12, backgroundColor: '#d8d8d8' },
  section: { marginTop: 16, marginBottom: 10, fontSize: 15, color: '#333333' },
  chip: { paddingHorizontal: 12, paddingVertical: 7, borderRadius: 15, backgroundColor: '#F2F4F7' },
  chipText: { fontSize: 14, color: '#555555' },
  call: { marginTop: 20, fontSize: 14, color: 'red' },
});
