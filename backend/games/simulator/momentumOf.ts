import { round } from 'es-toolkit';
import type { MomentumInfo } from '../../../src/api/records/games';
import { AllEmojis } from '../../../src/constants/Emojis';
import type { Match } from './Match';

const fade = 0.85;

/** Who had the upper hand when: up is the away team, down the home team. */
export function momentumOf({ game, plays, typicalSteps }: Match) {
  const width = Math.max(plays.length - 1, 1, game.gameEndDateTime ? 0 : typicalSteps);
  let y = 0;
  const momentum = plays.map((play, index) => {
    const gain = (play.value / 10) * (play.teamId === game.homeTeamId ? 1 : -1);
    y = Math.max(-1, Math.min(1, y * fade + gain * 0.4));
    return { x: index / width, y };
  });
  const xOf = (index: number) => index / width;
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
        ? [{ x: xOf(index) * 100, label: play.display.clock?.period, renderVerticalAxis: index > 0 }]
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
