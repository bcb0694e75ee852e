/*
 * Loads a group's feed page by page and keeps it live over a socket. Items go into CommentBuffers,
 * which shows them or lets them wait behind a button while the user is scrolled down. Events that
 * touch the list before the first page are queued and run once it is in. Returning to the top ends
 * the waiting. After a lost connection the feed compares the last update with the one it knew, and
 * then stays as it is, refreshes silently or asks its parent for a new feed.
 */
import dayjs from 'dayjs';
import throttle from 'es-toolkit/compat/throttle';
import { action, observable, observableRef } from 'mobx';
import { Observer, observer } from 'mobx-react';
import type { ContextType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id, Timestamp } from '@/api/records/common';
import type { GroupFeedEntityItem } from '@/api/records/groups';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import {
  ActivityEntities,
  GroupFeedSocketEvents,
  SocketTypes,
  TypingThrottleTimeMs,
} from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers, type FetchOptions } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled, type SocketProps } from '@/core/screens/SocketEnabled';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { isSameId } from '@/core/tools/isSameId';
import { CommentModel } from '@/models/fans/CommentModel';
import { BufferingScrollThreshold, CommentBuffers, takeKarma } from '@/shared/comments/list/CommentBuffers';
import { openThread } from '@/shared/comments/openThread';
import { Comment } from '@/shared/comments/row/Comment';
import type { CommentHandler } from '@/shared/comments/row/CommentRowProps';
import { AnimationTools } from '@/ui/AnimationTools';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { FeedBufferButton } from '@/ui/lists/feed/FeedBufferButton';
import { PageEnd } from '@/ui/lists/PageEnd';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { ScreenContext } from '@/ui/ScreenContext';
import { GroupFeedItem } from './GroupFeedItem';

/**
 * The id travels with the count, so that whoever keeps it can tell whether it still fits the group
 * on display.
 */
export interface PassCountInfo {
  groupId: Id;
  passCount: number;
}

/** Its group is fixed for its life: key it by that. */
interface GroupsScreenFeedProps extends SocketProps {
  groupId: Id;
  /** It has been away for too long to catch up. */
  onReset: () => void;
  /**
   * Left out when the user is among those typing.
   */
  onTyping: (count: { amount: number }) => void;
  onPassCountInfo: (info: PassCountInfo) => void;
  canModerateGroup?: boolean;
  /** Without it no row offers "Edit". */
  onEdit?: CommentHandler;
}

type Item = CommentModel | GroupFeedEntityItem;

const DevFlushMs = 10_000;

/**
 * Comments are model instances and entity items are plain records. A comment record from the
 * socket must therefore be wrapped before it goes into the list, or it would be drawn as an
 * entity.
 */
const isComment = (item: Item) => item instanceof CommentModel;

/** A group's general comments and what its members have talked about elsewhere, newest first and live. */
@SocketEnabled(SocketTypes.GroupFeed)
@ReactionEnabled
@FetchEnabled
@observer
export class GroupsScreenFeed extends ScreenComponent<GroupsScreenFeedProps, typeof SocketTypes.GroupFeed> {
  // A getter: Babel miscompiles static fields of a decorated class.
  static override get contextType() {
    return ScreenContext;
  }

  /**
   * Observable, so that isScrolledDown is worked out again once the view is attached.
   */
  @observableRef private accessor scrollView: ScreenScrollView | null = null;
  /** In place of the count, while a refreshed page waits: how much of that is new is not known. */
  @observable private accessor bufferDisplay: string | null = null;
  /**
   * Sent along with each page, and handed on to the entity items.
   */
  @observableRef private accessor lines: { numberOfLines?: number; numberOfLinesFirst?: number } = {};

  private readonly held = new CommentBuffers<Item>(
    () => {
      const { isFocused } = this.context as ContextType<typeof ScreenContext>;
      // Changes are not animated while the screen is out of focus.
      if (isFocused.get()) AnimationTools.LayoutDefault();
    },
    AppConfig.IsDev ? DevFlushMs : undefined,
  );
  /** What has come live before the first page, which may or may not hold it. Null once that is there. */
  private early: (() => void)[] | null = [];
  /**
   * The server's time of the last update, and the local time at which the last InitialData came.
   * The next InitialData is compared with both.
   */
  private lastVisit?: { updatedAt: Timestamp; accessedAt: number };

  /**
   * Read from the props once, as is the subject below, which is why another group needs another
   * key.
   */
  readonly Params = { groupId: this.props.groupId };
  private readonly subject = { entityType: ActivityEntities.Group, entityId: this.props.groupId };

  Reactions = [
    {
      // Past the threshold new items wait, and back above it they no longer do. The text on the
      // button belongs to one such wait and is dropped at either crossing.
      func: () => this.isScrolledDown,
      action: (isScrolledDown: boolean) => {
        this.held.setIsBuffering(isScrolledDown);
        this.bufferDisplay = null;
      },
    },
  ];

