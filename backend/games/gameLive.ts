import {
  GameSocketEvents,
  HomeSocketEvents,
  ScoresSocketEvents,
  SocketRoomsForSocket,
  SocketTypes,
  SportTypes,
  UserSocketEvents,
} from '../../src/constants/SharedConstants';
import { barMarketOf } from '../markets/marketRecords';
import type { LiveType } from '../server/LiveType';
import type { World } from '../World';
import { Posts } from './Posts';
import { showPenalties } from './showPenalties';
import type { Game, Play } from './simulator/played';

const newestPlays = 10;
const { Favorites } = SocketRoomsForSocket[SocketTypes.Game];

export const gameLive: LiveType<'Game'> = {
  topic: ({ schedule }, { query }) => schedule.asked(query).game.id,

  initialData(world, { query }) {
    const { schedule } = world;
    const match = schedule.asked(query);
    schedule.waitingForViewer.delete(match);
    const plays = schedule.shown(newSince(match.plays, Number(query.lastPlayId)));
    return { game: match.game, plays, market: barMarketOf(world, match) };
  },
};

/** The scores of one sport, or of all without one. */
export const scoresLive: LiveType<'Scores'> = {
  topic: (_world, { query }) => query.sport ?? SportTypes.All,
  initialData: ({ schedule }, { query }) => ({ games: schedule.gamesToday(query.sport) }),
};

/** Passes what happens in the games on to every type of connection that shows them. */
export function pushGames(world: World): void {
  const { schedule, live } = world;
  const sendToLists = (changed: Game[]) => {
    for (const topic of new Set([SportTypes.All, ...changed.map(({ sport }) => sport)])) {
      const games = changed.filter(({ sport }) => topic === SportTypes.All || sport === topic);
      live.send(SocketTypes.Home, { topic }, HomeSocketEvents.GamesUpdated, { games });
      live.send(SocketTypes.Scores, { topic }, ScoresSocketEvents.GamesUpdated, { games });
    }
  };

  schedule.events.on('played', (game, changed) => {
    const plays = schedule.shown(changed).toReversed();
    showPenalties(world, plays);
    live.send(SocketTypes.Game, { topic: game.id }, GameSocketEvents.Updated, { game, plays });
    live.send(SocketTypes.Game, { topic: game.id, room: Favorites }, GameSocketEvents.UpdatedFavoritePlays, {
      plays,
    });
    sendToLists([game]);

    const match = schedule.numbered(game.id);
    const post = world.of(Posts).about(match, changed[changed.length - 1]);
    if (post) live.send(SocketTypes.Game, { topic: game.id }, GameSocketEvents.PostAdded, { post });
  });

  schedule.events.on('gamesChanged', (games) => {
    sendToLists(games);
    live.send(SocketTypes.User, {}, UserSocketEvents.LiveGameInfoUpdated, {
      liveGameInfo: schedule.liveGameInfo,
    });
  });
}

/** Newest first: what was added or changed after a play that the client has, or else the latest few. */
function newSince(plays: readonly Play[], lastPlayId: number): Play[] {
  const last = plays.find(({ id }) => id === lastPlayId);
  // The client may have that play as it began, so a change of any play since then counts, of itself too.
  const missed = last
    ? plays.filter(
        ({ id, createdAt, updatedAt }) =>
          id > last.id || (updatedAt > createdAt && updatedAt > last.createdAt),
      )
    : plays.slice(-newestPlays);
  return missed.reverse();
}
