import { act, render } from '@testing-library/react';
import { runInAction } from 'mobx';
import { type ComponentProps, createRef } from 'react';
import { type PanGestureHandlerStateChangeEvent, State } from 'react-native-gesture-handler';
import { WindowStore } from '@/core/stores/WindowStore';
import { testAs } from '@/core/testAs';
import { SwipeableView } from './SwipeableView';

const setWidth = (width: number) =>
  act(() =>
    runInAction(() => Object.assign(WindowStore, { dimensions: { ...WindowStore.dimensions, width } })),
  );

beforeEach(() => {
  jest.useFakeTimers();
  setWidth(400);
});

function openPager(props: Partial<ComponentProps<typeof SwipeableView>> = {}) {
  const pager = createRef<SwipeableView>();
  const told: string[] = [];
  const side = (isLeft: boolean) => (isLeft ? 'previous' : 'next');
  const { container } = render(
    <SwipeableView
      ref={pager}
      activeIndex={1}
      maxIndex={2}
      onBeginDrag={(towardNext) => told.push(`begin ${side(!towardNext)}`)}
      onChange={(isLeft) => told.push(`change ${side(isLeft)}`)}
      onComplete={(isLeft) => told.push(`complete ${side(isLeft)}`)}
      {...props}
    />,
  );
  const send = (nativeEvent: object) =>
    act(() => pager.current?.HandleGestureStateChange({ nativeEvent } as PanGestureHandlerStateChangeEvent));
  return {
    told,
    send,
    animate: (toIndex: number, isImmediate = false) =>
      act(() => pager.current?.animate({ navigate: true, toIndex, isImmediate })),
    /** Begins towards the next page. */
    drag(translationX: number, velocityX: number) {
      send({ state: State.ACTIVE, velocityX: -1 });
      send({ state: State.END, oldState: State.ACTIVE, translationX, velocityX });
    },
    place() {
      act(() => jest.advanceTimersByTime(500));
      return Number(/translateX\((.*)px\)/.exec(container.innerHTML)?.[1]);
    },
  };
}

test.each([
  ['a throw turns the page', {}, -60, -200, ['change next'], -800],
  ['a short drag springs back', {}, -60, 0, [], -400],
  ['a drag may end the other way', {}, 120, 0, ['begin previous', 'change previous'], 0],
  [
    'three pages: back in the middle after a turn',
    { offsetEnabled: true },
    -140,
    0,
    ['change next', 'complete next'],
    0,
  ],
  ['three pages: a short drag is taken back', { offsetEnabled: true }, -40, 0, [], 0],
  ['no turn to a missing page', { offsetEnabled: true, activeIndex: 0 }, 140, 0, ['begin previous'], 0],
])('%s', (_name, props, translation, velocity, told, place) => {
  const pager = openPager(props);
  pager.drag(translation, velocity);
  expect(pager.place()).toBe(place);
  expect(pager.told).toEqual(['begin next', ...told]);
});

describe('on Android', () => {
  testAs('android');

  test.each([
    [-20, 0, ['change next', 'complete next']],
    [-10, -900, []],
  ])('the distance alone decides: %d at speed %d', (translation, velocity, told) => {
    const pager = openPager({ offsetEnabled: true, androidEnabled: true });
    pager.drag(translation, velocity);
    expect(pager.place()).toBe(0);
    expect(pager.told).toEqual(['begin next', ...told]);
  });
});

test('the last of several moves holds, also against a scroll that cancels a touch', () => {
  const pager = openPager();
  pager.animate(0);
  pager.animate(2, true);
  pager.send({ state: State.CANCELLED, oldState: State.BEGAN });
  expect(pager.place()).toBe(-800);
});

test('the strip stays on its page when the window changes its width', () => {
  const pager = openPager();
  setWidth(700);
  expect(pager.place()).toBe(-700);
});
