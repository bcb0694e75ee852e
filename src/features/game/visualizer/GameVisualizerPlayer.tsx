/*
 * Draws one pressable row for a player: picture with team logo, name, details, position with
 * status, and an icon at the end. The row holds no state and decides nothing about the pick. A
 * press passes the player, with the game and sport it was listed under, to the callback.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { PlayerRecord } from '@/api/records/stats';
import type { IconName } from '@/constants/IconName';
import { PlayersTeamIndent, PlayerTeamIconSize } from '@/constants/LayoutSizes';
import type { SportTypes } from '@/constants/SharedConstants';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { PlayerDetails } from '@/shared/people/PlayerDetails';
import { PlayerStatusDisplay } from '@/shared/people/PlayerStatusDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/**
 * The game and sport travel with the player, so whoever receives the pick need not look up which
 * list it came from.
 */
export interface PlayerPick {
  player: PlayerRecord;
  gameId: Id;
  sport: SportTypes;
}

/**
 * Extends the pick, so a row is given the same three values that it later hands back.
 */
interface GameVisualizerPlayerProps extends PlayerPick {
  icon: IconName;
  onPress: (pick: PlayerPick) => unknown;
  style?: StyleProp<ViewStyle>;
}

/**
 * The style prop comes last in the row's style list and so overrides the defaults. A press builds
 * a new pick from the three fields alone, leaving out icon and style.
 */
export const GameVisualizerPlayer = observer(function GameVisualizerPlayer(props: GameVisualizerPlayerProps) {
  const { player, gameId, sport, icon, onPress, style } = props;
  // Both team and injuryStatus may be missing. Without a team there is no logo over the picture;
  // without a status the position stands without the bullet that would part it from the status
  // display.
  const { team, position, injuryStatus } = player;
  return (
    <KivoTouchable
      hitSlop={null}
      onPress={() => onPress({ player, gameId, sport })}
      style={[styles.row, ThemeStore.ItemBorderedStyle, style]}
    >
      <View>
        <PlayerImage player={player} team={team} size={60} />
        {team && <TeamImage team={team} size={PlayerTeamIconSize} style={styles.team} />}
      </View>
      <View style={styles.texts}>
        <KivoText type="heading4" bold>
          {PlayerDisplayTools.GetDisplayName(player)}
        </KivoText>
        <PlayerDetails details={player.details} />
        <View style={styles.status}>
          <KivoText type="label" color="secondary">
            {position}
            {injuryStatus ? ` ${StyleConstants.Bullet}` : null}
          </KivoText>
          <PlayerStatusDisplay player={player} />
        </View>
      </View>
      <Icon name={icon} size={24} fill={ThemeStore.Colors.Primary} style={styles.icon} />
    </KivoTouchable>
  );
});

/**
 * The row aligns its children to the top, so the icon is pushed down by (60 - 24) / 2 = 18 to sit
 * level with the middle of the 60 high picture. The texts flex to fill the width between, which
 * keeps the icon at the far edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
  team: { position: 'absolute', right: PlayersTeamIndent, bottom: PlayersTeamIndent },
  texts: { flex: 1 },
  status: { ...StyleConstants.Row, marginTop: 4, gap: 4 },
  icon: { marginTop: 18 },
});
