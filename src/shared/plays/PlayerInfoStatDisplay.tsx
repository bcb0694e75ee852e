import { observer } from 'mobx-react';
import { useContext } from 'react';
import type { PlayerRecord, TeamRecord } from '@/api/records/stats';
import { StatsStore } from '@/core/stores/StatsStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { EntityContext } from '@/ui/EntityContext';
import { EntityDisplayTools } from '@/ui/EntityDisplayTools';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PlayDisplayTools } from './PlayDisplayTools';

interface PlayerInfoStatDisplayProps extends Pick<KivoTextProps, 'onPress' | 'style'> {
  play: PlayModel;
  player?: PlayerRecord | null;
  /** Named where there is no player. */
  team?: TeamRecord | null;
  /** In place of the player's line. */
  statDisplay?: string;
  isPrimary?: boolean;
}

/** A name in a play, as the user calls it, and the stats after that play. */
export const PlayerInfoStatDisplay = observer(function PlayerInfoStatDisplay(
  props: PlayerInfoStatDisplayProps,
) {
  const { play, player, team, statDisplay, isPrimary, onPress, style } = props;
  const { passMap } = useContext(EntityContext);
  const name = player
    ? (EntityDisplayTools.GetPlayerPassEntityNickname({ player, passMap }) ?? player.displayName)
    : team
      ? (EntityDisplayTools.GetTeamPassEntityNickname({ team, passMap }) ?? team.name)
      : 'Game';
  const stats =
    statDisplay ??
    PlayDisplayTools.GetStatDisplay({
      play,
      playerId: player?.id,
      showFantasyPoints: StatsStore.GetIsFantasyForSport(play.sport),
      scoringType: StatsStore.GetFantasyScoringForSport(play.sport),
    });
  const type = isPrimary ? 'default' : 'label';
  return (
    <KivoText type={type} color={isPrimary ? 'default' : 'secondary'} onPress={onPress} style={style}>
      {name}
      {stats ? (
        <KivoText type={type} color="secondary" normal numberOfLines={null}>
          {StyleConstants.BulletSpaced + stats}
        </KivoText>
      ) : null}
    </KivoText>
  );
});
