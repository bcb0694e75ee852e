/*
 * Shows a player's injury status and, on request, the notes about it, or nothing when the player
 * has no status.
 */
import { observer } from 'mobx-react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { PlayerRecord } from '@/api/records/stats';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { PlayerInjuryStatusText } from './PlayerInjuryStatusText';

interface PlayerStatusDisplayProps {
  /**
   * Only these three fields are read, so a caller can pass less than a full record.
   */
  player: Pick<PlayerRecord, 'injuryStatus' | 'injuryBodyPart' | 'injuryNotes'>;
  type?: TextType;
  /**
   * The notes also need a status: without one they stay hidden even when this is set.
   */
  showNotes?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The injury line of a player who has one. */
export const PlayerStatusDisplay = observer(function PlayerStatusDisplay(props: PlayerStatusDisplayProps) {
  const { player, type = 'label', showNotes, style } = props;
  const { injuryStatus, injuryBodyPart, injuryNotes } = player;
  // Needed because `PlayerInjuryStatusText` turns a missing status into "Active", which would put
  // a green line under each healthy player.
  if (!injuryStatus) return null;
  return (
    <View style={style}>
      <PlayerInjuryStatusText injuryStatus={injuryStatus} injuryBodyPart={injuryBodyPart} type={type} />
      {showNotes && injuryNotes ? (
        <KivoText type={type} numberOfLines={null}>
          {injuryNotes}
        </KivoText>
      ) : null}
    </View>
  );
});
