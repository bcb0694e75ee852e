import type { GameRecord } from '@/api/records/content';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { SportTransform } from '@/constants/sports/SportGameTables';
import { StringTools } from '@/core/tools/StringTools';
import { GameModel } from '@/models/sports/GameModel';
import type { PlayModel } from '@/models/sports/PlayModel';
import { GameDisplayTools } from '@/shared/games/GameDisplayTools';
import { PeriodDisplayTools } from '@/shared/games/PeriodDisplayTools';
import { PlayDisplayTools } from '@/shared/plays/PlayDisplayTools';
import type { Replay } from './Replay';

function timeOf(play: PlayModel, { sport, seasonType }: GameModel) {
  if (SportTransform[sport] === SportTypes.Baseball) {
    const outs = play.additionalInfo?.outs ?? 0;
    return {
      primary: play.display?.clock?.period,
      tertiary: `${outs} ${StringTools.Pluralize({ count: outs, label: 'out' })}`,
    };
  }
  // Soccer's seconds are added minutes: 90+4' is not 90:04.
  if (sport === SportTypes.Soccer || sport === SportTypes.FIFA) {
    return { primary: PlayDisplayTools.GetSoccerTimeDisplay(play) };
  }
  const { period, timeRemainingMinutes, timeRemainingSeconds } = play;
  return {
    primary: GameDisplayTools.GetClockDisplay({ timeRemainingMinutes, timeRemainingSeconds }),
    secondary: PeriodDisplayTools.GetPeriodNameDisplay({ sport, period, seasonType }),
  };
}

/** The game as it stood at the replay's play: a model of its own, of which no other view knows. */
export function replayedGame(
  game: GameModel,
  { play, isBeforeFirstPlay }: Pick<Replay, 'play' | 'isBeforeFirstPlay'>,
) {
  if (!play) return game;
  const awayTeamScore = isBeforeFirstPlay ? 0 : (play.awayTeamScore ?? 0);
  const homeTeamScore = isBeforeFirstPlay ? 0 : (play.homeTeamScore ?? 0);
  return new GameModel({
    ...game.toRecord(),
    // With its id: under the game's own, slow mode would hold the replay back.
    ...play.toRecord(),
    status: GameStatuses.InProgress,
    value: game.value,
    awayTeamScore,
    homeTeamScore,
    display: {
      awayScoreDisplay: String(awayTeamScore),
      homeScoreDisplay: String(homeTeamScore),
      ...timeOf(play, game),
    },
  } as GameRecord);
}
