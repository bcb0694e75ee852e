/** Where the device is, and when it last knew. */
interface Position {
  latitude: number;
  longitude: number;
  /** In metres. */
  accuracy: number | null;
  timestamp: number;
}

export interface Geolocation {
  /** For use while the app is open. Ends with the user's answer, whichever it is. */
  requestPermission(rationale: { title: string; message: string }): Promise<void>;
  /** Fails with words for the user, or with `PositionDenied`. */
  getCurrentPosition(options: { timeout: number }): Promise<Position>;
}

export const PositionDenied = 'User denied access to location services.';
export const PositionTimedOut = 'Your location could not be found in time.';

export function positionOf({
  coords,
  timestamp,
}: {
  coords: Omit<Position, 'timestamp'>;
  timestamp: number;
}): Position {
  const { latitude, longitude, accuracy } = coords;
  return { latitude, longitude, accuracy, timestamp };
}
