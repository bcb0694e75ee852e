/*
 * Builds a news item's model from its record, with an impression count of 0 added to the shared
 * content defaults.
 */
import type { NewsRecord } from '@/api/records/news';
import { ContentDefaults, ContentModel, type ModelFields } from '@/models/base/ContentModel';

const Defaults = Object.freeze({ ...ContentDefaults, impressionCount: 0 });

export interface NewsModel extends ModelFields<NewsRecord, keyof typeof Defaults> {}

/** A short report about a player or a team. */
export class NewsModel extends ContentModel<NewsRecord> {
  constructor(record: NewsRecord) {
    super(record, Defaults);
    // Run for the first record only.
    this.replaceEmpty();
  }
}
