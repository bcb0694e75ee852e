/*
 * Serves leaderboards: karma in a sport's season, karma in a recent period, and the score of cards
 * in a category. Each of these routes makes its own list of standings, and `pageOf` cuts the page
 * and finds the viewer's place. A further route lists a sport's categories.
 */
import type { RankedUsersPage } from '../../src/api/records/achievements';
import type { LeaderboardCategory } from '../../src/api/records/standings';
import type { SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Cards } from '../cards/Cards';
import { inCategory, scoreOf } from '../collections/slots';
import { pageAfter } from '../paging';
import { Seasons } from '../seasons/Seasons';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Karma } from './Karma';
import { type Counts, categoriesOf, recentPeriods, seasonPeriod } from './periods';
import { type Standing, standingOf, standingsOf } from './standingsOf';

/**
 * The viewer's rank and amount come from the whole board and not from the page, so somebody at
 * rank 80 sees them on the first page too. A viewer without a place gets a null rank and no
 * amount.
 */
function pageOf(
  board: Standing[],
  viewer: Account | null | undefined,
  before: string | undefined,
): RankedUsersPage {
  const own = standingOf(board, viewer);
  return { users: pageAfter(board, before), userRank: own?.rank ?? null, userAmount: own?.amount };
}

export function boardRoutes(route: Route, world: World): void {
  const karma = world.of(Karma);

  route('GET /leaderboard/:sport/categories', ({ params }): { categories: LeaderboardCategory[] } => ({
    categories: categoriesOf(world, params.sport as SportTypes),
  }));

  route(
    'GET /leaderboard/:sport/season/:season/type/:type/typevalue/:typeValue',
    ({ params: { sport, season, type, typeValue }, query, viewer }): RankedUsersPage => {
      const year = world.of(Seasons).yearOf(season);
      const board = karma.board(seasonPeriod(world, sport as SportTypes, year, type, Number(typeValue)));
      return { ...pageOf(board, viewer, query.before), description: "Karma earned in this sport's games" };
    },
  );

  route('GET /userkarmaranks/:type', ({ params: { type }, query, viewer }): RankedUsersPage => {
    // A Map knows only the names of the periods themselves. Looking the type up on the plain
    // object would also find inherited names such as `toString`, which would then pass for a
    // filter instead of ending in the 404.
    const counts: Counts | undefined = new Map(Object.entries(recentPeriods(query.day))).get(type);
    if (!counts) throw new Refusal(404, `There is no ${type} leaderboard`);
    const description = type === 'overall' ? null : 'Days turn at 7 AM Eastern';
    return { ...pageOf(karma.board(counts), viewer, query.before), description };
  });

  route(
    'GET /collecting/:sport/season/:season/category/:categoryId/leaderboard',
    ({ params, query, viewer }): Omit<RankedUsersPage, 'userAmount'> & { userScore?: number } => {
      const cards = inCategory(world.of(Cards).set(params).cards, params.categoryId);
      // One score for each card. An owner of several cards appears several times here, just as a
      // person with several karma entries does on the other boards.
      const scores = cards.map((card) => ({ account: card.owner, amount: scoreOf([card]) }));
      // Takes `userAmount` out of the page, to send it under the name `userScore`.
      const { userAmount, ...page } = pageOf(standingsOf(scores), viewer, query.before);
      return { ...page, userScore: userAmount, description: 'By the score of the cards in this category' };
    },
  );
}
