import { createContext, isValidElement, type ReactNode, useContext } from 'react';
import { StyleSheet, Text as PlainText, type TextProps } from 'react-native';

import { globals } from '@/base/globals';

import { FontOffset } from './FontOffset';
import { textSize } from './textSize';

type Props = TextProps & {
  /** Keeps the design size whatever font size the reader chose. */
  fixedSize?: boolean;
  /** Like `numberOfLines`, for usual letters and phones; large letters and narrow phones get more, to tell as much. */
  lines?: number;
};

/** Usual letters that go side by side on a phone of usual width, at least. */
const ROOMY = 21;

const linesFor = (usual: number) =>
  globals.__ScreenWidth__ / (16 + globals.font) < ROOMY ? Math.ceil(1.5 * usual) : usual;

const InsideText = createContext(false);

/** The app's text: the reader's font offset counts, the system's font scale does not. */
export function Text({ fixedSize, lines, style, children, ...rest }: Props) {
  useContext(FontOffset);
  const inside = useContext(InsideText);
  const inherits = inside && StyleSheet.flatten(style)?.fontSize === undefined;
  return (
    <InsideText.Provider value>
      <PlainText
        allowFontScaling={false}
        numberOfLines={lines && linesFor(lines)}
        {...rest}
        style={inherits ? style : [style, textSize(style, fixedSize)]}
      >
        {withoutRecords(children)}
      </PlainText>
    </InsideText.Provider>
  );
}

/** A server can send a record in the place of a text. It can't be drawn, and would take its whole screen along. */
function withoutRecords(children: ReactNode): ReactNode {
  if (!Array.isArray(children)) return canBeDrawn(children) ? children : null;
  return children.every(canBeDrawn) ? children : children.filter(canBeDrawn);
}

const canBeDrawn = (child: unknown) =>
  typeof child !== 'object' || child === null || Array.isArray(child) || isValidElement(child);
