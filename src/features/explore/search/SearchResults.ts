/*
 * Fetches what one subject finds, page by page, and turns each reply into hits for a PagedList.
 * The first page is asked for by the query, later ones by the entity ids and dates which that page
 * brought, so the first reply is kept. Start begins the following of the list, and after Drop a
 * reply adds no rows.
 */
import { Api } from '@/api/Api';
import type { EmojiUsageRecord } from '@/api/records/content';
import type { SearchEntity, SearchResultPage } from '@/api/records/home';
import type { UserRecord } from '@/api/records/users';
import { ExploreEntities } from '@/constants/SharedConstants';
import { PagedList } from '@/core/screens/PagedList';
import type { ExploreSearchOption } from '@/core/stores/HomeStore';
import { GameModel } from '@/models/sports/GameModel';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { PlayStore } from '@/models/sports/PlayStore';
import { cursorOf, entityRowOf, type Hit } from './searchRows';

export interface SearchSubject {
  query: string;
  option: ExploreSearchOption;
}

interface Reply {
  users?: UserRecord[];
  entities?: SearchEntity[];
  results?: SearchResultPage;
  emojiUsages?: EmojiUsageRecord[];
}

/** What one query finds in one scope. Another query has its own, so no reply can land among the wrong rows. */
export class SearchResults {
  readonly list = new PagedList<Hit, Reply>({
    request: ({ last }) => (last ? this.requestAfter(last) : this.requestFirst()),
    // A reply that comes in after Drop is not even converted, so it puts nothing into the play and
    // box score stores.
    itemsOf: (reply, { isFirst }) => (this.stop ? this.hitsOf(reply, isFirst) : []),
    // Ids are unique only within a type: a user 5 and a game 5 become User_5 and Game_5 and can
    // share the list.
    idOf: ({ type, id }) => `${type}_${id}`,
  });

  private readonly subject: SearchSubject;
  private readonly registrationId: number;
  /** Later pages are asked for by what the first has found, not by the query. */
  private first: Reply = {};
  /** There while replies are wanted. */
  private stop?: () => void;

  constructor(subject: SearchSubject, registrationId: number) {
    this.subject = subject;
    this.registrationId = registrationId;
  }

  Start() {
    this.stop = this.list.Follow();
  }

  /**
   * Clearing the field is what makes itemsOf ignore late replies. A second call does nothing.
   */
  Drop() {
    this.stop?.();
    this.stop = undefined;
  }

  private async requestFirst(): Promise<Reply> {
    const { query, option } = this.subject;
    if (option === 'members') return Api.Explore.SearchUsers({ query });
    const { entities, results, emojiUsages } = await Api.Explore.Search({ query, sport: option });
    return { entities, results, emojiUsages };
  }

  private async requestAfter(last: Hit): Promise<Reply> {
    const { option: sport } = this.subject;
    const before = cursorOf(last);
    // Members have a single page, and a hit without a cursor gives no place to go on from. The
    // empty reply then adds no hits.
    if (!before || sport === 'members') return {};
    const { entities, results } = this.first;
    // Sorts the first page's entities by kind: tags 4 and 9 with team 7 give tagIds [4, 9],
    // teamIds [7] and no playerIds.
    const idsOf = (kind: ExploreEntities) =>
      (entities ?? []).filter(({ type }) => type === kind).map(({ id }) => id);
    return Api.Explore.SearchResults({
      sport,
      before,
      tagIds: idsOf(ExploreEntities.Tag),
      teamIds: idsOf(ExploreEntities.Team),
      playerIds: idsOf(ExploreEntities.Player),
      minDate: results?.minDate,
      maxDate: results?.maxDate,
    });
  }

  private hitsOf(reply: Reply, isFirst: boolean): Hit[] {
    // Must come before resultsOf, which reads the kind of result from the first reply, on the
    // first page too.
    if (isFirst) this.first = reply;
    return [
      ...(reply.users ?? []).map((user): Hit => ({ type: 'User', id: user.id, user })),
      ...(reply.entities ?? []).map(entityRowOf),
      ...this.resultsOf(reply),
    ];
  }

  /** Only of the first kind that the first reply had. */
  private resultsOf({ results, emojiUsages }: Reply): Hit[] {
    const shared = { emojiUsages, registrationId: this.registrationId };
    // The kind is judged by the first reply but the rows are taken from the current one. If the
    // first had 3 plays and 2 games, it gives 3 hits, and games on later pages are passed over as
    // well.
    if (this.first.results?.plays?.length) {
      const plays = PlayStore.Process({ ...shared, items: results?.plays ?? [] });
      return plays.map((play) => ({ type: 'Play', id: play.id, play }));
    }
    if (this.first.results?.playerBoxScores?.length) {
      const lines = PlayerBoxScoreStore.Process({ ...shared, items: results?.playerBoxScores ?? [] });
      return lines.map((playerBoxScore) => ({
        type: 'PlayerBoxScore',
        id: playerBoxScore.id,
        playerBoxScore,
      }));
    }
    // Reached when the first reply had neither plays nor box scores. Games are wrapped directly in
    // new models, without a store or a registration id.
    return (results?.games ?? []).map((game) => ({ type: 'Game', id: game.id, game: new GameModel(game) }));
  }
}
