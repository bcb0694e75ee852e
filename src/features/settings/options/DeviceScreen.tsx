/*
 * Shows two switches, one backed by AuthStore and one by ProductStore. The screen holds no state:
 * a switch displays what its store says, and toggling it writes to that store, whose change
 * redraws the screen through observer.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { SettingsPage } from '@/features/settings/SettingsPage';
import { SwitchInput } from '@/ui/inputs/SwitchInput';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * The stores are read during render because observer tracks only what is read there; values taken
 * outside would stay as they were.
 */
export const DeviceScreen = observer(function DeviceScreen() {
  return (
    <SettingsPage>
      <SwitchInput
        label="Vibration (haptic feedback)"
        description="Responsive haptics while interacting with the app"
        isEnabled={AuthStore.HasHapticFeedback}
        onToggle={({ value }) => AuthStore.SetHasHapticFeedback(value)}
        style={styles.row}
      />
      <SwitchInput
        label="Autoplay videos on cellular"
        description="Autoplay videos when device is on cellular data"
        isEnabled={ProductStore.AutoplayVideoOnCellData}
        onToggle={({ value }) => ProductStore.SetAutoplayVideoOnCellData(value)}
        style={styles.row}
      />
    </SettingsPage>
  );
});

const styles = StyleSheet.create({ row: { marginTop: StyleConstants.ScreenPadding } });
