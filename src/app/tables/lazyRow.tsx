import { View } from 'react-native';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { feedRowHeight } from '@/ui/lists/feed/feedRowSpecs';
import { lazily } from './lazily';

const Room = (item: FeedItem) => <View style={{ height: feedRowHeight(item) }} />;

/** A feed row that loads with its feature, and keeps its room meanwhile. */
export const lazyRow = <Module, Name extends keyof Module>(load: () => Promise<Module>, name: Name) =>
  lazily(load, name, Room);
