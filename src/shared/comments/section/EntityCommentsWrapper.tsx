/*
 * Lays out a page that can be commented on and carries what passes between its list, its composer
 * and its scroll view. It first asks which groups fit the entity; from the answer and the group
 * asked for it derives the one group that list and composer both work in. The three children
 * report themselves through refs kept as observables, so they appear in turn: the list needs the
 * scroll view, and the composer needs the list. With a commentId the page is a thread, and the
 * parent comment held by the list decides whether there is a composer at all.
 */
import { omit } from 'es-toolkit';
import throttle from 'es-toolkit/compat/throttle';
import { action, actionBound, computed, observable, observableRef, when } from 'mobx';
import { observer } from 'mobx-react';
import type { RefObject } from 'react';
import { type LayoutChangeEvent, StyleSheet, View, type ViewInstance } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { GroupUnseenInfo } from '@/api/records/groups';
import {
  ActivityEntities,
  CommentViewFrames,
  CommentViews,
  KivoGroupId,
  TypingThrottleTimeMs,
} from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ProductStore } from '@/core/stores/ProductStore';
import { isSameId } from '@/core/tools/isSameId';
import type { CommentModel } from '@/models/fans/CommentModel';
import { Navigation } from '@/navigation/Navigation';
import { readInOrder } from '@/platform/input/readingOrder';
import { subjectOf } from '@/shared/comments/CommentSubject';
import { AddCommentControl } from '@/shared/comments/composer/AddCommentControl';
import { CommentSuggestions } from '@/shared/comments/composer/CommentSuggestions';
import type { TypingCount } from '@/shared/comments/composer/TypingCounts';
import { Comments } from '@/shared/comments/list/Comments';
import { CommentsNotice } from '@/shared/comments/list/CommentsNotice';
import { openLinkedThread, openThread } from '@/shared/comments/openThread';
import { GroupExploreContent } from '@/shared/groups/GroupExploreContent';
import { GroupTools } from '@/shared/groups/GroupTools';
import { Loaded } from '@/ui/feedback/Loaded';
import { KeyboardSpacer } from '@/ui/inputs/KeyboardSpacer';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { type CommentView, CommentViewSelector } from './CommentViewSelector';
import { chooseGroup } from './chooseGroup';
import type { EntityCommentsWrapperProps } from './EntityCommentsWrapperProps';
import { NewCommentsButton } from './NewCommentsButton';
import { RepliesBar } from './RepliesBar';

/** How far under the top a new comment comes to stand. */
const RowOffset = 96;

const manageGroups = () => Navigation.GroupsManage.Push();

/** The frame of a page that people comment on: its content, the comments of one group, and the composer. */
@FetchEnabled
@observer
export class EntityCommentsWrapper extends ScreenComponent<EntityCommentsWrapperProps> {
  /**
   * These refs are observable because render reads them: when one is set, the section renders
   * again and can draw the part that waited for it. Only the reference is observed, not the inside
   * of the component.
   */
  @observableRef private accessor commentControl: AddCommentControl | null = null;
  @observableRef private accessor comments: Comments | null = null;
  @observableRef private accessor scrollView: ScreenScrollView | null = null;
  @observable private accessor commentsY = 0;
  /** The group asked for, which the user may be unable to use here. */
  @observable private accessor askedGroupId: Id =
    Number(this.props.params?.section) || Number(this.props.groupId) || ProductStore.LastGroupId;
  /**
   * The route's order comes first; failing that, a game begins with Recent and anything else with
   * Top. The pair is replaced as a whole, so observing the reference is enough.
   */
  @observableRef private accessor shown: CommentView = {
    view:
      this.props.params?.commentView ??
      (this.props.entityType === ActivityEntities.Game ? CommentViews.Recent : CommentViews.Top),
    viewFrame: CommentViewFrames.Default,
  };
  @observableRef private accessor groupUnseenInfo: GroupUnseenInfo = {};
  @observableRef private accessor ephemeralKeys: string[] | undefined = undefined;
  /**
   * Not observable, as nothing is drawn from it.
   */
  private hasOpenedNested = false;

