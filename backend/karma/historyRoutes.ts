/*
 * Answers with a person's karma history, and for the full feed also with totals and ranks. Both
 * routes let `ownerFor` decide whether the viewer may look, pick that account's entries, fold them
 * into events and cut out one page. Within an event, the entries are folded once more by what they
 * came from. The ranks need everybody's entries, so `statsOf` gets the whole ledger.
 */
import { groupBy, orderBy, sumBy } from 'es-toolkit';
import type { KarmaEntityRecord, KarmaEventRecord, KarmaStats } from '../../src/api/records/achievements';
import { ActivityEntities, KarmaTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Posts } from '../games/Posts';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Karma } from './Karma';
import type { KarmaEntry } from './KarmaEntry';
import { type Counts, recentPeriods } from './periods';
import { Records } from './Records';
import { standingOf, standingsOf } from './standingsOf';

const pageSize = 30;

const totalOf = (entries: readonly KarmaEntry[]) => sumBy(entries, ({ amount }) => amount);

/** A poll has the id of its post, if it has one. */
function sourceOf(world: World, { source, pollId, gameId, occasion }: KarmaEntry): KarmaEntry['source'] {
  // The booking's own source goes first, then the post of a poll, then the game. A poll whose post
  // is not found falls through to its game, and an entry with none of these has no source.
  if (source) return source;
  const sport = occasion?.sport;
  if (pollId && world.of(Posts).find(pollId))
    return { entityType: ActivityEntities.Post, entityId: pollId, postId: pollId, sport };
  return gameId ? { entityType: ActivityEntities.Game, entityId: gameId, gameId, sport } : undefined;
}

function entitiesOf(world: World, entries: readonly KarmaEntry[]): KarmaEntityRecord[] {
  // Compared as text because `source` is an object: two entries with equal but separate sources
  // belong together.
  const bySource = groupBy(entries, ({ source, pollId, gameId }) => JSON.stringify([source, pollId, gameId]));
  return Object.values(bySource).flatMap((ofOne) => {
    const entity = sourceOf(world, ofOne[0]);
    const amount = totalOf(ofOne);
    // A source whose gains and losses cancel out, such as 10 and -10, is left out, and so is one
    // that nothing can be opened for.
    return entity && amount ? [{ ...entity, amount }] : [];
  });
}

/** Newest first. What a day brought of one kind is one event; a poll's gains and losses stand apart. */
function eventsOf(world: World, entries: readonly KarmaEntry[]): KarmaEventRecord[] {
  // The key becomes the event's id, and so the cursor for paging; it has to come out the same on
  // the next request. Poll wins of 20 and 30 and a loss of 15 on one day give two events, 50 and
  // -15. For other types the last part is always false, so their gains and losses add up in one
  // event.
  const kinds = groupBy(
    entries.filter(({ amount }) => amount),
    ({ day, type, interactionType, display, amount }) =>
      [day, type, interactionType, display, type === KarmaTypes.Poll && amount > 0].join('_'),
  );
  const events = Object.entries(kinds).map(([id, ofKind]) => {
    // The newest entry dates the event, and the entities inside follow the same order.
    const newestFirst = orderBy(ofKind, ['time'], ['desc']);
    const [{ type, interactionType, display, time }] = newestFirst;
    const createdAt = new Date(time).toISOString();
    const additionalInfo = { display, entities: entitiesOf(world, newestFirst) };
    return { id, type, interactionType, amount: totalOf(ofKind), createdAt, additionalInfo };
  });
  // ISO strings of this form sort as their dates do. The amounts are checked again because a kind
  // can add up to 0 though none of its entries is 0.
  return orderBy(events, ['createdAt'], ['desc']).filter(({ amount }) => amount);
}

function pageBefore(events: KarmaEventRecord[], before: string | undefined): KarmaEventRecord[] {
  // Without a match `findIndex` gives -1, so a missing or unknown `before` starts at the first
  // page. If the event at index 29 is named, the page runs from 30 to 59.
  const start = events.findIndex(({ id }) => id === before) + 1;
  return events.slice(start, start + pageSize);
}

function statsOf(entries: readonly KarmaEntry[], account: Account): KarmaStats {
  const periods = recentPeriods();
  const own = entries.filter((entry) => entry.account === account);
  // Filters everybody's entries, since a rank depends on the others, while `changeIn` needs only
  // the person's own. Without a place in the period the rank is undefined.
  const rankIn = (counts: Counts) => standingOf(standingsOf(entries.filter(counts)), account)?.rank;
  const changeIn = (counts: Counts) => totalOf(own.filter(counts));
  // The total is read from the account and not added up from the entries.
  return {
    karma: account.user.karma,
    karmaRank: rankIn(periods.overall),
    karmaDelta: changeIn(periods.day),
    karmaDayRank: rankIn(periods.day),
    karmaYesterdayDelta: changeIn(periods.yesterday),
    karmaYesterdayRank: rankIn(periods.yesterday),
    karmaWeekDelta: changeIn(periods.week),
    karmaWeekRank: rankIn(periods.week),
    karmaMonthDelta: changeIn(periods.month),
    karmaMonthRank: rankIn(periods.month),
  };
}

export function historyRoutes(route: Route, world: World): void {
  const karma = world.of(Karma);
  const records = world.of(Records);

  route(
    'GET /user/:userId/karmafeed',
    ({ params, query, viewer }): { items: KarmaEventRecord[]; stats: KarmaStats } => {
      const { entries } = karma;
      const account = records.ownerFor(viewer, params.userId);
      const events = eventsOf(
        world,
        entries.filter((entry) => entry.account === account),
      );
      return { items: pageBefore(events, query.before), stats: statsOf(entries, account) };
    },
  );

  route('GET /user/:userId/commentkarmafeed', ({ params, query, viewer }): { items: KarmaEventRecord[] } => {
    const { entries } = karma;
    const account = records.ownerFor(viewer, params.userId);
    const upvotes = entries.filter((entry) => entry.account === account && entry.type === KarmaTypes.Comment);
    return { items: pageBefore(eventsOf(world, upvotes), query.before) };
  });
}
