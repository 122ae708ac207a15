import type { ComponentProps } from 'react';

import { TextInput } from './TextInput';

/** A text field of several lines. Its return key is left to the system, which breaks the line at the caret. */
export const MultiLineTextInput = (props: ComponentProps<typeof TextInput>) => <TextInput multiline {...props} />;
