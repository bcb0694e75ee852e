/*
 * Draws one row in either of two forms: a plain one with the verified words and emblems, or, for a
 * member linked to a player, a link to that player's page with image, name and jersey in front of
 * the same words and emblems.
 */
import { StyleSheet, View } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { Navigation } from '@/navigation/Navigation';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** What the service vouches for: the athlete that a member is, or a few words. */
export function UserAboutVerifiedDisplay({ user }: { user: UserRecord }) {
  const { player, aboutVerifiedDisplay, emblemIds } = user;
  // Shared by both forms, so a change here shows in both.
  const proof = (
    <>
      {aboutVerifiedDisplay ? (
        <KivoText type="bigBody" bold style={styles.text}>
          {aboutVerifiedDisplay}
        </KivoText>
      ) : null}
      <EmblemDisplay emblemIds={emblemIds} />
    </>
  );
  // Has to come before the player is taken apart, which would throw without one.
  if (!player) return <View style={styles.row}>{proof}</View>;

  const { id: playerId, sport, jersey } = player;
  // The jersey is compared with null and not tested for truth, so that number 0 still reads " #0".
  return (
    <KivoTouchable role="link" onPress={() => Navigation.Player.Push({ playerId, sport })} style={styles.row}>
      <PlayerImage player={player} size={24} />
      <KivoText type="bigBody" color="primary" bold style={styles.text}>
        {PlayerDisplayTools.GetDisplayName(player)}
        {jersey == null ? '' : ` #${jersey}`}
      </KivoText>
      {proof}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({ row: { ...StyleConstants.Row, gap: 6 }, text: { flexShrink: 1 } });
