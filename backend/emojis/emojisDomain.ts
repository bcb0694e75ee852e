/*
 * Sends clients the id and name of each meme with the list's version, on a route that needs auth;
 * the layers are left out.
 */
import type { MemeEmojiRecord } from '../../src/api/records/users';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import { memeEmojiVersion, memes } from './seedMemes';

function routes(route: Route): void {
  route(
    'GET /usermemeemojis',
    (): { memeEmojiVersion: number; memeEmojis: MemeEmojiRecord[] } => ({
      memeEmojiVersion,
      memeEmojis: memes.map(({ id, name }) => ({ id, name })),
    }),
    { needsAuth: true },
  );
}

export const emojisDomain: Domain = { routes: [routes] };
