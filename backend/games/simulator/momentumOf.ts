import { round } from 'es-toolkit';
import type { MomentumInfo } from '../../../src/api/records/games';
import { AllEmojis } from '../../../src/constants/Emojis';
import type { Match } from './Match';

const fade = 0.85;
/** The strongest run reaches the chart's edge, unless it is as weak as this. */
const leastPeak = 10;

/** Who had the upper hand when: up is the away team, down the home team. */
export function momentumOf({ game, plays, progress }: Match) {
  const xOf = (index: number) => (index / Math.max(plays.length - 1, 1)) * progress;
  let lead = 0;
  const leads = plays.map(({ value, teamId }) => {
    lead = lead * fade + (teamId === game.homeTeamId ? value : -value);
    return lead;
  });
  const peak = Math.max(leastPeak, ...leads.map(Math.abs));
  const momentum = leads.map((each, index) => ({ x: xOf(index), y: each / peak }));
  return {
    title: 'Momentum',
    height: 60,
    momentum,
    momentumEvents: plays.flatMap((play, index) =>
      play.value >= 9
        ? [
            {
              x: xOf(index),
              teamId: play.teamId,
              emojiId: AllEmojis.Fire,
              zIndex: index,
              fullView: play.value < 9.5,
            },
          ]
        : [],
    ),
    momentumAxis: plays.flatMap((play, index) =>
      index === 0 || play.period !== plays[index - 1]?.period
        ? [
            {
              x: xOf(index) * 100,
              label: play.display.clock?.period?.replace(/^(Top|Bot) /, ''),
              renderVerticalAxis: index > 0,
            },
          ]
        : [],
    ),
    scrubFrames: plays.map(({ awayTeamScore, homeTeamScore }, index) => ({
      x: xOf(index),
      awayScore: awayTeamScore,
      homeScore: homeTeamScore,
    })),
    hideXAxis: false,
  };
}

/** For the game's header. It travels with every push of the game, so it has few points and nothing to scrub. */
export function condensedMomentumOf(match: Match): MomentumInfo {
  const { momentum, momentumEvents, momentumAxis } = momentumOf(match);
  const every = Math.ceil(match.typicalSteps / 70);
  return {
    height: 28,
    momentum: momentum
      .filter((_, index) => index % every === 0 || index === momentum.length - 1)
      .map(({ x, y }) => ({ x: round(x, 3), y: round(y, 2) })),
    momentumEvents: momentumEvents.filter(({ fullView }) => !fullView),
    momentumAxis,
    hideXAxis: true,
  };
}
