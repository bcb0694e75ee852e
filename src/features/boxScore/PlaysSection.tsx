/*
 * Shows the finished plays of a performance in a carousel, with a way to the full list.
 */
import { observer } from 'mobx-react';
import { PlayFeedViewFrames } from '@/constants/SharedConstants';
import type { PlayModel } from '@/models/sports/PlayModel';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenParams } from '@/navigation/ScreenParams';
import { Play } from '@/shared/plays/Play';
import { Carousel } from '@/ui/tabs/Carousel';
import { Section } from './Section';

interface PlaysSectionProps {
  label?: string;
  plays: readonly PlayModel[];
  /** What "View all" opens. */
  filter: ScreenParams['ExplorePlays'];
}

export const PlaysSection = observer(function PlaysSection({ label, filter, ...props }: PlaysSectionProps) {
  // Filtered before the check for emptiness, so that unfinished plays alone do not leave a heading
  // over an empty carousel.
  const plays = props.plays.filter(({ isComplete }) => isComplete);
  if (plays.length === 0) return null;
  // The view frame comes after the spread and replaces one set in `filter`.
  const viewAll = () => Navigation.ExplorePlays.Push({ ...filter, viewFrame: PlayFeedViewFrames.Season });
  return (
    <Section title={label || 'Plays'} onViewAll={viewAll}>
      <Carousel items={plays} component={Play} />
    </Section>
  );
});
