/*
 * Writes sample questions around the first team of a sport, the first player on its roster and the
 * first two player measures. The sport needs at least that many of each.
 */
import { RankingEntities, SportTypes } from '../../src/constants/SharedConstants';
import type { Directory } from '../directory/Directory';
import { measuresOf } from '../seasons/measuresOf';

/** One of each kind that `answerTo` knows. */
export function exampleQuestions(directory: Directory, sport: SportTypes): string[] {
  const [team] = directory.teamsOf(sport);
  const [player] = directory.rosterOf(team);
  const [first, second] = measuresOf(sport, RankingEntities.Player).map(({ name }) => name.toLowerCase());
  const ofTeams = [
    'Which team has the most wins?',
    'Longest winning streak on the road',
    `How did ${team.name} do in the last 10 games?`,
  ];
  // The wording has to fit the patterns in answerTo: "per game", for instance, is what asks for
  // averages.
  return [
    `Who has the most ${second} this season?`,
    `Who averaged the most ${first} per game last season?`,
    `How has ${player.displayName} done in the last 5 games?`,
    ...(sport === SportTypes.Golf || sport === SportTypes.UFC ? [] : ofTeams),
    'Best performances today',
    'Top plays today',
  ];
}
