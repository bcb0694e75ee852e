import {
  PanGestureHandler,
  type PanGestureHandlerProps,
  type PanGestureHandlerStateChangeEvent,
  State,
} from 'react-native-gesture-handler';
import { ignoreNextClick } from './clicks';

/** The gesture library's pan. What it drags is not pressed, in browsers either. */
export function Pan({ onHandlerStateChange, ...props }: PanGestureHandlerProps) {
  const handleStateChange = (event: PanGestureHandlerStateChangeEvent) => {
    if (event.nativeEvent.state === State.ACTIVE) ignoreNextClick();
    onHandlerStateChange?.(event);
  };
  return <PanGestureHandler {...props} onHandlerStateChange={handleStateChange} />;
}
