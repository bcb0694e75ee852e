/*
 * Mounts two copies of a view that process the same play, and checks that the shared model goes
 * with the second unmount, not the first.
 */
import { render } from '@testing-library/react';
import { SportTypes } from '@/constants/SharedConstants';
import { PlayStore } from '@/models/sports/PlayStore';
import { ContentRegistrationEnabled } from './ContentRegistrationEnabled';
import { ScreenComponent } from './ScreenComponent';

@ContentRegistrationEnabled
class PlayView extends ScreenComponent {
  override componentDidMount() {
    const items = [{ id: 7, sport: SportTypes.NBA }];
    // The wrapper sets the id before it calls this method, so each copy registers the play under
    // its own number.
    PlayStore.Process({ registrationId: this.ContentRegistrationId, items });
  }

  override render() {
    return null;
  }
}

test('a play stays until the last view that shows it has gone', () => {
  const [first, second] = [render(<PlayView />), render(<PlayView />)];
  first.unmount();
  expect(PlayStore.Get(7)).not.toBeNull();
  second.unmount();
  expect(PlayStore.Get(7)).toBeNull();
});
