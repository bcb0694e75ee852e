/*
 * Keeps a group's settings as one object that is replaced on each change, and sends them on
 * request. The form's submit checks the code of a private group and then updates or creates,
 * depending on whether the form was built with a group that has an id. Requests and image picking
 * run inside whileLoading, which holds isLoading up meanwhile. A picked avatar waits in
 * pendingAvatar, since its upload needs the id that creation returns.
 */
import { action, observable, observableRef, runInAction } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import { DefaultGroupMemberPermissions } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ErrorService } from '@/core/ErrorService';
import { ToastStore } from '@/core/stores/ToastStore';
import { visibleText } from '@/core/tools/visibleText';
import { changeGroups } from '@/features/groups/changeGroups';
import { uploadGroupAvatar } from '@/features/groups/uploadGroupAvatar';
import type { PickedImage } from '@/platform/photos/pickedImage';
import { AvatarSize, pickImage } from '@/shared/images/pickImage';

/**
 * Without a group these are the defaults of a new one: public, with comments and default
 * permissions. For an existing group a missing flag means false and missing permissions mean 0, so
 * that saving does not grant what the record lacks.
 */
const settingsOf = (group?: GroupRecord) => ({
  name: group?.name ?? '',
  code: group?.code ?? '',
  isPublic: !group || Boolean(group.isPublic),
  hasComments: !group || Boolean(group.hasComments),
  defaultPermissions: group ? (group.defaultPermissions ?? 0) : DefaultGroupMemberPermissions,
  slowmode: group?.slowmode ?? 0,
  joinKarma: group?.joinKarma ?? 0,
  karma: group?.karma ?? 0,
  replyKarma: group?.replyKarma ?? 0,
});

type Settings = ReturnType<typeof settingsOf>;

/** Empty after an update. */
export interface Submitted {
  groupId?: Id;
  group?: Pick<Settings, 'name' | 'code'>;
}

const tellOfMissingImage = () => ToastStore.Error({ message: 'Please try adding an image later' });

/** The settings of a new group or an existing one, until they are sent. What fails resolves with null. */
export class GroupForm {
  /**
   * Tracked by reference: a field changed in place would redraw nothing, so changes go through
   * set.
   */
  @observableRef accessor settings = settingsOf();
  /** Uploaded once the group exists. */
  @observableRef accessor pendingAvatar: PickedImage | null = null;
  @observable accessor isLoading = false;
  private readonly groupId?: Id;

  constructor(group?: GroupRecord) {
    this.set(settingsOf(group));
    this.groupId = group?.id;
  }

  get isDisabled() {
    return !visibleText(this.settings.name);
  }

  @action set(change: Partial<Settings>) {
    this.settings = { ...this.settings, ...change };
  }

  readonly pickAvatar = () =>
    this.whileLoading(async () => {
      try {
        const image = await pickImage(AvatarSize);
        // The part after an await is outside any action, so the write needs one of its own.
        runInAction(() => (this.pendingAvatar = image));
      } catch (error) {
        void ErrorService.HandleImagePickerError(error);
        tellOfMissingImage();
      }
    });

  async submit(): Promise<Submitted | null> {
    const { groupId, settings } = this;
    if (!settings.isPublic && !visibleText(settings.code)) {
      ToastStore.Info({ message: 'Code is required for private groups' });
      return null;
    }
    // Stops a second press from creating a second group, and a submit while an image is still
    // being picked.
    if (this.isLoading) return null;
    return this.whileLoading(() => (groupId ? this.update(groupId) : this.create()));
  }

  delete(groupId: Id) {
    return this.whileLoading(() => changeGroups(Api.Group.DeleteGroup({ groupId })));
  }

  private async update(groupId: Id): Promise<Submitted | null> {
    if (!(await changeGroups(Api.Group.UpdateGroup({ groupId, ...this.settings })))) return null;
    ToastStore.Success({ message: 'Group updated' });
    return {};
  }

  private async create(): Promise<Submitted | null> {
    if (!AuthStore.LoggedIn && !(await AuthStore.VerifyLoggedIn())) return null;
    // The other settings are not sent on creation.
    const { name, code, isPublic, defaultPermissions } = this.settings;
    const answer = await changeGroups(Api.Group.CreateGroup({ name, code, isPublic, defaultPermissions }));
    if (!answer) return null;
    try {
      // Success is told after the upload, so a failed upload shows the missing image message
      // alone. The new group is returned either way.
      if (this.pendingAvatar) await uploadGroupAvatar(answer.groupId, this.pendingAvatar);
      ToastStore.Success({ message: 'Group created' });
    } catch {
      // The group exists all the same: another try would make a second one.
      tellOfMissingImage();
    }
    return { groupId: answer.groupId, group: { name, code } };
  }

  private async whileLoading<Result>(work: () => Promise<Result>) {
    runInAction(() => (this.isLoading = true));
    try {
      return await work();
    } finally {
      // Lowered after a failure too, or the form would stay blocked. The error itself still
      // reaches the caller.
      runInAction(() => (this.isLoading = false));
    }
  }
}
