import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LoadState } from '@/core/screens/LoadState';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface TrophyGridProps {
  load: LoadState;
  tiles: ReactNode[];
  /** How many are drawn until it is first scrolled. */
  cap?: number;
}

const { HeaderHeight, ScreenPadding } = StyleConstants;

export function TrophyGrid({ load, tiles, cap = Infinity }: TrophyGridProps) {
  const [hasScrolled, setHasScrolled] = useState(false);
  const [height, setHeight] = useState(0);
  const isCapped = !hasScrolled && tiles.length > cap;
  return (
    <ScrollView
      testID="trophies"
      scrollEventThrottle={200}
      onScroll={() => setHasScrolled(true)}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      // However tall the window, there must be something to scroll while tiles are held back.
      contentContainerStyle={isCapped && { minHeight: height + HeaderHeight }}
    >
      <Loaded load={load}>
        {() =>
          tiles.length === 0 ? (
            <EmptyState displayIcon="trophy" displayPhrase="No trophies yet" displayInstructions={null} />
          ) : (
            <View style={styles.tiles}>{isCapped ? tiles.slice(0, cap) : tiles}</View>
          )
        }
      </Loaded>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 4,
    padding: ScreenPadding,
    paddingBottom: 48,
  },
});
