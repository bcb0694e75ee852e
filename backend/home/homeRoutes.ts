import type { Day } from '../../src/api/records/common';
import type { EmojiUsageRecord, LiveGameInfo, PlayRecord } from '../../src/api/records/content';
import type { GameDay } from '../../src/api/records/games';
import type { ContentPage, ContentSection } from '../../src/api/records/home';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import { addDays, sportsDayOf } from '../games/sportsDay';
import type { Route } from '../server/Route';
import type { World } from '../World';

const daysBack = 5;
const daysAhead = 3;

interface HomeDays {
  days: GameDay[];
  latestDay: Day;
}

interface Home extends HomeDays {
  latestDayContent: ContentPage;
  emojiUsages: EmojiUsageRecord[];
  liveGameInfo: LiveGameInfo;
}

export function homeRoutes(route: Route, world: World): void {
  route('GET /home/:sport/next', ({ params: { sport } }): Home => {
    const latestDay = sportsDayOf(Date.now());
    return {
      days: dayList(world, sport, latestDay),
      latestDayContent: dayContent(world, sport, latestDay),
      emojiUsages: [],
      latestDay,
      liveGameInfo: world.schedule.liveGameInfo,
    };
  });

  route('GET /home/:sport/days', ({ params: { sport } }): HomeDays => {
    const latestDay = sportsDayOf(Date.now());
    return { days: dayList(world, sport, latestDay), latestDay };
  });

  route(
    'GET /home/:sport/day/next',
    ({ params: { sport }, query }): { content: ContentPage; emojiUsages: EmojiUsageRecord[] } => ({
      content: dayContent(world, sport, query.day ?? sportsDayOf(Date.now())),
      emojiUsages: [],
    }),
  );

  route('GET /datadetail/:sport', ({ params: { sport } }): { text: string } => ({
    text: `${sport} scores and plays come from the local backend. It makes them up as it goes.`,
  }));
}

function dayContent(world: World, sport: SportTypes, day: string): ContentPage {
  const matches = world.schedule.matchesOn(sport, day, Date.now());
  const topPlays = matches
    .flatMap(({ plays }) => plays)
    .sort((a, b) => b.value - a.value)
    .slice(0, 9);
  return {
    day,
    season: Number(day.slice(0, 4)),
    games: matches.map(({ game }) => game),
    replayGames: [],
    gamesHeader: 'Games',
    config: {
      showStandings: false,
      showBoostControl: false,
      gamesLayout: sport === SportTypes.Golf ? 'vertical' : undefined,
    },
    items: topPlays.length > 0 ? [playSection(sport, topPlays)] : [],
  };
}

function playSection(sport: SportTypes, plays: PlayRecord[]): ContentSection {
  return { entityType: ActivityEntities.Play, header: 'Top plays', chunkSize: 3, sport, plays };
}

function dayList(world: World, sport: SportTypes, latestDay: string): GameDay[] {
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
