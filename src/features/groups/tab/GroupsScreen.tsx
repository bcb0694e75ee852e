/*
 * Chooses which group is shown and joins the parts that work on it: strip, header, feed and
 * composer. The picked id is kept here, and the group itself is looked up in AuthStore, so a group
 * that is gone gives way to the first one left. Feed and composer do not know each other: typing,
 * edits and new comments pass between them through handlers and refs held here. A separate socket
 * marks the other groups that have news. Signed-out users and users without a group get a screen
 * of their own.
 */
import throttle from 'es-toolkit/compat/throttle';
import { action, actionBound, computed, observable, observableRef } from 'mobx';
import { Observer, observer } from 'mobx-react';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { ActivityEntities, SocketTypes, TypingThrottleTimeMs } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { isSameId } from '@/core/tools/isSameId';
import type { CommentModel } from '@/models/fans/CommentModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { AddCommentControl } from '@/shared/comments/composer/AddCommentControl';
import { CommentSuggestions } from '@/shared/comments/composer/CommentSuggestions';
import { GroupTools } from '@/shared/groups/GroupTools';
import { CreateAccount } from '@/shared/signup/CreateAccount';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { GroupsScreenFeed, type PassCountInfo } from './GroupsScreenFeed';
import { GroupsScreenHeader } from './GroupsScreenHeader';
import { GroupsScreenSelector } from './GroupsScreenSelector';

/** The Group tab: the user's groups in a strip, and beside it one of them to read and write in. */
@SocketEnabled(SocketTypes.Groups)
@ReactionEnabled
@observer
export class GroupsScreen extends ScreenComponent<ScreenProps<'Groups'>> {
  /** The group picked last, which the user may have left since. */
  @observable private accessor _groupId: Id | null = null;
  /** Raised for a fresh feed of the same group. */
  @observable private accessor feedNonce = 1;
  /**
   * Observable, since the strip and the suggestions are drawn from it. Null while no composer is
   * mounted, as in a group without general comments.
   */
  @observableRef private accessor commentControl: AddCommentControl | null = null;
  /**
   * Kept after a change of group. It carries its group's id, so the header can tell whether it
   * applies.
   */
  @observableRef private accessor passCountInfo: PassCountInfo | null = null;
  private readonly feed = createRef<GroupsScreenFeed>();

  SocketHandlers: SocketHandlers<'Groups'> = {
    // The marks as the server has them at the start of a connection; GroupUpdated adds to them
    // from there.
    InitialData: ({ unseenInfo }) =>
      ActivityStore.SetGroupUnseenInfo({ userId: AuthStore.UserId, groupUnseenInfo: unseenInfo }),
    GroupUpdated: ({ groupId, userId }) => {
      // The user's own activity is no news to them, and what happens in the group on display is
      // seen already.
      if (isSameId(userId, AuthStore.UserId) || isSameId(groupId, this.selectedGroup?.id)) return;
      ActivityStore.MarkGroupAsUpdated({ groupId });
    },
  };

  Reactions = [
    {
      func: () => HomeStore.groups,
      action: (isPressedAgain: true | null) => {
        // Null passes by without a scroll, so the value can be cleared after use.
        if (!isPressedAgain) return;
        this.feed.current?.scrollToTop();
        HomeStore.ClearGroups();
      },
    },
  ];

  @computed private get selectedGroup(): GroupRecord | undefined {
    // A pick that is no longer among the user's groups falls back to the first. With no groups at
    // all this is undefined, and render offers to join some.
    return AuthStore.GroupsById[this._groupId ?? ''] ?? AuthStore.Groups[0];
  }

  /**
   * One function for the life of the screen: with a new one at each draw, React would clear and
   * set the ref every time, and each write would wake the observers.
   */
  private readonly setCommentControl = action((control: AddCommentControl | null) => {
    this.commentControl = control;
  });

  @actionBound private handleGroupChange(groupId: Id) {
    // This alone swaps feed and composer, since both are keyed by the group's id.
    this._groupId = groupId;
    ActivityStore.MarkGroupAsSeen({ groupId });
  }

  @actionBound private handleReset() {
    // The number is part of the feed's key: for group 7 it goes from "7_1" to "7_2", so React
    // drops the old feed with all its state and mounts one that loads from the start.
    this.feedNonce += 1;
  }

  @actionBound private handlePassCountInfo(info: PassCountInfo) {
    this.passCountInfo = info;
  }

