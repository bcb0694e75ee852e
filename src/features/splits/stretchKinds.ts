/*
 * Describes the two kinds of stretch, a player's and a team's, behind one interface, so that the
 * screen can work without knowing which it has. Each kind takes a subject with a plain id and
 * passes it on as playerId or teamId to its own API and share calls. The screen asks for the
 * options first, and adds the chosen filters to the subject for figures and games.
 */
import { Api } from '@/api/Api';
import type { Id, Season } from '@/api/records/common';
import type { PlayerBoxScoreRecord, TeamBoxScoreRecord } from '@/api/records/content';
import type { PlayerRecord, StretchOption, StretchStats, TeamRecord } from '@/api/records/stats';
import type { StretchFilter } from '@/api/tools/stretches';
import type { SportTypes } from '@/constants/SharedConstants';
import type { ScreenshotInfo } from '@/platform/sharing/screenshotInfo';
import { ShareService } from '@/shared/sharing/ShareService';

/** Whose stretch it is. */
export interface Subject {
  /**
   * A player's or a team's id; the kind used with the subject decides which.
   */
  id: Id;
  sport: SportTypes;
  season?: Season;
}

export interface StretchHead {
  player?: PlayerRecord;
  team?: TeamRecord;
  headerLabel?: string;
  options: StretchOption[];
}

/** The games of a stretch: a player's, or a team's. */
export interface StretchGames<OfPlayer = PlayerBoxScoreRecord, OfTeam = TeamBoxScoreRecord> {
  sectionTitle?: string;
  playerBoxScores?: OfPlayer[];
  teamBoxScores?: OfTeam[];
}

/** All in which a player's splits differ from a team's. */
export interface StretchKind {
  /**
   * Shown in place of the whole stretch when no options are offered.
   */
  emptyText: string;
  options(subject: Subject): Promise<StretchHead>;
  stats(subject: Subject & StretchFilter): Promise<StretchStats>;
  games(subject: Subject & StretchFilter): Promise<StretchGames>;
  share(subject: Subject, screenshotInfo: ScreenshotInfo | null): unknown;
}

export const playerStretch: StretchKind = {
  emptyText: 'Player stretches not yet offered for this sport.',
  // The id is taken out of the rest, so the request carries it as playerId and not a second time
  // as id. The same holds for the methods below.
  options: ({ id, ...rest }) => Api.Player.GetStretchOptions({ ...rest, playerId: id }),
  stats: ({ id, ...rest }) => Api.Player.GetPlayerStretchStats({ ...rest, playerId: id }),
  games: ({ id, ...rest }) =>
    Api.Player.GetPlayerStretchBoxScores({ ...rest, playerId: id, currNumGames: 0 }),
  share: ({ id, ...rest }, screenshotInfo) =>
    ShareService.SharePlayerStretchScreen({ ...rest, playerId: id, screenshotInfo }),
};

/**
 * Must keep to the same shape as the player's kind, as the screen calls both in the same way.
 */
export const teamStretch: StretchKind = {
  emptyText: 'Team stretches not yet offered for this sport.',
  options: ({ id, ...rest }) => Api.Team.GetStretchOptions({ ...rest, teamId: id }),
  stats: ({ id, ...rest }) => Api.Team.GetTeamStretchStats({ ...rest, teamId: id }),
  games: ({ id, ...rest }) => Api.Team.GetTeamStretchBoxScores({ ...rest, teamId: id, currNumGames: 0 }),
  share: ({ id, ...rest }, screenshotInfo) =>
    ShareService.ShareTeamStretchScreen({ ...rest, teamId: id, screenshotInfo }),
};
