import { sumBy } from 'es-toolkit';
import { SeasonTypes } from '../../src/constants/SharedConstants';
import type { Team } from '../directory/Directory';
import { homeOf, leagueOf } from './leagues';
import type { Line, Result } from './resultOf';

export interface Standing {
  team: Team;
  conference?: string;
  division?: string;
  /** Oldest first. */
  lines: Line<Team>[];
  wins: number;
  losses: number;
  draws: number;
  /** Where the table goes by them. */
  points?: number;
  /** Of the games won, from 0 to 1; a draw counts half. */
  share: number;
  /** Scored less allowed. */
  difference: number;
}

const count = (lines: readonly Line[], wanted: Line['outcome']) =>
  lines.filter(({ outcome }) => outcome === wanted).length;

/** "12-6", or "11-6-1" with a draw. */
export function recordText(lines: readonly Line[]): string {
  const draws = count(lines, 'T');
  return `${count(lines, 'W')}-${count(lines, 'L')}${draws ? `-${draws}` : ''}`;
}

/** The whole league by its regular season, best first. A conference's table is a part of it. */
export function tableOf(teams: readonly Team[], results: readonly Result[]): Standing[] {
  const all = results.flatMap(({ game, teams }) =>
    game.seasonType === SeasonTypes.RegularSeason ? teams : [],
  );
  return teams
    .map((team): Standing => {
      const lines = all.filter(({ who }) => who.id === team.id);
      const [wins, losses, draws] = [count(lines, 'W'), count(lines, 'L'), count(lines, 'T')];
      const worth = leagueOf(team.sport).points;
      return {
        team,
        ...homeOf(team),
        lines,
        wins,
        losses,
        draws,
        points: worth && wins * worth.win + draws * worth.draw,
        share: (wins + draws / 2) / (lines.length || 1),
        difference: sumBy(lines, ({ tally: { scored = 0, allowed = 0 } }) => scored - allowed),
      };
    })
    .sort((a, b) => (b.points ?? b.share) - (a.points ?? a.share) || b.difference - a.difference);
}
