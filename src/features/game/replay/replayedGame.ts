/*
 * Derives from a finished or running game the one to show during a replay. The replay's state
 * picks one of three results: the game itself, a game with dashes, or a game with the score and
 * time of the current play. The time differs by sport and is worked out apart from the score.
 */
import { SportTypes } from '@/constants/SharedConstants';
import { SportTransform } from '@/constants/sports/SportGameTables';
import { StringTools } from '@/core/tools/StringTools';
import { type GameModel, PastGame } from '@/models/sports/GameModel';
import type { PlayModel } from '@/models/sports/PlayModel';
import { GameDisplayTools } from '@/shared/games/GameDisplayTools';
import { PeriodDisplayTools } from '@/shared/games/PeriodDisplayTools';
import type { Replay } from './Replay';

const { Baseball, FIFA, Golf, Soccer } = SportTypes;

/**
 * Without a clock text on the play, primary is undefined. Missing outs count as 0.
 */
function timeOf(play: PlayModel, { sport, seasonType }: GameModel) {
  const { period, timeRemainingMinutes, timeRemainingSeconds } = play;
  const clock = { primary: play.display.clock?.period };
  if (SportTransform[sport] === Baseball) {
    const outs = play.additionalInfo?.outs ?? 0;
    return { ...clock, tertiary: `${outs} ${StringTools.Pluralize({ count: outs, label: 'out' })}` };
  }
  // No clock runs down in these, nor in a shootout.
  if (sport === Golf || sport === Soccer || sport === FIFA) return clock;
  const secondary = PeriodDisplayTools.GetPeriodNameDisplay({ sport, period, seasonType });
  // A shootout shows 'SO' alone, since its time of 0:00 would say nothing.
  if (secondary === 'SO') return { primary: secondary };
  return {
    primary: GameDisplayTools.GetClockDisplay({ timeRemainingMinutes, timeRemainingSeconds }),
    secondary,
  };
}

/** The game as it stood at the replay's play. While that is still to load, it has no score. */
export function replayedGame(
  game: GameModel,
  { play, isBeforeFirstPlay, isOver }: Pick<Replay, 'play' | 'isBeforeFirstPlay' | 'isOver'>,
) {
  if (isOver) return game;
  const { value } = game;
  if (!play) return new PastGame(game, { value, display: { primary: '-' } });
  // Before the first play the score is 0, whatever that play holds: one that says 3 to 5 still
  // gives 0 to 0. A play without a score counts as 0 too.
  const awayTeamScore = isBeforeFirstPlay ? 0 : (play.awayTeamScore ?? 0);
  const homeTeamScore = isBeforeFirstPlay ? 0 : (play.homeTeamScore ?? 0);
  return new PastGame(game, {
    value,
    awayTeamScore,
    homeTeamScore,
    display: {
      awayScoreDisplay: String(awayTeamScore),
      homeScoreDisplay: String(homeTeamScore),
      ...timeOf(play, game),
    },
  });
}
