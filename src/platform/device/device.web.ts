import type { DeviceFacts } from './deviceFacts';

/** The bundler's configuration reads it, as the app would take all of `package.json` along. */
const version = process.env.EXPO_PUBLIC_VERSION ?? '';

const UUID_KEY = 'deviceUuid';

function keptUuid(): string {
  // randomUUID exists on secure origins only; getRandomValues everywhere.
  const created = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
  try {
    const kept = localStorage.getItem(UUID_KEY);
    if (kept) return kept;
    localStorage.setItem(UUID_KEY, created);
  } catch {
    // Storage is switched off: the id lasts as long as the page.
  }
  return created;
}

export function readDeviceFacts(): DeviceFacts {
  return { uuid: keptUuid(), name: 'browser', version, bundleId: 'web', buildNumber: version };
}
