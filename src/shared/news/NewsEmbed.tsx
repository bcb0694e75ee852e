import type { NewsDisplayProps } from './NewsDisplayProps';
import { NewsItem } from './NewsItem';

/** The card of a link to a news item. */
export function NewsEmbed({ news, style }: Pick<NewsDisplayProps, 'news' | 'style'>) {
  return <NewsItem news={news} isCompact style={style} />;
}
