/*
 * Answers the requests of the home tab: the first page, the list of days, the page of another day
 * and the dismissal of a notice. Days and pages come from homeDays, and the emoji usages are then
 * gathered from the very sections being sent, so the two always belong together.
 */
import type { Day, OptionRecord, SuccessAnswer } from '../../src/api/records/common';
import type { EmojiUsageRecord, LiveGameInfo } from '../../src/api/records/content';
import type { GameDay } from '../../src/api/records/games';
import type { ContentPage } from '../../src/api/records/home';
import type { SportTypes } from '../../src/constants/SharedConstants';
import { SportTypeDisplay } from '../../src/constants/sports/SportDisplay';
import { sportsDayOf } from '../games/sportsDay';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { HomeUpdates } from './HomeUpdates';
import { cohortsOf, dayContent, dayList, weekOf } from './homeDays';
import { usagesIn } from './sections';

interface HomeDays {
  days: GameDay[];
  latestDay: Day;
  latestWeek?: string;
}

/**
 * The first answer carries the day list and today's page together, so that the tab needs no second
 * request to open.
 */
interface Home extends HomeDays {
  cohortOptions?: OptionRecord[];
  latestDayContent: ContentPage;
  emojiUsages: EmojiUsageRecord[];
  liveGameInfo: LiveGameInfo;
}

export function homeRoutes(route: Route, world: World): void {
  const daysOf = (sport: SportTypes, type?: string): HomeDays => {
    const latestDay = sportsDayOf(Date.now());
    // Only "all" gives the long span; a missing or unknown type gets the short one.
    const days = dayList(world, sport, type === 'all' ? 'all' : 'condensed');
    return { days, latestDay, latestWeek: weekOf(sport, latestDay) };
  };

  route('GET /home/:sport/next', ({ params: { sport }, query, viewer }): Home => {
    const days = daysOf(sport);
    // Without a cohort in the query this passes NaN, which dayContent treats like 0: no conference
    // is singled out.
    const content = dayContent(world, sport, days.latestDay, Number(query.cohort));
    return {
      ...days,
      cohortOptions: cohortsOf(sport),
      latestDayContent: content,
      emojiUsages: usagesIn(world, viewer, content.items),
      liveGameInfo: world.schedule.liveGameInfo,
    };
  });

  route('GET /home/:sport/days', ({ params, query }): HomeDays => daysOf(params.sport, query.type));

  route(
    'GET /home/:sport/day/next',
    ({ params: { sport }, query, viewer }): { content: ContentPage; emojiUsages: EmojiUsageRecord[] } => {
      // Today stands in only when the query has no day at all.
      const { day = sportsDayOf(Date.now()) } = query;
      const content = dayContent(world, sport, day, Number(query.cohort));
      return { content, emojiUsages: usagesIn(world, viewer, content.items) };
    },
  );

  route('PUT /home/:sport/updates/:id', ({ params, account }): SuccessAnswer => {
    // The sport in the path plays no part, so a notice dismissed in one sport is gone in all of
    // them.
    world.of(HomeUpdates).dismiss(account, Number(params.id));
    return { success: true };
  });

  // A sport without a display entry appears under its raw key.
  route('GET /datadetail/:sport', ({ params: { sport } }): { text: string } => ({
    text: `${SportTypeDisplay[sport]?.label ?? sport} scores and plays come from the local backend. It makes them up as it goes.`,
  }));
}
