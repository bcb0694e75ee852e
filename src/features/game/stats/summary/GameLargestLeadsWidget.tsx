/*
 * Puts the biggest lead of either team side by side, away team first, with the number of lead
 * changes in the header. GameStatLead draws each half and words a lead of 0 itself.
 */
import { observer } from 'mobx-react';
import { View } from 'react-native';
import type { GameFigures } from '@/api/records/games';
import { StringTools } from '@/core/tools/StringTools';
import { type GameWidgetProps, sideBySide } from '@/features/game/stats/gameWidgets';
import { GameStatWidget } from '@/shared/stats/GameStatWidget';
import { GameStatLead } from './GameStatLead';

export const GameLargestLeadsWidget = observer(function GameLargestLeadsWidget(
  props: GameWidgetProps & { stats: GameFigures },
) {
  const { game, stats, style } = props;
  // The lead changes go too when this is missing, since they have no place but this header.
  if (!stats.largestLead) return null;
  const { awayLead, awayDisplay, homeLead, homeDisplay } = stats.largestLead;
  // A missing count reads as 0. The count also decides the wording: 1 gives "1 lead change".
  const count = stats.leadChanges ?? 0;
  const changes = `${count} lead ${StringTools.Pluralize({ count, label: 'change' })}`;
  return (
    <GameStatWidget header="Biggest leads" secondaryHeader={changes} style={style}>
      <View style={sideBySide}>
        <GameStatLead team={game.awayTeam} lead={awayLead} display={awayDisplay} />
        <GameStatLead team={game.homeTeam} lead={homeLead} display={homeDisplay} />
      </View>
    </GameStatWidget>
  );
});
