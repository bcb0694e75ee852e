import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { PagedListView } from '@/ui/lists/PagedListView';
import { Board, type BoardRequest } from './Board';
import { RankedLeaderboardList } from './RankedLeaderboardList';

interface PagedBoardProps {
  /** Read once: another board needs another `key`. */
  request: BoardRequest;
  hasEnded?: boolean;
  isFloat?: boolean;
  /** More room above and below the rows. */
  isInSheet?: boolean;
  /** A board without people says so, in place of its description. */
  hasEmptyState?: boolean;
}

/** Loads a leaderboard page by page, and shows it. */
export const PagedBoard = observer(function PagedBoard(props: PagedBoardProps) {
  const { request, isInSheet, hasEmptyState, ...look } = props;
  const [board] = useState(() => new Board(request));
  const summary = board.Summary;
  const room = isInSheet && { contentContainerStyle: summary.userRank ? styles.rowsUnderPill : styles.rows };
  const empty = hasEmptyState ? <EmptyState /> : <RankedLeaderboardList description={summary.description} />;
  return (
    <PagedListView list={board.Rows} canRefresh={false} alwaysBounceVertical={false} empty={empty}>
      {(rows, options) => (
        <RankedLeaderboardList {...options} {...summary} {...look} {...room} items={rows} />
      )}
    </PagedListView>
  );
});

const styles = StyleSheet.create({
  rows: { paddingBottom: 80 },
  rowsUnderPill: { paddingTop: 64, paddingBottom: 80 },
});
