/*
 * Renders the real game header for a game that replayedGame has set back, and compares the whole
 * text with what a viewer may know at that play. The finished game is filled with final scores,
 * scorers, a bonus, a chart and a closing description, so that a field which leaks through shows
 * up in the text. The sports are told apart by how they give their time: a countdown, a ready-made
 * clock text, or outs.
 */
import { act, render } from '@testing-library/react';
import type { GameRecord, PlayRecord } from '@/api/records/content';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { FeedContent } from '@/features/game/feed/FeedContent';
import { MainFeed } from '@/features/game/feed/feedViews';
import { GameHeader } from '@/features/game/header/GameHeader';
import { aGame, aPlay } from '@/features/game/testing';
import { GameModel } from '@/models/sports/GameModel';
import { PlayModel } from '@/models/sports/PlayModel';
import { replayedGame } from './replayedGame';

// A chart that slipped into the header would add the word 'chart' and break the exact match.
jest.mock('@/shared/stats/MomentumDrawing', () => ({ MomentumDrawing: () => 'chart' }));
jest.useFakeTimers();

const { NBA, NFL, MLB, NHL, Soccer, UFC, Golf } = SportTypes;
const scorer = { playerId: 1, name: 'Okafor', minutes: ["88'"] };

/** With all that any sport tells of a finished game. */
const finished = (sport: SportTypes) =>
  new GameModel(
    aGame({
      sport,
      status: GameStatuses.Final,
      isTournament: sport === Golf,
      metadata: { title: 'Harbor Open' },
      possessionTeamId: 1,
      homeTimeoutsLeft: 1,
      additionalInfo: { momentum: [{ x: 0, y: 1 }], showContextDisplay: true, description: 'Kneel' },
      scorers: { goals: { away: [scorer], home: [] }, shootoutDisplay: 'Penalties 3-4' },
      display: {
        primary: 'Final',
        homeScoreDisplay: '99',
        awayScoreDisplay: '98',
        homeAuxDisplay: '30 SOG',
        awayBonusDisplay: 'Bonus',
        isAwayLoss: true,
      },
    } as Partial<GameRecord>),
  );

/**
 * For sports whose play brings its clock as text instead of minutes and seconds.
 */
const clockAt = (period: string) => ({ display: { clock: { period } } });
const moment = {
  period: 2,
  timeRemainingMinutes: 4,
  timeRemainingSeconds: 7,
  awayTeamScore: 3,
  homeTeamScore: 5,
};

/**
 * Starts from a replay that is still loading, with no play and not over; a test names just what
 * differs.
 */
function headerOf(sport: SportTypes, then: Partial<Parameters<typeof replayedGame>[1]>) {
  const game = replayedGame(finished(sport), {
    play: null,
    isBeforeFirstPlay: false,
    isOver: false,
    ...then,
  });
  const { container } = render(
    <GameHeader
      game={game}
      sport={sport}
      content={new FeedContent({ ContentRegistrationId: 1 }, MainFeed)}
      wrapper={null}
    />,
  );
  act(() => jest.advanceTimersByTime(1000));
  // The text has no separators: 'AWY34:072ndHOM5' is AWY, 3, 4:07, 2nd, HOM, 5.
  return container.textContent;
}

test.each<[SportTypes, Partial<PlayRecord>, string]>([
  [NBA, {}, 'AWY34:072ndHOM5'],
  [NFL, {}, 'AWY34:072ndHOM5'],
  [NHL, {}, 'AWY34:072ndHOM5'],
  [NHL, { period: 5, timeRemainingMinutes: 0, timeRemainingSeconds: 0 }, 'AWY3SOHOM5'],
  [UFC, {}, 'AWY34:07R2HOM5'],
  [MLB, { ...clockAt('Top 2'), additionalInfo: { outs: 1 } }, 'AWY3Top 21 outHOM5'],
  [Soccer, clockAt("90+4'"), "AWY390+4'HOM5"],
  [Golf, clockAt('Round 4'), 'Harbor OpenRound 4'],
])(
  'the header of a finished %s game tells of its replayed play, and nothing later',
  (sport, fields, text) => {
    // The fields of the row come last, so the shootout row can replace the period and the time of
    // the shared moment.
    const play = new PlayModel(aPlay(1, { sport, ...moment, ...fields }));
    expect(headerOf(sport, { play })).toBe(text);
  },
);

test('before the first play and while the plays load, nobody has scored', () => {
  const play = new PlayModel(aPlay(1, moment));
  // The play itself says 3 and 5, yet the header has 0 and 0 beside that play's own clock.
  expect(headerOf(NBA, { play, isBeforeFirstPlay: true })).toBe('AWY04:072ndHOM0');
  expect(headerOf(NBA, {})).toBe('AWY--HOM-');
  // Once the replay is over the real result is back, here the home score of 99.
  expect(headerOf(NBA, { isOver: true })).toContain('99');
});
