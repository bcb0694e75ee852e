/*
 * Finds a tournament by its id and sport and joins two boxes into one block: a header that can be
 * pressed, and the compact leaderboard below it. The header opens the game switcher with the
 * surrounding list, while the rows handle their own presses. Without a game or without a title a
 * short message takes the place of the block.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GameStore } from '@/models/sports/GameStore';
import type { GameInfo } from '@/navigation/ScreenParams';
import { openGameSwitcher } from '@/shared/games/openGameSwitcher';
import { TournamentHeaderDisplay } from '@/shared/games/TournamentHeaderDisplay';
import { useStillWhileCovered } from '@/shared/games/useStillWhileCovered';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { TournamentLeadersListDisplay } from './TournamentLeadersListDisplay';

interface TournamentLeadersListProps extends GameInfo {
  /**
   * Handed on to the switcher, so these are the games that can be reached from this one by a
   * swipe.
   */
  allGameInfos: readonly GameInfo[];
  style?: StyleProp<ViewStyle>;
}

/** A tournament in a list of games: its header, which opens it, above its leaders. */
export const TournamentLeadersList = observer(function TournamentLeadersList(
  props: TournamentLeadersListProps,
) {
  const { gameId, sport, allGameInfos, style } = props;
  const { primaryBorder, gray1Border } = useContext(ThemeContext);
  const game = useStillWhileCovered(GameStore.GetGame({ gameId, sport }));
  if (!game?.metadata?.title) {
    return (
      <KivoText color="secondary" centered style={styles.none}>
        No tournaments available
      </KivoText>
    );
  }

  const { isInProgress, tournamentLeaders } = game;
  // A missing list and an empty one are treated alike: the header then stands alone.
  const hasLeaders = Boolean(tournamentLeaders?.length);
  // The header is rounded at the bottom if it stands alone or if the game is in progress, where it
  // also has the primary border. Otherwise its bottom is straight and runs on into the leaders.
  return (
    <View style={[styles.block, style]}>
      <KivoTouchable
        hitSlop={null}
        style={[
          styles.header,
          isInProgress ? primaryBorder : gray1Border,
          (isInProgress || !hasLeaders) && styles.roundBottom,
        ]}
        onPress={() => openGameSwitcher(game, allGameInfos)}
      >
        <TournamentHeaderDisplay game={game} isTouchable />
      </KivoTouchable>
      {hasLeaders && (
        <View style={[styles.leaders, styles.roundBottom, gray1Border]}>
          <TournamentLeadersListDisplay game={game} leaderboard={tournamentLeaders} isHomeScreen />
        </View>
      )}
    </View>
  );
});

const { BorderRadius, ScreenPadding } = StyleConstants;

/**
 * The leaders are pulled up under the header by one corner radius, and their top padding gives the
 * same radius back. Their content thus begins 12 below the header, and the header's `zIndex` keeps
 * it on top of the overlap.
 */
const styles = StyleSheet.create({
  none: { padding: ScreenPadding },
  block: { marginBottom: 10 },
  header: {
    zIndex: 1,
    borderWidth: 1,
    borderTopLeftRadius: BorderRadius,
    borderTopRightRadius: BorderRadius,
    paddingHorizontal: 6,
    paddingVertical: 12,
  },
  roundBottom: { borderBottomLeftRadius: BorderRadius, borderBottomRightRadius: BorderRadius },
  // Its sides reach up to where the header's corners begin.
  leaders: {
    borderWidth: 1,
    borderTopWidth: 0,
    marginTop: -BorderRadius,
    padding: 6,
    paddingTop: 12 + BorderRadius,
  },
});
