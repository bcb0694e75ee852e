/*
 * Loads the group named in the route and keeps its page in step with what the user does to it.
 * Answers land in `group`, from which `render` draws everything and which the buttons hand back to
 * the handlers. Small changes are patched in by `show` once the server has agreed, while joining
 * or editing loads the group anew. Avatar, mute and leave share `change`, so they exclude one
 * another, and while it is busy the reaction to `AuthStore` holds still.
 */
import { action, actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { GroupRecord } from '@/api/records/groups';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ErrorService } from '@/core/ErrorService';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { EditableGroupAvatar } from '@/features/groups/EditableGroupAvatar';
import { confirmLeaving, leaveGroup } from '@/features/groups/leaveGroup';
import { uploadGroupAvatar } from '@/features/groups/uploadGroupAvatar';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { GroupTools } from '@/shared/groups/GroupTools';
import { AvatarSize, pickImage } from '@/shared/images/pickImage';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { KeyboardSpacer } from '@/ui/inputs/KeyboardSpacer';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { GroupControls } from './GroupControls';
import { GroupFacts } from './GroupFacts';
import { GroupMembers } from './GroupMembers';

/** A group's page: what it is, what the user can do about it, and who is in it. */
@FetchEnabled
@ReactionEnabled
@observer
export class GroupScreen extends ScreenComponent<ScreenProps<'Group'>> {
  /**
   * Observed by reference: a new record redraws the page, a field changed inside the old one would
   * not. `show` also relies on this identity to tell whether the record was replaced.
   */
  @observableRef private accessor group: GroupRecord | null = null;
  /** Each answer starts the member search afresh, under its first filter. */
  @observable private accessor searchNonce = 0;
  /**
   * Taken once, so new route parameters on a mounted screen do not switch the group.
   */
  private readonly groupId = this.props.route.params.groupId;
  /**
   * True only until the first answer, so that the invitation opens once for a new group and not
   * after every reload.
   */
  private IsCreate = this.props.route.params.isCreate;

  /**
   * Has to stand above `Fetch`, which reads it while the fields are being initialised.
   */
  private readonly load = () => Api.Group.GetGroupForUser({ groupId: this.groupId });

  /** `Facts` leaves the member search as it is. */
  Fetch = { Default: this.load, Facts: this.load };

  HandleFetch: FetchHandlers<GroupScreen> = {
    Default: ({ group }) => {
      this.group = group;
      this.searchNonce += 1;
      // Not awaited, so the page is there behind the modal.
      if (this.IsCreate) void ModalStore.Modals.GroupInvite({ group });
      this.IsCreate = false;
    },
    // Used after a member was managed. Raising `searchNonce` here would remount the member list,
    // and with it lose the chosen filter and the typed text.
    Facts: ({ group }) => {
      this.group = group;
    },
  };

  Reactions = [
    {
      // Reduced to a boolean so that only joining or leaving changes the value, not an update to
      // the group's stored record.
      func: () => Boolean(AuthStore.GroupsById[this.groupId]),
      // Left or joined on a page above, or put out of it. Whoever leaves here goes back instead.
      action: () => this.change.IsBusy || this.Request(),
    },
  ];

  /** One change at a time, shown by the spinner over the avatar. */
  private readonly change = oneAtATime((work: () => Promise<unknown>) => work());

  /**
   * Makes a copy instead of writing to the record, as only a new reference is noticed. `changed`
   * must be the record that the handler was given, not a copy of it.
   */
  @action private show(changed: GroupRecord, fields: Partial<GroupRecord>) {
    // Otherwise it was loaded anew meanwhile, perhaps for another account.
    if (this.group === changed) this.group = { ...changed, ...fields };
  }

  private changeAvatar(group: GroupRecord) {
    return this.change(async () => {
      try {
        // The picker runs inside `change` too, so the avatar counts as busy from the press on. The
        // `await` within the `try` brings a rejected pick or upload to the `catch`.
        this.show(group, { avatar: await uploadGroupAvatar(group.id, await pickImage(AvatarSize)) });
      } catch (error) {
        void ErrorService.HandleImagePickerError(error);
      }
    });
  }

  /**
   * Bound, because it is passed on as a plain prop. The request, the toast and the new value all
   * go by the record as it was at the press: a muted group is unmuted, reported as 'Group unmuted'
   * and shown with `isMuted` false.
   */
  @actionBound private toggleMute(group: GroupRecord) {
    const toggle = group.isMuted ? Api.Group.UnmuteGroup : Api.Group.MuteGroup;
    return this.change(async () => {
      // A failed request ends here, with the switch as it was and no success toast.
      if (!(await send(toggle({ groupId: group.id })))) return;
      ToastStore.Success({ message: group.isMuted ? 'Group unmuted' : 'Group muted' });
      this.show(group, { isMuted: !group.isMuted });
    });
  }

