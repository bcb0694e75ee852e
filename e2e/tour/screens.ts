import { seeded } from '../../backend/seeded';
import type { BuiltScreen } from '../../src/app/tables/ScreenDefinitions';
import type { ScreenParams } from '../../src/navigation/ScreenParams';
import { playerBoxScoreInfosOf } from './playerBoxScoreInfosOf';
import type { Row } from './Row';
import { thread } from './thread';

/** A row for each screen that is built, in the order of the alphabet: `Game: { params: seeded.liveGame }`. */
export const screens: { [Name in BuiltScreen]: Row<ScreenParams[Name]> } = {
  Comment: { params: thread },
  Game: { params: seeded.liveGame },
  GameSwitcher: { params: { gameInfos: Object.values(seeded.games.NBA), gameInfo: seeded.liveGame } },
  Home: {},
  Play: { params: { playId: seeded.rafflePlayId } },
  PlayerBoxScore: { params: { playerBoxScoreId: seeded.playerBoxScoreId } },
  PlayerBoxScoreSwitcher: {
    params: (world) => ({
      playerBoxScoreId: seeded.playerBoxScoreId,
      playerBoxScoreInfos: playerBoxScoreInfosOf(world),
    }),
  },
  Scores: { params: { sport: seeded.sport, teamId: seeded.teamId, teamName: 'Herons' } },
  TeamBoxScore: { params: { teamBoxScoreId: seeded.teamBoxScoreId } },
};
