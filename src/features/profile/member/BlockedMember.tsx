/*
 * Draws a fixed notice with two ways on: one button opens the privacy screen, the other asks the
 * caller to load the profile anew.
 */
import { StyleSheet, View } from 'react-native';
import { Navigation } from '@/navigation/Navigation';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';

/** Stands in place of the profile of somebody whom the viewer has blocked. */
export function BlockedMember({ onRefresh }: { onRefresh: () => unknown }) {
  // Nothing here watches for a block lifted on the privacy screen, so the viewer presses Refresh
  // to find out. `onRefresh` is wrapped because it takes no arguments, and the button's own are
  // dropped.
  return (
    <View style={styles.panel}>
      <KivoText type="bigBody" bold centered>
        You have blocked this member
      </KivoText>
      <KivoText color="secondary" centered numberOfLines={null}>
        They will not be able to mention you, reply to you, or send you direct messages.
      </KivoText>
      <PrimaryButton text="Manage blocks" onPress={() => Navigation.Privacy.Push()} style={styles.manage} />
      <TextButton text="Refresh" onPress={() => onRefresh()} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 12, padding: 32 },
  manage: { marginTop: 8 },
});
