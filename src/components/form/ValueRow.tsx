import { StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';

import { SettingRow } from './SettingRow';

type Props = {
  label: string;
  value?: string | null;
  /** Stands in the place of a value that is still missing. */
  placeholder?: string;
  onPress(): void;
};

/** One line of a form whose value is given on a screen of its own. */
export function ValueRow({ label, value, placeholder, onPress }: Props) {
  return (
    <SettingRow text={label} onPress={onPress}>
      <Text numberOfLines={1} style={[styles.value, !value && styles.placeholder]}>
        {value || placeholder}
      </Text>
    </SettingRow>
  );
}

const styles = StyleSheet.create({
  value: { flex: 1, marginLeft: 12, marginRight: 6, fontSize: 15, textAlign: 'right', color: '#202020' },
  placeholder: { color: '#A3A8B3' },
});
