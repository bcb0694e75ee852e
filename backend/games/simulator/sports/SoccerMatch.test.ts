/** @jest-environment node */
import { sum, sumBy } from 'es-toolkit';
import type { TeamBoxScorePage } from '../../../../src/api/records/boxScores';
import type { PlayRecord } from '../../../../src/api/records/content';
import type { GameLineupInfo } from '../../../../src/api/records/games';
import { SoccerPlayTypes, SportTypes } from '../../../../src/constants/SharedConstants';
import { seeded } from '../../../seeded';
import { testBackend } from '../../../testBackend';
import { TestClient } from '../../../testing';
import { gameBoxScoreOf } from '../../stats/boxScores';

/**
 * `final` has to be a cup tie that went to penalties, and `live` a match in which a penalty was
 * awarded to somebody with earlier ones, or the tests below fail.
 */
const { final, live } = seeded.games.Soccer;
const backend = testBackend();

const get = async (path: string) => (await new TestClient(backend).send(`GET ${path}`)).body;

test('lineups, ratings and pass maps tell what the plays tell', async () => {
  const { plays } = backend.world.schedule.asked(final);
  const info: GameLineupInfo = (await get(`/games/${final.gameId}/sport/${final.sport}/gamelineup`))
    .gameLineupInfo;

  // Both teams go through the same checks, each against its own plays.
  for (const { id, teamId, lineup = {}, bench = [] } of [info.awayBoxScore, info.homeBoxScore]) {
    const squad = [...Object.values(lineup), ...bench];
    const own = plays.filter((play) => play.teamId === teamId);
    // The minute of the play is copied onto its touches, so that a touch can be held against the
    // time its player spent on the pitch.
    const touches = own.flatMap(({ additionalInfo, timeRemainingMinutes: minute }) =>
      (additionalInfo?.buildUp ?? []).map((touch) => ({ ...touch, minute })),
    );
    for (const player of squad) {
      // A starter counts from 0, and a substitute who stayed on the bench from 999, so any touch
      // of his would be off the pitch. `parseInt` cuts "90+3'" to 90, which is also what the plays
      // hold as their minute in added time.
      const from = Number.parseInt(player.subOnMinute ?? (bench.includes(player) ? '999' : '0'), 10);
      const to = Number.parseInt(player.subOffMinute ?? '999', 10);
      const offPitch = touches.filter(
        ({ playerId, minute }) => playerId === player.id && (minute < from || minute > to),
      );
      expect(offPitch).toEqual([]);
      expect(info.playerBoxScores.find(({ playerId }) => playerId === player.id)?.didNotPlay).toBe(
        from === 999,
      );
    }
    expect(info.playerBoxScores.find(({ playerId }) => playerId === lineup[1].id)?.value).toBeGreaterThan(1);

    const { performanceContext }: TeamBoxScorePage = await get(`/teamboxscores/${id}`);
    const passers = Object.values(performanceContext?.teamPassingMatrix ?? {});
    // The matrix counts by passer and the plays by touch, so a pass that is lost or counted twice
    // on either side shows up here.
    expect(sumBy(passers, ({ passing = {} }) => sum(Object.values(passing)))).toBe(
      touches.filter(({ metadata }) => metadata?.isPass).length,
    );
  }
});

test('a shootout follows extra time, and the line score tells how it ended', () => {
  const match = backend.world.schedule.asked(final);
  const periods = gameBoxScoreOf(match).periods ?? [];
  expect(periods.map(({ label }) => label)).toEqual(['1', '2', 'ET1', 'ET2', 'PK', 'T']);
  // The fifth column is the shootout. The display puts the away team first, as the match does.
  const { awayTeamScore, homeTeamScore } = periods[4];
  expect(match.game.scorers?.shootoutDisplay).toBe(`Penalties ${awayTeamScore}-${homeTeamScore}`);
});

test("a penalty comes with its taker's earlier ones, each a play that can be opened", async () => {
  const { plays }: { plays: PlayRecord[] } = await get(
    `/games/${live.gameId}/sport/${SportTypes.Soccer}/feed`,
  );
  const award = plays.find(({ type }) => type === SoccerPlayTypes.PenaltyAwarded);
  const earlier = award?.additionalInfo?.recentPenalties ?? [];
  // Without this, an empty list would skip the loop and the test would pass without having checked
  // anything.
  expect(earlier).not.toEqual([]);
  for (const { playId, result, shotY } of earlier) {
    expect((await get(`/plays/${playId}`)).play).toMatchObject({
      primaryPlayerId: award?.primaryPlayerId,
      label: { goal: 'Penalty scored', save: 'Penalty saved', miss: 'Penalty missed' }[result],
      additionalInfo: { shotY },
    });
  }
});
