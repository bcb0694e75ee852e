/*
 * Models an IntelliSearchRecord on top of ContentModel, adding defaults for host and
 * impressionCount to those shared by all content.
 */
import type { IntelliSearchRecord } from '@/api/records/content';
import { ContentDefaults, ContentModel, type ModelFields } from '@/models/base/ContentModel';

const Defaults = Object.freeze({ ...ContentDefaults, host: null, impressionCount: 0 });

/**
 * Merges with the class below to give it typed fields, and produces no code.
 */
export interface IntelliSearchModel extends ModelFields<IntelliSearchRecord, keyof typeof Defaults> {}

/** A saved answer to a question asked in plain language. */
export class IntelliSearchModel extends ContentModel<IntelliSearchRecord> {
  constructor(record: IntelliSearchRecord) {
    super(record, Defaults);
    this.replaceEmpty();
  }
}
