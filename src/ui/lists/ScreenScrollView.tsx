/*
 * Renders the scroll view of a page and ties it to one ScreenScroller, which holds the view's
 * height, its content's height and the offset. Scroll and layout events go from the native view
 * into the scroller, which stores the values and then calls the handlers in the latest props. The
 * same object goes out through the ref, for scrolling from code, and through PageContext to the
 * children.
 */
import { type Ref, useContext, useImperativeHandle, useLayoutEffect, useState } from 'react';
import { type ScrollViewProps, StyleSheet } from 'react-native';
import { PlatformInfo } from '@/core/PlatformInfo';
import { RefreshControl, ScrollView } from '@/platform/scrolling/ScrollView';
import { KeyboardStore } from '@/ui/inputs/KeyboardStore';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { IncrementalLoadFooter } from './IncrementalLoadFooter';
import { PageContext } from './PageEnd';
import { ScreenScroller } from './ScreenScroller';
import type { ScrollEvent, ScrollProgressProps } from './ScrollProgress';

/** What a reference to it offers. */
export type ScreenScrollView = Readonly<
  Pick<ScreenScroller, 'height' | 'contentHeight' | Extract<keyof ScreenScroller, `scroll${string}`>>
>;

/**
 * The props that go on to the ScrollView. The scroll and size handlers come from
 * ScrollProgressProps instead, as the scroller calls them: its onContentSizeChange gets the height
 * alone, without the width.
 */
type Passed =
  | 'children'
  | 'style'
  | 'contentContainerStyle'
  | 'stickyHeaderIndices'
  | 'alwaysBounceVertical'
  | 'keyboardShouldPersistTaps'
  | 'removeClippedSubviews'
  | 'onScrollBeginDrag'
  | 'role'
  | 'testID';

interface ScreenScrollViewProps extends ScrollProgressProps, Pick<ScrollViewProps, Passed> {
  ref?: Ref<ScreenScrollView>;
  /** A spinner over the last 48 points of the content: leave them free. */
  isLoading?: boolean;
  /** Without it there is no pull to refresh. */
  onRefresh?: () => unknown;
  /**
   * Has an effect only together with onRefresh, and counts as false when left out.
   */
  isRefreshing?: boolean;
}

/** The scrolling frame of a page, with pull to refresh and the keyboard's dismissal. */
export function ScreenScrollView({ ref, ...props }: ScreenScrollViewProps) {
  const { background, inverseColor, isLight } = useContext(ThemeContext);
  // A given style replaces the theme's background instead of adding to it.
  const { style = background, keyboardShouldPersistTaps = 'handled', isRefreshing, onRefresh } = props;
  // One scroller serves for the component's whole life; another one on a later render would have
  // lost the measured sizes and the offset.
  const [scroller] = useState(() => new ScreenScroller());
  // Without a dependency list this runs after every render, so the scroller calls the newest
  // handlers although it is itself never replaced.
  useLayoutEffect(() => {
    scroller.props = props;
  });
  useImperativeHandle(ref, () => scroller, [scroller]);

  const handleBeginDrag = (event: ScrollEvent) => {
    if (PlatformInfo.IsAndroid) KeyboardStore.Dismiss();
    props.onScrollBeginDrag?.(event);
  };

  // The footer follows the children, so that the numbers in stickyHeaderIndices still count from
  // the first child.
  const view = (
    <ScrollView
      ref={scroller.view}
      role={props.role}
      testID={props.testID}
      style={[styles.view, style]}
      contentContainerStyle={[styles.content, props.contentContainerStyle]}
      stickyHeaderIndices={props.stickyHeaderIndices}
      alwaysBounceVertical={props.alwaysBounceVertical}
      removeClippedSubviews={Boolean(PlatformInfo.IsAndroid && props.removeClippedSubviews)}
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      indicatorStyle={isLight ? 'black' : 'white'}
      scrollEventThrottle={16}
      onScroll={scroller.handleScroll}
      onScrollBeginDrag={handleBeginDrag}
      onLayout={({ nativeEvent }) => scroller.resize('height', nativeEvent.layout.height)}
      onContentSizeChange={(_width, height) => scroller.resize('contentHeight', height)}
      refreshControl={
        onRefresh && (
          <RefreshControl
            refreshing={Boolean(isRefreshing)}
            onRefresh={() => void onRefresh()}
            tintColor={inverseColor}
          />
        )
      }
    >
      {props.children}
      <IncrementalLoadFooter isLoading={props.isLoading} style={styles.footer} />
    </ScrollView>
  );
  // The context's value stays the same object, so a render here does not by itself render its
  // consumers again.
  return <PageContext value={scroller}>{view}</PageContext>;
}

const styles = StyleSheet.create({
  view: { flex: 1, flexShrink: 0 },
  /** However little it is, what fills a page stands in its middle: a failed load, an empty state. */
  content: { flexGrow: 1 },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
