/*
 * Wraps a tinted pill that opens the pass screen, and shows it as loading while there is no entity
 * id.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenParams } from '@/navigation/ScreenParams';
import { TintedPill } from '@/shared/entities/TintedPill';

/**
 * The component takes hasPass and style off before it navigates, so that what is left is just the
 * screen's own parameters.
 */
type UserPassButtonProps = ScreenParams['UserPassEntity'] & {
  hasPass?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Leads to the user's pass for a player or a team. */
export function UserPassButton({ hasPass, style, ...params }: UserPassButtonProps) {
  return (
    <TintedPill
      aria-label="Pass"
      name="pass"
      size={18}
      isOn={hasPass}
      isLoading={!params.entityId}
      onOpen={() => Navigation.UserPassEntity.Push(params)}
      style={[styles.button, style]}
    />
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
