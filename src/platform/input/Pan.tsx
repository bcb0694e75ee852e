import {
  // biome-ignore lint/style/noRestrictedImports: this is the one place.
  PanGestureHandler,
  type PanGestureHandlerProps,
  type PanGestureHandlerStateChangeEvent,
  State,
} from 'react-native-gesture-handler';
import { ignoreNextClick } from './clicks';

/** The gesture library's pan. What it drags is not pressed, in browsers either. */
export function Pan({ onHandlerStateChange, ...props }: PanGestureHandlerProps) {
  const handleStateChange = (event: PanGestureHandlerStateChangeEvent) => {
    // One without a least distance is active from the press on, and has dragged nothing until that moves.
    if (event.nativeEvent.state === State.ACTIVE) ignoreNextClick(props.minDist);
    onHandlerStateChange?.(event);
  };
  return <PanGestureHandler {...props} onHandlerStateChange={handleStateChange} />;
}
