/*
 * Wraps a scroll view whose height is capped by the window store, and follows that store as an
 * observer.
 */
import { observer } from 'mobx-react';
import type { Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { ScrollView } from '@/platform/scrolling/ScrollView';

/**
 * `style` is left out because the height limit takes its place.
 */
type DrawerScrollViewProps = Omit<ScrollViewProps, 'style'> & { scrollRef?: Ref<ScrollViewInstance> };

/** The content of a drawer that may be higher than the screen. */
export const DrawerScrollView = observer(function DrawerScrollView(props: DrawerScrollViewProps) {
  // The passed props are spread first, so the settings below win over them.
  const { scrollRef, ...passed } = props;
  return (
    <ScrollView
      {...passed}
      ref={scrollRef}
      style={{ maxHeight: WindowStore.LargeDrawerHeightStyle.height }}
      alwaysBounceVertical={false}
      testID="drawer-scroll"
    />
  );
});
