import { act, render, screen } from '@testing-library/react';
import { type ComponentProps, createRef } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { testAs } from '@/core/testAs';
import { layOut } from '@/ui/lists/testing';
import { TabScreenWrapper, type TabScrollProps } from './TabScreenWrapper';

const Tabs = jest.fn((_props: TabScrollProps) => null);
const given = () => Tabs.mock.lastCall?.[0];

beforeEach(() => {
  jest.useFakeTimers();
  Tabs.mockClear();
});

/** A header of 240 in a screen of 800. */
function open(props: Pick<ComponentProps<typeof TabScreenWrapper>, 'hasHeader' | 'isReady'> = {}) {
  const ref = createRef<TabScreenWrapper<typeof Tabs>>();
  const { container } = render(
    <TabScreenWrapper ref={ref} tabsComponent={Tabs} headerMinHeight={40} {...props}>
      <Animated.View testID="header" />
    </TabScreenWrapper>,
  );
  layOut(container.firstElementChild, { height: 800 });
  layOut(screen.getByTestId('header').parentElement, { height: 239.5 });
  return ref.current as TabScreenWrapper<typeof Tabs>;
}

function opacities({ defaultHeaderStyle, condensedHeaderStyle }: ReturnType<typeof open>) {
  return [defaultHeaderStyle, condensedHeaderStyle].map((style) => {
    const { container } = render(<Animated.View style={style} />);
    return Number((container.firstChild as HTMLElement).style.opacity);
  });
}

test.each([
  [{}, 200],
  [{ hasHeader: false }, 149],
  [{ isReady: false }, undefined],
])('with %j the tabs get a header that travels %s', (props, travel) => {
  WindowStore.SetInsets({ top: 47, bottom: 0, left: 0, right: 0 });
  open(props);
  expect(given()?.headerHeight).toBe(travel);
});

test.each([
  [100, 0.5, 0],
  [188, 0.06, 0.5],
  [900, 0, 1],
])('at %d the full header shows by %d and the condensed one by %d', (offset, full, condensed) => {
  const wrapper = open();
  act(() => given()?.animatedScrollValue?.setValue(offset));
  expect(opacities(wrapper)).toEqual([expect.closeTo(full), expect.closeTo(condensed)]);
});

describe('on Android', () => {
  testAs('android');

  const scrollTo = (y: number) =>
    act(() => {
      const event = { nativeEvent: { contentOffset: { y } } } as NativeSyntheticEvent<NativeScrollEvent>;
      given()?.onScroll?.(event);
      given()?.onMomentumScrollEnd?.(event);
      jest.advanceTimersByTime(500);
    });

  test('the header goes at the end of a scroll that has passed it, and comes back after one that has not', () => {
    const wrapper = open();
    const states = [200, 150].map((y) => {
      scrollTo(y);
      return [wrapper.isScrolledDown, ...opacities(wrapper)];
    });
    expect(states).toEqual([
      [true, 0, 1],
      [false, 1, 0],
    ]);
  });

  test('a header that grows while it is gone stays gone', () => {
    const wrapper = open();
    scrollTo(200);
    layOut(screen.getByTestId('header').parentElement, { height: 255 });
    expect(opacities(wrapper)).toEqual([0, 1]);
  });
});
