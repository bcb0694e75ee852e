/*
 * Shows a member's player trophies as a filtered, paged feed below their top ten. PlayerTrophyCase
 * owns the filters and the list, TopTen the chosen order, and both are made once per mount. While
 * editing, feedExtra carries TopTen's Add down to the rows, so a pressed row joins the top ten
 * instead of opening its game.
 */
import { observer } from 'mobx-react';
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { PlayerTrophyRecord } from '@/api/records/achievements';
import { AuthStore } from '@/core/accounts/AuthStore';
import { UserPlayerTrophyRow } from '@/shared/trophies/UserPlayerTrophyRow';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { PagedListView } from '@/ui/lists/PagedListView';
import { KivoText } from '@/ui/text/KivoText';
import { PlayerTrophyCase } from './PlayerTrophyCase';
import { PlayerTrophyFilters } from './PlayerTrophyFilters';
import { TopTen } from './TopTen';
import { latestUser, type TrophyModalProps, TrophyViewer } from './TrophyViewer';

const topTenOf = (props: TrophyModalProps) =>
  new TopTen<PlayerTrophyRecord>({
    // The box score's id serves as the row's id, so TopTen uses it to spot duplicates and to
    // number the order.
    rowOf: (trophy) => ({ type: 'PlayerTrophyListItem', id: trophy.playerBoxScoreId, trophy }),
    stored: () => latestUser(props).playerTrophies,
    // TopTen names the key id, but this endpoint takes it as playerBoxScoreId.
    update: (order) =>
      Api.User.UpdatePlayerTrophyPriority({
        priority: order.map(({ id, priority }) => ({ playerBoxScoreId: id, priority })),
      }),
    refreshProfile: AuthStore.GetMe,
  });

/**
 * The player is lifted out of the trophy because the row reads it as a prop of its own.
 */
const rowOf = (trophy: PlayerTrophyRecord): FeedItem => ({
  type: 'PlayerTrophyCaseItem',
  id: trophy.playerBoxScoreId,
  trophy,
  player: trophy.player,
});

/** The medals that a member holds for players' games. */
export const PlayerTrophyViewerModal = observer(function PlayerTrophyViewerModal(props: TrophyModalProps) {
  const [trophies] = useState(() => new PlayerTrophyCase(props.userId));
  const [topTen] = useState(() => topTenOf(props));
  const { isEditing, Add } = topTen;
  // Stays the same object until editing starts or ends, so other renders do not hand the feed a
  // new extra.
  const feedExtra = useMemo(() => ({ isEditing, onSelectTrophy: Add }), [isEditing, Add]);
  // An empty list gives a null count, so the header shows 'Trophies' without a number, also when
  // the filters match nothing.
  return (
    <TrophyViewer
      {...props}
      count={trophies.list.Items.length > 0 ? trophies.count : null}
      topTen={topTen}
      row={<UserPlayerTrophyRow trophies={topTen.Trophies} />}
      sport={trophies.sport}
      onSportChange={trophies.SetSport}
    >
      <PlayerTrophyFilters trophies={trophies} />
      <PagedListView
        list={trophies.list}
        canRefresh={false}
        empty={
          <KivoText color="secondary" centered style={styles.empty}>
            No trophies yet (check filters)
          </KivoText>
        }
      >
        {(items, options) => <Feed {...options} items={items.map(rowOf)} extra={feedExtra} />}
      </PagedListView>
    </TrophyViewer>
  );
});

const styles = StyleSheet.create({ empty: { marginTop: 32 } });
