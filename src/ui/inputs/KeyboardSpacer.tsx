import { observer } from 'mobx-react';
import { useContext } from 'react';
import { Animated } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { PlatformInfo } from '@/core/PlatformInfo';
import { WindowStore } from '@/core/stores/WindowStore';
import { ScreenContext } from '@/ui/ScreenContext';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { KeyboardStore } from './KeyboardStore';

interface KeyboardSpacerProps {
  /** For what is pinned to the bottom of a screen: it keeps clear of the bottom inset without a keyboard too. */
  useTextInputBuffer?: boolean;
  /** What holds it keeps clear of the inset already. */
  isAboveInset?: boolean;
}

/** Grows with the keyboard, so that what stands above it stays in view. */
export const KeyboardSpacer = observer(function KeyboardSpacer(props: KeyboardSpacerProps) {
  const { useTextInputBuffer, isAboveInset } = props;
  const { isTopLevel } = useContext(ScreenContext);
  const { keyboardIsActive, KeyboardValue } = KeyboardStore;
  if (AppConfig.IsWeb) return null;

  // In a tab the bar lies under the keyboard, inset and all. Android's makes way, and the page reaches the edge.
  const hasTabBar = !isTopLevel && !(PlatformInfo.IsAndroid && keyboardIsActive);
  const needsInset = !isAboveInset && (useTextInputBuffer || keyboardIsActive);
  const buffer =
    useTextInputBuffer && hasTabBar
      ? -StyleConstants.TabBarHeight
      : needsInset
        ? WindowStore.insets.bottom
        : 0;
  return <Animated.View style={{ height: Animated.add(KeyboardValue, buffer) }} />;
});
