/*
 * Reads each play's build-up as a chain of touches, in which the player of the next touch is the
 * receiver. From these chains come an average place for every fielded player and a count of passes
 * to each teammate. The team's map and the player's map are both built on that list; the player's
 * map adds the single touches. Other sports, and a match without plays, get an empty object.
 */
import { countBy, meanBy, round } from 'es-toolkit';
import type {
  PassingPlayer,
  PlayerChartInfo,
  TeamPassingInfo,
} from '../../src/api/records/performanceCharts';
import type { Player, Side } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import { boxScoreIdOf } from '../games/simulator/Scorebook';
import { SoccerMatch } from '../games/simulator/sports/SoccerMatch';

// A soccer game's passes, added up from the moves that its plays show.

const touchesOf = ({ plays }: Match, player: Player) =>
  plays.flatMap((play) =>
    (play.additionalInfo?.buildUp ?? []).flatMap(({ playerId, x, y }, index, move) =>
      playerId === player.id ? { play, x, y, receiverId: move[index + 1]?.playerId } : [],
    ),
  );

function passingPlayersOf(match: SoccerMatch, side: Side): (PassingPlayer & { x: number; y: number })[] {
  const lineup = match.lineupOf(side);
  // Starts from the fielded players and not from the touches, so that a player without a touch is
  // on the map too.
  return lineup.fielded.map((player) => {
    // The last touch of a move has no receiver. It still counts for the average place, but not as
    // a pass.
    const touches = touchesOf(match, player);
    // The place in the formation counts as one, so that who has not had the ball yet stands there.
    const spots = [lineup.attackingSpotOf(player), ...touches];
    // With a formation spot at x 40 and touches at 50 and 60, the player stands at x 50. The spot
    // also keeps the mean from being taken over an empty list.
    return {
      ...player,
      playerId: player.id,
      playerBoxScoreId: boxScoreIdOf(match.game, player),
      x: round(meanBy(spots, ({ x }) => x)),
      y: round(meanBy(spots, ({ y }) => y)),
      passing: countBy(
        touches.flatMap(({ receiverId }) => receiverId ?? []),
        (id) => id,
      ),
    };
  });
}

export function teamPassMapOf(match: Match, side: Side): TeamPassingInfo {
  if (!(match instanceof SoccerMatch) || match.plays.length === 0) return {};
  const players = passingPlayersOf(match, side);
  // Keyed by player id, the same ids under which `passing` counts the receivers, so a pass can be
  // followed from one entry to the other.
  return {
    teamPassingMatrix: Object.fromEntries(players.map((player) => [player.playerId, player])),
    teamId: side.team.id,
    homeTeamId: match.home.team.id,
  };
}

export function playerPassMapOf(match: Match, player: Player): PlayerChartInfo {
  if (!(match instanceof SoccerMatch) || match.plays.length === 0) return {};
  const team = passingPlayersOf(match, match.sideOf(player.teamId));
  const own = team.find(({ playerId }) => playerId === player.id);
  // Someone who is not among the fielded players has no place to be drawn at.
  if (!own) return {};
  const touches = touchesOf(match, player);
  // Comparing by identity works because `own` was taken out of this same list.
  const teamPositions = team.filter((each) => each !== own);
  // A play is plotted only where the player's touch ended the move and the play has an emoji.
  // Plays with a higher value lie on top: a value of 3.2 gives a `zIndex` of 53.
  return {
    playerPassMatrix: { player, x: own.x, y: own.y, passing: own.passing, teamPositions },
    playCoordinates: touches.map(({ x, y }) => [x, y]),
    plottablePlays: touches.flatMap(({ play: { id, display, value }, receiverId, x, y }) =>
      display.emojiId && !receiverId ? { id, x, y, emojiId: display.emojiId, zIndex: 50 + round(value) } : [],
    ),
  };
}
