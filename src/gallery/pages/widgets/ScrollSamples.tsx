/*
 * Puts a snapping horizontal strip inside a vertical list that can be pulled to refresh, and
 * prints the scroll events of both as the sample's caption. Both write to one list of words: a new
 * drag or a tile press starts it afresh, and later events add to it. A refresh is only pretended,
 * by a flag that a timer clears.
 */
import { range } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useEffect, useRef, useState } from 'react';
import { type ScrollViewInstance, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { Sample, Section } from '@/gallery/Sample';
import { RefreshControl, ScrollView } from '@/platform/scrolling/ScrollView';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/**
 * The distance from one tile's left edge to the next: a width of 112 plus the gap of 8. The
 * snapping, the tile width and `choose` all depend on it, so a change of gap must be matched in
 * the tile's width.
 */
const TileStep = 120;
const LoadMs = 1500;

/** A strip that snaps inside a list that refreshes, and what the two report. */
export const ScrollSamples = observer(function ScrollSamples() {
  const [heard, setHeard] = useState<string[]>([]);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const strip = useRef<ScrollViewInstance>(null);
  // Starts a timer only while refreshing. The cleanup also runs on unmount, so no state is set
  // afterwards, and `clearTimeout` accepts undefined when there was no timer.
  useEffect(() => {
    const timer = isRefreshing ? setTimeout(() => setIsRefreshing(false), LoadMs) : undefined;
    return () => clearTimeout(timer);
  }, [isRefreshing]);

  // Appends through the updater, because several events can arrive before the next render and each
  // must build on the one before.
  const hear = (what: string) => setHeard((before) => [...before, what]);
  const reportsOf = (name: string): ScrollViewProps => ({
    testID: name,
    // Replaces the list where the other handlers append, so the caption covers one gesture: "strip
    // dragged, let go, coasts, rests".
    onScrollBeginDrag: () => setHeard([`${name} dragged`]),
    onScrollEndDrag: () => hear('let go'),
    onMomentumScrollBegin: () => hear('coasts'),
    onMomentumScrollEnd: () => hear('rests'),
  });
  const refresh = () => {
    hear('refreshes');
    setIsRefreshing(true);
  };
  // Tile 3 scrolls to 360. Its left edge is at 368 because of the strip's padding, so it comes to
  // rest 8 from the side. The strip cannot scroll past its end, so the last tiles stop further
  // right.
  const choose = (index: number) => {
    setHeard([`tile ${index} pressed`]);
    strip.current?.scrollTo({ x: index * TileStep });
  };

  // An empty list joins to '', which is falsy, so the hint shows until something is heard.
  return (
    <Section title="Scrolling">
      <Sample label={heard.join(', ') || 'pull, drag, fling or press a tile'} isWide>
        <ScrollView
          {...reportsOf('list')}
          style={[styles.list, ThemeStore.Borders.Gray1]}
          refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        >
          <ScrollView
            {...reportsOf('strip')}
            ref={strip}
            horizontal
            snapToInterval={TileStep}
            decelerationRate="fast"
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.strip}
          >
            {range(16).map((index) => (
              <KivoTouchable
                key={index}
                hitSlop={null}
                style={[styles.tile, ThemeStore.Backgrounds.Gray0]}
                onPress={() => choose(index)}
              >
                <KivoText bold>Tile {index}</KivoText>
              </KivoTouchable>
            ))}
          </ScrollView>
          {range(30).map((index) => (
            <View key={index} style={StyleConstants.ItemPadding}>
              <KivoText>Row {index}</KivoText>
            </View>
          ))}
        </ScrollView>
      </Sample>
    </Section>
  );
});

const styles = StyleSheet.create({
  list: { height: 320, borderWidth: 1, borderRadius: 8 },
  strip: { padding: 8, gap: 8 },
  tile: { width: TileStep - 8, height: 80, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});
