/*
 * Checks how many rows the list builds at first, after its end is reached, and for a period
 * without plays.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { range } from 'es-toolkit';
import { SportTypes } from '@/constants/SharedConstants';
import { showEnd } from '@/ui/lists/testing';
import { RatedPlays } from './RatedPlays';

const sport = SportTypes.NBA;
/**
 * Ids 0 to 24 fall in period 1 and 25 to 29 in period 2. Each value of 1.236 is displayed as 1.24,
 * the text by which rows are counted.
 */
const plays = range(30).map((id) => ({ id, sport, gameId: 1, period: id < 25 ? 1 : 2, value: 1.236 }));
/**
 * The third period has no plays, which brings up the empty message.
 */
const periodInfos = [1, 2, 3].map((period) => ({ period, primaryLabel: `Q${period}`, displayValue: '' }));
const rowCount = () => screen.queryAllByText('1.24').length;

it('lists the plays of one period, those after the twentieth once their end comes near', async () => {
  render(<RatedPlays plays={plays} periodInfos={periodInfos} sport={sport} />);
  expect(rowCount()).toBe(20);
  showEnd(screen.getByTestId('rated-plays'));
  expect(rowCount()).toBe(25);
  fireEvent.click(screen.getByText('Q3'));
  await screen.findByText('No plays for Q3');
  expect(rowCount()).toBe(0);
});
