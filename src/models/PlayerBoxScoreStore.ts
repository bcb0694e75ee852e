/*
 * Creates the shared store for player box scores; reactions name their item by playerBoxScoreId.
 */
import { ContentItemStore } from './base/ContentItemStore';
import { PlayerBoxScoreModel } from './PlayerBoxScoreModel';

export const PlayerBoxScoreStore = new ContentItemStore({
  ItemModel: PlayerBoxScoreModel,
  Key: 'playerBoxScoreId',
});
