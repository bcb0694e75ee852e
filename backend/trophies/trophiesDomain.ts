/*
 * Serves three kinds of trophies, for brawls, leaderboards and players, and lets people choose
 * which of their own come first. Each request takes a person's shelf from Trophies; reads narrow
 * and sort its contents, while a choice replaces the shelf's top ten. Reads name the person in the
 * path, but choices apply to the account that sends them.
 */
import { orderBy } from 'es-toolkit';
import type {
  BrawlTrophyRecord,
  LeaderboardTrophyRecord,
  PlayerTrophyCounts,
  PlayerTrophyRecord,
} from '../../src/api/records/achievements';
import type { Id, PriorityRecord, SuccessAnswer } from '../../src/api/records/common';
import { listOf } from '../listOf';
import { pageAfter } from '../paging';
import { chosenAmong } from '../profiles/chosenAmong';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { type Shelf, Trophies } from './Trophies';

/**
 * The count comes straight from the shelf, so neither the sport nor a limit lowers it.
 */
type Brawls = { trophies: BrawlTrophyRecord[]; count: number };
type Medals = { trophies: PlayerTrophyRecord[]; counts: PlayerTrophyCounts; totalCount: number };

/** In a path, no sport arrives as a word. */
const inSport = <Trophy extends { sport: string }>(trophies: Trophy[], sport = 'null') =>
  trophies.filter((each) => ['null', 'undefined', each.sport].includes(sport));

/**
 * Unless another view is named, the best medals come first: rank 0 before 1 before 2, and within a
 * rank the higher value. An unknown view gets this order too.
 */
function inView(trophies: PlayerTrophyRecord[], view?: string) {
  if (view === 'latest') return orderBy(trophies, ['addedAt'], ['desc']);
  if (view === 'player')
    return orderBy(trophies, [({ player }) => player.lastName, 'value'], ['asc', 'desc']);
  return orderBy(trophies, ['rank', 'value'], ['asc', 'desc']);
}

/**
 * Medals are known by playerBoxScoreId and the other trophies by id, so the caller says how to
 * read it. A body without priorities counts as an empty list.
 */
function choose<Trophy>(
  shelf: Shelf<Trophy>,
  idOf: (trophy: Trophy) => Id,
  priorities: PriorityRecord[] = [],
): SuccessAnswer {
  // The whole shelf is offered for the choice, not just the present top ten, so a trophy from
  // outside it can move in.
  shelf.topTen = chosenAmong(shelf.all(), idOf, priorities, 10);
  return { success: true };
}

function routes(route: Route, world: World): void {
  const { accounts } = world;
  const { brawl, leaderboard, player } = world.of(Trophies);

  route('GET /userbrawltrophies/:userId', ({ params, query }): Brawls => {
    const { topTen, count } = brawl.of(accounts.asked(params.userId));
    // The sport is applied before the limit, so limit=3 means three of that sport, as far as the
    // top ten holds them. Without a limit it is ten.
    return { trophies: inSport(topTen, query.sport).slice(0, Number(query.limit ?? 10)), count };
  });

  route('GET /userallbrawltrophies/:userId', ({ params, query }): Brawls & { top10: BrawlTrophyRecord[] } => {
    const { all, topTen, count } = brawl.of(accounts.asked(params.userId));
    // The sport narrows the full list alone; top10 still spans all sports.
    return { trophies: inSport(all(), query.sport), top10: topTen, count };
  });

  route(
    'GET /user/:userId/leaderboardtrophies/:sport',
    ({ params }): { trophies: LeaderboardTrophyRecord[] } => ({
      trophies: inSport(leaderboard.of(accounts.asked(params.userId)).all(), params.sport),
    }),
  );

  route('GET /user/:userId/playertrophies/:sport/batched', ({ params, query }): Medals => {
    // A query value arrives as text, so the player's id is made into text before the two are
    // compared.
    const held = inSport(player.of(accounts.asked(params.userId)).all(), params.sport).filter(
      (each) => !query.playerId || String(each.player.id) === query.playerId,
    );
    // Ranks are joined by underscores: 2_0 becomes the texts 2 and 0, which is why each rank is
    // compared as text below.
    const hidden = query.hiddenRanks?.split('_') ?? [];
    const shown = held.filter(({ rank }) => !hidden.includes(String(rank)));
    // Counts what is held rather than what is shown, so a medal keeps its number while its rank is
    // hidden. The total, by contrast, is that of the shown ones, before paging.
    const countOf = (medal: number) => held.filter(({ rank }) => rank === medal).length;
    // A limit that is missing, zero or not a number turns into undefined, which leaves the page
    // size to pageAfter. Sorting comes before paging, or else each page would be sorted by itself.
    return {
      trophies: pageAfter(inView(shown, query.view), query.start, Number(query.limit) || undefined),
      counts: { numPerfect: countOf(0), numSilver: countOf(1), numBronze: countOf(2) },
      totalCount: shown.length,
    };
  });

  route('PUT /user/brawltrophies', ({ account, body }): SuccessAnswer => {
    const { brawlTrophyPriority } = body<{ brawlTrophyPriority: PriorityRecord[] }>();
    return choose(brawl.of(account), ({ id }) => id, brawlTrophyPriority);
  });

  route('PUT /user/leaderboardtrophies', ({ account, body }): SuccessAnswer => {
    const { leaderboardTrophyPriority } = body<{ leaderboardTrophyPriority: PriorityRecord[] }>();
    return choose(leaderboard.of(account), ({ id }) => id, leaderboardTrophyPriority);
  });

  route('PUT /user/playertrophies', ({ account, body }): SuccessAnswer => {
    const { playerTrophyPriority } = body<{
      playerTrophyPriority: { playerBoxScoreId: Id; priority: number }[];
    }>();
    // The app names a medal by its box score, so that id is renamed to fit the records that choose
    // takes.
    const priorities = listOf(playerTrophyPriority).map(({ playerBoxScoreId: id, priority }) => ({
      id,
      priority,
    }));
    return choose(player.of(account), ({ playerBoxScoreId }) => playerBoxScoreId, priorities);
  });
}

export const trophiesDomain: Domain = { routes: [routes] };
