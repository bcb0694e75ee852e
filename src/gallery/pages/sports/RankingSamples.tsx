/*
 * Gathers the pieces that show rank and identity: a rich-text answer with stat leaders, a position
 * filter, ranked rows, rankings, screenshot headers, avatars, notification bells, view counts,
 * fire marks and a badge. Most of it is drawn from constants derived from the shared sample
 * player, team and user. The chosen position is the only state, and most of the press handlers
 * just show a toast.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContentDocument } from '@/api/records/documents';
import { ActivityEntities, MediaCategories } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { player, team as sampleTeam, user } from '@/gallery/sampleData';
import { words } from '@/gallery/sampleDocuments';
import { UserBadgeItem } from '@/shared/badges/UserBadgeItem';
import { NotificationButton } from '@/shared/entities/NotificationButton';
import { PlayerScreenshotHeader } from '@/shared/entities/PlayerScreenshotHeader';
import { Rankings } from '@/shared/entities/Rankings';
import { ScreenAvatar } from '@/shared/entities/ScreenAvatar';
import { TeamScreenshotHeader } from '@/shared/entities/TeamScreenshotHeader';
import { Fire } from '@/shared/plays/Fire';
import { Content } from '@/shared/richText/Content';
import { PositionSelector } from '@/shared/stats/PositionSelector';
import { RankedItem } from '@/shared/stats/RankedItem';
import { ContentDisplayHeader } from '@/ui/text/ContentDisplayHeader';
import { ImpressionCount } from '@/ui/text/ImpressionCount';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * Only the name changes; the id, abbreviation and sport used further down still come from the
 * shared sample. It is defined ahead of `answer`, which spreads it while the module loads.
 */
const team = { ...sampleTeam, name: 'Port Alder Herons' };
/**
 * One, two and four digits, to show how the layout copes with ranks of different widths. The same
 * object is used for the rankings on their own and in both screenshot headers.
 */
const rankings = { tertiaryRanking: 1, secondaryRanking: 22, primaryRanking: 1204 };
const statsInfo = { seasonLabel: '2025-26' };
/**
 * Turns a compact map into stat records, using each key as both type and label: `{ pts: 314 }`
 * becomes one record with type "pts", label "pts" and value 314. The stats appear in the order of
 * the keys, which holds for names like these but not for keys that are whole numbers, since
 * JavaScript puts those first.
 */
const statsOf = (values: Record<string, number | string>) =>
  Object.entries(values).map(([label, value]) => ({ type: label, label, value }));
/**
 * Gives back a handler, so calling it in the markup shows nothing until the press.
 */
const tell = (message: string) => () => ToastStore.Info({ message });

/**
 * One document with a paragraph, leaders and a block of stats, so each kind of node is seen beside
 * the others. The same player appears with rank 1 and rank 4 to show a leader next to someone
 * lower down. The figures describe ten games and agree with each other: averages of 31.4, 8.1 and
 * 6.5 give totals of 314, 81 and 65. Change both lists together.
 */
const answer: ContentDocument = {
  nodes: [
    { type: 'Paragraph', children: [words('Nobody has scored more over the last ten games.')] },
    { type: 'PlayerStatLeader', player: { ...player, rank: 1, value: '31.4' } },
    { type: 'PlayerStatLeader', player: { ...player, rank: 4, value: '27.0' } },
    { type: 'TeamStatLeader', team: { ...team, rank: 3, value: '118.2' } },
    {
      type: 'PlayerStretchStats',
      playerStretchStats: {
        player,
        firstSectionTitle: 'Averages',
        averageStats: statsOf({ pts: 31.4, reb: 8.1, ast: 6.5, stl: 1.2, blk: 0.7, 'fg%': 51.3, min: 36.2 }),
        statEducationText: 'Press a stat to learn what it means',
        secondSectionTitle: 'Totals',
        totalStats: statsOf({ pts: 314, reb: 81, ast: 65 }),
        disclaimer: 'Games that were not played to their end are left out.',
      },
    },
  ],
};

