import { observer } from 'mobx-react';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  PanGestureHandler,
  type PanGestureHandlerStateChangeEvent,
  State,
} from 'react-native-gesture-handler';
import { PlatformInfo } from '@/core/PlatformInfo';
import { AnimationTools, useNativeDriver } from '@/ui/AnimationTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

export interface SwipeOption {
  label: string;
  onPress: () => unknown;
  isPrimary?: boolean;
}

export interface SwipeOptionsControl {
  close(): void;
}

interface SwipeOptionsControlProps {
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
 * A row with buttons behind its right end. A swipe shows them; on Android a button does. In a recycled list, give it
 * the row's id as its key.
 */
export const SwipeOptionsControl = observer(function SwipeOptionsControl(props: SwipeOptionsControlProps) {
  const { options = [], isLoading, ref, style, children } = props;
  const [motion] = useState(() => createMotion(options.length));
  const [isOpen, setIsOpen] = useState(false);
  /** Most rows are never swiped, and need no buttons. */
  const [hasButtons, setHasButtons] = useState(false);
  const { Backgrounds, Colors } = ThemeStore;

  const settle = (opens: boolean) => {
    setIsOpen(opens);
    setHasButtons(true);
    motion.springTo(opens);
  };
  const close = () => {
    if (isOpen) settle(false);
  };
  useImperativeHandle(ref, () => ({ close }));

  const handleStateChange = ({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
    const { state, oldState, velocityX } = nativeEvent;
    if (state === State.ACTIVE) setHasButtons(true);
    else if (oldState === State.ACTIVE) settle(state === State.END && velocityX < 0);
  };

  const renderOption = ({ label, isPrimary, onPress }: SwipeOption) => (
    <KivoTouchable
      key={label}
      hitSlop={null}
      isDisabled={isLoading || !isOpen}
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
    <PanGestureHandler
      enabled={!PlatformInfo.IsAndroid}
      activeOffsetX={[PlatformInfo.IsIOS ? -15 : -30, isOpen ? 10 : OutOfReach]}
      failOffsetY={[-20, 20]}
      touchAction="pan-y"
      onGestureEvent={motion.followFinger}
      onHandlerStateChange={handleStateChange}
    >
      <Animated.View style={[styles.row, style]}>
        {hasButtons && (
          <View aria-hidden={!isOpen} style={styles.options}>
            {options.map(renderOption)}
          </View>
        )}
        <Animated.View style={[Backgrounds.Background, motion.style]}>
          {children}
          {PlatformInfo.IsAndroid && (
            <TouchableIcon
              name="ellipsis"
              fill={Colors.TextSecondary}
              aria-label="Options"
              aria-expanded={isOpen}
              onPress={() => settle(!isOpen)}
              style={styles.ellipsis}
            />
          )}
        </Animated.View>
      </Animated.View>
    </PanGestureHandler>
  );
});

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  options: { position: 'absolute', top: 0, bottom: 0, right: 0, flexDirection: 'row' },
  option: { width: OptionWidth, alignItems: 'center', justifyContent: 'center' },
  ellipsis: { position: 'absolute', top: 8, right: StyleConstants.ScreenPadding, width: 32, height: 32 },
});
