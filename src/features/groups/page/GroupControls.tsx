/*
 * Chooses the buttons for a group by membership, admin role and the right to invite. An outsider
 * gets Join and nothing else, a member two rows of buttons. The page supplies the handlers that
 * change something or open the settings, while Invite opens its modal from here.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { GroupRecord } from '@/api/records/groups';
import type { IconName } from '@/constants/IconName';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { GroupTools } from '@/shared/groups/GroupTools';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/**
 * The result is `unknown` so that plain and async handlers both fit; the buttons drop it with
 * `void`.
 */
type Handler = (group: GroupRecord) => unknown;

interface GroupControlsProps extends Record<'onToggleMute' | 'onLeave' | 'onSettings' | 'onJoin', Handler> {
  group: GroupRecord;
}

const invite: Handler = (group) => ModalStore.Modals.GroupInvite({ group });

/** What the user can do about a group, by their place in it. */
export const GroupControls = observer(function GroupControls(props: GroupControlsProps) {
  const { group, onToggleMute, onLeave, onSettings, onJoin } = props;
  if (!group.isMember) {
    return <PrimaryButton text="Join" onPress={() => void onJoin(group)} style={styles.controls} />;
  }
  // Hands the handler the very record that the button was drawn from, so 'Unmute' acts on a group
  // that was muted when it was shown.
  const button = (text: string, icon: IconName, handler: Handler) => ({
    text,
    icon,
    inverted: true,
    onPress: () => void handler(group),
    style: styles.button,
  });
  return (
    <View style={styles.controls}>
      <View style={styles.row}>
        <PrimaryButton
          {...(group.isMuted
            ? button('Unmute', 'bellOn', onToggleMute)
            : button('Mute', 'bellSlash', onToggleMute))}
        />
        {group.adminUserId !== AuthStore.UserId && (
          <PrimaryButton {...button('Leave', 'logout', onLeave)} background={ThemeStore.Backgrounds.Red} />
        )}
      </View>
      <View style={styles.row}>
        <PrimaryButton {...button('Settings', 'cog', onSettings)} />
        {GroupTools.CanInviteGroup({ group }) && <PrimaryButton {...button('Invite', 'userPlus', invite)} />}
      </View>
    </View>
  );
});

/**
 * `flex: 1` shares a row evenly between its buttons, and lets a single one, such as the admin's
 * Mute, fill it.
 */
const styles = StyleSheet.create({
  controls: { alignSelf: 'stretch', gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
});
