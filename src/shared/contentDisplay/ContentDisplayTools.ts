/*
 * Turns a content page from the API into the form that the section components draw. A section
 * arrives with separate optional lists for plays, box scores, news, players and posts, and leaves
 * with one `content` list whose type follows from its `entityType`. Plays, box scores and news
 * become models through the shared stores, metric plays get models of their own, and rankings and
 * posts stay plain records.
 */
import { pick } from 'es-toolkit';
import type { Id } from '@/api/records/common';
import type { EmojiUsageRecord } from '@/api/records/content';
import type { ContentPage, ContentSection, PowerRankedPlayer, QuickPostRecord } from '@/api/records/home';
import { ActivityEntities } from '@/constants/SharedConstants';
import type { NewsModel } from '@/models/sports/NewsModel';
import { NewsStore } from '@/models/sports/NewsStore';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { TeamBoxScoreStore } from '@/models/sports/TeamBoxScoreStore';

/** What the rows of each kind of section draw. */
interface Rows {
  /**
   * The keys must be names in `ActivityEntities`, as the union below looks them up there. A kind
   * added here also needs its case in `rowsOf`, or its sections come out empty.
   */
  Play: PlayModel;
  MetricPlay: PlayModel;
  PlayerBoxScore: PlayerBoxScoreModel;
  TeamBoxScore: TeamBoxScoreModel;
  News: NewsModel;
  Ranking: PowerRankedPlayer;
  Post: QuickPostRecord;
}

/**
 * Maps each key of `Rows` to a pair and then indexes by the keys, which gives a union: for news,
 * `entityType` is the news value and `content` is `NewsModel[]`. The last member takes every other
 * entity type with a list that can hold nothing. A switch on `entityType` therefore narrows
 * `content` as well.
 */
type RowsOfKind =
  | {
      [Kind in keyof Rows]: { entityType: (typeof ActivityEntities)[Kind]; content: Rows[Kind][] };
    }[keyof Rows]
  | { entityType: Exclude<ActivityEntities, (typeof ActivityEntities)[keyof Rows]>; content: never[] };

/**
 * The same six names are taken out of the section in `GetItemFromContent`, and the two places have
 * to agree.
 */
type Lists = 'plays' | 'playerBoxScores' | 'teamBoxScores' | 'news' | 'players' | 'posts';

/**
 * The wide `entityType` is removed first, so that the one in `RowsOfKind` can tell the kinds
 * apart.
 */
export type PreparedSection = Omit<ContentSection, Lists | 'entityType'> & RowsOfKind;

/** A page as `ContentDisplay` takes it. */
export interface PreparedContent extends Omit<ContentPage, 'items'> {
  items: PreparedSection[];
}

/**
 * What the stores are given along with the items.
 */
interface Holder {
  emojiUsages?: readonly EmojiUsageRecord[] | null;
  registrationId: Id;
}

export class ContentDisplayTools {
  /** Hands the sections' items to the shared stores, where the registration holds them from now on. */
  static GetItemFromContent(args: {
    content: ContentPage;
    emojiUsages?: Holder['emojiUsages'];
    contentRegistrationId: Id;
  }): PreparedContent {
    const { content, emojiUsages, contentRegistrationId: registrationId } = args;
    // Only the fields named here reach the display. A new field of the page has to be added to one
    // of the lists.
    return {
      ...pick(content, ['day', 'season', 'week', 'games', 'gamesHeader', 'headerSource', 'config']),
      ...pick(content, ['replayGames', 'replayConfig']),
      items: content.items.map((section) => {
        // With the raw lists taken out, `fields` carries the rest of the section. The result of
        // `rowsOf` is spread last, so its narrowed `entityType` stands with the `content` that
        // belongs to it.
        const { plays, playerBoxScores, teamBoxScores, news, players, posts, ...fields } = section;
        return { ...fields, ...rowsOf(section, { emojiUsages, registrationId }) };
      }),
    };
  }
}

function rowsOf(section: ContentSection, holder: Holder): RowsOfKind {
  const { entityType, plays = [], players = [], posts = [] } = section;
  switch (entityType) {
    case ActivityEntities.Play:
      return { entityType, content: PlayStore.Process({ ...holder, items: plays }) };
    case ActivityEntities.PlayerBoxScore:
      return {
        entityType,
        content: PlayerBoxScoreStore.Process({ ...holder, items: section.playerBoxScores }),
      };
    case ActivityEntities.TeamBoxScore:
      return { entityType, content: TeamBoxScoreStore.Process({ ...holder, items: section.teamBoxScores }) };
    case ActivityEntities.News:
      // News goes in without the emoji usages, which the play and box score stores do receive.
      return {
        entityType,
        content: NewsStore.Process({ registrationId: holder.registrationId, items: section.news }),
      };
    case ActivityEntities.MetricPlay:
      // Not the shared models: one play may stand in two rankings, with other figures in each.
      return { entityType, content: plays.map((play) => new PlayModel(play)) };
    case ActivityEntities.Ranking:
      return { entityType, content: players };
    case ActivityEntities.Post:
      return { entityType, content: posts };
    // A kind with no case still yields a section, but an empty one, which `ContentDisplayItem`
    // draws as nothing.
    default:
      return { entityType, content: [] };
  }
}
