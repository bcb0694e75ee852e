/*
 * Connects the box score pages to the live channel. One part names the topic that a reader of a
 * page listens to, the other sends new records there after each play. The ids on both sides have
 * to agree: the reader's comes from Performances, the sender's is worked out from the game and the
 * player or team.
 */
import {
  PlayerBoxScoreSocketEvents,
  SocketTypes,
  TeamBoxScoreSocketEvents,
} from '../../src/constants/SharedConstants';
import { pulseOf } from '../games/crowd';
import { boxScoreIdOf, teamBoxScoreIdOf } from '../games/simulator/Scorebook';
import { Performances } from '../performances/Performances';
import type { LiveType } from '../server/LiveType';
import type { World } from '../World';
import { playerRecordOf, teamRecordOf } from './pageRecords';

export const playerBoxScoreLive: LiveType<'PlayerBoxScore'> = {
  // The topic is the id of the performance that was found, not the text of the query.
  topic: (world, { query }) => world.of(Performances).player(query.playerBoxScoreId).id,
};

export const teamBoxScoreLive: LiveType<'TeamBoxScore'> = {
  topic: (world, { query }) => world.of(Performances).team(query.teamBoxScoreId).id,
};

/** Keeps the open pages current. Any play may change them: each shows the game's score. */
export function pushBoxScores(world: World): void {
  const { schedule, directory, live } = world;
  const { PlayerBoxScore, TeamBoxScore } = SocketTypes;
  schedule.events.on('played', (game) => {
    const match = schedule.numbered(game.id);
    for (const side of [match.away, match.home]) {
      const ofTeam = { topic: teamBoxScoreIdOf(game, side.team.id) };
      // The record is built only when somebody listens, as this runs for both teams on each play.
      if (live.isHeard(TeamBoxScore, ofTeam)) {
        const teamBoxScore = teamRecordOf(world, match, side);
        live.send(TeamBoxScore, ofTeam, TeamBoxScoreSocketEvents.TeamBoxScoreUpdated, { teamBoxScore });
      }
      // Goes through the roster, not just those in the play, since the game's score is on each
      // page.
      for (const player of directory.rosterOf(side.team)) {
        const readers = { topic: boxScoreIdOf(game, player) };
        if (!live.isHeard(PlayerBoxScore, readers)) continue;
        const playerBoxScore = playerRecordOf(world, match, player);
        const { PlayerBoxScoreUpdated, PulseUpdated } = PlayerBoxScoreSocketEvents;
        live.send(PlayerBoxScore, readers, PlayerBoxScoreUpdated, { playerBoxScore });
        // Worked out from the record just sent, so that pulse and figures belong to the same
        // moment.
        live.send(PlayerBoxScore, readers, PulseUpdated, { pulse: pulseOf(playerBoxScore) });
      }
    }
  });
}
