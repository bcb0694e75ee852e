/*
 * Drags views by their pan gestures and checks which moves close a drawer, leave a screen, move
 * the main menu or reorder a list. A drag answers whether any pan took the move, so the same tests
 * run on both systems and expect false where Android has no such gesture. The tests share one
 * signed-in phone and run in order, each opening the screen that it needs.
 */
import { Platform } from 'react-native';
import { until } from '../../backend/testing';
import { drag, type Way } from './fingers';
import { type NativeView, screen } from './nativeViews';
import { Phone } from './Phone';

const phone = new Phone();
/** On an Android phone the system's own swipe goes back. */
const isIphone = Platform.OS === 'ios';

beforeAll(async () => {
  for (const kind of ['log', 'warn'] as const) jest.spyOn(console, kind).mockImplementation();
  await phone.start();
  await phone.signIn('mara');
  await phone.openGallery();
});
afterAll(() => phone.stop());

/**
 * Looked up anew for each drag, as the view may have been drawn again since.
 */
const text = (shown: string) => screen.views.find(({ props }) => props.text === shown) as NativeView;
const menuIsOpen = () => phone.button('Close menu').find() !== undefined;
/** Far enough to close, and then caught again near its place while it goes. */
function letGoAndCatch(title: string, away: Way, back: Way) {
  drag(text(title), away);
  drag(text(title), back);
}
/** Longer than a screen that is let go stays on its stack. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 200));

test('a drawer is dragged down on an iPhone', async () => {
  const modal = await phone.openModal('Confirmation', { header: 'Sure?' });
  await phone.settle();
  // Neither a drag up by 200 nor one down by 40 closes the drawer, though on an iPhone the pan
  // follows both.
  for (const y of [-200, 40]) {
    expect(drag(text('Sure?'), { y })).toBe(isIphone);
    await pause();
    expect(kivo.inView()).toBe('Modal');
  }
  // On Android the drawer is still open here, so the gallery is opened to leave it for the next
  // test.
  if (!isIphone) return phone.openGallery();
  // 60 is enough to close. The second drag, only 30, catches the drawer on its way, and it must
  // still close and answer.
  letGoAndCatch('Sure?', { y: 60 }, { y: 30 });
  expect(await modal.answer()).toEqual({ confirmed: false });
  expect(kivo.inView()).toBe('Gallery');
});

test('a screen is swiped back on an iPhone', async () => {
  await phone.openScreen('About');
  await phone.settle();
  expect(drag(text('About'), { x: 150 })).toBe(isIphone);
  await pause();
  expect(kivo.inView()).toBe('About');
  letGoAndCatch('About', { x: 250 }, { x: 30 });
  await until(() => kivo.inView() === (isIphone ? 'Gallery' : 'About'));
});

test('the main menu is pulled out on an iPhone, and pushed back on any phone', async () => {
  await phone.openScreen('Explore');
  await phone.settle();
  const tab = phone.button('Explore').find() as NativeView;
  // A pull of 100 is followed but falls back; 200 opens the menu.
  for (const [x, opens] of [
    [100, false],
    [200, isIphone],
  ] as const) {
    expect(drag(tab, { x })).toBe(isIphone);
    await phone.settle();
    expect(menuIsOpen()).toBe(opens);
  }
  // Without the pull the menu is opened by its button, so that pushing it back is tried on both
  // systems.
  if (!isIphone) {
    await phone.press('Menu');
    await until(menuIsOpen);
  }
  for (const [x, staysOpen] of [
    [-100, true],
    [-200, false],
  ] as const) {
    expect(drag(tab, { x })).toBe(true);
    await phone.settle();
    expect(menuIsOpen()).toBe(staysOpen);
  }
});

test('a row is dragged to another place', async () => {
  await phone.openGallery('lists');
  await phone.settle();
  const sports = () =>
    screen.views.flatMap(({ props }) =>
      /^(Basketball|Football|Hockey)$/.test(String(props.text)) ? props.text : [],
    );
  await until(() => sports().length === 3);
  // The first grip goes down by 100, past both other rows: its sport ends last, and the others
  // keep their order.
  drag(screen.views.find(({ props }) => props.testID === 'grip') as NativeView, { y: 100 });
  await phone.settle();
  expect(sports()).toEqual(['Football', 'Hockey', 'Basketball']);
});
