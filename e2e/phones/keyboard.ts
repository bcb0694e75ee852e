import { DeviceEventEmitter, Platform } from 'react-native';
import { type NativeView, screen } from './nativeViews';
import type { Phone } from './Phone';

/** Leaves no more room than on a small phone. */
export const keyboardTop = 360;

export function showKeyboard() {
  const { window, insets } = screen;
  const height = window.height - keyboardTop;
  if (Platform.OS === 'ios') {
    DeviceEventEmitter.emit('keyboardWillShow', { duration: 0, endCoordinates: { height } });
  } else {
    // Android leaves the navigation bar out, and nothing else tells of the keyboard: the window keeps its size.
    const endCoordinates = { height: height - insets.bottom };
    DeviceEventEmitter.emit('keyboardDidShow', { duration: 0, endCoordinates });
  }
}

const hideKeyboard = () =>
  DeviceEventEmitter.emit(Platform.OS === 'ios' ? 'keyboardWillHide' : 'keyboardDidHide', {});

interface Field extends NativeView {
  /** Its lower edge in the window, as far up as it can be scrolled. */
  bottom: number;
  /** That of what can be seen of it and around it. */
  limit: number;
}

const isHidden = ({ accessibilityElementsHidden, importantForAccessibility }: NativeView['props']) =>
  accessibilityElementsHidden || importantForAccessibility === 'no-hide-descendants';

/** The text fields of what is in front. */
function fieldsIn(view: NativeView, top = 0, limit = keyboardTop): Field[] {
  if (isHidden(view.props)) return [];
  const { y, height } = screen.frameOf(view);
  const bottom = top + y + height;
  if (/TextInput/.test(view.viewName)) return view.props.editable ? [{ ...view, bottom, limit }] : [];
  const isScrollView = view.viewName === 'RCTScrollView';
  // One that reaches under the keyboard does not know what is covered, and leaves it there.
  const scrolls = isScrollView && bottom <= keyboardTop;
  const hidden = scrolls ? Math.max(0, screen.frameOf(view.children[0]).height - height) : 0;
  const innerLimit = isScrollView ? Math.min(limit, bottom) : limit;
  return view.children.flatMap((child) => fieldsIn(child, top + y - hidden, innerLimit));
}

const fields = () => screen.roots.flatMap((root) => fieldsIn(root));

/** The fields that nobody would see while typing in them. */
export async function coveredFields(phone: Phone) {
  const covered: unknown[] = [];
  for (const { handle, props } of fields()) {
    screen.tell(handle, 'topFocus');
    showKeyboard();
    await phone.settle();
    const field = fields().find((each) => each.handle === handle);
    if (!field || field.bottom > field.limit) covered.push(props.accessibilityLabel);
    screen.tell(handle, 'topBlur');
    hideKeyboard();
    await phone.settle();
  }
  return covered;
}
