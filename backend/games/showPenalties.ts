import type { RecentPenalty } from '../../src/api/records/playDetails';
import { SeasonTypes, SoccerPlayTypes } from '../../src/constants/SharedConstants';
import { Seasons } from '../seasons/Seasons';
import type { World } from '../World';
import { shortDay } from '../wording';
import type { Play } from './simulator/played';

const mostShown = 6;

/**
 * Gives the award of a penalty its taker's earlier ones of the season. A match knows no other, and the season is
 * not played until somebody asks: so this is done when the play is about to be seen.
 */
export function showPenalties(world: World, plays: readonly Play[]): void {
  for (const play of plays) {
    if (play.type !== SoccerPlayTypes.PenaltyAwarded || play.additionalInfo?.recentPenalties) continue;
    play.additionalInfo = { ...play.additionalInfo, recentPenalties: penaltiesBefore(world, play) };
  }
}

/** The latest first. */
function penaltiesBefore(world: World, award: Play): RecentPenalty[] {
  const { sport, season, gameId, primaryPlayer: taker, createdAt } = award;
  const figures = world.of(Seasons).players({ sport, season, seasonType: SeasonTypes.All });
  const lines = (taker && figures.of(taker.id)?.lines) ?? [];
  const earlierGameIds = lines.flatMap(({ game, tally }) => (tally.pk && game.id !== gameId ? game.id : []));
  const kicks = [...earlierGameIds, gameId].flatMap((id) => {
    const { plays, book, game } = world.schedule.numbered(id);
    return world.schedule.shown(plays).flatMap((play): RecentPenalty[] => {
      const [[player, tally] = [], keeper] = book.castOf(play);
      if (player !== taker || !tally?.pk || play.createdAt >= createdAt) return [];
      const isAway = play.teamId === game.awayTeam.id;
      const failure = keeper ? 'save' : 'miss';
      return [
        {
          playId: play.id,
          gameId: id,
          result: play.points ? 'goal' : failure,
          shotY: play.additionalInfo?.shotY,
          shotZ: play.additionalInfo?.shotZ,
          isAway,
          dayDisplay: shortDay.format(new Date(game.day ?? game.dateTime)),
          opponentTeam: isAway ? game.homeTeam : game.awayTeam,
        },
      ];
    });
  });
  return kicks.slice(-mostShown).reverse();
}
