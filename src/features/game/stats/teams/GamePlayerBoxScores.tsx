/*
 * Draws one team's box score as two columns side by side, names on the left and numbers in a
 * sideways scroller. The rows are filtered from the players of both teams and cut into those in
 * play and the bench, and both columns are built from the same two lists. Nothing but equal
 * heights keeps a name next to its numbers, so a row or label added to one column needs its match
 * in the other. Either half of a row can open the player's box score with the current list of
 * players.
 */
import { observer } from 'mobx-react';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { GameFigures } from '@/api/records/games';
import type { TeamRecord } from '@/api/records/stats';
import { SportTypes, type StatCategories } from '@/constants/SharedConstants';
import type { SportTable } from '@/constants/Table';
import { WindowStore } from '@/core/stores/WindowStore';
import { isSameId } from '@/core/tools/isSameId';
import type { GameModel } from '@/models/sports/GameModel';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import type { PlayerBoxScoreInfo } from '@/navigation/ScreenParams';
import { resorted } from '@/platform/views/containment';
import { GamePlayerBoxScore } from '@/shared/boxScores/GamePlayerBoxScore';
import { GameTeamBoxScore } from '@/shared/boxScores/GameTeamBoxScore';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { GamePlayerBoxScoreDisplay } from './GamePlayerBoxScoreDisplay';
import { GameTeamBoxScoreDisplay } from './GameTeamBoxScoreDisplay';
import { Heights, isInCategory } from './table';

