/*
 * Builds the list of trending games and plays from what is live, and hands it out in three ways:
 * as the answer to a request, as the first data of a live subscription, and as an update pushed to
 * listeners. `trendingNow` is behind all three and reads the schedule afresh each time. Events of
 * the schedule decide when an update goes out.
 */
import { orderBy, sumBy, zip } from 'es-toolkit';
import type { TrendingActivity } from '../../src/api/records/home';
import { ActivityEntities, SocketTypes } from '../../src/constants/SharedConstants';
import { crestOf } from '../comments/Supporters';
import { pairingOf } from '../games/pairingOf';
import type { Game, Play } from '../games/simulator/played';
import { pathTo } from '../links';
import type { LiveType } from '../server/LiveType';
import type { Route } from '../server/Route';
import type { World } from '../World';

/**
 * Applies to games and plays separately, so the list holds ten entries at most.
 */
const ofEachKind = 5;
/** A play of this value is news at once. */
const bigPlay = 8;

/**
 * Both the sort key of the plays and the count shown with them. A play without `emojis` counts as
 * 0.
 */
const reactionsTo = ({ emojis }: Play) => sumBy(emojis ?? [], ({ count }) => count);

/** Some labels name their player already. */
const headlineOf = ({ label, primaryPlayer: player }: Play) =>
  player && !label?.includes(player.lastName) ? `${player.lastName}: ${label}` : (label ?? '');

const gameActivity = (game: Game): TrendingActivity => ({
  sport: game.sport,
  entityType: ActivityEntities.Game,
  entityData: {
    entityId: game.id,
    path: pathTo('Game', game.id, game.sport),
    displayMessage: game.metadata?.title ?? pairingOf(game),
    imageSource: crestOf(game.homeTeam),
    impressionIcon: 'eye',
    impressionCount: game.viewCount,
  },
});

const playActivity = (play: Play): TrendingActivity => ({
  sport: play.sport,
  entityType: ActivityEntities.Play,
  entityData: {
    entityId: play.id,
    path: pathTo('Play', play.id, play.sport),
    displayMessage: headlineOf(play),
    imageSource: play.team ? crestOf(play.team) : undefined,
    impressionIcon: 'heart',
    impressionCount: reactionsTo(play),
  },
});

/** The most watched live games, in turn with the plays in live games that got the most reactions. */
function trendingNow({ schedule }: World) {
  const { live } = schedule;
  const games = orderBy(
    live.map(({ game }) => game),
    ['viewCount'],
    ['desc'],
  );
  const plays = orderBy(
    live.flatMap((match) => schedule.shown(match.plays)),
    [reactionsTo],
    ['desc'],
  );
  // `zip` runs to the end of the longer list and fills the gaps with undefined, which the filter
  // below takes out. With five plays and two games the result is play, game, play, game, play,
  // play, play.
  const pairs = zip(
    plays.slice(0, ofEachKind).map(playActivity),
    games.slice(0, ofEachKind).map(gameActivity),
  );
  return { trendingActivities: pairs.flat().filter(Boolean), lastUpdatedAt: new Date().toISOString() };
}

export function trendingRoutes(route: Route, world: World): void {
  // `lastUpdatedAt` is left out here, and goes only to the live subscription.
  route('GET /home/trending', (): { trendingActivities: TrendingActivity[]; infoText: string } => ({
    trendingActivities: trendingNow(world).trendingActivities,
    infoText: 'What fans are watching and reacting to right now.',
  }));
}

export const trendingLive: LiveType<'Trending'> = { initialData: trendingNow };

/**
 * Adds its listeners on every call, so it is meant to run once for a world.
 */
export function pushTrending(world: World): void {
  const push = () => {
    // Checked first, so that the list is not built and sorted when nobody listens.
    if (!world.live.isHeard(SocketTypes.Trending, {})) return;
    world.live.send(SocketTypes.Trending, {}, 'ActivitiesUpdated', trendingNow(world));
  };
  world.schedule.events.on('gamesChanged', push).on('played', (_game, plays) => {
    // One big play in the batch is enough, and a batch makes one push at most: values of 3 and 8
    // push once, 3 and 7 not at all.
    if (plays.some(({ value }) => value >= bigPlay)) push();
  });
}
