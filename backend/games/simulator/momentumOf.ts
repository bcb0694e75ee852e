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
