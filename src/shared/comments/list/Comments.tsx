/*
 * Loads the comments on one subject page by page, or the replies to one comment, and mixes in what
 * the socket pushes. Pages go through `fetchPage` and `HandleFetch` into `held`. Pushed records
 * first wait in `live`, until a reaction finds that slow mode lets them show; then they become
 * models in `held`, which shows them in batches. Another reaction pauses `held` while the reader
 * is scrolled down. What is drawn is `held.comments`, filtered by slow mode once more, since pages
 * can bring comments that are ahead of the delay.
 */
import { difference } from 'es-toolkit';
import throttle from 'es-toolkit/compat/throttle';
import { action, compareShallow, computed, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import type { ContextType } from 'react';
import { Api } from '@/api/Api';
import type { CommentRecord } from '@/api/records/comments';
import type { Id } from '@/api/records/common';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import {
  CommentSocketEvents,
  type CommentViewFrames,
  type CommentViews,
  SocketTypes,
  TypingThrottleTimeMs,
} from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers, type FetchOptions } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled, type SocketProps } from '@/core/screens/SocketEnabled';
import { isSameId } from '@/core/tools/isSameId';
import { CommentModel } from '@/models/fans/CommentModel';
import { type CommentSubject, subjectOf } from '@/shared/comments/CommentSubject';
import { operationsOf } from '@/shared/comments/commentOperations';
import { openThread } from '@/shared/comments/openThread';
import type { CommentedContent } from '@/shared/comments/section/EntityCommentsWrapperProps';
import { gameTalkedAbout, isWrittenSoFar } from '@/shared/games/writtenSoFar';
import { GroupTools } from '@/shared/groups/GroupTools';
import { AnimationTools } from '@/ui/AnimationTools';
import { PageEnd } from '@/ui/lists/PageEnd';
import type { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { ScreenContext } from '@/ui/ScreenContext';
import { BufferingScrollThreshold, CommentBuffers, takeKarma } from './CommentBuffers';
import { CommentsDisplay, type CommentsDisplayProps } from './CommentsDisplay';

type HandedOn = 'commentId' | 'isReplay' | 'onReply' | 'onEdit' | 'onManageGroups' | 'onScrollToNode';

/** What it lists is fixed for its life: key it by group, view and period. */
interface CommentsProps extends CommentSubject, SocketProps, Pick<CommentsDisplayProps, HandedOn> {
  /** Without it, the comments of all of the user's groups. */
  sectionGroupId?: Id | null;
  view: CommentViews;
  viewFrame: CommentViewFrames;
  period?: Id | null;
  content?: CommentedContent | null;
  scrollView: Pick<ScreenScrollView, 'scrollOffsetY'>;
  /** Where the list begins in the scroll view's content. */
  commentsY: number;
  /**
   * Takes the place of `BufferingScrollThreshold`; 0 counts as a value of its own.
   */
  bufferingScrollThreshold?: number;
  onTyping: (typing: { amount: number; groupId?: Id }) => void;
  /** Off, new comments are there without gliding into place. */
  isVisible?: boolean;
}

/**
 * What `fetchPage` hands to `HandleFetch`.
 */
interface Page {
  comments: CommentModel[];
  parentComment?: CommentModel | null;
  repliesDisabled?: boolean;
  /** The comment behind which it was asked for. */
  afterId?: Id;
}

/**
 * The time between two requests for more in a replay.
 */
const ReplayPollMs = 2600;

/** The live comments on one entity or, with `commentId`, the replies to one of them. */
@SocketEnabled(SocketTypes.Comments)
@FetchEnabled
@ReactionEnabled
@observer
export class Comments extends ScreenComponent<CommentsProps, typeof SocketTypes.Comments> {
  // A getter: Babel miscompiles static fields of a decorated class.
  static override get contextType() {
    return ScreenContext;
  }

  /**
   * Keeps the first parent that an answer brings; later answers do not swap the model.
   */
  @observableRef accessor parentComment: CommentModel | null = null;
  @observable accessor repliesDisabled: boolean | undefined = undefined;

  /** Pushed, and not taken yet. */
  @observableRef private accessor live: readonly CommentRecord[] = [];

  /**
   * Called just before the rows change, so that the animation is set up for that change. A list
   * out of view, or on a screen without focus, changes without one.
   */
  private readonly held = new CommentBuffers(() => {
    const { isFocused } = this.context as ContextType<typeof ScreenContext>;
    const { isVisible = true } = this.props;
    if (isVisible && isFocused.get()) AnimationTools.LayoutDefault();
  });
  private replayPoll?: ReturnType<typeof setInterval>;

  /**
   * Copied from the props once, at construction. Slow mode and `parentCommentId` read these and do
   * not follow later props.
   */
  readonly Params = {
    ...subjectOf(this.props),
    commentId: this.props.commentId,
    sectionGroupId: this.props.sectionGroupId,
    period: this.props.period,
  };

  Reactions = [
    {
      // With the list at 300 and the default threshold of 40, an offset of 340 still counts as the
      // top and 341 pauses the list.
      func: () => {
        const { scrollView, commentsY, bufferingScrollThreshold } = this.observedProps;
        return scrollView.scrollOffsetY > commentsY + (bufferingScrollThreshold ?? BufferingScrollThreshold);
      },
      // Going back above the threshold also shows what has waited meanwhile.
      action: (isScrolledBelowComments: boolean) => this.held.setIsBuffering(isScrolledBelowComments),
    },
    { func: () => this.soFar(this.live).length, action: () => this.takeLive() },
  ];

  Fetch = { Default: (options: FetchOptions) => this.fetchPage(options) };

  HandleFetch: FetchHandlers<Comments> = {
    // `silentRefresh` is looked at before `isRefresh`: a request with both flags goes to
    // `catchUp`, which keeps a reader's place, and not to `replace`.
    Default: ({ comments, parentComment, repliesDisabled, afterId }, { isRefresh, silentRefresh }) => {
      this.repliesDisabled ??= Boolean(repliesDisabled);
      this.parentComment ??= parentComment ?? null;
      if (silentRefresh) this.held.catchUp(comments);
      else if (isRefresh) this.held.replace(comments);
      else this.held.append(comments, afterId);
    },
  };

  SocketHandlers: SocketHandlers<'Comments'> = {
    TypingInfo: ({ map, amount, groupId }) => {
      // The whole report is dropped if the user's own id is in its map.
      if (!(AuthStore.UserId && map?.[AuthStore.UserId])) this.props.onTyping({ amount, groupId });
    },
    CommentAdded: ({ comment }) => {
      // In a list without `commentId` the user's own reply still gets through. It is no row there,
      // but `handleNewComment` has to add it to its parent.
      const belongsHere = !comment.entity && (!comment.parentCommentId || this.props.commentId);
      // The composer has put the user's own comment in already.
      if (!(belongsHere && isSameId(comment.userId, AuthStore.UserId))) this.live = [...this.live, comment];
    },
    // Covers the comments that wait in `held` as well, so that they show later with their new
    // karma.
    CommentKarmaUpdated: ({ karma }) => takeKarma(this.allComments, karma),
    CommentDeleted: ({ commentId }) => {
      // The model stays in its array, so paging can still go on from it; the display leaves out
      // rows without content.
      for (const comment of this.allComments) if (isSameId(comment.id, commentId)) comment.delete();
    },
  };

  /**
   * Counts only what waits for the reader to come back to the top, not what waits for the next
   * flush or for slow mode.
   */
  @computed get numNewComments() {
    return this.held.buffer.length;
  }

  /**
   * In slow mode the filter makes a new array on each run. The shallow comparison keeps the old
   * one while the rows are the same, which spares a render.
   */
  @computed({ equals: compareShallow }) private get shownComments() {
    return this.soFar(this.held.comments);
  }

  /**
   * Undefined also while slow mode holds the parent back; `isBehind` tells that from a parent that
   * is not there.
   */
  @computed private get shownParent() {
    return this.soFar(this.parentComment ? [this.parentComment] : []).at(0);
  }

  /** Something was said, and slow mode has not come to it. */
  @computed private get isBehind() {
    if (this.live.length > 0 || (this.parentComment && !this.shownParent)) return true;
    // With 20 comments held and 17 of them shown, three are still to come.
    return this.shownComments.length < this.held.comments.length;
  }

  /** In slow mode the talk is as late as the game. */
  private soFar<Item extends Pick<CommentRecord, 'createdAt' | 'userId'>>(items: readonly Item[]) {
    // Without a game there is no delay to keep, and the items come back as they are.
    const game = gameTalkedAbout(this.Params, this.observedProps.content);
    return game ? items.filter((item) => isWrittenSoFar(game, item)) : items;
  }

  /** A link may name a reply: the answer tells whose it is. */
  get parentCommentId() {
    return this.parentComment?.id ?? this.Params.commentId;
  }

  get parentCommentGroupId() {
    return this.parentComment?.groupId;
  }

  get takesReplies() {
    // Before the first answer `repliesDisabled` is undefined, which counts as open.
    return !this.repliesDisabled && !this.parentComment?.repliesClosed;
  }

  /**
   * The parent is not part of `held`, so karma, deletions and edits would miss it without this.
   */
  private get allComments() {
    return this.parentComment ? [this.parentComment, ...this.held.all] : this.held.all;
  }

  override componentDidMount() {
    // In a replay the page end is switched off, and this timer alone asks for more. It does not
    // look at `hasEnded`, so it goes on after an empty page.
    if (this.props.isReplay) this.replayPoll = setInterval(this.loadMoreComments, ReplayPollMs);
  }

  override componentWillUnmount() {
    // Without a replay there is no timer, and clearing `undefined` does nothing. The cancel drops
    // a typing event that the throttle still holds, which would otherwise go out after the list is
    // gone.
    clearInterval(this.replayPoll);
    this.sendTyping.cancel();
  }

  /** The user's own, which never waits. */
  addComment(comment: CommentModel) {
    // Goes past both buffers, so it shows even to a reader further down. Like live comments, it
    // cuts the list to its newest 20.
    this.held.prepend([comment]);
  }

  /** After a refresh, or in another view, the row has another model than the one that was edited. */
  showEdit(edited: CommentModel) {
    // If the row has the edited model itself, there is nothing to copy.
    const shown = this.allComments.find(({ id }) => isSameId(id, edited.id));
    if (shown && shown !== edited && !shown.isDeleted) shown.edit(edited.content);
  }

  readonly refresh = () => this.Request('Default', { isRefresh: true });

  readonly loadMoreComments = () => {
    // No next page before the first has arrived, and none while a request is running, or the same
    // place would be asked for twice.
    if (this.HasFetched.Default && !this.Fetching.Default) void this.Request('Default', { isNextPage: true });
  };

  /**
   * However fast somebody types, one event at most goes out per interval; a call held back goes
   * out at its end with the latest group. Without a signed-in user nothing is sent.
   */
  readonly sendTyping = throttle((groupId?: Id | null) => {
    if (AuthStore.UserId) this.SendSocketEvent(CommentSocketEvents.UserTyping, { groupId });
  }, TypingThrottleTimeMs);

  private async fetchPage({ isRefresh }: FetchOptions): Promise<Page> {
    const { view, viewFrame, sectionGroupId, period } = this.props;
    // Comments that came live while the first page was failing are no place to go on from.
    const isFirst = isRefresh || !this.HasFetched.Default;
    const last = isFirst ? null : this.held.lastComment;
    const commentId = this.parentCommentId;
    // Replies go on from an id alone. The list sends the time, karma and group of the last
    // comment, and as `start` the number held: 0 for a first page, 40 behind 40 comments, and
    // nothing on a refresh.
    const page = commentId
      ? await operationsOf(this.props).GetReplies({ commentId, before: last?.id })
      : await Api.Comment.GetComments({
          ...subjectOf(this.props),
          view,
          viewFrame,
          sectionGroupId,
          period,
          before: last?.createdAt,
          beforeValue: last?.originalKarma,
          beforeGroupId: last?.groupId,
          start: isRefresh ? undefined : isFirst ? 0 : this.held.comments.length,
        });
    // Lets `append` notice that the list was cut while the request ran. On a first page it is
    // undefined, and `append` then takes the page unchecked.
    return { ...page, afterId: last?.id };
  }

  @action private takeLive() {
    // If two of three pushed records may show, the watched length is 2; both are taken and it
    // falls to 0. When the third may show it rises to 1, which sets off the reaction again.
    const taken = this.soFar(this.live);
    this.live = difference(this.live, taken);
    for (const comment of taken) this.handleNewComment(comment);
  }

  private handleNewComment(record: CommentRecord) {
    // Stands before the branch for replies, so that these are counted as well.
    if (GroupTools.GetIsKivoGroupId(record.groupId)) this.props.content?.IncrementCommentCount(record.id);
    if (record.parentCommentId && !this.props.commentId) {
      // A reply whose parent is not held is dropped here, as there is no row to add it to.
      this.held.all.find(({ id }) => isSameId(id, record.parentCommentId))?.addReply({ reply: record });
      return;
    }
    // `flashOnly` lets the row flash without asking the list to scroll to it.
    this.held.receive(new CommentModel({ ...record, isNew: true, flashOnly: true }));
  }

  private readonly openReplies = (comment: CommentModel) => openThread(this.props, comment);

  override render() {
    const { commentId, isReplay, onReply, onEdit, onManageGroups, onScrollToNode } = this.props;
    // The key gives `PageEnd` a fresh start whenever the number of held comments changes, so that
    // an end still in view after a short page can be reached again.
    return (
      <>
        <CommentsDisplay
          {...subjectOf(this.props)}
          load={this.Load()}
          comments={this.shownComments}
          isBehind={this.isBehind}
          parentComment={this.shownParent}
          commentId={commentId}
          isReplay={isReplay}
          onReply={this.takesReplies ? onReply : undefined}
          onEdit={onEdit}
          onBlock={this.refresh}
          onLoadReplies={this.openReplies}
          onManageGroups={onManageGroups}
          onScrollToNode={onScrollToNode}
        />
        <PageEnd
          key={this.held.comments.length}
          onReached={isReplay || this.held.hasEnded ? null : this.loadMoreComments}
        />
      </>
    );
  }
}
