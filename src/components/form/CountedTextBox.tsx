import { StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';

import { TextBox, type TextBoxProps } from './TextBox';

/** A box for several lines that says how much of its room is taken. */
export const CountedTextBox = (props: Required<TextBoxProps>) => (
  <TextBox {...props}>
    <Text style={styles.count}>{`${props.value.length}/${props.maxLength}`}</Text>
  </TextBox>
);

const styles = StyleSheet.create({ count: { alignSelf: 'flex-end', fontSize: 13, color: '#A3A8B3' } });
