/*
 * Draws one ranked player as a round portrait with small badges over its edge, and opens that
 * player's box score on a press. The width is set by the parent, and the portrait's size follows
 * from it up to a limit for the platform. The tile is memoised, so the parent has to keep the list
 * of infos stable for that to help.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PowerRankedPlayer } from '@/api/records/home';
import { PlayerTeamIconSize } from '@/constants/LayoutSizes';
import { MediaCategories } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { MediaTools } from '@/core/tools/MediaTools';
import { Navigation } from '@/navigation/Navigation';
import type { PlayerBoxScoreInfo } from '@/navigation/ScreenParams';
import { KivoValue } from '@/shared/stats/KivoValue';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { usePressPause } from '@/ui/buttons/usePressPause';
import { KivoImage } from '@/ui/images/KivoImage';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface PowerRankingPlayerProps {
  player: PowerRankedPlayer;
  /** The tile's width. */
  size: number;
  /**
   * Those of the whole ranking, not of this player alone. They are passed on unchanged with the id
   * of the pressed player.
   */
  playerBoxScoreInfos: readonly PlayerBoxScoreInfo[];
  style?: StyleProp<ViewStyle>;
}

/** A portrait with rank, club and rating in its corners. */
export const PowerRankingPlayer = memo(function PowerRankingPlayer({
  player,
  size,
  playerBoxScoreInfos,
  style,
}: PowerRankingPlayerProps) {
  const { playerBoxScoreId, rank, value } = player;
  const { background } = useContext(ThemeContext);
  // Asked at each press, and the navigation follows only when the answer is truthy.
  const counts = usePressPause(1000);
  // The 8 is the tile's padding of 4 on both sides. A tile of 70 leaves 62, which a phone cuts to
  // 60, while one of 60 gives a portrait of 52.
  const imageSize = Math.min(size - 8, AppConfig.IsWeb ? 72 : 60);
  // An empty `teamAvatar` falls back to the team's own just as a missing one does. Without a
  // resulting path no crest is drawn.
  const crest = MediaTools.GetImagePath({
    category: MediaCategories.Team,
    key: player.teamAvatar || player.team?.avatar,
    dimension: PlayerTeamIconSize,
  });
  // The label reads like "3. Name", or only the name when there is no rank. A value of zero gets
  // no badge, and the ternary turns it into null: with `&&` a bare 0 would land in a View, where
  // React Native takes text only inside a text component.
  return (
    <KivoTouchable
      aria-label={[rank, player.displayName].filter(Boolean).join('. ')}
      hitSlop={null}
      onPress={() =>
        counts() && Navigation.PlayerBoxScoreSwitcher.Push({ playerBoxScoreId, playerBoxScoreInfos })
      }
      style={[styles.tile, { width: size }, style]}
    >
      <View style={[styles.disc, { borderRadius: imageSize / 2 }]}>
        <PlayerImage player={player} size={imageSize} circle />
        <View style={[styles.badge, styles.rank, background]}>
          <KivoText type="bigBody" color="primary" bold disableFontSizeScaling>
            {rank}
          </KivoText>
        </View>
        {crest && <KivoImage source={crest} size={PlayerTeamIconSize} style={styles.crest} />}
        {value ? (
          <View style={[styles.badge, styles.value, background]}>
            <KivoValue value={value} type="timestamp" />
          </View>
        ) : null}
      </View>
    </KivoTouchable>
  );
});

/**
 * Rank and value share `badge` and differ in the edge they hang on, top or bottom left, while the
 * crest has the top right. The disc takes no touches itself, so they reach the tile around it.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', paddingHorizontal: 4 },
  disc: { backgroundColor: '#1c1c1e', pointerEvents: 'none' },
  badge: { position: 'absolute', left: -4, alignItems: 'center', paddingHorizontal: 4, borderRadius: 11 },
  rank: { top: -4, minWidth: 22 },
  value: { bottom: -4, paddingVertical: 1 },
  crest: { position: 'absolute', top: -4, right: -4 },
});
