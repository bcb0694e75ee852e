import { memo, type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  type KeyDownEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { ignoreNextClick } from '@/platform/input/clicks';
import { useRowActions } from '@/platform/input/rowActions';
import { elementOf } from '@/platform/views/elementOf';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { guardPress } from './doubleTap';
import { useBusyPress } from './useBusyPress';

type Passed =
  | 'onLongPress'
  | 'onPressIn'
  | 'onPressOut'
  | 'onLayout'
  | 'role'
  | 'tabIndex'
  | 'testID'
  | 'accessibilityState'
  | `aria-${'label' | 'selected' | 'checked' | 'expanded' | 'busy' | 'hidden'}`;

export interface KivoTouchableProps extends Pick<PressableProps, Passed> {
  /** A promise that it returns keeps further presses off until it is settled. */
  onPress?: (event: GestureResponderEvent) => unknown;
  delayLongPress?: number;
  /** Receives the pressable view, to measure or focus it. */
  onGetRef?: Ref<ViewInstance>;
  /** In browsers. */
  'aria-keyshortcuts'?: string;
  /** How far outside its frame the view reacts; null for not at all. */
  hitSlop?: Insets | null;
  disabled?: boolean;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** In place of the usual dimming. */
  pressedStyle?: ViewStyle;
  children?: ReactNode;
}

const isBrowser = Platform.OS === 'web';

const styles = StyleSheet.create({
  // Browsers take a press that slips a little for a selection of text, and drop it.
  web: { userSelect: 'none' } as ViewStyle,
  pressed: { opacity: 0.8 },
  reach: { position: 'absolute' },
});

/** Browsers know no hit area beyond the frame: there an invisible layer under the content reaches out. */
function WebReach({ top = 0, left = 0, bottom = 0, right = 0 }: Insets) {
  return <View style={[styles.reach, { top: -top, left: -left, bottom: -bottom, right: -right }]} />;
}

/**
 * In browsers a role makes the element: "button" a `button`, which may hold no other. Rows that can be pressed do
 * hold buttons, so there a plain element is given the role once it stands. Such a row is a link, as screen readers
 * take all that is in a button for its name.
 */
function useRole(role: string, onGetRef: KivoTouchableProps['onGetRef']) {
  const view = useRef<ViewInstance>(null);
  useImperativeHandle(onGetRef, () => view.current as ViewInstance);
  useLayoutEffect(() => {
    const element = isBrowser && elementOf(view.current);
    if (!element) return;
    const isRow = role === 'button' && element.querySelector('[tabindex="0"]');
    element.setAttribute('role', isRow ? 'link' : role);
    // A button may also come later than the row that it is in.
    element.parentElement?.closest('[role=button]')?.setAttribute('role', 'link');
  }, [role]);
  return view;
}

/** What phones call selected, browsers call a pressed button or the checked item of a menu. */
const browserMarks: { [role: string]: 'aria-pressed' | 'aria-checked' | undefined } = {
  button: 'aria-pressed',
  menuitem: 'aria-checked',
};

/** The web's Pressable takes Enter, but Space for no item of a menu. */
function pressBySpace(event: KeyDownEvent) {
  const { key, repeat } = event.nativeEvent;
  if (key !== ' ' || repeat || event.target !== event.currentTarget) return;
  event.preventDefault();
  elementOf(event.currentTarget).click();
}

/** To a browser a short hold is still a tap, on whatever has come under the finger by then. */
const withoutClick =
  (onLongPress: (event: GestureResponderEvent) => void) => (event: GestureResponderEvent) => {
    ignoreNextClick();
    onLongPress(event);
  };

/** The press wrapper under everything that can be pressed. Whoever draws a disabled control dims it. */
export const KivoTouchable = memo(function KivoTouchable(props: KivoTouchableProps) {
  const { style, disabled, isDisabled, hitSlop = StyleConstants.DefaultHitSlop, onGetRef, ...rest } = props;
  const { onPress, onLongPress, delayLongPress = 240, children, role = 'button', ...others } = rest;
  const { pressedStyle = styles.pressed, ...passed } = others;
  const isSelected = passed['aria-selected'];
  const mark = isBrowser && isSelected !== undefined && browserMarks[role];
  const view = useRole(mark === 'aria-checked' ? 'menuitemradio' : role, onGetRef);
  const [press, isBusy] = useBusyPress(onPress);
  const isInactive = disabled || isDisabled;

  const handlePress = (event: GestureResponderEvent) => {
    if (!onPress) return;
    // Phones empty an event after its use.
    if (!isBrowser) event.persist();
    // The pressed look is drawn first; the work of the press follows in the next frame.
    requestAnimationFrame(() => guardPress(press)(event));
  };
  const canPress = onPress && !isInactive;
  const [actions, enclose] = useRowActions(view, passed['aria-label'], canPress ? handlePress : undefined);

  return (
    <Pressable
      {...passed}
      {...(mark && { 'aria-selected': undefined, [mark]: isSelected })}
      {...(isBrowser && role === 'menuitem' && { onKeyDown: pressBySpace })}
      {...actions}
      ref={view}
      aria-busy={passed['aria-busy'] || isBusy || undefined}
      role={isBrowser ? undefined : role}
      style={({ pressed }) => [isBrowser && styles.web, style, (pressed || isBusy) && pressedStyle]}
      disabled={isInactive}
      delayLongPress={delayLongPress}
      hitSlop={hitSlop ?? undefined}
      onLongPress={onLongPress && withoutClick(onLongPress)}
      onPress={handlePress}
    >
      {isBrowser && hitSlop && <WebReach {...hitSlop} />}
      {enclose(children)}
    </Pressable>
  );
});
