import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { WebFrame } from '@/components/web/WebFrame';
import type { ScreenRequests } from '@/services/http/ScreenRequests';

type Props = {
  url: string;
  /** Until the page has told how high it is. */
  firstHeight: number;
  /** Of the screen, which shows that it loads until the page is there or has failed. */
  requests: ScreenRequests;
  onMessage?(text: string): void;
  testID?: string;
};

/** A web page that the server names, as one block of a screen. */
export function ServerPage({ url, firstHeight, requests, onMessage, testID }: Props) {
  const [height, setHeight] = useState(firstHeight);
  const [loadedUrl, setLoadedUrl] = useState<string>();
  const isLoading = loadedUrl !== url;
  useEffect(() => (isLoading ? requests.cover() : undefined), [isLoading, requests]);
  const ended = () => setLoadedUrl(url);
  return (
    <View testID={testID} style={{ height }}>
      <WebFrame
        source={{ uri: url }}
        scrollEnabled={false}
        onHeight={setHeight}
        onMessage={onMessage}
        onLoad={ended}
        onFail={ended}
      />
    </View>
  );
}
