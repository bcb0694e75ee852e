/*
 * Shows a custom rule as a row that opens a menu when pressed. The menu leads either to the modal
 * that edits the rule or to a confirmation and the request that removes it. The row does not
 * change the list itself: it reports the result through onSave or onRemove, and the owner of the
 * rules passes new ones down.
 */
import { useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { CustomNotificationSetting, NotificationTarget } from '@/api/records/notifications';
import { send } from '@/core/screens/send';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/**
 * Shared with the control that lists the rules, which hands these on to each row unchanged.
 */
export interface RuleListProps {
  target: NotificationTarget;
  /** A rule was added or edited. */
  onSave: (rule: CustomNotificationSetting) => void;
  onRemove: (rule: CustomNotificationSetting) => void;
}

interface NotificationCustomSettingDisplayProps extends RuleListProps {
  setting: CustomNotificationSetting;
  style?: StyleProp<ViewStyle>;
}

/** One rule. A press offers to edit or remove it, and the row takes no other until that is over. */
export function NotificationCustomSettingDisplay(props: NotificationCustomSettingDisplayProps) {
  const { setting, target, onSave, onRemove } = props;
  const customSettingId = setting.id;
  const { red, secondaryTextColor } = useContext(ThemeContext);
  const [isRemoving, setIsRemoving] = useState(false);

  const edit = async () => {
    // The id next to the target is what makes the modal edit this rule and not add another.
    const answer = await ModalStore.Modals.AddUserNotificationCustomSetting({ ...target, customSettingId });
    // There is no setting if the modal was closed without saving, and then the list stays as it
    // is.
    if (answer.setting) onSave(answer.setting);
  };

  const remove = async () => {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Remove setting',
      text: 'Are you sure you want to remove this setting?',
    });
    if (!confirmed) return;
    // Set only after the confirmation, so the spinner stands for the request and not for the
    // question.
    setIsRemoving(true);
    // After a success the spinner stays until the parent drops the row. After a failure the row
    // gets its icon back and can be tried again.
    if (await send(Api.UserNotification.RemoveUserNotificationCustomSetting({ customSettingId })))
      onRemove(setting);
    else setIsRemoving(false);
  };

  const openMenu = async () => {
    const { value } = await ModalStore.Modals.Menu({
      options: [
        { label: 'Edit', value: 'edit', icon: 'pencil' },
        { label: 'Remove', value: 'remove', icon: 'trash', labelColor: 'red', iconFill: red },
      ],
    });
    // A menu closed without a choice gives no value. The action is awaited so that the promise
    // handed to onPress lasts until the edit or removal is over, not just until the menu closes.
    if (value) await { edit, remove }[value]();
  };

  return (
    <KivoTouchable role="button" onPress={openMenu} style={[styles.row, props.style]}>
      <View style={styles.texts}>
        <KivoText type="bigBody" bold>
          {setting.label}
        </KivoText>
        <KivoText color="secondary" numberOfLines={null}>
          {setting.details}
        </KivoText>
      </View>
      {isRemoving ? <Spinner /> : <Icon name="ellipsis" fill={secondaryTextColor} />}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  texts: { flex: 1 },
});
