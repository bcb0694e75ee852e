/*
 * Sets up one shared ContentItemStore with NewsModel and the key name `newsId`.
 */
import { ContentItemStore } from '@/models/base/ContentItemStore';
import { NewsModel } from './NewsModel';

export const NewsStore = new ContentItemStore({ ItemModel: NewsModel, Key: 'newsId' });