  Fetch = { Default: () => Api.Group.GetGroupUnseenInfo(subjectOf(this.props)) };

  HandleFetch: FetchHandlers<EntityCommentsWrapper> = {
    Default: ({ groupUnseenInfo, groupKeys }) => {
      // The asked group's entry is left out, since its comments are the ones about to be read. The
      // record is keyed by strings, hence the conversion of the id.
      this.groupUnseenInfo = omit(groupUnseenInfo ?? {}, [String(this.askedGroupId)]);
      this.ephemeralKeys = groupKeys ?? undefined;
    },
  };

  /** It is known which groups can be used here. */
  @computed get hasLoaded() {
    return this.Load().HasLoaded;
  }

  /**
   * Follows the user's groups, the asked id and the entity's keys. After the user leaves the asked
   * group this moves to the first that fits, while askedGroupId stays as it was.
   */
  @computed private get group() {
    return chooseGroup(AuthStore.Groups, this.askedGroupId, this.ephemeralKeys);
  }

  /**
   * Undefined only for a signed-in user without a fitting group, for whom renderComments offers
   * groups to explore. Signed out, everyone reads Kivo's group.
   */
  private get groupId() {
    return AuthStore.LoggedIn ? this.group?.id : KivoGroupId;
  }

  /** Kivo's own group stands for all of the user's groups. */
  private get sectionGroupId() {
    // The null also goes to the heading, which then names no group, and into the key of the list.
    return GroupTools.GetIsKivoGroupId(this.groupId) ? null : this.groupId;
  }

  /** A thread is read in its own group or not at all. */
  private get isGroupInaccessible() {
    // Elsewhere the fallback of chooseGroup is welcome, but here it would show a thread under the
    // wrong group. Asked for 9 with groups 1 and 2, the derived group is 1 or 2, never 9, so the
    // thread is refused.
    return Boolean(this.props.commentId) && !isSameId(this.askedGroupId, this.groupId);
  }

  override componentDidMount() {
    const { params, commentId } = this.props;
    // A thread does not open a further one, and the flag keeps the link from being followed twice
    // by the same instance.
    if (!params?.nestedId || commentId || this.hasOpenedNested) return;
    this.hasOpenedNested = true;
    // Without a section Number gives NaN, which becomes undefined here instead of passing for an
    // id.
    const comment = { id: params.nestedId, groupId: Number(params.section) || undefined };
    openLinkedThread(this.props, comment, { autoFocus: Boolean(params.isCommentEntryWithReply) });
  }

  override componentDidUpdate(before: EntityCommentsWrapperProps) {
    // The page has loaded after all: what failed with it will too.
    if (this.props.content && !before.content && this.FetchFailed.Default) void this.Request();
  }

  readonly focus = () => void this.commentControl?.focus();

  /**
   * The ref callbacks are fields so that they stay the same function: React calls a changed one
   * with null and then the instance, and each of these writes would bring on another render. On
   * unmount they receive null, which is how the section learns that a part is gone.
   */
  private readonly setCommentControl = action((control: AddCommentControl | null) => {
    this.commentControl = control;
  });

  private readonly setComments = action((comments: Comments | null) => {
    this.comments = comments;
  });

  private readonly setScrollView = action((scrollView: ScreenScrollView | null) => {
    this.scrollView = scrollView;
  });

  /** By the height of what stands above the list: a browser does not tell a view that it was pushed down. */
  @actionBound private handleHeadLayout({ nativeEvent }: LayoutChangeEvent) {
    // The head is the first thing in the scroll view, so its height is also the offset at which
    // the list begins.
    this.commentsY = nativeEvent.layout.height;
  }

  @actionBound private handleViewChange(chosen: CommentView) {
    // The pair is part of the list's key, so this mounts a new list in the chosen order.
    this.shown = chosen;
  }

