/*
 * Lays out trophy tiles in a scrolling, wrapping grid once their load allows it, or shows an empty
 * state. A cap limits the first drawing, and reaching the end lifts it.
 */
import { type ReactNode, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LoadState } from '@/core/screens/LoadState';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { PageEnd } from '@/ui/lists/PageEnd';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface TrophyGridProps {
  load: LoadState;
  tiles: ReactNode[];
  /** How many are drawn until their end comes near. */
  cap?: number;
}

/**
 * With the default of Infinity, slice keeps all tiles and no PageEnd is drawn.
 */
export function TrophyGrid({ load, tiles, cap = Infinity }: TrophyGridProps) {
  const { itemBackground } = useContext(ThemeContext);
  // Not set back while mounted, so tiles that arrive later are drawn whole.
  const [isCapped, setIsCapped] = useState(true);
  // With 100 tiles and a cap of 40, the first 40 are drawn, then all 100.
  return (
    <ScreenScrollView testID="trophies" style={itemBackground}>
      <Loaded load={load}>
        {() =>
          tiles.length === 0 ? (
            <EmptyState displayIcon="trophy" displayPhrase="No trophies yet" displayInstructions={null} />
          ) : (
            <View style={styles.tiles}>{isCapped ? tiles.slice(0, cap) : tiles}</View>
          )
        }
      </Loaded>
      {isCapped && tiles.length > cap && <PageEnd onReached={() => setIsCapped(false)} />}
    </ScreenScrollView>
  );
}

const styles = StyleSheet.create({
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 4,
    padding: StyleConstants.ScreenPadding,
    paddingBottom: 48,
  },
});
