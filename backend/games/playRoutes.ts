import type { SuccessAnswer } from '../../src/api/records/common';
import type { EmojiUsageRecord, PlayRecord } from '../../src/api/records/content';
import type { UserFlags } from '../../src/api/records/users';
import { Reactions } from '../reactions/Reactions';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { reactToPlay } from './reactToPlay';
import type { Play } from './simulator/played';

/** Plays, reacting to them, and what staff does to them. */
export function playRoutes(route: Route, world: World): void {
  const find = (playId: string): Play => {
    const play = world.schedule.play(Number(playId));
    if (!play) throw new Refusal(404, `There is no play ${playId}`);
    return play;
  };

  route('GET /plays/:playId', ({ params, viewer }): { play: PlayRecord; emojiUsages: EmojiUsageRecord[] } => {
    const play = find(params.playId);
    return { play, emojiUsages: world.of(Reactions).usagesOf(viewer, 'playId', [play]) };
  });

  route('POST /plays/:playId/emojis/:emojiId', ({ account, params }): SuccessAnswer => {
    reactToPlay(world, find(params.playId), params.emojiId, account);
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
      if (success) change(find(params.playId));
      return { success };
    });

  staffRoute('PUT /plays/:playId/adminboost', 'canBoostPlays', (play) =>
    Object.assign(play, { isBoosted: true, visibleInGameFeed: true }),
  );
  staffRoute('DELETE /plays/:playId/deletevideo', 'canClearMedia', (play) =>
    Object.assign(play, { videoKey: null, videoThumbnail: null }),
  );
  staffRoute('DELETE /plays/:playId/delete', 'canDeletePlays', ({ id }) =>
    world.schedule.deletedPlayIds.add(id),
  );
}
