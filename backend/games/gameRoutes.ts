import type { FastifyInstance, FastifyRequest } from 'fastify';
import {
  FollowTypes,
  GameFeedViewFrames,
  GameFeedViews,
  GameStatuses,
  type SportTypes,
} from '../../src/constants/SharedConstants';
import type { Play } from '../records';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import type { Match } from './simulator/Match';
import { momentumOf } from './simulator/momentumOf';
import { addDays, sportsDayOf } from './sportsDay';

const feedViews = [
  { value: `${GameFeedViews.Recent}_${GameFeedViewFrames.Default}`, label: 'Main feed' },
  { value: `${GameFeedViews.Top}_${GameFeedViewFrames.Default}`, label: 'Top plays' },
  { value: `${GameFeedViews.Favorites}_${GameFeedViewFrames.Default}`, label: 'Favorites' },
  { value: `${GameFeedViews.All}_${GameFeedViewFrames.Default}`, label: 'All plays' },
];

/** Games by day, and the page of one game. */
export function gameRoutes(app: FastifyInstance, world: World): void {
  const { schedule, directory } = world;

  const matchOf = (request: FastifyRequest): Match => {
    const { gameId, sport } = request.params as { gameId: string; sport: string };
    const match = schedule.match(Number(gameId));
    if (match?.game.sport !== sport) throw new Refusal(404, `There is no ${sport} game ${gameId}`);
    return match;
  };
  const game = '/games/:gameId/sport/:sport';

  app.get<{ Params: { sport: string; day: string }; Querystring: { teamId?: string; beforeDay?: string } }>(
    '/games/:sport/day/:day',
    async ({ params: { sport, day }, query: { teamId, beforeDay = day } }) => {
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

  app.get<{ Params: { sport: SportTypes } }>('/games/:sport/days', async ({ params: { sport } }) => {
    const latestDay = sportsDayOf(Date.now());
    const days = Array.from({ length: 15 }, (_, index) => addDays(latestDay, index - 7));
    return {
      days: days.map((day) => ({ day, count: schedule.gamesPerDay(sport) })),
      games: schedule.gamesOn(sport, latestDay, Date.now()),
      latestDay,
    };
  });

  app.get<{ Querystring: { after?: string; view?: string } }>(`${game}/feed`, async (request) => {
    const match = matchOf(request);
    const { after, view } = request.query;
    const { account } = request.session ?? {};
    const followed = new Set(
      (account?.user.following ?? []).map(({ type, entityId }) => `${type} ${entityId}`),
    );
    const isFavorite = ({ primaryPlayerId, secondaryPlayerId, teamId }: Play) =>
      followed.has(`${FollowTypes.Team} ${teamId}`) ||
      [primaryPlayerId, secondaryPlayerId].some((id) => followed.has(`${FollowTypes.Player} ${id}`));
    let plays = match.plays.filter(({ createdAt }) => !after || createdAt > after).reverse();
    if (view === GameFeedViews.Top) plays = plays.sort((a, b) => b.value - a.value).slice(0, 20);
    if (view === GameFeedViews.Favorites) plays = plays.filter(isFavorite);
    return {
      game: match.game,
      eventInfo: null,
      plays,
      emojiUsages: world.reactionsOf(account, plays),
      posts: [],
      market: null,
      hasMarket: false,
      liveActivityEnabled: false,
      commentEmptyDisplay: null,
      players: [match.game.awayTeam, match.game.homeTeam].flatMap((team) => directory.sideOf(team).players),
      alertMessage: null,
      numLatestPlays: 5,
      alwysShowValue: 7.5,
      upsellPacks: false,
      messageChannelId: null,
      teamSelectorInfo: null,
      ignoreGameData: false,
      boxScoreCategoryTabs: null,
      availableGameFeedViews: feedViews,
      defaultGameTab: null,
    };
  });

  app.get(`${game}/light`, async (request) => ({ game: matchOf(request).game }));

  app.get(`${game}/plays`, async (request) => {
    const plays = matchOf(request).plays.toReversed();
    return { plays, emojiUsages: world.reactionsOf(request.session?.account, plays) };
  });

  app.get(`${game}/posts`, async (request) => {
    matchOf(request);
    return { posts: [], emojiUsages: [] };
  });

  app.get(`${game}/momentum`, async (request) => {
    const match = matchOf(request);
    return { game: match.game, momentumInfo: momentumOf(match) };
  });

  app.get(`${game}/settings`, async (request) => {
    const { status } = matchOf(request).game;
    return {
      settings: {
        checkInDisplay: null,
        isCheckedIn: false,
        isAlertsEnabled: false,
        showNotificationsButton: request.session !== null && status !== GameStatuses.Final,
        showCheckInButton: false,
      },
    };
  });
}

function isTeamIn(game: { homeTeamId: number; awayTeamId: number }, teamId: number): boolean {
  return game.homeTeamId === teamId || game.awayTeamId === teamId;
}
