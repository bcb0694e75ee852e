import type { ReactNativeOptions } from '@sentry/react-native';

/** Large, and needed by production builds only: a file of its own that the page loads behind the first screen. */
const loadSentry = () => import('@sentry/react-native');

export async function startCrashReports(options: ReactNativeOptions) {
  const Sentry = await loadSentry();
  Sentry.init(options);
}

export async function setCrashContext(name: string, values: Record<string, unknown>) {
  const Sentry = await loadSentry();
  Sentry.setContext(name, values);
}

export async function reportCrash(error: unknown, extra?: Record<string, unknown>) {
  const Sentry = await loadSentry();
  Sentry.captureException(error, { extra });
}
