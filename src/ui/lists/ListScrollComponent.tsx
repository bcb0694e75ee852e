import { action, observable } from 'mobx';
import { observer } from 'mobx-react';
import { Component, type ComponentType, type ContextType, createRef } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type LayoutRectangle,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import type { LoadState } from '@/core/screens/LoadState';
import { WindowStore } from '@/core/stores/WindowStore';
import { AnimatedScrollView, RefreshControl, ScrollView } from '@/platform/scrolling/ScrollView';
import { turnWheelSideways } from '@/platform/scrolling/sidewaysWheel';
import { useNativeDriver } from '@/ui/AnimationTools';
import { ScreenContext } from '@/ui/ScreenContext';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { IncrementalLoadFooter } from './IncrementalLoadFooter';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export interface FooterParams {
  isLoading?: boolean;
  alwaysShow?: boolean;
  /** There while the next page has failed. */
  failed?: LoadState;
}

export interface ListScrollProps
  extends Omit<ScrollViewProps, 'horizontal' | 'refreshControl' | 'contentOffset' | 'tabIndex'> {
  isHorizontal?: boolean;
  /** Null leaves it to the content. */
  contentHeight?: number | null;
  contentWidth?: number | null;
  /** Called once, with the first size. */
  onSizeChanged?: (layout: LayoutRectangle) => void;
  onContentsLayout?: (event: LayoutChangeEvent) => void;
  onRefresh?: (() => unknown) | null;
  isRefreshing?: boolean;
  /** The footer is drawn only with these. */
  footerParams?: FooterParams;
  footer?: ComponentType<FooterParams> | null;
  /** Follows the vertical offset. Read once, when the view is made. */
  animatedScrollValue?: Animated.Value;
  /** Around content and footer. */
  scrollViewStyle?: StyleProp<ViewStyle>;
  scrollViewAnimatedStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  /** Where the view starts. */
  initialOffset?: number;
  /** Whenever it changes, the view jumps there. */
  offset?: number;
  /** Given under a collapsing header: however short the content, it can then scroll the `headerHeight` away. */
  minContentHeight?: number;
  headerHeight?: number;
}

/** The scroll view of lists and tab pages. */
@observer
export class ListScrollComponent extends Component<ListScrollProps> {
  // A getter: Babel miscompiles static fields of a decorated class.
  static override get contextType() {
    return ScreenContext;
  }

  @observable accessor scrollOffsetY = this.props.isHorizontal ? 0 : (this.props.initialOffset ?? 0);
  @observable accessor previousScrollOffsetY = 0;
  @observable private accessor _height = 0;

  private readonly scrollView = createRef<ScrollViewInstance>();
  private readonly startAt = this.props.initialOffset
    ? { x: 0, y: 0, [this.props.isHorizontal ? 'x' : 'y']: this.props.initialOffset }
    : undefined;
  private hasMoved = false;
  private hasReportedSize = false;
  private stopWheel?: () => void;

  override componentDidMount() {
    if (AppConfig.IsWeb && this.props.isHorizontal)
      this.stopWheel = turnWheelSideways(this.scrollView.current);
  }

  override componentDidUpdate(before: ListScrollProps) {
    const { offset } = this.props;
    if (typeof offset === 'number' && offset !== before.offset) this.scrollTo(0, offset, false);
  }

  override componentWillUnmount() {
    this.stopWheel?.();
  }

  scrollTo(x = 0, y = 0, animated = false) {
    this.hasMoved = true;
    this.scrollView.current?.scrollTo({ x, y, animated });
  }

  private readonly handleScroll = action((event: ScrollEvent) => {
    this.hasMoved = true;
    this.previousScrollOffsetY = this.scrollOffsetY;
    this.scrollOffsetY = event.nativeEvent.contentOffset.y;
    this.props.onScroll?.(event);
  });

  private readonly ScrollEventHandler =
    this.props.animatedScrollValue && !AppConfig.IsWeb
      ? Animated.event([{ nativeEvent: { contentOffset: { y: this.props.animatedScrollValue } } }], {
          useNativeDriver,
          listener: this.handleScroll,
        })
      : null;

  private readonly handleLayout = action((event: LayoutChangeEvent) => {
    const { layout } = event.nativeEvent;
    this._height = layout.height;
    if (!this.hasReportedSize && (layout.width > 0 || layout.height > 0)) {
      this.hasReportedSize = true;
      this.props.onSizeChanged?.(layout);
    }
    this.props.onLayout?.(event);
  });

