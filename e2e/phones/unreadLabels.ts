import { type NativeView, screen } from './nativeViews';

const isOneThing = ({ viewName, props }: NativeView) =>
  Boolean(props.accessible) || /Switch|TextInput/.test(viewName);
const isRead = (view: NativeView): boolean => isOneThing(view) || view.children.some(isRead);

/** VoiceOver reads the label only of a view that counts as one thing, and a value only with its limits. */
function unreadIn(view: NativeView): unknown[] {
  const { accessibilityElementsHidden, accessibilityLabel, accessibilityValue } = view.props;
  if (accessibilityElementsHidden) return [];
  const { now, min } = (accessibilityValue ?? {}) as { now?: number; min?: number };
  if (now !== undefined && min === undefined) return [accessibilityLabel];
  if (isOneThing(view)) return [];
  return accessibilityLabel && !isRead(view) ? [accessibilityLabel] : view.children.flatMap(unreadIn);
}

export const unreadLabels = () => (process.env.EXPO_OS === 'ios' ? screen.roots.flatMap(unreadIn) : []);
