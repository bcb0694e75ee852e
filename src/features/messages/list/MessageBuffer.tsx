/*
 * Draws a conversation measured from its bottom end, with the rows in a layer that can be dragged
 * sideways and a last row that brings older pages. The scroll view reports its offset and heights
 * to one `ScrollProgress`, which descendants get through `PageContext` and the owner reads as
 * `scrollOffsetY`. The sideways drag runs apart from this: gesture events write an animated value,
 * an interpolation turns it into a shift, and the end of the gesture springs it back.
 */
import { actionBound } from 'mobx';
import { observer } from 'mobx-react';
import { Component, createRef, type ReactNode } from 'react';
import { Animated, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { type PanGestureHandlerStateChangeEvent, State } from 'react-native-gesture-handler';
import { PlatformInfo } from '@/core/PlatformInfo';
import type { ConversationMessages } from '@/features/messages/conversation/ConversationMessages';
import { Pan } from '@/platform/input/Pan';
import { BottomUpScrollView, bottomUp } from '@/platform/scrolling/BottomUpScrollView';
import { AnimationTools, useNativeDriver } from '@/ui/AnimationTools';
import { KeyboardStore } from '@/ui/inputs/KeyboardStore';
import { IncrementalLoadFooter } from '@/ui/lists/IncrementalLoadFooter';
import { NextPages } from '@/ui/lists/NextPages';
import { PageContext } from '@/ui/lists/PageEnd';
import { ScrollProgress } from '@/ui/lists/ScrollProgress';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface MessageBufferProps {
  pages: ConversationMessages['pages'];
  /** How near the top asks for more. */
  onEndReachedThreshold?: number;
  /** The first at the bottom, each with the style `bottomUp.row`. */
  children: ReactNode;
}

/** Further than any finger goes. */
const OutOfReach = 1000;

/** A list that grows upwards, asks for more at its top, and slides to the left to show what lies beside its rows. */
@observer
export class MessageBuffer extends Component<MessageBufferProps> {
  private readonly progress = new ScrollProgress();
  private readonly view = createRef<ScrollViewInstance>();

  /**
   * How far the finger has gone sideways, 0 at rest. It is an animated value and not state, so a
   * drag needs no render.
   */
  private readonly drag = new Animated.Value(0);
  private readonly followFinger = Animated.event([{ nativeEvent: { translationX: this.drag } }], {
    useNativeDriver,
  });
  /**
   * Up to 100 points the rows follow the finger one to one. Beyond that they resist: the next 900
   * points of travel give just 100 more, so a finger at -550 shifts them by -150. The factor
   * `bottomUp.right` is applied to the shift alone, never to the finger's travel.
   */
  private readonly slide = this.drag.interpolate({
    inputRange: [-OutOfReach, -100, 0],
    outputRange: [-200, -100, 0].map((x) => x * bottomUp.right),
  });

  /** From the bottom end. */
  get scrollOffsetY() {
    return this.progress.scrollOffsetY;
  }

  scrollToBottom(animated = true) {
    // The bottom end is y 0 here, since offsets count from there. Before the view is mounted the
    // call does nothing.
    this.view.current?.scrollTo({ y: 0, animated });
  }

  /**
   * Bound, because the scroll view receives it as a bare function and would call it without
   * `this`.
   */
  @actionBound private handleOffsetChange(offset: number) {
    this.progress.scrollOffsetY = offset;
  }

  private readonly handleDragStateChange = ({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
    // An old state of ACTIVE means that a real drag has just ended, by release or by cancellation.
    // A gesture that failed earlier has moved nothing that must spring back.
    if (nativeEvent.oldState === State.ACTIVE) AnimationTools.SpringToValue(this.drag);
  };

  override render() {
    const { pages, onEndReachedThreshold, children } = this.props;
    // The pan takes over after 20 points to the left. To the right it would need 1000, so such a
    // swipe stays free for others, and 20 points up or down make it fail in favour of scrolling.
    // The row after the pan shows the first load, or its failure, until `pages.HasLoaded`, and
    // only then asks for further pages.
    const view = (
      <BottomUpScrollView
        ref={this.view}
        testID="messages"
        style={[styles.list, ThemeStore.Backgrounds.Background]}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={PlatformInfo.IsIOS}
        indicatorStyle={ThemeStore.IsLight ? 'black' : 'white'}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        removeClippedSubviews
        onScrollBeginDrag={PlatformInfo.IsAndroid ? KeyboardStore.Dismiss : undefined}
        onOffsetChange={this.handleOffsetChange}
        onLayout={({ nativeEvent }) => this.progress.resize('height', nativeEvent.layout.height)}
        onContentSizeChange={(_width, height) => this.progress.resize('contentHeight', height)}
      >
        <Pan
          activeOffsetX={[-20, OutOfReach]}
          failOffsetY={[-20, 20]}
          touchAction="pan-y"
          onGestureEvent={this.followFinger}
          onHandlerStateChange={this.handleDragStateChange}
        >
          <Animated.View
            // The scroll view detaches only its own children, and the rows are this one's.
            removeClippedSubviews
            style={[styles.rows, bottomUp.rows, { transform: [{ translateX: this.slide }] }]}
          >
            {bottomUp.arrange(children)}
          </Animated.View>
        </Pan>
        <View style={bottomUp.row}>
          {pages.HasLoaded ? (
            <NextPages list={pages} threshold={onEndReachedThreshold} />
          ) : (
            <IncrementalLoadFooter isLoading={!pages.HasFailed} alwaysShow />
          )}
        </View>
      </BottomUpScrollView>
    );
    // The same instance for the whole life of the component, so a render here does not by itself
    // redraw those who use the context.
    return <PageContext value={this.progress}>{view}</PageContext>;
  }
}

const styles = StyleSheet.create({ list: { flex: 1 }, rows: { paddingVertical: 8 } });
