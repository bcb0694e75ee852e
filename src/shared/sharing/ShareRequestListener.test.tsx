/*
 * Checks which listener answers a share request and when, with the real `ProductStore` and a
 * made-up `ScreenContext` around each page. Requests are set inside `act`, so the listeners'
 * effects have run by the time of the expectations.
 */
import { act, cleanup, render } from '@testing-library/react';
import { ActivityEntities } from '@/constants/SharedConstants';
import { ProductStore } from '@/core/stores/ProductStore';
import { ScreenContext } from '@/ui/ScreenContext';
import { ShareRequestListener } from './ShareRequestListener';

test('of all open pages, only the one in view that shows the thing answers, and once', () => {
  const { Player, Team } = ActivityEntities;
  const shared: unknown[] = [];
  // The first three each fail one condition: out of view, another id, another type. The last two
  // both fit, and 'meant' wins because it was rendered first: its effect clears the request before
  // the other one looks. Its id is a string, which has to match as well.
  const pages = [
    { name: 'covered', entityType: Player, entityId: 7, isInView: false },
    { name: 'another player', entityType: Player, entityId: 8, isInView: true },
    { name: 'a team', entityType: Team, entityId: 7, isInView: true },
    { name: 'meant', entityType: Player, entityId: '7', isInView: true },
    { name: 'beside it', entityType: Player, entityId: 7, isInView: true },
  ];
  for (const { name, isInView, ...entity } of pages) {
    render(
      <ScreenContext
        value={{ isFocused: { get: () => isInView }, isTopLevel: true, containerWidthStyle: {} }}
      >
        <ShareRequestListener {...entity} onShare={({ season }) => shared.push([name, season])} />
      </ScreenContext>,
    );
  }
  act(() => void ProductStore.SetShareEntityInfo({ entityType: Player, entityId: '7', season: 2024 }));
  expect(shared).toEqual([['meant', 2024]]);
  expect(ProductStore.shareEntityInfo).toBeNull();
});

// The null stands for a page that is unmounted. A failed load still shares once, while leaving the
// page shares nothing.
test.each([
  ['its page has loaded', { HasLoaded: true }, 1],
  ['its page could not load', { HasFailed: true }, 1],
  ['its page is left', null, 0],
])('a request made during the load waits until %s', (_, change, shares) => {
  const onShare = jest.fn();
  const draw = (changes: object) => {
    const load = { HasLoaded: false, HasFailed: false, Retry() {}, ...changes };
    const news = { entityType: ActivityEntities.News, entityId: 7, load, onShare };
    const isFocused = { get: () => true };
    return (
      <ScreenContext value={{ isFocused, isTopLevel: true, containerWidthStyle: {} }}>
        <ShareRequestListener {...news} />
      </ScreenContext>
    );
  };
  const { rerender } = render(draw({}));
  act(() => void ProductStore.SetShareEntityInfo({ entityType: ActivityEntities.News, entityId: 7 }));
  // The load has neither finished nor failed, so the request stays in the store.
  expect(onShare).not.toHaveBeenCalled();
  if (change) rerender(draw(change));
  else cleanup();
  // The store is empty in all three cases, whether the request was answered or dropped, so no page
  // opened later can pick it up.
  expect([onShare.mock.calls.length, ProductStore.shareEntityInfo]).toEqual([shares, null]);
});
