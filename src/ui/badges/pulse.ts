import { AnimationTools } from '@/ui/AnimationTools';

const opacity = AnimationTools.SharedValue.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1] });

/** A style that fades to half and back, in step with all others. */
export const createPulse = () => ({ opacity });
