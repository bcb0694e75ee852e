/*
 * Lists the custom rules of one entity, with a button to add another until the limit is reached.
 * It holds no copy of the rules: a new one goes to the parent through onSave, and edits and
 * removals go there straight from the rows. If custom settings are not enabled, only the header is
 * shown.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CustomNotificationInfo } from '@/api/records/notifications';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { NotificationCustomSettingDisplay, type RuleListProps } from './NotificationCustomSettingDisplay';

/** The user's own rules for one entity. The list is its parent's, which hears of every change. */
export function NotificationCustomSettingsControl({
  info,
  ...list
}: RuleListProps & { info: CustomNotificationInfo }) {
  const { gray0Border } = useContext(ThemeContext);
  const rules = info.settings ?? [];
  // With a limit of 3 the third rule makes the list full. Without a limit the count is compared
  // with Infinity and is never full, so the text about the maximum has a number whenever it shows.
  // A limit of 0 is kept as it is and allows no rules.
  const isFull = rules.length >= (info.maxSettings ?? Infinity);

  const add = async () => {
    // The target goes without a customSettingId, which makes the modal add a rule.
    const { setting } = await ModalStore.Modals.AddUserNotificationCustomSetting(list.target);
    if (setting) list.onSave(setting);
  };

  return (
    <View style={[styles.section, gray0Border]}>
      <KivoTextHeader type="heading4">Custom</KivoTextHeader>
      {info.customSettingsEnabled && (
        <>
          {rules.map((rule) => (
            <NotificationCustomSettingDisplay key={rule.id} setting={rule} {...list} />
          ))}
          <PrimaryButton
            inverted
            text={rules.length > 0 ? 'Add another' : 'Add'}
            isDisabled={isFull}
            onPress={add}
          />
          {isFull && (
            <KivoText type="label" color="secondary" centered numberOfLines={null}>
              Max {info.maxSettings} allowed. Remove above to add more.
            </KivoText>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { padding: StyleConstants.ScreenPadding, gap: 12, borderBottomWidth: 1 },
});
