/*
 * Fills EntityHeader for a player: display name, portrait, and a line with the team and the
 * player's details. Everything in the form goes through to EntityHeader untouched, while isEmbed
 * is also read here to choose the text type and to stop the team's name from being a link in an
 * embed.
 */
import { StyleSheet } from 'react-native';
import type { PlayerRecord, TeamRecord } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { EntityHeader, type EntityHeaderForm } from './EntityHeader';
import { TeamNameAndImage } from './TeamNameAndImage';

interface PlayerScreenshotHeaderProps extends EntityHeaderForm {
  player: PlayerRecord;
  team?: TeamRecord | null;
  /** For the picture. The player's unless said. */
  sport?: SportTypes;
}

export function PlayerScreenshotHeader(props: PlayerScreenshotHeaderProps) {
  // The default applies only when sport is undefined. The chosen sport then overrides the player's
  // own in the copy made for the image, and the record itself stays as it was.
  const { player, team, sport = player.sport, ...form } = props;
  // Shared by the team's name and the details, which read as one line. The bullet between them
  // depends on the team's id, as the name does, so it never stands alone at the start.
  const type = form.isEmbed ? 'label' : 'default';
  return (
    <EntityHeader
      {...form}
      entity={player}
      name={PlayerDisplayTools.GetDisplayName(player)}
      image={<PlayerImage player={{ ...player, sport }} team={team} size={60} />}
    >
      {team?.id ? <TeamNameAndImage team={team} nameType={type} canNavigate={!form.isEmbed} /> : null}
      {player.detailDisplay ? (
        <KivoText type={type} style={styles.detail}>
          {/* A space that a browser keeps at the start of a line. */}
          {team?.id ? `\u00a0${StyleConstants.Bullet} ` : ''}
          {player.detailDisplay}
        </KivoText>
      ) : null}
    </EntityHeader>
  );
}

const styles = StyleSheet.create({ detail: { flexShrink: 1 } });
