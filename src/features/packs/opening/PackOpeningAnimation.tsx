/*
 * Plays the tear and then the fade, and reports the end once. One value drives both halves and the
 * scraps, a second the opacity of the whole. The end comes either from the finished animation or
 * from the safety timer, and both go through the same function, which first shuts down the other.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { PackPurchaseInfo } from '@/api/records/cards';
import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { MovingView } from '@/platform/motion/MovingView';
import { useNativeDriver } from '@/ui/AnimationTools';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { TearParticles } from './TearParticles';
import { TornPackHalf } from './TornPackHalf';

interface PackOpeningAnimationProps {
  pack: PackPurchaseInfo;
  /** Called once, and never after the view has gone. */
  onFinish: () => void;
}

/** The sheet cannot be left meanwhile: an animation that was interrupted must not hold it for ever. */
const SafetyMs = 5000;

/** The pack tears down the middle and fades. */
export function PackOpeningAnimation({ pack, onFinish }: PackOpeningAnimationProps) {
  // The initialiser runs once per mount, so renders keep the same value and the tear does not jump
  // back.
  const [tearValue] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(1));
  // Calls the latest onFinish without making it a dependency, so a new callback from the parent
  // does not restart the tear.
  const tellOfEnd = useEffectEvent(onFinish);

  useEffect(() => {
    // 600 and 160 ms make 760 in all, well inside the safety limit.
    const animation = Animated.sequence([
      Animated.timing(tearValue, {
        toValue: 1,
        duration: 600,
        easing: StyleConstants.Easing1,
        useNativeDriver,
      }),
      Animated.timing(opacity, { toValue: 0, duration: 160, useNativeDriver }),
    ]);
    const timer = setTimeout(finish, SafetyMs);
    function stop() {
      clearTimeout(timer);
      animation.stop();
    }
    function finish() {
      // Comes first, so that the timer cannot report a second time. Stopping a running animation
      // calls back with finished false, which is ignored below.
      stop();
      tellOfEnd();
    }
    HapticFeedbackTools.MediumImpact();
    animation.start(({ finished }) => finished && finish());
    return stop;
  }, [tearValue, opacity]);

  return (
    <MovingView motion={{ opacity }} style={styles.picture}>
      <TornPackHalf side="left" pack={pack} tearValue={tearValue} />
      <TornPackHalf side="right" pack={pack} tearValue={tearValue} />
      <TearParticles tearValue={tearValue} debrisColors={pack.design?.debrisColors} />
    </MovingView>
  );
}

const styles = StyleSheet.create({ picture: { width: CardWidth, height: CardHeight, flexDirection: 'row' } });
