import type { ParamListBase, TabNavigationState } from '@react-navigation/core';
import { observer } from 'mobx-react';
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlatformInfo } from '@/core/PlatformInfo';
import type { StackDescriptor } from '@/navigation/stack/drawnRoutes';
import { readInOrder } from '@/platform/input/readingOrder';
import { clipped } from '@/platform/views/clipped';
import { KeyboardStore } from '@/ui/inputs/KeyboardStore';
import { TabScreen } from './TabScreen';

type TabState = TabNavigationState<ParamListBase>;

export interface TabViewProps {
  tabBar: ComponentType<{ state: { index: number } }>;
  /** Nothing lies over the tabs. */
  isFocused: boolean;
}

interface BottomTabViewProps extends TabViewProps {
  state: TabState;
  descriptors: Record<string, StackDescriptor>;
}

/** The tabs that stay mounted: each from the first time it is shown. */
function useLoadedTabs(shownKey: string) {
  const [loaded, setLoaded] = useState([shownKey]);
  if (loaded.includes(shownKey)) return loaded;
  const next = [...loaded, shownKey];
  setLoaded(next);
  return next;
}

export const BottomTabView = observer(function BottomTabView(props: BottomTabViewProps) {
  const { state, descriptors, tabBar: TabBar, isFocused } = props;
  const loaded = useLoadedTabs(state.routes[state.index].key);

  // biome-ignore lint/correctness/useExhaustiveDependencies: with every change of the tabs.
  useEffect(() => {
    if (PlatformInfo.IsAndroid) KeyboardStore.Dismiss();
  }, [state]);

  return (
    <View style={styles.view}>
      <View style={styles.pages}>
        {state.routes.map(({ key, name }, index) =>
          loaded.includes(key) ? (
            <TabScreen
              key={key}
              name={name}
              descriptor={descriptors[key]}
              isFocused={index === state.index}
              isNavigatorFocused={isFocused}
            />
          ) : null,
        )}
      </View>
      <TabBar state={state} />
    </View>
  );
});

const styles = StyleSheet.create({
  view: { flex: 1, ...clipped, ...readInOrder },
  pages: { flex: 1 },
});