  private async explore() {
    const { groupId, isCreate } = await ModalStore.Modals.GroupExplore();
    // Set even if the modal was closed without a choice.
    ProductStore.SetIntroFlag('createOrJoinGroups');
    if (!groupId) return;
    // A newly made group also opens on its own page, while the tab behind it changes to that
    // group.
    if (isCreate) void Navigation.Group.Push({ groupId, isCreate });
    this.handleGroupChange(groupId);
  }

  private readonly handleUpsell = () => void this.explore();

  /**
   * Does nothing in a group without a composer.
   */
  private readonly handleTyping = (count: { amount: number }) => this.commentControl?.typing(count);

  /**
   * Typing in the composer tells the feed, which owns the socket of the group. With no trailing
   * call, nothing is sent later on behalf of a composer that has stopped. The ref is read at the
   * time of the call and so finds the feed that is mounted then.
   */
  private readonly handleOwnTyping = throttle(() => this.feed.current?.sendTyping(), TypingThrottleTimeMs, {
    trailing: false,
  });

  /**
   * The first half of an edit: the row's comment goes to the composer. The composer hands the
   * edited comment to handleCommentEdited, which has the feed bring its own model up to date.
   */
  private readonly handleEdit = (comment: CommentModel) => void this.commentControl?.onEdit(comment);

  private readonly handleCommentEdited = (comment: CommentModel) => this.feed.current?.showEdit(comment);

  /** Another group may be shown by the time that the answer comes. */
  private readonly handleCommentAdded = (comment: CommentModel) => {
    if (isSameId(comment.groupId, this.selectedGroup?.id)) this.feed.current?.addComment(comment);
  };

  // Observed apart: the feed is not drawn again when the keyboard comes and goes.
  private readonly renderStrip = () => (
    <GroupsScreenSelector
      groupId={this.selectedGroup?.id}
      isHidden={!AppConfig.IsWeb && this.commentControl?.isFocused}
      onGroupChange={this.handleGroupChange}
      onUpsell={this.handleUpsell}
    />
  );

  /**
   * Keyed by group, so text typed for one group does not carry over into the next.
   */
  private renderComposer(group: GroupRecord) {
    return (
      <>
        <CommentSuggestions commentControl={this.commentControl} />
        <AddCommentControl
          key={group.id}
          ref={this.setCommentControl}
          group={group}
          groupId={group.id}
          entityType={ActivityEntities.Group}
          entityId={group.id}
          canComment={GroupTools.CanCommentInGroup({ group })}
          canReply={GroupTools.CanCommentInGroup({ group, isReply: true })}
          onCommentAdded={this.handleCommentAdded}
          onCommentEdited={this.handleCommentEdited}
          onTyping={this.handleOwnTyping}
        />
      </>
    );
  }

  override render() {
    const { selectedGroup: group } = this;
    if (!AuthStore.LoggedIn) {
      return <CreateAccount style={{ marginTop: StyleConstants.HeaderHeight + WindowStore.insets.top }} />;
    }
    // Comes after the check for a login, so somebody signed out is asked to sign up and not to
    // join.
    if (!group) {
      return (
        <EmptyState displayType="emptyGroups">
          <PrimaryButton text="Join groups" size="lg" onPress={this.handleUpsell} style={styles.join} />
        </EmptyState>
      );
    }
    // Without general comments the feed gets no onEdit either, as there would be no composer to
    // edit in.
    return (
      <View style={styles.screen}>
        <Observer>{this.renderStrip}</Observer>
        <View style={styles.group}>
          <GroupsScreenHeader selectedGroup={group} groupId={group.id} passCountInfo={this.passCountInfo} />
          {/* The suggestions cover this, and not the header. */}
          <View style={styles.group}>
            <GroupsScreenFeed
              key={`${group.id}_${this.feedNonce}`}
              ref={this.feed}
              groupId={group.id}
              navigation={this.props.navigation}
              onReset={this.handleReset}
              onTyping={this.handleTyping}
              onPassCountInfo={this.handlePassCountInfo}
              canModerateGroup={GroupTools.CanModerateGroup({ group })}
              onEdit={group.hasComments ? this.handleEdit : undefined}
            />
            {group.hasComments && this.renderComposer(group)}
          </View>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row' },
  group: { flex: 1 },
  join: { marginTop: 24 },
});
