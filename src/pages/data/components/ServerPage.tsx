import { useEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useUserWatch } from '@/components/screen/useUserWatch';
import { WebFrame, type WebFrameHandle } from '@/components/web/WebFrame';
import type { ScreenRequests } from '@/services/http/ScreenRequests';

type Props = {
  url: string;
  /** The room that it gets: pages draw their charts as high as that, so it can't follow from what they draw. */
  style: StyleProp<ViewStyle>;
  /** Of the screen, which shows that it loads until the page is there or has failed. */
  requests: ScreenRequests;
  onMessage?(text: string): void;
  testID?: string;
};

/** A web page that the server names, as one block of a screen. */
export function ServerPage({ url, style, requests, onMessage, testID }: Props) {
  const frame = useRef<WebFrameHandle>(null);
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => (isLoading ? requests.cover() : undefined), [isLoading, requests]);
  const ended = () => setIsLoading(false);
  useUserWatch((shown) => {
    frame.current?.reload();
    shown();
  });
  return (
    <View testID={testID} style={style}>
      <WebFrame
        ref={frame}
        source={{ uri: url }}
        scrollEnabled={false}
        onMessage={onMessage}
        onLoad={ended}
        onFail={ended}
      />
    </View>
  );
}
