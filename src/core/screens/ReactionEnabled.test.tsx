/*
 * Mounts small components wrapped by ReactionEnabled and checks what they do, and in which order,
 * through one shared log, `steps`. Changes to `choice` and to the `day` prop drive the reactions;
 * `taken` empties the log, so an expectation sees only what came since the last one. The later
 * tests expect a wrong declaration or a second wrapping to throw out of `render`.
 */
import { act, render } from '@testing-library/react';
import { computed, observable, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { ObservedComponent } from './ObservedComponent';
import { ReactionEnabled } from './ReactionEnabled';

const steps: string[] = [];
const choice = observable({ sport: 'NBA', filters: ['live'] });

/**
 * Applied last, so its mount step surrounds the class's own: the first title is logged before
 * `mounted`.
 */
@ReactionEnabled
@observer
class ScoresScreen extends ObservedComponent<{ day: string }> {
  Reactions = [
    { func: () => choice.sport, action: (sport: string) => steps.push(`load ${sport}`) },
    { func: () => this.Title, action: (title: string) => steps.push(title), fireImmediately: true },
    {
      // Gives a new array at each run, so without `compareStructural` the second `['live']` would
      // be logged as a change.
      func: () => [...choice.filters],
      action: (filters: string[]) => steps.push(filters.join()),
      compareStructural: true,
    },
  ];

  @computed get Title() {
    return `Games of ${this.observedProps.day}`;
  }

  override componentDidMount() {
    steps.push('mounted');
  }

  // Calls no `super`, and `Title` must follow all the same.
  override componentDidUpdate() {}

  override componentWillUnmount() {
    steps.push('unmounted');
  }

  override render() {
    return null;
  }
}

const taken = () => steps.splice(0);
const choose = (changes: Partial<typeof choice>) =>
  act(() => runInAction(() => Object.assign(choice, changes)));

beforeEach(() => {
  steps.length = 0;
  Object.assign(choice, { sport: 'NBA', filters: ['live'] });
});

test('reactions run from mount to unmount, also over props', () => {
  const { rerender, unmount } = render(<ScoresScreen day="Monday" />);
  expect(taken()).toEqual(['Games of Monday', 'mounted']);
  choose({ sport: 'NFL', filters: ['live'] });
  rerender(<ScoresScreen day="Tuesday" />);
  expect(taken()).toEqual(['load NFL', 'Games of Tuesday']);
  unmount();
  choose({ sport: 'MLB' });
  expect(taken()).toEqual(['unmounted']);
});

const count = () => 1;

/**
 * Takes its declarations from a prop, with a cast that lets wrong ones past the type checker.
 */
class Declared extends Component<{ reactions: object[] }> {
  Reactions = this.props.reactions as { func: () => number; action: () => void }[];
  override render() {
    return null;
  }
}
const DeclaredScreen = ReactionEnabled(Declared);

// `fireImediately` is no known option, so it stays among the leftovers and throws instead of being
// ignored.
test.each([
  ['Reactions array with items is required', []],
  ['unsupported options provided', [{ func: count, action: count, fireImediately: true }]],
  ['action', [{ func: count }]],
])('a wrong declaration fails at once: %s', (message, reactions) => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<DeclaredScreen reactions={reactions} />)).toThrow(message);
});

test('is applied only once', () => {
  // `ScoresScreen` is wrapped already. The outer wrapper sets `reactionDisposers` on the instance,
  // then its `super` call reaches the inner one, which finds them set.
  const Twice = ReactionEnabled(ScoresScreen);
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<Twice day="Monday" />)).toThrow('can only apply ReactionEnabled once');
});
