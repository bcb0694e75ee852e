import type { Page } from '@playwright/test';
import type { Backend } from '../../backend/startBackend';

/** The tile of a game on Home, by its home team: what it says of the game's state changes as it is played. */
export function gameOnHome(page: Page, { world }: Backend, { gameId }: { gameId: number }) {
  const { homeTeam } = world.schedule.numbered(gameId).game;
  return page
    .getByTestId('home')
    .getByText(homeTeam.shortName ?? '', { exact: true })
    .first();
}
