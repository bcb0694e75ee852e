/*
 * Writes one small line with the point spread and, after a bullet, the team that covers it or
 * "Push".
 */
import { compact } from 'es-toolkit';
import { observer } from 'mobx-react';
import { View } from 'react-native';
import { StatsStore } from '@/core/stores/StatsStore';
import { isSameId } from '@/core/tools/isSameId';
import type { GameWidgetProps } from '@/features/game/stats/gameWidgets';
import { GameDisplayTools } from '@/shared/games/GameDisplayTools';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** The point spread, and who beats it. */
export const GameSpreadWidget = observer(function GameSpreadWidget({ game, style }: GameWidgetProps) {
  // Number turns a missing spread into NaN or 0, and both hide the line, as does a spread of 0.
  if (!Number(game.pointSpread)) return null;
  const spread = GameDisplayTools.GetPointSpreadDisplay(game, StatsStore.IsDefaultSpread);
  const teamId = GameDisplayTools.GetCoveringTeamId(game);
  // Without a covering team this falls to the away team, but the outcome is then "Push" and its
  // name isn't used.
  const team = isSameId(teamId, game.homeTeamId) ? game.homeTeam : game.awayTeam;
  const verb = game.isInProgress ? ' covering' : ' covered';
  const name = team?.shortName || team?.name;
  // A team without a name gives no outcome, and compact then drops it together with its bullet.
  // Slow mode leaves the spread alone in the same way.
  const outcome = teamId ? name && name + verb : 'Push';
  return (
    <View style={style}>
      <KivoText type="label" color="secondary">
        {compact([spread, !game.isSlowmode && outcome]).join(StyleConstants.BulletSpaced)}
      </KivoText>
    </View>
  );
});
