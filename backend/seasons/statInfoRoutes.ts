/*
 * Answers one request with what explains the stats of a sport: a label, a long name and, for some,
 * a sentence. The measures of a player or a team come first, then the sheet of the league, then
 * the sheet once more as shares. All of them end in one map by the stat's type, so where a type
 * comes twice, the later entry stays.
 */
import type { StatDefinition } from '../../src/api/records/stats';
import { RankingEntities } from '../../src/constants/SharedConstants';
import type { Route } from '../server/Route';
import { leagueOf } from './leagues';
import { measuresOf } from './measuresOf';

/** By the stat's name. Any other is explained by its name alone. */
const meanings: Record<string, string | undefined> = {
  Rebounds: 'missed shots that were gathered, at either end',
  Assists: 'passes that led straight to a score',
  'Field goals': 'those made, of those attempted',
  Threes: 'shots made from behind the arc, of those attempted',
  'Free throws': 'those made, of those awarded after a foul',
  Steals: 'times the ball was taken from an opponent',
  Blocks: 'shots of an opponent that were deflected',
  Turnovers: 'times the ball was lost to the other team',
  Completions: 'passes caught by a teammate, of those thrown',
  Carries: 'runs with the ball from behind the line',
  Sacks: 'tackles of the passer behind the line',
  'Runs batted in': 'runs that came home on the batter’s turn',
  Walks: 'trips to first base after four balls',
  'Earned runs': 'runs allowed without the help of an error',
  'Shots on goal': 'shots that went in or had to be saved',
  'Shots on target': 'shots that went in or had to be saved',
  'Significant strikes': 'strikes that landed with force',
  Eagles: 'holes finished two under par',
  Birdies: 'holes finished one under par',
};

/** The type of a stat that tells how much of the team's total is the player's. */
export const shareOf = (type: string) => `${type}Share`;

export function statInfoRoutes(route: Route): void {
  route(
    'GET /statinfo',
    ({ query: { sport = '', isTeam } }): { statInfoMap: Record<string, StatDefinition> } => {
      const { sheet } = leagueOf(sport);
      // Only the exact text "true" asks for the team's measures. "1" or nothing at all gives the
      // player's.
      const measures = measuresOf(sport, isTeam === 'true' ? RankingEntities.Team : RankingEntities.Player);
      // "Steals" gets "Steals: times the ball was taken from an opponent". A name without a
      // meaning gets an undefined `description`, which JSON leaves out.
      const entries = [...measures, ...sheet].map(({ type, label, name }): [string, StatDefinition] => [
        type,
        { label, displayLabel: name, description: meanings[name] && `${name}: ${meanings[name]}` },
      ]);
      // Made from the sheet alone, whatever `isTeam` says. The key has to come from `shareOf`, or
      // the share would replace the stat's own entry.
      const shares = sheet.map(({ type, label, name }): [string, StatDefinition] => [
        shareOf(type),
        { label, displayLabel: `${name}: the player’s part of the team’s total` },
      ]);
      return { statInfoMap: Object.fromEntries([...entries, ...shares]) };
    },
  );
}
