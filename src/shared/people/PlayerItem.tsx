/*
 * Draws one player as a pressable row: picture, name with details and injury line, then number,
 * position and buttons. A press on the row opens the player's page for the season in the record.
 * It is an observer because it reads the theme store while it renders, and the smaller parts below
 * it draw their own share of the same record.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayerRecord } from '@/api/records/stats';
import type { IconName } from '@/constants/IconName';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { Navigation } from '@/navigation/Navigation';
import { Rankings } from '@/shared/entities/Rankings';
import { PlayerFavoriteButton } from '@/shared/favorites/PlayerFavoriteButton';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { EntityContext } from '@/ui/EntityContext';
import { EntityDisplayTools } from '@/ui/EntityDisplayTools';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { PlayerDetails } from './PlayerDetails';
import { PlayerStatusDisplay } from './PlayerStatusDisplay';

interface PlayerItemProps {
  /**
   * Handed whole to `onIconPress`, so the caller needs no lookup by id.
   */
  player: PlayerRecord;
  /** Anything but "jersey" hides the number. */
  numberType?: string;
  /** One more button, shown with `onIconPress`. */
  icon?: IconName;
  /**
   * This decides whether the extra button exists: an `icon` without it shows nothing.
   */
  onIconPress?: (player: PlayerRecord) => unknown;
  hideFavorite?: boolean;
  /**
   * Applied last, so it can override the row's own padding and border.
   */
  style?: StyleProp<ViewStyle>;
}

/** A player's row in a roster, a lineup or a list of winners. */
export const PlayerItem = observer(function PlayerItem(props: PlayerItemProps) {
  // The jersey is compared with null because 0 is a real number and has to show as "#0". The
  // position is tested for truth, so an empty one leaves no gap in the row.
  const { player, numberType = 'jersey', icon, onIconPress, hideFavorite, style } = props;
  const { id, sport, season, jersey, position, rankings } = player;
  // Tints the extra button only.
  const { primaryColor } = useContext(ThemeContext);
  const { passMap } = useContext(EntityContext);
  // A nickname found through the context's `passMap` takes the place of the player's name. `??`
  // falls back to the display name only on null or undefined.
  const nickname = EntityDisplayTools.GetPlayerPassEntityNickname({ player, passMap });
  return (
    <KivoTouchable
      hitSlop={null}
      onPress={() => Navigation.Player.Push({ playerId: id, sport, season })}
      style={[styles.row, ThemeStore.LightBottomBorderStyle, style]}
    >
      <PlayerImage
        player={player}
        size={60}
        hideThirdPartyContent={ThemeStore.FallbackSports.includes(sport)}
      />
      <View style={styles.middle}>
        <KivoText type="heading5" bold>
          {nickname ?? PlayerDisplayTools.GetDisplayName(player)}
        </KivoText>
        <PlayerDetails details={player.details} />
        {rankings && <Rankings rankings={rankings} type="label" />}
        <PlayerStatusDisplay player={player} />
      </View>
      <View style={styles.right}>
        <View style={styles.numbers}>
          {numberType === 'jersey' && jersey != null && (
            <KivoText type="heading5" color="secondary">{`#${jersey}`}</KivoText>
          )}
          {position ? (
            <KivoText type="heading5" color="secondary" bold>
              {position}
            </KivoText>
          ) : null}
        </View>
        <View style={styles.buttons}>
          {onIconPress && (
            <TouchableIcon
              name={icon}
              fill={primaryColor}
              aria-label={icon}
              onPress={() => onIconPress(player)}
            />
          )}
          {!hideFavorite && (
            <PlayerFavoriteButton type="quick" entityId={id} avatar={player.avatar} sport={sport} />
          )}
        </View>
      </View>
    </KivoTouchable>
  );
});

/**
 * Taken out by name because the styles below spread `Row` three times.
 */
const { Row, ScreenPadding } = StyleConstants;

/**
 * `middle` takes the width that the picture and the right column leave, so a long name wraps there
 * and does not push the buttons out. The height is only a minimum: the 60-point picture fits in 90
 * with room to spare, and a player with more lines of details makes the row grow.
 */
const styles = StyleSheet.create({
  row: {
    ...Row,
    gap: 12,
    minHeight: 90,
    paddingHorizontal: ScreenPadding,
    paddingVertical: 8,
  },
  middle: { flex: 1, gap: 2 },
  right: { alignItems: 'flex-end', gap: 8 },
  numbers: { ...Row, gap: 6 },
  buttons: { ...Row, gap: 16 },
});
