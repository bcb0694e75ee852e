import { actionBound, observable } from 'mobx';
import { observer } from 'mobx-react';
import { Component, createRef, type ReactNode } from 'react';
import { Animated, type LayoutChangeEvent, type ScrollViewInstance, StyleSheet } from 'react-native';
import {
  PanGestureHandler,
  type PanGestureHandlerStateChangeEvent,
  State,
} from 'react-native-gesture-handler';
import { PlatformInfo } from '@/core/PlatformInfo';
import { BottomUpScrollView, bottomUp } from '@/platform/scrolling/BottomUpScrollView';
import { AnimationTools, useNativeDriver } from '@/ui/AnimationTools';
import { KeyboardStore } from '@/ui/inputs/KeyboardStore';
import { IncrementalLoadFooter } from '@/ui/lists/IncrementalLoadFooter';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface MessageBufferProps {
  onLoadMore?: () => unknown;
  isLoading?: boolean;
  /** The first at the bottom, each with the style `bottomUp.row`. */
  children: ReactNode;
}

/** Further than any finger goes. */
const OutOfReach = 1000;

/** A list that grows upwards, asks for more at its top, and slides to the left to show what lies beside its rows. */
@observer
export class MessageBuffer extends Component<MessageBufferProps> {
  /** From the bottom end. */
  @observable accessor scrollOffsetY = 0;
  private height = 0;
  private contentHeight = 0;
  private onEndReachedCalled = false;
  private readonly view = createRef<ScrollViewInstance>();

  private readonly drag = new Animated.Value(0);
  private readonly followFinger = Animated.event([{ nativeEvent: { translationX: this.drag } }], {
    useNativeDriver,
  });
  private readonly slide = this.drag.interpolate({
    inputRange: [-OutOfReach, -100, 0],
    outputRange: [-200, -100, 0].map((x) => x * bottomUp.right),
  });

  scrollToBottom(animated = true) {
    this.view.current?.scrollTo({ y: 0, animated });
  }

  @actionBound private handleOffsetChange(offset: number) {
    this.scrollOffsetY = offset;
    this.processOnEndReached();
  }

  private processOnEndReached() {
    const { onLoadMore, isLoading } = this.props;
    const wasCalled = this.onEndReachedCalled;
    this.onEndReachedCalled = this.contentHeight - this.height - this.scrollOffsetY <= 200;
    if (this.onEndReachedCalled && !wasCalled && !isLoading) onLoadMore?.();
  }

  private readonly handleLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    this.height = nativeEvent.layout.height;
    this.onEndReachedCalled = false;
  };

  private readonly handleContentSizeChange = (_width: number, height: number) => {
    this.contentHeight = height;
    this.onEndReachedCalled = false;
  };

  private readonly handleDragStateChange = ({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
    if (nativeEvent.oldState === State.ACTIVE) AnimationTools.SpringToValue(this.drag);
  };

  override render() {
    const { isLoading, children } = this.props;
    return (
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
        onLayout={this.handleLayout}
        onContentSizeChange={this.handleContentSizeChange}
      >
        <PanGestureHandler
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
        </PanGestureHandler>
        <IncrementalLoadFooter isLoading={isLoading} alwaysShow style={bottomUp.row} />
      </BottomUpScrollView>
    );
  }
}

const styles = StyleSheet.create({ list: { flex: 1 }, rows: { paddingVertical: 8 } });
