/*
 * Shows a player's figures for a season or a career and serves as the picture taken for sharing.
 * The chosen bucket and mode are held here and the conference in useConference; playerStatsView
 * merges the three with the props into the one view that the rest of the render reads. While the
 * taker reports a capture, another header stands in and the toggles and the splits button are left
 * out. A press on a figure opens the leaders with the season, conference and mode of the view, so
 * the list answers to what the card shows.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StatEntry } from '@/api/records/stats';
import { ActivityEntities, RankingEntities, SeasonTypes, StatsModes } from '@/constants/SharedConstants';
import { StatsStore } from '@/core/stores/StatsStore';
import { Navigation } from '@/navigation/Navigation';
import { PlayerScreenshotHeader } from '@/shared/entities/PlayerScreenshotHeader';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { useScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareRequestListener } from '@/shared/sharing/ShareRequestListener';
import { ShareService } from '@/shared/sharing/ShareService';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import type { FeedItemFields } from '@/ui/lists/feed/FeedItem';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { AwardChipsRow } from './AwardChipsRow';
import { playerStatsView } from './playerStatsView';
import { SeasonStatsHeader } from './SeasonStatsHeader';
import { StatCells } from './StatCells';
import { StatsToggle } from './StatsToggle';
import { useConference } from './useConference';

/**
 * Reaches 12 below but only 4 above, where the figures are pressable themselves.
 */
const SplitsHitSlop = { top: 4, left: 16, right: 16, bottom: 12 };

/** A player's figures of a season or a career. It is also the picture that the player's page shares. */
export const PlayerSeasonStats = observer(function PlayerSeasonStats(
  props: FeedItemFields['PlayerSeasonStats'],
) {
  const { player, playerId, team } = props;
  const taker = useScreenshotTaker();
  const conference = useConference(props);
  // Null until a bucket is picked. playerStatsView then falls back to the first bucket, as it does
  // for an id that is no longer among the buckets.
  const [bucketId, setBucketId] = useState<string | null>(null);
  // Kept even where the stats have no totals to switch to; view.mode is undefined then, so read
  // the mode from the view when it must match the figures.
  const [statsMode, setStatsMode] = useState<StatsModes>(StatsModes.Averages);
  // The conference's stats go in under a name of their own, since the season's statsInfo from the
  // props is still needed to look for buckets.
  const view = playerStatsView({ ...props, conferenceStatsInfo: conference.statsInfo, bucketId, statsMode });
  // Must stay below the hooks: React needs the same hooks in every render, also in one that shows
  // nothing.
  if (!view) return null;

  const { selected, buckets } = view;
  const { isScreenshotting } = taker;
  const sport = props.sport ?? selected.sport;
  // The season of the shown stats comes first, then the one selected for the sport in the store.
  // The last step turns null into undefined.
  const season = selected.season ?? StatsStore.GetSelectedHistoricalSeasonForSport(sport) ?? undefined;
  // Zero games and an unknown number count alike: the message takes the place of the compare
  // button, and awards, mode toggle, figures and splits go.
  const hasPlayed = Boolean(selected.games);
  // Also over a bucket without games: it is the way back to the others.
  const hasBucketToggle = buckets.length > 1;
  const modeOptions = hasPlayed ? selected.statsModeOptions : undefined;

  // The picture is awaited before SharePlayer is called, so a failed capture rejects here and
  // nothing is shared.
  const share = async () =>
    ShareService.SharePlayer({ playerId, sport, season, screenshotInfo: await taker.Take() });
  // A figure may be ranked under another stat type than its own, and that one wins. The season is
  // passed without the store's fallback, unlike in share.
  const openLeaders = ({ rankStatType, statType }: StatEntry) =>
    Navigation.StatLeaders.Push({
      sport,
      season: selected.season,
      seasonType: selected.seasonType,
      stat: rankStatType ?? statType,
      type: RankingEntities.Player,
      conference: selected.conference,
      mode: view.mode,
    });
  // Prefers the season of the props' statsInfo, because selected may have been merged from the
  // career's stats.
  const openSplits = () =>
    Navigation.PlayerStretch.Push({ sport, playerId, season: props.statsInfo?.season ?? season });

  // In a picture the bucket and the mode are written out, as there are no toggles to read them
  // from: one bucket in totals mode gives just "Totals". Figures turn dense above 12, so 13 of
  // them get the smaller heading4 and StatCells lays them out in lines of about five.
  return (
    <CapturedView taker={taker} testID="season-stats" style={props.style}>
      <ShareRequestListener entityType={ActivityEntities.Player} entityId={player.id} onShare={share} />
      {isScreenshotting ? (
        <PlayerScreenshotHeader player={player} team={team} statsInfo={selected} />
      ) : (
        <SeasonStatsHeader {...conference} statsInfo={selected}>
          {hasPlayed ? (
            <IconTextButton
              text="Compare"
              onPress={() => Navigation.PlayerCompare.Push({ sport, playerId })}
            />
          ) : (
            <KivoText color="secondary" centered>
              No games played yet
            </KivoText>
          )}
        </SeasonStatsHeader>
      )}
      {hasPlayed && (
        <AwardChipsRow
          displays={selected.awardDisplays}
          hiddenDisplays={selected.hiddenAwardDisplays}
          hiddenCount={selected.hiddenAwardCount}
          sport={sport}
          style={hasBucketToggle && styles.awardsOverToggle}
        />
      )}
      {!isScreenshotting && (hasBucketToggle || modeOptions) && (
        <View style={styles.toggles}>
          {hasBucketToggle && (
            <StatsToggle
              options={buckets.map(({ id, label }) => ({
                id,
                label: id === SeasonTypes.RegularSeason ? 'Regular' : label,
              }))}
              value={view.bucket?.id}
              onChange={setBucketId}
            />
          )}
          {modeOptions && <StatsToggle options={modeOptions} value={statsMode} onChange={setStatsMode} />}
        </View>
      )}
      {hasPlayed && isScreenshotting && view.screenshotHeaderLabel !== '' && (
        <KivoTextHeader style={styles.pictureLabel}>{view.screenshotHeaderLabel}</KivoTextHeader>
      )}
      {hasPlayed && view.renderedStats.length > 0 && (
        <StatCells
          stats={view.renderedStats}
          numGames={selected.games}
          type={view.isDense ? 'heading4' : 'heading3'}
          rankType={view.isDense ? 'timestamp' : 'label'}
          onPress={openLeaders}
        />
      )}
      {hasPlayed && !isScreenshotting && !selected.isCareer && selected.showSplits && (
        <PrimaryButton
          text="Splits"
          icon="lightning"
          inverted
          hitSlop={SplitsHitSlop}
          onPress={openSplits}
          style={styles.splits}
        />
      )}
    </CapturedView>
  );
});

/**
 * The toggles may wrap, so that the buckets and the modes take a line each where they don't fit
 * beside one another.
 */
const styles = StyleSheet.create({
  awardsOverToggle: { marginBottom: 8 },
  toggles: {
    ...StyleConstants.Row,
    justifyContent: 'center',
    flexWrap: 'wrap',
    gap: 8,
    marginBottom: 12,
  },
  pictureLabel: { textAlign: 'center', marginBottom: 8 },
  splits: { marginHorizontal: StyleConstants.ScreenPadding, marginBottom: 12 },
});
