/*
 * Creates the shared store for team box scores; reactions name their item by teamBoxScoreId.
 */
import { ContentItemStore } from './base/ContentItemStore';
import { TeamBoxScoreModel } from './TeamBoxScoreModel';

export const TeamBoxScoreStore = new ContentItemStore({
  ItemModel: TeamBoxScoreModel,
  Key: 'teamBoxScoreId',
});
