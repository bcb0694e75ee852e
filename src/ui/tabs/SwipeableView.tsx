import { once } from 'es-toolkit';
import { action, observable, reaction } from 'mobx';
import { observer } from 'mobx-react';
import { Component, createRef, type ReactNode } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { type PanGestureHandlerStateChangeEvent, State } from 'react-native-gesture-handler';
import { PlatformInfo } from '@/core/PlatformInfo';
import { WindowStore } from '@/core/stores/WindowStore';
import { Pan } from '@/platform/input/Pan';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { useNativeDriver } from '@/ui/AnimationTools';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { swipeRelease } from './swipeRelease';

interface SwipeableViewProps {
  /** Where the strip starts, and what a drag counts from. A change does not move it: `animate` does. */
  activeIndex: number;
  /** Without it neither end is blocked. */
  maxIndex?: number;
  /** A neighbour is about to come into view. Told again if the drag ends the other way. */
  onBeginDrag?: (towardNext: boolean) => void;
  /** A released drag turns the page; `isLeft` is towards the previous one. */
  onChange?: (isLeft: boolean) => void;
  /** With `offsetEnabled`: the strip has arrived, and the owner is to centre its pages on that neighbour. */
  onComplete?: (isLeft: boolean) => void;
  /** The owner lays out only the page in view and its two neighbours, and the strip always rests at 0. */
  offsetEnabled?: boolean;
  /** Android's strips follow no finger without it. */
  androidEnabled?: boolean;
  isDisabled?: boolean;
  /** Lays the pages out side by side. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

interface Move {
  /** With `offsetEnabled`: to the neighbour that `isLeft` names, not back to the middle. */
  navigate: boolean;
  isLeft?: boolean;
  toIndex?: number;
  isImmediate?: boolean;
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const MoveMs = 140;
const StartDistance = 15;
/** Towards a missing page no drag starts, which leaves it to the screen's own swipe back. */
const BlockedDistance = 1000;

/** Moves a strip of pages, each one window wide, by a sideways drag or on request. */
@observer
export class SwipeableView extends Component<SwipeableViewProps> {
  /** While a move runs. */
  @observable accessor isDisabled = false;
  /** The page that the strip rests on or is on its way to. */
  page = this.props.offsetEnabled ? 0 : this.props.activeIndex;
  /** The strip's translation. Its offset is the resting place, so that a drag can be fed into its value as it is. */
  readonly gesture = new Animated.Value(0);

  private touchedAt = 0;
  private beganRight?: boolean;
  private endMove?: () => void;
  private stopFollowingWidth?: () => void;
  private readonly scrollView = createRef<ScrollViewInstance>();
  private readonly translation = { transform: [{ translateX: this.gesture }] };

  constructor(props: SwipeableViewProps) {
    super(props);
    this.gesture.setOffset(this.restingPlace);
  }

  override componentDidMount() {
    this.stopFollowingWidth = reaction(() => WindowStore.Width, this.rest);
  }

  override componentWillUnmount() {
    this.stopFollowingWidth?.();
  }

  @action animate({ navigate, isLeft = false, toIndex = 0, isImmediate }: Move) {
    this.endMove?.();
    if (!this.props.offsetEnabled) this.page = toIndex;
    else if (navigate) this.page = isLeft ? -1 : 1;

    const arrive = once(() => this.arrive(navigate, isLeft));
    if (isImmediate) return arrive();
    this.isDisabled = true;
    this.endMove = arrive;
    this.gesture.flattenOffset();
    Animated.timing(this.gesture, {
      toValue: this.restingPlace,
      duration: MoveMs,
      easing: StyleConstants.Easing2,
      useNativeDriver,
    }).start(arrive);
  }

  @action private arrive(navigate: boolean, isLeft: boolean) {
    this.endMove = undefined;
    this.isDisabled = false;
    if (!this.props.offsetEnabled || !navigate) return this.rest();
    this.page = 0;
    this.props.onComplete?.(isLeft);
    // Together with the owner's new pages, or the old one would show for a frame.
    this.forceUpdate(() => this.endMove || this.rest());
  }

