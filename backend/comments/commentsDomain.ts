import { ActivityEntities, SocketTypes } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import type { Domain } from '../server/Domain';
import { Comments } from './Comments';
import { commentRoutes } from './commentRoutes';
import { commentsLive } from './commentsLive';

export const commentsDomain: Domain = {
  routes: [commentRoutes],
  live: { [SocketTypes.Comments]: commentsLive },
  start(world) {
    // Asked for first, the live game's comments get the first ids.
    const { gameId, sport } = seeded.liveGame;
    world.of(Comments).count({ entityType: ActivityEntities.Game, entityId: String(gameId), sport });
  },
};
