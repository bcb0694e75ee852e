/** @jest-environment node */
import type { RankedPlayer, StandingsBracketEntry, TeamStanding } from '../../src/api/records/standings';
import { RankingEntities, SeasonTypes, SportTypes } from '../../src/constants/SharedConstants';
import type { Team } from '../directory/Directory';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { World } from '../World';
import { homeOf } from './leagues';
import { type Measure, measuresOf } from './measuresOf';
import { resultOf } from './resultOf';
import { Seasons } from './Seasons';

/**
 * Has one conference, no divisions and a cup that runs during the season; some tests below rest on
 * that.
 */
const sport = SportTypes.Soccer;
/**
 * Shared by the tests of this file, so a game that one of them ends stays ended for the next.
 */
const backend = testBackend();
let seasons: Seasons;

beforeAll(() => {
  seasons = backend.world.of(Seasons);
});

/**
 * Sends a real request through the routes and gives the body of the answer.
 */
const get = async (path: string) => (await new TestClient(backend).send(`GET ${path}`)).body;

test.each([SeasonTypes.RegularSeason, SeasonTypes.Postseason])(
  'a past %s game opens as it was counted, also from its day',
  (seasonType) => {
    const { schedule } = backend.world;
    // The second year is the last one that is over, so both kinds of season have results.
    const [result] = seasons.results({ sport, season: seasons.years[1], seasonType });
    const match = schedule.numbered(result.game.id);
    // Working the result out again from the match must give just what the season keeps.
    expect(resultOf(match)).toEqual(result);
    expect(schedule.matchesOn(sport, result.game.day, Date.now())).toContain(match);
  },
);

test("a player's rank is his place among the leaders, on whatever page", async () => {
  const [measure] = measuresOf(sport, RankingEntities.Player);
  const path = `/playerstatleaders/${sport}/seasons/${seasons.years[0]}/seasontypes/RegularSeason/stats/${measure.type}`;
  const first: RankedPlayer[] = (await get(path)).players;
  // The cursor is the paged rank of the last row on the first page.
  const second: RankedPlayer[] = (await get(`${path}?before=${first.at(-1)?.pagedRank}`)).players;
  const all = [...first, ...second];
  const figures = seasons.players({ sport });
  // Fails if the pages overlap, and also if the second is not as full as the first.
  expect(new Set(all.map(({ id }) => id)).size).toBe(first.length * 2);
  for (const { id, value } of all) {
    // Those with equal values share a rank: 9, 7, 7, 5 rank 1, 2, 2, 4. Two pages are enough to
    // count in, as whoever is ahead of a row comes before it.
    const ahead = all.filter((other) => Number(other.value) > Number(value));
    expect(figures.placeOf(Number(id), measure)).toMatchObject({ rank: ahead.length + 1, value });
  }
});

test.each([
  [SportTypes.Golf, 'strokes'],
  [SportTypes.NFL, 'tov'],
])('in %s the fewest %s lead', (sport, type) => {
  const measure = measuresOf(sport, RankingEntities.Player).find((each) => each.type === type) as Measure;
  const values = seasons
    .players({ sport })
    .leaders(measure)
    .map(({ value }) => Number(value));
  // Strictly less, so the list needs at least two different values.
  expect(values[0]).toBeLessThan(values.at(-1) ?? 0);
});

test('a game that ends counts in the standings', async () => {
  const match = backend.world.schedule.asked(seeded.games.Soccer.live);
  const played = async () => {
    // The division "null" is none that the sport has, so the table holds the whole conference.
    const { teamStandings } = await get(`/teamstandings/sport/${sport}/conference/League/division/null`);
    const own = teamStandings.find(({ teamId }: TeamStanding) => teamId === match.home.team.id);
    // The first secondary detail is the number of games played.
    return Number(own.secondaryDetails[0].detail);
  };
  const before = await played();
  backend.world.schedule.end(match);
  expect(await played()).toBe(before + 1);
});

test('winners go on, to a champion in a past season and to an open final in this one', () => {
  const [running, past] = seasons.years.slice(0, 2).map((season) => seasons.playoffs({ sport, season }));
  // The first round has no feeders to compare with.
  for (const { home, away, feeders } of [...running, ...past].filter(({ round }) => round > 0)) {
    // Sets, because the sides are ordered by seed and not by the series they come from. An
    // undecided feeder has no winner and leaves its side undefined as well.
    expect(new Set([home, away])).toEqual(new Set(feeders.map(({ winner }) => winner)));
  }
  // The last series in the list is the final.
  expect([running, past].map((all) => Boolean(all.at(-1)?.winner))).toEqual([false, true]);
});

test("a conference's bracket holds its own series, and the final", async () => {
  const { bracket } = await get(`/standingsbrackets/sport/${SportTypes.NHL}?conference=West`);
  const rounds = Object.values<StandingsBracketEntry[]>(bracket.rounds);
  // Four of the eight teams are from the West: two series, then one, then the final that both
  // conferences share.
  expect(rounds.map(({ length }) => length)).toEqual([2, 1, 1]);
  const teams = rounds[0].flatMap(({ homeTeam, awayTeam }) => [homeTeam, awayTeam] as Team[]);
  expect(teams.map((team) => homeOf(team).conference)).toEqual(Array(4).fill('West'));
});

test('a season that is played ahead ends no other way', () => {
  // Two separate worlds, so that playing one season ahead cannot touch the other.
  const [played, ahead] = [new World(), new World()].map(({ schedule: { archive } }) =>
    archive.season(SportTypes.UFC, archive.years[0]),
  );
  // Runs through the iterable to its end; what it yields does not matter here.
  Array.from(ahead.playAhead());
  expect(ahead.isPlayed).toBe(true);
  expect(ahead.regular()).toEqual(played.regular());
});