  private readonly handleContentsLayout = (event: LayoutChangeEvent) => {
    // A view that was hidden or still empty when it was made could not go to its start.
    const { startAt } = this;
    if (startAt && !this.hasMoved && event.nativeEvent.layout.height > 0) this.scrollTo(startAt.x, startAt.y);
    this.props.onContentsLayout?.(event);
  };

  private get minHeight() {
    const { minContentHeight, headerHeight = 0 } = this.props;
    if (minContentHeight === undefined) return undefined;
    const { Height } = WindowStore;
    return { minHeight: Math.max(minContentHeight, Height, (this._height || Height) + headerHeight) };
  }

  /** The last row can be scrolled out from under the system's bar. In a tab, the tab bar stands there already. */
  private get contentStyle() {
    const { tabName } = this.context as ContextType<typeof ScreenContext>;
    const isAtBottom = !tabName && WindowStore.insets.bottom > 0;
    return isAtBottom ? [styles.content, WindowStore.BottomInsetPaddingWithBuffer] : styles.content;
  }

  /** Content with a height of its own may fill the view, unless a header still has to scroll away above it. */
  private get filled() {
    const { isHorizontal, contentHeight, minContentHeight } = this.props;
    return !isHorizontal && contentHeight === null && minContentHeight === undefined && styles.filled;
  }

  private renderContent() {
    const { isHorizontal, contentHeight = 0, contentWidth = 0, footerParams, scrollViewStyle } = this.props;
    const { footer: Footer = IncrementalLoadFooter, onContentsLayout, children } = this.props;
    const animatedStyle = AppConfig.IsWeb ? undefined : this.props.scrollViewAnimatedStyle;
    const Wrapper = (animatedStyle ? Animated.View : View) as typeof Animated.View;
    const size: ViewStyle = isHorizontal
      ? { height: '100%', width: contentWidth ?? undefined }
      : { height: contentHeight ?? undefined, width: '100%', ...this.filled };
    const onLayout = onContentsLayout || this.startAt ? this.handleContentsLayout : undefined;
    const needsFrame = onLayout || isHorizontal || contentHeight !== null;
    return (
      <Wrapper
        style={[isHorizontal ? styles.row : [scrollViewStyle, this.minHeight, this.filled], animatedStyle]}
      >
        {needsFrame ? (
          <View style={size} onLayout={onLayout}>
            {children}
          </View>
        ) : (
          children
        )}
        {footerParams && Footer && <Footer {...footerParams} />}
      </Wrapper>
    );
  }

  override render() {
    const {
      isHorizontal,
      onRefresh,
      isRefreshing = false,
      // The rest is for the view itself. Animated values in it would have the animated view drawn again with every frame.
      animatedScrollValue,
      scrollViewAnimatedStyle,
      contentHeight,
      contentWidth,
      onSizeChanged,
      onContentsLayout,
      footerParams,
      footer,
      scrollViewStyle,
      initialOffset,
      offset,
      minContentHeight,
      headerHeight,
      children,
      ...props
    } = this.props;
    const { isLight, inverseColor } = ThemeStore.ContextInfo;
    const Scroll = (this.ScrollEventHandler ? AnimatedScrollView : ScrollView) as typeof ScrollView;
    return (
      <Scroll
        {...props}
        ref={this.scrollView}
        // A tab page hands on its place among the tabs under this name, which is no order of focus.
        tabIndex={undefined}
        scrollEventThrottle={props.scrollEventThrottle ?? 16}
        keyboardDismissMode={props.keyboardDismissMode ?? 'on-drag'}
        keyboardShouldPersistTaps={props.keyboardShouldPersistTaps ?? 'handled'}
        contentContainerStyle={[
          props.contentContainerStyle ?? (isHorizontal ? undefined : this.contentStyle),
          this.filled,
        ]}
        showsHorizontalScrollIndicator={props.showsHorizontalScrollIndicator ?? false}
        showsVerticalScrollIndicator={props.showsVerticalScrollIndicator ?? false}
        indicatorStyle={isLight ? 'black' : 'white'}
        removeClippedSubviews={false}
        nestedScrollEnabled
        overScrollMode="never"
        horizontal={isHorizontal}
        contentOffset={this.startAt}
        onScroll={this.ScrollEventHandler ?? this.handleScroll}
        onLayout={this.handleLayout}
        refreshControl={
          onRefresh ? (
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={() => void onRefresh()}
              tintColor={inverseColor}
            />
          ) : undefined
        }
      >
        {this.renderContent()}
      </Scroll>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingTop: 0, paddingBottom: StyleConstants.ScreenPadding },
  filled: { flexGrow: 1 },
  row: { flexDirection: 'row' },
});
