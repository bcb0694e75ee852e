/*
 * Loads polls and their posts, and sends a member's answers to them. Lists and single polls are
 * read with GET, while responses and streak cashouts are PUT requests that can be marked with
 * `isPayment`. A screen can load a poll, search its options and submit the chosen id, carrying
 * that id itself because the class keeps nothing between calls.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Day, Id, MediaSource, OptionRecord, RefusableAnswer, Timestamp } from '@/api/records/common';
import type { GameRecord, PostRecord } from '@/api/records/content';
import type { PollStreakInfo } from '@/api/records/contests';
import type { PollOptionRecord, PollRecord, PollResponseRecord, PollResultRecord } from '@/api/records/polls';
import type { UserRecord } from '@/api/records/users';
import { pick } from '@/api/tools/pick';
import type { SportTypes } from '@/constants/SharedConstants';

/**
 * Only `pollId` is required, and it goes into the address. The rest forms the body, so a change of
 * label or passes can be sent without naming an option.
 */
interface PollResponse {
  pollId: Id;
  pollOptionId?: Id | null;
  /** Passes that raise what the pick earns, and those taken off it again. */
  userPassIds?: Id[];
  removeUserPassIds?: Id[];
  userPassSport?: SportTypes;
  wager?: number | null;
  /** How the pick is shown. */
  label?: string | null;
  avatarSource?: MediaSource | null;
  /** Takes the response back. */
  isClear?: boolean;
}

interface PollPostsArgs {
  sport: SportTypes;
  before?: Timestamp | null;
}

export class PollDal extends DalBase {
  GetPollsInfoForSport = async ({ sport }: { sport: SportTypes }) => {
    // The device's time zone name, such as `Europe/Paris`, is read anew on each call and sent
    // along, since where a day begins depends on the zone.
    const body = await this.Get<{ dayOptions: OptionRecord[]; typeOptions: OptionRecord[] }>(
      path`/polls/sport/${sport}/info`,
      { params: { timezone: Intl.DateTimeFormat().resolvedOptions().timeZone } },
    );
    return pick(body, 'dayOptions', 'typeOptions');
  };

  GetPollsForSportDay = async (args: PollPostsArgs & { day?: Day | null; type?: Id | null }) => {
    const body = await this.Get<{ posts: PostRecord[]; games: GameRecord[] }>(
      path`/polls/sport/${args.sport}/day`,
      { params: pick(args, 'day', 'type', 'before') },
    );
    return pick(body, 'posts', 'games');
  };

  GetGeneralPollPostsForSport = async ({ sport, before }: PollPostsArgs) => {
    const body = await this.Get<{ posts: PostRecord[] }>(path`/polls/sport/${sport}/general`, {
      params: { before },
    });
    return pick(body, 'posts');
  };

  GetPlayerPollPostsForSport = async ({ sport, before }: PollPostsArgs) => {
    const body = await this.Get<{ posts: PostRecord[] }>(path`/polls/sport/${sport}/player`, {
      params: { before },
    });
    return pick(body, 'posts');
  };

  /** The poll with the signed-in user's response. */
  GetPoll = async ({ pollId }: { pollId: Id }) => {
    const { poll, response } = await this.Get<{ poll: PollRecord; response?: PollResponseRecord | null }>(
      path`/polls/${pollId}`,
    );
    // The response arrives beside the poll and is moved onto it. It is spread last, so it replaces
    // any `response` already in the poll, even when it is null or undefined.
    return { poll: { ...poll, response } };
  };

  GetPollResults = async ({ pollId }: { pollId: Id }) =>
    pick(await this.Get<{ results: PollResultRecord[] }>(path`/polls/${pollId}/results`), 'results');

  SubmitPollResponse = async (args: PollResponse) => {
    // `isPayment` is true for a nonzero wager or a nonempty list of passes. A wager of 5 gives
    // true, a wager of 0 with empty lists gives false, and taking passes off counts just like
    // adding them.
    const body = await this.Put<
      RefusableAnswer & { userPassIdsApplied?: Id[]; passPicksRemainingDisplay?: string }
    >(path`/polls/${args.pollId}`, {
      isPayment: Boolean(args.wager || args.userPassIds?.length || args.removeUserPassIds?.length),
      data: pick(
        args,
        'pollOptionId',
        'userPassIds',
        'removeUserPassIds',
        'userPassSport',
        'wager',
        'label',
        'avatarSource',
        'isClear',
      ),
    });
    return pick(body, 'success', 'message', 'userPassIdsApplied', 'passPicksRemainingDisplay');
  };

  /** Suggestions with the `key` and `name` that the search selector reads. */
  SearchOptions = async ({ pollId, query }: { pollId: Id; query?: string }) => {
    // The query is optional and is forwarded as given. The selection on this side adds fields but
    // removes no options.
    const { options } = await this.Get<{ options: PollOptionRecord[] }>(path`/polls/${pollId}/options`, {
      params: { query },
    });
    return options.map((option) => ({ ...option, key: option.id, name: option.label }));
  };

  UserVotesByPollOption = async (args: { pollId: Id; pollOptionId: Id; before?: Timestamp | null }) => {
    const { pollId, pollOptionId, before } = args;
    const body = await this.Get<{ users: UserRecord[] }>(
      path`/polls/${pollId}/option/${pollOptionId}/uservotes`,
      { params: { before } },
    );
    return pick(body, 'users');
  };

  GetDailyPollStreakInfo = async ({ sport, pollId }: { sport: SportTypes; pollId: Id }) => {
    const body = await this.Get<{ streakInfo: PollStreakInfo }>(path`/polls/${sport}/userstreak/${pollId}`);
    return pick(body, 'streakInfo');
  };

  /**
   * Marked as a payment on each call, unlike `SubmitPollResponse`, which works it out from its
   * arguments. The poll's id is sent in the address and again in the body.
   */
  CashoutDailyPollStreak = async ({ sport, pollId }: { sport: SportTypes; pollId: Id }) => {
    const body = await this.Put<RefusableAnswer & { streakInfo: PollStreakInfo }>(
      path`/polls/${sport}/userstreak/${pollId}/cashout`,
      { isPayment: true, data: { pollId } },
    );
    // The streak is returned along with `success` and `message`, so a caller can refresh its
    // display from this answer without calling `GetDailyPollStreakInfo` again.
    return pick(body, 'success', 'message', 'streakInfo');
  };
}
