/*
 * Serves two live connections, one for the list of a person's groups and one for a single group's
 * feed, both resting on the state that GroupNews keeps for the world. Opening either one marks
 * groups as seen. Typing signals that arrive over a feed go back out to its readers through
 * GroupNews.
 */
import { GroupFeedSocketEvents } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { LiveType } from '../server/LiveType';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { GroupNews } from './GroupNews';
import { mayRead } from './rights';

/** Whoever has been away for longer starts afresh. */
const resetSecondsThreshold = 600;

export function tellOfTypist(world: World, { user }: Account, groupId: number): void {
  const typing = { map: { [user.id]: true }, amount: 1 };
  world.of(GroupNews).tellReaders({ groupId, userId: user.id }, GroupFeedSocketEvents.TypingInfo, typing);
}

/** Which of a person's groups have something new. */
export const groupsLive: LiveType<'Groups'> = {
  topic: (_world, { account }) => account?.user.id,

  initialData(world, { account }) {
    if (!account) return { unseenInfo: {} };
    world.of(GroupNews).markSeen(account);
    return { unseenInfo: world.of(GroupNews).unseenBy(account) };
  },
};

/** One group's feed. Connecting counts as having seen it. */
export const groupFeedLive: LiveType<'GroupFeed'> = {
  topic(_world, { account, query }) {
    const groupId = Number(query.groupId);
    // A missing or non-numeric id has become NaN by now, which equals no group's id, so it ends in
    // this refusal too.
    if (!mayRead(account, groupId)) throw new Refusal(403, 'You are not a member of this group.');
    return groupId;
  },

  initialData(world, { account, query }) {
    const groupId = Number(query.groupId);
    const news = world.of(GroupNews);
    if (account) news.markSeen(account, groupId);
    return { groupId, lastUpdatedAt: news.lastUpdatedAt(groupId), resetSecondsThreshold };
  },

  receive: {
    [GroupFeedSocketEvents.UserTyping]: (world, { account, query }) => {
      const groupId = Number(query.groupId);
      // Rights are checked again for each signal, because a membership may have ended since the
      // connection was opened. Guests are ignored without an error.
      if (account && mayRead(account, groupId)) tellOfTypist(world, account, groupId);
    },
  },
};
