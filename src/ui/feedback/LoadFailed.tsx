import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppFocusHandler } from '@/core/AppStateHandler';
import { DefaultErrorMessage } from '@/core/stores/ToastStore';
import { listenToReconnect } from '@/platform/connection';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

export interface LoadFailedProps {
  onRetry: () => unknown;
  /** For a request that creates or sends something: nothing but a press repeats it. */
  needsPress?: boolean;
  message?: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands where a load has failed. A press asks again, and so does the return of the app or of the connection. */
export function LoadFailed({ onRetry, needsPress, message = DefaultErrorMessage, style }: LoadFailedProps) {
  const retry = useEffectEvent(() => void onRetry());
  useEffect(() => {
    if (needsPress) return;
    const handleReturn = () => retry();
    AppFocusHandler.Register(handleReturn);
    const stopListening = listenToReconnect(handleReturn);
    return () => {
      AppFocusHandler.Unregister(handleReturn);
      stopListening();
    };
  }, [needsPress]);

  return (
    <View testID="load-failed" style={[styles.panel, style]}>
      <KivoText color="secondary" centered numberOfLines={null} style={styles.message}>
        {message}
      </KivoText>
      <PrimaryButton text="Try again" onPress={() => onRetry()} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: StyleConstants.ScreenPadding,
    gap: StyleConstants.ScreenPadding,
  },
  message: { maxWidth: 280 },
});
