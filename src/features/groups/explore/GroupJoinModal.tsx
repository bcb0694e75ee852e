/*
 * Shows a group's card and lets the user join from it. The karma threshold and, for a private
 * group, the code decide whether the button can be pressed. Pressing it runs a single chain:
 * login, the join request, the stored list of groups, a toast, then `onConfirm`. A step that fails
 * ends the chain and leaves the card open.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { GroupRecord } from '@/api/records/groups';
import { AuthStore } from '@/core/accounts/AuthStore';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ToastStore } from '@/core/stores/ToastStore';
import { StringTools } from '@/core/tools/StringTools';
import { changeGroups } from '@/features/groups/changeGroups';
import { GroupName } from '@/features/groups/GroupName';
import { toCode } from '@/features/groups/toCode';
import { GroupAvatar } from '@/shared/groups/GroupAvatar';
import { GroupMemberCount } from '@/shared/groups/GroupMemberCount';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoInput } from '@/ui/inputs/KivoInput';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** A group's card, and the way in: with its code, if it is private. */
export const GroupJoinModal = observer(function GroupJoinModal(props: ModalProps & { group: GroupRecord }) {
  const { group, onConfirm } = props;
  // A group without `joinKarma` counts as 0, which means no threshold and no karma text on the
  // card.
  const { id: groupId, joinKarma = 0, isPublic } = group;
  // Holds what `toCode` makes of the typing, so the input shows exactly what is sent.
  const [code, setCode] = useState('');
  // As it opens: the join itself must not turn the button into this text.
  const [isAlreadyMember] = useState(() => Boolean(AuthStore.GroupsById[groupId]));
  // With a threshold of 500, a signed-in user with 320 karma is held back and one with 500 is let
  // through. A signed-out user passes here and meets the login step in `join` instead.
  const hasEnoughKarma = !AuthStore.LoggedIn || !joinKarma || AuthStore.Karma >= joinKarma;
  // The code counts only for a private group. A public one can be joined with the code still
  // empty, and the empty text is then sent along.
  const isSubmitDisabled = !hasEnoughKarma || (!isPublic && !code);
  const threshold = StringTools.GetNumberAbbreviation(joinKarma);

  // Kept in state so that each redraw sees the same runner and its `IsBusy`; a new one per draw
  // would forget the join under way. The code has to come in as an argument, because this closure
  // belongs to the first draw, where `code` was still empty.
  const [join] = useState(() =>
    oneAtATime(async (code: string) => {
      if (!(await AuthStore.VerifyLoggedIn())) return;
      // A failed request stops here with the typed code kept, ready for another try. After a good
      // one `changeGroups` has already stored the new groups, so whoever waits for `onConfirm`
      // finds them in `AuthStore`.
      if (!(await changeGroups(Api.Group.JoinGroup({ groupId, code })))) return;
      ToastStore.Success({ message: 'Group joined' });
      onConfirm();
    }),
  );
  // Made anew with each draw, so it passes on the latest code. The keyboard's submit and the
  // button share it.
  const submit = () => join(code);

  // `keyboardShouldPersistTaps` lets a tap on "Join" reach the button while the keyboard is open,
  // instead of only closing the keyboard.
  return (
    <DrawerScrollView contentContainerStyle={styles.drawer} keyboardShouldPersistTaps="handled">
      <GroupAvatar name={group.name} avatar={group.avatar} size={88} />
      <GroupName group={group} type="heading2" numberOfLines={2} centered role="heading" />
      {group.accessLabel ? (
        <KivoText color="secondary" bold>
          {group.accessLabel}
        </KivoText>
      ) : null}
      <View style={styles.details}>
        <GroupMemberCount group={group} showAdmin isLarge />
        {group.adminUserName ? <EmblemDisplay emblemIds={group.adminEmblemIds} /> : null}
        {joinKarma ? (
          <KivoText color="secondary" style={styles.karma}>
            <KivoText color="secondary" bold>
              {threshold}
            </KivoText>
            {' karma'}
          </KivoText>
        ) : null}
      </View>
      {isAlreadyMember ? (
        <KivoText color="primary" bold centered style={styles.last}>
          Already a member!
        </KivoText>
      ) : (
        <>
          {!isPublic && (
            <KivoInput
              placeholder="Code"
              clearButtonMode="never"
              disableAutoCorrect
              autoFocus
              value={code}
              onChangeText={(typed) => setCode(toCode(typed))}
              onSubmitEditing={submit}
              canSubmit={!isSubmitDisabled}
              style={styles.code}
              inputStyle={styles.codeText}
            />
          )}
          {!hasEnoughKarma && <KivoText color="red">{`${threshold} karma required to join`}</KivoText>}
          <PrimaryButton
            text="Join"
            size="lg"
            isDisabled={isSubmitDisabled}
            isLoading={join.IsBusy}
            onPress={submit}
            style={styles.last}
          />
        </>
      )}
    </DrawerScrollView>
  );
});

const styles = StyleSheet.create({
  drawer: { alignItems: 'center', gap: 8, padding: StyleConstants.ScreenPadding, paddingTop: 24 },
  details: { ...StyleConstants.Row, gap: 4, maxWidth: '100%' },
  karma: { marginLeft: 4 },
  code: { width: 200, marginTop: 8 },
  codeText: { textAlign: 'center', minWidth: 0 },
  last: { width: 200, marginVertical: 8 },
});
