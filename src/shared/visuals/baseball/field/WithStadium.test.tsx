/*
 * Follows one stadium through three views: without a key the outline shows, with a new key nothing
 * shows until the fetch ends, and a later view with that key has the drawing on its first render.
 * The last two share `StadiumStore`, which is why one fetch is enough.
 */
import { render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { SportTypes } from '@/constants/SharedConstants';
import { WithStadium } from './WithStadium';

const field = (stadiumCacheKey?: string) => (
  <WithStadium stadiumCacheKey={stadiumCacheKey} gameId={1} sport={SportTypes.MLB}>
    {(svgData) => svgData ?? 'outline'}
  </WithStadium>
);

test('a stadium is fetched once, and the outline never stands in for it', async () => {
  const fetch = jest.spyOn(Api.Game, 'GetStadiumSvg').mockResolvedValue({ svgData: 'drawing' });
  expect(render(field()).container.textContent).toBe('outline');
  expect(render(field('park')).container.textContent).toBe('');
  await screen.findByText('drawing');
  expect(render(field('park')).container.textContent).toBe('drawing');
  await screen.findAllByText('drawing');
  expect(fetch).toHaveBeenCalledTimes(1);
});
