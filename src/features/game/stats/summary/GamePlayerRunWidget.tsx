/*
 * Sets the best streak of each side next to the other, away before home, through GamePlayerRun.
 */
import { observer } from 'mobx-react';
import { View } from 'react-native';
import type { GameFigures } from '@/api/records/games';
import { type GameWidgetProps, sideBySide } from '@/features/game/stats/gameWidgets';
import { GameStatWidget } from '@/shared/stats/GameStatWidget';
import { GamePlayerRun } from './GamePlayerRun';

export const GamePlayerRunWidget = observer(function GamePlayerRunWidget(
  props: GameWidgetProps & { stats: GameFigures },
) {
  const { awayPlayerRun, homePlayerRun } = props.stats;
  // One streak is enough for the widget to show. The missing side leaves no blank, so a lone home
  // streak moves to the first place.
  if (!awayPlayerRun && !homePlayerRun) return null;
  return (
    <GameStatWidget header="Best player streaks" style={props.style}>
      <View style={sideBySide}>
        {awayPlayerRun && <GamePlayerRun run={awayPlayerRun} sport={props.game.sport} />}
        {homePlayerRun && <GamePlayerRun run={homePlayerRun} sport={props.game.sport} />}
      </View>
    </GameStatWidget>
  );
});
