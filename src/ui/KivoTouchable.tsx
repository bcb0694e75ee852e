import { memo, type ReactNode, type Ref } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { StyleConstants } from './StyleConstants';

type Passed =
  | 'onLongPress'
  | 'onPressIn'
  | 'onPressOut'
  | 'onLayout'
  | 'role'
  | 'testID'
  | 'accessibilityState'
  | `aria-${'label' | 'selected' | 'checked' | 'expanded' | 'busy' | 'hidden'}`;

export interface KivoTouchableProps extends Pick<PressableProps, Passed> {
  onPress?: (event: GestureResponderEvent) => void;
  delayLongPress?: number;
  /** Receives the pressable view, to measure or focus it. */
  onGetRef?: Ref<View>;
  /** How far outside its frame the view reacts; null for not at all. */
  hitSlop?: Insets | null;
  disabled?: boolean;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const styles = StyleSheet.create({ pressed: { opacity: 0.8 }, reach: { position: 'absolute' } });

/** Browsers know no hit area beyond the frame: there an invisible layer under the content reaches out. */
function WebReach({ top = 0, left = 0, bottom = 0, right = 0 }: Insets) {
  return <View style={[styles.reach, { top: -top, left: -left, bottom: -bottom, right: -right }]} />;
}

/** The press wrapper under everything that can be pressed. Whoever draws a disabled control dims it. */
export const KivoTouchable = memo(function KivoTouchable(props: KivoTouchableProps) {
  const { style, disabled, isDisabled, hitSlop = StyleConstants.DefaultHitSlop, onGetRef, ...rest } = props;
  const { onPress, delayLongPress = 240, children, role = 'button', ...passed } = rest;
  return (
    <Pressable
      {...passed}
      ref={onGetRef}
      role={role}
      style={({ pressed }) => [style, pressed && styles.pressed]}
      disabled={disabled || isDisabled}
      delayLongPress={delayLongPress}
      hitSlop={hitSlop}
      // The pressed look is drawn first; the work of the press follows in the next frame.
      onPress={(event) => onPress && requestAnimationFrame(() => onPress(event))}
    >
      {AppConfig.IsWeb && hitSlop && <WebReach {...hitSlop} />}
      {children}
    </Pressable>
  );
});
