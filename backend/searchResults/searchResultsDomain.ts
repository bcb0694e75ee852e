/*
 * Answers searches for users, and for games, plays and box scores by typed text or by ids. A typed
 * query goes through `readQuery`, and its answer names the entities that were understood, so that
 * further pages can be asked for by id without reading the text again. Both ways build a `Sought`,
 * hand it to `findResults` and wrap what comes back in `pageFor`, which adds the viewer's emoji
 * usages.
 */
import type { EmojiUsageRecord } from '../../src/api/records/content';
import type { SearchEntity, SearchResultPage } from '../../src/api/records/home';
import type { UserRecord } from '../../src/api/records/users';
import { ExploreEntities } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Reactions } from '../reactions/Reactions';
import { askedSport } from '../search';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import { tagRulesOf } from '../tags/tagRulesOf';
import type { World } from '../World';
import { findResults } from './findResults';
import { readQuery, type Sought } from './readQuery';

type Page = { results: SearchResultPage; emojiUsages: EmojiUsageRecord[] };

/**
 * The order here is the order in the answer. Players travel under `entity`, teams and tags under
 * `entityInfo`.
 */
const entitiesOf = ({ players, teams, tags }: Sought): SearchEntity[] => [
  ...teams.map((entityInfo) => ({ id: entityInfo.id, type: ExploreEntities.Team, entityInfo })),
  ...players.map((entity) => ({ id: entity.id, type: ExploreEntities.Player, entity })),
  ...tags.map(({ tag }) => ({ id: tag.id, type: ExploreEntities.Tag, entityInfo: tag })),
];

/**
 * Takes each run of digits, so "[12,7]" gives 12 and 7. A missing list, or one without digits,
 * gives no ids.
 */
const idsIn = (list = '') => list.match(/\d+/g)?.map(Number) ?? [];

function routes(route: Route, world: World): void {
  const { accounts, directory } = world;
  const reactions = world.of(Reactions);

  const pageFor = (viewer: Account | undefined, results: SearchResultPage): Page => ({
    results,
    emojiUsages: [
      ...reactions.usagesOf(viewer, 'playId', results.plays ?? []),
      ...reactions.usagesOf(viewer, 'playerBoxScoreId', results.playerBoxScores ?? []),
    ],
  });

  route('GET /searchusers', ({ query }): { users: UserRecord[] } => ({
    users: accounts.search(query.query),
  }));

  route('GET /search', ({ query, viewer }): Page & { entities: SearchEntity[] } => {
    const sport = askedSport(query.sport);
    const sought = readQuery(directory, sport, query.query ?? '');
    // A query that cannot be read is answered with an empty page, not refused.
    if (!sought) return { entities: [], ...pageFor(viewer, {}) };
    // A day in the query is both ends of the range: "5/22/21" searches from 2021-05-22 to
    // 2021-05-22. Without one, both ends stay open.
    const results = findResults(world, sought, { sport, minDate: sought.day, maxDate: sought.day });
    return { entities: entitiesOf(sought), ...pageFor(viewer, results) };
  });

  route('GET /search/results', ({ query, viewer }): Page => {
    const sport = askedSport(query.sport);
    // Ids that the directory does not know drop out silently, and tags count only if the asked
    // sport has them.
    const sought = {
      players: idsIn(query.playerIds).flatMap((id) => directory.players.get(id) ?? []),
      teams: idsIn(query.teamIds).flatMap((id) => directory.teams.get(id) ?? []),
      tags: tagRulesOf(sport).filter(({ tag }) => idsIn(query.tagIds).includes(Number(tag.id))),
    };
    // `sport` comes after the spread so that the value from `askedSport` replaces the raw one.
    return pageFor(viewer, findResults(world, sought, { ...query, sport }));
  });
}

export const searchResultsDomain: Domain = { routes: [routes] };
