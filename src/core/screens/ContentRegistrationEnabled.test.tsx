import { act, render } from '@testing-library/react';
import { lazy, type ReactNode, Suspense } from 'react';
import { SportTypes } from '@/constants/SharedConstants';
import { PlayStore } from '@/models/sports/PlayStore';
import { ContentRegistrationEnabled } from './ContentRegistrationEnabled';
import { ScreenComponent } from './ScreenComponent';

@ContentRegistrationEnabled
class PlayView extends ScreenComponent<{ children?: ReactNode }> {
  private hasLoaded = false;

  override componentDidMount() {
    if (this.hasLoaded) return;
    this.hasLoaded = true;
    const items = [{ id: 7, sport: SportTypes.NBA }];
    PlayStore.Process({ registrationId: this.ContentRegistrationId, items });
  }

  override render() {
    return this.props.children;
  }
}

test('a play stays until the last view that shows it has gone', () => {
  const [first, second] = [render(<PlayView />), render(<PlayView />)];
  first.unmount();
  expect(PlayStore.Get(7)).not.toBeNull();
  second.unmount();
  expect(PlayStore.Get(7)).toBeNull();
});

test('a view that was hidden while a part of it loaded holds the same models again', async () => {
  let arrive = () => {};
  const Part = lazy(
    () =>
      new Promise<{ default: () => null }>((resolve) => (arrive = () => resolve({ default: () => null }))),
  );
  const page = (part?: ReactNode) => (
    <Suspense>
      <PlayView>{part}</PlayView>
    </Suspense>
  );
  const view = render(page());
  const play = PlayStore.Get(7);
  view.rerender(page(<Part />));
  await act(async () => arrive());
  expect(PlayStore.Get(7)).toBe(play);
  view.unmount();
  expect(PlayStore.Get(7)).toBeNull();
});
