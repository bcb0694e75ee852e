/*
 * Lays out the stats tab of a game as one column of widgets, from the line score down to the
 * game's details. It holds no state: the game, the box score, the metadata and the figures come in
 * as props and are handed on. Some widgets are chosen here by the game's state or sport, and
 * others return null by themselves when their figures are missing. The charts, the shots and the
 * holes each sit in an error boundary of their own, so that one failing there doesn't take the
 * column down.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type {
  GameBoxScore as GameBoxScoreRecord,
  GameFigures,
  GameStatsMetadata,
  MomentumInfo,
} from '@/api/records/games';
import { SportTypes } from '@/constants/SharedConstants';
import { SportTransform } from '@/constants/sports/SportGameTables';
import { WindowStore } from '@/core/stores/WindowStore';
import { GameBroadcastInfoWidget } from '@/features/game/stats/comparison/GameBroadcastInfoWidget';
import { GameDetailsWidget } from '@/features/game/stats/comparison/GameDetailsWidget';
import { GameHeadToHeadWidget } from '@/features/game/stats/comparison/GameHeadToHeadWidget';
import { sectionStyle, teamBoxScoresOf } from '@/features/game/stats/gameWidgets';
import { GameHolesWidget } from '@/features/game/stats/holes/GameHolesWidget';
import type { GameModel } from '@/models/sports/GameModel';
import { Navigation } from '@/navigation/Navigation';
import { MomentumWidget } from '@/shared/stats/MomentumWidget';
import { TagList } from '@/shared/tags/TagList';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { GameActiveRunWidget } from './GameActiveRunWidget';
import { GameBoxScore } from './GameBoxScore';
import { GameLargestLeadsWidget } from './GameLargestLeadsWidget';
import { GamePlayerRunWidget } from './GamePlayerRunWidget';
import { GameShotChart } from './GameShotChart';
import { GameSpreadWidget } from './GameSpreadWidget';
import { GameStatsRunsWidget } from './GameStatsRunsWidget';

interface GameStatsInfoProps {
  game: GameModel;
  sport: SportTypes;
  gameBoxScore: GameBoxScoreRecord;
  metadata: GameStatsMetadata | null;
  stats: GameFigures;
  /**
   * Only the shot chart needs this, to load again when the tab comes back.
   */
  isVisible: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Other sports never mount the shot chart, so they don't request shots either.
 */
const ShotChartSports: readonly SportTypes[] = [SportTypes.NBA, SportTypes.WNBA, SportTypes.NCAAM];

/** The figures of a game that is under way or over. A widget shows where the server has sent what it draws. */
export const GameStatsInfo = observer(function GameStatsInfo(props: GameStatsInfoProps) {
  const { game, sport, gameBoxScore, metadata, stats, isVisible, style } = props;
  // Sorted out by team once, for the head-to-head at the end. Either side may be missing, hence
  // the optional reads there.
  const { away, home } = teamBoxScoresOf(game, gameBoxScore);
  // The top block needs a box score that may be shown, or at least one tag. The spread lies inside
  // it, so a game with a hidden box score and no tags shows no spread either.
  const hasTags = Boolean(game.tagInfos?.length);
  // What most widgets take in common. It is spread first, so a prop written after it would win.
  const widget = { game, style: sectionStyle };
  // The room between the paddings on both sides: a window of 390 with a padding of 15 leaves 390 -
  // 30 = 360.
  const viewWidth = WindowStore.Width - 2 * StyleConstants.ScreenPadding;
  // Draws nothing without its figures. It serves twice, for the differential near the top and the
  // momentum further down, and each chart gets its own boundary with its figures as the reset key.
  const chartOf = (momentumInfo?: MomentumInfo) =>
    momentumInfo && (
      <ErrorBoundary resetKey={momentumInfo}>
        <MomentumWidget {...widget} momentumInfo={momentumInfo} viewWidth={viewWidth} />
      </ErrorBoundary>
    );

  // The order here is what the reader sees and what the tests match. An active run needs a game in
  // progress outside slow mode, and broadcasts go once the game is final. The Scorebook button
  // goes by the sport's entry in SportTransform, so whatever maps to baseball has it, while the
  // shot chart goes by the list above.
  return (
    <View style={style}>
      {(!game.hideBoxScore || hasTags) && (
        <View style={[styles.top, ThemeStore.Borders.Gray0]}>
          {!game.hideBoxScore && (
            <GameBoxScore game={game} gameBoxScore={gameBoxScore} style={styles.inset} />
          )}
          {hasTags && <TagList tags={game.tagInfos} />}
          <GameSpreadWidget game={game} style={styles.inset} />
        </View>
      )}
      {chartOf(stats.differential)}
      {game.isInProgress && !game.isSlowmode && <GameActiveRunWidget {...widget} />}
      {SportTransform[sport] === SportTypes.Baseball && (
        <PrimaryButton
          text="Scorebook"
          onPress={() => Navigation.BaseballScorebook.Push({ gameId: game.id, sport })}
          style={styles.scorebook}
        />
      )}
      {!game.isFinal && <GameBroadcastInfoWidget metadata={metadata} style={sectionStyle} />}
      <GameLargestLeadsWidget {...widget} stats={stats} />
      {ShotChartSports.includes(game.sport) && (
        <ErrorBoundary>
          <GameShotChart game={game} sport={game.sport} isVisible={isVisible} />
        </ErrorBoundary>
      )}
      <GameStatsRunsWidget {...widget} runs={stats.runs} />
      <GamePlayerRunWidget {...widget} stats={stats} />
      {chartOf(stats.momentum)}
      {stats.holes && (
        <ErrorBoundary resetKey={stats.holes}>
          <GameHolesWidget game={game} holes={stats.holes} />
        </ErrorBoundary>
      )}
      <GameHeadToHeadWidget {...widget} awayStatValues={away?.statValues} homeStatValues={home?.statValues} />
      <GameDetailsWidget {...widget} metadata={metadata} />
    </View>
  );
});

/**
 * The top block has no side padding of its own. The line score and the spread bring the inset
 * themselves, and the tags get none from here.
 */
const styles = StyleSheet.create({
  top: { gap: 8, paddingVertical: StyleConstants.VerticalItemPadding, borderBottomWidth: 1 },
  inset: { marginHorizontal: StyleConstants.ScreenPadding },
  scorebook: { alignSelf: 'center', marginTop: StyleConstants.VerticalItemPadding },
});
