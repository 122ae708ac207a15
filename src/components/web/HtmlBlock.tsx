import { useMemo, useState } from 'react';
import { View } from 'react-native';

import { PartsFrame } from '@/components/article/PartsFrame';
import { PICTURE_TAPPED, withSchemes } from '@/services/html/htmlPage';
import { cleanHtml } from '@/services/html/cleanHtml';
import { preparedBody } from '@/services/html/preparedBody';
import { openBodyLink, openPicture } from '@/services/links/openAddress';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

type Props = {
  /** As the server sent it; what could run is taken out here, and phone numbers become links. */
  html?: string | null;
  navigation: ScreenNavigation;
  /** The design size of its text, to which the reader's font offset is added. */
  fontSize?: number;
  color?: string;
  /** Shows the text only: taps on links and pictures do nothing, and numbers don't become links. */
  inert?: boolean;
  /** Leaves addresses and numbers in the text as they are; links that are written as such still work. */
  isPlain?: boolean;
  /** Rules for classes that this content uses. */
  css?: string;
};

const NAMES = ['content'];

const styleOf = (fontSize: number, color: string) => `
  body { margin: 0; color: ${color}; font-size: ${fontSize}px; line-height: 1.6 }
  [data-part=content] { overflow-x: auto; overflow-y: hidden }
  [data-part=content] p, [data-part=content] table { margin: 0 0 10px }
  [data-part=content] > :last-child { margin-bottom: 0 }`;

/**
 * HTML of the server as a part of a screen, as wide as its place and as high as its content. Without
 * content it takes no room.
 */
export function HtmlBlock({ html, navigation, fontSize = 16, color = '#333333', inert = false, css = '', ...props }: Props) {
  // A phone's web view draws and measures nothing while it has no room at all.
  const [height, setHeight] = useState(1);
  const { isPlain = inert } = props;
  const parts = useMemo(() => ({ content: withSchemes(isPlain ? cleanHtml(html) : preparedBody(html)) }), [html, isPlain]);
  if (!parts.content) return null;

  const follow = (address: string) => {
    if (!inert) openBodyLink(navigation, address);
    return false;
  };
  const receive = (text: string) => {
    if (inert || !text.startsWith(PICTURE_TAPPED)) return;
    openPicture(navigation, text.slice(PICTURE_TAPPED.length));
  };
  return (
    <View testID="html-block" style={{ height }}>
      <PartsFrame
        style={styleOf(fontSize + globals.font, color) + css}
        names={NAMES}
        parts={parts}
        onLink={follow}
        onMessage={receive}
        onHeight={setHeight}
      />
    </View>
  );
}
