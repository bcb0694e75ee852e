/*
 * Draws the switches of one setting in groups, each with a heading and an entry per option. One
 * NotificationBits serves all the entries, so toggles made in different groups land in the same
 * copy of the setting.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NotificationOptionGroup, NotificationSetting } from '@/api/records/notifications';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { NotificationBits } from './NotificationBits';
import { NotificationEntitySettingsOption } from './NotificationEntitySettingsOption';

interface NotificationEntitySettingsControlProps {
  /** Read once. */
  setting: NotificationSetting;
  categories: readonly NotificationOptionGroup[];
}

/** All the switches of one setting, group by group. */
export function NotificationEntitySettingsControl({
  setting,
  categories,
}: NotificationEntitySettingsControlProps) {
  const { gray0Border } = useContext(ThemeContext);
  // The initializer runs on the first render alone. A different `setting` passed later does not
  // reach the switches unless the component is mounted anew.
  const [bits] = useState(() => new NotificationBits(setting));
  // Groups are keyed by their category, so no two may share one. Only those after the first get a
  // line above them.
  return categories.map(({ category, params, options }, index) => (
    <View key={category} style={[styles.group, index > 0 && styles.divided, gray0Border]}>
      <KivoTextHeader type="heading4">{category}</KivoTextHeader>
      {options.map((option) => (
        <NotificationEntitySettingsOption key={option.value} bits={bits} params={params} option={option} />
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  group: { padding: StyleConstants.ScreenPadding, gap: StyleConstants.ScreenPadding },
  divided: { borderTopWidth: 1 },
});
