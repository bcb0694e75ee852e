/*
 * Provides today's plays and posts of a sport as pages, and pushes new ones to connected clients
 * while games run. The routes and the catch-up check read from the same two collectors, playsOf
 * and postsOf. The push side listens to the schedule and remembers which plays it has told, so
 * that a later change goes out as an update. Its topics have to match those a client subscribes
 * to, which are a sport or all sports.
 */
import { partition, uniqBy } from 'es-toolkit';
import type { EmojiUsageRecord, LiveGameInfo, PlayRecord, PostRecord } from '../../src/api/records/content';
import { LiveFeedSocketEvents, SportTypes } from '../../src/constants/SharedConstants';
import { Posts } from '../games/Posts';
import type { Play } from '../games/simulator/played';
import { sportsDayOf } from '../games/sportsDay';
import { Rewards } from '../karma/Rewards';
import { pageBefore } from '../paging';
import { Reactions } from '../reactions/Reactions';
import { toPlainText } from '../richText';
import type { LiveType } from '../server/LiveType';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { tellLiveFeed } from './tellLiveFeed';

interface FeedPage {
  plays: PlayRecord[];
  emojiUsages: EmojiUsageRecord[];
  liveGameInfo: LiveGameInfo;
}

/** Every play of twenty games would be more than anybody can read. */
const isWorthTelling = ({ value, type }: Play) =>
  value >= 2.5 || value <= -5 || type === 'Period' || type === 'Timeout';

const matchesToday = ({ schedule }: World, sport: string) =>
  schedule.sports(sport).flatMap((each) => schedule.matchesOn(each, sportsDayOf(Date.now()), Date.now()));

const playsOf = (world: World, sport: string) =>
  matchesToday(world, sport).flatMap(({ plays }) => world.schedule.shown(plays).filter(isWorthTelling));

const postsOf = (world: World, sport: string) => [
  ...matchesToday(world, sport).flatMap((match) => world.of(Posts).of(match)),
  // Every sport is asked the same general questions.
  ...uniqBy(world.of(Posts).general(sport), ({ content }) => toPlainText(content)),
];

export function liveFeedRoutes(route: Route, world: World): void {
  const reactions = world.of(Reactions);

  route('GET /livefeed/:sport/feed', ({ params, query: { minValue, before }, viewer }): FeedPage => {
    // The minimum applies on top of the general filter and looks at the value alone. With a
    // minimum of 3, period and timeout plays below 3 disappear, as do the strongly negative ones.
    const all = playsOf(world, params.sport).filter(({ value }) => !minValue || value >= Number(minValue));
    const plays = pageBefore(all, before);
    const { liveGameInfo } = world.schedule;
    if (viewer) world.of(Rewards).daily(viewer, 'liveFeed');
    return { plays, emojiUsages: reactions.usagesOf(viewer, 'playId', plays), liveGameInfo };
  });

  route(
    'GET /livefeed/:sport/posts',
    ({ params, query, viewer }): { posts: PostRecord[]; emojiUsages: EmojiUsageRecord[] } => {
      const posts = pageBefore(postsOf(world, params.sport), query.before);
      return { posts, emojiUsages: reactions.usagesOf(viewer, 'postId', posts) };
    },
  );
}

export const liveFeedLive: LiveType<'LiveFeed'> = {
  // A client that names no sport joins the topic for all sports, which tellLiveFeed serves with
  // every push.
  topic: (_world, { query }) => query.sport ?? SportTypes.All,

  initialData(world, { query: { sport = SportTypes.All, lastPlayId, lastPostId } }) {
    const lastId = lastPlayId ?? lastPostId;
    // A filtered feed names no play, so only the time can tell it to catch up.
    if (!lastId) return { refresh: false, resetSecondsThreshold: 20 };
    // The kind of id decides which list is searched; a play id wins if both are given.
    const items: (PlayRecord | PostRecord)[] = lastPlayId ? playsOf(world, sport) : postsOf(world, sport);
    // If the last seen item is no longer in today's list, the empty string stands in for its time.
    // Any item with a time is then newer, and the client is told to refresh.
    const seenAt = items.find(({ id }) => id === Number(lastId))?.createdAt ?? '';
    return { refresh: items.some(({ createdAt = '' }) => createdAt > seenAt) };
  },
};

/** A play is added once it is worth telling, which an at-bat is only at its end; from then on it is updated. */
export function pushLiveFeed(world: World): void {
  const { schedule } = world;
  // Starts with the plays that are in the feed already, so a change to one of them is sent as an
  // update and not as an addition.
  const told = new Set(playsOf(world, SportTypes.All).map(({ id }) => id));

  schedule.events.on('played', ({ id: gameId, sport }, changed) => {
    // A play that was neither told before nor is worth telling now is dropped, and judged again at
    // its next change. One that goes from value 1 to 3 is added then; if it falls back to 1, it
    // still goes out as an update.
    const [updated, others] = partition(schedule.shown(changed).toReversed(), ({ id }) => told.has(id));
    const added = others.filter(isWorthTelling);
    for (const { id } of added) told.add(id);
    if (updated.length > 0) tellLiveFeed(world, sport, LiveFeedSocketEvents.PlaysUpdated, { plays: updated });
    // Updates alone bring no post.
    if (added.length === 0) return;
    tellLiveFeed(world, sport, LiveFeedSocketEvents.PlaysAdded, { plays: added });
    // Only the first of the added plays can bring a post, so one event sends at most one.
    const post = world.of(Posts).about(schedule.numbered(gameId), added[0]);
    if (post) tellLiveFeed(world, sport, LiveFeedSocketEvents.PostAdded, { post });
  });
}
