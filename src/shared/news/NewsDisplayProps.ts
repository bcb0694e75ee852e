import type { StyleProp, ViewStyle } from 'react-native';
import type { NewsRecord } from '@/api/records/news';
import type { NewsTypes } from '@/constants/SharedConstants';

export interface NewsDisplayProps<Type extends NewsTypes = NewsTypes> {
  /** A record or its model. */
  news: NewsRecord<Type>;
  /** The full form of the item's own page, whose names lead on. Otherwise a row, with its comment count and age. */
  interactive?: boolean;
  isCompact?: boolean;
  style?: StyleProp<ViewStyle>;
}
