/*
 * Sets an animated value by hand and reads the element's style at once, while a profiler counts
 * how often React draws.
 */
import { render, screen } from '@testing-library/react';
import { Profiler } from 'react';
import { Animated } from 'react-native';
import { MovingView } from './MovingView';

test('it follows its value without a redraw, goes on after one, and stops the value as it goes', () => {
  const value = new Animated.Value(0);
  const stopped = jest.spyOn(value, 'stopAnimation');
  const drawn = jest.fn();
  const moving = (far: number) => {
    const translateX = value.interpolate({ inputRange: [0, 1], outputRange: [0, far] });
    return (
      <Profiler id="moving" onRender={drawn}>
        <MovingView testID="moving" motion={{ opacity: value, transform: [{ translateX }, { scale: 2 }] }} />
      </Profiler>
    );
  };
  const { rerender, unmount } = render(moving(100));
  // This style object is live: later expectations see what has been written to it since.
  const { style } = screen.getByTestId('moving');
  value.setValue(0.5);
  // Half of the way from 0 to 100 gives 50px.
  expect(style).toMatchObject({ opacity: '0.5', transform: 'translateX(50px) scale(2)' });
  expect(drawn).toHaveBeenCalledTimes(1);

  // The value still stands at 0.5, so a range up to 40 gives 20px. The new interpolation takes
  // hold before the old one lets go, which keeps the value from being stopped.
  rerender(moving(40));
  expect(style.transform).toBe('translateX(20px) scale(2)');
  expect(stopped).not.toHaveBeenCalled();
  unmount();
  expect(stopped).toHaveBeenCalled();
});
