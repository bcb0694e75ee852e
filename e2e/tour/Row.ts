import type { World } from '../../backend/World';
import type { Edition } from '../../src/constants/Editions';
import type { ParamsArgs, ScreenName } from '../../src/navigation/ScreenParams';
import type { App } from '../support/App';

/** The app that a row is opened in: in a browser, or on a phone. */
export interface Steered
  extends Pick<App, 'openScreen' | 'openModal' | 'openGallery' | 'skipIntro' | 'press'> {
  button(name: string): { waitFor(): Promise<unknown> };
}

/** Where a row differs from the usual, the text says why. */
export interface Differences {
  /** Who looks at it: "mara" unless said, null for nobody. */
  user?: string | null;
  /** Shows what it opens over, where the gallery's index will not do. What that loads is never refused. */
  prepare?(app: Steered): Promise<unknown>;
  /** The editions that do not have it. */
  notIn?: Partial<Record<Edition, string>>;
  /** The screen that it leads on to at once, or "Modal". */
  shows?: ScreenName | 'Modal';
  /** A spinner stays in view. */
  keepsSpinning?: string;
  /** It need not show the failed view when its requests are refused. */
  bearsRefusal?: string;
  /** There is no way back from it. */
  mustBeAnswered?: string;
}

type Given<Params> = Params | ((world: World) => Params | Promise<Params>);

/** `params` are a screen's params or a modal's props: ids from `seeded`, or records from the backend's world. */
export type Row<Params> = Differences &
  ([] extends ParamsArgs<Params> ? { params?: Given<Params> } : { params: Given<Params> });
