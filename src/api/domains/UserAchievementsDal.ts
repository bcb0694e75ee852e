/*
 * Reads and reorders a user's trophies and badges, and fetches game views, poll records, ranked
 * days, draft lineups and the leaderboards around them. Reads about one person take a userId,
 * while the priority updates take none and so depend on the auth info sent with the request. The
 * leaderboards share the LeaderboardPage type and continue from a numeric `before`. The class sits
 * on top of UserCommunityDal, so one object offers these methods together with the community ones.
 */
import { path } from '@/api/path';
import type {
  BadgeCategory,
  BadgeRecord,
  BrawlTrophyRecord,
  DraftStatsRecord,
  GameViewsActiveInfo,
  LeaderboardPage,
  LeaderboardTrophyRecord,
  PlayerTrophyCounts,
  PlayerTrophyRecord,
  RankedDayRecord,
  SeasonPollWins,
  TeamPollRecord,
  TeamViewsRecord,
  WinLossRecord,
} from '@/api/records/achievements';
import type { Id, MenuOptionRecord, PriorityRecord, SuccessAnswer } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { pick } from './pick';
import { UserCommunityDal } from './UserCommunityDal';

/** No sport stands for all of them. */
interface UserSport {
  userId: Id;
  sport?: SportTypes | null;
}

/** `Api.User`: trophies, badges and the records that users set. */
export abstract class UserAchievementsDal extends UserCommunityDal {
  /**
   * With a limit, take the total from `count` and not from the length of `trophies`.
   */
  GetBrawlTrophies = async ({ userId, sport, limit }: UserSport & { limit?: number }) => {
    const body = await this.Get<{ trophies: BrawlTrophyRecord[]; count: number }>(
      path`/userbrawltrophies/${userId}`,
      { params: { sport, limit } },
    );
    return pick(body, 'trophies', 'count');
  };

  /**
   * Returns `top10` as a list separate from `trophies`; nothing here merges the two or removes
   * duplicates between them.
   */
  GetAllBrawlTrophies = async ({ userId, sport }: UserSport) => {
    const body = await this.Get<{
      trophies: BrawlTrophyRecord[];
      top10: BrawlTrophyRecord[];
      count: number;
    }>(path`/userallbrawltrophies/${userId}`, { params: { sport } });
    return pick(body, 'trophies', 'top10', 'count');
  };

  /**
   * The generic `priority` argument is renamed to brawlTrophyPriority for the server. The
   * leaderboard and player variants each use a key of their own, so the three bodies are not
   * interchangeable.
   */
  UpdateBrawlTrophyPriority = async (args: { sport?: SportTypes | null; priority: PriorityRecord[] }) => {
    const { sport, priority } = args;
    const body = await this.Put<SuccessAnswer>(path`/user/brawltrophies`, {
      data: { sport, brawlTrophyPriority: priority },
    });
    return pick(body, 'success');
  };

  /**
   * The sport is part of the path here, even when it is null, while the brawl trophy requests send
   * it as a param.
   */
  GetAllLeaderboardTrophies = async ({ userId, sport }: UserSport) => {
    const body = await this.Get<{ trophies: LeaderboardTrophyRecord[] }>(
      path`/user/${userId}/leaderboardtrophies/${sport}`,
    );
    return pick(body, 'trophies');
  };

  UpdateLeaderboardTrophyPriority = async (args: {
    sport?: SportTypes | null;
    priority: PriorityRecord[];
  }) => {
    const { sport, priority } = args;
    const body = await this.Put<SuccessAnswer>(path`/user/leaderboardtrophies`, {
      data: { sport, leaderboardTrophyPriority: priority },
    });
    return pick(body, 'success');
  };

  /**
   * Fetches one batch at a time: `start` and `limit` bound it, and totalCount comes with each
   * batch, so a caller can tell when to stop. With a totalCount of 45 and batches of 20, the third
   * one holds the last 5.
   */
  GetAllPlayerTrophies = async (
    args: UserSport & {
      start?: number;
      view?: string;
      playerId?: Id | null;
      /**
       * Accepts either a ready-made string or a list of numbers; both are handed on without
       * conversion.
       */
      hiddenRanks?: string | number[];
      limit?: number;
    },
  ) => {
    const { userId, sport, start, view, playerId, hiddenRanks, limit } = args;
    const body = await this.Get<{
      trophies: PlayerTrophyRecord[];
      counts: PlayerTrophyCounts;
      totalCount: number;
    }>(path`/user/${userId}/playertrophies/${sport}/batched`, {
      params: { view, limit, hiddenRanks, start, playerId },
    });
    return pick(body, 'trophies', 'counts', 'totalCount');
  };

  /**
   * The priority entries are typed unknown, so the compiler does not check their shape as it does
   * for the other trophy kinds.
   */
  UpdatePlayerTrophyPriority = async (args: { sport?: SportTypes | null; priority: unknown[] }) => {
    const { sport, priority } = args;
    const body = await this.Put<SuccessAnswer>(path`/user/playertrophies`, {
      data: { sport, playerTrophyPriority: priority },
    });
    return pick(body, 'success');
  };

