/*
 * Shows a team's season figures, one block of cells for each category, and serves as the picture
 * taken for sharing. useConference holds the chosen conference and supplies the stats for it, from
 * which the figures, the header and the buttons are drawn. The team's id and the season come from
 * the card's own statsInfo instead, so they stay the same whichever conference is chosen. The team
 * itself may be missing: the card still draws, but it can't be shared until the team is there.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { StatEntry } from '@/api/records/stats';
import { ActivityEntities, RankingEntities } from '@/constants/SharedConstants';
import { StatsStore } from '@/core/stores/StatsStore';
import { Navigation } from '@/navigation/Navigation';
import { TeamScreenshotHeader } from '@/shared/entities/TeamScreenshotHeader';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { useScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareRequestListener } from '@/shared/sharing/ShareRequestListener';
import { ShareService } from '@/shared/sharing/ShareService';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import type { FeedItemFields } from '@/ui/lists/feed/FeedItem';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { SeasonStatsHeader } from './SeasonStatsHeader';
import { StatCells } from './StatCells';
import { useConference } from './useConference';

/** A team's figures of one season, by category. It is also the picture that the team's page shares. */
export const TeamSeasonStats = observer(function TeamSeasonStats(props: FeedItemFields['TeamSeasonStats']) {
  // The sport of the stats steps in only if the card gives none.
  const { team, teamName, statsInfo, sport = statsInfo.sport } = props;
  const taker = useScreenshotTaker();
  const conference = useConference(props);
  // Changes with the conference; use it for what is displayed and statsInfo for what identifies
  // the team and the season.
  const shown = conference.statsInfo ?? statsInfo;
  const { teamId } = statsInfo;
  const season = statsInfo.season ?? StatsStore.GetSelectedHistoricalSeasonForSport(sport) ?? undefined;
  // Needs at least one game as well as the flag. Boolean keeps a count of 0 from reaching the JSX,
  // where React Native would try to render it as bare text.
  const hasSplits = Boolean(shown.games && shown.showSplits);

  // Waits for the picture before ShareTeam is called, so a failed capture shares nothing.
  const share = async () =>
    ShareService.ShareTeam({ teamId, sport, season, screenshotInfo: await taker.Take() });
  // The stat type used for ranking wins over the figure's own. The conference is the shown one, so
  // the list matches the rank that was pressed.
  const openLeaders = ({ rankStatType, statType }: StatEntry) =>
    Navigation.StatLeaders.Push({
      sport,
      season,
      stat: rankStatType ?? statType,
      type: RankingEntities.Team,
      conference: shown.conference,
    });

  // The listener is mounted only with a team, as it needs the team's id. The picture's header
  // needs the team too, so without one the usual header stays even during a capture. The buttons
  // at the bottom depend on the capture alone.
  return (
    <CapturedView taker={taker} testID="season-stats" style={props.style}>
      {team && <ShareRequestListener entityType={ActivityEntities.Team} entityId={team.id} onShare={share} />}
      {taker.isScreenshotting && team ? (
        <TeamScreenshotHeader team={team} statsInfo={shown} />
      ) : (
        <SeasonStatsHeader {...conference} statsInfo={shown}>
          {!shown.isStatsCompareDisabled && (
            <IconTextButton text="Compare" onPress={() => Navigation.TeamCompare.Push({ sport, teamId })} />
          )}
        </SeasonStatsHeader>
      )}
      {shown.categories?.map((category) => {
        // The categories give the order and the stats are looked up by name, so the names must be
        // distinct; they are the keys of the blocks as well.
        const stats = shown.stats?.[category];
        // A category without an entry is skipped whole, so that no heading stands over nothing.
        if (!stats) return null;
        // 5 figures keep heading3 and 6 get heading4, since StatCells puts up to six in one line.
        return (
          <View key={category}>
            <KivoText type="label" color="secondary" bold centered style={styles.category}>
              {category}
            </KivoText>
            <StatCells
              stats={stats}
              numGames={shown.games}
              type={stats.length > 5 ? 'heading4' : 'heading3'}
              onPress={openLeaders}
            />
          </View>
        );
      })}
      {!taker.isScreenshotting && (hasSplits || !shown.isCalendarDisabled) && (
        <View style={styles.actions}>
          {hasSplits && (
            <PrimaryButton
              text="Splits"
              icon="lightning"
              inverted
              onPress={() => Navigation.TeamStretch.Push({ sport, season, teamId })}
              style={styles.action}
            />
          )}
          {!shown.isCalendarDisabled && (
            <PrimaryButton
              text="Calendar"
              icon="calendar"
              inverted
              onPress={() => Navigation.Scores.Push({ sport, season, teamId, teamName })}
              style={styles.action}
            />
          )}
        </View>
      )}
    </CapturedView>
  );
});

/**
 * Each action takes an equal share: a single button fills the line, two halve it.
 */
const styles = StyleSheet.create({
  category: { marginBottom: 6 },
  actions: {
    ...StyleConstants.Row,
    gap: 8,
    paddingHorizontal: StyleConstants.ScreenPadding,
    paddingBottom: 12,
  },
  action: { flex: 1 },
});
