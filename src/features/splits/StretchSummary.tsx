/*
 * Draws the head of the stretch, with image, label and share button, and below it either the
 * figures or a waiting line. It keeps no state, so the caller must say whether the figures are
 * loading and whether a screenshot is being taken. The figures go to the shared StretchStats
 * component under the player or the team prop, depending on which of the two the head names.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StretchStats as StretchRecord } from '@/api/records/stats';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { StretchStats } from '@/shared/stats/StretchStats';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Spinner } from '@/ui/feedback/Spinner';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { StretchHead } from './stretchKinds';

interface StretchSummaryProps {
  head: StretchHead;
  /** While others load, only their title is shown. */
  stats?: StretchRecord;
  isLoading: boolean;
  /**
   * Swaps the share button for the branding, so the picture shows the latter in its place.
   */
  isScreenshotting: boolean;
  onShare: () => unknown;
}

/** Whose stretch it is, and its averages and totals. */
export function StretchSummary({ head, stats, isLoading, isScreenshotting, onShare }: StretchSummaryProps) {
  const { secondaryTextColor } = useContext(ThemeContext);
  // When the head has a player, the player decides the image and the figures, even if a team is
  // there too. With neither, the label is left out.
  const { player, team, headerLabel } = head;
  // Figures still held from the previous filter don't count while loading. An answer with neither
  // averages nor totals doesn't count either: it leads to the waiting line with its title and no
  // spinner.
  const hasFigures = !isLoading && Boolean(stats?.averageStats || stats?.totalStats);
  return (
    <View style={styles.summary}>
      <View style={styles.head}>
        {player ? <PlayerImage player={player} size={24} /> : <TeamImage team={team} size={24} />}
        <KivoText bold style={styles.name}>
          {(player || team) && headerLabel}
        </KivoText>
        {isScreenshotting ? (
          <ScreenshotBranding />
        ) : (
          <TouchableIcon
            name="share"
            aria-label="Share"
            size={18}
            fill={secondaryTextColor}
            onPress={onShare}
          />
        )}
      </View>
      {hasFigures ? (
        <StretchStats
          player={player}
          team={team}
          {...(player ? { playerStretchStats: stats } : { teamStretchStats: stats })}
        />
      ) : (
        <View style={styles.waiting}>
          <KivoTextHeader>{stats?.firstSectionTitle}</KivoTextHeader>
          {isLoading && <Spinner />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: {
    paddingHorizontal: StyleConstants.ScreenPadding,
    paddingVertical: StyleConstants.VerticalItemPadding,
  },
  head: { ...StyleConstants.Row, gap: 8, minHeight: 24 },
  name: { flex: 1 },
  waiting: { ...StyleConstants.Row, gap: StyleConstants.ScreenPadding, marginTop: 12, marginBottom: 4 },
});
