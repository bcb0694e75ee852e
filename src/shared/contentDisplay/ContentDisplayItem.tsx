/*
 * Draws one section as a title over its rows. The section first passes a filter that takes out
 * rows which would give something away, and what is left decides whether anything is drawn at all.
 * The header and its "View more" are built from the original item, while the rows come from the
 * filtered copy, whose `entityType` picks the component. As an observer, the component filters
 * again when observable state read on the way changes.
 */
import { observer } from 'mobx-react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Day } from '@/api/records/common';
import { ActivityEntities } from '@/constants/SharedConstants';
import { GameStore } from '@/models/sports/GameStore';
import { NewsItem } from '@/shared/news/NewsItem';
import { PlayerPerformance } from '@/shared/performances/PlayerPerformance';
import { TeamPerformance } from '@/shared/performances/TeamPerformance';
import { Play } from '@/shared/plays/Play';
import { MetricPlay } from '@/shared/plays/rows/MetricPlay';
import { Carousel } from '@/ui/tabs/Carousel';
import { ContentDisplayHeader } from '@/ui/text/ContentDisplayHeader';
import type { PreparedSection } from './ContentDisplayTools';
import { PlayerPowerRanking } from './PlayerPowerRanking';
import { QuickPostList } from './QuickPostList';
import { sectionStyles } from './sectionStyles';
import { viewMoreOf } from './viewMoreOf';

interface ContentDisplayItemProps {
  item: PreparedSection;
  /** The page's. */
  day?: Day;
  isSpaced?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * In slow mode without the plays that it has not come to, as their place in a ranking would tell of them, and without
 * the performances in a game that is seen late.
 */
function withoutSpoilers(section: PreparedSection): PreparedSection {
  const { entityType, content } = section;
  // Each case writes `entityType` again beside its `content`, so that the type checker still sees
  // the two as a pair. The box score cases have the same body but stay apart for that reason, as
  // their models differ.
  switch (entityType) {
    case ActivityEntities.Play:
    case ActivityEntities.MetricPlay:
      // The filter makes a new list and leaves the section's own alone, so a play that completes
      // later comes back in its old place. Of three plays with the second incomplete, the first
      // and third are drawn.
      return { ...section, entityType, content: content.filter(({ isComplete }) => isComplete) };
    case ActivityEntities.PlayerBoxScore:
      return { ...section, entityType, content: content.filter((line) => !GameStore.GetIsDelayed(line)) };
    case ActivityEntities.TeamBoxScore:
      return { ...section, entityType, content: content.filter((line) => !GameStore.GetIsDelayed(line)) };
    // News, rankings and posts go through as the same object, unfiltered.
    default:
      return section;
  }
}

/** One section. Without rows, as one of an unknown kind is, it has no title either. */
export const ContentDisplayItem = observer(function ContentDisplayItem({
  item,
  day,
  isSpaced,
  style,
}: ContentDisplayItemProps) {
  const section = withoutSpoilers(item);
  // This has to look at the filtered list: two lines that are both delayed leave none, and the
  // title goes with them. The key of the rows below also reads the first item, which must exist by
  // then.
  if (section.content.length === 0) return null;
  return (
    <View style={[isSpaced && sectionStyles.spaced, style]}>
      <ContentDisplayHeader
        header={item.header}
        secondaryHeader={item.secondaryHeader || item.disclaimer}
        onViewMore={viewMoreOf(item, day)}
        style={sectionStyles.header}
      />
      {/* A carousel keeps its page through a refresh, unless another item now leads. */}
      <Rows key={section.content[0].id} section={section} />
    </View>
  );
});

function Rows({ section }: { section: PreparedSection }) {
  const { entityType, content, chunkSize } = section;
  // Shared by the four kinds that page through a carousel. The others draw their whole list at
  // once, so `chunkSize` has no effect on them.
  const paging = { entityType, chunkSize };
  switch (entityType) {
    case ActivityEntities.Play:
      return <Carousel {...paging} items={content} component={Play} />;
    case ActivityEntities.PlayerBoxScore:
      return <Carousel {...paging} items={content} component={PlayerPerformance} />;
    case ActivityEntities.TeamBoxScore:
      return <Carousel {...paging} items={content} component={TeamPerformance} />;
    case ActivityEntities.News:
      return <Carousel {...paging} items={content} component={NewsItem} />;
    case ActivityEntities.MetricPlay:
      return content.map((play) => <MetricPlay key={`metric-${play.id}`} play={play} />);
    case ActivityEntities.Ranking:
      return <PlayerPowerRanking players={content} />;
    case ActivityEntities.Post:
      return <QuickPostList posts={content} />;
    // A kind without a case has an empty list by its type, so the check in `ContentDisplayItem`
    // ends the render before this is reached.
    default:
      return null;
  }
}
