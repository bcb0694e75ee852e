/** @jest-environment node */

import { DalStore } from '@/api/DalStore';
import { CollectingDal } from './CollectingDal';

// Stubs fetch, asks for listings through a real DalStore and reads the query off the requested
// URL. The whole query is compared, so the empty customType and the arguments left out must be
// absent, not sent blank.
test('a listings filter sends what is set, a lowest rating of 0 included', async () => {
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{}'));
  const api = new CollectingDal(new DalStore({ url: 'http://server' }));
  await api.GetCardMarketplaceListings({
    sport: 'NBA',
    filter: { customType: '', entityType: 'Player', entityId: 7, ratingBounds: [0, 50] },
  });
  expect(Object.fromEntries(new URL(String(fetchMock.mock.lastCall?.[0])).searchParams)).toEqual({
    sport: 'NBA',
    filterEntityType: 'Player',
    filterEntityId: '7',
    filterRatingMin: '0',
    filterRatingMax: '50',
  });
});
