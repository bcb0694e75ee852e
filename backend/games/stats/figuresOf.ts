/*
 * Gathers the charts and lists for the stats of a game, as far as its sport has them. Golf leaves
 * early with its holes alone; the other sports share the momentum and, where a lead means
 * something, the differential. Basketball adds its largest leads, lead changes and scoring runs,
 * all read from the plays and the score each of them carries.
 */
import { maxBy } from 'es-toolkit';
import type { GameFigures } from '../../../src/api/records/games';
import type { Match } from '../simulator/Match';
import { momentumOf } from '../simulator/momentumOf';
import type { Play } from '../simulator/played';
import { scoringRuns, whenOf } from '../simulator/scoringRuns';
import { BasketballMatch } from '../simulator/sports/BasketballMatch';
import { GolfMatch } from '../simulator/sports/GolfMatch';
import { SoccerMatch } from '../simulator/sports/SoccerMatch';
import { differentialOf } from './differentialOf';
import { holesOf } from './holesOf';
import { playerRunOf } from './playerRunOf';

/**
 * Positive when the home team leads after the play, negative when the away team does.
 */
const leadOf = ({ homeTeamScore, awayTeamScore }: Play) => homeTeamScore - awayTeamScore;

/** The charts and lists of a game's stats. */
export function figuresOf(match: Match): GameFigures {
  const { game, plays } = match;
  if (match instanceof GolfMatch)
    return { teamBoxScoreDisabled: true, inProgressBoxDisabled: true, holes: holesOf(match) };
  const inPlay = match.inPlay(match.home);
  const common = {
    onFieldAmount: inPlay?.length,
    // Who was sent off still holds a place among the eleven.
    inProgressBoxDisabled: !inPlay || match instanceof SoccerMatch,
    momentum: momentumOf(match),
    // A fight has no lead to follow.
    differential: match.closeLead > 0 ? differentialOf(match) : undefined,
  };
  if (!(match instanceof BasketballMatch)) return common;

  // A sign of 1 looks from the home side, -1 from the away side. Leads of 3, -7 and 5 give 5 for
  // home and 7 for away. A side that never led, or a game without plays, gives 0 and no time.
  const largest = (sign: number) => {
    const play = maxBy(plays, (each) => leadOf(each) * sign);
    return play && leadOf(play) * sign > 0
      ? { lead: leadOf(play) * sign, when: whenOf(play) }
      : { lead: 0, when: '' };
  };
  const [home, away] = [largest(1), largest(-1)];
  // Ties are dropped, so a lead that passes through a tie still changes once: 1, 0, -1 becomes 1,
  // -1, while 1, 0, 1 is no change. The first entry has none before it; the comparison is then
  // with NaN and fails.
  const leaders = plays.map((play) => Math.sign(leadOf(play))).filter(Boolean);
  return {
    ...common,
    largestLead: { homeLead: home.lead, homeDisplay: home.when, awayLead: away.lead, awayDisplay: away.when },
    leadChanges: leaders.filter((leader, index) => leader === -leaders[index - 1]).length,
    awayPlayerRun: playerRunOf(plays, match.away),
    homePlayerRun: playerRunOf(plays, match.home),
    runs: scoringRuns(game, plays).map((run) => ({
      playGroupId: run.first.id,
      displayTime: whenOf(run.first),
      homeTeamScore: { diff: run.home },
      awayTeamScore: { diff: run.away },
    })),
  };
}
