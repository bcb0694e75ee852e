/*
 * Turns a player's names into initials and passes them to AvatarPlaceholder, which does the
 * drawing.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PlayerRecord } from '@/api/records/stats';
import { AvatarPlaceholder } from './AvatarPlaceholder';

interface PlayerImagePlaceholderProps {
  player: Pick<PlayerRecord, 'firstName' | 'lastName' | 'backgroundColor'>;
  backgroundColor?: string | null;
  /** In place of the initials. */
  abbreviation?: string | null;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export const PlayerImagePlaceholder = memo(function PlayerImagePlaceholder(
  props: PlayerImagePlaceholderProps,
) {
  const { player, backgroundColor, abbreviation, size, style } = props;
  // A missing name becomes undefined, which join writes as nothing: Imani Reyes gives IR, Reyes
  // alone gives R, and no names give an empty string.
  const initials = [player.firstName, player.lastName].map((name) => name?.charAt(0)).join('');
  // The player's own colour steps in when the given one is null or undefined.
  return (
    <AvatarPlaceholder backgroundColor={backgroundColor ?? player.backgroundColor} size={size} style={style}>
      {abbreviation || initials}
    </AvatarPlaceholder>
  );
});
