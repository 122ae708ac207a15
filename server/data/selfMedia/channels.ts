/*
 * Numbers the channels 601 to 606 by their order, which the ids written into diaries and stories
 * rely on.
 */
import type { ArticleChannel } from '../../../src/pages/media/accounts/article';

/** What articles of the self-media accounts are about. */
export const articleChannels: readonly ArticleChannel[] = ['废钢', '不锈钢', '有色金属', '钢厂动态', '期货', '经营之道'].map(
  (channelName, index) => ({ channelID: 601 + index, channelName }),
);

/**
 * Both ids are compared as text, so '603' finds 603; an unknown one gives undefined.
 */
export const findArticleChannel = (id: unknown) =>
  articleChannels.find(({ channelID }) => String(channelID) === String(id));
