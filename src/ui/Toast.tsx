/*
 * Shows one notice that springs down into place, leaves after a delay or an upward flick, and acts
 * on a tap. `useMotion` owns the movement: a single animated offset feeds position, scale and
 * opacity, and the spring, the drag and the timer all work on it. A toast that slides out calls
 * `onRemove` once its spring ends, whereas a tap runs `act` and removes it at once.
 */
import { memo, useContext, useEffect, useMemo, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { Api } from '@/api/Api';
import { ActivityStore } from '@/core/ActivityStore';
import { AuthStore } from '@/core/AuthStore';
import { HapticFeedbackTools } from '@/core/HapticFeedbackTools';
import { ProductStore } from '@/core/ProductStore';
import type { Toast as ToastRecord } from '@/core/ToastStore';
import { ModalStore } from '@/navigation/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { RoutingTools } from '@/navigation/RoutingTools';
import { AnimationTools } from './AnimationTools';
import { Icon } from './icons/Icon';
import { KivoImage } from './KivoImage';
import { KivoText } from './KivoText';
import { KivoTouchable } from './KivoTouchable';
import { StyleConstants } from './StyleConstants';
import { ThemeContext } from './ThemeContext';
import { toastCard } from './toastCard';

interface ToastProps {
  toast: Pick<ToastRecord, 'id' | 'message'> & Partial<ToastRecord>;
  onRemove: (id: number) => void;
}

/** Where a toast comes from and goes to: above its place. */
const Away = -120;
const DefaultDelay = 2400;

/** Drives everything: how far the toast is from its place, smaller and fainter the farther. Never below it. */
function createMotion() {
  const offset = new Animated.Value(Away);
  // Halfway, at -60, the toast has opacity 0.5 and scale 0.825. The clamp on the right holds it in
  // place when the spring overshoots 0 or a finger drags it down.
  const map = (away: number, inPlace: number) =>
    offset.interpolate({ inputRange: [Away, 0], outputRange: [away, inPlace], extrapolateRight: 'clamp' });
  return {
    offset,
    style: { opacity: map(0, 1), transform: [{ translateY: map(Away, 0) }, { scale: map(0.65, 1) }] },
  };
}

function useMotion({ toast, onRemove }: ToastProps) {
  const { offset, style } = useMemo(createMotion, []);
  const isClosing = useRef(false);
  // Id and delay stay those of the first render, so another toast needs a component of its own. A
  // delay of 0 counts as none and becomes 2400.
  const latest = useRef({ id: toast.id, onRemove, delay: toast.delay || DefaultDelay });
  // Only `onRemove` is renewed, on each render. The callbacks below read it through the ref and
  // need not be rebuilt, which would restart the effect and its timer.
  latest.current = { ...latest.current, onRemove };

  const { close, pan } = useMemo(() => {
    const close = () => {
      // Set before the spring starts, so that neither the timer nor a drag interferes with a toast
      // that is leaving. `setValue` would stop the spring, and its callback would remove the toast
      // too early.
      isClosing.current = true;
      const callback = () => latest.current.onRemove(latest.current.id);
      AnimationTools.SpringToValue(offset, { toValue: Away, callback });
    };
    // The callbacks use refs and an `Animated.Value`, so they have to run on the JS thread. The
    // pan takes over only after 6 points up or down, which leaves taps to the touchable inside.
    const pan = Gesture.Pan()
      .runOnJS(true)
      .withTestId('toast')
      .activeOffsetY([-6, 6])
      // One on its way out is not held back.
      .onUpdate(({ translationY }) => !isClosing.current && offset.setValue(translationY))
      .onEnd(({ velocityY }, isReleased) => {
        // Closes only on a real release that is still moving up; a cancelled gesture does not
        // count.
        if (isReleased && velocityY < 0 && !isClosing.current) close();
      });
    return { close, pan };
  }, [offset]);

  useEffect(() => {
    AnimationTools.SpringToValue(offset, { toValue: 0 });
    // The delay runs from mounting and includes the slide in. Dragging does not pause it.
    const timer = setTimeout(() => !isClosing.current && close(), latest.current.delay);
    return () => clearTimeout(timer);
  }, [offset, close]);

  return { pan, style };
}

function act({ userId, path, canClearActivity }: ToastProps['toast']) {
  // The account is switched before the path is opened, since the path belongs to the user that the
  // toast names.
  HapticFeedbackTools.LightImpact();
  // Notifications may carry the id as a number.
  if (userId) AuthStore.SwitchAccount({ userId: String(userId) });
  if (path) {
    const comment = RoutingTools.GetCommentReplyParamsFromPath(path);
    if (comment && ProductStore.GetShouldOpenCommentReplyModal(comment)) {
      ModalStore.Modals.CommentReply(comment);
    } else Navigation.NavigateToPath(path);
  }
  // Cleared only when the count is exactly 1, both through the API and in the local store. With 2
  // or more, the others would be lost along with this one.
  if (canClearActivity && ActivityStore.UserActivityCount === 1) {
    Api.Activity.ClearActivityInfo();
    ActivityStore.ClearActivityInfo();
  }
}

/** A short notice: slides in, goes by itself or with a flick, and does on a tap what it tells of. */
export const Toast = memo(function Toast(props: ToastProps) {
  const { toast, onRemove } = props;
  const { primaryGrayBackground, backgroundBorder } = useContext(ThemeContext);
  const { pan, style } = useMotion(props);
  const handlePress = () => {
    act(toast);
    onRemove(toast.id);
  };
  return (
    <GestureDetector gesture={pan} touchAction="none">
      <Animated.View style={style} role="alert">
        <KivoTouchable
          onPress={handlePress}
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
    </GestureDetector>
  );
});

const styles = StyleSheet.create({
  image: { marginRight: 12 },
  content: { flexShrink: 1 },
  message: { flexShrink: 1 },
  mark: { marginLeft: 6 },
});
