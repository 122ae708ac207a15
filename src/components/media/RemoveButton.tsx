import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/icons/IconButton';

type Props = {
  label: string;
  /** Where it stands, if that is not the upper right corner. */
  style?: StyleProp<ViewStyle>;
  onPress(): void;
};

/** On a photo or video of a form: takes it out. */
export const RemoveButton = ({ label, style, onPress }: Props) => (
  <IconButton
    label={label}
    name="close"
    size={12}
    color="white"
    strokeWidth={3}
    hitSlop={8}
    style={[styles.button, style]}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
});
