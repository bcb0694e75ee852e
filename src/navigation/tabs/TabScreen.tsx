import { observer } from 'mobx-react';
import { useContext, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import type { StackDescriptor } from '@/navigation/stack/drawnRoutes';
import { useScreenContext } from '@/navigation/useScreenContext';
import { useScreenFocus } from '@/platform/input/screenFocus';
import { ScreenContext } from '@/ui/ScreenContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface TabScreenProps {
  name: string;
  descriptor: StackDescriptor;
  /** The tab in view. */
  isFocused: boolean;
  /** Nothing lies over the tabs. */
  isNavigatorFocused: boolean;
}

/** One tab's page. All that were opened lie over each other, the one in view on top. */
export const TabScreen = observer(function TabScreen(props: TabScreenProps) {
  const { name, descriptor, isFocused, isNavigatorFocused } = props;
  const container = useRef<ViewInstance>(null);
  const context = useScreenContext(isFocused, {
    isOverlaid: !isNavigatorFocused,
    enclosingSight: useContext(ScreenContext).isInSight,
    isTopLevel: false,
    tabName: name,
    containerWidthStyle: WindowStore.WidthStyle,
  });
  useScreenFocus(container, { isFocused, isOpening: false });
  return (
    <ScreenContext value={context}>
      <View
        ref={container}
        style={[StyleSheet.absoluteFill, ThemeStore.Backgrounds.Background, { zIndex: isFocused ? 100 : 1 }]}
        aria-hidden={!isFocused}
      >
        {descriptor.render()}
      </View>
    </ScreenContext>
  );
});
