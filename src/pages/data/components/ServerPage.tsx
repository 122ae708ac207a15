import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { WebFrame } from '@/components/web/WebFrame';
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
  const [loadedUrl, setLoadedUrl] = useState<string>();
  const isLoading = loadedUrl !== url;
  useEffect(() => (isLoading ? requests.cover() : undefined), [isLoading, requests]);
  const ended = () => setLoadedUrl(url);
  return (
    <View testID={testID} style={style}>
      <WebFrame
        source={{ uri: url }}
        scrollEnabled={false}
        onMessage={onMessage}
        onLoad={ended}
        onFail={ended}
      />
    </View>
  );
}
