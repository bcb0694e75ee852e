/*
 * Lets accounts react to plays and lets staff boost them, strip their video or delete them. The
 * staff operations share one helper that checks a right before it looks up the play and applies
 * the change.
 */
import type { SuccessAnswer } from '../../src/api/records/common';
import type { UserFlags } from '../../src/api/records/users';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { reactToPlay } from './reactToPlay';
import type { Play } from './simulator/played';

/** Reacting to plays, and what staff does to them. */
export function playRoutes(route: Route, world: World): void {
  route('POST /plays/:playId/emojis/:emojiId', ({ account, params }): SuccessAnswer => {
    reactToPlay(world, world.schedule.askedPlay(params.playId), params.emojiId, account);
    return { success: true };
  });

  /** A change that needs one of the staff's rights. Without it the answer is no error, only no success. */
  const staffRoute = (
    operation: `${'PUT' | 'DELETE'} /plays/:playId/${'adminboost' | 'delete' | 'deletevideo'}`,
    right: keyof UserFlags,
    change: (play: Play) => unknown,
  ) =>
    route(operation, ({ account, params }): SuccessAnswer => {
      const success = Boolean(account.user.flags[right]);
      // Without the right the play is not even looked up, so an unknown id also just gives no
      // success.
      if (success) change(world.schedule.askedPlay(params.playId));
      return { success };
    });

  // The fields are written onto the play itself, so later readers of that object see them.
  staffRoute('PUT /plays/:playId/adminboost', 'canBoostPlays', (play) =>
    Object.assign(play, { isBoosted: true, visibleInGameFeed: true }),
  );
  staffRoute('DELETE /plays/:playId/deletevideo', 'canClearMedia', (play) =>
    Object.assign(play, { videoKey: null, videoThumbnail: null, videoUrl: null, hasExternalMedia: false }),
  );
  // The play stays in its match and only its id is noted, so code that lists plays has to leave
  // out the noted ids.
  staffRoute('DELETE /plays/:playId/delete', 'canDeletePlays', ({ id }) =>
    world.schedule.deletedPlayIds.add(id),
  );
}
