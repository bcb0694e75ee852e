/*
 * Lays out a performance page inside the comments wrapper: the capturable summary, then the
 * caller's sections, then an end that depends on the load. The summary and the sections stand
 * outside Loaded, so they can be drawn from what the caller already has. The same `load` goes to
 * the share listener, together with the entity's type and id.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { ActivityEntities } from '@/constants/SharedConstants';
import type { LoadState } from '@/core/screens/LoadState';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { EntityCommentsWrapper } from '@/shared/comments/section/EntityCommentsWrapper';
import type { EntityCommentsWrapperProps } from '@/shared/comments/section/EntityCommentsWrapperProps';
import { CapturedView } from '@/shared/sharing/CapturedView';
import type { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareRequestListener } from '@/shared/sharing/ShareRequestListener';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { sectionSpace } from './Section';

type Passed = 'params' | 'navigation' | 'period' | 'pulse' | 'onRefresh';

interface BoxScorePageProps extends Pick<EntityCommentsWrapperProps, Passed> {
  entityType: ActivityEntities;
  entityId: Id;
  /** Null until the page's own load has brought it. */
  content: PlayerBoxScoreModel | TeamBoxScoreModel | null;
  /**
   * Decides when the end of the page is drawn, as a small space if there is content and as
   * "Content not found" if there is none.
   */
  load: LoadState;
  /**
   * Handed to the view around `summary`, so the sections and the comments stay out of the picture.
   */
  taker: ScreenshotTaker;
  onShare: () => unknown;
  /** What is in the picture of a share. */
  summary: ReactNode;
  children: ReactNode;
}

/** The frame of a player's and a team's performance: a summary to share, the sections, and then the talk. */
export const BoxScorePage = observer(function BoxScorePage(props: BoxScorePageProps) {
  // The props named here are used by the frame itself. The rest goes whole to
  // EntityCommentsWrapper, so a prop added to this page reaches the wrapper unless it is taken out
  // here.
  const { load, taker, onShare, summary, children, ...comments } = props;
  // Read from `comments` rather than taken out of it, because the wrapper needs these three as
  // well.
  const { entityType, entityId, content } = comments;
  return (
    <EntityCommentsWrapper {...comments}>
      <CapturedView taker={taker} testID="sharedPerformance" style={styles.summary}>
        {summary}
      </CapturedView>
      {children}
      <Loaded load={load}>
        {() =>
          content ? (
            <View style={styles.end} />
          ) : (
            <EmptyState displayPhrase="Content not found" style={sectionSpace} />
          )
        }
      </Loaded>
      <ShareRequestListener entityType={entityType} entityId={entityId} load={load} onShare={onShare} />
    </EntityCommentsWrapper>
  );
});

const styles = StyleSheet.create({ summary: { paddingBottom: 8 }, end: { height: 16 } });
