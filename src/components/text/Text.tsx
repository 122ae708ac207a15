import { createContext, useContext } from 'react';
import { StyleSheet, Text as PlainText, type TextProps } from 'react-native';

import { FontOffset } from './FontOffset';
import { textSize } from './textSize';

type Props = TextProps & {
  /** Keeps the design size whatever font size the reader chose. */
  fixedSize?: boolean;
};

const InsideText = createContext(false);

/** The app's text: the reader's font offset counts, the system's font scale does not. */
export function Text({ fixedSize, style, ...rest }: Props) {
  useContext(FontOffset);
  const inside = useContext(InsideText);
  const inherits = inside && StyleSheet.flatten(style)?.fontSize === undefined;
  return (
    <InsideText.Provider value>
      <PlainText
        allowFontScaling={false}
        {...rest}
        style={inherits ? style : [style, textSize(style, fixedSize)]}
      />
    </InsideText.Provider>
  );
}
