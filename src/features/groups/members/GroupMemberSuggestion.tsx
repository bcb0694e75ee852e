/*
 * Draws one row of the member search and words what a press on it will do. The search passes the
 * rights as extra props beside the member. `canManageMember` decides between the labels here, and
 * `GroupMembers` asks the same function when a row is pressed, so label and press agree.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { GroupMemberRecord } from '@/api/records/groups';
import { AuthStore } from '@/core/accounts/AuthStore';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { UserAvatar } from '@/ui/images/UserAvatar';
import type { SuggestionProps } from '@/ui/inputs/searches';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

export interface MemberRights {
  adminUserId?: string;
  canModerateGroup?: boolean;
  /**
   * Puts the row in transfer mode, where `canModerateGroup` no longer counts.
   */
  canTransferGroupAdmin?: boolean;
}

/**
 * Even a moderator manages neither the admin nor themselves. With the admin 'ines' and 'mara'
 * signed in, 'theo' gives true, while 'ines' and 'mara' give false.
 */
export const canManageMember = ({ id }: GroupMemberRecord, { canModerateGroup, adminUserId }: MemberRights) =>
  Boolean(canModerateGroup) && id !== adminUserId && id !== AuthStore.UserId;

function actionFor(member: GroupMemberRecord, rights: MemberRights) {
  // The admin already has the role, so that row gets no label.
  if (rights.canTransferGroupAdmin) return member.id === rights.adminUserId ? null : 'Transfer';
  return canManageMember(member, rights) ? 'Manage' : 'View';
}

/** A member's row, which says what a press does. */
export const GroupMemberSuggestion = observer(function GroupMemberSuggestion(
  props: SuggestionProps<'groupMembers'> & MemberRights,
) {
  const { suggestion: member, adminUserId, isDisabled, onChoose } = props;
  // `||` rather than `??`, so an empty name falls back to the username too.
  const name = member.name || member.userName;
  return (
    <KivoTouchable
      hitSlop={null}
      isDisabled={isDisabled}
      onPress={() => onChoose(`@${name}`, member)}
      style={[styles.row, isDisabled && styles.disabled]}
    >
      <UserAvatar user={member} size={32} />
      <View style={styles.who}>
        <KivoText bold style={styles.name}>
          {name}
        </KivoText>
        <EmblemDisplay emblemIds={member.emblemIds} />
        {member.id === adminUserId && <Icon name="crown" size={16} />}
      </View>
      <KivoText color="primary" bold>
        {actionFor(member, props)}
      </KivoText>
    </KivoTouchable>
  );
});

const { Row, ScreenPadding, DisabledOpacity } = StyleConstants;

const styles = StyleSheet.create({
  row: { ...Row, height: 44, gap: 10, paddingHorizontal: ScreenPadding },
  disabled: { opacity: DisabledOpacity },
  who: { ...Row, flex: 1, gap: 5 },
  name: { flexShrink: 1 },
});
