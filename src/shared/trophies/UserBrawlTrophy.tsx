/*
 * Fills a trophy frame with the two team logos of a game, each cut in half by the box. A press
 * goes to the selection handler if there is one, and otherwise pushes the game's page.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BrawlTrophyRecord } from '@/api/records/achievements';
import { Navigation } from '@/navigation/Navigation';
import { TeamImage } from '@/ui/images/TeamImage';
import { TrophyFrame, type TrophyTileProps } from './TrophyFrame';

/** The place that a lineup took in one game, over half of each team's logo. */
export const UserBrawlTrophy = memo(function UserBrawlTrophy(props: TrophyTileProps<BrawlTrophyRecord>) {
  const { trophy, size = 68, onSelect, style } = props;
  const { rank, label, sport, gameId, awayTeam, homeTeam } = trophy;
  // At size 68 the box is 60 with a border of 1, which leaves 58, the logo's size. Shifted out by
  // 29 on either side, the logos meet in the middle.
  const logoSize = size - 10;
  return (
    <TrophyFrame
      size={size}
      label={label}
      style={style}
      place={rank}
      borderRadius={8}
      onPress={() => (onSelect ? onSelect(trophy) : Navigation.Game.Push({ sport, gameId }))}
    >
      <View style={[styles.logo, { left: -logoSize / 2 }]}>
        <TeamImage team={awayTeam} size={logoSize} />
      </View>
      <View style={[styles.logo, { right: -logoSize / 2 }]}>
        <TeamImage team={homeTeam} size={logoSize} />
      </View>
    </TrophyFrame>
  );
});

const styles = StyleSheet.create({ logo: { position: 'absolute', top: 0 } });
