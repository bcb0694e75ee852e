import type { UserPassRecord } from '../../src/api/records/passes';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { passRecordOf } from './Pass';
import { Passes } from './Passes';

/** The card that a link to a pass becomes. */
export function embedRoutes(route: Route, world: World): void {
  // Looks the pass up by id alone, without an owner, so anyone's pass can be embedded; the viewer
  // goes to passRecordOf, which builds the record.
  route('GET /userpasses/:id/embed', ({ params, viewer }): { pass: UserPassRecord } => ({
    pass: passRecordOf(world.of(Passes).asked(params.id), viewer),
  }));
}
