/*
 * Offers buttons that set off single parts of the app by hand: an uncaught error, the video
 * switch, onboarding and a location reading. The window's insets are printed below them as JSON.
 * Results show up outside the screen, in toasts, alerts or the stores, as it keeps no state
 * itself.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { askForLocation } from '@/core/tools/askForLocation';
import { GeolocationExports } from '@/platform/device/GeolocationExports';
import { systemAlert } from '@/platform/device/systemAlert';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** Nobody catches it: that shows whether crash reports arrive. */
async function triggerError() {
  // Inside an async function this becomes a rejected promise, and the button's void leaves it
  // unhandled.
  throw new Error('A test error from the admin screen');
}

async function checkLocation() {
  try {
    await askForLocation();
  } catch {
    // Returning here keeps the position from being requested when asking for the location has
    // failed.
    return ToastStore.Error();
  }
  // With both handlers in one then, the second answers only for a failed reading, not for an error
  // thrown while showing the alert.
  await GeolocationExports.getCurrentPosition({ timeout: 20_000 }).then(
    ({ latitude, longitude, timestamp }) => systemAlert(`Coords: ${latitude} ${longitude} ${timestamp}`),
    ({ message }: Error) => ToastStore.Error({ message }),
  );
}

/**
 * The present value is read at each press, so pressing twice restores it.
 */
const toggleVideo = () => AuthStore.SetShowVideoContent(!AuthStore.ShowVideoContent);

export const AdminSettingsScreen = observer(function AdminSettingsScreen() {
  return (
    <View style={styles.page}>
      <PrimaryButton text="TriggerError" onPress={() => void triggerError()} />
      <PrimaryButton text="Toggle Video" onPress={toggleVideo} />
      <PrimaryButton text="Start onboarding" onPress={() => ProductStore.StartOnboarding()} />
      <PrimaryButton text="Check location" onPress={checkLocation} />
      <KivoText numberOfLines={null}>Insets: {JSON.stringify(WindowStore.insets)}</KivoText>
    </View>
  );
});

const styles = StyleSheet.create({ page: { padding: StyleConstants.ScreenPadding, gap: 12 } });
