import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { GameMomentumInfo } from '@/api/records/games';
import { NestedRoutingTypes } from '@/navigation/links/RoutingTypes';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { MomentumWidget } from './MomentumWidget';

interface MomentumEmbedProps {
  gameMomentumInfo: GameMomentumInfo;
  style?: StyleProp<ViewStyle>;
}

/** The momentum chart as the preview of a link to it, as wide as the text around. */
export function MomentumEmbed({ gameMomentumInfo: { game, momentumInfo }, style }: MomentumEmbedProps) {
  const [viewWidth, setViewWidth] = useState(0);
  const openGame = () =>
    Navigation.Game.Push({ gameId: game.id, sport: game.sport, nestedId: NestedRoutingTypes.Momentum });
  return (
    <KivoTouchable
      role="link"
      onPress={openGame}
      onLayout={({ nativeEvent }) => setViewWidth(nativeEvent.layout.width)}
      style={[styles.embed, style]}
    >
      {viewWidth > 0 && (
        <MomentumWidget
          game={game}
          momentumInfo={momentumInfo}
          viewWidth={viewWidth - 2 * StyleConstants.ScreenPadding}
          isCondensed
          showScoreDisplay
        />
      )}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  embed: { paddingVertical: 8, justifyContent: 'center' },
});
