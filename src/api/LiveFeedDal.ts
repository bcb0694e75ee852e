/*
 * Reads the live feed of a sport, as plays or as posts, each with the emoji usages that come
 * beside them. Both methods send one `Get` and keep no position: the caller passes `before` to
 * reach older entries.
 */
import type { SportTypes } from '@/constants/SharedConstants';
import { DalBase } from './DalBase';
import { path } from './path';
import { pick } from './pick';
import type { Timestamp } from './records/common';
import type { EmojiUsageRecord, LiveGameInfo, PlayRecord, PostRecord } from './records/content';

export class LiveFeedDal extends DalBase {
  GetFeed = async (args: { sport: SportTypes; minValue?: number; before?: Timestamp }) => {
    // A `minValue` of 0 is still sent, since `queryString` drops only null, undefined and empty
    // text.
    const { sport, minValue, before } = args;
    const body = await this.Get<{
      plays: PlayRecord[];
      emojiUsages: EmojiUsageRecord[];
      liveGameInfo: LiveGameInfo;
    }>(path`/livefeed/${sport}/feed`, { params: { minValue, before } });
    return pick(body, 'plays', 'emojiUsages', 'liveGameInfo');
  };

  GetPosts = async ({ sport, before }: { sport: SportTypes; before?: Timestamp }) => {
    const body = await this.Get<{ posts: PostRecord[]; emojiUsages: EmojiUsageRecord[] }>(
      path`/livefeed/${sport}/posts`,
      { params: { before } },
    );
    return pick(body, 'posts', 'emojiUsages');
  };
}
