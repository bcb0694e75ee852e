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
    // One that is active from the press on has dragged nothing yet: its owner tells when it has.
    if (event.nativeEvent.state === State.ACTIVE && props.minDist !== 0) ignoreNextClick();
    onHandlerStateChange?.(event);
  };
  return <PanGestureHandler {...props} onHandlerStateChange={handleStateChange} />;
}
