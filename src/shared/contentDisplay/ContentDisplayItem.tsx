import { observer } from 'mobx-react';
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Day } from '@/api/records/common';
import { ActivityEntities } from '@/constants/SharedConstants';
import type { PlayModel } from '@/models/sports/PlayModel';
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

/** One section. Without rows, as one of an unknown kind is, it has no title either. */
export const ContentDisplayItem = memo(function ContentDisplayItem({
  item,
  day,
  isSpaced,
  style,
}: ContentDisplayItemProps) {
  if (item.content.length === 0) return null;
  return (
    <View style={[isSpaced && sectionStyles.spaced, style]}>
      <ContentDisplayHeader
        header={item.header}
        secondaryHeader={item.secondaryHeader || item.disclaimer}
        onViewMore={viewMoreOf(item, day)}
        style={sectionStyles.header}
      />
      {/* A carousel keeps its page through a refresh, unless another item now leads. */}
      <Rows key={item.content[0].id} section={item} />
    </View>
  );
});

/** Slow mode has not come to the others, and their places in a ranking would tell of them. */
const isComplete = (play: PlayModel) => play.isComplete;

const Rows = observer(function Rows({ section }: { section: PreparedSection }) {
  const { entityType, content, chunkSize } = section;
  const paging = { entityType, chunkSize };
  switch (entityType) {
    case ActivityEntities.Play:
      return <Carousel {...paging} items={content.filter(isComplete)} component={Play} />;
    case ActivityEntities.PlayerBoxScore:
      return <Carousel {...paging} items={content} component={PlayerPerformance} />;
    case ActivityEntities.TeamBoxScore:
      return <Carousel {...paging} items={content} component={TeamPerformance} />;
    case ActivityEntities.News:
      return <Carousel {...paging} items={content} component={NewsItem} />;
    case ActivityEntities.MetricPlay:
      return content.filter(isComplete).map((play) => <MetricPlay key={`metric-${play.id}`} play={play} />);
    case ActivityEntities.Ranking:
      return <PlayerPowerRanking players={content} />;
    case ActivityEntities.Post:
      return <QuickPostList posts={content} />;
    default:
      return null;
  }
});
