/*
 * Serves the votes on market sentiment and takes part in counting them. The vote objects are
 * shared data that saveVote changes in place, while voters remembers who has voted, so both have
 * to be updated together.
 */
import type { VoteItem, VoteReply, Votes } from '../../src/pages/data/votes';
import { type Actions, Failure } from '../action';
import { votes } from '../data/series/votes';
import { Marks } from '../users/marks';
import type { Session } from '../http/session';

type Vote = (typeof votes)[number];

/** Who has voted; visitors count by their phone. */
const voters = new Marks<string>();
const voterOf = ({ accountId, id }: Session) => String(accountId ?? id);

/**
 * isVoted is the same on all choices of a vote: it tells that this user has voted, not for which
 * choice.
 */
const itemsOf = ({ id, choices }: Vote, session: Session): VoteItem[] =>
  choices.map((choice) => ({
    itemID: choice.id,
    voteID: id,
    itemTitle: choice.title,
    itemNumber: choice.votes,
    color: choice.color,
    isVoted: voters.has(id, voterOf(session)),
  }));

export const votesFor = (session: Session): Votes => Object.fromEntries(votes.map((vote) => [vote.topic, itemsOf(vote, session)]));

export const sentimentActions: Actions = {
  'treasure/queryVote.do': (_body, session): VoteReply => ({
    vote: votesFor(session),
    data: '@origin/data2/treasure/forecasts.html',
    title: '近期市场情绪',
  }),

  'treasure/saveVote.do': ({ itemID, voteID }, session): VoteItem[] => {
    const vote = votes.find(({ id }) => String(id) === String(voteID));
    // Sought within the chosen vote alone, so an itemID that belongs to another vote is refused.
    const choice = vote?.choices.find(({ id }) => String(id) === String(itemID));
    if (!vote || !choice) throw new Failure('该投票已结束');
    if (voters.has(vote.id, voterOf(session))) throw new Failure('您已投过票');
    // Reached after both checks, so a refused vote changes no number. The mark set next is what
    // stops a second one.
    choice.votes++;
    voters.set(vote.id, voterOf(session), true);
    return itemsOf(vote, session);
  },
};
