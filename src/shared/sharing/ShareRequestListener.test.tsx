import { act, render } from '@testing-library/react';
import { ActivityEntities } from '@/constants/SharedConstants';
import { ProductStore } from '@/core/stores/ProductStore';
import { ScreenContext } from '@/ui/ScreenContext';
import { ShareRequestListener } from './ShareRequestListener';

test('of all open pages, only the one in view that shows the thing answers, and once', () => {
  const { Player, Team } = ActivityEntities;
  const shared: unknown[] = [];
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
