import type { SuccessAnswer } from '../../src/api/records/common';
import type { EmojiUsageRecord, PlayRecord } from '../../src/api/records/content';
import { Reactions } from '../reactions/Reactions';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { reactToPlay } from './reactToPlay';
import type { Play } from './simulator/played';

/** Plays, and reacting to them. */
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
}
