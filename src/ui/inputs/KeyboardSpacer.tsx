import { observer } from 'mobx-react';
import { useContext } from 'react';
import { Animated, View } from 'react-native';
import { PlatformInfo } from '@/core/PlatformInfo';
import { WindowStore } from '@/core/stores/WindowStore';
import { ScreenContext } from '@/ui/ScreenContext';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { KeyboardStore } from './KeyboardStore';

/** What stays free above a drawer that the keyboard pushes up. */
const RoomAboveDrawer = 80;

interface KeyboardSpacerProps {
  /** Of the drawer above the spacer: a tall one is not pushed off the screen. */
  contentHeight?: number;
  androidEnabled?: boolean;
  /** For inputs that are pinned to the bottom of a screen. */
  useTextInputBuffer?: boolean;
}

/** Grows with the keyboard, so that what stands above it stays in view. */
export const KeyboardSpacer = observer(function KeyboardSpacer(props: KeyboardSpacerProps) {
  const { contentHeight, androidEnabled, useTextInputBuffer } = props;
  const { isTopLevel } = useContext(ScreenContext);
  const { keyboardHeight, KeyboardValue } = KeyboardStore;
  if (PlatformInfo.IsAndroid && !androidEnabled) return null;
  if (!PlatformInfo.IsIOS) return <View style={{ height: keyboardHeight }} />;

  const buffer = isTopLevel ? -WindowStore.insets.bottom : StyleConstants.TabBarHeight;
  const overflow =
    contentHeight && keyboardHeight
      ? Math.max(0, contentHeight + keyboardHeight - WindowStore.Height + RoomAboveDrawer)
      : 0;
  return (
    <Animated.View
      style={{ height: Animated.subtract(KeyboardValue, useTextInputBuffer ? buffer : overflow) }}
    />
  );
});
