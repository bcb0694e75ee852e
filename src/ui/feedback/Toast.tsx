import { memo, useContext, useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, Animated, StyleSheet, View } from 'react-native';
import { type PanGestureHandlerStateChangeEvent, State } from 'react-native-gesture-handler';
import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { ProductStore } from '@/core/stores/ProductStore';
import type { Toast as ToastRecord } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { RoutingTools } from '@/navigation/links/RoutingTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { Pan } from '@/platform/input/Pan';
import { AnimationTools, useNativeDriver } from '@/ui/AnimationTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { toastCard } from './toastCard';

interface ToastProps {
  toast: Pick<ToastRecord, 'id' | 'message'> & Partial<ToastRecord>;
  onRemove: (id: number) => void;
}

/** Where a toast comes from and goes to: above its place. */
const Away = -120;
const DefaultDelay = 2400;

/** One value drives it all: the farther a toast is from its place, the smaller and fainter. Never below its place. */
function createMotion(remove: () => void) {
  const offset = new Animated.Value(Away);
  const map = (away: number, inPlace: number) =>
    offset.interpolate({ inputRange: [Away, 0], outputRange: [away, inPlace], extrapolateRight: 'clamp' });
  let isClosing = false;

  const close = () => {
    if (isClosing) return;
    isClosing = true;
    // A finger that catches it on its way out ends the spring, and the toast with it.
    AnimationTools.SpringToValue(offset, { toValue: Away, callback: remove });
  };
  return {
    style: { opacity: map(0, 1), transform: [{ translateY: map(Away, 0) }, { scale: map(0.65, 1) }] },
    enter: (delay: number) => {
      AnimationTools.SpringToValue(offset, { toValue: 0 });
      const timer = setTimeout(close, delay);
      return () => clearTimeout(timer);
    },
    followFinger: Animated.event([{ nativeEvent: { translationY: offset } }], { useNativeDriver }),
    handleStateChange({ nativeEvent }: PanGestureHandlerStateChangeEvent) {
      if (nativeEvent.state === State.END && nativeEvent.velocityY < 0) close();
    },
  };
}

function act({ userId, path, canClearActivity }: ToastProps['toast']) {
  HapticFeedbackTools.LightImpact();
  // Notifications may carry the id as a number.
  if (userId) AuthStore.SwitchAccount({ userId: String(userId) });
  if (path) {
    const comment = RoutingTools.GetCommentReplyParamsFromPath(path);
    if (comment && ProductStore.GetShouldOpenCommentReplyModal(comment)) {
      ModalStore.Modals.CommentReply(comment);
    } else Navigation.NavigateToPath(path);
  }
  if (canClearActivity && ActivityStore.UserActivityCount === 1) {
    Api.Activity.ClearActivityInfo();
    ActivityStore.ClearActivityInfo();
  }
}

/** A short notice: slides in, goes by itself or with a flick, and does on a tap what it tells of. */
export const Toast = memo(function Toast({ toast, onRemove }: ToastProps) {
  const { primaryGrayBackground, backgroundBorder } = useContext(ThemeContext);
  const latest = useRef(onRemove);
  latest.current = onRemove;
  const [motion] = useState(() => createMotion(() => latest.current(toast.id)));
  const [delay] = useState(toast.delay || DefaultDelay);
  useEffect(() => motion.enter(delay), [motion, delay]);
  // Browsers read an alert out by themselves, phones do not.
  useEffect(() => AccessibilityInfo.announceForAccessibility(toast.message), [toast.message]);

  const handlePress = () => {
    act(toast);
    onRemove(toast.id);
  };
  return (
    <Pan
      activeOffsetY={[-6, 6]}
      touchAction="none"
      onGestureEvent={motion.followFinger}
      onHandlerStateChange={motion.handleStateChange}
    >
      <Animated.View style={motion.style} role="alert">
        <KivoTouchable
          onPress={handlePress}
          // A flick that ends beside it is no press.
          hitSlop={null}
          style={[toastCard, StyleConstants.Row, primaryGrayBackground, backgroundBorder]}
        >
          {toast.source && <KivoImage source={toast.source} size={48} style={styles.image} />}
          <View style={[StyleConstants.Row, styles.content]}>
            <KivoText bold centered numberOfLines={null} style={styles.message}>
              {toast.message}
            </KivoText>
            {toast.icon && <Icon name={toast.icon} size={14} style={styles.mark} />}
            {toast.emojiId && <KivoImage emojiId={toast.emojiId} size={14} style={styles.mark} />}
          </View>
        </KivoTouchable>
      </Animated.View>
    </Pan>
  );
});

const styles = StyleSheet.create({
  image: { marginRight: 12 },
  content: { flexShrink: 1 },
  message: { flexShrink: 1 },
  mark: { marginLeft: 6 },
});
