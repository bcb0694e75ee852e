/*
 * Checks through PostModel what content models promise: how newer records merge, how comments and
 * emojis are counted, and when readers are told of a change. Small builders make posts and emoji
 * entries, and a one-line text of the emoji list lets a single comparison cover both its order and
 * its counts.
 */
import { autorun } from 'mobx';
import type { EmojiCountRecord, PostRecord } from '@/api/records/content';
import { PostModel } from '@/models/fans/PostModel';

/**
 * Padded to two digits, as ISO times need: at(5) gives 20:05. The times decide the order between
 * equal counts.
 */
const at = (minute: number) => `2025-11-27T20:${String(minute).padStart(2, '0')}:00.000Z`;
const emoji = (emojiId: string, count: number, minute = 0) => ({ emojiId, count, createdAt: at(minute) });
const createPost = (fields: Partial<PostRecord> = {}) => new PostModel({ id: 1, ...fields });
/**
 * Gives 'a3 b9' for two entries, an empty text for an empty list and undefined when there is no
 * list.
 */
const summary = (post: PostModel) => post.emojis?.map(({ emojiId, count }) => `${emojiId}${count}`).join(' ');

// Counters take the higher value, with a missing one as 0: 5 against 3 stays 5, nothing against 2
// becomes 2. Other fields take what was sent, even null, and keep their value if the record lacks
// them.
test.each<[string, Partial<PostRecord>, Partial<PostRecord>, Partial<PostRecord>]>([
  ['an older count', { commentCount: 5 }, { commentCount: 3 }, { commentCount: 5 }],
  ['a newer count', {}, { impressionCount: 2 }, { impressionCount: 2 }],
  ['an empty value', { header: 'Half-time' }, { header: null }, { header: null }],
  ['a record without the field', { header: 'Half-time' }, { commentCount: 1 }, { header: 'Half-time' }],
])('merges %s', (_, record, update, expected) => {
  const post = createPost(record);
  post.update(update);
  expect(post).toMatchObject(expected);
});

test('a new comment counts once, however many pages hear of it', () => {
  const post = createPost({ commentCount: 5 });
  // 7 and 8 raise the count from 5 to 7; their repeats are found among the remembered ids and
  // change nothing.
  for (const commentId of [7, 8, 7, 8]) post.IncrementCommentCount(commentId);
  expect(post.commentCount).toBe(7);
});

describe('emoji counts', () => {
  // Counts run from 30 down to 11, so a newcomer with 1 sorts behind them all and is cut off.
  const twenty = Array.from({ length: 20 }, (_, index) => emoji(`e${index}_`, 30 - index));

  test.each<[string, EmojiCountRecord[] | null, (post: PostModel) => void, string]>([
    ['a reaction adds one', [emoji('a', 1)], (post) => post.IncrementEmojiCount({ emojiId: 'a' }), 'a2'],
    ['a new one stands last', [emoji('a', 0)], (post) => post.IncrementEmojiCount({ emojiId: 'b' }), 'a0 b1'],
    ['one taken back', [emoji('a', 2)], (post) => post.DecrementEmojiCount({ emojiId: 'a' }), 'a1'],
    ['the last taken back', [emoji('a', 1)], (post) => post.DecrementEmojiCount({ emojiId: 'a' }), ''],
    [
      'an unknown one taken back',
      [emoji('a', 1)],
      (post) => post.DecrementEmojiCount({ emojiId: 'b' }),
      'a1',
    ],
    [
      'a live count keeps the order',
      [emoji('a', 3), emoji('b', 2)],
      (post) => post.SetEmojiCount(emoji('b', 9)),
      'a3 b9',
    ],
    [
      'a new live count is sorted in',
      [emoji('a', 3), emoji('b', 1, 5)],
      (post) => post.SetEmojiCount(emoji('c', 1, 2)),
      'a3 c1 b1',
    ],
    [
      'only the first twenty stay',
      twenty,
      (post) => post.SetEmojiCount(emoji('z', 1)),
      summary(createPost({ emojis: twenty })) ?? '',
    ],
    ['no list: a reaction', null, (post) => post.IncrementEmojiCount({ emojiId: 'a' }), 'a1'],
    ['no list: a live count', null, (post) => post.SetEmojiCount(emoji('a', 4)), 'a4'],
  ])('%s', (_, emojis, change, expected) => {
    // The list comes by update, so that null too arrives as a value in a later record.
    const post = createPost();
    post.update({ emojis });
    change(post);
    expect(summary(post)).toBe(expected);
  });

  it('tells of each count that rises, before it does', () => {
    const post = createPost({ emojis: [emoji('a', 2)] });
    const heard: string[] = [];
    const listen = (emojiId: string) => heard.push(`${emojiId} at ${summary(post)}`);
    post.registerEmojiCallback(listen);
    // 2 equals the present count and 1 lowers it, so both are silent. 3 is above 1, and the
    // callback still reads a1 because it runs before the new count is set.
    for (const count of [2, 1, 3]) post.SetEmojiCount(emoji('a', count));
    post.SetEmojiCount(emoji('b', 0));
    post.unregisterEmojiCallback(listen);
    post.SetEmojiCount(emoji('a', 9));
    expect(heard).toEqual(['a at a1']);
  });
});

describe('who reads a field', () => {
  const observe = (read: (post: PostModel) => unknown, record: Partial<PostRecord> = {}) => {
    const post = createPost(record);
    const seen: unknown[] = [];
    // Runs once right away, so the first entry of seen is the state before any update.
    autorun(() => seen.push(read(post)));
    return { post, seen };
  };

  it('is told when it changes, and only then', () => {
    const host = { id: 'u1', userName: 'ana' };
    const { post, seen } = observe(({ header, host }) => [header, host?.userName], { header: 'One', host });
    // The host is a new object with equal contents, and commentCount is not read here: neither may
    // cause a second run.
    post.update({ id: 1, header: 'One', host: { ...host }, commentCount: 4 });
    expect(seen).toEqual([['One', 'ana']]);
    post.update({ header: 'Two' });
    expect(seen.at(-1)).toEqual(['Two', 'ana']);
  });

  it('is told of a field that no record had before', () => {
    // Reading id as well gives the autorun a field to follow that the record does have.
    const { post, seen } = observe((read) => [read.id, (read as { neverSent?: string }).neverSent]);
    post.update({ neverSent: 'now' } as Partial<PostRecord>);
    expect(seen.at(-1)).toEqual([1, 'now']);
  });
});

it('keeps its operations whatever the server sends', () => {
  // JSON.parse makes __proto__ a plain key of the object, where a literal would set its prototype.
  // The id must stay 1, not become 4.
  const post = createPost(JSON.parse('{"update":1,"SetEmojiCount":2,"constructor":3,"__proto__":{"id":4}}'));
  post.update({ header: 'still works' });
  expect(post).toMatchObject({ id: 1, header: 'still works' });
});
