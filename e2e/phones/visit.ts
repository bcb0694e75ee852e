import { sortBy } from 'es-toolkit';
import type { Stop } from '../tour/stops';
import { coveredFields } from './keyboard';
import { screen } from './nativeViews';
import { outside } from './outside';
import { Phone } from './Phone';
import { unreadLabels } from './unreadLabels';

/** The routes of two stacks are named like the screen that they begin with, on purpose. */
const harmless = /^Found screens with the same name/;

const broken = /undefined|NaN|\[object Object\]|Invalid Date/;
const marked = (_name: string, value: unknown) => (Number.isNaN(value) ? 'NaN' : value);

/** Texts, addresses and numbers that no phone could show. */
const brokenProps = () =>
  screen.views.map(({ props }) => JSON.stringify(props, marked)).filter((text) => broken.test(text));

/** Opens one stop after another in one app, as the tour does in a browser. */
export function visit(isOurs: (stop: Stop) => boolean) {
  const { backend, stops } = outside();
  const phone = new Phone();
  const complaints: string[] = [];
  let user: string | null = null;

  const note = (...words: unknown[]) => {
    const text = words.map((word) => (word instanceof Error ? word.stack : word)).join(' ');
    if (!harmless.test(text)) complaints.push(text);
  };

  beforeAll(async () => {
    jest.spyOn(console, 'error').mockImplementation(note);
    jest.spyOn(console, 'warn').mockImplementation(note);
    jest.spyOn(console, 'log').mockImplementation();
    await phone.start().finally(() => expect(complaints).toEqual([]));
  });
  afterAll(() => phone.stop());

  // Those that nobody is signed in for come first.
  const byPerson = sortBy(stops.filter(isOurs), [({ user = 'mara' }) => user ?? '']);
  test.each(byPerson)('$title', async (stop) => {
    const { user: viewer = 'mara', route, shows = route } = stop;
    if (viewer && viewer !== user) await phone.signIn(viewer);
    user = viewer;
    await phone.openGallery();
    await stop.prepare?.(phone);
    await phone.settle();
    backend.requests.clear();
    await stop.open(phone, backend.world);
    await phone.settle();

    expect(complaints.splice(0)).toEqual([]);
    expect(kivo.inView()).toBe(shows);
    expect(brokenProps()).toEqual([]);
    expect(unreadLabels()).toEqual([]);
    expect(screen.views.filter(({ props }) => props.testID === 'load-failed')).toEqual([]);
    expect(backend.requests.all.filter(({ statusCode = 0 }) => statusCode >= 400)).toEqual([]);
    // A page of the gallery is no form: its samples stand anywhere.
    if (route !== 'Gallery') expect(await coveredFields(phone)).toEqual([]);
  });
}
