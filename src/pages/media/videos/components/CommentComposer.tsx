import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { TextInput, type TextInputHandle } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { keepFocus } from '@/native/input/keepFocus';
import { watchKeyboard } from '@/native/input/keyboard';
import { globals } from '@/base/globals';

type CommentId = number | string;

export type ComposerHandle = {
  reply(commentId: CommentId): void;
  /** Closes the field; what is written next answers no comment. */
  stop(): void;
};

type Props = {
  ref?: Ref<ComposerHandle>;
  startsWriting: boolean;
  text: string;
  onChangeText(text: string): void;
  /** Gets the comment that the text answers, if any. */
  onSend(replyID: CommentId | null): void;
};

/** The line at the foot of the comments, which opens into a field; on iPhones the field lies over them. */
export function CommentComposer({ ref, startsWriting, text, onChangeText, onSend }: Props) {
  const isSheet = !globals.__IS_ANDROID__;
  const input = useRef<TextInputHandle>(null);
  const [replyID, setReplyID] = useState<CommentId | null>(null);
  const [isWriting, setWriting] = useState(startsWriting || isSheet);
  const [idleText, setIdleText] = useState(isSheet ? '写评论…' : '想说两句');
  const [rise, setRise] = useState(0);
  useEffect(() => watchKeyboard(({ height }) => setRise(height)), []);

  const stop = () => {
    setWriting(false);
    setIdleText('写评论…');
    setReplyID(null);
  };
  useImperativeHandle(ref, () => ({
    reply(commentId) {
      setReplyID(commentId);
      setWriting(true);
      input.current?.focus();
    },
    stop,
  }));

  if (!isWriting) {
    return (
      <View style={styles.line}>
        <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.7} style={styles.idle} onPress={() => setWriting(true)}>
          <Icon name="comment" size={18} color="#999999" />
          <Text numberOfLines={1} style={styles.idleText}>
            {idleText}
          </Text>
        </ZVTouchableOpacity>
      </View>
    );
  }
  return (
    <>
      {isSheet && <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={stop} />}
      <View style={[styles.line, isSheet ? [styles.sheet, { bottom: rise }] : { marginBottom: rise }]}>
        <TextInput
          ref={input}
          autoFocus
          multiline
          value={text}
          placeholder="表达自己的看法吧"
          placeholderTextColor="#999999"
          style={[styles.input, isSheet && styles.sheetInput]}
          onChangeText={onChangeText}
          onBlur={isSheet ? undefined : stop}
        />
        <ZVTouchableOpacity {...keepFocus} accessibilityRole="button" style={styles.send} onPress={() => onSend(replyID)}>
          <Text style={[styles.sendText, { color: globals.__NAV_BAR_BG_COLOR__ }]}>发布</Text>
        </ZVTouchableOpacity>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    padding: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: '#E4E4E4',
    backgroundColor: 'white',
  },
  /** It stands on the keyboard, however little room is left over it. */
  sheet: { position: 'absolute', left: 0, right: 0, height: 150 },
  idle: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    marginHorizontal: 10,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: '#F2F2F2',
  },
  idleText: { flexShrink: 1, fontSize: 14, color: '#808080' },
  input: {
    flex: 1,
    height: 80,
    padding: 10,
    borderRadius: 10,
    backgroundColor: '#F2F2F2',
    fontSize: 15,
    color: '#202020',
    textAlignVertical: 'top',
    outlineWidth: 0,
  },
  sheetInput: { height: 130 },
  send: { minWidth: 50, height: 40, alignItems: 'center', justifyContent: 'center' },
  sendText: { fontSize: 16 },
});
