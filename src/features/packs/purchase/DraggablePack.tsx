/*
 * Connects the pack's picture to the PackDrag that its parent supplies. On native platforms finger
 * movement feeds the drag directly, and the end of the gesture asks it to open or spring back; the
 * web edition and screen readers use its press instead. The motion comes from the drag object, so
 * this component keeps no state.
 */
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { type PanGestureHandlerStateChangeEvent, State } from 'react-native-gesture-handler';
import type { PackPurchaseInfo } from '@/api/records/cards';
import { AppConfig } from '@/core/AppConfig';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { Pan } from '@/platform/input/Pan';
import { MovingView } from '@/platform/motion/MovingView';
import { PackDisplay } from '@/shared/cards/packs/PackDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import type { PackDrag } from './PackDrag';

interface DraggablePackProps {
  info: PackPurchaseInfo;
  drag: PackDrag;
  /** Until then it takes no touches. */
  isArmed: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** Screen readers keep drags for themselves. */
const openedBy = (press: () => void) => ({
  accessible: true,
  accessibilityActions: [{ name: 'activate', label: 'Open' }],
  onAccessibilityAction: press,
  onAccessibilityTap: press,
});

/** The pack that is dragged open, or in the web edition pressed. */
export function DraggablePack({ info, drag, isArmed, onLayout }: DraggablePackProps) {
  // Leaving the active state ends a drag. Only END counts as letting go; a cancelled gesture
  // springs back however far it went. PackDrag opens from 0.9 of CardWidth / 1.5, which is 0.6 of
  // the card's width, measured as the horizontal and vertical distances added together.
  const handleStateChange = ({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
    const { state, oldState } = nativeEvent;
    if (state === State.BEGAN) HapticFeedbackTools.LightImpact();
    else if (oldState === State.ACTIVE) drag.release(nativeEvent, state === State.END);
  };
  // Built once for both branches, so the web and native editions show the same moving picture.
  const pack = (
    <MovingView motion={drag.packMotion}>
      <PackDisplay
        pack={info}
        packLoadingSource={info.packLoadingSource}
        packBackgroundSource={info.packBackgroundSource}
      />
    </MovingView>
  );

  return (
    <View testID="pack" onLayout={onLayout} style={[styles.area, !isArmed && styles.untouched]}>
      {AppConfig.IsWeb ? (
        <KivoTouchable hitSlop={null} onPress={isArmed ? drag.press : undefined} style={styles.pressed}>
          {pack}
        </KivoTouchable>
      ) : (
        <Pan
          enabled={isArmed}
          touchAction="none"
          onGestureEvent={drag.followFinger}
          onHandlerStateChange={handleStateChange}
        >
          <Animated.View {...(isArmed && openedBy(drag.press))} style={styles.dragged}>
            {pack}
          </Animated.View>
        </Pan>
      )}
    </View>
  );
}

/**
 * The raised zIndex keeps the pack above its siblings as it grows under the drag.
 */
const styles = StyleSheet.create({
  area: { zIndex: 1 },
  untouched: { pointerEvents: 'none' },
  pressed: { alignSelf: 'center' },
  dragged: { alignItems: 'center' },
});
