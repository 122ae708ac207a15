import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text/Text';

import { ParameterValue } from '../ParameterValue';

type Props = {
  title?: string | null;
  /** A text, or a view that is drawn as it is. */
  value?: ReactNode;
  valueBold?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
};

/** A label and its value on one line. */
export function TitleValueView({ title, value, valueBold = true, style, titleStyle, valueStyle }: Props) {
  return (
    <View style={[styles.row, style]}>
      <Text style={[styles.title, titleStyle]}>{title}</Text>
      {typeof value === 'string' ? (
        <View style={styles.room}>
          <ParameterValue style={[styles.value, valueBold && styles.bold, valueStyle]}>{value}</ParameterValue>
        </View>
      ) : (
        value
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 0, maxWidth: '45%', fontSize: 14, lineHeight: 20, color: colors.softText },
  room: { flex: 1 },
  value: { fontSize: 15, color: colors.text },
  bold: { fontWeight: 'bold' },
});