  Fetch = {
    Default: async ({ isRefresh }: FetchOptions) => {
      // A refresh starts at the top, and so does the first page. Later pages continue below the
      // last item.
      const last = isRefresh || this.early ? null : this.held.lastComment;
      // An entity moves up when it is talked about again, so its bump time counts first: created
      // at 10:00 and bumped at 12:00, it asks for what lies before 12:00.
      const before = last && (isComment(last) ? last.createdAt : (last.bumpedAt ?? last.createdAt));
      // The id of the last item goes along with the answer, so that append knows which item this
      // page was meant to follow.
      return { ...(await Api.Group.GetGroupFeed({ ...this.Params, before })), afterId: last?.id };
    },
  };

  HandleFetch: FetchHandlers<GroupsScreenFeed> = {
    Default: ({ groupId, items, afterId, info, numberOfLines, numberOfLinesFirst }, { isRefresh }) => {
      // A next page goes to the end. A refresh replaces the list if the user is at the top, and
      // otherwise waits behind the button, so that the text being read is not swapped out.
      if (!isRefresh) this.held.append(items, afterId);
      else if (this.isScrolledDown) this.receive(items, 'New comments');
      else this.held.replace(items);
      this.lines = { numberOfLines, numberOfLinesFirst };
      // The queue runs after the items are in, as a deletion or a new karma needs its comment to
      // be there. It is null from here on, so later events apply at once.
      const { early } = this;
      this.early = null;
      for (const apply of early ?? []) apply();
      // A count of 0 or none is not reported.
      if (info?.passCount) this.props.onPassCountInfo({ groupId, passCount: info.passCount });
    },
  };

  SocketHandlers: SocketHandlers<'GroupFeed'> = {
    InitialData: ({ groupId, lastUpdatedAt, resetSecondsThreshold }, isAfterGap) => {
      ActivityStore.MarkGroupAsSeen({ groupId });
      const { lastVisit } = this;
      // Renewed before the check for a gap, so the first connection already leaves something to
      // compare with.
      this.lastVisit = lastUpdatedAt ? { updatedAt: lastUpdatedAt, accessedAt: Date.now() } : undefined;
      if (!isAfterGap) return;
      // Without an earlier visit the absence counts as 0 seconds and there is taken to be news,
      // which leads to a refresh.
      const awaySeconds = lastVisit ? dayjs().diff(lastVisit.accessedAt, 'second') : 0;
      const hasNews = !lastVisit || !lastUpdatedAt || dayjs(lastUpdatedAt).isAfter(lastVisit.updatedAt);
      // With a threshold of 60, 59 seconds and a later update give a silent refresh, while 60 give
      // a new feed whether or not there is news. Without a threshold it is not reset.
      if (awaySeconds >= (resetSecondsThreshold ?? Infinity)) this.props.onReset();
      else if (hasNews) void this.Request('Default', { isRefresh: true, silentRefresh: true });
    },
    ItemAdded: ({ item }) =>
      this.onceLoaded(() => this.receive([item.feedItemType === 'comment' ? new CommentModel(item) : item])),
    CommentAdded: ({ comment }) => {
      // The composer has put the user's own comment in already.
      if (isSameId(comment.userId, AuthStore.UserId)) return;
      this.onceLoaded(() => this.receive([new CommentModel({ ...comment, isNew: true, flashOnly: true })]));
    },
    ReplyAdded: ({ comment: reply }) =>
      this.onceLoaded(() => {
        // A parent that has not been loaded matches nothing, and the reply is passed over.
        for (const parent of this.commentsWith(reply.parentCommentId)) parent.addReply({ reply });
      }),
    CommentDeleted: ({ commentId }) =>
      this.onceLoaded(() => {
        // The model stays in the list and is skipped when the rows are drawn.
        for (const comment of this.commentsWith(commentId)) comment.delete();
      }),
    // Reaches the comments that still wait as well, so they show the right number when their turn
    // comes.
    CommentKarmaUpdated: ({ karma }) => this.onceLoaded(() => takeKarma(this.comments, karma)),
    // Does not touch the list, so it need not wait for the first page.
    TypingInfo: ({ map, amount }) => {
      if (!(AuthStore.UserId && map?.[AuthStore.UserId])) this.props.onTyping({ amount });
    },
  };

  private get isScrolledDown() {
    // Until the view is attached the offset counts as 0, which is the top.
    return (this.scrollView?.scrollOffsetY ?? 0) > BufferingScrollThreshold;
  }

  /** Those that wait too. */
  private get comments() {
    return this.held.all.filter(isComment);
  }

