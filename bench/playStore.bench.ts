/*
 * Times how long the play store takes to load 10,000 records from JSON, in three states: empty,
 * already holding them all, and with 20 of its plays being observed. Parsing into a plain Map is
 * the floor beneath them. The filled and the watched store are loaded once before the test and
 * used again in each round.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { mapValues } from 'es-toolkit';
import { autorun } from 'mobx';
import type { PlayRecord } from '@/api/records/content';
import { ContentItemStore } from '@/models/base/ContentItemStore';
import { PlayModel } from '@/models/sports/PlayModel';
import { makePlayRecords } from './playRecords';
import { type Figures, report } from './support/report';

const Records = 10_000;
const Rounds = 15;
/** More than a tall screen shows. */
const Rows = 20;

const json = JSON.stringify(makePlayRecords(Records));
/**
 * Parsing anew gives each load its own objects, and puts the same cost into all the ways.
 */
const parse = (): PlayRecord[] => JSON.parse(json);
const createStore = () => new ContentItemStore({ ItemModel: PlayModel, Key: 'playId' });
const load = (store: ReturnType<typeof createStore>) => store.Process({ registrationId: 1, items: parse() });

const filled = createStore();
load(filled);

const watched = createStore();
/**
 * An autorun follows just what it reads, so these fields decide which changes cost the watched
 * store a reaction.
 */
const read = (play: PlayModel) => [play.label, play.isComplete, play.display, play.emojis, play.commentCount];
for (const play of load(watched).slice(0, Rows)) autorun(() => read(play));

const ways: Record<string, () => unknown> = {
  'JSON.parse and a Map': () => new Map(parse().map((record) => [record.id, record])),
  'play store, new plays': () => load(createStore()),
  'play store, known plays': () => load(filled),
  [`the same, ${Rows} of them on the screen`]: () => load(watched),
};

// The order matters: gc is put into contexts made after the flag is set, so it is fetched from a
// new one.
setFlagsFromString('--expose-gc');
const collectGarbage: () => void = runInNewContext('gc');

function measure(run: () => unknown): number {
  // Or each would pay for what the one before it threw away.
  collectGarbage();
  const start = performance.now();
  run();
  return performance.now() - start;
}

test(`${Records} play records`, () => {
  const measured = mapValues(ways, (): Figures[] => []);
  // In turns, so that whatever else the machine does slows all of them alike.
  for (let round = 0; round < Rounds; round++) {
    for (const [name, run] of Object.entries(ways)) measured[name].push({ ms: measure(run) });
  }
  report(`${Records} play records, ${(json.length / 1e6).toFixed(1)} MB`, measured);
});
