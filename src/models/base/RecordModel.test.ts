/*
 * Checks how record-backed models take in, copy and share their fields. Most cases build a model
 * from a partial record, feed it later records through `update` or a store, and read the fields
 * back as properties, through `toRecord()` or as JSON. The accessors behind those properties sit
 * on one shared prototype and are defined when a field name is first met, so the case about a
 * field that no record has brought yet depends on running before the others.
 */
import { autorun, computed } from 'mobx';
import type { CommentRecord } from '@/api/records/comments';
import type { GameRecord, PlayRecord, PostRecord } from '@/api/records/content';
import { GameStatuses } from '@/constants/SharedConstants';
import { CommentModel } from '@/models/fans/CommentModel';
import { PostModel } from '@/models/fans/PostModel';
import { GameModel } from '@/models/sports/GameModel';
import { PlayModel } from '@/models/sports/PlayModel';
import { ContentItemStore } from './ContentItemStore';

const createGame = (fields: Partial<GameRecord> = {}) => new GameModel({ id: 1, ...fields } as GameRecord);

function createStore() {
  const store = new ContentItemStore({ ItemModel: PostModel, Key: 'postId' });
  return (item: PostRecord) => store.Process({ registrationId: 1, items: [item] })[0];
}

// First, while no record has brought the field.
it('takes a field from a later record that the model had filled in itself', () => {
  const game = createGame();
  game.update({ seriesWins: 2 });
  expect(game).toMatchObject({ seriesWins: 2, seriesLosses: null });
});

it('takes a model wherever it takes a record', () => {
  const process = createStore();
  const source = new PostModel({ id: 1, header: 'One' });
  const held = process(source);
  // The held model was built from a plain copy of the source's record, so this change reaches it
  // only when the source is processed again.
  source.update({ header: 'Two' });
  expect(held.header).toBe('One');

  expect(process(source)).toBe(held);
  expect(process(held)).toBe(held);
  expect(held.toRecord()).toEqual({ id: 1, header: 'Two' });
});

it('copies a comment with what has happened to it', () => {
  const comment = new CommentModel({ id: 1 } as CommentRecord);
  comment.delete();
  expect(new CommentModel(comment)).toMatchObject({ id: 1, isDeleted: true });
});

it('refuses a spread model, and later models are none the worse', () => {
  const process = createStore();
  const post = process({ id: 1 });
  // A spread copies the symbol-keyed own property but not the accessors on the prototype. That
  // leftover symbol is how the copy is recognised, and adding an id does not hide it.
  expect(() => process({ ...post })).toThrow('toRecord()');
  expect(() => process({ ...post, id: 1 })).toThrow('toRecord()');
  expect(process({ id: 2, header: 'Two' }).header).toBe('Two');
});

it('lays one record over another in a copy that follows both and changes neither', () => {
  const game = createGame({ status: GameStatuses.Final, homeTeamScore: 99, additionalInfo: {} });
  const play = new PlayModel({ id: 7, homeTeamScore: 2 } as PlayRecord);
  const replay = computed(() => {
    const fields = { ...game.toRecord(), ...play.toRecord(), status: GameStatuses.InProgress };
    return new GameModel(fields as GameRecord);
  });
  const seen: unknown[] = [];
  autorun(() => seen.push([replay.get().homeTeamScore, replay.get().activityCount]));

  // An equal score leaves no entry in `seen`: an observed field compares the new value with the
  // old one before it reports. Only the 5 below causes a run.
  play.update({ homeTeamScore: 2 });
  play.update({ homeTeamScore: 5 });
  game.SetActivityCount(3);
  expect(seen).toEqual([
    [2, 0],
    [5, 0],
    [5, 3],
  ]);
  expect(replay.get().isInProgress).toBe(true);
  expect(game).toMatchObject({ isFinal: true, homeTeamScore: 99 });
});

it('is written as its record, whatever the fields are called', () => {
  // These names match members of the object that holds the values, which sits behind one symbol
  // and so cannot clash with them.
  const record = { id: 1, read: true, values: [1], defaults: 2 };
  const post = new PostModel(record);
  expect(post).toMatchObject(record);
  expect(JSON.parse(JSON.stringify(post))).toEqual(record);
});

it('reads a null as an empty record where one is the default', () => {
  // The default for `display` is an empty record, so null reads as that, while a null in `tags`
  // stays null.
  const play = new PlayModel({ id: 7, display: null, tags: null } as unknown as PlayRecord);
  expect(play).toMatchObject({ display: {}, tags: null });
  play.update({ display: { period: '2nd' } });
  expect(play.display.period).toBe('2nd');
});

it('lets nobody change a list that models share', () => {
  // @ts-expect-error: the list is read-only.
  expect(() => createGame().hosts.push({})).toThrow();
});
