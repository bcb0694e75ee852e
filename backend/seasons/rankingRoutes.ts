/*
 * Serves the rankings of players and teams by rating, the world rankings of a sport and the
 * winners of an award through past seasons. Each route builds its whole list from the seasons of
 * the world and only then cuts out the page asked for. Places are numbered before that cut, so
 * they run on from one page to the next.
 */
import type { OptionRecord } from '../../src/api/records/common';
import type { RankedPlayer, RankingInfo, RankingItem } from '../../src/api/records/standings';
import type { AwardWinner } from '../../src/api/records/stats';
import { RankingEntities, RankingTypes } from '../../src/constants/SharedConstants';
import { pageAfter } from '../paging';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { awards } from './awards';
import { positionOptionsOf } from './positionOptionsOf';
import { Seasons } from './Seasons';

interface Rankings {
  items: RankingItem[];
  positionOptions: OptionRecord[];
  info: RankingInfo;
}

/**
 * Both the tabs to show, in this order, and the list of rankings that can be asked for.
 */
const tabs = [
  { id: RankingTypes.Tertiary, label: '7 day' },
  { id: RankingTypes.Secondary, label: '30 day' },
  { id: RankingTypes.Primary, label: 'Season' },
  { id: RankingTypes.AllTime, label: 'All time' },
];

export function rankingRoutes(route: Route, world: World): void {
  const seasons = world.of(Seasons);

  route('GET /rankings/sport/:sport/entity/:entity/ranking/:ranking', ({ params, query }): Rankings => {
    const { sport } = params;
    // Whatever is not the player entity is ranked as teams.
    const isPlayer = params.entity === RankingEntities.Player;
    const season = seasons.yearOf(query.season);
    // An unknown ranking falls back to the one for the season instead of being refused.
    const ranking = tabs.find(({ id }) => id === params.ranking)?.id ?? RankingTypes.Primary;
    // The position is filtered before the numbering, so places count within it: somebody third
    // overall but first at his position gets 1. Rows without a position, such as teams, drop out
    // once one is asked for.
    const items = seasons
      .rankedLines(isPlayer ? 'players' : 'teams', { sport, season }, ranking)
      .ranking.filter(({ who }) => !query.position || ('position' in who && who.position === query.position))
      .map(({ who, rating }, index) => ({ ...who, value: index + 1, rating }));
    const choices = seasons.years.map((year) => ({ season: year, label: String(year) }));
    return {
      items: pageAfter(items, query.before),
      positionOptions: isPlayer ? positionOptionsOf(sport) : [],
      info: { season, seasons: choices, tabs, ranking },
    };
  });

  route('GET /playerworldrankings/sport/:sport', ({ params, query }): { players: RankedPlayer[] } => {
    // Both ranks come from the index, so players with equal ratings still get places of their own,
    // such as 4 and 5.
    const players = seasons.players(params).ranking.map(({ who, rating }, index) => ({
      ...who,
      rank: index + 1,
      pagedRank: index + 1,
      value: rating.toFixed(2),
    }));
    return { players: pageAfter(players, query.before) };
  });

  route(
    'GET /awards/sport/:sport/key/:key',
    ({ params: { sport, key }, query }): { winners: AwardWinner[]; hasMore: boolean } => {
      const award = awards.find((each) => each.key === key);
      if (!award) throw new Refusal(404, 'There is no such award.');
      // Years run from the current one back, so the slice leaves out the season that is still
      // going on.
      const all = seasons.years.slice(1).flatMap((season) =>
        award.winnersOf(seasons, { sport, season }).map((player) => {
          // This is the team that the player's record names, looked up in the directory and not in
          // the season of the award.
          const team = world.directory.teams.get(player.teamId);
          return {
            ...player,
            team,
            season,
            seasonLabel: String(season),
            details: [{ text: team?.name ?? '' }],
          };
        }),
      );
      const winners = pageAfter(all, query.offset);
      // The last rows are compared by identity, so paging has to hand on the same objects, not
      // copies. An empty page ends the list.
      return { winners, hasMore: winners.length > 0 && winners.at(-1) !== all.at(-1) };
    },
  );
}
