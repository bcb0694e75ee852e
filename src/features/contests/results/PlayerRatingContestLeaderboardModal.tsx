/*
 * Shows a contest's leaderboard in a modal, page by page. `PagedList` asks for a page through
 * `request` and gets its entries from `itemsOf`, which also keeps the contest that comes with the
 * answer. The rows need that contest as well as the entries, so nothing is drawn in the list until
 * it is there.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { ContestEntry, ContestRecord } from '@/api/records/contests';
import type { PlayerRatingContestTypes } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { PagedListView } from '@/ui/lists/PagedListView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';

interface PlayerRatingContestLeaderboardModalProps extends ModalProps {
  contestId: Id;
  contestType?: PlayerRatingContestTypes;
  /** Of one pool, in place of the whole contest. */
  zibContestType?: string | null;
  isGuillotine?: boolean;
}

/** By the entry's id: while a contest runs, two pages may hold the same rank. */
const rowsOf = (entries: readonly ContestEntry[], contest: ContestRecord): FeedItem[] =>
  entries.map((entry) => ({ type: 'PlayerRatingLineupItem', id: entry.id, entry, contest }));

/** Everybody's lineups, the best first. */
@observer
export class PlayerRatingContestLeaderboardModal extends Component<PlayerRatingContestLeaderboardModalProps> {
  /**
   * Filled by the first answer. Until then the header shows a dash for the day.
   */
  @observableRef private accessor contest: ContestRecord | undefined;

  private readonly entries = new PagedList({
    request: ({ last }: Cursor<ContestEntry>) => {
      const { contestId, contestType, zibContestType, isGuillotine } = this.props;
      // The rank of the last entry so far marks where the next page starts; without a last entry
      // it is undefined and the request asks from the top.
      const before = last?.pagedRank;
      return Api.Game.GetPagedContestResults({
        contestId,
        contestType,
        zibContestType,
        isGuillotine,
        before,
      });
    },
    itemsOf: ({ contest, entries }) => {
      // Must happen before the entries are returned, since the rows are built from both. `??=`
      // keeps the first contest, so later pages leave the header and the rows' contest as they
      // are.
      this.contest ??= contest;
      return entries;
    },
  });

  override render() {
    // Read during render, so the observer draws again once the contest arrives and the callback
    // below closes over it.
    const { contest } = this;
    return (
      <>
        <TextButtonBar
          header="Leaderboard"
          headerDetail={contest?.displayDay ?? '-'}
          confirmText="Done"
          onConfirm={this.props.onClose}
        />
        <PagedListView list={this.entries} canRefresh={false}>
          {(entries, options) => contest && <Feed {...options} items={rowsOf(entries, contest)} />}
        </PagedListView>
      </>
    );
  }
}
