/*
 * Puts a PDF between a navigator bar and a share button that stays at the bottom. The document
 * view gets the url from the screen's params and reports a path through `onLoaded`. The page keeps
 * that path and sends it along with the params when the user taps the button. Until the report
 * comes the path is null, and a tap then shares with that null.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { Icon } from '@/components/icons/Icon';
import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { PdfDocument } from '@/native/documents/PdfDocument';
import { getParams } from '@/services/links/navigation';
import { shareDocument } from '@/services/sharing/shareDocument';
import { globals } from '@/base/globals';

/** Shows a PDF document and shares it to WeChat. */
export default class PDFViewPage extends BasePage {
  private readonly params: { url: string; title?: string } = getParams(this);
  /**
   * A plain field and not state, because nothing drawn depends on it and a new path needs no new
   * render.
   */
  private path: string | null = null;

  protected showStatusBar(): void {}

  protected logsPageView(): boolean {
    return false;
  }

  /**
   * Reads the path at the moment of the tap, so it sends whatever was reported last. The spread
   * comes first, so `path` would win over a param of the same name. The arrow keeps `this` when
   * the button calls it.
   */
  private readonly share = (): void => {
    shareDocument({ ...this.params, path: this.path });
  };

  render(): ReactNode {
    return (
      <View style={styles.page}>
        <View style={styles.bar}>
          <ZVNavigatorBar title={this.params.title} navigation={this.props.navigation} />
        </View>
        <View style={styles.document}>
          <PdfDocument url={this.params.url} onLoaded={(path) => (this.path = path)} />
        </View>
        <View style={[styles.bottom, !globals.__IS_ANDROID__ && styles.aboveEdge]}>
          <ZVTouchableOpacity accessibilityRole="button" style={styles.share} onPress={this.share}>
            <View style={styles.wechat}>
              <Icon name="chat" size={20} color="white" />
            </View>
            <Text style={styles.label}>分享至微信</Text>
          </ZVTouchableOpacity>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  /** A zoomed document can reach beyond its area. */
  bar: { zIndex: 1 },
  document: { flex: 1, overflow: 'hidden' },
  bottom: {
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: '#cccccc',
    backgroundColor: 'white',
  },
  aboveEdge: { marginBottom: 10 },
  share: { alignItems: 'center' },
  wechat: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#07c160',
  },
  label: { marginTop: 3, fontSize: 13, color: 'black' },
});