interface GamePlayerBoxScoresProps {
  game: GameModel;
  sport: SportTypes;
  teamId: Id | null;
  team?: TeamRecord | null;
  category: StatCategories;
  /** Of both teams, those in play first. */
  playerBoxScores: readonly PlayerBoxScoreModel[];
  teamBoxScores: readonly TeamBoxScoreModel[];
  stats: GameFigures;
  /** The bench below the window has names but no numbers yet. */
  isCapped?: boolean;
  /** Each line has only its first numbers yet. */
  isStatCapped?: boolean;
  /** The numbers are dragged sideways. */
  onScrollBeginDrag?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * A sport that isn't listed gets "In play".
 */
const InPlayLabels: SportTable<string> = {
  [SportTypes.NBA]: 'On court',
  [SportTypes.WNBA]: 'On court',
  [SportTypes.NCAAM]: 'On court',
  [SportTypes.NHL]: 'On ice',
};

/** A team's box score: the names stand still and the numbers scroll sideways. Each row follows its own model. */
export const GamePlayerBoxScores = observer(function GamePlayerBoxScores(props: GamePlayerBoxScoresProps) {
  const { game, sport, teamId, category, stats, isStatCapped } = props;
  // The filter keeps the order of the list it is given. The cut below relies on that, as it takes
  // the first rows to be the ones in play.
  const rows = props.playerBoxScores.filter(
    (row) => isSameId(row.teamId, teamId) && isInCategory(sport, category, row.position),
  );
  const teamBoxScore = props.teamBoxScores.find((each) => isSameId(each.teamId, teamId));
  // Both a missing amount and 0 count as 5. With fewer rows than that, all are in play and the
  // bench is empty.
  const inPlay = rows.slice(0, stats.onFieldAmount || 5);
  const bench = rows.slice(inPlay.length);
  // Enough bench lines to fill the window below those in play, and at least one. With a window of
  // 800 and rows of 50 that is 16 - 5 = 11. The cap applies to the numbers alone, so the names are
  // complete from the start.
  const benchCap = Math.max(1, Math.ceil(WindowStore.Height / Heights.player) - inPlay.length);
  // The numbers column reserves this row even when the team's box score is missing, or its lines
  // would stand one row too high.
  const hasTeamLine = !stats.teamBoxScoreDisabled;
  // Without the split the same rows follow each other with no labels or blanks between them.
  // Boolean matters here: rows.length may be 0, and a bare 0 would otherwise be rendered.
  const isSplit = Boolean(
    game.isInProgress && game.onFieldAmount && rows.length && !stats.inProgressBoxDisabled,
  );

  // Holds the rows of the last commit for the callback below, which would otherwise keep seeing
  // those of the first render. The effect has no dependency list, so it runs after each render of
  // this component.
  const latestRows = useRef(rows);
  useLayoutEffect(() => {
    latestRows.current = rows;
  });
  // The empty dependency list keeps this function the same across renders, so it gives the rows no
  // reason to redraw. The list itself is built when a row calls it.
  const playerBoxScoreInfos = useCallback(() => latestRows.current.map(infoOf), []);

  const nameOf = (row: PlayerBoxScoreModel) => (
    <GamePlayerBoxScoreDisplay
      key={row.id}
      playerBoxScore={row}
      isTournament={game.isTournament}
      playerBoxScoreInfos={playerBoxScoreInfos}
    />
  );
  // The counterpart of nameOf, keyed by the same id, so that a player who changes places moves in
  // both columns alike.
  const lineOf = (row: PlayerBoxScoreModel) => (
    <GamePlayerBoxScore
      key={row.id}
      playerBoxScore={row}
      isStatCapped={isStatCapped}
      isInProgress={game.isInProgress}
      playerBoxScoreInfos={playerBoxScoreInfos}
      isDynamic
      canNavigate
      style={styles.playerLine}
    />
  );

  // Each column is one list, so that a substitute's row moves and is not built anew.
  return (
    <View style={[styles.table, resorted, props.style]}>
      <View style={styles.names}>
        {hasTeamLine && (
          <GameTeamBoxScoreDisplay team={props.team} teamBoxScore={teamBoxScore} sport={sport} />
        )}
        {isSplit && <GroupLabel text={InPlayLabels[sport] ?? 'In play'} height={Heights.inPlayLabel} />}
        {[
          ...inPlay.map(nameOf),
          isSplit && bench.length > 0 && <GroupLabel key="bench" text="Bench" height={Heights.benchLabel} />,
          ...bench.map(nameOf),
        ]}
      </View>
      <HorizontalScrollView
        enableVerticalScroll
        onScrollBeginDrag={props.onScrollBeginDrag}
        contentContainerStyle={styles.numbers}
      >
        {hasTeamLine && (
          <View style={styles.teamRow}>
            {teamBoxScore && (
              <GameTeamBoxScore
                teamBoxScore={teamBoxScore}
                category={category}
                sport={sport}
                isDynamic
                canNavigate
                style={styles.teamLine}
              />
            )}
          </View>
        )}
        {isSplit && <View style={styles.inPlayBlank} />}
        {[
          ...inPlay.map(lineOf),
          isSplit && <View key="bench" style={styles.benchBlank} />,
          ...bench.slice(0, props.isCapped ? benchCap : undefined).map(lineOf),
        ]}
      </HorizontalScrollView>
      {/* A drag from the edge turns the page and leaves the numbers where they are. */}
      <View style={styles.edge} />
    </View>
  );
});

/**
 * Cuts a model down to the few fields that the player's screen is given for each neighbour in the
 * list.
 */
function infoOf({ id, player, value, bubbleRank }: PlayerBoxScoreModel): PlayerBoxScoreInfo {
  return { playerBoxScoreId: id, player, value, bubbleRank };
}

/**
 * The height comes from the caller because a blank of the same height has to stand among the
 * numbers.
 */
function GroupLabel({ text, height }: { text: string; height: number }) {
  return (
    <View style={[styles.label, { height }]}>
      <KivoText bold color="secondary" disableFontSizeScaling>
        {text}
      </KivoText>
    </View>
  );
}

const { ScreenPadding } = StyleConstants;
/** Above the numbers, for the caption that lies over them. */
const CaptionRoom = 19;

/**
 * A player's line is 8 shorter than the row and adds 8 as a margin, which makes up the full
 * Heights.player of the name beside it. The blanks take the heights of the labels for the same
 * reason. A label is 120 wide in a column of 90, so it reaches over the numbers, and the zIndex
 * keeps it on top while pointerEvents lets touches through to what lies beneath.
 */
const styles = StyleSheet.create({
  table: { flexDirection: 'row' },
  names: { zIndex: 1, width: 90, paddingLeft: ScreenPadding },
  numbers: { flexDirection: 'column', flexGrow: 1, paddingRight: ScreenPadding },
  label: { width: 120, justifyContent: 'flex-end', paddingBottom: 8, pointerEvents: 'none' },
  teamRow: { height: Heights.team },
  teamLine: { paddingTop: CaptionRoom },
  playerLine: { height: Heights.player - 8, marginBottom: 8, paddingTop: CaptionRoom },
  inPlayBlank: { height: Heights.inPlayLabel },
  benchBlank: { height: Heights.benchLabel },
  edge: { position: 'absolute', top: 0, right: 0, bottom: 0, width: ScreenPadding },
});
