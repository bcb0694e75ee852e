/*
 * Presses the two buttons in turn against a mocked server and checks both counts after each press.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { GameModel } from '@/models/sports/GameModel';
import { GameTeamSelector } from './GameTeamSelector';

jest.useFakeTimers();

const game = {
  awayTeamId: 1,
  awayTeam: { name: 'Otters' },
  homeTeamId: 2,
  homeTeam: { name: 'Herons' },
} as GameModel;
/**
 * Timers are faked, so time is advanced by hand; the async form inside act lets the mocked replies
 * and the redraws they cause finish before the next step.
 */
const aMoment = () => act(() => jest.advanceTimersByTimeAsync(50));
const button = (name: string) => screen.getByLabelText(name);

test('the user counts once, on the last side that the server took', async () => {
  jest
    .spyOn(Api.Game, 'GetTeamSelectInfo')
    .mockResolvedValue({ info: { selectedTeamId: null, awayCount: 10, homeCount: 20 } });
  render(<GameTeamSelector game={game} />);
  await aMoment();

  // The presses build on each other. Repeating Otters leaves 11, a refused Herons changes nothing,
  // and the accepted one moves the user across: 11 to 10 and 20 to 21.
  for (const [team, success, counts] of [
    ['Otters', true, ['11', '20']],
    ['Otters', true, ['11', '20']],
    ['Herons', false, ['11', '20']],
    ['Herons', true, ['10', '21']],
  ] as const) {
    jest.spyOn(Api.Game, 'SelectTeam').mockResolvedValue({ success });
    fireEvent.click(button(team));
    await aMoment();
    expect(['Otters', 'Herons'].map((name) => button(name).lastChild?.textContent)).toEqual(counts);
  }
});
