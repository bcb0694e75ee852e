/*
 * Sets up one shared ContentItemStore with PollModel and the key name `pollId`.
 */
import { ContentItemStore } from '@/models/base/ContentItemStore';
import { PollModel } from './PollModel';

export const PollStore = new ContentItemStore({ ItemModel: PollModel, Key: 'pollId' });
