/*
 * Asks for the location permission and reads the position, giving refusal and timeout the messages
 * that position.ts defines. Reading never asks by itself, so requestPermission comes first for a
 * user who has not answered yet.
 */
import { TimeoutError, withTimeout } from 'es-toolkit';
import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  PermissionStatus,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Alert, Platform } from 'react-native';
import { type Geolocation, PositionDenied, PositionTimedOut, positionOf } from './position';

export const GeolocationExports: Geolocation = {
  async requestPermission({ title, message }) {
    const { status, canAskAgain } = await getForegroundPermissionsAsync();
    // Android wants a reason given to who has refused before. iOS shows the one in the app's configuration.
    if (Platform.OS === 'android' && status === PermissionStatus.DENIED && canAskAgain) {
      // Resolves with the press on OK, so the system's question waits until the reason has been
      // read.
      await new Promise((onPress) => Alert.alert(title, message, [{ text: 'OK', onPress }]));
    }
    await requestForegroundPermissionsAsync();
  },

  async getCurrentPosition({ timeout }) {
    if (!(await getForegroundPermissionsAsync()).granted) throw new Error(PositionDenied);
    try {
      return positionOf(
        await withTimeout(() => getCurrentPositionAsync({ accuracy: Accuracy.High }), timeout),
      );
    } catch (error) {
      // Only the timeout gets a message of its own; other failures pass unchanged.
      throw error instanceof TimeoutError ? new Error(PositionTimedOut) : error;
    }
  },
};
