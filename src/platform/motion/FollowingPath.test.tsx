/*
 * A path reads its outline from a MobX box; once the box changes, the element must have the new
 * outline without another render call.
 */
import { render } from '@testing-library/react';
import { observable, runInAction } from 'mobx';
import Svg from 'react-native-svg';
import { FollowingPath } from './FollowingPath';

test('its line follows what it reads', () => {
  const line = observable.box('M0,0');
  const { container } = render(
    <Svg>
      <FollowingPath stroke="white" getPath={() => line.get()} />
    </Svg>,
  );
  runInAction(() => line.set('M0,0L4,4'));
  expect(container.querySelector('path')?.getAttribute('d')).toBe('M0,0L4,4');
});
