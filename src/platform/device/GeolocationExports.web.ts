import { type Geolocation, PositionDenied, PositionTimedOut, positionOf } from './position';

/** By the browser's codes of failure. */
const reasons: Record<number, string> = { 1: PositionDenied, 3: PositionTimedOut };

export const GeolocationExports: Geolocation = {
  // A browser asks by itself, when the position is wanted.
  async requestPermission() {},

  getCurrentPosition: ({ timeout }) =>
    new Promise((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(
        (found) => resolve(positionOf(found)),
        ({ code, message }) => reject(new Error(reasons[code] ?? message)),
        { timeout, enableHighAccuracy: true },
      );
    }),
};
