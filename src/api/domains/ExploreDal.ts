/*
 * Fetches what the explore and search screens show: mixed content, plays, players, box scores,
 * news, and answers to questions in words. Nearly all methods follow one route: sport, view or id
 * go in the path, the other arguments become query params or a body, and the answer is cut down to
 * the named fields. GetForYou also puts the games it receives into the shared GameStore.
 * IntelliSearch comes before its feedback, since the feedback needs values from the answer.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id, OptionRecord, SuccessAnswer, Timestamp, ViewFrameInfo } from '@/api/records/common';
import type {
  EmojiUsageRecord,
  IntelliSearchRecord,
  PlayerBoxScoreRecord,
  PlayRecord,
} from '@/api/records/content';
import type {
  ContentPage,
  MetricPlayRecord,
  SearchAnswer,
  SearchEntity,
  SearchResultPage,
} from '@/api/records/home';
import type { NewsRecord } from '@/api/records/news';
import type { PlayerRecord, TagRecord } from '@/api/records/stats';
import type { UserRecord } from '@/api/records/users';
import { pick } from '@/api/tools/pick';
import type { PlayFeedViewFrames, PlayFeedViews, SportTypes } from '@/constants/SharedConstants';
import { GameStore } from '@/models/sports/GameStore';

/** A list of one sport, in the order of a view and over its time frame. */
interface ListArgs<Before> {
  /**
   * Sport and view fill the path, so the methods leave them out of the params that they pick.
   */
  sport: SportTypes;
  view: PlayFeedViews;
  viewFrame?: PlayFeedViewFrames;
  viewFrameInfo?: ViewFrameInfo | null;
  /**
   * The type differs by list: plays and news page by Timestamp, box scores by Id.
   */
  before?: Before | null;
  beforeValue?: number | null;
  limit?: number;
}

/**
 * promptVersion and traceId come from the answer that IntelliSearch returned, so a caller must
 * keep them until the user gives an opinion.
 */
interface SearchAnswerFeedback {
  query: string;
  isUpvote: boolean;
  note?: string | null;
  promptVersion: Id;
  traceId: string;
  sport?: SportTypes;
}

export class ExploreDal extends DalBase {
  GetForYou = async ({ sport }: { sport?: SportTypes | null }) => {
    const body = await this.Get<{ content?: ContentPage; emojiUsages: EmojiUsageRecord[] }>(
      path`/explore/foryou`,
      { params: { sport } },
    );
    // The games go into the store before the result is returned, so they are there by the time the
    // caller gets the content. The check is needed because content may be absent from the answer,
    // and reading its games would then throw.
    if (body.content) GameStore.AddGames({ games: body.content.games });
    return pick(body, 'content', 'emojiUsages');
  };

  /**
   * The sport is required and part of the path, whereas GetForYou takes it as an optional param.
   * Both content and tags may be missing from the result.
   */
  GetContent = async ({ sport }: { sport: SportTypes }) => {
    const body = await this.Get<{
      content?: ContentPage;
      tags?: TagRecord[];
      emojiUsages: EmojiUsageRecord[];
    }>(path`/explore/sport/${sport}/content`);
    return pick(body, 'content', 'tags', 'emojiUsages');
  };

  /**
   * Extends the common list arguments with filters that can be combined. A new filter has to be
   * added both to the type and to the picked names below, or it is accepted and never sent.
   */
  GetPlays = async (
    args: ListArgs<Timestamp> & {
      gameId?: Id | null;
      playerId?: Id | null;
      secondaryPlayerId?: Id | null;
      teamId?: Id | null;
      position?: string | null;
      playType?: string | null;
    },
  ) => {
    const { sport, view } = args;
    const body = await this.Get<{ plays: PlayRecord[]; emojiUsages: EmojiUsageRecord[] }>(
      path`/explore/sport/${sport}/plays/${view}`,
      {
        params: pick(
          args,
          'gameId',
          'playerId',
          'secondaryPlayerId',
          'teamId',
          'before',
          'beforeValue',
          'viewFrame',
          'viewFrameInfo',
          'position',
          'limit',
          'playType',
        ),
      },
    );
    return pick(body, 'plays', 'emojiUsages');
  };

  /**
   * Takes the list arguments without the filters of GetPlays, and returns no emoji usages.
   */
  GetMetricPlays = async (args: ListArgs<Timestamp>) => {
    const { sport, view } = args;
    const body = await this.Get<{ plays: MetricPlayRecord[] }>(
      path`/explore/sport/${sport}/metricplays/${view}`,
      { params: pick(args, 'before', 'beforeValue', 'viewFrame', 'viewFrameInfo', 'limit') },
    );
    return pick(body, 'plays');
  };

  /**
   * Here before is a number, not a time or an id.
   */
  GetPlayers = async ({ sport, before }: { sport: SportTypes; before?: number | null }) => {
    const body = await this.Get<{ players: PlayerRecord[] }>(path`/explore/sport/${sport}/players`, {
      params: { before },
    });
    return pick(body, 'players');
  };

