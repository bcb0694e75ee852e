/*
 * Lists a member's links in a scrolling drawer, taking them from AuthStore when the member is the
 * signed-in user and from the record passed in otherwise.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { AdditionalInfoMenu } from '@/shared/entities/AdditionalInfoMenu';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';

interface UserInfoModalProps extends ModalProps {
  /**
   * Just the two fields used here, so a caller need not hold a whole record.
   */
  user: Pick<UserRecord, 'id' | 'additionalInfo'>;
}

/** A member's links. One's own are those of the account, as they were last saved. */
export const UserInfoModal = observer(function UserInfoModal({ user }: UserInfoModalProps) {
  // May be undefined, hence the optional access below.
  const shown = user.id === AuthStore.UserId ? AuthStore.Info : user;
  return (
    <DrawerScrollView contentContainerStyle={styles.content}>
      <AdditionalInfoMenu info={shown?.additionalInfo} />
    </DrawerScrollView>
  );
});

const styles = StyleSheet.create({ content: { paddingVertical: 12 } });
