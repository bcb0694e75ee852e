/*
 * Draws one ranked player or team with image, name and rating, and opens its page on a press. The
 * type decides the image, the source of the name and the target, so it has to match the item.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import type { Season } from '@/api/records/common';
import type { RankingItem } from '@/api/records/standings';
import type { PlayerRecord } from '@/api/records/stats';
import { RankingEntities } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { Navigation } from '@/navigation/Navigation';
import { isOnPodium, RankedItem } from '@/shared/stats/RankedItem';
import { EntityContext } from '@/ui/EntityContext';
import { EntityDisplayTools } from '@/ui/EntityDisplayTools';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';

interface RankingRowProps {
  item: RankingItem;
  type: RankingEntities;
  season?: Season;
}

export const RankingRow = observer(function RankingRow({ item, type, season }: RankingRowProps) {
  const { passMap } = useContext(EntityContext);
  const { id, sport, value, rating } = item;
  const isPlayer = type === RankingEntities.Player;
  // The image grows on the podium: 56 for a player and 52 for a team there, 40 and 36 below it.
  const size = isOnPodium(value) ? 56 : 40;
  // The pass nickname comes first, then the regular name. A team item without a name field gives
  // false, which React draws as nothing.
  const name = isPlayer
    ? (AuthStore.GetPlayerPassNickname(item) ?? PlayerDisplayTools.GetDisplayName(item as PlayerRecord))
    : (EntityDisplayTools.GetTeamPassEntityNickname({ team: item, passMap }) ??
      ('name' in item && item.name));
  const open = () =>
    isPlayer
      ? Navigation.Player.Push({ playerId: id, sport, season })
      : Navigation.Team.Push({ teamId: id, sport, season });
  // A rating of 0 is left out like a missing one; 87.46 is shown as 87.5.
  return (
    <RankedItem rank={Number(value)} onPress={open}>
      {isPlayer ? <PlayerImage player={item} size={size} /> : <TeamImage team={item} size={size - 4} />}
      <KivoText type="heading5" bold style={styles.name}>
        {name}
      </KivoText>
      {rating ? (
        <KivoText bold color="secondary">
          {rating.toFixed(1)}
        </KivoText>
      ) : null}
    </RankedItem>
  );
});

const styles = StyleSheet.create({ name: { flex: 1, marginHorizontal: 8 } });
