/*
 * Draws the full scoreboard with its context and warning, and lays a condensed line over it once
 * the tabs are scrolled down. Two models of the same game are at work. The trailing one feeds what
 * is drawn, so that heavy updates wait for the next frame, while the shared one decides which play
 * gives the score in slow mode. The wrapper supplies the animated styles by which the two
 * scoreboards change places.
 */
import { computed } from 'mobx';
import { observer } from 'mobx-react';
import { type Ref, useContext, useMemo } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import type { SportTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { PlatformInfo } from '@/core/PlatformInfo';
import type { FeedContent } from '@/features/game/feed/FeedContent';
import { scoringPlay } from '@/features/game/feed/slowmode';
import type { GameModel } from '@/models/sports/GameModel';
import { GameScoreDisplay } from '@/shared/games/GameScoreDisplay';
import { TournamentHeaderDisplay } from '@/shared/games/TournamentHeaderDisplay';
import type { TabScreenWrapper } from '@/ui/tabs/TabScreenWrapper';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { GameAlertMessageDisplay } from './GameAlertMessageDisplay';
import { GameContextDisplay } from './GameContextDisplay';
import { GameScoreCondensedDisplay } from './GameScoreCondensedDisplay';
import { useGameAfterPaint } from './useGameAfterPaint';

interface GameHeaderProps {
  game: GameModel | null;
  sport: SportTypes;
  /** In slow mode the score is that of one of its plays. */
  content: FeedContent;
  /**
   * Null while there is no wrapper to follow: the header then stays in full and unanimated.
   */
  wrapper: Pick<TabScreenWrapper, 'isScrolledDown' | 'defaultHeaderStyle' | 'condensedHeaderStyle'> | null;
  /**
   * Shown only once there is a game. An unreliable game is warned of even without a message.
   */
  alertMessage?: string | null;
  /**
   * Leaves out the context under the scoreboard.
   */
  isDisplayMode?: boolean;
  style?: StyleProp<ViewStyle>;
  boxRef?: Ref<ViewInstance>;
}

/** The scoreboard above the tabs, which gives way to one line as they scroll. */
export const GameHeader = observer(function GameHeader(props: GameHeaderProps) {
  const { game: shared, sport, content, wrapper, alertMessage } = props;
  // Null as long as the shared game is null, so everything below has to do without a game.
  const game = useGameAfterPaint(shared);
  const { gray0Border } = useContext(ThemeContext);
  // The memo keeps one computed value across renders, and reading it here makes the header follow
  // it. The header is then drawn again when another play is chosen, not for each play that comes
  // in. Plays that are not there yet count as none, and outside slow mode the result is null.
  const latestSlowmodePlay = useMemo(
    () => computed(() => (shared?.isSlowmode ? scoringPlay(shared, content.allPlays ?? []) : null)),
    [shared, content],
  ).get();

  // On the web the header never collapses, however far the tabs are scrolled.
  const isCollapsed = Boolean(wrapper?.isScrolledDown) && !AppConfig.IsWeb;
  // It keeps its room while it is out of sight: the header's travel is measured by it.
  const isHidden = isCollapsed && !PlatformInfo.IsIOS;
  // Without `collapsable={false}` Android may drop this view from the native tree, and `boxRef`
  // would have nothing to measure.
  return (
    <View
      ref={props.boxRef}
      collapsable={false}
      testID="game-header"
      style={[styles.box, gray0Border, props.style]}
    >
      <Animated.View aria-hidden={isHidden} style={[wrapper?.defaultHeaderStyle, isHidden && styles.hidden]}>
        {game?.isTournament ? (
          <TournamentHeaderDisplay game={game} impressionToggle />
        ) : (
          <GameScoreDisplay
            game={game}
            sport={sport}
            detail="date"
            latestSlowmodePlay={latestSlowmodePlay}
            impressionToggle
            canNavigateToTeams
            style={styles.inset}
          />
        )}
        {!props.isDisplayMode && (
          <View style={styles.inset}>
            <GameContextDisplay game={game} />
          </View>
        )}
        {game && (game.isDataUnreliable || alertMessage) ? (
          <GameAlertMessageDisplay alertMessage={alertMessage} style={styles.alert} />
        ) : null}
      </Animated.View>
      {isCollapsed && (
        <Animated.View style={[styles.condensed, wrapper?.condensedHeaderStyle]}>
          <GameScoreCondensedDisplay game={game} sport={sport} hideTeamGameScores={game?.isTournament} />
        </Animated.View>
      )}
    </View>
  );
});

/**
 * The condensed line is taken out of the flow, so its coming and going does not change the height
 * of the box. It lets touches through except on its own children, and the full scoreboard takes
 * none while hidden.
 */
const styles = StyleSheet.create({
  box: { minHeight: 88, justifyContent: 'center', paddingVertical: 8, borderBottomWidth: 1 },
  inset: { paddingHorizontal: StyleConstants.ScreenPadding },
  hidden: { pointerEvents: 'none' },
  alert: { marginTop: 8 },
  condensed: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
});
