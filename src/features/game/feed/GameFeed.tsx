/*
 * Turns a game's live content, or a replay of it, into feed rows and draws a spinner, an empty
 * state or the feed. The rows come from a computed value that follows the content by itself, so a
 * pushed play redraws this component without passing through its parents. In slow mode plays and
 * rows past the game's cut-off are held back before anything is drawn.
 */
import { computed } from 'mobx';
import { observer } from 'mobx-react';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import type { Id } from '@/api/records/common';
import { GameFeedViews } from '@/constants/SharedConstants';
import { isSameValue } from '@/core/tools/isSameValue';
import { clearOfBar } from '@/features/game/bar/clearOfBar';
import type { GamePageProps } from '@/features/game/GamePageProps';
import type { Replay } from '@/features/game/replay/Replay';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Spinner } from '@/ui/feedback/Spinner';
import { Feed } from '@/ui/lists/feed/Feed';
import { TabScrollComponent } from '@/ui/tabs/TabScrollComponent';
import type { FeedContent } from './FeedContent';
import { type FeedRules, gameFeedRows } from './gameFeedRows';
import { playsBefore, rowsBefore } from './slowmode';

export interface GameFeedProps extends FeedRules {
  /** Followed here and not handed down as lists, so that a new play draws nothing on its way to the feed. */
  content: FeedContent;
  /**
   * As long as there is a replay its plays replace the live ones, even once it is over.
   */
  replay: Replay | null;
  onDeleteFeedPost: (postId: Id) => void;
}

/** The first tab of a game: its plays, with the posts between them. */
export const GameFeed = observer(function GameFeed(props: GamePageProps & GameFeedProps) {
  const { game, content, replay, numLatestPlays, alwysShowValue, upsellPacks, ...page } = props;
  const feedView = content.view.view;
  // Compared with false on purpose: without a replay the left side is undefined, which must not
  // count as replaying.
  const isReplaying = replay?.isOver === false;

  // Slow mode asks every second, and mostly gets the same.
  const items = useMemo(() => {
    // Runs inside the computed value below, so the observables read here, such as the plays, the
    // posts and the slow mode time, are what cause new rows.
    const shownRows = () => {
      if (!game) return null;
      const plays = replay?.plays ?? content.plays;
      const cutOff = game.isSlowmode ? game.slowmodeTimestamp : null;
      // Say the two latest plays show and the list is 5, 4, 3, 2 with 5 and 4 held back. Cutting
      // first leaves 3 and 2 to show; cutting only the finished rows would leave no plays.
      const rows = gameFeedRows({
        game,
        feedView,
        // Plays that are held back must not push those on the screen out of the latest few.
        plays: cutOff ? playsBefore(plays, cutOff) : plays,
        posts: content.posts,
        ...{ isReplaying, numLatestPlays, alwysShowValue, upsellPacks },
      });
      // The posts went in uncut, so the rows need the cut-off as well.
      return cutOff ? rowsBefore(rows, cutOff) : rows;
    };
    // If the new rows equal the old, the old array is kept and observers are not told. The memo
    // keeps the computed value from one render to the next, as a fresh one would have no former
    // rows to compare with; a changed dependency builds a new one.
    return computed(shownRows, { equals: isSameValue });
  }, [game, feedView, content, replay, isReplaying, numLatestPlays, alwysShowValue, upsellPacks]).get();

  // Loading goes first, so the rows of the former view are not shown under a newly chosen one.
  const isLoading = !game || content.isLoading;
  if (isLoading || !items?.length) {
    // Looks at the plays and not at the rows, which are empty here: a play that is still ahead
    // means that the feed is waiting for the delay, not that the game has no plays.
    const isBehind = content.plays.some(({ isAhead }) => isAhead);
    return (
      <TabScrollComponent {...page} contentContainerStyle={clearOfBar}>
        {isLoading ? (
          <Spinner useDefaultSpacing />
        ) : (
          <EmptyState
            {...(isBehind && {
              displayIcon: 'turtle',
              displayPhrase: 'Slowmode',
              displayInstructions: 'Plays show here once your delay has passed',
            })}
            style={styles.empty}
          />
        )}
      </TabScrollComponent>
    );
  }
  return (
    <Feed
      {...page}
      items={items}
      replayPlayIds={isReplaying ? replay.playIds : null}
      playsToFlash={content.playsToFlash}
      onPlayFlashComplete={content.EndFlash}
      useCollapsedPlays={feedView === GameFeedViews.All}
      isInteractionDynamic
      showFeedBuffer
      feedBufferDisplay="New plays"
      onEndReached={null}
      contentContainerStyle={clearOfBar}
    />
  );
});

const styles = StyleSheet.create({
  empty: { marginTop: 16 },
});
