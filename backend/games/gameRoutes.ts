import type { EmojiUsageRecord, GameRecord, PlayRecord, PostRecord } from '../../src/api/records/content';
import type { GameDaysAnswer, GameFeed, GameMomentumInfo, GameSettings } from '../../src/api/records/games';
import {
  FollowTypes,
  GameFeedViewFrames,
  GameFeedViews,
  GameStatuses,
} from '../../src/constants/SharedConstants';
import { Reactions } from '../reactions/Reactions';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { momentumOf } from './simulator/momentumOf';
import { addDays, sportsDayOf } from './sportsDay';

const feedViews = [
  { value: `${GameFeedViews.Recent}_${GameFeedViewFrames.Default}`, label: 'Main feed' },
  { value: `${GameFeedViews.Top}_${GameFeedViewFrames.Default}`, label: 'Top plays' },
  { value: `${GameFeedViews.Favorites}_${GameFeedViewFrames.Default}`, label: 'Favorites' },
  { value: `${GameFeedViews.All}_${GameFeedViewFrames.Default}`, label: 'All plays' },
];

/** Games by day, and the page of one game. */
export function gameRoutes(route: Route, world: World): void {
  const { schedule, directory } = world;

  const reactions = world.of(Reactions);

  route(
    'GET /games/:sport/day/:day',
    ({ params: { sport, day }, query: { teamId, beforeDay = day } }): { games: GameRecord[] } => {
      const now = Date.now();
      const days = Array.from({ length: 31 }, (_, index) => addDays(day, index)).filter(
        (each) => each <= beforeDay,
      );
      const games = days.flatMap((each) =>
        schedule.sports(sport).flatMap((one) => schedule.gamesOn(one, each, now)),
      );
      return { games: teamId ? games.filter((each) => isTeamIn(each, Number(teamId))) : games };
    },
  );

  route('GET /games/:sport/days', ({ params: { sport } }): GameDaysAnswer => {
    const latestDay = sportsDayOf(Date.now());
    const days = Array.from({ length: 15 }, (_, index) => addDays(latestDay, index - 7));
    return {
      days: days.map((day) => ({ day, count: schedule.gamesPerDay(sport) })),
      games: schedule.gamesOn(sport, latestDay, Date.now()),
      latestDay,
    };
  });

  route('GET /games/:gameId/sport/:sport/feed', ({ viewer, params, query }): GameFeed => {
    const match = schedule.asked(params);
    const { after, view } = query;
    const followed = new Set(
      (viewer?.user.following ?? []).map(({ type, entityId }) => `${type} ${entityId}`),
    );
    const isFavorite = ({ primaryPlayerId, secondaryPlayerId, teamId }: PlayRecord) =>
      followed.has(`${FollowTypes.Team} ${teamId}`) ||
      [primaryPlayerId, secondaryPlayerId].some((id) => followed.has(`${FollowTypes.Player} ${id}`));
    let plays = schedule
      .shown(match.plays)
      .filter(({ createdAt }) => !after || createdAt > after)
      .reverse();
    if (view === GameFeedViews.Top) plays = plays.sort((a, b) => b.value - a.value).slice(0, 20);
    if (view === GameFeedViews.Favorites) plays = plays.filter(isFavorite);
    return {
      game: match.game,
      eventInfo: null,
      plays,
      emojiUsages: reactions.usagesOf(viewer, 'playId', plays),
      posts: [],
      market: null,
      hasMarket: false,
      liveActivityEnabled: false,
      players: [match.game.awayTeam, match.game.homeTeam].flatMap((team) => directory.sideOf(team).players),
      numLatestPlays: 5,
      alwysShowValue: 7.5,
      upsellPacks: false,
      ignoreGameData: false,
      availableGameFeedViews: feedViews,
    };
  });

  route('GET /games/:gameId/sport/:sport/light', ({ params }): { game: GameRecord } => ({
    game: schedule.asked(params).game,
  }));

  route(
    'GET /games/:gameId/sport/:sport/plays',
    ({ viewer, params }): { plays: PlayRecord[]; emojiUsages: EmojiUsageRecord[] } => {
      const plays = schedule.shown(schedule.asked(params).plays).toReversed();
      return { plays, emojiUsages: reactions.usagesOf(viewer, 'playId', plays) };
    },
  );

  route(
    'GET /games/:gameId/sport/:sport/posts',
    ({ params }): { posts: PostRecord[]; emojiUsages: EmojiUsageRecord[] } => {
      schedule.asked(params);
      return { posts: [], emojiUsages: [] };
    },
  );

  route('GET /games/:gameId/sport/:sport/momentum', ({ params }): GameMomentumInfo => {
    const match = schedule.asked(params);
    return { game: match.game, momentumInfo: momentumOf(match) };
  });

  route('GET /games/:gameId/sport/:sport/settings', ({ viewer, params }): { settings: GameSettings } => {
    const { status } = schedule.asked(params).game;
    return {
      settings: {
        isCheckedIn: false,
        isAlertsEnabled: false,
        showNotificationsButton: viewer !== undefined && status !== GameStatuses.Final,
        showCheckInButton: false,
      },
    };
  });
}

function isTeamIn(game: GameRecord, teamId: number): boolean {
  return game.homeTeamId === teamId || game.awayTeamId === teamId;
}
