/*
 * Reads player rating contests with their draft info, stats, payouts and results, and saves or
 * removes a lineup. The contest id is in the path of every call; where the contest type is sent,
 * reads put it in the query and writes in the body. Some answers are reshaped on the way back, by
 * nesting or renaming fields. The class is abstract, so its methods are reached through a
 * subclass.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id, RefusableAnswer } from '@/api/records/common';
import type {
  ContestDraftInfo,
  ContestEntry,
  ContestEntryInfo,
  ContestRecord,
  DraftStatSection,
  DraftStatsDisplay,
  LineupItem,
  LineupPlayer,
  PayoutInfo,
} from '@/api/records/contests';
import type { PlayerRatingContestTypes } from '@/constants/SharedConstants';
import { pick } from './pick';

interface ContestKey {
  contestId: Id;
  contestType?: PlayerRatingContestTypes;
}

/** `Api.Game`: contests in which members draft players and score with their ratings. */
export abstract class RatingContestDal extends DalBase {
  GetPlayerRatingContest = async (args: ContestKey & { source?: string }) => {
    const body = await this.Get<ContestEntryInfo>(path`/games/playerratingcontest/${args.contestId}`, {
      params: pick(args, 'contestType', 'source'),
    });
    // The extra level keeps `info` and `lineup` together under one name.
    // `GetPlayerRatingContestEmbed` returns the same shape, so code written for one can read the
    // other.
    return { playerRatingContestInfo: pick(body, 'info', 'lineup') };
  };

  /** Another member's lineup. */
  GetPlayerRatingContestEmbed = async (args: ContestKey & { userId?: Id | null; source?: string }) => {
    const body = await this.Get<ContestEntryInfo>(
      path`/games/playerratingcontest/${args.contestId}/view/${args.userId}`,
      { params: pick(args, 'contestType', 'source') },
    );
    return { playerRatingContestInfo: pick(body, 'info', 'lineup') };
  };

  GetPlayerRatingContestDraftInfo = async ({ contestId, contestType }: ContestKey) => {
    const body = await this.Get<{ info: ContestDraftInfo }>(
      path`/games/playerratingcontest/${contestId}/draftinfo`,
      { params: { contestType } },
    );
    return pick(body, 'info');
  };

  /**
   * Takes the id alone; the other reads here also send the contest type.
   */
  GetPlayerRatingContestStats = async ({ contestId }: { contestId: Id }) => {
    const body = await this.Get<{
      contest: ContestRecord;
      draftStats: DraftStatSection[];
      displayInfo: DraftStatsDisplay;
    }>(path`/games/playerratingcontest/${contestId}/stats`);
    return pick(body, 'contest', 'draftStats', 'displayInfo');
  };

  GetPlayerRatingPayoutInfo = async ({ contestId, contestType }: ContestKey) => {
    const body = await this.Get<{ info: PayoutInfo }>(
      path`/games/playerratingcontest/${contestId}/payoutinfo`,
      { params: { contestType } },
    );
    return pick(body, 'info');
  };

  SetPlayerRatingContestLineup = async (
    args: ContestKey & {
      lineup: LineupItem[];
      /** From a currency pool's key to the wager on it. */
      zibContestPools?: Record<string, number | null>;
    },
  ) => {
    // A refusal can come back as an ordinary answer, so a caller has to look at `success` and show
    // `message`, and not wait for an exception.
    const body = await this.Put<RefusableAnswer & { lineup: LineupPlayer[] }>(
      path`/games/playerratingcontest/${args.contestId}/lineup`,
      { data: pick(args, 'lineup', 'contestType', 'zibContestPools') },
    );
    // `updatedLineup` is the lineup as the server returns it. It holds `LineupPlayer` items and
    // not the `LineupItem` ones that were sent, so the two types must not be mixed up.
    return { ...pick(body, 'success', 'message'), updatedLineup: body.lineup };
  };

  /**
   * The contest type goes in the body of the DELETE, not in the query as it does for the reads.
   */
  RemovePlayerRatingContestLineup = async ({ contestId, contestType }: ContestKey) => {
    const body = await this.Delete<RefusableAnswer>(path`/games/playerratingcontest/${contestId}/lineup`, {
      data: { contestType },
    });
    return pick(body, 'success', 'message');
  };

  GetPagedContestResults = async (
    args: ContestKey & { zibContestType?: string; isGuillotine?: boolean; before?: number | null },
  ) => {
    // The default replaces undefined only, so the flag goes out as true or false even when the
    // caller leaves it out.
    const { isGuillotine = false } = args;
    // `isGuillotine` is added apart from the picked fields because `args` does not hold the
    // default. Picked from `args`, it would be undefined again for a caller that left it out.
    const body = await this.Get<{ contest: ContestRecord; entries: ContestEntry[] }>(
      path`/games/playerratingcontest/${args.contestId}/entries`,
      { params: { ...pick(args, 'before', 'contestType', 'zibContestType'), isGuillotine } },
    );
    return pick(body, 'contest', 'entries');
  };
}