  OnSocketDisposed() {
    // What came in while the socket was open leaves no mark on the group.
    ActivityStore.MarkGroupAsSeen(this.Params);
  }

  override componentWillUnmount() {
    // The throttle may still hold a trailing call, which would otherwise run after the feed is
    // gone.
    this.sendTyping.cancel();
  }

  /** The user's own, which never waits behind the button. */
  addComment(comment: CommentModel) {
    this.onceLoaded(() => this.held.prepend([comment]));
    this.scrollToTop();
  }

  /** After a refresh the row has another model than the one that was edited. */
  showEdit(edited: CommentModel) {
    for (const shown of this.commentsWith(edited.id)) {
      // The model that was edited has the new text already, and a deleted one must not get its
      // text back.
      if (shown !== edited && !shown.isDeleted) shown.edit(edited.content);
    }
  }

  readonly scrollToTop = () => this.scrollView?.scrollToTop();

  readonly sendTyping = throttle(() => {
    if (AuthStore.UserId) this.SendSocketEvent(GroupFeedSocketEvents.UserTyping);
  }, TypingThrottleTimeMs);

  private commentsWith(commentId?: Id | null) {
    return this.comments.filter(({ id }) => isSameId(id, commentId));
  }

  private onceLoaded(apply: () => void) {
    // A closure and not the event is queued, so each kind of event can wait in the same line and
    // keep its order.
    if (this.early) this.early.push(apply);
    else apply();
  }

  @action private receive(items: readonly Item[], display: string | null = null) {
    // An ordinary arrival passes no text, so after a refreshed page has shown "New comments" the
    // next live comment brings the count back.
    this.bufferDisplay = display;
    this.held.receive(...items);
  }

  private readonly setScrollView = action((scrollView: ScreenScrollView | null) => {
    this.scrollView = scrollView;
  });

  private readonly refresh = () => this.Request('Default', { isRefresh: true });

  private readonly loadMore = () => {
    // The end of the list may be reached again while a page is on its way, and that must not ask
    // for the same page twice.
    if (!this.Fetching.Default) void this.Request('Default', { isNextPage: true });
  };

  private readonly showReplies: CommentHandler = ({ id }) => openThread(this.subject, { id, ...this.Params });

  private readonly reply: CommentHandler = ({ id }) =>
    openThread(this.subject, { id, ...this.Params }, { autoFocus: true });

  private renderItems(options: Pick<GroupsScreenFeedProps, 'onEdit' | 'canModerateGroup'>) {
    // A deleted comment draws nothing.
    const items = this.held.comments.filter((item) => !isComment(item) || item.content);
    // Checked after the filter: a list of nothing but deleted comments counts as empty.
    if (items.length === 0) {
      const phrase = 'Recent group comments\nwill show here';
      return <EmptyState displayIcon="comment" displayPhrase={phrase} style={styles.empty} />;
    }
    // A comment and an entity may have the same id, so the prefixes keep their keys apart.
    return items.map((item) =>
      isComment(item) ? (
        <Comment
          key={`comment_${item.id}`}
          {...this.subject}
          comment={item}
          hideGroupName
          onReply={this.reply}
          onLoadReplies={this.showReplies}
          onBlock={this.refresh}
          {...options}
        />
      ) : (
        <GroupFeedItem key={`entity_${item.id}`} item={item} {...this.lines} />
      ),
    );
  }

  // Observed apart: a count that runs up draws nothing but the button.
  private readonly renderBufferButton = () => {
    // Pressing the button just scrolls up. Crossing the threshold on the way runs the reaction
    // that ends the waiting.
    const count = this.held.buffer.length;
    if (count === 0) return null;
    return (
      <FeedBufferButton
        display={this.bufferDisplay}
        count={count}
        label="new comment"
        onPress={this.scrollToTop}
      />
    );
  };

  override render() {
    const { onEdit, canModerateGroup } = this.props;
    const load = this.Load();
    // PageEnd is keyed by the length of the list, so a page that adds items mounts it anew and its
    // end can be reached again. Once the list has ended it gets null and asks for no more.
    return (
      <View style={styles.feed}>
        <ScreenScrollView
          ref={this.setScrollView}
          testID="groupFeed"
          contentContainerStyle={styles.content}
          isLoading={this.LoadingMore.Default}
          isRefreshing={this.Refreshing.Default}
          onRefresh={this.refresh}
        >
          <Loaded load={load}>{() => this.renderItems({ onEdit, canModerateGroup })}</Loaded>
          <PageEnd key={this.held.comments.length} onReached={this.held.hasEnded ? null : this.loadMore} />
        </ScreenScrollView>
        <Observer>{this.renderBufferButton}</Observer>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  feed: { flex: 1 },
  // Room for the spinner of the next page.
  content: { paddingTop: 4, paddingBottom: 48 },
  empty: { minHeight: 300 },
});
