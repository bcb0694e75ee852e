import { FlashList } from '@shopify/flash-list';
import { range } from 'es-toolkit';
import { memo, type ReactNode } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import { RecyclerListView } from '@/ui/lists/RecyclerListView';
import { KivoText } from '@/ui/text/KivoText';
import { afterPainting, type Draw } from './support/compare';

const GuessedHeights = { Header: 48, Play: 124, Notice: 48 };

type Row = { id: number; type: keyof typeof GuessedHeights };

const types = ['Header', 'Play', 'Play', 'Notice', 'Play'] as const;
export const rows = range(5000).map((id): Row => ({ id, type: types[id % types.length] }));
const onPress = () => {};

/** Plays and notices are as high as their text, which every list has to find out. */
const RowView = memo(function RowView({ id, type }: Row) {
  const text = `Row ${id}. ${'A long three from the corner. '.repeat(1 + (id % 3))}`;
  if (type !== 'Play') {
    return (
      <View testID="row" style={type === 'Header' ? styles.header : styles.padded}>
        <KivoText numberOfLines={type === 'Header' ? 1 : null}>{text}</KivoText>
      </View>
    );
  }
  return (
    <KivoTouchable testID="row" onPress={onPress} hitSlop={null} style={styles.padded}>
      <View style={styles.line}>
        <View style={styles.portrait} />
        <KivoText bold>Player {id % 30}</KivoText>
      </View>
      <KivoText numberOfLines={null}>{text}</KivoText>
      <View style={styles.line}>
        {range(3).map((count) => (
          <KivoText key={count} type="label" color="secondary">
            {id + count}
          </KivoText>
        ))}
      </View>
    </KivoTouchable>
  );
});

const renderItem = ({ item }: { item: Row }) => <RowView {...item} />;
const keyOf = ({ id }: Row) => String(id);
const typeOf = ({ type }: Row) => type;
export const mounted = () => document.querySelectorAll('[data-testid=row]');

function ours(data: Row[], isStateless: boolean) {
  const layoutProvider = new ListLayoutProvider({
    getLayoutTypeForIndex: (index) => data[index].type,
    setLayoutForType: ({ type, dimension }) => {
      dimension.height = GuessedHeights[type];
    },
  });
  return (
    <RecyclerListView
      testID="list"
      dataProvider={new ListDataProvider({ data })}
      layoutProvider={layoutProvider}
      rowRenderer={(_, row) => <RowView {...row} />}
      itemBorder={null}
      nonDeterministicTypes={{ Play: true, Notice: true }}
      statelessTypes={{ Header: isStateless, Play: isStateless, Notice: isStateless }}
    />
  );
}

export type List = (data: Row[]) => ReactNode;

export const rivalLists: Record<string, List> = {
  'FlashList 2': (data) => (
    <FlashList testID="list" data={data} renderItem={renderItem} keyExtractor={keyOf} getItemType={typeOf} />
  ),
  // Tuned as its guide says: by default it would hold 21 screens. It hears of every frame, as on a phone.
  FlatList: (data) => (
    <FlatList
      testID="list"
      data={data}
      renderItem={renderItem}
      keyExtractor={keyOf}
      windowSize={2}
      scrollEventThrottle={1}
    />
  ),
  'RecyclerListView, every row afresh': (data) => ours(data, false),
  'RecyclerListView, stateless rows': (data) => ours(data, true),
};

/** The floor under the first rows: just the ten that fill the view, in no list at all. */
export const noList: List = (data) => (
  <ScrollView>
    {data.slice(0, 10).map((row) => (
      <RowView key={row.id} {...row} />
    ))}
  </ScrollView>
);

const isViewFilled = () => [...mounted()].some((row) => row.getBoundingClientRect().bottom >= innerHeight);

/** Ends when the view has been painted full of rows. */
export async function open(list: List, draw: Draw) {
  void draw(list(rows));
  // Asked just before each painting: later, rows would count that are not on the screen yet.
  do await new Promise(requestAnimationFrame);
  while (!isViewFilled());
  await afterPainting();
}

const styles = StyleSheet.create({
  header: { height: 48, justifyContent: 'center', paddingHorizontal: 16 },
  padded: { padding: 12, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  portrait: { width: 40, height: 40, borderRadius: 20, backgroundColor: 'gray' },
});
