/*
 * Fills a game's main tab with one of two bodies, chosen by `isInProgressOrFinal`: the game's
 * figures, or the comparison of the teams. Each body needs its own record from the manager, and
 * while that is missing the placeholder stands in. The lineups above don't depend on that choice:
 * they appear as soon as both teams' box scores carry one.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { clearOfBar } from '@/features/game/bar/clearOfBar';
import type { GamePageProps } from '@/features/game/GamePageProps';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { TabScrollComponent } from '@/ui/tabs/TabScrollComponent';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { GameTeamComparison } from './comparison/GameTeamComparison';
import type { GameStatsManager } from './GameStatsManager';
import { teamBoxScoresOf } from './gameWidgets';
import { SoccerLineupWidget } from './lineups/SoccerLineupWidget';
import { StatsPlaceholder } from './StatsPlaceholder';
import { GameStatsInfo } from './summary/GameStatsInfo';

interface GameStatsProps extends GamePageProps {
  gameStatsManager: GameStatsManager | null;
}

/** The Game tab: how the two compare before the start, and from then on the game's own figures. */
export const GameStats = observer(function GameStats(props: GameStatsProps) {
  const { game, sport, gameStatsManager: manager, isVisible } = props;
  // Runs before the game and the manager are known to exist, so either side may be missing and is
  // read with `?.` below.
  const { away, home } = teamBoxScoresOf(game, manager?.gameBoxScore);

  function renderContent() {
    if (!game || !manager) return null;
    const { gameBoxScore, gameTeamComparison, metadata } = manager;
    // A missing record passes its null through `&&`, and the `??` below turns that into the
    // placeholder. A `false` from here would leave the tab blank instead, because `??` reacts only
    // to null and undefined.
    return game.isInProgressOrFinal
      ? gameBoxScore && (
          <GameStatsInfo
            stats={manager.stats}
            game={game}
            sport={sport}
            gameBoxScore={gameBoxScore}
            metadata={metadata}
            isVisible={isVisible}
          />
        )
      : gameTeamComparison && (
          <GameTeamComparison game={game} metadata={metadata} gameTeamComparison={gameTeamComparison} />
        );
  }

  // The lineups have a boundary of their own, so an error while drawing them leaves the figures or
  // the comparison below in place.
  return (
    <TabScrollComponent {...props} contentContainerStyle={clearOfBar}>
      {game && manager && away?.lineup && home?.lineup && (
        <ErrorBoundary>
          <SoccerLineupWidget
            game={game}
            homeBoxScore={home}
            awayBoxScore={away}
            playerBoxScores={manager.playerBoxScores}
            style={[styles.lineups, ThemeStore.Borders.Gray0]}
          />
        </ErrorBoundary>
      )}
      {renderContent() ?? <StatsPlaceholder manager={manager} />}
    </TabScrollComponent>
  );
});

const styles = StyleSheet.create({
  lineups: { marginTop: 12, paddingBottom: 8, borderBottomWidth: 1 },
});
