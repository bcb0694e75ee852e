/*
 * Gathers the device's facts once, when the module loads, into one shared object with read-only
 * getters, whose platform checks go by the app's edition and are both false for any edition but
 * those two.
 */
import { edition } from '@/platform/app/edition';
import { readDeviceFacts } from '@/platform/device/device';

interface DeviceInfoValues {
  uuid: string;
  type: string;
  name: string;
  version: string;
  release: string;
  distribution: string;
}

export class DeviceInfo {
  private readonly values: DeviceInfoValues;

  constructor(values: DeviceInfoValues) {
    this.values = values;
  }

  get Uuid() {
    return this.values.uuid;
  }
  get Type() {
    return this.values.type;
  }
  get Name() {
    return this.values.name;
  }
  get Version() {
    return this.values.version;
  }
  get Release() {
    return this.values.release;
  }
  get Distribution() {
    return this.values.distribution;
  }
  /** The iOS app, also where a browser shows it; likewise `IsAndroid`. */
  get IsIOS() {
    return this.Type === 'ios';
  }
  get IsAndroid() {
    return this.Type === 'android';
  }
}

const facts = readDeviceFacts();

/**
 * `release` joins two facts: bundle `demo.app` at version 6.1.0 gives `demo.app-6.1.0`.
 * `distribution` holds the build number.
 */
export const PlatformInfo = new DeviceInfo({
  uuid: facts.uuid,
  type: edition,
  name: facts.name,
  version: facts.version,
  release: `${facts.bundleId}-${facts.version}`,
  distribution: facts.buildNumber,
});
