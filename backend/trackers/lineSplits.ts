/*
 * Counts how often past games went over a value, for one player or for both teams of a game. Each
 * of the two split functions sorts season lines into groups, turns every line into an amount and
 * leaves the counting to splitOf. A game can be in several groups, so their counts do not add up
 * to the season's.
 */
import { meanBy, partition, round } from 'es-toolkit';
import type { BoxScoreSplit } from '../../src/api/records/boxScores';
import { SeasonTypes } from '../../src/constants/SharedConstants';
import type { Team } from '../directory/Directory';
import type { Game, Tally } from '../games/simulator/played';
import type { Figures } from '../seasons/Figures';
import type { Line } from '../seasons/resultOf';
import { counted } from '../wording';
import { amountOf, type Trackable } from './trackableStats';

/**
 * A score that the tally lacks counts as 0, here and in the margin.
 */
export const totalOf = ({ scored = 0, allowed = 0 }: Tally) => scored + allowed;
/**
 * Positive for a win and negative for a loss, seen from the tally's own team.
 */
export const marginOf = ({ scored = 0, allowed = 0 }: Tally) => scored - allowed;

/** How often a player has beaten a value. */
export function playerSplits(stat: Trackable, lines: Line[], value: number): BoxScoreSplit[] {
  const split = (type: string, some: Line[], label = counted(some.length, 'game')) => {
    const amounts = some.map(({ tally }) => amountOf(stat, tally));
    return splitOf(type, label, amounts, value);
  };
  const [home, away] = partition(lines, ({ isHome }) => isHome);
  const playoffs = lines.filter(({ game }) => game.seasonType === SeasonTypes.Postseason);
  // A recent span appears only when the season is longer than it: after 5 games it would repeat
  // the season, after 6 it says something new. Taking it from the end relies on lines that run
  // from oldest to newest.
  return [
    ...(lines.length > 5 ? split('Overall', lines.slice(-5), 'Last 5') : []),
    ...(lines.length > 10 ? split('Overall', lines.slice(-10), 'Last 10') : []),
    ...split('Overall', lines, 'Season'),
    ...split('Home', home),
    ...split('Away', away),
    ...split('Playoff', playoffs),
  ];
}

/** How often each side of a game has beaten a total, or covered a spread. */
export function gameSplits(
  stat: Trackable,
  { awayTeam, homeTeam }: Game,
  teams: Figures<Team>,
  value: number,
): BoxScoreSplit[] {
  return [awayTeam, homeTeam].flatMap((team) => {
    const isHome = team === homeTeam;
    const lines = teams.of(team.id)?.lines ?? [];
    // To cover is to lose by less than the spread, which is counted from the home team's side.
    const toCover = stat.isMoneyline ? 0 : isHome ? -value : value;
    // With a value of -3.5 the home team needs a margin above 3.5 and the away team one above
    // -3.5, so an away loss by 3 covers and one by 4 does not.
    const split = (type: string, some: Line[]) => {
      const amounts = some.map(({ tally }) => (stat.isTeamSelection ? marginOf(tally) : totalOf(tally)));
      return stat.isTeamSelection
        ? splitOf(type, team.key, amounts, toCover, ['lost', 'won'])
        : splitOf(type, team.key, amounts, value);
    };
    // Each team is judged at the venue it has in this game: the home team by its home games, the
    // other by its away games.
    const atSameVenue = lines.filter((line) => line.isHome === isHome);
    return [...split('Overall', lines), ...split(isHome ? 'Home' : 'Away', atSameVenue)];
  });
}

/** None without a game. */
function splitOf(
  type: string,
  label: string,
  amounts: number[],
  value: number,
  [underLabel, overLabel] = ['under', 'over'],
): BoxScoreSplit[] {
  const numGames = amounts.length;
  if (numGames === 0) return [];
  // An amount equal to the value is not over and so falls to the under side. For 20, 15 and 18
  // against 17.5, two are over, which is 67 percent, and the average is 17.7.
  const timesOver = amounts.filter((amount) => amount > value).length;
  const pctTimesOver = Math.round((100 * timesOver) / numGames);
  const avg = round(meanBy(amounts, Number), 1);
  // The under share is what is left of 100. Rounded on its own it could make the two add up to
  // 101, as with 12.5 and 87.5.
  const under = { timesUnder: numGames - timesOver, pctTimesUnder: 100 - pctTimesOver, underLabel };
  return [{ type, label, numGames, avg, timesOver, pctTimesOver, overLabel, ...under }];
}
