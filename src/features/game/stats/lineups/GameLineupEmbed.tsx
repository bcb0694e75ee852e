/*
 * Shows a condensed lineup inside a single link that opens the lineup page of its game. The lineup
 * needs its width in numbers, so the embed measures itself first and draws the pitch afterwards.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NestedRoutingTypes } from '@/navigation/links/RoutingTypes';
import { Navigation } from '@/navigation/Navigation';
import type { RichContentProps } from '@/shared/richText/richContentSlots';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { SoccerLineupWidget } from './SoccerLineupWidget';

/** The lineups as the preview of a link to them, as wide as the text around. */
export function GameLineupEmbed({ gameLineupInfo, style }: RichContentProps['GameLineupEmbed']) {
  const { id: gameId, sport } = gameLineupInfo.game;
  // Stays 0 until the first layout, and nothing is drawn till then. The measured view lies inside
  // the padding of 8, so an embed 316 wide gives the pitch 300.
  const [viewWidth, setViewWidth] = useState(0);
  return (
    <KivoTouchable
      role="link"
      onPress={() => Navigation.Game.Push({ gameId, sport, nestedId: NestedRoutingTypes.GameLineup })}
      style={[styles.embed, style]}
    >
      <View onLayout={({ nativeEvent }) => setViewWidth(nativeEvent.layout.width)}>
        {viewWidth > 0 && (
          <SoccerLineupWidget {...gameLineupInfo} width={viewWidth} playItemDiameter={30} isCondensed />
        )}
      </View>
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({ embed: { padding: 8 } });
