/*
 * Serves the page of a tag: its details with a count, and its items in pages. Both routes find the
 * tag among those of the sport, gather matches for a span of days or for the playoffs, and pass
 * them to `taggedIn`, which sorts out what carries the tag. Nothing is stored between requests, so
 * each one works through the matches again. The count agrees with the pages only while both routes
 * use the same span and the same rules.
 */
import type {
  EmojiUsageRecord,
  GameRecord,
  PlayerBoxScoreRecord,
  PlayRecord,
  TeamBoxScoreRecord,
} from '../../src/api/records/content';
import type { TagRecord } from '../../src/api/records/stats';
import {
  ActivityEntities,
  FollowTypes,
  PlayFeedViewFrames,
  SportTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { showPenalties } from '../games/showPenalties';
import type { Match } from '../games/simulator/Match';
import { daysOfFrame, lastDays } from '../games/sportsDay';
import { ratingOf } from '../games/stats/ratingOf';
import { Subscriptions } from '../notifications/Subscriptions';
import { ownEntry } from '../ownEntry';
import { pageInView } from '../paging';
import { Performances } from '../performances/Performances';
import { PlayTags } from '../plays/PlayTags';
import { Reactions } from '../reactions/Reactions';
import { found } from '../server/found';
import type { Asked, Route } from '../server/Route';
import type { World } from '../World';
import { teamPerformanceTags } from './seedTags';
import { tagRulesOf, tagsOf } from './tagRulesOf';

/**
 * A tag has one type, so of the four lists at most one has items and the others come back empty.
 */
interface TaggedAnswer {
  plays?: PlayRecord[];
  playerBoxScores?: PlayerBoxScoreRecord[];
  teamBoxScores?: TeamBoxScoreRecord[];
  games?: GameRecord[];
  emojiUsages?: EmojiUsageRecord[];
}

/**
 * The fields that paging needs from any kind of item. A game may have no value, and the time
 * stands in either of two fields.
 */
interface Item {
  id: string | number;
  value?: number | string | null;
  createdAt?: string | null;
  dateTime?: string | null;
}

/** Each past day has to be played first, so but for the playoffs a tag looks back no further than this. */
const longestSpan = 14;

/**
 * Items and the cursor both go through here, so they are compared in the same form. A missing
 * value counts as 0 for both.
 */
const placeOf = ({ id, value, createdAt, dateTime }: Item) => ({
  id: Number(id),
  value: Number(value ?? 0),
  time: createdAt || dateTime || '',
});

/**
 * The view from the path is spread last, so it wins over a view in the query. Without a cursor in
 * the query, its place is id 0, value 0 and an empty time.
 */
function pageOf<Each extends Item>(items: Each[], view: string, query: Asked['query']): Each[] {
  const cursor = placeOf({ id: query.beforeId ?? 0, value: query.beforeValue, createdAt: query.before });
  return pageInView(items, placeOf, { ...query, view }, cursor);
}

export function tagPageRoutes(route: Route, world: World): void {
  const { schedule } = world;

  /** For all sports together, this year's alone. */
  function playoffMatchesOf(sport: SportTypes): Match[] {
    const { archive } = schedule;
    // An undefined end keeps all years, while an end of 1 keeps just the first.
    const years = archive.years.slice(0, sport === SportTypes.All ? 1 : undefined);
    // The archive's results lead to games, but the rules need plays and box scores, so each game's
    // match is fetched by its id.
    return schedule
      .sports(sport)
      .flatMap((each) => years.flatMap((year) => archive.season(each as SportTypes, year).playoffs()))
      .flatMap(({ results }) => results.map(({ game }) => schedule.numbered(game.id)));
  }

  function matchesOf({ sport }: TagRecord, viewFrame = ''): Match[] {
    if (viewFrame === PlayFeedViewFrames.AllTimePostseason) return playoffMatchesOf(sport);
    // A frame of 7 days stays at 7 and one of 30 is cut to 14. A frame without an entry gets 14 as
    // well.
    const days = Math.min(ownEntry(daysOfFrame, viewFrame) ?? longestSpan, longestSpan);
    const now = Date.now();
    // All sports together are too many games for more than today.
    const span = lastDays(sport === SportTypes.All ? 1 : days);
    return schedule
      .sports(sport)
      .flatMap((each) => span.flatMap((day) => schedule.matchesOn(each, day, now)));
  }

  // Returns all four lists, whatever the type of the tag, so that callers can treat every tag
  // alike.
  function taggedIn(matches: Match[], tag: TagRecord) {
    const performances = world.of(Performances);
    // Tags of team performances have no rule, so this is undefined for them and they are matched
    // by id through `has` instead.
    const rule = tagRulesOf(tag.sport).find((each) => each.tag.id === tag.id);
    const has = (tags: readonly TagRecord[] | null | undefined) => tags?.some(({ id }) => id === tag.id);
    // Lists of another type start from no matches, so they cost no work and stay empty.
    const of = (type: ActivityEntities) => (tag.type === type ? matches : []);
    return {
      plays: of(ActivityEntities.Play).flatMap((match) =>
        schedule.shown(match.plays).filter((play) => {
          // The rules for people's own labels look at play.tags, so retagging has to come before
          // the rule is asked.
          world.of(PlayTags).retag(play);
          return rule?.fitsPlay?.(play, match);
        }),
      ),
      playerBoxScores: of(ActivityEntities.PlayerBoxScore).flatMap((match) =>
        [...match.away.players, ...match.home.players]
          .filter((player) => match.book.hasPlayed(player))
          .filter((player) => rule?.fitsPerformance?.(ratingOf(match, [player]), match.book.totalOf(player)))
          .map((player) => performances.ofPlayer(match, player)),
      ),
      teamBoxScores: of(ActivityEntities.TeamBoxScore)
        .flatMap((match) => [match.away, match.home].map((side) => performances.ofTeam(match, side)))
        .filter((boxScore) => has(teamPerformanceTags(boxScore))),
      games: of(ActivityEntities.Game)
        .filter((match) => rule?.fitsGame?.(match))
        .map(({ game }) => game),
    };
  }

  // Following this tag is enough, and so is any subscription to its sport. The sport is compared
  // along with the id because several sports share the same tag ids.
  function isNotified(account: Account, { id, sport }: TagRecord): boolean {
    const isFollowing = account.user.following?.some(
      (each) => each.type === FollowTypes.Tag && each.entityId === id && each.sport === sport,
    );
    return (
      isFollowing ||
      world.of(Subscriptions).ofKind(account, { sport, entityType: ActivityEntities.Sport }).length > 0
    );
  }

  route('GET /tags/:tagId/sport/:sport/info', ({ params, viewer }): { tag: TagRecord; count: number } => {
    // The search covers this sport's tags alone, so an id that belongs just to another sport is
    // not found.
    const tag = found(tagsOf(params.sport), params.tagId, 'tag');
    // Only tags of plays are marked as having a notification. The four lists are flattened for the
    // count, which is simply the length of the one that has items.
    return {
      tag: {
        ...tag,
        hasAssociatedNotification: tag.type === ActivityEntities.Play,
        isNotificationsEnabled: Boolean(viewer && isNotified(viewer, tag)),
      },
      count: Object.values(taggedIn(matchesOf(tag), tag)).flat().length,
    };
  });

  route('GET /tags/:tagId/sport/:sport/items/:view', ({ params, query, viewer }): TaggedAnswer => {
    const tag = found(tagsOf(params.sport), params.tagId, 'tag');
    // The frame decides how far back to look, and the view below only how the finds are ordered
    // and paged.
    const all = taggedIn(matchesOf(tag, query.viewFrame), tag);
    const plays = pageOf(all.plays, params.view, query);
    // Done after paging, so that just the plays being sent are treated.
    showPenalties(world, plays);
    const playerBoxScores = pageOf(all.playerBoxScores, params.view, query);
    const teamBoxScores = pageOf(all.teamBoxScores, params.view, query);
    const reactions = world.of(Reactions);
    // Usages are gathered for the paged records under the id field of their kind. Games get none.
    return {
      plays,
      playerBoxScores,
      teamBoxScores,
      games: pageOf(all.games, params.view, query),
      emojiUsages: [
        ...reactions.usagesOf(viewer, 'playId', plays),
        ...reactions.usagesOf(viewer, 'playerBoxScoreId', playerBoxScores),
        ...reactions.usagesOf(viewer, 'teamBoxScoreId', teamBoxScores),
      ],
    };
  });
}
