/*
 * Creates the store of team lines, a plain `ContentItemStore` building `TeamBoxScoreModel` items.
 */
import { ContentItemStore } from '@/models/base/ContentItemStore';
import { TeamBoxScoreModel } from './TeamBoxScoreModel';

export const TeamBoxScoreStore = new ContentItemStore({
  ItemModel: TeamBoxScoreModel,
  Key: 'teamBoxScoreId',
});
