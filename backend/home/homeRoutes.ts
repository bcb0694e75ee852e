import type { FastifyInstance } from 'fastify';
import { ActivityEntities, type SportTypes } from '../../src/constants/SharedConstants';
import { addDays, sportsDayOf } from '../games/sportsDay';
import type { Play } from '../records';
import type { World } from '../World';

const daysBack = 5;
const daysAhead = 3;

export function homeRoutes(app: FastifyInstance, world: World): void {
  app.get<{ Params: { sport: SportTypes } }>('/home/:sport/next', async ({ params: { sport } }) => {
    const latestDay = sportsDayOf(Date.now());
    return {
      days: dayList(world, sport, latestDay),
      cohortOptions: null,
      latestDayContent: dayContent(world, sport, latestDay),
      emojiUsages: [],
      latestDay,
      latestWeek: null,
      liveGameInfo: world.liveGameInfo,
    };
  });

  app.get<{ Params: { sport: SportTypes } }>('/home/:sport/days', async ({ params: { sport } }) => {
    const latestDay = sportsDayOf(Date.now());
    return { days: dayList(world, sport, latestDay), latestDay, latestWeek: null };
  });

  app.get<{ Params: { sport: SportTypes }; Querystring: { day?: string } }>(
    '/home/:sport/day/next',
    async ({ params: { sport }, query }) => ({
      content: dayContent(world, sport, query.day ?? sportsDayOf(Date.now())),
      emojiUsages: [],
    }),
  );

  app.get<{ Params: { sport: SportTypes } }>('/datadetail/:sport', async ({ params: { sport } }) => ({
    text: `${sport} scores and plays come from the local backend. It makes them up as it goes.`,
  }));
}

export function dayContent(world: World, sport: SportTypes, day: string) {
  const matches = world.schedule.matchesOn(sport, day, Date.now());
  const topPlays = matches
    .flatMap(({ plays }) => plays)
    .sort((a, b) => b.value - a.value)
    .slice(0, 9);
  return {
    day,
    season: Number(day.slice(0, 4)),
    week: null,
    games: matches.map(({ game }) => game),
    replayGames: [],
    gamesHeader: 'Games',
    headerSource: null,
    config: { showStandings: false, showBoostControl: false },
    items: topPlays.length > 0 ? [playSection(sport, topPlays)] : [],
  };
}

function playSection(sport: SportTypes, plays: Play[]) {
  return { entityType: ActivityEntities.Play, header: 'Top plays', chunkSize: 3, sport, plays };
}

function dayList(world: World, sport: SportTypes, latestDay: string) {
  const { schedule } = world;
  const countOn = (day: string) =>
    day === latestDay ? schedule.gamesOn(sport, day, Date.now()).length : schedule.gamesPerDay(sport);
  const days = Array.from({ length: daysBack + daysAhead + 1 }, (_, index) =>
    addDays(latestDay, index - daysBack),
  );
  return days.map((day, index) => ({
    day,
    count: countOn(day),
    ...(index === 0 && { pos: 'first' }),
    ...(index === days.length - 1 && { pos: 'last' }),
  }));
}
