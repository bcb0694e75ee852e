/*
 * Shows the news of a streak as one text for each content entry, inside the common layout. Without
 * content only the layout's own parts remain.
 */
import { observer } from 'mobx-react';
import { KivoText } from '@/ui/text/KivoText';
import type { NewsDisplayProps } from './NewsDisplayProps';
import { NewsLayout } from './NewsLayout';

/**
 * The text doubles as the React key, so the entries of one item need different texts.
 */
export const NewsStreakDisplay = observer(function NewsStreakDisplay(props: NewsDisplayProps<'Streak'>) {
  return (
    <NewsLayout {...props}>
      {props.news.content?.map(({ streakDisplay }) => (
        <KivoText key={streakDisplay} numberOfLines={null}>
          {streakDisplay}
        </KivoText>
      ))}
    </NewsLayout>
  );
});
