/*
 * Shows a performance's view count and, below it, its tags. The start text made from `dateTime`
 * goes to ImpressionCount beside the count, for that component to choose between them.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { useStartText } from '@/shared/performances/useStartText';
import { TagList } from '@/shared/tags/TagList';
import { LateBlock } from '@/ui/feedback/LateBlock';
import { ImpressionCount } from '@/ui/text/ImpressionCount';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface ViewsAndTagsProps {
  boxScore: PlayerBoxScoreModel | TeamBoxScoreModel;
  /**
   * Holds back the view count alone; the tags appear as soon as the box score has some.
   */
  hasLoaded: boolean;
  maxDisplayTags?: number;
}

export const ViewsAndTags = observer(function ViewsAndTags(props: ViewsAndTagsProps) {
  // Read while rendering, so that the observer follows those fields that are observable.
  const { dateTime, impressionCount, performanceTagInfos } = props.boxScore;
  const startText = useStartText(dateTime);
  return (
    <>
      <ImpressionCount
        timestamp={dateTime}
        soonText={startText}
        impressionCount={impressionCount}
        showImpressionCount={props.hasLoaded}
        style={styles.views}
      />
      <LateBlock>
        {performanceTagInfos?.length ? (
          <TagList tags={performanceTagInfos} maxDisplayTags={props.maxDisplayTags} />
        ) : null}
      </LateBlock>
    </>
  );
});

const styles = StyleSheet.create({
  views: { paddingHorizontal: StyleConstants.ScreenPadding, paddingBottom: 8 },
});
