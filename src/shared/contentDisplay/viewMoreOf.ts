import type { Day } from '@/api/records/common';
import { ActivityEntities, PlayFeedViewFrames, PlayFeedViews } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import type { PreparedSection } from './ContentDisplayTools';

/** What "View more" of a section does; nothing where no screen has more of it. */
export function viewMoreOf(section: PreparedSection, pageDay?: Day) {
  const { sport, position, experience, header, disclaimer, type, viewFrame } = section;
  if (!sport || section.viewMoreDisabled) return undefined;
  const day = section.day || pageDay;
  const frame = day
    ? { viewFrame: PlayFeedViewFrames.Custom, viewFrameInfo: { beforeDate: day, afterDate: day } }
    : { viewFrame: viewFrame || PlayFeedViewFrames.Week };
  const top = { sport, view: PlayFeedViews.Top, ...frame };

  switch (section.entityType) {
    case ActivityEntities.PlayerBoxScore:
    case ActivityEntities.Ranking:
      return () =>
        Navigation.ExplorePerformances.Push({
          ...top,
          position,
          experience,
          // The list has a choice of positions, but only its title can say whose experience it goes by.
          headerLabel: experience && header,
        });
    case ActivityEntities.Play:
      return () => Navigation.ExplorePlays.Push(top);
    case ActivityEntities.MetricPlay:
      return () => Navigation.ExploreMetricPlays.Push({ ...top, headerLabel: header, disclaimer });
    case ActivityEntities.News:
      return () => Navigation.ExploreNews.Push({ sport, type, viewFrame });
    default:
      return undefined;
  }
}
