import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** A white part of a listing. */
export const Card = ({ children, style }: Props) => <View style={[styles.card, style]}>{children}</View>;

const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 10, padding: 10, borderRadius: 10, backgroundColor: 'white' },
});
