import { action, computed, computedStruct, observable } from 'mobx';
import { observer } from 'mobx-react';
import type { ComponentProps, ComponentRef, ElementType, ReactNode, Ref } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { PlatformInfo } from '@/core/PlatformInfo';
import { ObservedComponent } from '@/core/screens/ObservedComponent';
import { WindowStore } from '@/core/stores/WindowStore';
import { clipped } from '@/platform/views/clipped';
import { useNativeDriver } from '@/ui/AnimationTools';
import type { ListScrollProps } from '@/ui/lists/ListScrollComponent';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** What the wrapper gives its tabbed view, and that its pages, for their feeds and scroll views. */
export interface TabScrollProps
  extends Pick<
    ListScrollProps,
    | 'scrollViewStyle'
    | 'scrollViewAnimatedStyle'
    | 'animatedScrollValue'
    | 'onScroll'
    | 'onScrollEndDrag'
    | 'onMomentumScrollEnd'
  > {
  /** How far the header travels. */
  headerHeight: number;
  minContentHeight: number;
  renderAheadOffset: number;
  /** The header's travel, also where it does not follow the scrolling. */
  headerAnimatedScrollValue: Animated.Value;
  forceInitialOffset: boolean;
}

interface OwnProps<Tabs extends ElementType> {
  tabsComponent: Tabs;
  /** The header. */
  children?: ReactNode;
  /** The part of the header that stays in view. */
  headerMinHeight?: number;
  /** False on a screen without a navigation header: as much as one would take then stays in view. */
  hasHeader?: boolean;
  /** The tabbed view waits for this. */
  isReady?: boolean;
  onGetTabsRef?: Ref<ComponentRef<NoInfer<Tabs>>>;
  style?: StyleProp<ViewStyle>;
}

/** Every other prop is the tabbed view's. */
type TabScreenWrapperProps<Tabs extends ElementType> = OwnProps<Tabs> &
  Omit<ComponentProps<NoInfer<Tabs>>, keyof TabScrollProps | keyof OwnProps<Tabs>>;

/** The condensed header fades in over this last stretch of the travel, and is wanted from this offset on. */
const FadeDistance = 24;
const SnapMs = 200;

/**
 * A tall header above a tabbed view, which slides away as the page in view scrolls: with it on iOS, at the end of
 * each scroll on Android, never in the web edition. The column moves up, and the pages' content down by as much.
 */
@observer
export class TabScreenWrapper<Tabs extends ElementType = ElementType> extends ObservedComponent<
  TabScreenWrapperProps<Tabs>
> {
  /** Whether the condensed header is needed. On iOS it stays so, since its opacity does the rest. */
  @observable accessor isScrolledDown = false;
  @observable private accessor measured = { wrapper: 0, header: 0 };

  private scrollOffsetY = 0;
  private readonly AnimatedScrollValue = new Animated.Value(0);

  /** Fades the full header out. */
  @computed get defaultHeaderStyle() {
    if (!this.headerHeight || AppConfig.IsWeb) return undefined;
    return { opacity: this.alongTravel(1, 0) };
  }

  /** Fades a condensed header in. */
  @computed get condensedHeaderStyle() {
    if (!this.headerHeight) return undefined;
    return { opacity: this.alongTravel(0, 1, Math.max(this.headerHeight - FadeDistance, 0)) };
  }

  @computed private get keptHeight() {
    const { hasHeader = true, headerMinHeight = 0 } = this.observedProps as OwnProps<Tabs>;
    return hasHeader ? headerMinHeight : WindowStore.insets.top + StyleConstants.HeaderHeight;
  }

  /** Of the tab area. */
  @computed private get height() {
    return Math.max(0, this.measured.wrapper - this.keptHeight);
  }

  @computed private get headerHeight() {
    return Math.max(0, this.measured.header - this.keptHeight);
  }

  @computed private get columnStyle() {
    return { transform: [{ translateY: this.alongTravel(0, -this.headerHeight) }] };
  }

  @computed private get scrollViewAnimatedStyle() {
    return { transform: [{ translateY: this.alongTravel(0, this.headerHeight) }] };
  }

  @computedStruct private get scrollViewStyle() {
    return { paddingBottom: this.headerHeight + 48 };
  }

  private alongTravel(open: number, collapsed: number, start = 0) {
    return this.AnimatedScrollValue.interpolate({
      inputRange: [start, this.headerHeight],
      outputRange: [open, collapsed],
      extrapolate: 'clamp',
    });
  }

  private readonly measure = (part: 'wrapper' | 'header') =>
    action(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // A browser measures a hidden screen as nothing, which must not take its pages away.
      if (layout.width > 0) this.measured[part] = Math.ceil(layout.height);
      // A header that grows out of sight, as with a game's end, has further to go.
      if (PlatformInfo.IsAndroid && this.isScrolledDown) this.AnimatedScrollValue.setValue(this.headerHeight);
    });

  private readonly handleLayout = this.measure('wrapper');
  private readonly handleHeaderLayout = this.measure('header');

  private readonly handleScroll = action(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    this.scrollOffsetY = nativeEvent.contentOffset.y;
    if (PlatformInfo.IsIOS && this.scrollOffsetY > FadeDistance) this.isScrolledDown = true;
  });

  private readonly handleScrollEndDrag = action(() => {
    this.isScrolledDown = this.scrollOffsetY >= this.headerHeight;
    Animated.timing(this.AnimatedScrollValue, {
      toValue: this.isScrolledDown ? this.headerHeight : 0,
      duration: SnapMs,
      easing: StyleConstants.Easing2,
      useNativeDriver,
    }).start();
  });

  private get scrollProps(): TabScrollProps {
    const handleScrollEnd = PlatformInfo.IsAndroid ? this.handleScrollEndDrag : undefined;
    return {
      headerHeight: this.headerHeight,
      scrollViewStyle: this.scrollViewStyle,
      scrollViewAnimatedStyle: this.scrollViewAnimatedStyle,
      animatedScrollValue: PlatformInfo.IsIOS ? this.AnimatedScrollValue : undefined,
      onScroll: this.handleScroll,
      onScrollEndDrag: handleScrollEnd,
      onMomentumScrollEnd: handleScrollEnd,
      minContentHeight: this.height - 120,
      renderAheadOffset: this.headerHeight + 70,
      headerAnimatedScrollValue: this.AnimatedScrollValue,
      forceInitialOffset: true,
    };
  }

  override render() {
    const {
      tabsComponent,
      children,
      isReady = true,
      onGetTabsRef,
      style,
      ...rest
    } = this.props as OwnProps<Tabs>;
    const { headerMinHeight: _kept, hasHeader: _hasHeader, ...passed } = rest;
    const TabsComponent: ElementType = tabsComponent;
    const { height, headerHeight } = this;
    return (
      <View style={[styles.wrapper, style]} onLayout={this.handleLayout}>
        <Animated.View style={AppConfig.IsWeb ? styles.fill : this.columnStyle}>
          <View onLayout={this.handleHeaderLayout}>{children}</View>
          {isReady && height > 0 && headerHeight > 0 && (
            <View style={AppConfig.IsWeb ? styles.fill : { height }}>
              <TabsComponent {...passed} {...this.scrollProps} ref={onGetTabsRef} />
            </View>
          )}
        </Animated.View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  wrapper: { flex: 1, ...clipped },
  fill: { flex: 1 },
});
