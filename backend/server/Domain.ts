import type { World } from '../World';
import type { LiveTypes } from './LiveType';
import type { Route } from './Route';

type Routes = (route: Route, world: World) => void;

/** What a folder adds to the backend. Its state needs no entry: see `World.of`. */
export interface Domain {
  routes?: readonly Routes[];
  /** Those under `/_dev`, for developers and tests. */
  devRoutes?: readonly Routes[];
  /** Those of the server for pictures. */
  mediaRoutes?: readonly Routes[];
  /** The types of live connections that it serves. */
  live?: LiveTypes;
  /** Runs once, before the first request: seeds what needs a fixed id, and listens to other domains. */
  start?(world: World): void;
  /** What happens by itself: runs twice for each play of a live game, and never while the games stand still. */
  tick?(world: World): void;
}
