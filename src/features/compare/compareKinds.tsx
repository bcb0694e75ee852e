/*
 * Gives the comparison of players and that of teams one common shape, so that a caller can work
 * with either CompareKind without knowing which it has. Comparing sends both choices in one
 * request and maps the answer, whose fields are named after the kind, onto a pair of sides.
 * Searching opens the modal of that kind and resolves with the chosen id. The order holds
 * throughout: the first choice becomes the first side. A failed request is not caught here and
 * rejects to the caller.
 */
import type { ReactNode } from 'react';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type {
  CompareStat,
  ComparisonStat,
  PlayerRecord,
  SeasonRecord,
  TeamRecord,
} from '@/api/records/stats';
import { RankingEntities, type SportTypes } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';

/**
 * Exactly two, told apart by position, so the index also serves as the name of a side.
 */
export type Pair<Each> = readonly [first: Each, second: Each];

/** Who stands on a side, and in which season. */
export interface Choice {
  id?: Id;
  season?: SeasonRecord;
}

/** A player or a team, with what the server has found for the season. */
export interface Compared {
  name?: string;
  /**
   * Filled for players only.
   */
  position?: string;
  picture: ReactNode;
  /**
   * Undefined makes the columns say that there are no stats, whereas an empty list shows nothing.
   */
  stats?: CompareStat[];
}

export interface Comparison {
  /**
   * A side is undefined when the answer names nobody for it.
   */
  sides: Pair<Compared | undefined>;
  comparisonStats?: ComparisonStat[];
}

/** All in which comparing players differs from comparing teams. */
export interface CompareKind {
  type: RankingEntities;
  compare(sport: SportTypes, choices: Pair<Choice>): Promise<Comparison>;
  /** Nothing if the search is left. */
  search(sport: SportTypes, position?: string | null): Promise<Id | undefined>;
}

/**
 * Used for the images made here and for the box in the header, so the two must stay equal.
 */
export const PictureSize = 72;

/**
 * Without a player the result is undefined rather than an object with empty fields, because the
 * header and the columns test for a missing side.
 */
const comparedPlayer = (player?: PlayerRecord, stats?: CompareStat[]): Compared | undefined =>
  player && {
    name: player.displayName,
    position: player.position,
    picture: <PlayerImage player={player} size={PictureSize} />,
    stats,
  };

const comparedTeam = (team?: TeamRecord, stats?: CompareStat[]): Compared | undefined =>
  team && { name: team.name, picture: <TeamImage team={team} size={PictureSize} />, stats };

export const players: CompareKind = {
  type: RankingEntities.Player,
  // A season travels as two fields, the season and its type. A choice without one leaves both
  // undefined, and a missing id is passed on the same way.
  async compare(sport, [first, second]) {
    const answer = await Api.Player.GetComparison({
      sport,
      firstPlayerId: first.id,
      firstPlayerSeason: first.season?.season,
      firstPlayerSeasonType: first.season?.seasonType,
      secondPlayerId: second.id,
      secondPlayerSeason: second.season?.season,
      secondPlayerSeasonType: second.season?.seasonType,
    });
    return {
      sides: [
        comparedPlayer(answer.firstPlayer, answer.firstPlayerCompareStats),
        comparedPlayer(answer.secondPlayer, answer.secondPlayerCompareStats),
      ],
      comparisonStats: answer.comparisonStats,
    };
  },
  // The id counts only if the modal was confirmed, so leaving it reads as no choice.
  async search(sport, position) {
    const result = await ModalStore.Modals.PlayerSearch({ sport, position, includeNoOneOption: false });
    return result.confirmed ? result.playerId : undefined;
  },
};

export const teams: CompareKind = {
  type: RankingEntities.Team,
  // The same steps as for players, with the fields named after teams.
  async compare(sport, [first, second]) {
    const answer = await Api.Team.GetComparison({
      sport,
      firstTeamId: first.id,
      firstTeamSeason: first.season?.season,
      firstTeamSeasonType: first.season?.seasonType,
      secondTeamId: second.id,
      secondTeamSeason: second.season?.season,
      secondTeamSeasonType: second.season?.seasonType,
    });
    return {
      sides: [
        comparedTeam(answer.firstTeam, answer.firstTeamCompareStats),
        comparedTeam(answer.secondTeam, answer.secondTeamCompareStats),
      ],
      comparisonStats: answer.comparisonStats,
    };
  },
  // Callers may pass a position as the interface allows, but it is ignored for teams.
  async search(sport) {
    const result = await ModalStore.Modals.TeamSearch({ sport });
    return result.confirmed ? result.teamId : undefined;
  },
};
