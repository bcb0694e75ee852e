/*
 * Renders the lineup widget with a tiny pair of teams and checks three things: where starters land
 * on the pitch, whom the bench lists before and after the button is pressed, and that the
 * condensed form has nothing to press.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { GameRecord } from '@/api/records/content';
import { SportTypes } from '@/constants/SharedConstants';
import { SoccerLineupWidget } from './SoccerLineupWidget';

const sport = SportTypes.Soccer;
const player = (id: number, lastName: string, more?: object) => ({ id, sport, lastName, ...more });
/**
 * Shared by one starter of each side, so that any difference in position comes from the side
 * alone.
 */
const formationCoords = { x: 10, y: 20 };

const teams = {
  game: { id: 1, sport } as GameRecord,
  awayBoxScore: {
    lineup: {
      1: player(1, 'Away', { formationCoords }),
      2: player(2, 'Lost', { formationCoords: { x: 0, y: 5 } }),
    },
    bench: [player(3, 'Came', { subOnMinute: "60'" }), player(4, 'Sat')],
  },
  homeBoxScore: { lineup: { 1: player(5, 'Home', { formationCoords }) } },
};

test('the home side is the away side turned about, and 0 is no spot', () => {
  render(<SoccerLineupWidget {...teams} width={412} playItemDiameter={40} />);
  // Turns the item's corner back into the picture's centre: a whole diameter across, as the item
  // is two wide, and half a diameter down.
  const centreOf = (name: string) => {
    const { left, top } = screen.getByRole('link', { name: RegExp(name) }).style;
    return [Number.parseFloat(left) + 40, Number.parseFloat(top) + 20].map(Math.round);
  };
  // The pitch comes out 400 wide, so y 20 puts the away player at 80 and the home player at 320.
  // Down the pitch, x 10 gives 78 and, from the other end, 705.
  expect(['Away', 'Home'].map(centreOf)).toEqual([
    [80, 78],
    [320, 705],
  ]);
  // Has y 5 but x 0, and one zero is enough to be left out.
  expect(screen.queryByText('Lost')).toBeNull();
});

test('the bench lists who came on, until all are asked for', async () => {
  render(<SoccerLineupWidget {...teams} />);
  // Only the first has a minute of coming on.
  expect(['Came', 'Sat'].map((name) => screen.queryAllByText(name).length)).toEqual([1, 0]);
  fireEvent.click(screen.getByText('View all'));
  await screen.findByText('Sat');
  expect(screen.queryByText('View all')).toBeNull();
});

test('condensed, it has no bench and takes no press from what it lies in', () => {
  const { container } = render(<SoccerLineupWidget {...teams} isCondensed />);
  // The embed wraps the widget in a link of its own, so there must be no further link or button
  // inside.
  expect(container.querySelector('[role=link], [role=button]')).toBeNull();
  expect(screen.queryByText('Came')).toBeNull();
});
