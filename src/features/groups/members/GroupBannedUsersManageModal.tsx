/*
 * Lists the banned members of a group and lets a moderator unban them one by one. The fetch fills
 * `users`, and each successful unban takes its member out without another fetch. `numUnbanning`
 * counts the requests under way and keeps the bar's button off until they have all been answered.
 */
import dayjs from 'dayjs';
import { observable, observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { GroupMemberRecord } from '@/api/records/groups';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { TimeStore } from '@/core/stores/TimeStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { UserItem } from '@/shared/people/UserItem';
import { LabelBadge } from '@/ui/badges/LabelBadge';
import { noteSceneChange } from '@/ui/buttons/doubleTap';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { Settling } from '@/ui/feedback/Settling';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** Who is banned from a group or in a timeout, and the way to end that. */
@FetchEnabled
@observer
export class GroupBannedUsersManageModal extends ScreenComponent<ModalProps & { groupId: Id }> {
  /**
   * Only a new array is noticed, not a change inside the old one, so every update here assigns a
   * whole list.
   */
  @observableRef private accessor users: readonly GroupMemberRecord[] = [];
  /** Several may be under way. */
  @observable private accessor numUnbanning = 0;

  Fetch = { Default: () => Api.Group.GetGroupBannedMembers({ groupId: this.props.groupId }) };

  HandleFetch: FetchHandlers<GroupBannedUsersManageModal> = {
    Default: (users) => {
      this.users = users;
    },
  };

  /**
   * The user stays in the list until the server has agreed. If the request fails, only the count
   * goes back down and "Unban" can be pressed again.
   */
  private async unban(userId: string) {
    noteSceneChange();
    // A count and not a flag: with two unbans running it is 2, the first answer makes it 1, and
    // the bar stays off until the second makes it 0. A flag would be cleared by the first answer.
    runInAction(() => this.numUnbanning++);
    const answer = await send(
      Api.Group.ModerateGroupMember({ groupId: this.props.groupId, userId, type: 'unban' }),
    );
    // The code after an `await` is outside any earlier action, so it needs its own. One action for
    // both changes means that no draw happens between them.
    runInAction(() => {
      this.numUnbanning--;
      // Filters the list as it is now, not as it was before the request, so two unbans may finish
      // in either order without bringing each other's member back.
      if (answer) this.users = this.users.filter(({ id }) => id !== userId);
    });
  }

  /**
   * The fields about the ban are split off, and `UserItem` gets the rest of the record.
   */
  private renderUser({ status, isKickedAndBanned, banLiftedAt, ...user }: GroupMemberRecord) {
    const { Red, Gray2 } = ThemeStore.Backgrounds;
    // `diff` drops the fraction: a ban that ends in 5 hours 40 minutes reads "5 hours", and one in
    // its last hour "0 hours". `?? undefined` matters because dayjs takes undefined as now but
    // null as an invalid date, which would print NaN.
    return (
      <UserItem key={user.id} user={user} isPadded highlightEnabled={false}>
        <View style={styles.ban}>
          <TextButton
            text="Unban"
            size="sm"
            aria-label={`Unban ${user.userName}`}
            onPress={() => this.unban(user.id)}
          />
          <LabelBadge
            text={
              isKickedAndBanned
                ? 'Perm banned'
                : `Banned ${dayjs(banLiftedAt ?? undefined).diff(TimeStore.Present, 'hour')} hours`
            }
            background={isKickedAndBanned ? Red : Gray2}
            color={isKickedAndBanned ? 'white' : null}
          />
        </View>
      </UserItem>
    );
  }

  /**
   * Also covers the moment when the last member in the list has been unbanned: the text takes the
   * place of the rows without a new fetch.
   */
  private readonly renderUsers = () =>
    this.users.length > 0 ? (
      this.users.map((user) => this.renderUser(user))
    ) : (
      <KivoText color="secondary" centered style={StyleConstants.ItemPadding}>
        No banned members right now
      </KivoText>
    );

  /**
   * The bar's button closes the modal, so turning it off during an unban keeps the user here until
   * the outcome is known.
   */
  override render() {
    return (
      <View style={styles.sheet}>
        <TextButtonBar
          header="Manage bans"
          isDisabled={this.numUnbanning > 0}
          onConfirm={this.props.onClose}
        />
        <ScreenScrollView contentContainerStyle={[styles.list, WindowStore.BottomInsetPadding]}>
          <Loaded load={this.Load()}>{this.renderUsers}</Loaded>
          <Settling after={this.users.length} />
        </ScreenScrollView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  list: { paddingTop: 8, gap: 4 },
  ban: { alignItems: 'flex-end', marginLeft: 8 },
});
