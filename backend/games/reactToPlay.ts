/*
 * Records one emoji reaction to a play and spreads the new counts to the game's topic, the live
 * feed and the play's own topic. The reaction is stored first, since the messages with counts are
 * built from what comes back.
 */
import {
  GameSocketEvents,
  LiveFeedSocketEvents,
  PlaySocketEvents,
  SocketTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { tellLiveFeed } from '../explore/tellLiveFeed';
import { Rewards } from '../karma/Rewards';
import { Reactions } from '../reactions/Reactions';
import type { World } from '../World';
import { pulseOf } from './crowd';
import type { Play } from './simulator/played';

/** Without an account, somebody in the crowd does. */
export function reactToPlay(world: World, play: Play, emojiId: string, account?: Account): void {
  const counts = world.of(Reactions).add('playId', play, emojiId, account);
  if (account) world.of(Rewards).daily(account, 'reaction');
  // The daily reward is asked for before this exit, so an account gets that call even when no
  // counts come back and nothing is sent.
  if (counts.length === 0) return;
  const plays = counts.map((count) => ({ playId: play.id, ...count }));
  world.live.send(SocketTypes.Game, { topic: play.gameId }, GameSocketEvents.EmojiCountsUpdated, {
    plays,
    posts: [],
  });
  tellLiveFeed(world, play.sport, LiveFeedSocketEvents.MetadataUpdated, { playEmojis: plays });
  const page = { topic: play.id };
  world.live.send(SocketTypes.Play, page, PlaySocketEvents.EmojiCountsUpdated, {
    play: { playId: play.id, emojis: counts },
  });
  world.live.send(SocketTypes.Play, page, PlaySocketEvents.PulseUpdated, { pulse: pulseOf(play) });
}
