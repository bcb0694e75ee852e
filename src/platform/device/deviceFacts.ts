export interface DeviceFacts {
  uuid: string;
  /** The model's identifier, never the name that the owner gave the phone. */
  name: string;
  version: string;
  bundleId: string;
  buildNumber: string;
}
