/*
 * Builds the title, cover and body of an article into HTML once, when the page is created, and
 * hands them to a frame that shows them in reader styling. The bar's right item asks for
 * confirmation, then runs the callback that came with the page's parameters and goes back.
 */
import { PartsFrame } from '@/components/article/PartsFrame';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { articleStyle } from '@/services/html/articleStyle';
import { cleanHtml, escapeHtml } from '@/services/html/cleanHtml';
import { composedBody } from '@/services/html/composedBody';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';

import type { ArticleSubmission } from './article';

const PARTS = ['title', 'cover', 'content'];

/** Shows an article as its readers will see it; its author may publish it from here. */
export default class PublishPreviewPage extends BasePage {
  /**
   * Must stay above `parts`: field initialisers run in order, and `parts` reads it.
   */
  private readonly params = getParams(this);
  private readonly parts = partsOf(this.params.body ?? {});
  private readonly style = `${articleStyle(globals.font)}
    [data-part=title] { font-size: ${18 + globals.font}px; font-weight: bold; text-align: center }`;

  private readonly publish = (): void => {
    const { callback } = this.params;
    // Without a callback a confirmed publish does nothing, and the page stays open.
    const agree = () => {
      if (!callback) return;
      callback(false);
      this.goBack();
    };
    AlertUtils.alertWithMsg('确定需要发布吗?', '是的', agree, '取消');
  };

  render() {
    const bar = {
      title: '预览',
      rightItemTitle: '发布',
      rightItemFunc: this.publish,
      barBGColor: globals.__ZELVO_NUMBER_NAV_NAR_BG_COLOR__,
    };
    return (
      <ScreenFrame screen={this} bar={bar}>
        <PartsFrame style={this.style} names={PARTS} parts={this.parts} onLink={() => false} onMessage={() => {}} />
      </ScreenFrame>
    );
  }
}

/**
 * The title and cover address are escaped as plain text, while the body keeps its markup and goes
 * through `cleanHtml`. With no `defaultPicUrl` the cover is an empty string.
 */
const partsOf = ({ title, content, defaultPicUrl }: Partial<ArticleSubmission>) => ({
  title: escapeHtml(title),
  cover: defaultPicUrl ? `<img class="wide" src="${escapeHtml(defaultPicUrl)}">` : '',
  content: cleanHtml(composedBody(content ?? '')),
});
