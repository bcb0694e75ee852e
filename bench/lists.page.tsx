import { FlashList } from '@shopify/flash-list';
import { range } from 'es-toolkit';
import { memo, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import { RecyclerListView } from '@/ui/lists/RecyclerListView';
import { KivoText } from '@/ui/text/KivoText';
import { compare, type Draw, painted } from './support/compare';

const Frames = 200;
/** 2,400 points a second: a brisk fling. */
const Step = 40;
const GuessedHeights = { Header: 48, Play: 124, Notice: 48 };

type Row = { id: number; type: keyof typeof GuessedHeights };

const types = ['Header', 'Play', 'Play', 'Notice', 'Play'] as const;
const rows = range(5000).map((id): Row => ({ id, type: types[id % types.length] }));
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
const mounted = () => document.querySelectorAll('[data-testid=row]');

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

const isViewFilled = () => [...mounted()].some((row) => row.getBoundingClientRect().bottom >= innerHeight);

const scrollThrough = (list: (data: Row[]) => ReactNode) => async (draw: Draw) => {
  // Modules run when they are first used, which is not what is measured here.
  await draw(list(rows.slice(0, 5)));
  await painted();
  await draw(null);

  const start = performance.now();
  void draw(list(rows));
  do await painted();
  while (!isViewFilled());
  const firstRows = performance.now() - start;
  await new Promise((resolve) => setTimeout(resolve, 500));

  const view = document.querySelector('[data-testid=list]') as HTMLElement;
  let most = 0;
  for (let frame = 1; frame <= Frames; frame++) {
    await painted();
    console.timeStamp('frame');
    view.scrollTop = frame * Step;
    most = Math.max(most, mounted().length);
  }
  if (view.scrollTop < Frames * Step * 0.9) throw new Error('The list has not scrolled');
  return { 'ms to first rows': firstRows, rows: most };
};

compare({
  title: `Scrolling ${rows.length} rows of three types`,
  rounds: 5,
  tracesFrames: true,
  ways: {
    'FlashList 2': scrollThrough((data) => (
      <FlashList
        testID="list"
        data={data}
        renderItem={renderItem}
        keyExtractor={keyOf}
        getItemType={typeOf}
      />
    )),
    // Tuned as its guide says: by default it would hold 21 screens. It hears of every frame, as on a phone.
    FlatList: scrollThrough((data) => (
      <FlatList
        testID="list"
        data={data}
        renderItem={renderItem}
        keyExtractor={keyOf}
        windowSize={2}
        scrollEventThrottle={16}
      />
    )),
    'RecyclerListView, every row afresh': scrollThrough((data) => ours(data, false)),
    'RecyclerListView, stateless rows': scrollThrough((data) => ours(data, true)),
  },
});

const styles = StyleSheet.create({
  header: { height: 48, justifyContent: 'center', paddingHorizontal: 16 },
  padded: { padding: 12, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  portrait: { width: 40, height: 40, borderRadius: 20, backgroundColor: 'gray' },
});
