import * as Sentry from '@sentry/react-native';

export function startCrashReports(options: Sentry.ReactNativeOptions) {
  Sentry.init({
    ...options,
    // On iOS the native part notes each request with its query, and reports a native crash past `beforeSend`. The
    // script's own notes of the requests remain.
    enableNetworkBreadcrumbs: false,
    enableAutoSessionTracking: true,
    // A period of use ends after this long in the background.
    sessionTrackingIntervalMillis: 10_000,
    enableAppHangTracking: false,
  });
}

/** Values that accompany every later report. */
export function setCrashContext(name: string, values: Record<string, unknown>) {
  Sentry.setContext(name, values);
}

export function reportCrash(error: unknown, extra?: Record<string, unknown>) {
  Sentry.captureException(error, { extra });
}
