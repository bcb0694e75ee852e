/*
 * Lists where a game is broadcast, each entry with its label beneath, followed by the attribution
 * images in the same wrapping row.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GameStatsMetadata } from '@/api/records/games';
import { sideBySide } from '@/features/game/stats/gameWidgets';
import { GameStatWidget } from '@/shared/stats/GameStatWidget';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';

interface GameBroadcastInfoWidgetProps {
  metadata: GameStatsMetadata | null;
  header?: string;
  style?: StyleProp<ViewStyle>;
}

export function GameBroadcastInfoWidget({ metadata, header = 'Watch', style }: GameBroadcastInfoWidgetProps) {
  // Covers missing metadata as well as a missing or empty list. Attributions alone don't bring the
  // widget up.
  if (!metadata?.broadcasts?.length) return null;
  // The key joins both texts, so the same `details` may appear under two labels; only an identical
  // pair would clash.
  return (
    <GameStatWidget header={header} style={style}>
      <View style={styles.row}>
        {metadata.broadcasts.map(({ details, label }) => (
          <View key={`${details}_${label}`}>
            <KivoText>{details}</KivoText>
            <KivoText type="fine" color="secondary" uppercase>
              {label}
            </KivoText>
          </View>
        ))}
        {metadata.attributions?.map((source) => (
          <KivoImage key={source} source={source} width={43} height={36} />
        ))}
      </View>
    </GameStatWidget>
  );
}

/**
 * Wrapping moves entries that don't fit onto a further line.
 */
const styles = StyleSheet.create({
  row: { ...sideBySide, flexWrap: 'wrap' },
});
