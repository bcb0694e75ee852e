/*
 * Checks that what is done by swipe, drag or press can also be done through accessibility actions.
 * The helpers find a row by the label of an action, send the native event to its handle, and read
 * the drawn views once the phone has settled. One phone, signed in once, serves all tests, so what
 * a test leaves behind, such as VoiceOver being on, is still there for the next. The last group
 * runs on iOS only.
 */
import { DeviceEventEmitter, Platform } from 'react-native';
import { seeded } from '../../backend/seeded';
import { until } from '../../backend/testing';
import { type NativeView, screen } from './nativeViews';
import { outside } from './outside';
import { Phone } from './Phone';

const phone = new Phone();

const actionsOf = ({ props }: NativeView) =>
  ((props.accessibilityActions ?? []) as { label: string }[]).map(({ label }) => label);
/**
 * A view with a text of its own ends the descent; any other gathers its children's texts in
 * drawing order.
 */
const textsOf = ({ props, children }: NativeView): string[] =>
  typeof props.text === 'string' ? [props.text] : children.flatMap(textsOf);
const texts = () => textsOf(screen.views[0]);
/**
 * Despite the cast, this gives undefined while no row offers the action, which lets `until` wait
 * for one. `act` would throw on it.
 */
const rowWith = (action: string) =>
  screen.views.find((view) => actionsOf(view).includes(action)) as NativeView;
/** Chooses one of the actions that a row offers. */
const act = ({ handle }: NativeView, actionName: string) =>
  screen.tell(handle, 'topAccessibilityAction', { actionName });

beforeAll(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  await phone.start();
  await phone.signIn('mara');
});
afterAll(() => phone.stop());

test('a row offers what lies behind a swipe, and its moves in place of a drag', async () => {
  await phone.openGallery('menus');
  await phone.settle();
  act(rowWith('Mute'), 'Mute');
  await phone.settle();
  expect(texts()).toContain('Muted');

  await phone.openGallery('lists');
  await phone.settle();
  // Keeps only these three names, in drawing order, so that other texts on the page cannot disturb
  // the comparison.
  const sports = () => texts().filter((text) => /^(Basketball|Football|Hockey)$/.test(text));
  act(rowWith('Move down'), 'Move down');
  await phone.settle();
  expect(sports()).toEqual(['Football', 'Basketball', 'Hockey']);
  act(rowWith('Move up'), 'Move up');
  await phone.settle();
  expect(sports()).toEqual(['Football', 'Basketball', 'Hockey']);
});

test('a pack opens, and shows its cards, without a drag', async () => {
  const { backend, stops } = outside();
  await stops.find(({ title }) => title === 'modal PackPurchase')?.open(phone, backend.world);
  await phone.settle();
  // The texts of a view include those within it, and parents come first in `views`. The last match
  // is therefore the innermost pressable one, not a container around it.
  const buy = screen.views.findLast((view) => view.props.onClick && textsOf(view).includes('Buy pack'));
  screen.press(buy as NativeView);
  await phone.settle();
  // The row is found by the label `Open`, but the action is sent by the name `activate`; elsewhere
  // here label and name are the same.
  act(rowWith('Open'), 'activate');
  await until(() => rowWith('Show next card'));
  await phone.settle();
  act(rowWith('Show next card'), 'Show next card');
  // The sentence may be split over several text nodes, so they are joined before matching.
  await until(() => /Card\s2\sof\s5/.test(texts().join('')));
});

// TalkBack reaches the buttons in a row by itself.
if (Platform.OS === 'ios') {
  const quickReactions = Array(3).fill(expect.stringMatching(/^Quick reaction /));
  const play = () => screen.views.find(({ props }) => props.testID === 'play') as NativeView;
  const showPlays = async () => {
    await phone.openScreen('ExplorePlays', { sport: 'NBA' });
    await phone.settle();
  };
  const switchVoiceOver = async (isOn: boolean) => {
    DeviceEventEmitter.emit('screenReaderChanged', isOn);
    await phone.settle();
  };

  test('while VoiceOver runs, a play offers its buttons, and each does what a press does', async () => {
    await showPlays();
    expect(actionsOf(play())).toEqual([]);
    // Counted from before the switch until the screen has settled: turning VoiceOver on may cost
    // two commits at most.
    const { commits } = screen;
    await switchVoiceOver(true);
    expect(screen.commits - commits).toBeLessThan(3);

    const reactions = expect.stringMatching(/^Add reaction, \d+$/);
    expect(actionsOf(play())).toEqual([reactions, ...quickReactions, 'Comments', 'Share']);
    // The label contains a count, so it is read from the view instead of being written here.
    const [react] = actionsOf(play());
    // Pairs each action with the name of what must be in view after it.
    for (const [action, shown] of Object.entries({ [react]: 'Modal', Comments: 'Play', Share: 'Modal' })) {
      act(play(), action);
      await phone.settle();
      // The action stands in both arrays only so that a failure tells which one it was.
      expect([action, kivo.inView()]).toEqual([action, shown]);
      // The action has led away from the list, and the next one needs the play again.
      await showPlays();
    }
    // Index 1 is the first quick reaction. Once it is chosen, the quick ones are no longer
    // offered, and six actions become three.
    act(play(), actionsOf(play())[1]);
    await phone.settle();
    expect(actionsOf(play())).toEqual([
      expect.stringMatching(/^Change reaction/),
      expect.anything(),
      'Share',
    ]);

    screen.tell(play().handle, 'topAccessibilityTap');
    await phone.settle();
    expect(kivo.inView()).toBe('Play');
  });

  test('a game in a chat is called by what it shows, also while its clock is turning', async () => {
    await switchVoiceOver(true);
    phone.openScreen('MessageChannel', { channelId: seeded.chats.ownGroup });
    await phone.settle();
    const names = screen.views.flatMap(actionsOf);
    expect(names).toContainEqual(expect.stringMatching(/^\d+, \w+, \d+, :, \d+, 2nd/));
  });

  test('two fingers that draw a Z leave a menu', async () => {
    const menu = await phone.openModal('Menu', { options: [{ value: 1, label: 'Herons' }] });
    await phone.settle();
    const page = screen.views.find(({ props }) => props.onAccessibilityEscape) as NativeView;
    screen.tell(page.handle, 'topAccessibilityEscape');
    // Leaving by the gesture must still settle the menu's answer, as not confirmed, or its caller
    // would wait on.
    expect(await menu.answer()).toEqual({ confirmed: false });
  });

  test('buttons are offered by their labels or texts, like ones apart from each other, and disabled ones not', async () => {
    await phone.openGallery('posts');
    // VoiceOver may be on already; the call also waits for the gallery page to settle.
    await switchVoiceOver(true);
    // Equal labels are numbered from the second on, so three buttons `Results` stay distinct,
    // while `View results` occurs once and keeps its label.
    const results = ['Results', 'Results (2)', 'Results (3)', 'View results'];
    const ends = ['Add reaction', ...quickReactions, 'Comments'];
    expect(actionsOf(rowWith('Results (3)'))).toEqual([...results, ...ends]);
  });
}
