/*
 * Fetches the live feed of a sport, either as plays or as posts. The two methods share no state,
 * and each returns one page along with its emoji usages.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Timestamp } from '@/api/records/common';
import type { EmojiUsageRecord, LiveGameInfo, PlayRecord, PostRecord } from '@/api/records/content';
import { pick } from '@/api/tools/pick';
import type { SportTypes } from '@/constants/SharedConstants';

export class LiveFeedDal extends DalBase {
  /**
   * `before` is a timestamp that the caller supplies for paging, since no position is remembered
   * here. `minValue` is applied by the server; the plays are not filtered again.
   */
  GetFeed = async (args: { sport: SportTypes; minValue?: number | null; before?: Timestamp | null }) => {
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