/**
 * `addedAt` also serves as the timestamp of the two view counts below, so moving it changes those
 * samples too. `detail` is text that matches the thirty days in the description.
 */
const badge = {
  id: 1,
  label: 'On a streak',
  description: 'Watched a live game on thirty days in a row.',
  avatar: 'assets/badges/streak.webp',
  detail: '30',
  addedAt: '2025-03-01T18:00:00Z',
  totalCount: 1204,
};

const positions = ['PG', 'SG', 'C'].map((value) => ({ value, label: value }));

export function RankingSamples() {
  // Null means that no position is chosen, which is how the selector starts.
  const [position, setPosition] = useState<string | null>(null);
  // The three avatars cover a picture that exists, one that is missing with an abbreviation to
  // stand in, and one still loading. The bells are keyed by their flag turned to a string, which
  // keeps the two apart. The replay sample passes no count, only the timestamp and `isReplay`.
  return (
    <Samples>
      <Content content={answer} requiresPadding style={styles.answer} />
      <PositionSelector position={position} positionOptions={positions} onChange={setPosition} />
      <RankedItem rank="T2" rankValue={2} isSelf>
        <KivoText>The reader's own row</KivoText>
      </RankedItem>
      <RankedItem rank="14th" rankDetail="Best">
        <KivoText>With a detail</KivoText>
      </RankedItem>
      <Section title="Rankings">
        <Sample label="plain">
          <Rankings rankings={rankings} />
        </Sample>
        <Sample label="panel" isWide>
          <Rankings rankings={rankings} panel onRankingPress={(message) => ToastStore.Info({ message })} />
        </Sample>
      </Section>
      <PlayerScreenshotHeader
        player={{ ...player, rankings, detailDisplay: 'PG' }}
        team={team}
        statsInfo={statsInfo}
      />
      <TeamScreenshotHeader team={{ ...team, rankings }} statsInfo={statsInfo} />
      <Section title="Headers and marks">
        <Sample label="a section's header" isWide>
          <ContentDisplayHeader header="Top plays" secondaryHeader="last 7 days" onViewMore={tell('More')} />
          <ContentDisplayHeader
            headerPrefix="Today"
            header="Games"
            onHeaderPrefixLeftIconPress={tell('Yesterday')}
            onHeaderPrefixRightIconPress={tell('Tomorrow')}
          />
        </Sample>
        <Sample label="a page's picture: there, missing, loading" isWide>
          <View style={StyleConstants.Row}>
            <ScreenAvatar category={MediaCategories.Player} avatar={player.avatar} size={78} />
            <ScreenAvatar category={MediaCategories.Team} abbr={team.abbr} size={78} />
            <ScreenAvatar category={MediaCategories.Team} isLoading size={78} />
          </View>
        </Sample>
        {[true, false].map((isEnabled) => (
          <Sample key={String(isEnabled)} label={isEnabled ? 'bell on' : 'bell off'}>
            <NotificationButton
              entityType={ActivityEntities.Team}
              entityId={team.id}
              sport={team.sport}
              isEnabled={isEnabled}
            />
          </Sample>
        ))}
        <Sample label="views">
          <ImpressionCount impressionCount={18_400} timestamp={badge.addedAt} />
        </Sample>
        <Sample label="in a replay">
          <ImpressionCount timestamp={badge.addedAt} isReplay />
        </Sample>
        <Sample label="on fire, and blazing" isWide>
          <Fire style={styles.fire} />
          <Fire isBlazing style={styles.fire} />
        </Sample>
        <Sample label="a badge" isWide>
          <UserBadgeItem badge={badge} user={user} handleFavorite={tell('Chosen')} />
        </Sample>
      </Section>
    </Samples>
  );
}

/**
 * `position: 'relative'` is passed to both fire marks so that they take up space in the layout,
 * one after the other; an absolutely positioned element would take none.
 */
const styles = StyleSheet.create({ answer: { paddingVertical: 20 }, fire: { position: 'relative' } });
