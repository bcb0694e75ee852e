/*
 * Lays out a card in a single row: player image, name with prestige, then value, rarity and
 * serial. The fields are optional and each missing one drops its own piece, so the same row serves
 * sparse records. With an onPress the content is wrapped in a touchable, without one in a plain
 * view of the same style.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayerRecord } from '@/api/records/stats';
import { KivoValue } from '@/shared/stats/KivoValue';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface MinimalPlayerCardProps {
  player?: PlayerRecord | null;
  value?: number | null;
  rarityLabel?: string | null;
  serialDisplay?: string | null;
  prestige?: number | null;
  /**
   * Falls back to 40 when left out, and for 0 as well.
   */
  imageSize?: number;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** A card as one row: whose it is, and its value, rarity and serial. */
export function MinimalPlayerCard(props: MinimalPlayerCardProps) {
  const { player, value, rarityLabel, serialDisplay, imageSize, onPress, style } = props;
  // Null and undefined become 0, which stands for no prestige in the checks below.
  const prestige = props.prestige ?? 0;
  // Prestige 1 shows just the crown, 3 shows "3" and the crown, 0 shows neither. The checks
  // compare instead of using the number itself, since a bare 0 would be rendered as text outside a
  // text component, which React Native rejects. With prestige but no name the line reads "Player".
  // A value of 0 is still drawn, because only null and undefined are left out.
  const content = (
    <>
      {player && (
        <PlayerImage
          player={player}
          defaultBackgroundColor={player.backgroundColor}
          size={imageSize || 40}
          circle
        />
      )}
      <View style={styles.lines}>
        {player?.displayName || prestige ? (
          <View style={styles.nameLine}>
            <KivoText type="comment" bold style={styles.name}>
              {player?.displayName || 'Player'}
            </KivoText>
            {prestige > 1 && <KivoText bold>{prestige}</KivoText>}
            {prestige !== 0 && <Icon name="crown" size={12} />}
          </View>
        ) : null}
        <View style={styles.row}>
          {value != null && <KivoValue value={value} type="timestamp" />}
          {rarityLabel ? (
            <KivoText type="timestamp" color="secondary" bold>
              {rarityLabel}
            </KivoText>
          ) : null}
          {serialDisplay ? (
            <KivoText type="timestamp" color="secondary">
              {serialDisplay}
            </KivoText>
          ) : null}
        </View>
      </View>
    </>
  );
  return onPress ? (
    <KivoTouchable onPress={onPress} hitSlop={null} style={[styles.row, style]}>
      {content}
    </KivoTouchable>
  ) : (
    <View style={[styles.row, style]}>{content}</View>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, gap: 8 },
  lines: { flex: 1, gap: 2 },
  nameLine: { ...StyleConstants.Row, gap: 4 },
  name: { flexShrink: 1 },
});
