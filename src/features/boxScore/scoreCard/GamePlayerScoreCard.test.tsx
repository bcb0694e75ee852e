/*
 * Renders a score card with a single hole and checks what comes out: the marks around a score, the
 * row that a mode picks, and the call that a press makes.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { HoleRecord } from '@/api/records/scoreCards';
import { GolfPlayTypes, SportTypes } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { GamePlayerScoreCard } from './GamePlayerScoreCard';

const owner = { sport: SportTypes.Golf, gameId: 9, playerId: 7 };

function show(hole: Partial<HoleRecord>, mode?: string) {
  const firstNine = { holes: [{ holeNumber: 1, score: 4, ...hole }], toPar: { holes: [], score: 'E' } };
  return render(<GamePlayerScoreCard {...owner} scoreCard={{ firstNine }} mode={mode} />).container;
}

// The marks are test ids in document order, outermost first. Nested marks hold the score, hence
// '4', while the others prefer the display text 'x'.
test.each([
  [GolfPlayTypes.Albatross, 'ring ring ring', '4'],
  [GolfPlayTypes.Birdie, 'ring', 'x'],
  [GolfPlayTypes.Par, '', 'x'],
  [GolfPlayTypes.DoubleBogey, 'square square', '4'],
  [GolfPlayTypes.QuadBogeyPlus, 'square slash', 'x'],
])('%s is marked "%s" around %s', (type, marks, text) => {
  show({ type, display: 'x' });
  expect(
    screen
      .queryAllByTestId(/./)
      .map(({ dataset }) => dataset.testid)
      .join(' '),
  ).toBe(marks);
  screen.getByText(text);
});

// The toPar row has no holes, so its total 'E' stands alone. There is no putts row, so '14' is
// hole number 1 followed by score 4.
test.each([
  ['toPar', 'E'],
  ['putts', '14'],
])('the mode "%s" shows its own row, or else the strokes', (mode, text) => {
  expect(show({}, mode).textContent).toBe(text);
});

// The promise never settles, so the first opening is still pending at the second click, which must
// add no call.
test("a hole's group wins over its play, and opens once", async () => {
  const open = jest.fn(() => new Promise(() => {}));
  jest.replaceProperty(ModalStore as { Modals: object }, 'Modals', { PlayGroup: open });
  show({ playId: 1, playGroupId: 2 });
  fireEvent.click(screen.getByRole('button'));
  fireEvent.click(screen.getByRole('button'));
  await waitFor(() => expect(open).toHaveBeenCalled());
  expect(open.mock.calls).toEqual([
    [{ ...owner, playGroupId: 2, useCollapsedPlays: false, sortBy: 'value' }],
  ]);
});
