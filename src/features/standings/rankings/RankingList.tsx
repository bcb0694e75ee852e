/*
 * Shows one paged ranking of players or teams, with a short text when it has no rows. The caller
 * owns the list and passes it in, so its pages do not depend on this component staying mounted.
 */
import { StyleSheet } from 'react-native';
import type { Season } from '@/api/records/common';
import type { RankingItem } from '@/api/records/standings';
import type { RankingEntities } from '@/constants/SharedConstants';
import type { PagedList } from '@/core/screens/PagedList';
import { RankedList } from '@/features/standings/RankedList';
import { PagedListView } from '@/ui/lists/PagedListView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { RankingRow } from './RankingRow';

interface RankingListProps {
  list: PagedList<RankingItem, RankingItem[]>;
  entity: RankingEntities;
  season?: Season;
}

/**
 * season does not filter anything here; the rows need it to open a player or team in the same
 * season.
 */
export function RankingList({ list, entity, season }: RankingListProps) {
  const empty = (
    <KivoText color="secondary" style={styles.empty}>
      No rankings yet
    </KivoText>
  );
  return (
    <PagedListView list={list} empty={empty} canRefresh={false}>
      {(items, options) => (
        <RankedList
          {...options}
          items={items}
          rankOf={({ value }) => value}
          renderRow={(item) => <RankingRow item={item} type={entity} season={season} />}
        />
      )}
    </PagedListView>
  );
}

const styles = StyleSheet.create({ empty: { margin: StyleConstants.ScreenPadding } });
