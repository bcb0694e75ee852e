/*
 * Loads a game's statistics page by page, keeps them current from socket pushes, and exposes them
 * as observable fields for the tabs to read. The fetched reply and the socket's `InitialData` both
 * go through `takeSnapshot`, which merges players but replaces the teams, the box score and the
 * figures. `Updated` and `LeaderboardUpdated` then change only parts of what is held. Box score
 * records become models through the two stores, under this component's registration id.
 */
import { isEqual, sortBy } from 'es-toolkit';
import { observable, observableRef, observableStruct } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { PlayerBoxScoreRecord } from '@/api/records/content';
import type { TournamentLeader } from '@/api/records/gameDetails';
import type {
  GameBoxScore,
  GameFigures,
  GameKey,
  GameStats,
  GameStatsMetadata,
  GameTeamComparison,
} from '@/api/records/games';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers, type FetchOptions } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled, type SocketProps } from '@/core/screens/SocketEnabled';
import { ArrayTools } from '@/core/tools/ArrayTools';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { TeamBoxScoreStore } from '@/models/sports/TeamBoxScoreStore';

type Snapshot = Partial<Pick<GameStats, 'stats' | 'gameBoxScore' | 'playerBoxScores'>>;

/** Holds a game's statistics for all the pages that show them, and draws nothing. */
@SocketEnabled(SocketTypes.GameStats)
@ContentRegistrationEnabled
@FetchEnabled
export class GameStatsManager extends ScreenComponent<GameKey & SocketProps> {
  /**
   * Compared by content, so assigning an equal object notifies no observer. That suits figures
   * that are rebuilt with each push.
   */
  @observableStruct accessor stats: GameFigures = {};
  @observableStruct accessor gameBoxScore: GameBoxScore | null = null;
  /**
   * The fields held by reference notify only on assignment. Changing such an array in place would
   * go unseen, so each handler builds a new one.
   */
  @observableRef accessor teamBoxScores: readonly TeamBoxScoreModel[] = [];
  @observableRef accessor playerBoxScores: readonly PlayerBoxScoreModel[] = [];
  @observableRef accessor leaderboard: readonly TournamentLeader[] = [];
  @observableRef accessor cutLine: GameStats['cutLine'] = null;
  @observableRef accessor gameTeamComparison: GameTeamComparison | null = null;
  @observableRef accessor metadata: GameStatsMetadata | null = null;
  /** While it holds and nothing is `Fetching`, `Request()` brings the next page. */
  @observable accessor hasMorePlayerBoxScores = false;
  /**
   * The rank of the last player in the latest reply, from which the next page continues; null asks
   * from the start. Socket pushes don't move it.
   */
  private playerBoxScoresBeforePosition: number | null = null;

  Fetch = {
    Default: ({ isRefresh }: FetchOptions) => {
      const { gameId, sport } = this.props;
      // A refresh asks for the first page again, whatever has been paged in so far.
      const playerBoxScoresBeforePosition = isRefresh ? null : this.playerBoxScoresBeforePosition;
      return Api.Game.GetGameStats({ gameId, sport, playerBoxScoresBeforePosition });
    },
  };

  HandleFetch: FetchHandlers<GameStatsManager> = {
    Default: (reply) => {
      // Players from earlier pages survive because they are merged. The fields below are replaced
      // with each reply, and one that is missing falls back to null, false or an empty list.
      this.takeSnapshot(reply);
      this.gameTeamComparison = reply.gameTeamComparison ?? null;
      this.metadata = reply.metadata ?? null;
      this.hasMorePlayerBoxScores = reply.hasMorePlayerBoxScores ?? false;
      // Read from the reply and not from the merged list, whose last entry could have come from a
      // push. If the reply ends at rank 103, the next request asks for players before position
      // 103.
      this.playerBoxScoresBeforePosition = reply.playerBoxScores?.at(-1)?.bubbleRank ?? null;
      this.leaderboard = reply.leaderboard ?? [];
      this.cutLine = reply.cutLine ?? null;
    },
  };

  get Params() {
    const { gameId, sport } = this.props;
    return { gameId, sport, hasFetched: Boolean(this.HasFetched.Default) };
  }

