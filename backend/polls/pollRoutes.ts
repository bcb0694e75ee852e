/*
 * Answers requests about a single poll: reading it, voting, searching its options, and listing
 * results and voters. The routes reach their poll through pollOf, which turns an unknown id into a
 * 404. A vote first collects the objections of the polls and of the wager cards, and changes
 * either of them only when there is none.
 */
import { omit, orderBy, sumBy } from 'es-toolkit';
import type { Id, RefusableAnswer } from '../../src/api/records/common';
import type {
  PollOptionRecord,
  PollRecord,
  PollResponseRecord,
  PollResultRecord,
} from '../../src/api/records/polls';
import type { UserRecord } from '../../src/api/records/users';
import type { SportTypes } from '../../src/constants/SharedConstants';
import { briefRecord } from '../accounts/Account';
import { Posts } from '../games/Posts';
import { listOf } from '../listOf';
import { pageBefore } from '../paging';
import { contains } from '../search';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Polls } from './Polls';
import { WagerCards } from './WagerCards';

interface Submission extends PollResponseRecord {
  userPassIds?: Id[];
  removeUserPassIds?: Id[];
  userPassSport?: SportTypes;
  isClear?: boolean;
}

type Submitted = RefusableAnswer & { userPassIdsApplied?: Id[]; passPicksRemainingDisplay?: string };

/** The poll that a request names. It is made with its post, whose id it has. */
export function pollOf(world: World, pollId: Id) {
  // Called for its effect, and the result is dropped. Without it, a poll whose post nobody has
  // asked for yet would be reported as missing.
  world.of(Posts).find(Number(pollId));
  const poll = world.of(Polls).find(pollId);
  if (!poll) throw new Refusal(404, `There is no poll ${pollId}`);
  return poll;
}

export function pollRoutes(route: Route, world: World): void {
  const polls = world.of(Polls);

  route(
    'GET /polls/:pollId',
    ({ params, viewer }): { poll: PollRecord; response: PollResponseRecord | null } => {
      const poll = pollOf(world, params.pollId);
      const vote = viewer && poll.votes.get(viewer);
      // Visitors and people who have not voted get the plain record, with no response and no word
      // of cards.
      if (!vote) return { poll: poll.record, response: null };
      const cards = world.of(WagerCards).on(poll, viewer);
      return {
        poll: {
          ...poll.record,
          appliedPassInfos: cards.map(({ id }) => ({ pollId: poll.id, userPassId: id })),
        },
        response: omit(vote, ['account', 'createdAt']),
      };
    },
  );

  route('PUT /polls/:pollId', ({ params, body, account }): Submitted => {
    const poll = pollOf(world, params.pollId);
    const cards = world.of(WagerCards);
    // What is left in ids are the two lists of cards, to add and to remove.
    const {
      pollOptionId = 0,
      wager,
      label,
      avatarSource,
      isClear,
      userPassSport,
      ...ids
    } = body<Submission>();
    // A null pick takes the vote back. Cards sent along with it are then ignored.
    const pick = isClear ? null : { pollOptionId, wager, label, avatarSource };
    const added = pick ? listOf(ids.userPassIds) : [];
    // Both objections are asked for before anything changes, so a refused request leaves vote and
    // cards as they were. The cards are only asked when the vote itself is fine.
    const message = polls.objection(poll, account, pick) ?? cards.objection(poll, account, added);
    if (message) return { success: false, message };

    // A function, because it is needed twice: before the change to know what a clear removes, and
    // after it for the answer.
    const applied = () => cards.on(poll, account).map(({ id }) => id);
    // Clearing takes off every card that the account has on this poll, whichever ones the request
    // lists.
    const removed = isClear ? applied() : listOf(ids.removeUserPassIds);
    polls.vote(poll, account, pick);
    cards.change(poll, account, added, removed);
    return {
      success: true,
      message: removed.length > 0 ? 'Card removed' : added.length > 0 ? 'Card applied' : undefined,
      userPassIdsApplied: applied(),
      passPicksRemainingDisplay: cards.remainingDisplay(account, userPassSport),
    };
  });

  route('GET /polls/:pollId/options', ({ params, query }): { options: PollOptionRecord[] } => ({
    options: pollOf(world, params.pollId).options.filter(({ label }) => contains(label, query.query)),
  }));

  route('GET /polls/:pollId/results', ({ params }): { results: PollResultRecord[] } => {
    const poll = pollOf(world, params.pollId);
    const { options } = poll;
    // Summed over all options, not only those shown, so that the percentages refer to all votes.
    // Counts of 6 and 3 give 67% and 33%.
    const total = sumBy(options, ({ count }) => count);
    // An option without votes is left out unless it has won. Before the decision the outcome is
    // null, and only the counts matter.
    const shown = options.filter(({ id, count }) => count > 0 || poll.draft.outcome()?.includes(Number(id)));
    // Equal counts still get different ranks, in the order of the options.
    const results = orderBy(shown, ['count'], ['desc']).map(({ id, label, count }, index) => ({
      id,
      label,
      rank: index + 1,
      subLabel: `${Math.round((count / total) * 100)}%`,
      tertiaryLabel: `${count} ${count === 1 ? 'pick' : 'picks'}`,
      player: poll.choice(id)?.player,
      team: poll.choice(id)?.team,
    }));
    return { results };
  });

  route('GET /polls/:pollId/option/:pollOptionId/uservotes', ({ params, query }): { users: UserRecord[] } => {
    const votes = pageBefore(pollOf(world, params.pollId).votesFor(params.pollOptionId), query.before);
    // The time of the vote goes out with each user, because a client sends the last one back as
    // before to get the next page.
    return { users: votes.map(({ account, createdAt }) => ({ ...briefRecord(account), createdAt })) };
  });
}
