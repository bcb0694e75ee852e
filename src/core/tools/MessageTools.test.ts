/*
 * Checks how a chat is named for its reader: by its own name unless blank, else by the other
 * members, and by the reader when nobody else remains.
 */
import { MessageTools } from './MessageTools';

const me = { id: 1, userName: 'me' };
const ana = { id: 2, userName: 'ana' };
const bo = { id: 3, userName: 'bo' };

test.each([
  ['a chat of two', null, [me, ana], 'ana'],
  ['a group without a name', ' ', [ana, me, bo], 'ana, bo'],
  ['a named group', 'Courtside', [ana, me, bo], 'Courtside'],
  ['a group that everybody else has left', null, [me], 'me'],
])('%s', (_channel, name, users, expected) => {
  expect(MessageTools.GetChannelName({ name, users, userId: me.id })).toBe(expected);
});
