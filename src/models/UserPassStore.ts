/*
 * Creates the shared store for user passes; reactions name theirs by userPassId.
 */
import { ContentItemStore } from './base/ContentItemStore';
import { UserPassModel } from './UserPassModel';

export const UserPassStore = new ContentItemStore({ ItemModel: UserPassModel, Key: 'userPassId' });
