/*
 * Fetches one news record by its id and returns it under `news`; nothing is kept between calls.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id } from '@/api/records/common';
import type { NewsRecord } from '@/api/records/news';
import { pick } from '@/api/tools/pick';

export class NewsDal extends DalBase {
  GetNews = async ({ newsId }: { newsId: Id }) =>
    pick(await this.Get<{ news: NewsRecord }>(path`/news/${newsId}`), 'news');
}
