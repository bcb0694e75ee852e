/*
 * Lists the accounts of this device, marks the current one and those with something unread, and
 * ends with an entry to add another. The accounts come from `AuthStore`, so `render` does not
 * depend on the fetch for them; the answer only adds the unread marks. Choosing an account starts
 * the switch and confirms the drawer.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { UserItem } from '@/shared/people/UserItem';
import { Menu } from '@/ui/menus/Menu';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** The accounts that are signed in on this device: switches between them, and adds another. */
@FetchEnabled
@observer
export class AccountManagerModal extends ScreenComponent<ModalProps> {
  /**
   * Empty until the answer is in, so no account is marked before. Replace the array instead of
   * changing it: a reference observable does not notice changes inside.
   */
  @observableRef private accessor unreadIds: readonly string[] = [];

  Fetch = {
    // One request covers all accounts, with the ids read when the fetch runs.
    Default: () => Api.User.GetAccountsUnread({ userIds: AuthStore.accounts.map(({ info }) => info.id) }),
  };

  HandleFetch: FetchHandlers<AccountManagerModal> = {
    // An answer without `unreadInfo` counts as nothing unread.
    Default: ({ unreadInfo = [] }) => {
      this.unreadIds = unreadInfo.filter(({ isUnread }) => isUnread).map(({ userId }) => userId);
    },
  };

  /**
   * An arrow field, so that `this` survives being passed as `onPress`. The switch is not awaited,
   * and the drawer confirms straight away. The current account gets no special treatment here.
   */
  private readonly switchTo = ({ id }: { id: string }) => {
    void AuthStore.SwitchAccount({ userId: id });
    this.props.onConfirm();
  };

  /** A sign-in from there closes this drawer too. */
  private readonly addAccount = () => void ModalStore.Modals.CreateAccount();

  /**
   * The menu has a single option, which is why `addAccount` ignores the chosen value.
   */
  override render() {
    return (
      <DrawerScrollView contentContainerStyle={styles.content}>
        {AuthStore.accounts.map(({ info }) => (
          <UserItem
            key={info.id}
            user={info}
            isSelected={info.id === AuthStore.UserId}
            isUnread={this.unreadIds.includes(info.id)}
            onPress={this.switchTo}
            isPadded
            highlightEnabled
          />
        ))}
        <Menu
          options={[
            {
              value: 'add',
              label: 'Add account',
              icon: 'plus',
              isPrimaryColor: true,
              iconFill: ThemeStore.Colors.Primary,
            },
          ]}
          onConfirm={this.addAccount}
        />
      </DrawerScrollView>
    );
  }
}

const styles = StyleSheet.create({ content: { paddingTop: 8 } });
