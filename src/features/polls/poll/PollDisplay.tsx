import { when } from 'mobx';
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PollOptionHeight } from '@/constants/LayoutSizes';
import { ProductStore } from '@/core/stores/ProductStore';
import { StatsStore } from '@/core/stores/StatsStore';
import { PollOptionSelector } from '@/features/polls/options/PollOptionSelector';
import { PollOptions } from '@/features/polls/options/PollOptions';
import type { PollModel } from '@/models/fans/PollModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TextButton } from '@/ui/buttons/TextButton';
import { Spinner } from '@/ui/feedback/Spinner';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { choosePollOption, type PollChoice } from './choosePollOption';
import { DailyPollStreakCashout } from './DailyPollStreakCashout';
import { PollContextLine } from './PollContextLine';
import { PollRequests } from './PollRequests';

interface PollDisplayProps {
  /** Null while it loads. */
  poll: PollModel | null;
  /** Without the line under the options. */
  isCondensed?: boolean;
  showDailyStreak?: boolean;
  style?: StyleProp<ViewStyle>;
}

const MaxButtons = 3;

/** Who looks on while a poll locks can see its results then. */
function useResultsAtLock(poll: PollModel | null) {
  useEffect(() => {
    if (!poll || poll.isLocked) return;
    return when(
      () => poll.isLocked,
      () => {
        if (!poll.canViewResults) PollRequests.Of(poll.id).Renew(poll);
      },
    );
  }, [poll]);
}

/** A poll's shared model, to be answered. */
export const PollDisplay = observer(function PollDisplay(props: PollDisplayProps) {
  const { poll, isCondensed, showDailyStreak } = props;
  useResultsAtLock(poll);
  const style = [isCondensed ? styles.condensed : styles.full, props.style];
  if (!poll)
    return (
      <View style={[style, styles.loading]}>
        <Spinner />
      </View>
    );

  const { isLocked, options, spreadDisplay } = poll;
  // Not awaited: a second pick need not wait for the first.
  const choose = (choice: PollChoice) => void choosePollOption(poll, choice);
  const viewResults = () => {
    const { id: pollId, response, winningPollOptionIds, isPush } = poll;
    const pollOptionId = response?.pollOptionId;
    ModalStore.Modals.ViewPollResults({ pollId, pollOptionId, winningPollOptionIds, isPush });
  };

  const hasSelector = poll.additionalInfo?.entityType || options.length === 0 || options.length > MaxButtons;

  return (
    <View style={style} testID="poll">
      {spreadDisplay ? (
        <View style={styles.spread}>
          <KivoText bold numberOfLines={null} style={styles.spreadText}>
            {(!StatsStore.IsDefaultSpread && poll.secondarySpreadDisplay) || spreadDisplay}
            {!isLocked && StyleConstants.BulletSpaced}
          </KivoText>
          {!isLocked && (
            <TextButton
              text="What is a spread?"
              size="xs"
              onPress={() => ProductStore.GoToHelpUrl('polls')}
            />
          )}
        </View>
      ) : null}
      <View style={isLocked && styles.locked}>
        {hasSelector ? (
          <PollOptionSelector poll={poll} onChoose={choose} />
        ) : (
          <PollOptions poll={poll} isLocked={isLocked} onChoose={choose} />
        )}
        {/* Over the options, not around them: in a browser a disabled button swallows the click. */}
        {isLocked && poll.canViewResults && (
          <KivoTouchable
            aria-label="Results"
            hitSlop={null}
            style={StyleSheet.absoluteFill}
            onPress={viewResults}
          />
        )}
      </View>
      {showDailyStreak && poll.isDailyStreak && <DailyPollStreakCashout poll={poll} />}
      {!isCondensed && <PollContextLine poll={poll} onViewResults={viewResults} />}
    </View>
  );
});

const styles = StyleSheet.create({
  full: { minHeight: PollOptionHeight + 24 },
  condensed: { minHeight: PollOptionHeight },
  loading: { alignItems: 'center', justifyContent: 'center' },
  spread: { ...StyleConstants.Row, flexWrap: 'wrap', marginBottom: 8 },
  spreadText: { flexShrink: 1 },
  locked: { opacity: 0.6 },
});
