/*
 * Draws the sections that follow a player's figures, in a fixed order from the advanced figures
 * down to the game pack. Some blocks are guarded here by the data they need, while others, such as
 * the chart and the tags, are rendered each time and handed whatever there is. The sport, game and
 * player from the box score form one filter that both lists of plays share.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { PlayFeedViews } from '@/constants/SharedConstants';
import { BoxScoreChart } from '@/features/boxScore/BoxScoreChart';
import { BoxScoreTags } from '@/features/boxScore/BoxScoreTags';
import { FootballPlayHeatMap } from '@/features/boxScore/charts/FootballPlayHeatMap';
import { PlayerPassMatrix } from '@/features/boxScore/charts/PlayerPassMatrix';
import { PlayerPitchChart } from '@/features/boxScore/charts/PlayerPitchChart';
import { openValueBreakdown } from '@/features/boxScore/openValueBreakdown';
import { PlaysSection } from '@/features/boxScore/PlaysSection';
import { Section, sectionSpace } from '@/features/boxScore/Section';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import type { PlayModel } from '@/models/sports/PlayModel';
import { GamePacksControl } from '@/shared/cards/packs/GamePacksControl';
import { PlayerShotChart } from '@/shared/visuals/basketball/PlayerShotChart';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PlayerBoxScoreAdvancedStats } from './PlayerBoxScoreAdvancedStats';
import { PlayerStatBreakdown } from './PlayerStatBreakdown';
import { PlayerStatLine } from './PlayerStatLine';
import type { PlayerPageInfo } from './PlayerTop';

/**
 * This is spread as it is into PlaysSection, so its field names have to match that component's
 * props.
 */
export interface RecentInfo {
  label: string;
  plays: readonly PlayModel[];
}

interface PlayerSectionsProps {
  playerBoxScore: PlayerBoxScoreModel;
  /**
   * An empty object is a valid page, so each field may be missing and is checked or given a
   * fallback where that matters.
   */
  page: PlayerPageInfo;
  plays: readonly PlayModel[];
  recentInfo: RecentInfo | null;
}

/** All that follows a player's figures. No sport is asked for: what the server has sent is drawn. */
export const PlayerSections = observer(function PlayerSections(props: PlayerSectionsProps) {
  const { playerBoxScore, page, plays, recentInfo } = props;
  const { sport, day, season, seasonType, gameId, playerId, advancedStatValueDisplays } = playerBoxScore;
  // When the page has no additionalInfo, the names taken from it below are undefined and their
  // sections stay away.
  const additionalInfo = page.additionalInfo ?? {};
  const { footballPlayHeatMapInfo, playerPassMatrix, statBreakdown, pitches } = additionalInfo;
  // Each list adds its own view to this: the first takes the page's explorePlaysView or else Top,
  // the second is fixed to Recent.
  const filter = { sport, gameId, playerId };
  // The advanced figures need both values and a title, so values alone show nothing. Their line is
  // marked isSecond because PlayerStats has already drawn the first. The shot and pitch charts
  // share one ErrorBoundary, so an error that it catches in either leaves the sections around them
  // alone. The pack needs a game id as well as the page's flag, because its control is opened for
  // that game.
  return (
    <>
      {advancedStatValueDisplays.length > 0 && page.advancedStatsTitle ? (
        <Section title={page.advancedStatsTitle}>
          <PlayerStatLine playerBoxScore={playerBoxScore} statValues={advancedStatValueDisplays} isSecond />
          {page.statEducationText ? (
            <KivoText type="fine" color="secondary" numberOfLines={null} style={styles.education}>
              {page.statEducationText}
            </KivoText>
          ) : null}
        </Section>
      ) : null}
      <BoxScoreChart
        data={page.performanceData}
        handleKivoValuePress={() => openValueBreakdown(playerBoxScore)}
      />
      {footballPlayHeatMapInfo && (
        <Section title={footballPlayHeatMapInfo.header || 'Passes'}>
          <FootballPlayHeatMap footballPlayHeatMapInfo={footballPlayHeatMapInfo} sport={sport} />
        </Section>
      )}
      {playerPassMatrix && (
        <Section title="Activity">
          <PlayerPassMatrix additionalInfo={additionalInfo} playerBoxScore={playerBoxScore} />
        </Section>
      )}
      {statBreakdown && (
        <Section title={statBreakdown.title} secondaryTitle={statBreakdown.secondaryTitle}>
          <PlayerStatBreakdown statBreakdown={statBreakdown} playerBoxScore={playerBoxScore} />
        </Section>
      )}
      <PlaysSection
        label={page.topPlaysLabel}
        plays={plays}
        filter={{ ...filter, view: page.explorePlaysView ?? PlayFeedViews.Top }}
      />
      {recentInfo && <PlaysSection {...recentInfo} filter={{ ...filter, view: PlayFeedViews.Recent }} />}
      <PlayerBoxScoreAdvancedStats
        advancedStats={page.advancedStats}
        sport={sport}
        day={day}
        season={season}
        seasonType={seasonType}
        style={sectionSpace}
      />
      <BoxScoreTags boxScore={playerBoxScore} style={sectionSpace} />
      <ErrorBoundary>
        <PlayerShotChart sport={sport} shots={page.shots} style={sectionSpace} />
        {pitches?.length ? <PlayerPitchChart info={additionalInfo} style={sectionSpace} /> : null}
      </ErrorBoundary>
      {page.upsellPacks && gameId ? (
        <GamePacksControl header="Game pack" gameId={gameId} sport={sport} style={sectionSpace} />
      ) : null}
    </>
  );
});

/**
 * The stat line above brings its own style, so this text sets its side padding itself.
 */
const styles = StyleSheet.create({
  education: { paddingHorizontal: StyleConstants.ScreenPadding, marginTop: 4, marginBottom: 12 },
});
