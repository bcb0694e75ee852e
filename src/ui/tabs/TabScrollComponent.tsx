import { pick } from 'es-toolkit';
import { Component, createRef } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { ListScrollComponent, type ListScrollProps } from '@/ui/lists/ListScrollComponent';
import { PageContext, PageEnd, type PageEndProps } from '@/ui/lists/PageEnd';
import { ScrollProgress, type ScrollProgressProps } from '@/ui/lists/ScrollProgress';

/** A page hands on all its props, of which only these are the scroll view's. */
const Passed = [
  'offset',
  'initialOffset',
  'headerHeight',
  'animatedScrollValue',
  'scrollViewStyle',
  'scrollViewAnimatedStyle',
  'contentContainerStyle',
  'onScrollBeginDrag',
  'onScrollEndDrag',
  'onMomentumScrollEnd',
  'onRefresh',
  'isRefreshing',
  'showsVerticalScrollIndicator',
  'scrollEventThrottle',
  'alwaysBounceVertical',
  'testID',
] as const;

interface TabScrollComponentProps
  extends Pick<ListScrollProps, (typeof Passed)[number] | 'children' | 'style'>,
    Pick<ScrollProgressProps, 'onScroll'> {
  onEndReached?: PageEndProps['onReached'];
  /** Short content then does not scroll, and cannot hold a header collapsed. */
  ignoreMinHeight?: boolean;
}

const BottomDistance = 200;

/** The scroll view of a tab page that is no list. All that it tells of itself is observable. */
export class TabScrollComponent extends Component<TabScrollComponentProps> {
  private readonly scrollComponent = createRef<ListScrollComponent>();
  private readonly progress = new ScrollProgress(this.props.initialOffset);

  override componentDidMount() {
    this.progress.props = this.props;
  }

  override componentDidUpdate() {
    this.progress.props = this.props;
  }

  get scrollOffsetY() {
    return this.progress.scrollOffsetY;
  }

  get height() {
    return this.progress.height;
  }

  get contentHeight() {
    return this.progress.contentHeight;
  }

  get isScrolledToBottom() {
    return this.scrollOffsetY + BottomDistance > this.contentHeight - this.height;
  }

  scrollToTop() {
    this.scrollToOffset({ animate: true });
  }

  scrollToOffset({ x, y, animate = false }: { x?: number; y?: number; animate?: boolean }) {
    this.scrollComponent.current?.scrollTo(x, y, animate);
  }

  private readonly handleLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    this.progress.resize('height', nativeEvent.layout.height);

  private readonly handleContentsLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    this.progress.resize('contentHeight', nativeEvent.layout.height);

  override render() {
    return (
      <PageContext value={this.progress}>
        <ListScrollComponent
          {...pick(this.props, Passed)}
          ref={this.scrollComponent}
          style={[styles.view, this.props.style]}
          contentHeight={null}
          minContentHeight={this.props.ignoreMinHeight ? undefined : 0}
          onScroll={this.progress.handleScroll}
          onLayout={this.handleLayout}
          onContentsLayout={this.handleContentsLayout}
        >
          {this.props.children}
          <PageEnd onReached={this.props.onEndReached} />
        </ListScrollComponent>
      </PageContext>
    );
  }
}

const styles = StyleSheet.create({
  view: { flex: 1 },
});
