/*
 * Manages squads of players and groups of tracked stats, and reads the plays, performances and day
 * info that belong to them. An existing squad or group is addressed by its id, while creating one
 * also needs the sport. The editor info can bring a group that exists already, and its id, passed
 * on to `CreateStatTrackerGroup`, makes that call a replacement. Callers keep the paging cursors
 * themselves. The class is abstract, so its methods are reached through a subclass.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Day, Id, RefusableAnswer, Season, SuccessAnswer, Timestamp } from '@/api/records/common';
import type { EmojiUsageRecord, PlayerBoxScoreRecord, PlayRecord } from '@/api/records/content';
import type {
  SquadRecord,
  StatTrackerDay,
  StatTrackerEditorInfo,
  StatTrackerGroupInfo,
  StatTrackerGroupRecord,
  TrackedStat,
} from '@/api/records/stats';
import type { PlayFeedViewFrames, PlayFeedViews, SportTypes } from '@/constants/SharedConstants';
import { pick } from './pick';

/**
 * Shared by the two squad feeds. `beforeValue` is a numeric cursor, to which each feed adds time
 * or id cursors of its own.
 */
interface SquadListArgs {
  squadId: Id;
  view?: PlayFeedViews;
  viewFrame?: PlayFeedViewFrames;
  beforeValue?: number | null;
}

/** `Api.Player`: a member's squads of players, and the stats that a member tracks through a day. */
export abstract class StatTrackerDal extends DalBase {
  /**
   * The day info comes along with the squads but may be missing.
   */
  GetSquads = async ({ sport }: { sport: SportTypes }) => {
    const body = await this.Get<{ statTrackerInfo?: StatTrackerDay; squads: SquadRecord[] }>(path`/squads`, {
      params: { sport },
    });
    return pick(body, 'statTrackerInfo', 'squads');
  };

  GetSquadById = async ({ squadId }: { squadId: Id }) =>
    pick(await this.Get<{ squad: SquadRecord }>(path`/squads/${squadId}`), 'squad');

  /**
   * The sport is given only at creation; `UpdateSquad` has no way to change it.
   */
  CreateSquad = async (args: { sport: SportTypes; name: string; playerIds: Id[] }) => {
    const body = await this.Post<{ squad: SquadRecord }>(path`/squads`, {
      data: pick(args, 'sport', 'name', 'playerIds'),
    });
    return pick(body, 'squad');
  };

  /**
   * Name and players are both required, so a caller that changes one has to send the other with
   * its present value.
   */
  UpdateSquad = async (args: { squadId: Id; name: string; playerIds: Id[] }) => {
    const body = await this.Put<{ squad: SquadRecord }>(path`/squads/${args.squadId}`, {
      data: pick(args, 'name', 'playerIds'),
    });
    return pick(body, 'squad');
  };

  DeleteSquad = async ({ squadId }: { squadId: Id }) =>
    pick(await this.Delete<SuccessAnswer>(path`/squads/${squadId}`), 'success');

  /**
   * `squadId` is not among the picked fields because the path already carries it.
   */
  GetPlaysForSquad = async (args: SquadListArgs & { beforeCreatedAt?: Timestamp | null }) => {
    const body = await this.Get<{ plays: PlayRecord[]; emojiUsages: EmojiUsageRecord[] }>(
      path`/squads/${args.squadId}/plays`,
      { params: pick(args, 'view', 'viewFrame', 'beforeCreatedAt', 'beforeValue') },
    );
    return pick(body, 'plays', 'emojiUsages');
  };

  /**
   * The place in the feed can be given by up to three cursors: `beforeValue`, `beforeDateTime` and
   * `beforeId`. They are passed on as they are, and nothing here checks that they come from the
   * same item.
   */
  GetPerformancesForSquad = async (
    args: SquadListArgs & { day?: Day | null; beforeDateTime?: Timestamp | null; beforeId?: Id | null },
  ) => {
    const body = await this.Get<{ playerBoxScores: PlayerBoxScoreRecord[]; emojiUsages: EmojiUsageRecord[] }>(
      path`/squads/${args.squadId}/performances`,
      { params: pick(args, 'view', 'viewFrame', 'beforeId', 'beforeValue', 'beforeDateTime', 'day') },
    );
    return pick(body, 'playerBoxScores', 'emojiUsages');
  };

