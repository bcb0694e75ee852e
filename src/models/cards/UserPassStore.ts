/*
 * Shares user pass models through one store, keyed by `userPassId`.
 */
import { ContentItemStore } from '@/models/base/ContentItemStore';
import { UserPassModel } from './UserPassModel';

export const UserPassStore = new ContentItemStore({ ItemModel: UserPassModel, Key: 'userPassId' });
