import { useLayoutEffect, useState } from 'react';
import { ListDataProvider } from './ListDataProvider';
import { ListLayoutProvider } from './ListLayoutProvider';

/** For a `RecyclerListView` whose rows have a height by their type, and are drawn once for each id. */
export function useRowProviders<Row extends { type: string }>(
  rows: readonly Row[],
  heights: Record<Row['type'], number>,
) {
  const [providers] = useState(() => {
    const dataProvider = new ListDataProvider({ data: rows });
    const layoutProvider = new ListLayoutProvider<Row['type']>({
      getLayoutTypeForIndex: (index) => dataProvider.getDataForIndex(index).type,
      setLayoutForType: ({ type, dimension }) => {
        dimension.height = heights[type];
      },
    });
    return { dataProvider, layoutProvider };
  });
  useLayoutEffect(() => void providers.dataProvider.SetData(rows), [providers, rows]);
  return providers;
}