  /**
   * Moves reading and writing together, as both groups derive from askedGroupId. The unseen entry
   * of the chosen group goes, as it does on load; omit returns a new record, which is what an
   * observed reference needs to notice the change.
   */
  @actionBound private handleGroupChange(groupId: Id) {
    this.askedGroupId = groupId;
    this.commentControl?.onClearTyping();
    this.groupUnseenInfo = omit(this.groupUnseenInfo, [String(groupId)]);
  }

  private readonly handleReply = async (comment: CommentModel) => {
    // Among all comments a reply is written in the comment's own thread, so that opens with the
    // keyboard ready.
    if (!this.props.commentId) return openThread(this.props, comment, { autoFocus: true });
    // The composer mounts only after the list and its parent comment are there, so a reply asked
    // for early waits. Where no composer comes, as with closed replies, this simply stays pending.
    await when(() => this.commentControl !== null);
    this.commentControl?.onReplyTo(comment);
  };

  private readonly handleEdit = (comment: CommentModel) => void this.commentControl?.onEdit(comment);

  /**
   * The user's own comment enters the list from here; the copy that the socket sends back is left
   * out.
   */
  private readonly handleCommentAdded = (comment: CommentModel) => this.comments?.addComment(comment);

  private readonly handleCommentEdited = (comment: CommentModel) => this.comments?.showEdit(comment);

  /**
   * What the list hears of others typing goes to the composer to be shown; handleOwnTyping goes
   * the other way.
   */
  private readonly handleTyping = (count: TypingCount) => this.commentControl?.typing(count);

  /**
   * The first key press sends at once, later ones only after the interval. With trailing off,
   * nothing is sent once the user has stopped typing.
   */
  private readonly handleOwnTyping = throttle(
    () => this.comments?.sendTyping(this.groupId),
    TypingThrottleTimeMs,
    {
      trailing: false,
    },
  );

  private readonly handleRefresh = () => {
    this.props.onRefresh?.();
    // Until the groups are known there is no list to refresh, so the pull repeats the request for
    // them instead.
    if (this.hasLoaded) void this.comments?.refresh();
    else void this.Request();
  };

  private readonly scrollToRow = (row: RefObject<ViewInstance | null>) =>
    this.scrollView?.scrollChildIntoView(row, { topOffset: -RowOffset });

  private readonly scrollToComments = () => this.scrollView?.scrollTo(this.commentsY);

  private renderViewSelector() {
    const { entityType, content, pulse, commentId } = this.props;
    // The heading needs a known group and a count to show, and a thread has no choice of order.
    if (!this.hasLoaded || !content || commentId || !AuthStore.LoggedIn) return null;
    return (
      <CommentViewSelector
        {...this.shown}
        entityType={entityType}
        content={content}
        pulse={pulse}
        sectionGroupId={this.sectionGroupId}
        selectedGroup={this.group}
        onChange={this.handleViewChange}
      />
    );
  }

  private renderComments() {
    const { entityType, entityId, commentId, content, period, isReplay, navigation } = this.props;
    const { scrollView, sectionGroupId, shown } = this;
    // On the first render the scroll view's ref is still empty; setting it renders again. Outside
    // a thread the content must be there too.
    if (!scrollView || !(content || commentId)) return null;
    // Stands before the check for a missing group, since a thread can fail both: its reader should
    // be told about that group, not be offered others.
    if (this.isGroupInaccessible) {
      const viewGroup = () => Navigation.Group.Push({ groupId: this.askedGroupId });
      return <CommentsNotice text="Not a member of this group" action="View group" onPress={viewGroup} />;
    }
    if (!this.groupId) {
      return (
        <GroupExploreContent
          entityType={entityType}
          entityId={entityId}
          sport={content?.sport}
          type="commentUpsell"
        />
      );
    }
    // A thread is the same whatever other groups there are, and a new list would take the draft of a reply with it.
    const numGroups = commentId ? 0 : AuthStore.Groups.length;
    // A change in any part of the key mounts a fresh list in place of resetting the old one. The
    // number of groups belongs to it because Kivo's group stands for all of them, so joining or
    // leaving one changes what is to be read.
    return (
      <Comments
        key={[shown.view, shown.viewFrame, sectionGroupId, numGroups, period].join()}
        ref={this.setComments}
        {...subjectOf(this.props)}
        {...shown}
        commentId={commentId}
        content={content}
        period={period}
        isReplay={isReplay}
        navigation={navigation}
        scrollView={scrollView}
        sectionGroupId={sectionGroupId}
        commentsY={this.commentsY}
        onReply={this.handleReply}
        onEdit={this.handleEdit}
        onTyping={this.handleTyping}
        onScrollToNode={this.scrollToRow}
        onManageGroups={manageGroups}
      />
    );
  }

