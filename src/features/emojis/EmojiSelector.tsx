/*
 * Draws a flat array of headers, emoji lines and empty notes as one recycled list, with the
 * category bar below it. The providers are made once and live as long as the component; later
 * `rows` are pushed into them. The list's handle goes to the bar, which reads the scroll position
 * from it and scrolls it. Until the store has its catalogue, a spinner or a retry stands in place
 * of both.
 */
import { observer } from 'mobx-react';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { WindowStore } from '@/core/stores/WindowStore';
import { EmojiStore } from '@/models/fans/EmojiStore';
import type { EmojiGridRow } from '@/models/fans/EmojiTools';
import type { ChosenEmoji } from '@/shared/emojis/EmojiSelectorButton';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { Spinner } from '@/ui/feedback/Spinner';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import type { ListHandle } from '@/ui/lists/listProps';
import { RecyclerListView } from '@/ui/lists/RecyclerListView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { EmojiCategoryBar } from './EmojiCategoryBar';
import { EmojiSelectorCategoryHeader, HeaderHeight } from './EmojiSelectorCategoryHeader';
import { EmojiSelectorRow } from './EmojiSelectorRow';

interface EmojiSelectorProps {
  rows: readonly EmojiGridRow[];
  onChooseEmoji: (chosen: ChosenEmoji) => void;
  /** The favourites editor has closed. */
  onFavoritesChange?: () => void;
}

type RowType = EmojiGridRow['type'];

/**
 * The layout provider hands these to the list, so they must fit what `renderRow` draws. A line of
 * emojis is 32 high, which leaves 4 between lines.
 */
const heights: Record<RowType, number> = { Category: HeaderHeight, Empty: 28, Row: 36 };
const statelessTypes = { Row: true };

/** One emoji may open a line in several categories. */
function keyOf(row: EmojiGridRow) {
  // A line `x` in categories `A` and `B` gets the keys `x_A` and `x_B`.
  if (row.type === 'Row') return `${row.id}_${row.category ?? 'default'}`;
  // An `Empty` row has its type as key, so `rows` may hold just one of them.
  return row.type === 'Category' ? row.id : row.type;
}

function createProviders(data: readonly EmojiGridRow[]) {
  // `keyExtractor` reads the constant that is being assigned here, so it can run only after the
  // constructor has returned. The written type spares TypeScript a circular inference.
  const dataProvider: ListDataProvider<EmojiGridRow> = new ListDataProvider({
    data,
    keyExtractor: (index) => keyOf(dataProvider.getDataForIndex(index)),
    // Compared by identity: a changed row must be a new object, or it counts as the same.
    rowHasChanged: (old, next) => old !== next,
  });
  const layoutProvider = new ListLayoutProvider<RowType>({
    getLayoutTypeForIndex: (index) => dataProvider.getDataForIndex(index).type,
    setLayoutForType: ({ type, dimension }) => {
      dimension.height = heights[type];
    },
  });
  return { dataProvider, layoutProvider };
}

/** The grid of emojis, with the bar of its categories. */
export const EmojiSelector = observer(function EmojiSelector(props: EmojiSelectorProps) {
  const { rows, onChooseEmoji, onFavoritesChange } = props;
  // State and not a ref, since the bar needs another render to receive the handle after mounting.
  const [list, setList] = useState<ListHandle | null>(null);
  const [providers] = useState(() => createProviders(rows));
  // Runs before the paint, so new rows do not first show the old data. `void` keeps the result of
  // `SetData` from being taken for a cleanup.
  useLayoutEffect(() => void providers.dataProvider.SetData(rows), [providers, rows]);
  const frame = AppConfig.IsWeb ? styles.fill : { height: Math.floor(WindowStore.Height / 2), flexShrink: 1 };

  const renderRow = (_type: RowType, row: EmojiGridRow) => {
    if (row.type === 'Row') return <EmojiSelectorRow emojis={row.emojis} onEmojiPress={onChooseEmoji} />;
    if (row.type === 'Category')
      return <EmojiSelectorCategoryHeader {...row} onFavoritesChange={onFavoritesChange} />;
    return (
      <KivoText color="secondary" style={styles.none}>
        None
      </KivoText>
    );
  };

  // Hooks belong above this return: their number must not change when the catalogue arrives.
  if (!EmojiStore.catalogue) {
    return (
      <View style={[frame, styles.waiting]}>
        {EmojiStore.hasCatalogueFailed ? (
          <LoadFailed load={{ Retry: EmojiStore.LoadCatalogue }} />
        ) : (
          <Spinner />
        )}
      </View>
    );
  }

  return (
    <View style={frame}>
      <View style={styles.fill}>
        <RecyclerListView
          {...providers}
          ref={setList}
          testID="emoji-grid"
          rowRenderer={renderRow}
          statelessTypes={statelessTypes}
          itemBorder={null}
          footer={null}
        />
      </View>
      <EmojiCategoryBar rows={rows} list={list} />
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  waiting: { justifyContent: 'center' },
  none: { paddingHorizontal: StyleConstants.ScreenPadding / 2 },
});
