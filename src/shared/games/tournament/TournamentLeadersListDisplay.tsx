/*
 * Builds a leaderboard from headings, an optional block of favorites and the players in the order
 * given; it does not sort. The same `row` function draws both blocks, and one shared handler
 * decides where a press leads. The headings use the column styles of the rows, so the two have to
 * change together. An empty or missing leaderboard draws nothing, headings included.
 */
import { observer } from 'mobx-react';
import { Fragment, useCallback, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { TournamentLeader } from '@/api/records/gameDetails';
import type { GameStats } from '@/api/records/games';
import type { GameModel } from '@/models/sports/GameModel';
import { Navigation } from '@/navigation/Navigation';
import { resorted } from '@/platform/views/containment';
import { PeriodDisplayTools } from '@/shared/games/PeriodDisplayTools';
import { KivoText } from '@/ui/text/KivoText';
import { Separator } from '@/ui/text/Separator';
import { leaderBoxScoreInfos } from './leaderBoxScoreInfos';
import { leaderColumns } from './leaderColumns';
import { TournamentLeaderItem } from './TournamentLeaderItem';

interface TournamentLeadersListDisplayProps {
  game: Pick<GameModel, 'sport' | 'period'>;
  leaderboard?: readonly TournamentLeader[] | null;
  /**
   * Its index counts places on the leaderboard from zero; the favorites above do not shift it.
   */
  cutLine?: GameStats['cutLine'];
  /** Shown first, and in their places too. */
  favoriteItems?: readonly TournamentLeader[];
  hideFavorites?: boolean;
  /** The rows have no menu. */
  isHomeScreen?: boolean;
  isCapped?: boolean;
  onViewInTracker?: (playerId: Id) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Limits the main list when `isCapped` is set; the favorites are not cut.
 */
const CappedRows = 21;

/**
 * Can be undefined if the record has neither id, so the list falls back to the index for its key.
 */
const keyOf = (leader: TournamentLeader) => leader.playerId ?? leader.player?.id;

/** A tournament's players in their order. */
export const TournamentLeadersListDisplay = observer(function TournamentLeadersListDisplay(
  props: TournamentLeadersListDisplayProps,
) {
  const { leaderboard, cutLine, favoriteItems = [], isHomeScreen, onViewInTracker } = props;
  const { sport, period } = props.game;

  // The press stays the same while the list changes, so that a player's new score draws only his row.
  const latest = useRef(leaderboard);
  // Refreshed on each render, so a press works with the newest list although the handler itself is
  // older.
  latest.current = leaderboard;
  const open = useCallback(
    ({ playerBoxScoreId, playerId }: TournamentLeader) => {
      // Built at the time of the press. A box score goes before the player's page, and a leader
      // with neither id opens nothing.
      const playerBoxScoreInfos = leaderBoxScoreInfos(latest.current);
      if (playerBoxScoreId) Navigation.PlayerBoxScoreSwitcher.Push({ playerBoxScoreId, playerBoxScoreInfos });
      else if (playerId) Navigation.Player.Push({ playerId, sport });
    },
    [sport],
  );
  // This has to stay below the hooks: a leaderboard that fills later would otherwise change their
  // number between renders.
  if (!leaderboard?.length) return null;

  // A favorite passes through here twice, once for each block, with the same handler and look.
  const row = (leader: TournamentLeader) => (
    <TournamentLeaderItem
      key={keyOf(leader)}
      leader={leader}
      sport={sport}
      isHomeScreen={isHomeScreen}
      onViewInTracker={onViewInTracker}
      type={isHomeScreen ? 'comment' : 'default'}
      onPress={open}
    />
  );
  const head = (text: string, style: ViewStyle) => (
    <View style={style}>
      <KivoText type="timestamp" color="secondary" bold>
        {text}
      </KivoText>
    </View>
  );
  // The cut is drawn before the row at its index: index 2 puts it between the second and the third
  // player. An index at or past the number of rows shown draws no line.
  return (
    <View style={[styles.list, resorted, props.style]}>
      <View style={[styles.heads, !isHomeScreen && styles.headsOverMenus]}>
        <KivoText type="flair" color="secondary" bold style={styles.player}>
          Player
        </KivoText>
        {head(
          PeriodDisplayTools.GetPeriodNameShortDisplay({ sport, period, isLeaderboard: true }),
          leaderColumns.round,
        )}
        {head('⛳', leaderColumns.thru)}
        {head('TOT', leaderColumns.total)}
      </View>
      {!props.hideFavorites && favoriteItems.length > 0 && (
        <>
          <Separator type="secondary" display="Favorites" style={styles.section} />
          {favoriteItems.map(row)}
          <Separator type="secondary" display="All" style={styles.section} />
        </>
      )}
      {(props.isCapped ? leaderboard.slice(0, CappedRows) : leaderboard).map((leader, index) => (
        <Fragment key={keyOf(leader) ?? index}>
          {cutLine?.index === index && (
            <Separator type="secondary" display={cutLine.displayText} style={styles.cut} />
          )}
          {row(leader)}
        </Fragment>
      ))}
    </View>
  );
});

/**
 * `headsOverMenus` keeps room at the right for the menu buttons, which the rows have everywhere
 * but on the home screen.
 */
const styles = StyleSheet.create({
  list: { paddingLeft: 4 },
  heads: { flexDirection: 'row', alignItems: 'baseline', marginBottom: 6 },
  headsOverMenus: { paddingRight: 28 },
  player: { flex: 1 },
  section: { marginVertical: 6 },
  cut: { marginVertical: 12 },
});
