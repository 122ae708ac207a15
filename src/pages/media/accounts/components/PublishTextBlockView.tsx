/*
 * A bordered box with a multiline input and a delete button below it. The text lives with the
 * caller, who must pass each change back in.
 */
import { StyleSheet, View } from 'react-native';

import { TextInput } from '@/components/text/TextInput';

import { DeleteButton } from './DeleteButton';

/**
 * `text` may be missing for a new block; it then defaults to an empty string, which keeps the
 * input controlled.
 */
type Props = { text?: string; onChangeText(text: string): void; onDelete(): void };

/** A piece of text of an article that is being written. */
export const PublishTextBlockView = ({ text = '', onChangeText, onDelete }: Props) => (
  <View style={styles.frame}>
    <TextInput
      multiline
      value={text}
      placeholder="请输入文字"
      placeholderTextColor="#A3A8B3"
      style={styles.input}
      onChangeText={onChangeText}
    />
    <View style={styles.foot}>
      <DeleteButton onPress={onDelete} />
    </View>
  </View>
);

/**
 * The box is fixed at 150, so the input gets what the foot and borders leave, 108.
 */
const styles = StyleSheet.create({
  frame: { height: 150, marginBottom: 10, borderWidth: 1, borderColor: '#E4E7ED', borderRadius: 4, backgroundColor: '#F4F6FA' },
  input: {
    flex: 1,
    padding: 10,
    textAlignVertical: 'top',
    fontSize: 14,
    color: '#202020',
    backgroundColor: 'white',
    outlineWidth: 0,
  },
  foot: { height: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', paddingRight: 10 },
});
