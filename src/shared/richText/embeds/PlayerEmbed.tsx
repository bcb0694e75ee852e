/*
 * Draws a linked player, with the team if the reply has one, as a header that opens the player's
 * page when pressed.
 */
import type { PlayerRecord, TeamRecord } from '@/api/records/stats';
import { Navigation } from '@/navigation/Navigation';
import { PlayerScreenshotHeader } from '@/shared/entities/PlayerScreenshotHeader';
import type { EmbedProps } from '@/shared/richText/richContentSlots';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';

interface PlayerEmbedProps extends EmbedProps {
  playerInfo: { player: PlayerRecord; team?: TeamRecord };
}

export function PlayerEmbed({ playerInfo: { player, team }, style }: PlayerEmbedProps) {
  // The season comes from the record itself, so the page opens on the same season as the card
  // shows.
  const { id, sport, season } = player;
  return (
    <KivoTouchable onPress={() => Navigation.Player.Push({ playerId: id, sport, season })} style={style}>
      <PlayerScreenshotHeader player={player} team={team} isEmbed />
    </KivoTouchable>
  );
}
