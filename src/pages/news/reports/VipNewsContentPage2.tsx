/*
 * Shows a report's PDF, found by the article ID in the navigation parameters. The server is asked
 * for the issue after mounting, the `pdfUrl` of its reply goes into the state, and only then is
 * the PDF component drawn. That component hands back a path once it has loaded, which sharing
 * passes on with the address and the title.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ShareButton } from '@/components/share/ShareButton';
import { PdfDocument } from '@/native/documents/PdfDocument';
import { doubtSession } from '@/services/http/session';
import { getParams } from '@/services/links/navigation';
import { shareDocument } from '@/services/sharing/shareDocument';
import type { ScreenProps } from '@/base/navigationTypes';

import type { ReportInfo, ReportRow } from './report';
import { ReportLogo } from './ReportLogo';

type State = { url: string | null };

/** Shows one issue of a research report. */
export default class VipNewsContentPage2 extends BasePage<ScreenProps, State> {
  private readonly params: Pick<ReportRow, 'articleID' | 'title'> = getParams(this);
  /**
   * Kept outside the state because nothing drawn depends on it. It stays null until the document
   * has loaded, so sharing before then passes null.
   */
  private path: string | null = null;

  state: State = { url: null };

  protected showStatusBar(): void {}

  protected logsPageView(): boolean {
    return false;
  }

  protected screenDidMount(): void {
    this.loadReport();
  }

  protected userDidChange(shown: () => void): void {
    // Who reads it stays at his page.
    if (this.state.url && this.userWatch.isForSameUser()) shown();
    else this.loadReport(shown);
  }

  private loadReport(shown?: () => void): void {
    const { articleID } = this.params;
    const show = ({ pdfUrl }: ReportInfo) => this.setState({ url: pdfUrl ?? null }, shown);
    this.requests.load<ReportInfo>('report/info.do', { articleID }, show, {
      // A null reply or one without an address leaves nothing to draw, so neither is accepted.
      accepts: (info) => Boolean(info?.pdfUrl),
      // Owners miss it when the server has forgotten them; the login brings it.
      failed: doubtSession,
    });
  }

  private readonly share = (): void => {
    const { title = '' } = this.params;
    const { url } = this.state;
    // The default above replaces only a missing title; `||` also catches an empty one for the file
    // name. Without an address a press does nothing.
    if (url) shareDocument({ url, title, path: this.path, fileName: title || '报告' });
  };

  render(): ReactNode {
    const { url } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{
          titleView: <ReportLogo />,
          showBarBorderBottomLine: true,
          rightItemView: <ShareButton label="分享报告" onPress={this.share} />,
        }}
      >
        <View style={styles.document}>
          {url && <PdfDocument url={url} onLoaded={(path) => (this.path = path)} />}
        </View>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  /** A zoomed document stays within its area. */
  document: { flex: 1, overflow: 'hidden' },
});
