/*
 * Answers the request for a game's feed. The match's plays pass through the schedule's filter,
 * then through the view the reader chose, then through the optional time limit, and leave newest
 * first. Comments, penalties, posts, reactions and market data are gathered around that final
 * selection and returned as one record. The posts are those of the whole match, whatever view or
 * time was asked for.
 */
import type { GameFeed } from '../../src/api/records/games';
import {
  ActivityEntities,
  FollowTypes,
  GameFeedViewFrames,
  GameFeedViews,
} from '../../src/constants/SharedConstants';
import { BoxScoreCategories } from '../../src/constants/sports/BoxScoreCategories';
import type { Account } from '../accounts/Account';
import { showTalk } from '../comments/tellOfComment';
import { Rewards } from '../karma/Rewards';
import { Markets } from '../markets/Markets';
import { barMarketOf } from '../markets/marketRecords';
import { hasPacks } from '../packs/Reservations';
import { Reactions } from '../reactions/Reactions';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Posts } from './Posts';
import { showPenalties } from './showPenalties';
import type { Play } from './simulator/played';

/**
 * Built once when the module loads and shared by all answers, so no request may change it.
 */
const availableGameFeedViews = [
  [GameFeedViews.Recent, 'Main feed'],
  [GameFeedViews.Top, 'Top plays'],
  [GameFeedViews.All, 'All plays'],
  [GameFeedViews.Favorites, 'Favorites'],
].map(([view, label]) => ({ value: `${view}_${GameFeedViewFrames.Default}`, label }));

const topPlays = 20;

export function feedRoutes(route: Route, world: World): void {
  const { schedule } = world;
  const reactions = world.of(Reactions);

  route('GET /games/:gameId/sport/:sport/feed', ({ viewer, params, query: { after, view } }): GameFeed => {
    const match = schedule.asked(params);
    const { game } = match;
    if (viewer) world.of(Rewards).watch(viewer, match);
    // The view is applied before the time limit, so the top plays are ranked over the whole game
    // and not just over what is new. The filter also makes a new array, even without a limit, so
    // that the reversal cannot turn round the match's own list.
    const plays = inView(schedule.shown(match.plays), view, viewer)
      .filter(({ createdAt }) => !after || createdAt > after)
      .reverse();
    // Talk is prepared for the game itself and then just for the plays that survived the filters.
    showTalk(world, { entityType: ActivityEntities.Game, entityId: String(game.id) });
    for (const { id } of plays) showTalk(world, { entityType: ActivityEntities.Play, entityId: String(id) });
    showPenalties(world, plays);
    const posts = world.of(Posts).of(match);
    return {
      game,
      plays,
      posts,
      emojiUsages: [
        ...reactions.usagesOf(viewer, 'playId', plays),
        ...reactions.usagesOf(viewer, 'postId', posts),
      ],
      market: barMarketOf(world, match),
      hasMarket: world.of(Markets).ofGame(match).length > 0,
      eventInfo: game.eventInfo ?? null,
      alertMessage: game.isDataUnreliable ? 'The scorer is having trouble: plays may arrive late' : undefined,
      liveActivityEnabled: !match.isOver,
      players: [...match.away.players, ...match.home.players],
      numLatestPlays: 5,
      alwysShowValue: 7.5,
      upsellPacks: hasPacks(match),
      ignoreGameData: false,
      availableGameFeedViews,
      boxScoreCategoryTabs: BoxScoreCategories[game.sport]?.map((id) => ({ id, label: id })),
    };
  });
}

function inView(plays: Play[], view: string | undefined, viewer: Account | undefined): Play[] {
  if (view === GameFeedViews.Top) {
    // Sorting a copy leaves the game's order alone. Equal values keep that order, so of two plays
    // tied for place 20 the earlier one gets in.
    const best = plays.toSorted((a, b) => b.value - a.value).slice(0, topPlays);
    // Filtering the original list restores the order of play. Plays worth nothing drop out, so a
    // game with 25 plays of which 3 have a value gives 3, not 20.
    return plays.filter((play) => play.value > 0 && best.includes(play));
  }
  if (view !== GameFeedViews.Favorites) return plays;
  // A guest follows nobody, so for a guest this view is empty.
  const followed = (viewer?.user.following ?? []).filter(({ type }) => type === FollowTypes.Player);
  // A play counts if a followed player has any of its three roles, not just the main one.
  return plays.filter(({ primaryPlayerId, secondaryPlayerId, tertiaryPlayerId }) =>
    followed.some(({ entityId }) =>
      [primaryPlayerId, secondaryPlayerId, tertiaryPlayerId].includes(entityId),
    ),
  );
}
