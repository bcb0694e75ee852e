/*
 * Puts together the first data for a person's own channel. The signed-in user's id is the topic,
 * and the answer joins the user record, what Unseen holds for the account and the sports
 * directory. Two values in the query let a client that is up to date be sent less: the stamp of
 * its following list and the version of its help links.
 */
import { availableSports, betaSportMap, hiddenSports } from '../directory/seedSports';
import { memeEmojiVersion } from '../emojis/seedMemes';
import { showcaseFields } from '../profiles/profileRecords';
import type { LiveType } from '../server/LiveType';
import { helpUrls } from './seedHelp';
import { noBadges, Unseen } from './Unseen';

/** A person's own channel: the record, the badges and what is on. */
export const userLive: LiveType<'User'> = {
  topic: (_world, { account }) => account?.user.id,

  initialData(world, { account, query }) {
    if (!account) return { userId: query.userId ?? '', ...noBadges(), memeEmojiVersion: 0 };
    const { user } = account;
    // With equal stamps the following list stays out of the record, and its key is named in
    // unsentKeys beside the showcase fields.
    const hasFollowing = query.followingLastUpdatedAt === user.followingUpdatedAt;
    const { following, ...shortRecord } = user;
    return {
      userId: user.id,
      user: hasFollowing
        ? { ...shortRecord, unsentKeys: [...showcaseFields, 'following'] }
        : { ...user, unsentKeys: [...showcaseFields] },
      ...world.of(Unseen).of(account),
      memeEmojiVersion,
      showAdvancedVideoLinks: false,
      liveGameInfo: world.schedule.liveGameInfo,
      availableSports,
      hiddenSports,
      betaSportMap,
      ...(Number(query.helpUrlsVersion) !== helpUrls.version && { helpUrls }),
    };
  },
};
