/*
 * Finds one page of plays, performances or games by walking back from the latest day. page does
 * the walk and the sorting, while playsOf, performancesOf and gamesOf say what a single match
 * contributes. The tags and names sought decide at the end which of the three runs. `before`
 * leaves out what earlier pages have shown.
 */
import { orderBy } from 'es-toolkit';
import type { SearchResultPage } from '../../src/api/records/home';
import type { SportTypes } from '../../src/constants/SharedConstants';
import { showPenalties } from '../games/showPenalties';
import type { Match } from '../games/simulator/Match';
import { addDays, sportsDayOf } from '../games/sportsDay';
import { Performances } from '../performances/Performances';
import { resultOf } from '../seasons/resultOf';
import type { World } from '../World';
import type { Sought } from './readQuery';

interface Where {
  sport: SportTypes;
  minDate?: string;
  maxDate?: string;
  /** The time of a play or a game, or the day of a performance. */
  before?: string;
}

const mostDays = 120;
/** Each day has to be played first: further back than this, a page ends with the first day that has anything. */
const recentDays = 21;
/**
 * Days are not cut, so a page can hold more than this.
 */
const leastPerPage = 12;

/** Newest first, in pages of whole days: plays for their tags, else performances for players or their tags, else games. */
export function findResults(world: World, { players, teams, tags }: Sought, where: Where): SearchResultPage {
  const { schedule } = world;
  const now = Date.now();
  const { sport, before, maxDate = sportsDayOf(now) } = where;
  // Both ends count, so the walk covers at most 120 days. Days are compared as text, which needs
  // them written year first.
  const earliest = addDays(maxDate, 1 - mostDays);
  const minDate = where.minDate && where.minDate > earliest ? where.minDate : earliest;
  // Up to 20 days before maxDate, the walk goes on until 12 items are found. From the 21st day
  // back one is enough, so a page with 5 items by then ends there.
  const wantedOn = (day: string) => (day > addDays(maxDate, -recentDays) ? leastPerPage : 1);

  function page<Item extends object>(
    itemsOf: (match: Match) => Item[],
    keyOf: (item: Item) => string | null | undefined,
  ) {
    const items: Item[] = [];
    for (let day = maxDate; day >= minDate && items.length < wantedOn(day); day = addDays(day, -1)) {
      const ofDay = schedule
        .matchesOn(sport, day, now)
        .filter((match) => tags.every((tag) => !tag.fitsGame || tag.fitsGame(match)))
        .flatMap(itemsOf);
      // Sorting within a day is enough, as the days themselves come newest first. The comparison
      // is strict, so an item with exactly the time of `before` is not shown again.
      items.push(
        ...orderBy(
          ofDay.filter((item) => !before || (keyOf(item) ?? '') < before),
          [keyOf],
          ['desc'],
        ),
      );
    }
    return items;
  }

  // With nobody sought everything fits; otherwise one matching player or team is enough.
  const isSought = (playerIds: unknown[], teamIds: unknown[]) =>
    players.length + teams.length === 0 ||
    players.some(({ id }) => playerIds.includes(id)) ||
    teams.some(({ id }) => teamIds.includes(id));

  const linesOf = (match: Match) =>
    resultOf(match).players.filter(({ rating, tally }) =>
      tags.every((tag) => !tag.fitsPerformance || tag.fitsPerformance(rating, tally)),
    );

  const playsOf = (match: Match) => {
    // Undefined means that no tag asks about performances, and then every player passes. Otherwise
    // a play counts only if its player's line in that match fits those tags.
    const able = tags.some((tag) => tag.fitsPerformance)
      ? linesOf(match).map(({ who }) => who.id)
      : undefined;
    return schedule
      .shown(match.plays)
      .filter(
        ({ primaryPlayer, teamId }) =>
          isSought([primaryPlayer?.id], [teamId]) && (able?.includes(primaryPlayer?.id ?? 0) ?? true),
      )
      .filter((play) => tags.every((tag) => !tag.fitsPlay || tag.fitsPlay(play, match)));
  };

  const performancesOf = (match: Match) =>
    linesOf(match)
      .filter(({ who, team }) => isSought([who.id], [team.id]))
      .map(({ who }) => world.of(Performances).ofPlayer(match, who));

  // Players need no check here, as a search with players gives performances instead.
  const gamesOf = ({ game }: Match) => (isSought([], [game.homeTeamId, game.awayTeamId]) ? [game] : []);

  const span = { minDate, maxDate };
  // The order matters: a tag for plays wins even when players are sought too.
  if (tags.some((tag) => tag.fitsPlay)) {
    const plays = page(playsOf, (play) => play.createdAt);
    showPenalties(world, plays);
    return { ...span, plays };
  }
  if (players.length > 0 || tags.some((tag) => tag.fitsPerformance))
    return { ...span, playerBoxScores: page(performancesOf, ({ day }) => day) };
  return { ...span, games: page(gamesOf, (game) => game.dateTime) };
}
