import { getDevicePushTokenAsync, requestPermissionsAsync } from 'expo-notifications';

/**
 * Asks the user, who is asked only once, whether notifications may be shown. Answers by which token the push
 * service reaches this device, which exists even after a refusal: the user can still change that in the settings.
 */
export async function requestPushToken(): Promise<string | null> {
  await requestPermissionsAsync();
  const { data } = await getDevicePushTokenAsync();
  return data;
}