  /**
   * Only the sport is required, and it goes in the query, not in the path as for the groups.
   */
  GetStatTrackerInfo = async (args: {
    sport: SportTypes;
    day?: Day | null;
    week?: string | null;
    season?: Season | null;
  }) => {
    const body = await this.Get<{ statTrackerInfo?: StatTrackerDay }>(path`/stattrackers`, {
      params: pick(args, 'sport', 'day', 'week', 'season'),
    });
    return pick(body, 'statTrackerInfo');
  };

  /** What the editor of a group offers, and the group itself when there is one already. */
  GetStatTrackerStatsInfo = async (args: {
    sport: SportTypes;
    day: Day;
    week?: string | null;
    statTrackerGroupId?: Id | null;
  }) => {
    // The version is fixed here and callers cannot choose it. The type of the answer has to be
    // looked at again if the number changes.
    const body = await this.Get<{ info: StatTrackerEditorInfo; statTrackerGroup?: StatTrackerGroupRecord }>(
      path`/stattrackergroups/${args.sport}/info`,
      { params: { ...pick(args, 'day', 'week', 'statTrackerGroupId'), version: 1 } },
    );
    return pick(body, 'info', 'statTrackerGroup');
  };

  /**
   * The id goes out twice, in the path and in the query. `info` is a `StatTrackerGroupInfo` here,
   * not the `StatTrackerEditorInfo` that `GetStatTrackerStatsInfo` returns under the same name.
   */
  GetStatTrackerGroupById = async ({ statTrackerGroupId }: { statTrackerGroupId: Id }) => {
    const body = await this.Get<{ info: StatTrackerGroupInfo; statTrackerGroup?: StatTrackerGroupRecord }>(
      path`/stattrackergroups/${statTrackerGroupId}`,
      { params: { statTrackerGroupId } },
    );
    return pick(body, 'info', 'statTrackerGroup');
  };

  /**
   * The segment after `stattrackergroups` is a sport here but a group id in
   * `GetStatTrackerGroupById`, so the arguments are not interchangeable.
   */
  GetAllStatTrackerGroups = async ({ sport, before }: { sport: SportTypes; before?: Timestamp | null }) => {
    const body = await this.Get<{ statTrackerGroups: StatTrackerGroupRecord[] }>(
      path`/stattrackergroups/${sport}/all`,
      { params: { before } },
    );
    return pick(body, 'statTrackerGroups');
  };

  /** With an id it replaces that group. */
  CreateStatTrackerGroup = async (args: {
    sport: SportTypes;
    stats: TrackedStat[];
    notificationType?: string;
    day: Day;
    statTrackerGroupId?: Id;
  }) => {
    // Creating and replacing are the same POST to the same path, and only `statTrackerGroupId` in
    // the body tells them apart. An id left over in `args` therefore overwrites a group where a
    // new one was wanted.
    const body = await this.Post<{ statTrackerGroup: StatTrackerGroupRecord }>(
      path`/stattrackergroups/${args.sport}`,
      { data: pick(args, 'stats', 'notificationType', 'statTrackerGroupId', 'day') },
    );
    return pick(body, 'statTrackerGroup');
  };

  DeleteStatTrackerGroup = async ({ statTrackerGroupId }: { statTrackerGroupId: Id }) =>
    pick(await this.Delete<SuccessAnswer>(path`/stattrackergroups/${statTrackerGroupId}`), 'success');

  /** Takes another member's group over as one's own. */
  TailStatTrackerGroup = async ({ statTrackerGroupId }: { statTrackerGroupId: Id }) => {
    // The id in the path is all that is sent. The answer holds no group, so a caller that wants to
    // show the result has to fetch it.
    const body = await this.Put<RefusableAnswer>(path`/stattrackergroups/${statTrackerGroupId}/tail`);
    return pick(body, 'success', 'message');
  };
}
