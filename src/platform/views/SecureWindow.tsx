import { View, type ViewProps } from 'react-native';

/** Meant to be left out of the system's screenshots on iOS. That takes a native view, so for now it is a plain one. */
export function SecureWindow(props: ViewProps) {
  return <View {...props} />;
}
