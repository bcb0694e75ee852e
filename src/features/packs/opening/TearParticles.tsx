/*
 * Draws small coloured scraps along the middle line of the pack and throws them to both sides.
 * Their places, speeds and delays are fixed at module level, and the shared tear value moves them
 * all, so they need no animation of their own. Only the colours depend on the pack.
 */
import { random, range } from 'es-toolkit';
import type { Animated } from 'react-native';
import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import { MovingView } from '@/platform/motion/MovingView';

interface TearParticlesProps {
  tearValue: Animated.Value;
  debrisColors?: readonly string[];
}

const DefaultDebrisColors = ['#1a5c8a', '#2196a4', '#0e3d5c', '#3ec6d6', '#1b7fa3', '#d4622a'];
const Count = 28;

/** Drawn by lot once: every pack bursts alike until the app restarts. */
const TearParticleSpecs = range(Count).map((id) => {
  // Between straight up and straight down, so the cosine is not negative; a coin toss in velocityX
  // picks the side.
  const angle = random(-Math.PI / 2, Math.PI / 2);
  const speed = random(40, 160);
  // Drawn ahead of the box, whose left edge needs it to centre the scrap.
  const width = random(4, 11);
  return {
    id,
    box: {
      position: 'absolute' as const,
      top: (id * CardHeight) / Count + random(-8, 8),
      left: (CardWidth - width) / 2 + random(-3, 3),
      width,
      height: random(5, 17),
      borderRadius: Math.random() > 0.6 ? 100 : 0,
    },
    rotation: random(-45, 45),
    velocityX: Math.cos(angle) * speed * (Math.random() < 0.5 ? -1 : 1),
    velocityY: Math.sin(angle) * speed,
    /** As a share of the tear. */
    delay: random(0, 0.25),
    colorRandom: Math.random(),
  };
});

/** The scraps that fly out of the tear. */
export function TearParticles({ tearValue, debrisColors }: TearParticlesProps) {
  const colors = debrisColors?.length ? debrisColors : DefaultDebrisColors;
  return TearParticleSpecs.map(({ id, box, rotation, velocityX, velocityY, delay, colorRandom }) => {
    // Maps a scrap's own course, 0 to 1, onto the tear. With a delay of 0.2 it runs from 0.2 to
    // 0.9, and even the longest delay ends by 0.95. Clamping keeps it invisible before its start.
    const through = (points: number[], outputRange: (number | string)[]) =>
      tearValue.interpolate({
        inputRange: points.map((point) => delay + 0.7 * point),
        outputRange,
        extrapolate: 'clamp',
      });
    const motion = {
      opacity: through([0, 0.05, 0.6, 1], [0, 1, 0.7, 0]),
      transform: [
        { translateX: through([0, 1], [0, velocityX]) },
        { translateY: through([0, 1], [0, velocityY]) },
        { rotate: through([0, 1], [`${rotation}deg`, `${rotation + 240}deg`]) },
        { scale: through([0, 0.15, 1], [0.4, 1.1, 0.15]) },
      ],
    };
    // The stored fraction fits a palette of any length: 0.5 of six colours gives index 3.
    const backgroundColor = colors[Math.floor(colorRandom * colors.length)];
    return <MovingView key={id} motion={motion} style={[box, { backgroundColor }]} />;
  });
}
