/*
 * Runs the paged achievement list against requests that the test answers by hand, in an order of
 * its choosing, and compares both the tiles on screen and the arguments of each request. A table
 * of cases checks the dot opacities without rendering.
 */
import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Api } from '@/api/Api';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { showEnd } from '@/ui/lists/testing';
import { dotOpacitiesOf } from './CollectionAchievement';
import { EntityCollectionAchievements } from './EntityCollectionAchievements';

const getPage = jest.spyOn(Api.Collecting, 'GetCollectionAchievements');
const tile = (id: string, isExample = false) => ({
  id,
  entityLabel: `Tile ${id}`,
  isExample,
  level: 0,
  maxLevel: 3,
});
const tiles = () => screen.queryAllByText(/^Tile /).map(({ textContent }) => textContent?.slice(5));

it('pages by its unlocked tiles, also past a page of examples, keeps the examples for the end, and drops a page that a refresh overtook', async () => {
  // Holds one resolver per request in the order sent, so answer(2, ...) can settle the third
  // request before the second.
  const replies: ((page: object) => void)[] = [];
  getPage.mockImplementation(() => new Promise((resolve) => replies.push(resolve as never)));
  const answer = (request: number, page: object) => act(async () => replies[request](page));
  const ref = createRef<EntityCollectionAchievements>();
  render(
    <ScreenScrollView testID="page">
      <EntityCollectionAchievements
        ref={ref}
        userId="u"
        sport={SportTypes.NBA}
        season={2025}
        entityType={ActivityEntities.Play}
      />
    </ScreenScrollView>,
  );
  const info = { viewOptions: [{ id: 'level', label: 'Level' }], instructions: 'Collect' };
  await answer(0, { achievements: [tile('a'), tile('x', true)], hasMore: true, info });
  // Tile x is an example and waits, like the instructions, for the last page.
  expect([tiles(), screen.queryByText('Collect')]).toEqual([['a'], null]);

  showEnd(screen.getByTestId('page'));
  act(() => ref.current?.onRefresh());
  // The refresh, request 2, is answered before the older request 1, whose tile 'late' must then be
  // dropped.
  await answer(2, { achievements: [tile('b')], hasMore: true });
  await answer(1, { achievements: [tile('late')] });
  showEnd(screen.getByTestId('page'));
  await answer(3, { achievements: [tile('x', true)], hasMore: true });
  showEnd(screen.getByTestId('page'));
  // Without hasMore this is the last page. Its repeated b shows once, and its example y replaces
  // x.
  await answer(4, { achievements: [tile('b'), tile('c'), tile('y', true)] });

  expect(tiles()).toEqual(['b', 'c', 'y']);
  screen.getByText('Yet to unlock');
  screen.getByText('Collect');
  // Offsets count unlocked tiles only: a beside x gives 1, the refresh starts at 0, and the page
  // holding just x leaves it at 1. The view is unset until the first answer names one.
  expect(
    getPage.mock.calls.map(([{ view, offset, collectingCategoryId }]) => [
      view,
      offset,
      collectingCategoryId,
    ]),
  ).toEqual([
    [undefined, 0, null],
    ['level', 1, null],
    ['level', 0, null],
    ['level', 1, null],
    ['level', 1, null],
  ]);
});

it.each([
  [3, 3, [0.5, 0.67, 0.84]],
  [2, 4, [0.5, 0.63]],
  [0, 0, []],
])('level %i of %i has the dots %j', (level, maxLevel, opacities) => {
  expect(dotOpacitiesOf({ level, maxLevel })).toEqual(opacities);
});
