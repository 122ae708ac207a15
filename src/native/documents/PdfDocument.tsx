import { Platform, StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';
import { WebView } from 'react-native-webview';

import { useLivingView } from './useLivingView';

export type PdfDocumentProps = {
  url: string;
  /** Takes the place on this device where the document was put; an iPhone keeps none. */
  onLoaded(path: string): void;
};

/** Shows the document at a web address; one that doesn't load leaves the area empty. */
export function PdfDocument({ url, onLoaded }: PdfDocumentProps) {
  const { life, events } = useLivingView();
  if (Platform.OS === 'ios') {
    return (
      <WebView
        key={life}
        {...events}
        style={styles.document}
        source={{ uri: url }}
        bounces={false}
        scalesPageToFit={false}
        automaticallyAdjustContentInsets={false}
        decelerationRate="normal"
        mixedContentMode="compatibility"
      />
    );
  }
  return (
    <Pdf
      style={styles.document}
      source={{ uri: url, cache: true }}
      trustAllCerts={false}
      onLoadComplete={(_pages, path) => onLoaded(path)}
      onError={() => undefined}
    />
  );
}

const styles = StyleSheet.create({ document: { flex: 1, backgroundColor: 'white' } });
