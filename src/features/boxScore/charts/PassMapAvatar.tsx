/*
 * Puts a player's picture on a pass map, centred on a given point, and makes it a link to the
 * player's box score when there is an id to open. Both forms share one style and one picture, so
 * they look alike and differ only in the press.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { PlayerRecord } from '@/api/records/stats';
import { Navigation } from '@/navigation/Navigation';
import type { Point } from '@/shared/visuals/soccer/pitch';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { AvatarSize } from './passMap';

interface PassMapAvatarProps {
  player: PlayerRecord;
  /**
   * The centre of the picture, in pixels from the parent's top left corner; the negative margin of
   * half a picture does the centring.
   */
  at: Point;
  /** What a press opens. */
  playerBoxScoreId?: Id;
  zIndex?: number;
}

export function PassMapAvatar({ player, at, playerBoxScoreId, zIndex }: PassMapAvatarProps) {
  const style = [styles.holder, { left: at.x, top: at.y, zIndex }];
  const picture = <PlayerImage player={player} size={AvatarSize} />;
  // Without an id there is nothing to open, so a plain view is drawn that offers no link to a
  // screen reader.
  if (!playerBoxScoreId) return <View style={style}>{picture}</View>;
  return (
    <KivoTouchable
      role="link"
      aria-label={player.displayName ?? player.lastName}
      hitSlop={null}
      onPress={() => Navigation.PlayerBoxScore.Push({ playerBoxScoreId })}
      style={style}
    >
      {picture}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  holder: {
    position: 'absolute',
    margin: -AvatarSize / 2,
    borderRadius: AvatarSize / 2,
    backgroundColor: DefaultColors.TransparentBlackDark,
  },
});
