/*
 * Sets up one shared ContentItemStore with PostModel and the key name `postId`.
 */
import { ContentItemStore } from '@/models/base/ContentItemStore';
import { PostModel } from './PostModel';

export const PostStore = new ContentItemStore({ ItemModel: PostModel, Key: 'postId' });
