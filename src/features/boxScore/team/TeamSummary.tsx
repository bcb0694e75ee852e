/*
 * Shows a team's card, its interaction row and its stats, with a toggle for the period at the end.
 * Choosing a period goes to the breakouts, whose values then replace the whole game's in the
 * tables through the observer. The card and the interaction row are separate siblings, so an emoji
 * added in the row is handed to the card through a ref.
 */
import { observer } from 'mobx-react';
import { Fragment, useContext, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { TeamBoxScorePage } from '@/api/records/boxScores';
import { AppConfig } from '@/core/AppConfig';
import type { Breakouts } from '@/features/boxScore/Breakouts';
import { openValueBreakdown } from '@/features/boxScore/openValueBreakdown';
import { PeriodToggle } from '@/features/boxScore/PeriodToggle';
import { statLineStyle } from '@/features/boxScore/Section';
import { StatsHeader } from '@/features/boxScore/StatsHeader';
import { ViewsAndTags } from '@/features/boxScore/ViewsAndTags';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { GameTeamBoxScore } from '@/shared/boxScores/GameTeamBoxScore';
import type { PerformanceHandle } from '@/shared/performances/PerformanceCard';
import { TeamPerformance } from '@/shared/performances/TeamPerformance';
import { TeamPerformanceInteractionRow } from '@/shared/performances/TeamPerformanceInteractionRow';
import type { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface TeamSummaryProps extends Pick<TeamBoxScorePage, 'categoryTabs'> {
  teamBoxScore: TeamBoxScoreModel;
  breakouts: Breakouts;
  /**
   * While this is false, the box score may be one that the store held before the load.
   */
  hasLoaded: boolean;
  taker: ScreenshotTaker;
}

/** A team's card and its figures, for the whole game or one period. */
export const TeamSummary = observer(function TeamSummary(props: TeamSummaryProps) {
  const { teamBoxScore, categoryTabs, breakouts, hasLoaded, taker } = props;
  const { primaryColor } = useContext(ThemeContext);
  // Null until the card has mounted, so the emoji callback calls it optionally.
  const card = useRef<PerformanceHandle>(null);
  // The chosen period's values come first. Only null or undefined falls back to the whole game, so
  // an empty value list would be kept as it is.
  const statValues = breakouts.breakoutInfo.statValues ?? teamBoxScore.statValueDisplays;

  // Called once for each category tab, or once without a category when there are no tabs. The
  // values are the same in each call; the category is what tells the tables apart.
  const renderTable = (category?: string) => (
    <GameTeamBoxScore
      teamBoxScore={teamBoxScore}
      statValues={statValues}
      category={category}
      isVerticallySpaced
      isDynamic
      style={statLineStyle}
    />
  );

  // The card hides its own interaction row because one is drawn beneath it. That row is keyed by
  // the box score's id, so another box score mounts a fresh row instead of reusing its state. Two
  // category tabs give two headers with a table each, while a missing or empty list gives one
  // table without a header.
  return (
    <>
      <TeamPerformance
        ref={card}
        teamBoxScore={teamBoxScore}
        canNavigate={false}
        canNavigateToTeam
        hideInteractionRow
        hideLabel
        hideDetailInfo
        onKivoValuePress={() => openValueBreakdown(teamBoxScore)}
        kivoValueIconFill={primaryColor}
        style={[styles.card, ThemeStore.ItemBorderedStyle]}
      />
      <TeamPerformanceInteractionRow
        key={teamBoxScore.id}
        teamBoxScore={teamBoxScore}
        showComments={false}
        showVault={AppConfig.IsWeb}
        onRetrieveScreenshot={taker.Take}
        showBranding={taker.isScreenshotting}
        onEmojiAdded={(emojiId) => card.current?.onEmojiAdded(emojiId)}
        isDynamic
        isPadded
      />
      <ViewsAndTags boxScore={teamBoxScore} hasLoaded={hasLoaded} />
      <StatsHeader breakouts={breakouts} game={teamBoxScore} />
      {categoryTabs?.length
        ? categoryTabs.map(({ id, label }) => (
            <Fragment key={id}>
              <KivoTextHeader type="flair" style={styles.category}>
                {label}
              </KivoTextHeader>
              {renderTable(String(id))}
            </Fragment>
          ))
        : renderTable()}
      <PeriodToggle
        boxScore={teamBoxScore}
        value={breakouts.breakoutInfo.breakout}
        onChange={(breakout) => breakouts.Choose({ breakout })}
      />
    </>
  );
});

const styles = StyleSheet.create({
  card: { minHeight: 84 },
  category: { marginTop: 8, marginHorizontal: StyleConstants.ScreenPadding },
});
