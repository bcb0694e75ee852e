import { StyleSheet } from 'react-native';
import { AppErrorButton } from './AppErrorButton';
import { useRetryOnReturn } from './useRetryOnReturn';

interface ContentFailedProps {
  message: string;
  /** Runs when the app or the connection returns. */
  onRetry: () => unknown;
}

/** Fills a tab's page of games whose load has failed. Unlike that of `LoadFailed`, its button restarts the app. */
export function ContentFailed({ message, onRetry }: ContentFailedProps) {
  useRetryOnReturn(onRetry);
  return <AppErrorButton message={message} style={styles.page} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
