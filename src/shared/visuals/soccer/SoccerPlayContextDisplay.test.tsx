/*
 * Renders the play context display with real play models and checks its text and links. The table
 * covers which picture a play type and its data lead to, on the page and in a card; the last test
 * follows a selection through and back. Digits at the end of the text are the numbers in the dots.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { PlayRecord } from '@/api/records/content';
import { SoccerPlayTypes, SportTypes } from '@/constants/SharedConstants';
import { PlayModel } from '@/models/sports/PlayModel';
import { SoccerPlayContextDisplay } from './SoccerPlayContextDisplay';

const sport = SportTypes.Soccer;
const { Goal, Corner, PenaltyAwarded } = SoccerPlayTypes;

const move = {
  buildUp: [
    { playerId: 1, x: 60, y: 20, metadata: { isPass: true, showNext: true, endX: 70, endY: 30 } },
    { playerId: 2, x: 80, y: 40 },
  ],
  possessionStats: {
    stats: [{ label: 'All', value: 'a' }],
    contributors: [
      {
        playerId: 1,
        player: { id: 1, sport, lastName: 'Lee', jersey: 9 },
        playerPossessionStats: [{ label: 'Own', value: 'b' }],
      },
    ],
  },
};
/**
 * The retaken penalty counts towards none of the three totals, hence 0, 1 and 0 in the expected
 * text.
 */
const recentPenalties = [
  { playId: 1, gameId: 1, result: 'save', isAway: true, opponentTeam: { id: 1, sport, key: 'ABC' } },
  { playId: 2, gameId: 1, result: 'retaken', shotY: 50, shotZ: 0 },
];

function draw(type: string, additionalInfo: object, isExpanded = false) {
  const play = new PlayModel({ id: 1, sport, type, additionalInfo } as PlayRecord);
  return render(
    <SoccerPlayContextDisplay play={play} isExpanded={isExpanded} viewWidth={300} isBuildUpItemClickable />,
  );
}

// An empty penalty list falls through to the move. In the card, \D* proves that the jersey 9 is
// hidden, and the goal's compact pitch adds no numbers.
test.each([
  [PenaltyAwarded, false, { recentPenalties }, /^Recent PKs0Scored1Saved0Missed@ABC/],
  [PenaltyAwarded, true, { recentPenalties }, /^0Scored/],
  [PenaltyAwarded, false, { ...move, recentPenalties: [] }, /^Possession statsaAll.*122$/],
  [Corner, true, move, /^aAll\D*122$/],
  [Goal, true, move, /^aAll$/],
])('%s, in a card: %s', (type, isExpanded, info, text) => {
  expect(draw(type, info, isExpanded).container.textContent).toMatch(text);
});

test('a press on a face shows that part of the move, and a second all of it again', async () => {
  const { container } = draw(Goal, move);
  fireEvent.click(screen.getByLabelText('Lee'));
  await screen.findByText('Lee 9');
  expect(container.textContent).toContain('bOwn');
  // The dots are the links here, the faces are not: one remains for the selected player, three for
  // the whole move.
  expect(screen.getAllByRole('link')).toHaveLength(1);

  fireEvent.click(screen.getByLabelText('Lee'));
  await screen.findByText('Possession stats');
  expect(screen.getAllByRole('link')).toHaveLength(3);
});
