import { GameSocketEvents, PlaySocketEvents, SocketTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Reactions } from '../reactions/Reactions';
import type { World } from '../World';
import { pulseOf } from './crowd';
import type { Play } from './simulator/played';

/** Without an account, somebody in the crowd does. */
export function reactToPlay(world: World, play: Play, emojiId: string, account?: Account): void {
  const counts = world.of(Reactions).add('playId', play, emojiId, account);
  if (counts.length === 0) return;
  world.live.send(SocketTypes.Game, { topic: play.gameId }, GameSocketEvents.EmojiCountsUpdated, {
    plays: counts.map((count) => ({ playId: play.id, ...count })),
    posts: [],
  });
  const page = { topic: play.id };
  world.live.send(SocketTypes.Play, page, PlaySocketEvents.EmojiCountsUpdated, {
    play: { playId: play.id, emojis: counts },
  });
  world.live.send(SocketTypes.Play, page, PlaySocketEvents.PulseUpdated, { pulse: pulseOf(play) });
}
