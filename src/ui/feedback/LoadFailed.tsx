import { type ComponentType, useContext, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { LoadState } from '@/core/screens/LoadState';
import { slots } from '@/core/slots';
import { DefaultErrorMessage, GoneMessage } from '@/core/stores/ToastStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ScreenContext } from '@/ui/ScreenContext';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { GoneScreens } from './GoneScreens';
import { useRetryOnReturn } from './useRetryOnReturn';

declare module '@/core/slots' {
  interface Slots {
    SignedOut: ComponentType;
  }
}

export interface LoadFailedProps {
  load: Pick<LoadState, 'Retry' | 'IsGone' | 'IsForMembers' | 'Refusal'>;
  /** For a request that creates or sends something: nothing but a press repeats it. */
  needsPress?: boolean;
  message?: string;
  /** One low row, for a small thing inside a list. */
  isInline?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Stands where a load has failed. A press asks again, and so does the return of the app or of the connection; but for
 * what is gone nobody does. What is for members only gives way to signing up.
 */
export function LoadFailed(props: LoadFailedProps) {
  const { SignedOut } = props.load.IsForMembers && !props.isInline ? slots() : {};
  return SignedOut ? <SignedOut /> : <Failure {...props} />;
}

function Failure(props: LoadFailedProps) {
  const { load, needsPress, message = DefaultErrorMessage, isInline, style } = props;
  useRetryOnReturn(load.Retry, !needsPress && !load.IsGone);
  const { routeKey } = useContext(ScreenContext);
  const goneKey = load.IsGone && !isInline ? routeKey : undefined;
  useEffect(() => {
    if (!goneKey) return;
    GoneScreens.Add(goneKey);
    return () => GoneScreens.Remove(goneKey);
  }, [goneKey]);

  return (
    <View testID="load-failed" style={[isInline ? styles.row : styles.panel, style]}>
      <KivoText color="secondary" centered={!isInline} numberOfLines={null} style={styles.message}>
        {load.IsGone ? GoneMessage : (load.Refusal ?? message)}
      </KivoText>
      {!load.IsGone && <PrimaryButton text="Try again" onPress={() => load.Retry()} />}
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
  row: { ...StyleConstants.Row, justifyContent: 'space-between', minHeight: 68, gap: 8 },
  message: { maxWidth: 280, flexShrink: 1 },
});