  /**
   * Pages by the Id of a box score list, with beforeValue as a second paging value.
   * positionOptions is optional in the answer, so callers need to cope without it.
   */
  GetPlayerBoxScores = async (
    args: ListArgs<Id> & { position?: string | null; experience?: string | null },
  ) => {
    const { sport, view } = args;
    const body = await this.Get<{
      playerBoxScores: PlayerBoxScoreRecord[];
      emojiUsages: EmojiUsageRecord[];
      positionOptions?: OptionRecord[];
    }>(path`/explore/sport/${sport}/playerboxscores/${view}`, {
      params: pick(
        args,
        'before',
        'beforeValue',
        'viewFrame',
        'viewFrameInfo',
        'position',
        'experience',
        'limit',
      ),
    });
    return pick(body, 'playerBoxScores', 'emojiUsages', 'positionOptions');
  };

  /**
   * News has no beforeValue, so the type removes it and a caller can't pass one by mistake.
   */
  GetNews = async (args: Omit<ListArgs<Timestamp>, 'beforeValue'> & { type?: string | null }) => {
    const { sport, view } = args;
    const body = await this.Get<{ news: NewsRecord[] }>(path`/explore/sport/${sport}/news/${view}`, {
      params: pick(args, 'before', 'viewFrame', 'viewFrameInfo', 'type', 'limit'),
    });
    return pick(body, 'news');
  };

  /**
   * Passes the text as typed, with no trimming or check for an empty query. It returns users and
   * entities beside the mixed results, while SearchUsers returns users alone.
   */
  Search = async ({ sport, query }: { sport?: SportTypes | null; query: string }) => {
    const body = await this.Get<{
      results: SearchResultPage;
      emojiUsages: EmojiUsageRecord[];
      users: UserRecord[];
      entities: SearchEntity[];
    }>(path`/search`, { params: { query, sport } });
    return pick(body, 'results', 'emojiUsages', 'users', 'entities');
  };

  SearchUsers = async ({ query }: { query: string }) =>
    pick(await this.Get<{ users: UserRecord[] }>(path`/searchusers`, { params: { query } }), 'users');

  /** What there is about the entities that a search has found. */
  SearchResults = async (args: {
    sport?: SportTypes | null;
    playerIds?: Id[];
    tagIds?: Id[];
    teamIds?: Id[];
    before?: string | null;
    minDate?: string | null;
    maxDate?: string | null;
  }) => {
    // The ids are arrays and before is a string here, unlike the cursors of the lists above. All
    // filters are optional, so the method itself sends even a request with none of them.
    const body = await this.Get<{ results: SearchResultPage; emojiUsages: EmojiUsageRecord[] }>(
      path`/search/results`,
      { params: pick(args, 'sport', 'before', 'playerIds', 'teamIds', 'tagIds', 'minDate', 'maxDate') },
    );
    return pick(body, 'results', 'emojiUsages');
  };

  /** Answers a question in words. */
  IntelliSearch = async ({ query, sport }: { query: string; sport?: SportTypes | null }) => {
    const body = await this.Get<SearchAnswer>(path`/intellisearch`, { params: { query, sport } });
    // searchId is what GetIntelliSearch takes to fetch this search again; promptVersion and
    // traceId are for IntelliSearchFeedback.
    return pick(body, 'contents', 'promptVersion', 'disclaimerText', 'traceId', 'searchId');
  };

  /**
   * The picked names are the whole body, so other properties on args don't reach the server.
   */
  IntelliSearchFeedback = async (args: SearchAnswerFeedback) => {
    const body = await this.Post<SuccessAnswer>(path`/intellisearch/feedback`, {
      data: pick(args, 'query', 'isUpvote', 'note', 'promptVersion', 'traceId', 'sport'),
    });
    return pick(body, 'success');
  };

  GetIntelliSearchExamples = async ({ sport }: { sport?: SportTypes | null }) => {
    const body = await this.Get<{ examples: string[] }>(path`/intellisearch/examples`, { params: { sport } });
    return pick(body, 'examples');
  };

  /**
   * search may be absent from the answer, so a caller must handle an id that yields nothing.
   */
  GetIntelliSearch = async ({ searchId }: { searchId: Id }) => {
    const body = await this.Get<{ search?: IntelliSearchRecord; emojiUsages: EmojiUsageRecord[] }>(
      path`/intellisearch/${searchId}`,
    );
    return pick(body, 'search', 'emojiUsages');
  };

  /**
   * Resolves to the search without the emoji usages that GetIntelliSearch adds.
   */
  GetIntelliSearchEmbedInfo = async ({ searchId }: { searchId: Id }) =>
    pick(
      await this.Get<{ search?: IntelliSearchRecord }>(path`/intellisearch/${searchId}/embedinfo`),
      'search',
    );

  /**
   * The search and the emoji are named in the path; the sport alone goes in the body.
   */
  AddEmojiToIntelliSearch = async (args: { intelliSearchId: Id; emojiId: string; sport: SportTypes }) => {
    const { intelliSearchId, emojiId, sport } = args;
    const body = await this.Post<SuccessAnswer>(path`/intellisearch/${intelliSearchId}/emojis/${emojiId}`, {
      data: { sport },
    });
    return pick(body, 'success');
  };
}
