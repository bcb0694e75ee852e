import { playerBoxScoresOf } from '../../backend/games/stats/boxScores';
import { seeded } from '../../backend/seeded';
import type { World } from '../../backend/World';

/** All players of the live game, as a list hands them to the switcher. */
export const playerBoxScoreInfosOf = ({ schedule, directory }: World) =>
  playerBoxScoresOf(schedule.asked(seeded.liveGame), directory).map(({ id, player, value }) => ({
    playerBoxScoreId: id,
    player,
    value,
  }));
