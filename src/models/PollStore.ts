/*
 * Creates the shared store for polls; reactions name theirs by pollId.
 */
import { ContentItemStore } from './base/ContentItemStore';
import { PollModel } from './PollModel';

export const PollStore = new ContentItemStore({ ItemModel: PollModel, Key: 'pollId' });
