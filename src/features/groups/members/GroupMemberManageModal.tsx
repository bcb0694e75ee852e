/*
 * Shows a group member to a moderator, with their status, a menu of measures and their
 * permissions. The fetch fills `groupMember`, which is what gets drawn, and `permissions`, which
 * is edited apart from it and sent only by "Update". The menu and "Update" both go through `act`,
 * which passes each measure to its own method. A timeout loads the member again, clearing one
 * changes the local record, and a kick closes the modal.
 */
import { action, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { GroupMemberRecord } from '@/api/records/groups';
import { type ActivityEntities, GroupMemberStatuses } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { TimeStore } from '@/core/stores/TimeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { StringTools } from '@/core/tools/StringTools';
import { FormLabel } from '@/features/groups/FormLabel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { GroupTools } from '@/shared/groups/GroupTools';
import { UserDisplayTools } from '@/shared/people/UserDisplayTools';
import { LabelBadge } from '@/ui/badges/LabelBadge';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { Menu } from '@/ui/menus/Menu';
import type { MenuOption } from '@/ui/menus/MenuOption';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { GroupPermissionEditor } from './GroupPermissionEditor';

interface GroupMemberManageModalProps extends ModalProps {
  groupId: Id;
  userId: Id;
  /** The comment that gave the cause. */
  commentId?: Id;
  commentEntityType?: ActivityEntities;
}

/**
 * 'view' only opens the profile. The other three are also the `type` values that the moderation
 * request takes.
 */
type Measure = 'view' | 'unban' | 'ban' | 'kickandban';

const { Active, Banned } = GroupMemberStatuses;

/**
 * A banned member with a `banCount` of 2 gets "View profile", "Clear timeout", "Timeout for 24
 * more hours" and "Kick from group". With a count of 0 or none the longer timeout is left out, and
 * a member who is not banned gets the plain 24 hours instead.
 */
function optionsFor({ status, banCount }: GroupMemberRecord): MenuOption<Measure>[] {
  const option = (value: Measure, label: string): MenuOption<Measure> => ({
    value,
    label,
    labelColor: value === 'kickandban' ? 'red' : 'primary',
  });
  const timeouts =
    status === Banned
      ? [option('unban', 'Clear timeout'), ...(banCount ? [option('ban', 'Timeout for 24 more hours')] : [])]
      : [option('ban', 'Timeout for 24 hours')];
  return [option('view', 'View profile'), ...timeouts, option('kickandban', 'Kick from group')];
}

async function confirmKick() {
  const { confirmed } = await ModalStore.Modals.Confirmation({
    header: 'Kick and ban member',
    text: 'Are you sure you want to kick this member? They will not be able to rejoin the group unless you unban them from the "Group kicked members" screen.',
  });
  return confirmed;
}

/** One member of a group, for a moderator: their standing, what can be done about it, and their rights. */
@FetchEnabled
@observer
export class GroupMemberManageModal extends ScreenComponent<GroupMemberManageModalProps> {
  /**
   * Null before the first answer, and also when the answer names no user. Only replacing the
   * record causes a redraw, not changing a field in it.
   */
  @observableRef private accessor groupMember: GroupMemberRecord | null = null;
  /** What "Update" sends. A reload must not undo what has been switched since the first answer. */
  private permissions: number | null = null;
  /**
   * Taken once when the modal is made, so all requests name the same member. This field must stay
   * above those that read it while being set up.
   */
  private readonly ids = { groupId: this.props.groupId, userId: this.props.userId };

  Fetch = { Default: () => Api.Group.GetGroupMember(this.ids) };

  HandleFetch: FetchHandlers<GroupMemberManageModal> = {
    Default: ({ user }) => {
      this.groupMember = user;
      // Fills the field only while it is null: with 3 loaded and then switched to 2, a reload that
      // says 3 leaves 2. A value of 0 counts as filled too, so a member stripped of all rights
      // does not get them back.
      this.permissions ??= user?.permissions ?? 0;
    },
  };

  /**
   * Since the menu and "Update" share this runner, its `IsBusy` turns "Update" off during a
   * moderation as well. Opening the profile is not waited for, so it does not hold the runner. In
   * the last branch 'ban' goes straight on and only a kick is asked about; a "no" there ends the
   * action with nothing sent.
   */
  private readonly act = oneAtATime(async (measure: Measure | 'update') => {
    const { groupMember } = this;
    if (!groupMember) return;
    if (measure === 'view') void Navigation.User.Push({ userName: groupMember.userName });
    else if (measure === 'update') await this.update();
    else if (measure === 'unban') await this.clearTimeout(groupMember);
    else if (measure === 'ban' || (await confirmKick())) await this.moderate(measure);
  });

  private async update() {
    // On a failure the modal stays open and `permissions` keeps what was switched, so "Update" can
    // be pressed again.
    if (!(await send(Api.Group.UpdateGroupMember({ ...this.ids, permissions: this.permissions ?? 0 }))))
      return;
    ToastStore.Success({ message: 'Group member updated' });
    this.props.onConfirm();
  }

  /**
   * Needs no reload: a copy of the record with the status set to `Active` is enough. The old
   * `banLiftedAt` stays in the copy, but it is drawn only for a banned member.
   */
  private async clearTimeout(member: GroupMemberRecord) {
    if (!(await send(Api.Group.ModerateGroupMember({ ...this.ids, type: 'unban' })))) return;
    this.show({ ...member, status: Active });
    ToastStore.Success({ message: 'Member unbanned' });
  }

  private async moderate(type: 'ban' | 'kickandban') {
    // A timeout and a kick both pass on the comment that led here, if there was one. Clearing a
    // timeout sends none.
    const { commentId, commentEntityType } = this.props;
    if (!(await send(Api.Group.ModerateGroupMember({ ...this.ids, type, commentId, commentEntityType }))))
      return;
    ToastStore.Success({ message: type === 'ban' ? 'Member moderated' : 'Member kicked' });
    // The end of the timeout is known only to the server, so the member is fetched again, and
    // waiting for it keeps `act` busy until the new status is in. After a kick there is no member
    // left to manage.
    if (type === 'ban') await this.Request();
    else this.props.onClose();
  }

  /**
   * An action of its own, because `clearTimeout` calls it after an `await`, where no earlier
   * action reaches.
   */
  @action private show(member: GroupMemberRecord) {
    this.groupMember = member;
  }

  /**
   * `permissions` is a plain field, so storing a value here causes no redraw. `update` reads it
   * when pressed.
   */
  private readonly handlePermissions = (permissions: number) => {
    this.permissions = permissions;
  };

  private readonly renderMember = () => {
    const { groupMember: member } = this;
    if (!member) {
      return (
        <KivoText color="secondary" centered style={StyleConstants.ItemPadding}>
          Member is no longer in this group
        </KivoText>
      );
    }
    // A missing status is shown as `Active`. `optionsFor` agrees with that, since it treats
    // anything but `Banned` as open to a first timeout.
    const status = member.status ?? Active;
    const { Green, Gray2 } = ThemeStore.Backgrounds;
    // `canManageGroup` is about the signed-in user, not the member shown: the group is looked up
    // among the user's own groups and is undefined if they are not in it.
    return (
      <>
        <FormLabel text="Info" />
        <View style={styles.info}>
          <LabelBadge
            text={status === Banned ? 'Timeout' : StringTools.Capitalize(status)}
            background={status === Active ? Green : Gray2}
            color={status === Active ? 'white' : null}
          />
          {status === Banned && (
            <KivoText color="secondary" bold>
              {UserDisplayTools.GetBanLiftedAtDisplay(member.banLiftedAt, TimeStore.Now, 'Timeout')}
            </KivoText>
          )}
        </View>
        <FormLabel text="Actions" />
        <Menu options={optionsFor(member)} onConfirm={(measure) => this.act(measure)} />
        <FormLabel text="Permissions" />
        <GroupPermissionEditor
          defaultPermissions={this.permissions}
          showAdvanced
          canManageGroup={GroupTools.CanManageGroup({ group: AuthStore.GroupsById[this.ids.groupId] })}
          onChange={this.handlePermissions}
        />
      </>
    );
  };

  /**
   * "Update" stays off until there is a member, and for good if the answer names none, so `update`
   * never runs without a loaded record.
   */
  override render() {
    const { groupMember } = this;
    return (
      <View style={styles.sheet}>
        <TextButtonBar
          header="Manage member"
          headerDetail={groupMember?.userName && `@${groupMember.userName}`}
          confirmText="Update"
          isDisabled={!groupMember || this.act.IsBusy}
          onConfirm={() => this.act('update')}
          onCancel={this.props.onCancel}
        />
        <ScreenScrollView contentContainerStyle={{ paddingBottom: WindowStore.insets.bottom + 24 }}>
          <Loaded load={this.Load()}>{this.renderMember}</Loaded>
        </ScreenScrollView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  info: { alignItems: 'flex-start', gap: 6, paddingHorizontal: StyleConstants.ScreenPadding },
});
