/*
 * Draws one row of a play: a name and, after a bullet, the stats that go with it. The name is
 * sought first among the nicknames that `passMap` from `EntityContext` gives, then in the record
 * itself. The stats are the caller's or are worked out by `PlayDisplayTools` under the user's
 * fantasy settings for the sport.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { PlayerRecord, TeamRecord } from '@/api/records/stats';
import { StatsStore } from '@/core/stores/StatsStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { EntityContext } from '@/ui/EntityContext';
import { EntityDisplayTools } from '@/ui/EntityDisplayTools';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PlayDisplayTools } from './PlayDisplayTools';

interface PlayerInfoStatDisplayProps {
  play: PlayModel;
  player?: PlayerRecord | null;
  /** Named where there is no player. */
  team?: TeamRecord | null;
  /** In place of the player's line. */
  statDisplay?: string;
  isPrimary?: boolean;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Breaks "9 pts, 4 ast" only after a comma. */
const keepFigures = (stats: string) => stats.replace(/([^,]) /g, '$1\u00a0');

/** A name in a play, as the user calls it, and the stats after that play. What does not fit goes to a second line. */
export const PlayerInfoStatDisplay = observer(function PlayerInfoStatDisplay(
  props: PlayerInfoStatDisplayProps,
) {
  const { play, player, team, statDisplay, isPrimary, onPress, style } = props;
  const { passMap } = useContext(EntityContext);
  // A player goes before a team, and with neither the row reads "Game".
  const name = player
    ? (EntityDisplayTools.GetPlayerPassEntityNickname({ player, passMap }) ?? player.displayName)
    : team
      ? (EntityDisplayTools.GetTeamPassEntityNickname({ team, passMap }) ?? team.name)
      : 'Game';
  // Only null or undefined leads to the computed line. An empty `statDisplay` therefore stands,
  // and leaves the name without bullet or stats.
  const stats =
    statDisplay ??
    PlayDisplayTools.GetStatDisplay({
      play,
      playerId: player?.id,
      showFantasyPoints: StatsStore.GetIsFantasyForSport(play.sport),
      scoringType: StatsStore.GetFantasyScoringForSport(play.sport),
    });
  const type = isPrimary ? 'default' : 'label';
  // The stats are nested in the name's text so that both wrap as one paragraph within two lines.
  // "9 pts, 4 ast" can break after "pts," but not between "9" and "pts".
  const text = (
    <KivoText type={type} color={isPrimary ? 'default' : 'secondary'} numberOfLines={2}>
      {name}
      {stats ? (
        <KivoText type={type} color="secondary" numberOfLines={null}>
          {StyleConstants.BulletAfterWord + keepFigures(stats)}
        </KivoText>
      ) : null}
    </KivoText>
  );
  // Without a handler the row is a plain view, so it is not announced as a link.
  if (!onPress) return <View style={style}>{text}</View>;
  return (
    <KivoTouchable role="link" hitSlop={StyleConstants.DefaultSmallHitSlop} onPress={onPress} style={style}>
      {text}
    </KivoTouchable>
  );
});