  SocketHandlers: SocketHandlers<'GameStats'> = {
    // `takeSnapshot` clears what it isn't given, so the held values stand in for whatever the push
    // leaves out. The defaults apply to undefined only: an explicit null box score does clear the
    // held one.
    InitialData: ({ stats = this.stats, gameBoxScore = this.gameBoxScore, playerBoxScores }, isAfterGap) => {
      this.takeSnapshot({ stats, gameBoxScore, playerBoxScores });
      // It has no leaderboard.
      if (isAfterGap) void this.Request('Default', { isRefresh: true, silentRefresh: true });
    },

    Updated: ({ playerBoxScores, playerBoxScorePriority, gameBoxScore, stats }) => {
      // An empty list skips the whole step, so a priority that comes without box scores doesn't
      // reorder anybody.
      if (playerBoxScores?.length) this.updatePlayers(playerBoxScores, playerBoxScorePriority);
      if (gameBoxScore) {
        this.gameBoxScore = gameBoxScore;
        // Teams that the push doesn't name are kept, while those it names move to the end. Find a
        // team by its id and not by its index.
        this.teamBoxScores = replaced(this.teamBoxScores, this.teamsOf(gameBoxScore), 'teamId');
      }
      if (stats) this.stats = { ...this.stats, ...stats };
    },

    LeaderboardUpdated: ({ updatedPlayers, sortOrder }) => {
      // Walks the held leaders only, so an updated player who isn't among them is ignored. An
      // update replaces the leader's record as a whole; it isn't merged field by field.
      const leaders = this.leaderboard.map((leader) => {
        const playerId = leader.playerId as Id;
        const updated = { ...(updatedPlayers[playerId] ?? leader), priority: sortOrder[playerId] };
        // The same record draws no row again.
        return isEqual(updated, leader) ? leader : updated;
      });
      this.leaderboard = sortBy(leaders, ['priority']);
    },
  };

  /** The reply and the connection's first push come in either order: neither loses the other's players. */
  private takeSnapshot({ stats, gameBoxScore, playerBoxScores }: Snapshot) {
    this.playerBoxScores = ArrayTools.Merge(this.playerBoxScores, this.playersOf(playerBoxScores));
    // Unlike the players, the teams come from this snapshot alone. A caller that wants to keep the
    // held ones has to pass their box score in.
    this.teamBoxScores = this.teamsOf(gameBoxScore);
    this.gameBoxScore = gameBoxScore ?? null;
    this.stats = stats ?? {};
  }

  private updatePlayers(records: PlayerBoxScoreRecord[], priority?: readonly Id[]) {
    // Taken before the replacement, which moves updated players to the end. Held 1, 2, 3 with 4
    // and 1 received becomes 2, 3, 4, 1, and sorting by the old places restores 1, 2, 3, 4.
    const order = priority ?? this.playerBoxScores.map(({ id }) => id);
    const players = replaced(this.playerBoxScores, this.playersOf(records), 'playerId');
    // Without a list everybody keeps his place, and who is new comes last.
    const placeOf = ({ id }: PlayerBoxScoreModel) =>
      priority || order.includes(id) ? order.indexOf(id) : order.length;
    // With a list, an id that isn't on it gets -1 and goes first: [3, 1] over players 1, 2 and 3
    // gives 2, 3, 1.
    this.playerBoxScores = sortBy(players, [placeOf]);
  }

  private playersOf(items?: PlayerBoxScoreRecord[]) {
    return PlayerBoxScoreStore.Process({ registrationId: this.ContentRegistrationId, items });
  }

  private teamsOf(gameBoxScore?: GameBoxScore | null) {
    const items = gameBoxScore?.teamBoxScores;
    return TeamBoxScoreStore.Process({ registrationId: this.ContentRegistrationId, items });
  }

  override render() {
    return null;
  }
}

/** The held entries that are not among the received ones, and then those. */
function replaced<Entry>(held: readonly Entry[], received: readonly Entry[], key: keyof Entry) {
  // Held teams 1 and 2 with a new 1 received give the held 2, then the new 1. Neither input is
  // changed.
  return [...held.filter((entry) => !received.some((other) => other[key] === entry[key])), ...received];
}
