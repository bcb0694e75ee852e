import { observer } from 'mobx-react';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import {
  Animated,
  type FocusEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { type PanGestureHandlerStateChangeEvent, State } from 'react-native-gesture-handler';
import { PlatformInfo } from '@/core/PlatformInfo';
import { Pan } from '@/platform/input/Pan';
import { RowActions } from '@/platform/input/rowActions';
import { elementOf } from '@/platform/views/elementOf';
import { AnimationTools, useNativeDriver } from '@/ui/AnimationTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface SwipeOption {
  label: string;
  onPress: () => unknown;
  isPrimary?: boolean;
}

export interface SwipeOptionsControl {
  close(): void;
}

interface SwipeOptionsControlProps {
  /** What the row shows. A screen reader says it with each button, as all rows have the same. */
  name: string;
  /** How far the row opens follows from those that it has at first. */
  options?: readonly SwipeOption[];
  isLoading?: boolean;
  ref?: Ref<SwipeOptionsControl>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const OptionWidth = 80;
/** Further than any finger goes. */
const OutOfReach = 1000;

const isBrowser = Platform.OS === 'web';

/** The row stands at the sum of its resting place and the finger's way. Both spring, so a swipe may start at any time. */
function createMotion(optionCount: number) {
  const openValue = -OptionWidth * optionCount;
  const rest = new Animated.Value(0);
  const drag = new Animated.Value(0);
  const translateX = Animated.add(rest, drag).interpolate({
    inputRange: [-OutOfReach, openValue, 0],
    // Beyond the buttons it gives way only a little.
    outputRange: [Math.min(-200, openValue - 40), openValue, 0],
    extrapolateRight: 'clamp',
  });
  return {
    style: optionCount > 0 && { transform: [{ translateX }] },
    followFinger: Animated.event([{ nativeEvent: { translationX: drag } }], { useNativeDriver }),
    springTo(isOpen: boolean) {
      AnimationTools.SpringToValue(drag);
      AnimationTools.SpringToValue(rest, { toValue: isOpen ? openValue : 0 });
    },
  };
}

/**
 * A row with buttons behind its right end. A swipe shows them; on Android a button does, and in a browser also Tab.
 * Screen readers of phones offer them on the row. In a recycled list, give it the row's id as its key.
 */
export const SwipeOptionsControl = observer(function SwipeOptionsControl(props: SwipeOptionsControlProps) {
  const { name, options = [], isLoading, ref, style, children } = props;
  const [motion] = useState(() => createMotion(options.length));
  const [isOpen, setIsOpen] = useState(false);
  /** Most rows are never swiped, and show no buttons. */
  const [showsButtons, setShowsButtons] = useState(false);
  const isReachable = isOpen || isBrowser;
  const { Backgrounds, Colors } = ThemeStore;

  const settle = (opens: boolean) => {
    setIsOpen(opens);
    setShowsButtons(true);
    motion.springTo(opens);
  };
  const close = () => {
    if (isOpen) settle(false);
  };
  useImperativeHandle(ref, () => ({ close }));

  const handleStateChange = ({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
    const { state, oldState, velocityX } = nativeEvent;
    if (state === State.ACTIVE) setShowsButtons(true);
    else if (oldState === State.ACTIVE) settle(state === State.END && velocityX < 0);
  };

  const byKey = isBrowser && {
    // A press gives the focus too, and opens nothing.
    onFocus: ({ target }: FocusEvent) => elementOf(target).matches(':focus-visible') && settle(true),
    onBlur: close,
  };

  const renderOption = ({ label, isPrimary, onPress }: SwipeOption) => (
    <KivoTouchable
      key={label}
      aria-label={`${label} ${name}`}
      hitSlop={null}
      isDisabled={isLoading || !isReachable}
      onPress={() => {
        close();
        return onPress();
      }}
      style={[styles.option, isPrimary ? Backgrounds.Primary : Backgrounds.Gray0]}
    >
      <KivoText type="heading5" bold color={isPrimary ? 'white' : 'primary'}>
        {label}
      </KivoText>
    </KivoTouchable>
  );

  return (
    <Pan
      enabled={!PlatformInfo.IsAndroid}
      activeOffsetX={[PlatformInfo.IsIOS ? -15 : -30, isOpen ? 10 : OutOfReach]}
      failOffsetY={[-20, 20]}
      touchAction="pan-y"
      onGestureEvent={motion.followFinger}
      onHandlerStateChange={handleStateChange}
    >
      <Animated.View style={[styles.row, style]}>
        <Animated.View style={[styles.content, Backgrounds.Background, motion.style]}>
          <RowActions actions={isLoading ? [] : options}>{children}</RowActions>
          {PlatformInfo.IsAndroid && (
            <TouchableIcon
              name="ellipsis"
              fill={Colors.TextSecondary}
              aria-label={`Options for ${name}`}
              aria-expanded={isOpen}
              onPress={() => settle(!isOpen)}
              style={styles.ellipsis}
            />
          )}
        </Animated.View>
        {/* In a browser the keyboard has to find them. Drawn, they would shine through where a row ends between pixels. */}
        {(showsButtons || isBrowser) && (
          <View
            {...byKey}
            aria-hidden={!isReachable}
            style={[styles.options, !showsButtons && styles.unseen]}
          >
            {options.map(renderOption)}
          </View>
        )}
      </Animated.View>
    </Pan>
  );
});

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  // Before its buttons in reading order, and over them.
  content: { zIndex: 1 },
  options: { position: 'absolute', top: 0, bottom: 0, right: 0, flexDirection: 'row' },
  unseen: { opacity: 0 },
  option: { width: OptionWidth, alignItems: 'center', justifyContent: 'center' },
  ellipsis: { position: 'absolute', top: 8, right: StyleConstants.ScreenPadding, width: 32, height: 32 },
});
