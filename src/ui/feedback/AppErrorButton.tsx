/*
 * Shows a button over a message. Without `onPress` it is a restart button: the copies are dropped
 * as soon as it mounts, and a press calls `restartApp`. With `onPress` the caller takes over, and
 * neither happens.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dropCopies } from '@/core/stores/StorageEnabled';
import { restartApp } from '@/platform/app/restart';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface AppErrorButtonProps {
  text?: string;
  message?: string;
  /** Takes the place of the restart. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Stands where content has failed, and offers the way out. */
export function AppErrorButton(props: AppErrorButtonProps) {
  const { text = 'Restart', onPress, style } = props;
  const { message = 'Please try restarting the app, and check for an update.' } = props;
  const [isLoading, setIsLoading] = useState(false);

  // At once: the app may also be ended and opened again.
  useEffect(() => {
    // Depends on `onPress` alone, so a new `text` or `message` does not drop the copies again.
    if (!onPress) void dropCopies();
  }, [onPress]);

  const restart = () => {
    // Nothing here sets this back, so the button stays in its loading state while this view is
    // mounted. A caller's own `onPress` gets no such state.
    setIsLoading(true);
    restartApp();
  };

  return (
    <View style={[styles.block, style]}>
      <PrimaryButton text={text} onPress={onPress ?? restart} isLoading={isLoading} style={styles.button} />
      <KivoText centered numberOfLines={5} style={styles.message}>
        {message}
      </KivoText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center' },
  button: { marginBottom: StyleConstants.ScreenPadding },
  message: { width: 280 },
});
