/*
 * Lists page by page what passes earned on one day, under a bar that closes the modal. The paged
 * list requests the pages, and its itemsOf both hands on the rows and stores the header and empty
 * message that come with them. Each row is given a type that tells the feed how to draw it.
 */
import { observable } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { Api } from '@/api/Api';
import type { Day } from '@/api/records/common';
import type { PassEarningsBreakdown } from '@/api/records/passes';
import { FeedItemTypes } from '@/constants/FeedItemTypes';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Feed } from '@/ui/lists/feed/Feed';
import { PagedListView } from '@/ui/lists/PagedListView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';

const toRow = (breakdown: PassEarningsBreakdown) => ({
  ...breakdown,
  type: FeedItemTypes.UserPassEarningsDayBreakdownItem,
});

/** What each of the user's passes earned on one day. */
@observer
export class UserPassEarningsDayBreakdownModal extends Component<ModalProps & { day: Day }> {
  @observable private accessor dayDisplay: string | undefined;
  @observable private accessor emptyMessage: string | undefined;

  /**
   * Fixed when the modal is made, so that all pages are requested for the same day.
   */
  private readonly day = this.props.day;
  private readonly breakdowns = new PagedList({
    request: ({ offset }: Cursor<PassEarningsBreakdown>) =>
      Api.UserPass.GetUserPassEarningsDayBreakdown({ day: this.day, before: offset }),
    // Runs for an answer of the list and overwrites both texts, so the latest answer decides what
    // they say.
    itemsOf: ({ breakdowns, dayDisplay, emptyMessage }) => {
      this.dayDisplay = dayDisplay;
      this.emptyMessage = emptyMessage;
      return breakdowns;
    },
  });

  override render() {
    // Close is disabled until the first load has ended and again while more is loading. A failed
    // load counts as ended, so the user can still leave.
    const { HasLoaded, HasFailed, IsLoadingMore } = this.breakdowns;
    return (
      <>
        <TextButtonBar
          header={this.dayDisplay}
          confirmText="Close"
          isDisabled={IsLoadingMore || !(HasLoaded || HasFailed)}
          onConfirm={this.props.onConfirm}
        />
        <PagedListView
          list={this.breakdowns}
          canRefresh={false}
          empty={<EmptyState displayPhrase={this.emptyMessage} />}
        >
          {(breakdowns, options) => <Feed {...options} items={breakdowns.map(toRow)} />}
        </PagedListView>
      </>
    );
  }
}
