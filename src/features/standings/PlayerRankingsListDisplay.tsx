/*
 * Pages through a sport's ranked players below an optional heading with an info button. The paged
 * list lives in state and asks for more by rank; the heading, the message for an empty list and
 * the rows are drawn from its items and from info.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { WorldRankingsInfo } from '@/api/records/standings';
import { RankingEntities, type SportTypes } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { PagedListView } from '@/ui/lists/PagedListView';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { ListHeading } from './ListHeading';
import { type StatLeaderEntry, StatLeaderList } from './leaders/StatLeaderList';

interface PlayerRankingsListDisplayProps {
  /** Fixed for the life of the list. */
  sport: SportTypes;
  /**
   * Unlike the sport, this is read again at each render.
   */
  info: WorldRankingsInfo;
}

export const PlayerRankingsListDisplay = observer(function PlayerRankingsListDisplay({
  sport,
  info,
}: PlayerRankingsListDisplayProps) {
  // The request keeps the sport of the first render, so another sport needs a new mount.
  const [players] = useState(
    () =>
      new PagedList({
        // The first page has no last row and sends before as undefined; after a row with pagedRank
        // 50 the next request sends 50.
        request: ({ last }: Cursor<StatLeaderEntry>) =>
          Api.Player.GetPlayerWorldRankings({ sport, before: last?.pagedRank }),
        itemsOf: (answer) => answer.players,
      }),
  );
  const explain = () => void ModalStore.Modals.StandingsInfoModal({ sport, conference: null });
  // The heading waits for the first rows, so it does not stand above an empty list.
  return (
    <>
      {players.Items.length > 0 && info.label ? (
        <ListHeading label={info.label}>
          <TouchableIcon
            name="info"
            size={12}
            fill={ThemeStore.Colors.Primary}
            hitSlop={{ top: 8, bottom: 8, left: 8, right: 8 }}
            aria-label="About these rankings"
            onPress={explain}
          />
        </ListHeading>
      ) : null}
      <PagedListView
        list={players}
        canRefresh={false}
        empty={<EmptyState displayPhrase={info.emptyMessage} />}
      >
        {(items, options) => <StatLeaderList {...options} items={items} type={RankingEntities.Player} />}
      </PagedListView>
    </>
  );
});