  private get restingPlace() {
    return -this.page * WindowStore.Width;
  }

  private readonly rest = () => {
    this.gesture.setOffset(this.restingPlace);
    this.gesture.setValue(0);
    this.scrollView.current?.scrollTo({ x: -this.restingPlace, animated: false });
  };

  private readonly HandleGestureEvent = Animated.event([{ nativeEvent: { translationX: this.gesture } }], {
    useNativeDriver,
  });

  readonly HandleGestureStateChange = ({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
    const { activeIndex, maxIndex = Infinity, onBeginDrag, onChange } = this.props;
    if (nativeEvent.state === State.BEGAN) {
      this.touchedAt = nativeEvent.absoluteX;
    } else if (nativeEvent.state === State.ACTIVE) {
      // A drag that is under way with its first move has no speed yet.
      this.beganRight = (nativeEvent.velocityX || nativeEvent.absoluteX - this.touchedAt) < 0;
      onBeginDrag?.(this.beganRight);
    } else if (nativeEvent.state === State.END) {
      const { passes, isLeft } = swipeRelease(nativeEvent);
      if (this.beganRight === isLeft) onBeginDrag?.(!isLeft);
      const neighbour = activeIndex + (isLeft ? -1 : 1);
      const navigate = passes && neighbour >= 0 && neighbour <= maxIndex;
      if (navigate) onChange?.(isLeft);
      this.animate({ navigate, isLeft, toIndex: navigate ? neighbour : activeIndex });
    } else if (nativeEvent.oldState === State.ACTIVE) {
      // A touch that never became a drag is cancelled too, by every scroll: that has moved nothing.
      this.animate({ navigate: false, toIndex: activeIndex });
    }
  };

  private readonly handleScrollViewEndDrag = ({ nativeEvent }: ScrollEvent) => {
    this.props.onBeginDrag?.(nativeEvent.contentOffset.x > this.props.activeIndex * WindowStore.Width);
  };

  private readonly handleMomentumScrollEnd = ({ nativeEvent }: ScrollEvent) => {
    const { activeIndex, onChange } = this.props;
    this.page = Math.round(nativeEvent.contentOffset.x / WindowStore.Width);
    if (this.page !== activeIndex) onChange?.(this.page < activeIndex);
  };

  override render() {
    const { activeIndex, maxIndex, offsetEnabled, androidEnabled, isDisabled, style, children } = this.props;
    if (PlatformInfo.IsAndroid && androidEnabled && !offsetEnabled) {
      return (
        <ScrollView
          ref={this.scrollView}
          horizontal
          showsHorizontalScrollIndicator={false}
          snapToInterval={WindowStore.Width}
          decelerationRate="fast"
          disableIntervalMomentum
          contentContainerStyle={style}
          onScrollEndDrag={this.handleScrollViewEndDrag}
          onMomentumScrollEnd={this.handleMomentumScrollEnd}
        >
          {children}
        </ScrollView>
      );
    }

    const strip = <Animated.View style={[styles.strip, style, this.translation]}>{children}</Animated.View>;
    if (PlatformInfo.IsAndroid && !androidEnabled) return strip;

    const distance = (end?: number) =>
      maxIndex !== undefined && activeIndex === end ? BlockedDistance : StartDistance;
    return (
      <Pan
        enabled={!this.isDisabled && !isDisabled}
        activeOffsetX={[-distance(maxIndex), distance(0)]}
        failOffsetY={[-20, 20]}
        touchAction="pan-y"
        userSelect="auto"
        onGestureEvent={this.HandleGestureEvent}
        onHandlerStateChange={this.HandleGestureStateChange}
      >
        {strip}
      </Pan>
    );
  }
}

const styles = StyleSheet.create({
  strip: { flex: 1 },
});