  GetBadges = async ({ userId }: { userId: Id }) =>
    (await this.Get<{ badges: BadgeCategory[] }>(path`/user/${userId}/badges`)).badges;

  /**
   * The body is itself the badge, so it is wrapped here to give callers a `badgeInfo` field.
   */
  GetBadge = async ({ badgeId }: { badgeId: Id }) => ({
    badgeInfo: await this.Get<BadgeRecord>(path`/user/badge/${badgeId}`),
  });

  /**
   * Returns the bare boolean, unlike the trophy updates, which return an object. Testing one of
   * those objects directly would be true even for `{ success: false }`.
   */
  UpdateBadgePriority = async ({ badgePriority }: { badgePriority: PriorityRecord[] }) => {
    const body = await this.Put<SuccessAnswer>(path`/userbadgepriorities`, { data: { badgePriority } });
    return body.success;
  };

  GetGameViewsActiveInfo = async ({ userId, sport }: UserSport) => {
    const body = await this.Get<{ viewsActiveInfo: GameViewsActiveInfo }>(
      path`/user/${userId}/gameviewsactiveinfo`,
      { params: { sport } },
    );
    return pick(body, 'viewsActiveInfo');
  };

  GetGameViews = async ({ userId, sport }: UserSport) => {
    const body = await this.Get<{ gameViews: TeamViewsRecord[]; overallGameViews: number }>(
      path`/user/${userId}/gameviews`,
      { params: { sport } },
    );
    return pick(body, 'gameViews', 'overallGameViews');
  };

  /**
   * No user is named, only a sport and a place to continue from. Just `users` and `info` are
   * passed on, as in GetPollLeaderboard.
   */
  GetGameViewLeaderboard = async (args: { sport?: SportTypes | null; before?: number | null }) => {
    const { sport, before } = args;
    const body = await this.Get<LeaderboardPage>(path`/gameviewleaderboard`, { params: { sport, before } });
    return pick(body, 'users', 'info');
  };

  /**
   * overallRecord can be null while overallWins is still a number, so check the record before
   * reading from it.
   */
  GetPollRecords = async ({ userId, sport }: UserSport) => {
    const body = await this.Get<{
      pollRecords: TeamPollRecord[];
      overallRecord: WinLossRecord | null;
      overallWins: number;
      allPollWinRecords: SeasonPollWins[];
    }>(path`/user/${userId}/pollrecords`, { params: { sport } });
    return pick(body, 'pollRecords', 'overallRecord', 'overallWins', 'allPollWinRecords');
  };

  GetPollLeaderboard = async (args: { sport?: SportTypes | null; before?: number | null }) => {
    const { sport, before } = args;
    const body = await this.Get<LeaderboardPage>(path`/pollleaderboard`, { params: { sport, before } });
    return pick(body, 'users', 'info');
  };

  /**
   * The argument object is required even for the first page: pass `{}`, because destructuring
   * undefined would throw. Unlike the game view and poll leaderboards, this returns the whole
   * body.
   */
  GetUpvoteLeaderboard = async ({ before }: { before?: number | null }) =>
    this.Get<LeaderboardPage>(path`/upvoteleaderboard`, { params: { before } });

  /**
   * The sort options come with the days, so a caller can offer them and pass the chosen one back
   * as `sort`.
   */
  GetUserRankedDays = async (args: { userId: Id; start?: number; sort?: string }) => {
    const { userId, start, sort } = args;
    const body = await this.Get<{
      days: RankedDayRecord[];
      description: string;
      instructions: string;
      sortOptions: MenuOptionRecord[];
    }>(path`/rankeddays/${userId}`, { params: { start, sort } });
    return pick(body, 'days', 'description', 'instructions', 'sortOptions');
  };

  GetUserRankedDaysLeaderboard = async ({ before }: { before?: number | null }) =>
    this.Get<LeaderboardPage>(path`/getuserrankeddaysleaderboard`, { params: { before } });

  GetSportBrawlUserStats = async ({ userId }: { userId: Id }) => {
    const body = await this.Get<{ stats: DraftStatsRecord[]; maxInitRows: number }>(
      path`/sportbrawluserstats/${userId}`,
    );
    return pick(body, 'stats', 'maxInitRows');
  };

  /**
   * `season` is typed as an Id here, not as a Season, and `beforeDay` is a day string where the
   * leaderboards take a number.
   */
  GetUserDraftLineups = async (
    args: UserSport & { season?: Id; draftStatType?: string; beforeDay?: string | null },
  ) => {
    const { userId, sport, season, draftStatType, beforeDay } = args;
    // Each entry nests its contest under `info`. The contest's own `day` is separate from
    // displayDay, so text meant for display need not be parsed.
    const body = await this.Get<{
      userDraftInfos: { info: { contest: { id: Id; day: string }; displayDay: string } }[];
    }>(path`/userdraftlineups/${userId}`, { params: { sport, season, draftStatType, beforeDay } });
    return pick(body, 'userDraftInfos');
  };
}
