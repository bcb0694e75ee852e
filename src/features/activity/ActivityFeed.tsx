/*
 * Loads an account's activity page by page and draws it as one feed. Each answer passes through
 * itemsOf, which keeps the announcements and notifications in observable fields, tells the parent
 * that something has loaded and hands the activities to the paged list. The computed rows join the
 * three again whenever one of them changes. The ids of pressed rows are held here too and reach
 * the rows through `extra`.
 */
import { actionBound, computed, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { ActivityRecord } from '@/api/records/activity';
import type { Id } from '@/api/records/common';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { Loaded } from '@/ui/feedback/Loaded';
import { Feed } from '@/ui/lists/feed/Feed';
import { FeedTools } from '@/ui/lists/feed/FeedTools';
import { pagingOptions } from '@/ui/lists/pagingOptions';
import type { ActivityRowExtras } from './ActivityFeedItem';

/** One account's activity, under the service's announcements and notifications. */
@observer
export class ActivityFeed extends Component<{ onLoaded: () => void }> {
  @observableRef private accessor announcements: readonly ActivityRecord[] = [];
  @observableRef private accessor notifications: readonly ActivityRecord[] = [];
  @observableRef private accessor seenActivityIds: readonly Id[] = [];

  private readonly activities = new PagedList({
    request: ({ last }: Cursor<ActivityRecord>) => Api.Activity.GetActivity({ before: last?.id ?? null }),
    itemsOf: ({ activities, announcements, notifications }, { isFirst }) => {
      // The first page replaces what is there, also on a refresh. A later one fills the list only
      // while it is empty, so an answer without announcements cannot wipe those already shown.
      if (isFirst || this.announcements.length === 0) this.announcements = announcements ?? [];
      if (isFirst || this.notifications.length === 0) this.notifications = notifications ?? [];
      this.props.onLoaded();
      return activities;
    },
  });

  private stopFollowing?: () => void;

  override componentDidMount() {
    // Follow returns the function that ends it, which is kept for the unmount.
    this.stopFollowing = this.activities.Follow();
  }

  override componentWillUnmount() {
    this.stopFollowing?.();
  }

  @computed private get rows() {
    const { announcements, notifications } = this;
    return FeedTools.AggregateActivity({ activities: this.activities.Items, announcements, notifications });
  }

  @actionBound private markSeen(id: Id) {
    // A new array each time: observableRef notices a new reference, not a push into the old one.
    this.seenActivityIds = [...this.seenActivityIds, id];
  }

  /**
   * The request is already on its way when RemoveWith receives it, together with the id of the row
   * it concerns.
   */
  private readonly delete = (activityId: Id) =>
    this.activities.RemoveWith(Api.Activity.DeleteActivity({ activityId }), activityId);

  private readonly renderRows = () => {
    // Without activity info `bumpedAt` is null, and then no row has a dot.
    const extra: ActivityRowExtras = {
      bumpedAt: ActivityStore.UserActivityInfo?.bumpedAt ?? null,
      seenActivityIds: this.seenActivityIds,
      markSeen: this.markSeen,
      onDelete: this.delete,
    };
    return (
      <Feed
        {...pagingOptions(this.activities)}
        items={this.rows}
        extra={extra}
        neverHolds
        onRefresh={this.activities.Refresh}
        isRefreshing={this.activities.IsRefreshing}
        contentContainerStyle={styles.content}
      />
    );
  };

  override render() {
    return <Loaded load={this.activities}>{this.renderRows}</Loaded>;
  }
}

const styles = StyleSheet.create({ content: { paddingBottom: 48 } });
