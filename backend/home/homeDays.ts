/*
 * Builds the days to choose from on the home tab and the page for any one of them. dayList counts
 * games over a span around today, while dayContent gathers the games, highlights and layout of one
 * day from the schedule. Both derive today from the clock, and weeks, conferences and layout
 * depend on the sport.
 */
import { range, sortBy } from 'es-toolkit';
import type { Day, OptionRecord } from '../../src/api/records/common';
import type { GameDay } from '../../src/api/records/games';
import type { ContentPage, ContentSection } from '../../src/api/records/home';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import { dailyContestIdOf } from '../contests/contestIds';
import { Dating } from '../dating/Dating';
import type { Match } from '../games/simulator/Match';
import { addDays, sportsDayOf } from '../games/sportsDay';
import { homeOf, leagueOf } from '../seasons/leagues';
import type { World } from '../World';
import { isTeamSport, sectionsOf } from './sections';

/** Days before and after today. */
const spans = { condensed: [5, 3], all: [30, 9] };

/**
 * Weeks are counted from the Unix epoch, which fell on a Thursday, so each starts on one. After
 * 2870 whole weeks, 2870 % 18 is 8, which makes it week 9.
 */
const weekMs = 7 * 86_400_000;

/** Only football counts in weeks: eighteen of them over and over, each from a Thursday. */
export const weekOf = (sport: SportTypes, day: Day) =>
  sport === SportTypes.NFL ? String((Math.floor(Date.parse(day) / weekMs) % 18) + 1) : undefined;

const layoutOf = (sport: SportTypes) => (sport === SportTypes.Golf ? 'vertical' : undefined);

/** College basketball can be looked at by conference; cohort 0 is all of them. */
export function cohortsOf(sport: SportTypes): OptionRecord[] | undefined {
  if (sport !== SportTypes.NCAAM) return undefined;
  // The id is the position in this list, and dayContent looks the conference up by it: 1 is the
  // first conference.
  return ['All', ...leagueOf(sport).conferences].map((label, id) => ({ id, label }));
}

export function dayList(world: World, sport: SportTypes, type: keyof typeof spans): GameDay[] {
  const { schedule } = world;
  const now = Date.now();
  const [back, ahead] = spans[type];
  // The end of range is exclusive, hence the + 1: condensed runs from -5 to 3, nine days in all.
  const days = range(-back, ahead + 1).map((offset): GameDay => {
    const day = addDays(sportsDayOf(now), offset);
    const week = weekOf(sport, day);
    return {
      day,
      // Other days are not played just to be counted.
      count: offset === 0 ? schedule.gamesOn(sport, day, now).length : schedule.countOn(sport, day),
      alignment: layoutOf(sport),
      ...(week && { week, weekNum: week, detail: `W${week}` }),
      ...(offset === -spans.all[0] && { pos: 'first' }),
      ...(offset === spans.all[1] && { pos: 'last' }),
    };
  });
  // Days without games drop out, except today, which stays even when it is empty.
  const played = days.filter(({ day, count }) => count > 0 || day === sportsDayOf(now));
  const { isOn, day } = world.of(Dating);
  // Added after the filter, so this day is listed whatever its count, and it stands last
  // regardless of its date.
  return isOn ? [...played, { day, count: schedule.countOn(sport, day) }] : played;
}

/** A day that is still to come has today's highlights, and two close games to look back on. */
export function dayContent(world: World, sport: SportTypes, day: Day, cohort = 0): ContentPage {
  const now = Date.now();
  const today = sportsDayOf(now);
  // A cohort of 0, NaN or one beyond the list gives no conference, and then no game is filtered
  // out.
  const conference = cohort > 0 ? cohortsOf(sport)?.[cohort]?.label : undefined;
  const matchesOn = (day: Day) =>
    world.schedule
      .matchesOn(sport, day, now)
      .filter(
        ({ home, away }) =>
          !conference || [home, away].some(({ team }) => homeOf(team).conference === conference),
      );

  // Compares text, which works because days written as year, month and day sort by date.
  const isAhead = day > today;
  const playedDay = isAhead ? today : day;
  const dayBefore = matchesOn(addDays(playedDay, -1));
  const dated = (section: ContentSection): ContentSection => {
    // Comes before the check for days ahead, so a ranking keeps its own header there instead of
    // "Today".
    if (section.entityType === ActivityEntities.Ranking) {
      return { ...section, secondaryHeader: 'Last two days', viewMoreDisabled: true };
    }
    return isAhead ? { ...section, day: today, secondaryHeader: 'Today' } : section;
  };
  const margin = ({ game }: Match) => Math.abs(game.homeTeamScore - game.awayTeamScore);
  // The smallest margin comes first: a 101–99 game, with a margin of 2, goes ahead of a 110–90 one
  // with 20. They come from yesterday, since the day before is reckoned from today when the page
  // is for a later day.
  const throwbacks = isAhead && isTeamSport(sport) ? sortBy(dayBefore, [margin]).slice(0, 2) : [];

  // The season is read from the day's first game; with no games, the first year of the archive
  // stands in.
  return {
    day,
    season: matchesOn(day)[0]?.game.season ?? world.schedule.archive.years[0],
    week: weekOf(sport, day),
    games: matchesOn(day).map(({ game }) => game),
    replayGames: throwbacks.map(({ game }) => game),
    config: {
      showStandings: isTeamSport(sport),
      standingsConference: conference,
      gamesLayout: layoutOf(sport),
      showBoostControl: isTeamSport(sport),
      ...(isTeamSport(sport) && {
        dailyDraftInfo: { contests: [{ id: dailyContestIdOf(sport, day), source: 'home' }] },
      }),
    },
    items: sectionsOf(world, sport, matchesOn(playedDay), dayBefore).map(dated),
  };
}
