/*
 * Creates the one shared store of IntelliSearchModel items, keyed by intelliSearchId.
 */
import { ContentItemStore } from '@/models/base/ContentItemStore';
import { IntelliSearchModel } from './IntelliSearchModel';

export const IntelliSearchStore = new ContentItemStore({
  ItemModel: IntelliSearchModel,
  Key: 'intelliSearchId',
});
