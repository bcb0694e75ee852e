/*
 * Shows one player of the filter as a chip with his picture, name and score, which opens his round
 * when pressed and has a button of its own to remove him.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TrackedGolfer } from '@/api/records/golf';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface FilterChipProps {
  /**
   * May be absent: the chip then shows the score without a name, and its button is labelled
   * "Remove player", so the choice can still be undone.
   */
  player?: TrackedGolfer;
  /**
   * Text that is ready to show; it is not formatted here.
   */
  score: string;
  /**
   * Without it the border takes the theme's secondary text colour.
   */
  color?: string;
  onRemove: () => void;
}

/** A chosen player, in the colour of his path. It opens his round. */
export function FilterChip({ player, score, color, onRemove }: FilterChipProps) {
  const { itemBackground, secondaryTextColor } = useContext(ThemeContext);
  // Without this id a press on the chip does nothing.
  const playerBoxScoreId = player?.playerBoxScoreId;
  // The two touchables lie side by side and not one in the other, so removing a player does not
  // open his round as well.
  return (
    <View style={[styles.chip, itemBackground, { borderColor: color ?? secondaryTextColor }]}>
      <KivoTouchable
        hitSlop={null}
        style={StyleConstants.Row}
        onPress={() => playerBoxScoreId && Navigation.PlayerBoxScore.Push({ playerBoxScoreId })}
      >
        <PlayerImage player={player} size={20} />
        <KivoText type="label" bold style={styles.name}>
          {player?.lastName}
        </KivoText>
        <KivoText type="label" color="primary" bold>
          {score}
        </KivoText>
      </KivoTouchable>
      <TouchableIcon
        name="close"
        aria-label={`Remove ${player?.lastName ?? 'player'}`}
        size={10}
        fill={secondaryTextColor}
        onPress={onRemove}
      />
    </View>
  );
}

/**
 * The border has its width here, but its colour is set in the render, as it differs from player to
 * player.
 */
const styles = StyleSheet.create({
  chip: { ...StyleConstants.Row, gap: 6, padding: 4, paddingRight: 8, borderWidth: 1, borderRadius: 20 },
  name: { marginLeft: 6, marginRight: 4 },
});
