import * as SportCohortTables from './SportCohortTables';
import * as SportGameTables from './SportGameTables';
import * as SportPlayerTables from './SportPlayerTables';
import * as SportPlayTables from './SportPlayTables';

/** Every table that answers a question about a sport. */
export const SportConstants = Object.freeze({
  ...SportGameTables,
  ...SportPlayTables,
  ...SportPlayerTables,
  ...SportCohortTables,
});
