import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GameKey } from '@/api/records/games';
import { SportTypes } from '@/constants/SharedConstants';
import { SportTransform } from '@/constants/sports/SportGameTables';
import { GameBaseballContextItem } from './GameBaseballContextItem';

/** How a live game stands, at the top of its feed. Only baseball has such a row. */
export function GameContextItem({ gameId, sport, style }: GameKey & { style?: StyleProp<ViewStyle> }) {
  if (SportTransform[sport] !== SportTypes.Baseball) return null;
  return (
    <View style={[styles.clipped, style]}>
      <GameBaseballContextItem gameId={gameId} sport={sport} />
    </View>
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
