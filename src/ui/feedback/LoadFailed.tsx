import { type ComponentType, useContext, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isForbidden, isForMembers, isGone } from '@/api/RequestError';
import type { LoadState } from '@/core/screens/LoadState';
import { slots } from '@/core/slots';
import { DefaultErrorMessage, GoneMessage, getUserMessage } from '@/core/stores/ToastStore';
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
  load: Pick<LoadState, 'Retry' | 'Failure'>;
  /** For a request that creates or sends something: nothing but a press repeats it. */
  needsPress?: boolean;
  message?: string;
  /** One low row, for a small thing inside a list. */
  isInline?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Stands where a load has failed. A press asks again, and so does the return of the app or of the connection; but for
 * what is gone nobody does, and where this account is refused there is no button. What is for members only gives way to
 * signing up.
 */
export function LoadFailed(props: LoadFailedProps) {
  const { SignedOut } = isForMembers(props.load.Failure) && !props.isInline ? slots() : {};
  return SignedOut ? <SignedOut /> : <Failure {...props} />;
}

function Failure(props: LoadFailedProps) {
  const { load, needsPress, message = DefaultErrorMessage, isInline, style } = props;
  const hasGone = isGone(load.Failure);
  useRetryOnReturn(load.Retry, !needsPress && !hasGone);
  const { routeKey } = useContext(ScreenContext);
  const goneKey = hasGone && !isInline ? routeKey : undefined;
  useEffect(() => {
    if (!goneKey) return;
    GoneScreens.Add(goneKey);
    return () => GoneScreens.Remove(goneKey);
  }, [goneKey]);

  return (
    <View testID="load-failed" style={[isInline ? styles.row : styles.panel, style]}>
      <KivoText color="secondary" centered={!isInline} numberOfLines={null} style={styles.message}>
        {hasGone ? GoneMessage : (getUserMessage(load.Failure) ?? message)}
      </KivoText>
      {!hasGone && !isForbidden(load.Failure) && (
        <PrimaryButton text="Try again" onPress={() => load.Retry()} />
      )}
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
