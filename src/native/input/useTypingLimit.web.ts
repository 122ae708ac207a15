import type { TextInputProps } from 'react-native';

/** Browsers count what is typed once it has been composed. */
export const useTypingLimit = (_props: TextInputProps): Partial<TextInputProps> => ({});
