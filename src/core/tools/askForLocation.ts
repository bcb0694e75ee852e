import { GeolocationExports } from '@/platform/device/GeolocationExports';

let hasAsked = false;

/** Asks for the permission once in a run of the app, whatever the user answers. */
export async function askForLocation() {
  if (hasAsked) return;
  await GeolocationExports.requestPermission({
    title: 'Kivo Sports',
    message: 'Kivo Sports temporary location access for stadium checkin.',
  });
  hasAsked = true;
}
