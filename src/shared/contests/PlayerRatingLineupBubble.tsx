/*
 * Draws a slot as a circle with a name below it: a player's image with badges, or an icon and the
 * word "Empty". The parent sets the width, from which the circle follows, and the font sizes
 * depend on platform, width and density. While drafting, the multiplier is worked out here and
 * results are hidden; otherwise both come from the player.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LineupPlayer } from '@/api/records/contests';
import { AppConfig } from '@/core/AppConfig';
import { KivoValue } from '@/shared/stats/KivoValue';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface PlayerRatingLineupBubbleProps {
  /** None in an empty slot. */
  player?: LineupPlayer;
  width: number;
  isCondensed?: boolean;
  isConfigurable?: boolean;
  /**
   * Can be true for an empty slot, when neither a player nor a selection is given, so the name's
   * colour checks the player too.
   */
  isSelected?: boolean;
  defaultMultiplier?: number;
  onPress?: (player: LineupPlayer) => unknown;
  onLongPress?: (player: LineupPlayer) => void;
}

/** From here on, larger figures leave the face free. */
const LeastRoomyWidth = 100;

/**
 * Outside drafting the player brings the finished text. While drafting, a default of 1.5 and a
 * bonus of 0.5 give "2.0x", and an empty slot shows its default alone. A default of 0 or none
 * yields undefined, and so no badge, whatever the bonus.
 */
function multiplierOf({ player, isConfigurable, defaultMultiplier }: PlayerRatingLineupBubbleProps) {
  if (!isConfigurable) return player?.multiplierDisplay;
  return defaultMultiplier
    ? `${(defaultMultiplier + (player?.multiplierBonus ?? 0)).toFixed(1)}x`
    : undefined;
}

/** One slot of a lineup. */
export function PlayerRatingLineupBubble(props: PlayerRatingLineupBubbleProps) {
  const { player, width, isCondensed, isConfigurable, isSelected, onPress, onLongPress } = props;
  const theme = useContext(ThemeContext);
  // Leaves 4 free on either side of the circle: a width of 71 gives a diameter of 63.
  const size = width - 8;
  const circle = { width: size, height: size, borderRadius: size / 2 };
  // The empty object keeps the destructuring from throwing on an undefined player. While drafting
  // all three stay undefined, which hides the value, the ring and the line under the name.
  const { value, isExact, primaryDisplay } = (!isConfigurable && player) || {};
  const color = isExact ? 'green' : undefined;
  // Width counts on web only: a slot of 100 there gets the default type, while one of 99 goes by
  // isCondensed, as on other platforms.
  const typeOf = (condensed: TextType, full: TextType) => {
    if (AppConfig.IsWeb && width >= LeastRoomyWidth) return 'default';
    return isCondensed ? condensed : full;
  };

  // Worked out ahead of the branch for empty slots, because those show the badge as well.
  const multiplier = multiplierOf(props);
  const multiplierBadge = multiplier ? (
    <View style={[styles.multiplier, theme.background]}>
      <KivoText type={typeOf(player ? 'fine' : 'timestamp', 'label')} color={color} bold>
        {multiplier}
      </KivoText>
      {player?.multiplierBonus ? <Icon name="rocket" size={isCondensed ? 7 : 8} /> : null}
    </View>
  ) : null;
  const name = (
    <KivoText type="fine" color={player && isSelected ? 'default' : 'secondary'} centered style={styles.text}>
      {player ? player.displayName : 'Empty'}
    </KivoText>
  );

  // Returns a plain View, so an empty slot takes no presses. Below this point player is known to
  // exist, which the press handlers rely on.
  if (!player) {
    return (
      <View style={[styles.slot, { width }]}>
        <View style={[styles.empty, circle, theme.itemBackground]}>
          <Icon
            name="user"
            size={AppConfig.IsWeb ? Math.round(width / 3) : 24}
            fill={theme.secondaryTextColor}
          />
          {multiplierBadge}
        </View>
        {name}
      </View>
    );
  }
  return (
    <KivoTouchable
      testID="lineup-player"
      hitSlop={null}
      delayLongPress={240}
      onPress={() => onPress?.(player)}
      onLongPress={onLongPress && (() => onLongPress(player))}
      style={[styles.slot, { width }, isSelected && theme.primary77Background]}
    >
      <View style={circle}>
        <PlayerImage player={player} size={size} circle />
        {isExact && <View style={[styles.ring, circle]} />}
        {multiplierBadge}
        {value ? (
          <KivoValue
            value={value}
            color={color}
            type={typeOf('fine', 'timestamp')}
            iconFill={isExact ? theme.green : undefined}
            style={[styles.value, theme.background]}
          />
        ) : null}
      </View>
      {name}
      {primaryDisplay ? (
        <KivoText type="label" bold centered style={styles.text}>
          {primaryDisplay}
        </KivoText>
      ) : null}
    </KivoTouchable>
  );
}

/**
 * Without "as const" the position would widen to string, and the styles that spread this would no
 * longer type-check.
 */
const badge = { position: 'absolute', paddingHorizontal: 3, paddingVertical: 1 } as const;

/**
 * The ring is positioned absolutely, so it lies over the image without taking up room. The
 * negative offsets let both badges stick out past the circle.
 */
const styles = StyleSheet.create({
  slot: { alignItems: 'center', borderRadius: 8, paddingTop: 5, paddingBottom: 2, marginBottom: 4 },
  empty: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', borderWidth: 1, borderColor: '#00A163' },
  multiplier: { ...badge, ...StyleConstants.Row, gap: 2, top: -5, left: -7, borderRadius: 8 },
  value: { ...badge, bottom: 0, left: -6, borderRadius: 10 },
  text: { alignSelf: 'stretch', marginTop: 2 },
});
