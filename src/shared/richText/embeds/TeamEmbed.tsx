/*
 * Draws a linked team as a header. A press opens the team's page with the id, sport and season of
 * the same record, so card and page agree.
 */
import type { TeamRecord } from '@/api/records/stats';
import { Navigation } from '@/navigation/Navigation';
import { TeamScreenshotHeader } from '@/shared/entities/TeamScreenshotHeader';
import type { EmbedProps } from '@/shared/richText/richContentSlots';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';

export function TeamEmbed({ team, style }: EmbedProps & { team: TeamRecord }) {
  const { id, sport, season } = team;
  return (
    <KivoTouchable onPress={() => Navigation.Team.Push({ teamId: id, sport, season })} style={style}>
      <TeamScreenshotHeader team={team} isEmbed />
    </KivoTouchable>
  );
}
