/*
 * Checks the sentences, day headers and menu options that are made from karma events.
 */
import type { KarmaEventRecord } from '@/api/records/achievements';
import { describeEvent, historyRows, sourceOptionsOf } from './karmaEvents';

/**
 * A gain of 10 from a poll, at noon UTC; each test overrides just the fields it is about.
 */
const event = (fields: Partial<KarmaEventRecord>): KarmaEventRecord => ({
  id: 1,
  type: 'Poll',
  amount: 10,
  createdAt: '2024-03-05T12:00:00Z',
  ...fields,
});

/**
 * Every entity points at the same game, as two polls of one game would.
 */
const from = (...amounts: number[]) => ({
  entities: amounts.map((amount) => ({ entityType: 'Game' as const, entityId: 7, amount })),
});

// The cases pin down which text wins: a display text replaces the poll sentence but not the one
// for comments, and a General event without any text gives undefined.
test.each<[Partial<KarmaEventRecord>, string | undefined]>([
  [{}, 'Gains from a poll'],
  [{ amount: 0, additionalInfo: from(1, 2, -3) }, 'Losses from 3 polls'],
  [{ additionalInfo: { ...from(1, 2), display: 'Won a pool' } }, 'Won a pool'],
  [{ type: 'Comment', additionalInfo: { ...from(1, 2), display: 'Unused' } }, 'Upvotes from comments'],
  [{ type: 'Interact', interactionType: 'Watch', additionalInfo: from(10) }, 'Watched a game'],
  [{ type: 'Interact', additionalInfo: { display: 'Waved' } }, 'Waved'],
  [{ type: 'General' }, undefined],
])('%j reads "%s"', (fields, text) => {
  expect(describeEvent(event(fields))).toBe(text);
});

test('each day is named once, above its events, and turns at 7 in the morning, Eastern time', () => {
  // In March 5's winter time, 12:00 UTC is 7:00 Eastern and opens the new day; 11:59 UTC is 6:59
  // and still belongs to March 4.
  const events = [event({}), event({ id: 2 }), event({ id: 3, createdAt: '2024-03-05T11:59:00Z' })];
  const ids = historyRows(events, { karma: 30 }).map(({ id }) => id);
  expect(ids).toEqual(['stats', 'Mar 5, 2024', 1, 2, 'Mar 4, 2024', 3]);
});

test('the menu says what each poll brought', () => {
  expect(sourceOptionsOf(event({ additionalInfo: from(20, -5, 0) }))).toMatchObject([
    { label: 'Poll 1', description: 'Gained 20' },
    { label: 'Poll 2', description: 'Lost -5' },
    { label: 'Poll 3', description: null },
  ]);
});
