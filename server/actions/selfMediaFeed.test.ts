/*
 * Plays one reader who follows, praises and comments, then takes back the follow and the praise,
 * and checks that the feed card, the lists of people and the author's notices agree after each
 * round. The actions of four modules are merged, because one deed has to show in the replies of
 * others.
 */
import type { FanItem } from '../../src/pages/media/feed/components/FansRowView';
import type { TipItem } from '../../src/pages/media/feed/components/TipRow';
import type { ZelvoFeedItem } from '../../src/pages/media/feed/feedItem';
import { openTestAccount, sampleAccounts } from '../users/accounts';
import { commentActions } from './comments';
import { selfMediaFeedActions } from './selfMediaFeed';
import { selfMediaNoticeActions } from './selfMediaNotices';
import { socialActions } from './social';

const author = { id: 'author', accountId: sampleAccounts.author.id as number };
const actions = { ...commentActions, ...selfMediaFeedActions, ...selfMediaNoticeActions, ...socialActions };
const run = (action: string, body: object, session = author) => actions[`business/${action}.do`](body, session);

test('card, fans, follows and notices tell the same of a reader', () => {
  // The reader needs an author's account too, since following and praising are refused to accounts
  // without one.
  const corpID = openTestAccount('author').id;
  const reader = { id: 'reader', accountId: corpID };
  // Asks the feed anew at each call, so it shows the present state; channel 600 stands for all
  // articles.
  const card = () =>
    (run('queryZelvoListArticle', { channelID: 600 }, reader) as ZelvoFeedItem[]).find((item) => item.corpID === author.accountId)!;
  const peopleIn = (action: string, of: number) => (run(action, { corpID: of }) as FanItem[]).map((person) => person.corpID);
  const notices = () => (run('getTips', {}) as TipItem[]).filter((tip) => tip.corpID === corpID).map(({ type }) => type);
  // Kept from before the deeds, because the sample article may already have fans, praises and
  // comments; the checks count from these.
  const { zelvoSignID, generalID, countFans, praises, comments } = card();

  run('saveZelvoSignFollow', { zelvoSignID }, reader);
  run('savePraise', { generalID }, reader);
  run('saveComment', { generalID, content: '同意' }, reader);
  expect(card()).toMatchObject({
    isFollow: true,
    countFans: countFans! + 1,
    isPraise: true,
    praises: praises! + 1,
    comments: comments! + 1,
  });
  // The newest fan is expected first; others may follow.
  expect(peopleIn('queryMyFans', author.accountId)[0]).toBe(corpID);
  expect(peopleIn('queryMyFollow', corpID)).toEqual([author.accountId]);
  // Sorted by type, so the check does not depend on the times of the two notices.
  expect(notices().sort()).toEqual(['comment', 'praise']);

  run('deleteZelvoSignFollow', { zelvoSignID }, reader);
  // The same action a second time removes the praise. The comment stays, so its notice is the one
  // left at the end.
  run('savePraise', { generalID }, reader);
  expect(card()).toMatchObject({ isFollow: false, countFans, isPraise: false, praises });
  expect(peopleIn('queryMyFollow', corpID)).toEqual([]);
  expect(notices()).toEqual(['comment']);
});
