/*
 * Lists the scoring runs in the order they came, each as a GameStatLead that can be pressed. A
 * press opens the modal with the plays of that run, found by its playGroupId.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { ScoringRun } from '@/api/records/games';
import type { GameWidgetProps } from '@/features/game/stats/gameWidgets';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { GameStatWidget } from '@/shared/stats/GameStatWidget';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { GameStatLead } from './GameStatLead';

/** The stretches in which one team ran away. Each opens its plays. */
export const GameStatsRunsWidget = observer(function GameStatsRunsWidget(
  props: GameWidgetProps & { runs?: readonly ScoringRun[] },
) {
  const { game, runs, style } = props;
  // An empty list hides the header as well as a missing one does.
  if (!runs?.length) return null;
  return (
    <GameStatWidget header="Runs" style={style}>
      <View style={styles.runs}>
        {runs.map(({ playGroupId, displayTime, homeTeamScore, awayTeamScore }) => {
          // A side that the run leaves out scored 0, so a home diff of 9 alone reads "9-0" for the
          // home team. At 8 and 8 neither is greater and the away team gets the line.
          const [home, away] = [homeTeamScore?.diff ?? 0, awayTeamScore?.diff ?? 0];
          return (
            <KivoTouchable
              key={playGroupId}
              hitSlop={null}
              onPress={() => ModalStore.Modals.PlayGroup({ playGroupId, gameId: game.id, sport: game.sport })}
            >
              <GameStatLead
                team={home > away ? game.homeTeam : game.awayTeam}
                lead={`${Math.max(home, away)}-${Math.min(home, away)}`}
                display={displayTime}
              />
            </KivoTouchable>
          );
        })}
      </View>
    </GameStatWidget>
  );
});

const styles = StyleSheet.create({
  runs: { gap: 8 },
});
