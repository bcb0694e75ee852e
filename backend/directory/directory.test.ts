/** @jest-environment node */
import { uniq } from 'es-toolkit';
import { NewsTypes } from '../../src/constants/SharedConstants';
import { sportsDayOf } from '../games/sportsDay';
import { seedNews } from '../news/seedNews';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

/**
 * Both hold a `gameId` for the query and are also what the schedule takes to find the game itself.
 */
const { live, tomorrow } = seeded.games.NBA;
const backend = testBackend();

// The last case has an empty list beside a single id: the empty list must neither shut everybody
// out nor hide the id.
test.each([
  ['teams', `gameId=${live.gameId}`, live],
  ['players', `gameId=${tomorrow.gameId}`, tomorrow],
  ['players', `gameIds=[${tomorrow.gameId}]`, tomorrow],
  ['players', `gameIds=[]&gameId=${live.gameId}`, live],
])('a search for %s with %s keeps to the two sides of the game', async (kind, query, asked) => {
  const { game } = backend.world.schedule.asked(asked);
  const { body } = await new TestClient(backend).send(`GET /${kind}/sport/${game.sport}/search?${query}`);
  const found: { id: number; teamId?: number }[] = body[kind];
  // A player tells his team by `teamId`; a team has none, and its own id stands in. So one check
  // serves both searches.
  const teamIds = uniq(found.map(({ id, teamId }) => teamId ?? id));
  // Sorted on both sides, as it does not matter which team is found first. An empty result fails
  // too, because both teams must appear.
  expect(teamIds.sort()).toEqual([game.homeTeamId, game.awayTeamId].sort());
});

test('nobody shares a name with another player of the sport', () => {
  const names = [...backend.world.directory.players.values()].map(
    ({ sport, displayName }) => `${sport} ${displayName}`,
  );
  // `uniq` drops repeats, so a single shared name makes the expected list shorter than the real
  // one.
  expect(names).toEqual(uniq(names));
});

test('who has a birthday in the news is as old by the bio', async () => {
  const news = seedNews(backend.world.directory).find(({ type }) => type === NewsTypes.Birthday);
  const { body } = await new TestClient(backend).send(`GET /players/${news?.playerId}/sport/${news?.sport}`);
  const [year, ...day] = sportsDayOf(Date.now()).split('-');
  // The difference of the years is the full age here, because the birthday is today, as the last
  // line checks.
  const age = Number(year) - Number(body.player.birthDate.slice(0, 4));
  expect(news?.content).toMatchObject({ age });
  expect(body.player.birthDate.slice(5)).toBe(day.join('-'));
});

test.each([seeded.news.trade, seeded.news.signing])(
  'who has come to a team today, by the report %i, did so by the bio, and has yet to play',
  async (newsId) => {
    const guest = new TestClient(backend);
    const { playerId, sport, content } = (await guest.send(`GET /news/${newsId}`)).body.news;
    const page = `GET /players/${playerId}/sport/${sport}`;
    const { additionalInfo } = (await guest.send(page)).body.player;
    const [former, current] = additionalInfo.teams;
    // Where the report names no previous team, the former one is compared with itself, and only
    // the present team is really tested.
    expect([former.id, current.id]).toEqual([content.previousTeam?.id ?? former.id, content.team.id]);
    // The career is asked for, not one season, so an empty list means that he has no game behind
    // him at all.
    const { playerBoxScores } = (await guest.send(`${page}/seasonfeed?season=career`)).body;
    expect(playerBoxScores).toEqual([]);
  },
);
