/*
 * Serves open play pages over the socket. A page subscribes under the id of its play, and when a
 * game reports changed plays, pushPlays sends the new record under that same id.
 */
import { PlaySocketEvents, SocketTypes, SportTypes } from '../../src/constants/SharedConstants';
import type { LiveType } from '../server/LiveType';
import type { World } from '../World';
import { PlayTags } from './PlayTags';
import { Raffles } from './Raffles';
import { Scorecards } from './Scorecards';
import { withPictures } from './withPictures';

export const playLive: LiveType<'Play'> = {
  topic: ({ schedule }, { query }) => schedule.askedPlay(query.playId).id,
};

/** Keeps the open pages current. Raffles go by the games' beat, so they stand still when the games do. */
export function pushPlays(world: World): void {
  const { schedule, live } = world;
  schedule.events.on('played', (game, changed) => {
    world.of(Raffles).advance(Date.now());
    // Pictures are costly to make, so plays that nobody has open are passed over.
    for (const play of changed.filter(({ id }) => live.isHeard(SocketTypes.Play, { topic: id }))) {
      // Comes before the record is made, so that it goes out with the current tags.
      world.of(PlayTags).retag(play);
      const record = withPictures(schedule.numbered(game.id), play);
      live.send(SocketTypes.Play, { topic: play.id }, PlaySocketEvents.PlayUpdated, { play: record });
      if (game.sport === SportTypes.UFC) world.of(Scorecards).push(play);
    }
  });
}
