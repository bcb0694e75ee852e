/*
 * Builds a post's model from its record and a frozen set of defaults.
 */
import type { PostRecord } from '@/api/records/content';
import { ContentDefaults, ContentModel, type ModelFields } from '@/models/base/ContentModel';

const Defaults = Object.freeze({
  ...ContentDefaults,
  header: null,
  avatarSource: null,
  host: null,
  impressionCount: 0,
});

export interface PostModel extends ModelFields<PostRecord, keyof typeof Defaults> {}

/** What a host writes into a game's feed. */
export class PostModel extends ContentModel<PostRecord> {
  constructor(record: PostRecord) {
    super(record, Defaults);
    // This class runs it for the first record only, not for later updates.
    this.replaceEmpty();
  }
}
