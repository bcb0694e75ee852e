/*
 * Shows one team's tab under a toggle of stat categories: the lineups while the game is scheduled,
 * the box score table afterwards. To open quickly it first draws a spinner, fills after one
 * animation frame, and outside the web holds back part of the numbers until a drag. The category
 * is the `key` of either body, so choosing another one mounts it afresh.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Id, OptionRecord } from '@/api/records/common';
import { StatCategories } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { isSameId } from '@/core/tools/isSameId';
import { clearOfBar } from '@/features/game/bar/clearOfBar';
import type { GamePageProps } from '@/features/game/GamePageProps';
import { Spinner } from '@/ui/feedback/Spinner';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { TabScrollComponent } from '@/ui/tabs/TabScrollComponent';
import type { GameStatsManager } from './GameStatsManager';
import { StatsPlaceholder } from './StatsPlaceholder';
import { GamePlayerBoxScores } from './teams/GamePlayerBoxScores';
import { GamePlayerLineups } from './teams/GamePlayerLineups';

interface GameTeamStatsProps extends GamePageProps {
  gameStatsManager: GameStatsManager | null;
  teamId: Id | null;
  categoryTabs?: readonly OptionRecord[];
}

/** The Away or Home tab: the team's players before the start, then its box score. */
export const GameTeamStats = observer(function GameTeamStats(props: GameTeamStatsProps) {
  const { game, sport, teamId, players, categoryTabs, gameStatsManager: manager } = props;
  const [category, setCategory] = useState<StatCategories>(StatCategories.Offense);
  // The tab shows at once and fills a frame later; numbers that are out of view wait for the first drag.
  const [isReady, setIsReady] = useState(false);
  // The two caps lift separately: this one when the tab itself is dragged, the column cap when the
  // table reports a drag of its own.
  const [isStatRowCapped, setIsStatRowCapped] = useState(!AppConfig.IsWeb);
  const [isStatColumnCapped, setIsStatColumnCapped] = useState(!AppConfig.IsWeb);
  // Canceling the frame keeps a tab that unmounts early from setting state afterwards.
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsReady(true));
    return () => cancelAnimationFrame(frame);
  }, []);

  // Puts the caps back along with the new category. Otherwise a table that had been dragged would
  // make its successor draw all its numbers at once.
  function choose(id: Id) {
    setCategory(id as StatCategories);
    setIsStatRowCapped(!AppConfig.IsWeb);
    setIsStatColumnCapped(!AppConfig.IsWeb);
    props.onScrollResetTab(props.tab);
  }

  function renderContent() {
    if (!isReady || !game) return <Spinner useDefaultSpacing />;
    // Comes before the box score check because the lineups need only `players`, and so don't wait
    // for the manager.
    if (game.isScheduled)
      return <GamePlayerLineups key={category} players={players} teamId={teamId} category={category} />;
    if (!manager?.gameBoxScore) return <StatsPlaceholder manager={manager} />;
    // The team is the home team only if the ids match; any other `teamId` gets the away team.
    return (
      <GamePlayerBoxScores
        key={category}
        game={game}
        sport={sport}
        teamId={teamId}
        category={category}
        team={isSameId(teamId, game.homeTeamId) ? game.homeTeam : game.awayTeam}
        playerBoxScores={manager.playerBoxScores}
        teamBoxScores={manager.teamBoxScores}
        stats={manager.stats}
        isCapped={isStatRowCapped}
        isStatCapped={isStatColumnCapped}
        onScrollBeginDrag={() => setIsStatColumnCapped(false)}
        style={styles.table}
      />
    );
  }

  // The handlers after the spread replace those of the same name in `props`, so their order
  // matters.
  return (
    <TabScrollComponent
      {...props}
      contentContainerStyle={clearOfBar}
      onScrollBeginDrag={() => setIsStatRowCapped(false)}
    >
      {game && isReady && <PillToggle tabs={categoryTabs} value={category} onChange={choose} isCentered />}
      {renderContent()}
    </TabScrollComponent>
  );
});

const styles = StyleSheet.create({
  table: { marginTop: 16 },
});
