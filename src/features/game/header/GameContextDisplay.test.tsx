/*
 * Checks which of its displays the game header chooses, by the text that is left in the page, and
 * where measureField puts the ball. Each case builds a real GameModel from a few fields, so the
 * choice runs through the model as it does in the app.
 */
import { render } from '@testing-library/react';
import type { GameRecord } from '@/api/records/content';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { GameModel } from '@/models/sports/GameModel';
import { GameContextDisplay } from './GameContextDisplay';
import { measureField } from './measureField';

// The drawing becomes one word, so that a chart can be told from the other displays by text.
jest.mock('@/shared/stats/MomentumDrawing', () => ({ MomentumDrawing: () => 'chart' }));

const { NFL, Soccer } = SportTypes;
const drive = { showContextDisplay: true, down: 3, distanceToGo: 7, yardsToEndzone: 75, description: 'Punt' };
const momentum = [{ x: 0, y: 0 }];
const goals = { away: [{ playerId: 1, name: 'Okafor', minutes: ["12'", "88'"] }], home: [] };

/**
 * The given fields come last, so a case can replace the sport or the status of this live NFL game.
 */
function textOf(fields: Partial<GameRecord>) {
  const game = new GameModel({
    id: 1,
    sport: NFL,
    status: GameStatuses.InProgress,
    possessionTeamId: 1,
    ...fields,
  });
  return render(<GameContextDisplay game={game} />).container.textContent;
}

test.each<[string, Partial<GameRecord>, string]>([
  [
    'scorers before a chart',
    { sport: Soccer, scorers: { goals }, additionalInfo: { momentum } },
    "Okafor 12', 88'",
  ],
  ['a chart before the field', { additionalInfo: { ...drive, momentum } }, 'chart'],
  ['the drive', { additionalInfo: drive }, '3rd & 7'],
  ['words between two drives', { additionalInfo: { ...drive, down: 0 } }, 'Punt'],
  ['no field after the game', { additionalInfo: drive, status: GameStatuses.Final }, ''],
])('it shows %s', (_, fields, text) => {
  expect(textOf(fields)).toBe(text);
});

// The null entry throws while its column is drawn. The boundary leaves nothing in its place, and
// the console is muted because React reports caught errors there.
test('a record that cannot be drawn does not take the header with it', () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  expect(textOf({ sport: Soccer, scorers: { goals: { ...goals, home: [null as never] } } })).toBe('');
});

// A width of 330 gives 3 points a yard. At 110 yards out the ball would lie 10 yards behind the
// goal line, so it is held at 15, and the line to gain is 30 further on.
test.each([
  [75, 90, 120],
  [110, 15, 45],
])('%i yards out, the ball lies at %i and the line to gain at %i', (yardsToEndzone, ball, lineToGain) => {
  expect(measureField(330, { yardsToEndzone, distanceToGo: 10 })).toMatchObject({
    goalLine: 15,
    ball,
    lineToGain,
  });
});
