/*
 * Wraps a news item in a touchable that pushes its page. The memo skips a redraw when the props
 * are the same, while changes inside a news model still show through the observers further in.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { NewsDisplayProps } from './NewsDisplayProps';
import { NewsItemDisplay } from './NewsItemDisplay';

/** A news item as a row, which opens its page. */
export const NewsItem = memo(function NewsItem({
  news,
  isCompact,
  style,
}: Omit<NewsDisplayProps, 'interactive'>) {
  // Interactive isn't passed on, so the item takes its row form and has no competing press on its
  // title or picture.
  return (
    <KivoTouchable
      onPress={() => Navigation.News.Push({ newsId: news.id, sport: news.sport })}
      hitSlop={null}
      style={[StyleConstants.ItemPadding, isCompact ? styles.compact : styles.row, style]}
    >
      <NewsItemDisplay news={news} isCompact={isCompact} />
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({ row: { minHeight: 88 }, compact: { minHeight: 40 } });
