/*
 * Checks what `Selector` and `SportSwitcher` report after a press. The modal store is mocked:
 * opening a chooser records its name and props in `mockOpened` and leaves a promise pending, so a
 * test can look at the options, change the selection and only then give the answer.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SportTypes } from '@/constants/SharedConstants';
import { HomeStore } from '@/core/stores/HomeStore';
import { testAs } from '@/core/testAs';
import { Themed } from '@/ui/theme/Themed';
import { Selector, type SelectorProps } from './Selector';
import { SportSwitcher } from './SportSwitcher';

/**
 * Jest moves `jest.mock` above this declaration and accepts this outer variable in its factory
 * because the name begins with `mock`. The list is first touched when a chooser opens, by which
 * time `beforeEach` has set it.
 */
let mockOpened: { name: string; props: { options: object[] }; answer(result: object): void }[];
jest.mock('@/navigation/modals/ModalStore', () => {
  const opener = (name: string) => (props: { options: object[] }) =>
    new Promise((answer) => mockOpened.push({ name, props, answer }));
  // Whatever name is asked of `Modals` gives an opener that records that name, so a test can tell
  // which chooser was picked.
  return { ModalStore: { modalKeys: [], Modals: new Proxy({}, { get: (_, name: string) => opener(name) }) } };
});
jest.useFakeTimers();

const onChange = jest.fn();
const answer = (result: object) => act(async () => mockOpened[0].answer(result));

async function press(text: string) {
  fireEvent.click(screen.getByText(text));
  await act(() => jest.advanceTimersByTimeAsync(50));
}

beforeEach(() => {
  mockOpened = [];
  onChange.mockClear();
});

describe('the sport bar', () => {
  const bar = (sport: SportTypes | null) => (
    <Themed>
      <SportSwitcher includeAll selectedSport={sport} onChange={onChange} />
    </Themed>
  );
  const selected = () => screen.getByRole('tab', { selected: true }).textContent;

  test('"All" is a tab like any other, and the selected one takes no press', async () => {
    const { rerender } = render(bar(null));
    expect(selected()).toBe('All');
    await press('All');
    await press('NBA');
    // The bar does not select by itself; without this render "All" would still be the selected tab
    // and its next press would report nothing.
    rerender(bar(SportTypes.NBA));
    await press('All');
    expect(onChange.mock.calls).toEqual([[SportTypes.NBA], [null]]);
  });

  test('"More" offers the hidden sports that this client knows, and then stands for the chosen one', async () => {
    act(() => HomeStore.SetHiddenSports([SportTypes.Golf, 'Curling' as SportTypes]));
    const { rerender } = render(bar(null));
    await press('More');
    expect(mockOpened[0].props.options).toMatchObject([{ label: 'Golf' }]);
    await answer({ confirmed: true, value: SportTypes.Golf });
    expect(onChange.mock.calls).toEqual([[SportTypes.Golf]]);
    rerender(bar(SportTypes.Golf));
    expect(selected()).toBe('Golf');
  });
});

describe('a selector', () => {
  // One option is known by its `id` and the other by its `value`, and both can be matched.
  const options = [
    { id: 1, label: 'One' },
    { value: 2, label: 'Two' },
  ];
  const selector = (props?: Partial<SelectorProps<number>>) => (
    <Selector options={options} selectedValue={1} onChange={onChange} {...props} />
  );

  describe.each([
    ['ios', { wheel: true }, 'WheelPicker'],
    ['ios', { wheel: true, categories: ['Few'] }, 'AccordionMenu'],
    ['web', { wheel: true }, 'Menu'],
  ] as const)('as %s with %j', (edition, props, name) => {
    testAs(edition);
    test(`opens ${name}`, async () => {
      render(selector(props));
      await press('One');
      expect(mockOpened).toMatchObject([{ name }]);
    });
  });

  // In each row the selection moves from 1 to 2 while the chooser is open, and the last number is
  // how often `onChange` is called.
  test.each([
    ['a closed chooser', { confirmed: false }, 0],
    ['what has been selected meanwhile', { confirmed: true, value: 2 }, 0],
    ['its control', { confirmed: true, value: 2, controlValue: 'edit' }, 1],
    ['what was selected before', { confirmed: true, value: 1 }, 1],
  ])('after %s, %j, it reports %d changes', async (_, result, changes) => {
    const { rerender } = render(selector());
    await press('One');
    rerender(selector({ selectedValue: 2 }));
    await answer(result);
    expect(onChange).toHaveBeenCalledTimes(changes);
  });
});
