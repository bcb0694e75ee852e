/*
 * Stacks the charts, plays and tags that follow a team's stats. The models supply the game and
 * team, while the page info supplies the chart data. A passing matrix appears when the context
 * carries one, and a sport's own chart when the sport has an entry in the table. The plays are
 * also given a filter naming the game and team.
 */
import { observer } from 'mobx-react';
import type { TeamBoxScorePage } from '@/api/records/boxScores';
import { PlayFeedViews, SportTypes } from '@/constants/SharedConstants';
import { BoxScoreChart } from '@/features/boxScore/BoxScoreChart';
import { BoxScoreTags } from '@/features/boxScore/BoxScoreTags';
import { BattingChart } from '@/features/boxScore/charts/BattingChart';
import { SoccerTeamPassingMatrix } from '@/features/boxScore/charts/SoccerTeamPassingMatrix';
import { openValueBreakdown } from '@/features/boxScore/openValueBreakdown';
import { PlaysSection } from '@/features/boxScore/PlaysSection';
import { sectionSpace } from '@/features/boxScore/Section';
import type { PlayModel } from '@/models/sports/PlayModel';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { PlayerShotChart } from '@/shared/visuals/basketball/PlayerShotChart';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';

/** What the page's load brings beside the shared models. */
export type TeamPageInfo = Pick<TeamBoxScorePage, 'performanceData' | 'performanceContext' | 'categoryTabs'>;

interface TeamSectionsProps {
  teamBoxScore: TeamBoxScoreModel;
  page: TeamPageInfo;
  plays: readonly PlayModel[];
}

/**
 * The map is partial on purpose of its type: a sport without an entry yields undefined and draws
 * no chart here.
 */
const sportCharts: Partial<Record<SportTypes, typeof PlayerShotChart | typeof BattingChart>> = {
  [SportTypes.NBA]: PlayerShotChart,
  [SportTypes.NCAAM]: PlayerShotChart,
  [SportTypes.WNBA]: PlayerShotChart,
  [SportTypes.MLB]: BattingChart,
  [SportTypes.NCAABB]: BattingChart,
};

/** All that follows a team's figures. */
export const TeamSections = observer(function TeamSections({ teamBoxScore, page, plays }: TeamSectionsProps) {
  const { sport, gameId, teamId } = teamBoxScore;
  // May be missing, in which case neither the passing matrix nor the sport's chart is drawn.
  const context = page.performanceContext;
  const SportChart = sportCharts[sport];
  // The two charts fed by the context each have an error boundary, so a failure while rendering
  // one leaves the other sections standing. The style follows the spread context and therefore
  // wins over a style in it.
  return (
    <>
      <BoxScoreChart
        data={page.performanceData}
        handleKivoValuePress={() => openValueBreakdown(teamBoxScore)}
      />
      {context?.teamPassingMatrix && (
        <ErrorBoundary>
          <SoccerTeamPassingMatrix {...context} style={sectionSpace} />
        </ErrorBoundary>
      )}
      <PlaysSection plays={plays} filter={{ sport, gameId, teamId, view: PlayFeedViews.Top }} />
      <BoxScoreTags boxScore={teamBoxScore} style={sectionSpace} />
      {context && SportChart && (
        <ErrorBoundary>
          <SportChart sport={sport} {...context} style={sectionSpace} />
        </ErrorBoundary>
      )}
    </>
  );
});
