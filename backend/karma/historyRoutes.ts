import { groupBy, orderBy, sumBy } from 'es-toolkit';
import type { KarmaEntityRecord, KarmaEventRecord, KarmaStats } from '../../src/api/records/achievements';
import { ActivityEntities, KarmaTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Karma } from './Karma';
import type { KarmaEntry } from './KarmaEntry';
import { type Counts, recentPeriods } from './periods';
import { standingOf, standingsOf } from './standingsOf';

const pageSize = 30;

const totalOf = (entries: readonly KarmaEntry[]) => sumBy(entries, ({ amount }) => amount);

function entitiesOf(entries: readonly KarmaEntry[]): KarmaEntityRecord[] {
  const bySource = groupBy(entries, ({ source, pollId, gameId }) => JSON.stringify([source, pollId, gameId]));
  return Object.values(bySource).flatMap((ofOne) => {
    const [{ source, gameId, occasion }] = ofOne;
    const game = gameId && {
      entityType: ActivityEntities.Game,
      entityId: gameId,
      gameId,
      sport: occasion?.sport,
    };
    const entity = source ?? game;
    const amount = totalOf(ofOne);
    return entity && amount ? [{ ...entity, amount }] : [];
  });
}

/** Newest first. What a day brought of one kind is one event; a poll's gains and losses stand apart. */
function eventsOf(entries: readonly KarmaEntry[]): KarmaEventRecord[] {
  const kinds = groupBy(
    entries.filter(({ amount }) => amount),
    ({ day, type, interactionType, display, amount }) =>
      [day, type, interactionType, display, type === KarmaTypes.Poll && amount > 0].join('_'),
  );
  const events = Object.entries(kinds).map(([id, ofKind]) => {
    const newestFirst = orderBy(ofKind, ['createdAt'], ['desc']);
    const [{ type, interactionType, display, createdAt }] = newestFirst;
    const additionalInfo = { display, entities: entitiesOf(newestFirst) };
    return { id, type, interactionType, amount: totalOf(ofKind), createdAt, additionalInfo };
  });
  return orderBy(events, ['createdAt'], ['desc']).filter(({ amount }) => amount);
}

function pageBefore(events: KarmaEventRecord[], before: string | undefined): KarmaEventRecord[] {
  const start = events.findIndex(({ id }) => id === before) + 1;
  return events.slice(start, start + pageSize);
}

function statsOf(entries: readonly KarmaEntry[], account: Account): KarmaStats {
  const periods = recentPeriods();
  const own = entries.filter((entry) => entry.account === account);
  const rankIn = (counts: Counts) => standingOf(standingsOf(entries.filter(counts)), account)?.rank;
  const changeIn = (counts: Counts) => totalOf(own.filter(counts));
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

  route(
    'GET /user/:userId/karmafeed',
    ({ params, query }): { items: KarmaEventRecord[]; stats: KarmaStats } => {
      const { entries } = karma;
      const account = world.accounts.asked(params.userId);
      const events = eventsOf(entries.filter((entry) => entry.account === account));
      return { items: pageBefore(events, query.before), stats: statsOf(entries, account) };
    },
  );

  route('GET /user/:userId/commentkarmafeed', ({ params, query }): { items: KarmaEventRecord[] } => {
    const { entries } = karma;
    const account = world.accounts.asked(params.userId);
    const upvotes = entries.filter((entry) => entry.account === account && entry.type === KarmaTypes.Comment);
    return { items: pageBefore(eventsOf(upvotes), query.before) };
  });
}
