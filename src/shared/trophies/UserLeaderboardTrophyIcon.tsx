/*
 * Fills a round trophy frame with a cup in the colour of the place, a badge for the period and a
 * label of sport and season. A press goes to the selection handler if there is one, and otherwise
 * pushes the leaderboard that the trophy's own fields describe.
 */
import { compact } from 'es-toolkit';
import { memo, useContext } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import type { LeaderboardTrophyRecord } from '@/api/records/achievements';
import { RankToColor } from '@/constants/ProfileDisplay';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { Navigation } from '@/navigation/Navigation';
import { LabelBadge } from '@/ui/badges/LabelBadge';
import { Icon } from '@/ui/icons/Icon';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { periodOf } from './periodOf';
import { TrophyFrame, type TrophyTileProps } from './TrophyFrame';

interface Props extends TrophyTileProps<LeaderboardTrophyRecord> {
  /** Of what the tile stands on. */
  background?: ViewStyle;
}

/** A place on the karma board of one period. */
export const UserLeaderboardTrophyIcon = memo(function UserLeaderboardTrophyIcon(props: Props) {
  const theme = useContext(ThemeContext);
  // The period's badge is pulled up over the box and filled with this background, so it should
  // match the surface behind the tile.
  const { trophy, size = 68, background = theme.background, onSelect, style } = props;
  const { rank, sport, season, seasonDisplay, type: leaderboardType, typeValue } = trophy;
  const open = () =>
    Navigation.KarmaLeaderboard.Push({ sport, season, leaderboardType, typeValue: typeValue ?? undefined });
  // The label falls back to the season's digits after the second, so 2024 gives "'24". A sport
  // without a label is dropped, which leaves no stray space in front.
  return (
    <TrophyFrame
      size={size}
      style={style}
      place={rank}
      borderRadius={size / 2}
      badge={
        <LabelBadge
          text={periodOf(trophy)}
          type="fine"
          color="secondary"
          background={background}
          style={styles.period}
        />
      }
      label={compact([SportTypeDisplay[sport]?.label, seasonDisplay || `'${String(season).slice(2)}`]).join(
        ' ',
      )}
      onPress={() => (onSelect ? onSelect(trophy) : open())}
    >
      <Icon name="trophy" size={Math.ceil(size / 2.2)} fill={RankToColor[rank] ?? theme.primaryColor} />
    </TrophyFrame>
  );
});

/**
 * Lifts the badge onto the lower edge of the circle.
 */
const styles = StyleSheet.create({ period: { marginTop: -10 } });
