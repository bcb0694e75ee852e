import { actionBound, observable } from 'mobx';
import { Animated } from 'react-native';
import { CardWidth } from '@/constants/LayoutSizes';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { AnimationTools, useNativeDriver } from '@/ui/AnimationTools';

interface Translation {
  translationX: number;
  translationY: number;
}

const PackDragRange = CardWidth / 1.5;
/** The share of the range from which a drag opens the pack. */
const Threshold = 0.9;

const lengthOf = ({ translationX, translationY }: Translation) =>
  Math.abs(translationX) + Math.abs(translationY);

const amountOf = (value: Animated.Value) =>
  value.interpolate({ inputRange: [-1, 0, 1], outputRange: [1, 0, 1] });

/** The two steps that open a pack: it is armed, and then dragged, which makes it grow and the texts fade. */
export class PackDrag {
  @observable accessor isActive = false;

  private readonly translation = new Animated.ValueXY();
  private readonly distance = Animated.add(amountOf(this.translation.x), amountOf(this.translation.y));
  private readonly opacity = new Animated.Value(1);
  private readonly pulse = new Animated.Value(0.9);
  private readonly onMint: () => Promise<void>;

  readonly followFinger = Animated.event(
    [{ nativeEvent: { translationX: this.translation.x, translationY: this.translation.y } }],
    { useNativeDriver },
  );
  readonly packMotion = {
    opacity: this.opacity,
    transform: [{ scale: this.pulse }, { scale: this.along(1, 1.2) }],
  };
  readonly infoMotion = { opacity: this.along(1, 0) };

  constructor(onMint: () => Promise<void>) {
    this.onMint = onMint;
  }

  @actionBound arm() {
    HapticFeedbackTools.LightImpact();
    AnimationTools.Pulse(this.pulse);
    this.isActive = true;
  }

  release(translation: Translation, isLetGo: boolean) {
    if (!isLetGo || lengthOf(translation) / PackDragRange < Threshold) return this.reset();
    HapticFeedbackTools.MediumImpact();
    void this.open();
  }

  /** In place of the drag, in the web edition and for screen readers. */
  readonly press = () => {
    AnimationTools.SpringToValue(this.translation, { toValue: { x: 100, y: 100 } });
    void this.open();
  };

  private async open() {
    AnimationTools.SpringToValue(this.opacity, { toValue: 0 });
    await this.onMint();
    // Seen only after a warning that was declined: a mint that was sent has taken this view away.
    this.reset();
  }

  private reset() {
    AnimationTools.SpringToValue(this.opacity, { toValue: 1 });
    AnimationTools.SpringToValue(this.translation, { toValue: { x: 0, y: 0 } });
  }

  private along(atRest: number, atEnd: number) {
    return this.distance.interpolate({
      inputRange: [0, PackDragRange],
      outputRange: [atRest, atEnd],
      extrapolate: 'clamp',
    });
  }
}
