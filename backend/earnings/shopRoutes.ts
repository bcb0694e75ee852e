/*
 * Ranks passes, players and teams for the pass shop of one sport, season and entity type. One
 * builder works out every section in full, and both routes call it anew for each request, so
 * nothing is kept between them. The front route drops empty sections and cuts the others short.
 * The section route finds one section by its id and pages through the whole of it, so the ids set
 * by the builder must stay as clients know them.
 */
import { groupBy, orderBy, sumBy } from 'es-toolkit';
import type { PassShopItem, PassShopSection } from '../../src/api/records/passes';
import { ActivityEntities, RankingTypes, type SportTypes } from '../../src/constants/SharedConstants';
import { passBackgroundOf } from '../cards/rarities';
import type { Player, Team } from '../directory/Directory';
import { pageAfter } from '../paging';
import { levelOf, nameOf } from '../passes/Pass';
import { Seasons } from '../seasons/Seasons';
import { found } from '../server/found';
import type { Asked, Route } from '../server/Route';
import type { World } from '../World';
import { counted, withCommas } from '../wording';
import { passesOfKind, sorted } from './passListRoutes';
import { baseEarningsOf } from './shares';

const shownPerSection = 5;
/**
 * Floors, so that a shown amount is never above the real one: 1234.9 counts as 1234.
 */
const roundedDown = (amount: number) => withCommas(Math.floor(amount));

/** Each with all of its entries. */
function sectionsOf(world: World, kind: Asked['query']): PassShopSection[] {
  const sport = kind.sport as SportTypes;
  const isTeam = kind.entityType === ActivityEntities.Team;
  const passes = passesOfKind(world, kind);
  // Items that stand for an entity and not for a single pass take the background of level 1.
  const itemOf = (who: Player | Team, type: string, level = 1) => ({
    ...{ id: who.id, type, sport, entity: who, label: nameOf(who) },
    entityType: isTeam ? ActivityEntities.Team : ActivityEntities.Player,
    cardBgSource: passBackgroundOf(level),
  });

  function earners(ranking: RankingTypes): PassShopItem[] {
    const span = { sport, season: kind.season };
    const { sums } = world.of(Seasons).rankedLines(isTeam ? 'teams' : 'players', span, ranking);
    // Adds base earnings only, without level, booster or cap, so the order does not depend on who
    // holds a pass. Each game is rounded by itself: two ratings of 2.6 give 10 + 10 = 20, not 21.
    const totals = sums.map((sum) => ({ ...sum, earned: sumBy(sum.lines, baseEarningsOf) }));
    return orderBy(totals, ['earned'], ['desc']).map(({ who, lines, earned }) => ({
      ...itemOf(who, 'earnings'),
      subLabel: counted(lines.length, 'game'),
      value: roundedDown(earned),
    }));
  }

  // A group exists only if some pass falls in it, so held[0] below is always there.
  const holdings = Object.values(groupBy(passes, ({ who }) => who.id));
  const mostHeld = orderBy(holdings, ['length'], ['desc']).map((held) => ({
    ...itemOf(held[0].who, 'count'),
    value: held.length,
    subValue: roundedDown(sumBy(held, ({ earned }) => earned)),
  }));
  // The id after the spread replaces the entity's with the pass's own, because several of these
  // items can be of the same entity.
  const best = sorted(passes).map((pass) => ({
    ...itemOf(pass.who, 'userpasses', levelOf(pass).level),
    id: pass.id,
    subLabel: `#${pass.serialNumber} · ${pass.owner.user.userName}`,
    value: roundedDown(pass.boostPoints),
    subValue: roundedDown(pass.earned),
  }));
  const topEarners = { type: 'earnings', header: 'Top earners' };
  return [
    { id: 'week', ...topEarners, secondaryHeader: '7 days', items: earners(RankingTypes.Tertiary) },
    { id: 'season', ...topEarners, secondaryHeader: 'Season', items: earners(RankingTypes.Primary) },
    { id: 'held', type: 'count', header: 'Most held', items: mostHeld },
    { id: 'best', type: 'userpasses', header: 'Top cards', items: best },
  ];
}

export function shopRoutes(route: Route, world: World): void {
  route('GET /userpassshop', ({ query }): { info: { sections: PassShopSection[] } } => {
    const sections = sectionsOf(world, query)
      .filter(({ items }) => items.length > 0)
      .map((section) => ({ ...section, items: section.items.slice(0, shownPerSection) }));
    return { info: { sections } };
  });

  route(
    'GET /userpassshop/:sport/season/:season/entity/:entityType/section/:sectionId',
    ({ params, query }): { items: PassShopItem[] } => ({
      items: pageAfter(found(sectionsOf(world, params), params.sectionId, 'section').items, query.before, 20),
    }),
  );
}
