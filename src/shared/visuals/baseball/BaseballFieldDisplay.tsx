/*
 * Draws third, second and first base from left to right as a diamond, with a picture of the player
 * on each occupied one. A press on an occupied base opens the runner, through a function that is
 * also exported for use elsewhere. The runners come in by base number, and the component keeps no
 * state.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BaseRunner, BaseRunners } from '@/api/records/playDetails';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { StyleCache } from '@/ui/theme/StyleCache';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface BaseballFieldDisplayProps {
  playerMap?: BaseRunners | null;
  /** Of one base. */
  size?: number;
  isCompressed?: boolean;
  /** Over the drawing of a stadium, which has its own bases. */
  hideBaseBackground?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** From left to right. */
const bases = [
  { number: 3, name: 'Third base' },
  { number: 2, name: 'Second base' },
  { number: 1, name: 'First base' },
];

/** Opens the player's line in this game, or without one the player's page. */
export function openRunner({ player: { id: playerId, sport }, playerBoxScoreId }: BaseRunner) {
  // A missing id and an id of 0 both lead to the player's page.
  return playerBoxScoreId
    ? Navigation.PlayerBoxScore.Push({ playerBoxScoreId, sport })
    : Navigation.Player.Push({ playerId, sport });
}

/** The three bases, and who stands on them. */
export function BaseballFieldDisplay(props: BaseballFieldDisplayProps) {
  const { playerMap, size = 40, isCompressed, hideBaseBackground, style } = props;
  const { primary77Background, gray1Background } = useContext(ThemeContext);
  // Leaves 2 on each side between a base's square and its cell.
  const inner = size - 4;

  const renderBase = ({ number, name }: (typeof bases)[number]) => {
    // Undefined for an empty base, which then is disabled but still drawn and labelled, as in
    // "First base: empty".
    const runner = playerMap?.[number];
    // Opposite margins set second base above the other two. At size 40 the margin is 36;
    // compressed, first and third get 32 and so move closer to it.
    const offset = number === 2 ? { marginBottom: inner } : { marginTop: isCompressed ? size - 8 : inner };
    // False where the background is hidden, which a style array ignores. The square is then
    // transparent, and the cell keeps its size.
    const fill = !hideBaseBackground && (runner ? primary77Background : gray1Background);
    return (
      <KivoTouchable
        key={number}
        role="link"
        aria-label={`${name}: ${runner ? (runner.player.displayName ?? 'occupied') : 'empty'}`}
        hitSlop={null}
        disabled={!runner}
        onPress={() => runner && openRunner(runner)}
        style={[styles.cell, StyleCache.Get({ size }), offset]}
      >
        <View style={[styles.base, StyleCache.Get({ size: inner }), fill]} />
        {runner && <PlayerImage player={runner.player} size={inner} hideBackground />}
      </KivoTouchable>
    );
  };
  return <View style={[styles.diamond, style]}>{bases.map(renderBase)}</View>;
}

/**
 * The square is out of the flow and comes before the picture, so the picture lies centred on top
 * of it, and only the square is turned.
 */
const styles = StyleSheet.create({
  diamond: { ...StyleConstants.Row, height: 100 },
  cell: { alignItems: 'center', justifyContent: 'center' },
  base: { position: 'absolute', transform: [{ rotate: '45deg' }] },
});
