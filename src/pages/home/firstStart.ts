import { askAhead } from '@/services/http/askAhead';
import { resultOf } from '@/services/http/dataServer';
import { firstPage } from '@/services/storage/cachedReplies';
import { globals } from '@/base/globals';

import { FEED_ACTION, feedFields, feedPage, RECOMMENDED, recommendedFields } from './feed/feedRequest';
import { CHANNELS_REQUEST, hasChannels, takeChannels } from './homeNavigation';

/** At a first start nothing is stored: the channels and the first of them come side by side. */
export async function askForFirstContent(): Promise<void> {
  if (globals.shownChannels) return;
  const fields = await feedFields(recommendedFields());
  // The longer answer first, so that both are there together.
  const feed = askAhead(FEED_ACTION, feedPage(RECOMMENDED, 1, fields));
  const channels = askAhead(...CHANNELS_REQUEST);
  const page = await feed;
  // What isn't drawn yet begins with the answers, as it does with stored ones.
  if (page?.ok === true) firstPage.save({ result: resultOf(page) });
  const reply = await channels;
  if (reply?.ok === true && hasChannels(resultOf(reply))) takeChannels(resultOf(reply));
}