  private renderComposer() {
    const { params, autoFocus, content, period, isReplay, onCloseWhenEmpty } = this.props;
    const { comments, group, groupId, groupUnseenInfo, ephemeralKeys } = this;
    // Null makes render put a keyboard spacer in the composer's place.
    if (!comments || !AuthStore.UserId) return null;
    if (this.props.commentId) {
      const { parentComment } = comments;
      // The parent is missing while it loads or when it was not found, and a deleted one can no
      // longer be answered.
      if (!parentComment || parentComment.isDeleted) return null;
      if (!comments.takesReplies) return <RepliesBar parentComment={parentComment} />;
    }
    // Keyed by the user, so a change of account starts a new composer and carries no draft over.
    return (
      <AddCommentControl
        key={AuthStore.UserId}
        ref={this.setCommentControl}
        {...subjectOf(this.props)}
        content={content}
        period={period}
        isReplay={isReplay}
        onCloseWhenEmpty={onCloseWhenEmpty}
        group={group}
        groupId={groupId}
        groupUnseenInfo={groupUnseenInfo}
        ephemeralKeys={ephemeralKeys}
        autoFocus={params?.isCommentEntry || autoFocus}
        canComment={GroupTools.CanCommentInGroup({ group })}
        canReply={GroupTools.CanCommentInGroup({ group, isReply: true })}
        commentId={comments.parentCommentId}
        parentCommentGroupId={comments.parentCommentGroupId}
        onTyping={this.handleOwnTyping}
        onGroupChange={this.handleGroupChange}
        onCommentAdded={this.handleCommentAdded}
        onCommentEdited={this.handleCommentEdited}
      />
    );
  }

  override render() {
    const { content, commentId, viewSelectorPosition, background, children } = this.props;
    const { comments } = this;
    /** A page that has no content yet tells of its own failure: one is enough. */
    const isHeadAlone = !content && !commentId && Boolean(children);
    // Built during this render, so that MobX ties what it reads to this component. Loaded receives
    // the finished element and mounts it only when it calls the function.
    const list = this.renderComments();
    const isSelectorFixed = viewSelectorPosition === 'top';
    // Only the head and the list scroll. A selector fixed at the top, the suggestions, the
    // composer and the button for new comments are siblings of the scroll view.
    return (
      <View style={styles.section}>
        {isSelectorFixed && this.renderViewSelector()}
        <ScreenScrollView
          ref={this.setScrollView}
          testID="comments"
          style={background}
          alwaysBounceVertical={!commentId}
          isLoading={comments?.LoadingMore.Default}
          isRefreshing={comments?.Refreshing.Default}
          onRefresh={this.handleRefresh}
        >
          <View onLayout={this.handleHeadLayout} style={isHeadAlone && styles.alone}>
            {children}
            {!isSelectorFixed && this.renderViewSelector()}
          </View>
          {!isHeadAlone && (
            <Loaded load={this.Load()} placeholder={children ? null : undefined}>
              {() => list}
            </Loaded>
          )}
        </ScreenScrollView>
        <CommentSuggestions commentControl={this.commentControl} />
        {this.renderComposer() ?? <KeyboardSpacer useTextInputBuffer />}
        {comments && <NewCommentsButton list={comments} onPress={this.scrollToComments} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({ section: { flex: 1, ...readInOrder }, alone: { flexGrow: 1 } });
