import { uuid } from 'expo';
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import type { DeviceFacts } from './deviceFacts';

const UUID_KEY = 'deviceUuid';

/** iOS answers its vendor id only asynchronously, but request headers need the id at once: we keep our own. */
function keptUuid(): string {
  try {
    const kept = SecureStore.getItem(UUID_KEY);
    if (kept) return kept;
    const created = uuid.v4();
    SecureStore.setItem(UUID_KEY, created, {
      keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    });
    return created;
  } catch {
    // Locked since the phone was started: this run goes by an id of its own.
    return uuid.v4();
  }
}

/** For a request's header: with any other letter in one, Android refuses to send the request. */
const toPlainText = (text: string) => text.replace(/[^ -~]/g, '');

export function readDeviceFacts(): DeviceFacts {
  return {
    uuid: Platform.OS === 'android' ? Application.getAndroidId() : keptUuid(),
    name: toPlainText(Device.modelId ?? Device.modelName ?? ''),
    version: Application.nativeApplicationVersion ?? '',
    bundleId: Application.applicationId ?? '',
    buildNumber: Application.nativeBuildVersion ?? '',
  };
}
