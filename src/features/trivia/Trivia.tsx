/*
 * Shows a live game from the state that the socket events feed into it. One game object lives as
 * long as the component and takes the events of whichever connection is current. Until a first
 * state is there the connecting view shows, and its retry replaces the connection but not the
 * game. Once there is a state, it decides between the running view and the results.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TriviaStateRecord } from '@/api/records/trivia';
import { TriviaStates } from '@/constants/SharedConstants';
import type { NodeProps } from '@/shared/richText/richContentSlots';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { TriviaConnecting } from './TriviaConnecting';
import { TriviaContent } from './TriviaContent';
import { TriviaGame } from './TriviaGame';
import { TriviaHeader } from './TriviaHeader';
import { TriviaManager } from './TriviaManager';
import { TriviaOverlay } from './TriviaOverlay';
import { TriviaResults } from './TriviaResults';
import { TriviaStats } from './TriviaStats';

/** A live trivia in a document: who answers wrongly, or not at all, is out. */
export const Trivia = observer(function Trivia({ node }: NodeProps<'Trivia'>) {
  const [game] = useState(() => new TriviaGame());
  const [attempt, setAttempt] = useState(0);
  // Runs on unmount only, so a retry does not stop the game.
  useEffect(() => () => game.Stop(), [game]);

  return (
    <View testID="trivia" style={[styles.box, ThemeStore.Borders.Primary]}>
      {game.triviaState ? (
        renderGame(game, game.triviaState)
      ) : (
        <TriviaConnecting onRetry={() => setAttempt(attempt + 1)} />
      )}
      <TriviaManager
        key={attempt}
        triviaId={node.triviaId}
        onInitialData={game._handleInitialData}
        onStateUpdated={game._handleStateUpdated}
        onViewerCountUpdated={game._handleViewerCountUpdated}
        onUserStatusUpdated={game._handleUserStatusUpdated}
        onRankDisplayUpdated={game._handleRankDisplayUpdated}
      />
    </View>
  );
});

/**
 * Called as a function and not rendered as a component, so what it reads from the game is tracked
 * by the observer above. As a component it would need to be an observer itself to follow the
 * countdown. A finished game shows its results without header, content or overlay; before that,
 * the overlay shows if either the state or the game asks for it.
 */
function renderGame(game: TriviaGame, triviaState: TriviaStateRecord) {
  const { trivia, secondsRemaining, isEliminated, showSecondaryOverlay } = game;
  const told = { trivia, triviaState };
  return (
    <>
      <TriviaStats
        {...told}
        viewerCount={game.viewerCount}
        isEliminated={isEliminated}
        secondsRemaining={secondsRemaining}
        style={styles.stats}
      />
      {triviaState.state === TriviaStates.Finished ? (
        <TriviaResults {...told} isEliminated={isEliminated} rankDisplayInfo={game.rankDisplayInfo} />
      ) : (
        <>
          {/* Keyed, so that the digits do not roll over from the state before. */}
          <TriviaHeader key={triviaState.state} {...told} secondsRemaining={secondsRemaining} />
          <TriviaContent {...told} answer={game.answer} />
          {(triviaState.showWaitingOverlay || showSecondaryOverlay) && (
            <TriviaOverlay userStatus={game.userStatus} showSecondaryOverlay={showSecondaryOverlay} />
          )}
        </>
      )}
    </>
  );
}

const { ScreenPadding } = StyleConstants;

/**
 * The stats lie over the top edge outside the flow, and the larger top padding keeps the rest
 * clear of them.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 350,
    marginTop: 8,
    padding: ScreenPadding,
    paddingTop: 36,
    gap: 12,
    alignItems: 'center',
    justifyContent: 'space-around',
    borderWidth: 1,
    borderRadius: 19,
  },
  stats: { position: 'absolute', top: 12, left: ScreenPadding, right: ScreenPadding },
});
