import { useMemo } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import type { PackPurchaseInfo } from '@/api/records/cards';
import { AppConfig } from '@/core/AppConfig';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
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

/** The pack that is dragged open, or in the web edition pressed. */
export function DraggablePack({ info, drag, isArmed, onLayout }: DraggablePackProps) {
  const pan = useMemo(
    () =>
      Gesture.Pan()
        .runOnJS(true)
        .enabled(isArmed)
        .onBegin(() => HapticFeedbackTools.LightImpact())
        .onUpdate(drag.move)
        .onEnd(drag.release),
    [drag, isArmed],
  );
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
        <GestureDetector gesture={pan} touchAction="none">
          <View collapsable={false} style={styles.dragged}>
            {pack}
          </View>
        </GestureDetector>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { zIndex: 1 },
  untouched: { pointerEvents: 'none' },
  pressed: { alignSelf: 'center' },
  dragged: { alignItems: 'center' },
});