  private readonly leave = async ({ id }: GroupRecord) => {
    // Asked outside `change`, so that the page is not busy while the question is open.
    if (!(await confirmLeaving())) return;
    // The reaction does nothing while this runs, so the page has to see to the outcome itself: it
    // either goes back or loads the group as an outsider sees it.
    await this.change(async () => {
      if (!(await leaveGroup(id))) return;
      // Going back would close whatever the user has opened while waiting.
      if (this.props.navigation.isFocused()) this.props.navigation.goBack();
      else await this.Request();
    });
  };

  private readonly join = async (group: GroupRecord) => {
    if (!(await AuthStore.VerifyLoggedIn())) return;
    const { confirmed } = await ModalStore.Modals.GroupJoin({ group });
    // A full reload rather than `show`: it also raises `searchNonce`, so the member list starts
    // anew with the user's new standing.
    if (confirmed) await this.Request();
  };

  private readonly openSettings = (group: GroupRecord) =>
    GroupTools.CanManageGroup({ group }) ? this.manage(group) : this.openMenu(group);

  /**
   * The modal reports what was done or what is wanted, and the first flag that is set decides. A
   * deleted or transferred group closes the page, whereas leaving and muting are still to be done,
   * and `leave` asks its own question. With no flag set something may have been edited, so the
   * group is loaded again.
   */
  private async manage(group: GroupRecord) {
    const { isDeleted, isTransferred, hasLeft, muteToggled } = await ModalStore.Modals.GroupManage({ group });
    if (isDeleted || isTransferred) {
      ToastStore.Success({ message: isDeleted ? 'Group deleted!' : 'Group admin transferred!' });
      this.props.navigation.goBack();
    } else if (hasLeft) await this.leave(group);
    else if (muteToggled) await this.toggleMute(group);
    else await this.Request();
  }

  private async openMenu(group: GroupRecord) {
    // An option that does not apply becomes `false` and is filtered out, so the admin gets no
    // 'Leave group'.
    const options = [
      { value: 'togglemute', label: group.isMuted ? 'Unmute group' : 'Mute group' },
      GroupTools.CanModerateGroup({ group }) && {
        value: 'managebannedusers',
        label: 'Manage banned members',
      },
      group.adminUserId !== AuthStore.UserId && {
        value: 'leave',
        label: 'Leave group',
        labelColor: 'red' as const,
      },
    ].filter((option) => option !== false);
    // If `value` matches no option, none of the branches below runs.
    const { value } = await ModalStore.Modals.Menu({ options });
    if (value === 'togglemute') await this.toggleMute(group);
    if (value === 'managebannedusers') await ModalStore.Modals.GroupBannedUsersManage({ groupId: group.id });
    if (value === 'leave') await this.leave(group);
  }

  private renderGroup(group: GroupRecord) {
    // Comes before all else, so even the admin of a deleted group gets no buttons.
    if (group.deletedAt) {
      return (
        <KivoText color="secondary" centered style={styles.text}>
          Group has been deleted
        </KivoText>
      );
    }
    // Decides between the members and the notice. A private group still shows an outsider its
    // facts and the Join button, but not who is in it. A managed group has neither controls nor
    // members, and shows its description instead.
    const isOpenToUser = group.isPublic || group.isMember;
    return (
      <>
        <ScrollView
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          style={styles.upper}
          contentContainerStyle={styles.head}
        >
          <EditableGroupAvatar
            name={group.name}
            avatar={group.avatar}
            size={88}
            isLoading={this.change.IsBusy}
            onPress={GroupTools.CanManageGroup({ group }) ? () => this.changeAvatar(group) : undefined}
          />
          <GroupFacts group={group} />
          {!group.isManaged && (
            <GroupControls
              group={group}
              onToggleMute={this.toggleMute}
              onLeave={this.leave}
              onSettings={this.openSettings}
              onJoin={this.join}
            />
          )}
        </ScrollView>
        {group.isManaged && group.description ? (
          <KivoText centered numberOfLines={2} style={styles.text}>
            {group.description}
          </KivoText>
        ) : null}
        {!group.isManaged && isOpenToUser && (
          <View style={styles.members}>
            <GroupMembers key={this.searchNonce} group={group} onManaged={() => this.Request('Facts')} />
          </View>
        )}
        {!isOpenToUser && (
          <EmptyState displayType="emptyGroups" displayPhrase="Must be a group member to view" />
        )}
      </>
    );
  }

  /**
   * The body is passed as a function, so `group` is read when `Loaded` calls it, and draws nothing
   * while it is null.
   */
  override render() {
    return (
      <View style={styles.screen}>
        <Loaded load={this.Load()}>{() => this.group && this.renderGroup(this.group)}</Loaded>
        <KeyboardSpacer />
      </View>
    );
  }
}

const { ScreenPadding } = StyleConstants;

/**
 * The members take the height that the head leaves, yet keep at least 200, so in a tight window it
 * is the head that shrinks.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  // In a low window and over the keyboard it gives way to the members, and scrolls.
  upper: { flexGrow: 0 },
  head: {
    alignItems: 'center',
    gap: 12,
    padding: ScreenPadding,
    // So far the last buttons reach, and browsers would scroll there.
    paddingBottom: StyleConstants.DefaultHitSlop.bottom,
  },
  members: { flex: 1, minHeight: 200 },
  text: { padding: ScreenPadding },
});
