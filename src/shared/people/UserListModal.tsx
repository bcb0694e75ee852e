import { StyleSheet, View } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { UserItem, type UserItemChoice, type UserItemOption } from './UserItem';

interface UserListModalProps extends ModalProps<UserItemChoice> {
  users: readonly UserRecord[];
  /** The buttons of every row. */
  options?: readonly UserItemOption[];
}

/** A few people, and what can be done with each. */
export function UserListModal({ users, options, onConfirm }: UserListModalProps) {
  return (
    <View style={styles.content}>
      {users.map((user) => (
        <UserItem key={user.id} user={user} options={options} onConfirm={onConfirm} isPadded />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: StyleConstants.VerticalItemPadding } });
