/*
 * Serves live connections to a game: it checks what the client asks for, sends a first batch of
 * plays, then passes on the world's events. Senders and listeners meet by the topic text alone, so
 * both sides must build it with the same function.
 */
import { GameSocketEvents, SocketRoomsForSocket, SocketTypes } from '../../src/constants/SharedConstants';
import type { Play } from '../records';
import type { LiveType } from '../server/liveTypes';
import { Refusal } from '../server/Refusal';

const newestPlays = 10;
const favorites = SocketRoomsForSocket[SocketTypes.Game].Favorites;

export const gameType: LiveType = {
  check(world, { query }) {
    const game = world.schedule.match(Number(query.gameId))?.game;
    // A game that exists but belongs to another sport is refused too.
    if (game?.sport !== query.sport) {
      throw new Refusal(404, `There is no ${query.sport} game ${query.gameId}`);
    }
  },

  topics: ({ query }) => [topicOf(query.gameId)],

  initialData(world, { query }) {
    const match = world.schedule.match(Number(query.gameId));
    return { game: match?.game, plays: newSince(match?.plays ?? [], Number(query.lastPlayId)), market: null };
  },

  listen(world, send) {
    world.events.on('played', ({ game, plays }) => {
      const topic = topicOf(game.id);
      // The event's list is copied first, because reversing in place would change it for the other
      // listeners.
      const newestFirst = [...plays].reverse();
      send(topic, GameSocketEvents.Updated, { game, plays: newestFirst });
      send(`${topic}/${favorites}`, GameSocketEvents.UpdatedFavoritePlays, { plays: newestFirst });
    });
    world.events.on('counted', ({ game, entities }) => {
      send(topicOf(game.id), GameSocketEvents.InteractionCountsUpdated, { entities });
    });
    world.events.on('reacted', ({ game, plays }) => {
      send(topicOf(game.id), GameSocketEvents.EmojiCountsUpdated, { plays, posts: [] });
    });
  },
};

/**
 * A number and its text give the same topic: 5001 and "5001" both become "game 5001".
 */
function topicOf(gameId: unknown): string {
  return `game ${gameId}`;
}

/** Newest first: what was added or changed after a play that the client has, or else the latest few. */
function newSince(plays: readonly Play[], lastPlayId: number): Play[] {
  // Without a last play the number is NaN, which equals no id, so the client gets the latest ten.
  const last = plays.find(({ id }) => id === lastPlayId);
  const missed = last
    ? plays.filter(({ id, updatedAt }) => id !== last.id && updatedAt > last.updatedAt)
    : plays.slice(-newestPlays);
  return missed.reverse();
}
