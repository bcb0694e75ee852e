/*
 * Gives a person's channel its first data and then keeps it up to date. A signed-in connection has
 * two topics, one shared by all and one named after the user's id. Events of the world become
 * messages on them: live games go to the shared topic, notifications and changes of the record to
 * the person's own. Without an account there are no topics, and the first data is just the user id
 * from the query.
 */
import { SocketEvents, UserSocketEvents } from '../../src/constants/SharedConstants';
import { availableSports, betaSportMap, hiddenSports } from '../directory/seedSports';
import type { LiveType } from '../server/liveTypes';
import { helpUrls } from './seedHelpUrls';

const everybody = 'users';

/** A person's own channel: the record, the badges and what is on. */
export const userType: LiveType = {
  topics: ({ account }) => (account ? [everybody, `user ${account.user.id}`] : []),

  initialData(world, { account, query }) {
    if (!account) return { userId: query.userId };
    const { user, unseen } = account;
    // A client whose stamp matches holds the current following list, so the list is left out and
    // unsentKeys says so.
    const hasFollowing = query.followingLastUpdatedAt === user.followingUpdatedAt;
    const { following, ...shortRecord } = user;
    return {
      userId: user.id,
      user: hasFollowing ? { ...shortRecord, unsentKeys: ['following'] } : { ...user, unsentKeys: [] },
      activityInfo: unseen.activity,
      activityMessageInfo: unseen.channels,
      activityMessageRequestInfo: unseen.messageRequests,
      activityConnectionInfo: unseen.connections,
      groupUnseenInfo: unseen.groups,
      memeEmojiVersion: 0,
      cardOffersUnseenCount: unseen.cardOffers,
      cardPullCount: unseen.cardPulls,
      showAdvancedVideoLinks: false,
      liveGameInfo: world.liveGameInfo,
      availableSports,
      hiddenSports,
      betaSportMap,
      ...(Number(query.helpUrlsVersion) !== helpUrls.version && { helpUrls }),
    };
  },

  listen(world, send) {
    // Holds the text of the last push, so that a gamesChanged event that leaves liveGameInfo as it
    // was sends nothing.
    let sent = '';
    const sendLiveGames = () => {
      const { liveGameInfo } = world;
      const text = JSON.stringify(liveGameInfo);
      if (text !== sent) send(everybody, UserSocketEvents.LiveGameInfoUpdated, { liveGameInfo });
      sent = text;
    };
    world.events.on('gamesChanged', sendLiveGames);
    world.events.on('notified', ({ account: { user, unseen }, message }) => {
      const data = {
        userId: user.id,
        activityInfo: unseen.activity,
        message,
        path: null,
        source: null,
        icon: null,
      };
      send(`user ${user.id}`, UserSocketEvents.ActivityUpdated, data);
    });
    // Sends just the fields that came with the event, together with the id, and not the whole
    // record.
    world.events.on('userChanged', ({ account, deviceId, fields }) => {
      const { id } = account.user;
      send(`user ${id}`, SocketEvents.ShallowRefreshData, { user: { id, ...fields } }, deviceId);
    });
  },
};
