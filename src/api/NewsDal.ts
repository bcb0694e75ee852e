/*
 * Fetches one news entry by its id and hands back the `news` field of the answer alone.
 */
import { DalBase } from './DalBase';
import { path } from './path';
import { pick } from './pick';
import type { Id } from './records/common';
import type { NewsRecord } from './records/content';

export class NewsDal extends DalBase {
  GetNews = async ({ newsId }: { newsId: Id }) =>
    pick(await this.Get<{ news: NewsRecord }>(path`/news/${newsId}`), 'news');
}
