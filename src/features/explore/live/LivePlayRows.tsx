/*
 * Draws the plays of a feed in the order it holds them, or a placeholder when there are none. The
 * list follows which plays there are and which should flash, while a Row follows its own play.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import type { PlayModel } from '@/models/sports/PlayModel';
import { Play } from '@/shared/plays/Play';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { LiveFeedInfoItem } from './LiveFeedInfoItem';
import type { LivePlays } from './LivePlays';

export const LivePlayRows = observer(function LivePlayRows({ feed }: { feed: LivePlays }) {
  // Also true when the filter has kept out all that came, since hidden plays are not in this list.
  if (feed.plays.length === 0)
    return <EmptyState displayPhrase="Live plays will show here" style={styles.empty} />;
  // The flash goes down as a boolean, so when one play's flash ends the other rows keep equal
  // props and are not rendered again.
  return feed.plays.map((play) => (
    <Row
      key={play.id}
      play={play}
      shouldFlash={Boolean(feed.playsToFlash[play.id])}
      onFlashComplete={feed.EndFlash}
    />
  ));
});

interface RowProps {
  play: PlayModel;
  shouldFlash: boolean;
  onFlashComplete: LivePlays['EndFlash'];
}

/**
 * The rest props carry the flash flag and its callback to Play unchanged. Breaks in the game take
 * neither.
 */
const Row = observer(function Row({ play, ...flash }: RowProps) {
  const { gray0Border } = useContext(ThemeContext);
  if (play.type === 'Period' || play.type === 'Timeout') return <LiveFeedInfoItem play={play} />;
  return (
    <Play
      play={play}
      {...flash}
      canNavigateToGame
      hideTopComment
      hideSecondaryInfo
      isInteractionDynamic
      style={[styles.play, gray0Border]}
    />
  );
});

const styles = StyleSheet.create({
  empty: { marginTop: StyleConstants.ScreenPadding },
  play: { borderBottomWidth: 1 },
});
