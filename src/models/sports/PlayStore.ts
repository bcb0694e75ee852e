import { ContentItemStore } from '@/models/base/ContentItemStore';
import { PlayModel } from './PlayModel';

export const PlayStore = new ContentItemStore({ ItemModel: PlayModel, Key: 'playId' });
