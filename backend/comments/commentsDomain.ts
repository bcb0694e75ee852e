/*
 * Hands the server all that comments need: their routes, their live type, what is seeded at the
 * start and what happens on each tick. The order within start matters, since ids depend on what is
 * added first.
 */
import { ActivityEntities, SocketTypes } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import type { Domain } from '../server/Domain';
import { Chatter } from './Chatter';
import { commentRoutes } from './commentRoutes';
import { commentsLive } from './commentsLive';
import { seedBusyPlay } from './seedBusyPlay';
import { supporterRoutes } from './supporterRoutes';
import { showTalk } from './tellOfComment';

export const commentsDomain: Domain = {
  routes: [commentRoutes, supporterRoutes],
  live: { [SocketTypes.Comments]: commentsLive },
  start(world) {
    const showGame = (id: number) =>
      showTalk(world, { entityType: ActivityEntities.Game, entityId: String(id) });
    // Asked for first, the live game's comments get the first ids.
    showGame(seeded.liveGame.gameId);
    // The busy play gets its prepared comments before showTalk turns to it.
    seedBusyPlay(world);
    showTalk(world, { entityType: ActivityEntities.Play, entityId: String(seeded.talk.playId) });
    for (const { game } of world.schedule.live) showGame(game.id);
  },
  tick: (world) => world.of(Chatter).tick(),
};
