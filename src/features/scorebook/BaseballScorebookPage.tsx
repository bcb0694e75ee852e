/*
 * Composes the scorecard of one side, from game summary and team toggle to header and grid, inside
 * a view that can be captured as a picture. The caller owns the selected side and supplies the
 * matching scorebook. While a picture is taken the same tree is laid out differently: the toggle
 * goes, the grid leaves its scroller, the card widens and branding appears.
 */
import { sumBy } from 'es-toolkit';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { TeamScorebook } from '@/api/records/scorebook';
import type { GameModel } from '@/models/sports/GameModel';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import type { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { gridWidth, Paper, teamColorOf } from './paper';
import { ScorebookGameSummary } from './ScorebookGameSummary';
import { ScorebookGrid } from './ScorebookGrid';
import { ScorebookPageHeader } from './ScorebookPageHeader';
import { type ScorebookSide, ScorebookTeamToggleRow } from './ScorebookTeamToggleRow';

interface BaseballScorebookPageProps {
  game: GameModel;
  venueName?: string | null;
  /** Without one the toggle stays, as the way to the other side's. */
  scorebook?: TeamScorebook | null;
  /**
   * Picks the team for the header and colour, but not the scorebook. The two props have to change
   * together, or one side's grid would appear under the other's name.
   */
  selectedTeam: ScorebookSide;
  onSelectTeam: (side: ScorebookSide) => void;
  /**
   * Shared with the capturing view, and the source of the flag that switches the layout.
   */
  taker: ScreenshotTaker;
  style?: StyleProp<ViewStyle>;
}

/** One side's scorecard. For its picture it grows as wide as all its innings. */
export const BaseballScorebookPage = observer(function BaseballScorebookPage(
  props: BaseballScorebookPageProps,
) {
  const { game, venueName, scorebook, selectedTeam, onSelectTeam, taker, style } = props;
  const { isScreenshotting } = taker;
  const { awayTeam, homeTeam } = game;
  // May be undefined. The header is then left out, while the grid still appears if there is a
  // scorebook.
  const team = selectedTeam === 'away' ? awayTeam : homeTeam;
  // The constant assertion keeps the ids as the literals "away" and "home", which the toggle's
  // side type needs. A team without a key is labelled by its side.
  const teamOptions = [
    { id: 'away', label: awayTeam?.key || 'Away' },
    { id: 'home', label: homeTeam?.key || 'Home' },
  ] as const;
  // An inning can take several columns, so widths are summed and innings not merely counted: eight
  // innings of one column and one of two make 10.
  const columns = sumBy(scorebook?.innings ?? [], ({ subColumns }) => subColumns);
  // The border is added on both sides because a view's width includes it; without that the grid
  // would lack 2 units of room. With no batters at least nine columns are assumed, so an empty or
  // missing scorebook still gives a card of reasonable width.
  const whole = { width: gridWidth(scorebook?.batters.length ? columns : Math.max(columns, 9)) + 2 * Border };
  // Built once and placed either directly in the card or in the horizontal scroller. A scroller
  // would show just the part that fits its viewport, so the picture needs the grid bare.
  const grid = scorebook && (
    <ScorebookGrid scorebook={scorebook} teamColor={teamColorOf(team)} sport={game.sport} gameId={game.id} />
  );
  return (
    <CapturedView taker={taker} style={[styles.card, style, isScreenshotting && whole]} testID="scorebook">
      <ScorebookGameSummary game={game} venueName={venueName} isScreenshotting={isScreenshotting} />
      {!isScreenshotting && (
        <ScorebookTeamToggleRow options={teamOptions} value={selectedTeam} onChange={onSelectTeam} />
      )}
      {team && scorebook && (
        <ScorebookPageHeader team={team} hits={scorebook.totals.hits} runs={scorebook.totals.runs} />
      )}
      {isScreenshotting ? grid : <HorizontalScrollView enableVerticalScroll>{grid}</HorizontalScrollView>}
      {isScreenshotting && <ScreenshotBranding type="heading2" color="black" style={styles.branding} />}
    </CapturedView>
  );
});

/**
 * Used for both the card's border and the width calculation, which keeps the two in step.
 */
const Border = 1;

/**
 * The branding is positioned absolutely at the top right, so it takes no space in the layout and
 * adds no height to the picture.
 */
const styles = StyleSheet.create({
  card: {
    paddingTop: 16,
    paddingBottom: 8,
    borderRadius: StyleConstants.BorderRadius,
    borderWidth: Border,
    borderColor: Paper.edge,
    backgroundColor: Paper.cream,
    boxShadow: '0 4px 12px rgba(0,0,0,0.18)',
    overflow: 'hidden',
  },
  branding: { position: 'absolute', top: 16, right: 20 },
});
