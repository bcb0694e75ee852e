/*
 * Lists what can be tracked in a sport: a stat for each entry in its league's sheet, followed by
 * those of the game itself. Players' stats carry statFields, which amountOf adds up; game stats
 * have none, and their amounts come from the score instead.
 */
import { sumBy } from 'es-toolkit';
import type { TrackableStat } from '../../src/api/records/stats';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import type { Tally } from '../games/simulator/played';
import { basketballStats } from '../games/simulator/statSheets';
import { leagueOf } from '../seasons/leagues';

/** A stat without its range, which takes a season to know. */
export type Trackable = Omit<TrackableStat, 'entities'> & { entityType: ActivityEntities };

const { Player, Game } = ActivityEntities;

/**
 * A stat with isTeamSelection is a choice between the two teams; one without it, like the total,
 * is an over or an under.
 */
const gameStats: Trackable[] = [
  { entityType: Game, statType: 'total', label: 'Total', valueLabel: 'total' },
  {
    entityType: Game,
    statType: 'spread',
    label: 'Spread',
    valueLabel: 'spread',
    overLabel: 'Spread',
    isTeamSelection: true,
    isSpread: true,
  },
  {
    entityType: Game,
    statType: 'moneyline',
    label: 'Winner',
    valueLabel: 'to win',
    overLabel: 'Winner',
    isTeamSelection: true,
    isMoneyline: true,
  },
];

const allRound: Trackable = {
  entityType: Player,
  statType: 'pra',
  label: 'Pts + Reb + Ast',
  valueLabel: 'pra',
  statFields: ['pts', 'reb', 'ast'],
};

/** All of the sport's box score, and the score of a game. */
export function trackableStats(sport: string): Trackable[] {
  const { sheet } = leagueOf(sport);
  const playerStats = sheet.map(
    ({ type, name, label, unit }): Trackable => ({
      entityType: Player,
      statType: type,
      label: name,
      valueLabel: unit ?? label.toLowerCase(),
      statFields: [type],
    }),
  );
  // Only the basketball sheet, compared by identity, gets the combined stat, as its fourth entry.
  // toSpliced makes a copy, so the list it is called on stays as it was.
  return [...(sheet === basketballStats ? playerStats.toSpliced(3, 0, allRound) : playerStats), ...gameStats];
}

/**
 * A field that the tally lacks counts as 0: 10 pts and 4 reb without ast make 14.
 */
export const amountOf = ({ statFields = [] }: Trackable, tally: Tally) =>
  sumBy(statFields, (field) => tally[field] ?? 0);
