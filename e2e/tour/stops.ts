import type { World } from '../../backend/World';
import { galleryPageNames } from '../../src/gallery/galleryPages';
import { TabOfScreen } from '../../src/navigation/ScreenNames';
import { modals } from './modals';
import type { Differences, Steered } from './Row';
import { screens } from './screens';

/** One thing that the tour opens. */
export interface Stop extends Differences {
  title: string;
  route: string;
  open(app: Steered, world: World): Promise<unknown>;
  /** A tab, the menu or a page of the gallery: no screen lies under it to go back to. */
  isFirst?: boolean;
}

/** Each table has checked its rows against their names. */
const paramsOf = async ({ params }: { params?: unknown }, world: World) =>
  (typeof params === 'function' ? await params(world) : params) as never;

export const stops: Stop[] = [
  ...Object.entries(screens).map<Stop>(([name, row]) => ({
    ...row,
    title: `screen ${name}`,
    route: name,
    isFirst: name in TabOfScreen,
    open: async (app, world) => app.openScreen(name as never, await paramsOf(row, world)),
  })),
  ...Object.entries(modals).map<Stop>(([name, row]) => ({
    ...row,
    title: `modal ${name}`,
    route: 'Modal',
    open: async (app, world) => app.openModal(name as never, await paramsOf(row, world)),
  })),
  {
    title: 'main menu',
    bearsRefusal: 'It does without the links.',
    // The one tab that has the button in the web app too.
    route: 'Explore',
    isFirst: true,
    prepare: (app) => app.openScreen('Explore'),
    async open(app) {
      await app.press('Menu');
      await app.button('Close menu').waitFor();
    },
  },
  ...galleryPageNames.map<Stop>((name) => ({
    title: `gallery ${name}`,
    route: 'Gallery',
    isFirst: true,
    open: (app) => app.openGallery(name),
  })),
];
