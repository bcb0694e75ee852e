/*
 * Chooses one display for the game and draws nothing if none fits. The order of the checks is the
 * order of precedence: soccer scorers, then a momentum chart for whatever sport has one, then the
 * field of a live football game. The choice is made in an observer inside the error boundary, so
 * it follows the model and its own errors are caught.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { SportTypes } from '@/constants/SharedConstants';
import { WindowStore } from '@/core/stores/WindowStore';
import type { GameModel } from '@/models/sports/GameModel';
import { MomentumDrawing } from '@/shared/stats/MomentumDrawing';
import { MomentumWidgetAxis } from '@/shared/stats/MomentumWidgetAxis';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { FootballGameDisplay } from './FootballGameDisplay';
import { SoccerScorersWidget } from './SoccerScorersWidget';

/** Under the scoreboard: what the sport and the moment call for. If it cannot be drawn, the header stays. */
export function GameContextDisplay({ game }: { game?: GameModel | null }) {
  // A boundary catches only what is thrown below it, so the game's fields are read in ContextView
  // and not here.
  return <ErrorBoundary>{game && <ContextView game={game} />}</ErrorBoundary>;
}

const ContextView = observer(function ContextView({ game }: { game: GameModel }) {
  const { sport, additionalInfo: info } = game;
  if (sport === SportTypes.Soccer && game.scorers) {
    return <SoccerScorersWidget scorers={game.scorers} style={styles.scorers} />;
  }

  // An empty list counts as no chart, and football then falls through to the field.
  if (info?.momentum?.length) {
    const chart = { momentumInfo: info, width: WindowStore.Width - 2 * StyleConstants.ScreenPadding };
    return (
      <View style={styles.momentum}>
        <MomentumDrawing game={game} {...chart} isCondensed />
        {!info.hideXAxis && <MomentumWidgetAxis {...chart} />}
      </View>
    );
  }

  const isFootball = sport === SportTypes.NFL || sport === SportTypes.NCAAF;
  if (!isFootball || !game.isInProgress || !info?.showContextDisplay) return null;
  // Timeouts of 0 on both sides take no extra room. With them the box is 6 higher and its padding
  // 6 more, so the field keeps its 34 points.
  const hasTimeouts = Boolean(game.homeTimeoutsLeft || game.awayTimeoutsLeft);
  return (
    <View style={[styles.field, hasTimeouts && styles.belowTimeouts]} pointerEvents="none">
      <FootballGameDisplay game={game} />
    </View>
  );
});

const styles = StyleSheet.create({
  scorers: { marginTop: 8 },
  momentum: { marginTop: 8 },
  field: { height: 38, paddingTop: 4, zIndex: 1 },
  belowTimeouts: { height: 44, paddingTop: 10 },
});
