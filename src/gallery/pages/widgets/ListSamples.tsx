/*
 * Exercises the list components: one list whose order the user changes, and two recycled lists
 * over the same thousand numbers. The recycled lists share a layout provider and a row renderer
 * and differ in how many tiles make up a line. Their data is built once when the module loads,
 * while the order of the draggable list lives in component state.
 */
import { chunk, range } from 'es-toolkit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { longText } from '@/gallery/sampleData';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import { RecyclerListView } from '@/ui/lists/RecyclerListView';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/**
 * Cuts 0 to 999 into lines of `length` tiles and uses the first tile as the id, which is unique
 * because no number repeats. With 5, the second line is { id: 5, tiles: [5, 6, 7, 8, 9] } and
 * there are 200 lines; with 1 there are 1000.
 */
const linesOf = (length: number) =>
  new ListDataProvider({ data: chunk(range(1000), length).map((tiles) => ({ id: tiles[0], tiles })) });

/**
 * Kept outside the component so that the providers stay the same objects when a reorder renders
 * the page again.
 */
const strip = linesOf(1);
const grid = linesOf(5);
/**
 * Every index has the one type, 'Line', the same key that `statelessTypes` names for the grid. The
 * size is written into the `dimension` object passed in, and its height of 48 matches the height
 * of the strip.
 */
const layoutProvider = new ListLayoutProvider({
  getLayoutTypeForIndex: () => 'Line',
  setLayoutForType: ({ dimension }) => Object.assign(dimension, { width: 72, height: 48 }),
});

/**
 * Draws from its arguments and the theme alone and keeps no state, so a view can be given another
 * line's tiles without carrying anything over.
 */
const renderLine = (_: string, { tiles }: { tiles: number[] }) => (
  <View style={styles.line}>
    {tiles.map((tile) => (
      <View key={tile} style={[styles.tile, ThemeStore.Backgrounds.Gray0]}>
        <KivoText>{tile}</KivoText>
      </View>
    ))}
  </View>
);

export function ListSamples() {
  // Each label doubles as the item's id, so the labels must stay distinct. `items` is mapped from
  // this array on each render, which keeps both in the same order after a drop.
  const [sports, setSports] = useState([
    'Basketball',
    'Football',
    'Hockey',
    'Baseball',
    'Soccer',
    'Golf',
    longText,
  ]);
  return (
    <Samples>
      <Section title="Lists">
        <Sample label="to put in order" isWide>
          <DraggableList
            isConfigurable
            showHeader={false}
            entities={sports}
            items={sports.map((label) => ({ type: 'GeneralListItem', id: label, label }))}
            onUpdateEntities={({ newEntities }) => setSports(newEntities)}
            style={styles.draggable}
          />
        </Sample>
        <Sample label="1,000 side by side, from the 500th" isWide>
          <RecyclerListView
            testID="strip"
            isHorizontal
            initialRenderIndex={500}
            dataProvider={strip}
            layoutProvider={layoutProvider}
            rowRenderer={renderLine}
            style={styles.strip}
          />
        </Sample>
        <Sample label="a grid of 1,000, whose lines hand their views on" isWide>
          <RecyclerListView
            dataProvider={grid}
            layoutProvider={layoutProvider}
            rowRenderer={renderLine}
            statelessTypes={{ Line: true }}
            itemBorder={null}
            style={styles.grid}
          />
        </Sample>
      </Section>
    </Samples>
  );
}

const styles = StyleSheet.create({
  draggable: { flexGrow: 0, flexBasis: 300 },
  strip: { height: 48 },
  grid: { height: 170 },
  line: { flex: 1, flexDirection: 'row' },
  tile: { flex: 1, margin: 2, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});
