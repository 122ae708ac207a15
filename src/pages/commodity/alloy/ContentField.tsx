import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';

import { ELEMENT_COUNT } from './alloyContents';

type Props = {
  label?: string;
  value?: string;
  editable?: boolean;
  isLast: boolean;
  onChange?(text: string): void;
};

/** How much of an element there is, in percent. */
export function ContentField({ label, value = '', editable = false, isLast, onChange }: Props) {
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      <TextInput
        accessibilityLabel={label}
        style={[styles.input, !isLast && styles.parted]}
        keyboardType="numeric"
        value={value}
        editable={editable}
        onChangeText={onChange}
      />
      <Text style={styles.percent}>%</Text>
    </View>
  );
}

/** Stands in for the fields until the elements are known. */
export const EmptyFields = () =>
  Array.from({ length: ELEMENT_COUNT }, (_, index) => <ContentField key={index} isLast={index === ELEMENT_COUNT - 1} />);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 5 },
  label: { minWidth: 80, fontSize: 18, lineHeight: 24, color: 'black' },
  input: { flex: 1, minWidth: 0, height: 40, paddingVertical: 0, fontSize: 18, textAlign: 'center', color: 'black' },
  parted: { borderBottomWidth: 1, borderBottomColor: '#EFEFEF' },
  percent: { fontSize: 17, lineHeight: 24, fontWeight: 'bold', color: 'black' },
});
