/*
 * Checks how the filters start out from the options and the wishes, and how the combined menu
 * keeps team and conference apart.
 */
import { SeasonTypes } from '@/constants/SharedConstants';
import { LeaderFilters, type LeaderOptions } from './LeaderFilters';

const { RegularSeason, Postseason } = SeasonTypes;

/**
 * The active season stands second, so a start in 2025 proves that isActive was followed and not
 * the order.
 */
const options: LeaderOptions = {
  seasons: [
    { season: 2024, seasonType: RegularSeason, label: '2024' },
    { season: 2025, seasonType: Postseason, label: '2025', isActive: true },
  ],
  statOptions: [],
  defaultStatType: 'pts',
  conferences: ['East', 'West'],
};

test.each([
  [{}, {}, { season: 2025, seasonType: Postseason, stat: 'pts', conference: null }],
  [{}, { season: '2025' }, { seasonType: Postseason }],
  [{}, { season: 2024, stat: 'reb' }, { seasonType: RegularSeason, stat: 'reb' }],
  [{ seasons: options.seasons.slice(0, 1) }, {}, { season: 2024 }],
  [{ excludeAllTeams: true }, {}, { conference: 'East' }],
  [{ conferenceToTeams: { Lakes: [] } }, {}, { conference: 'Lakes' }],
])('with %j and opened with %j, the filters start as %j', (differences, wishes, start) => {
  // toMatchObject compares just the listed fields. The text '2025' still takes Postseason from the
  // active season, while 2024 is not active and falls back to RegularSeason.
  expect(new LeaderFilters({ ...options, ...differences }, wishes)).toMatchObject(start);
});

test('in the combined menu, a team and a conference replace each other', () => {
  const filters = new LeaderFilters(options, {});
  // 'conf-West' clears team 7, the second 7 clears West, and 'all' leaves neither.
  const chosen = [7, 'conf-West', 7, 'all'].map((value) => {
    filters.chooseTeamOrConference({ value });
    return `${filters.teamId} ${filters.conference}`;
  });
  expect(chosen).toEqual(['7 null', 'null West', '7 null', 'null null']);
});
