/*
 * Creates the store of player lines, a plain `ContentItemStore` building `PlayerBoxScoreModel`
 * items.
 */
import { ContentItemStore } from '@/models/base/ContentItemStore';
import { PlayerBoxScoreModel } from './PlayerBoxScoreModel';

export const PlayerBoxScoreStore = new ContentItemStore({
  ItemModel: PlayerBoxScoreModel,
  Key: 'playerBoxScoreId',
});
