/*
 * Stacks the top part of a trivia: heading, details, clock, start time and, before the start, a
 * pulsing emoji. Each part depends on the flags and texts of the current state, so a new state can
 * change the whole header without any state kept here.
 */
import { StyleSheet, View } from 'react-native';
import type { TriviaRecord, TriviaStateRecord } from '@/api/records/trivia';
import { TriviaStates } from '@/constants/SharedConstants';
import { MomentTools } from '@/core/tools/MomentTools';
import { StringTools } from '@/core/tools/StringTools';
import { CountdownDisplay } from '@/ui/text/CountdownDisplay';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { PulsingImage } from './PulsingImage';
import { TriviaDetails } from './TriviaDetails';

interface TriviaHeaderProps {
  trivia: TriviaRecord | null;
  triviaState: TriviaStateRecord;
  secondsRemaining: number | null;
}

/**
 * Up to 59 the plain number shows. From 60 on it is split: 125 gives 2 minutes, and the remaining
 * 5 goes through PadNumber.
 */
const clockOf = (seconds: number) =>
  seconds < 60 ? seconds : `${Math.floor(seconds / 60)}:${StringTools.PadNumber(seconds % 60)}`;

export function TriviaHeader({ trivia, triviaState, secondsRemaining }: TriviaHeaderProps) {
  const { state, showTitle, displayText, detailsText, hideCountdown, showStartTime } = triviaState;
  // The title wins if the state asks for it and it is not empty; otherwise the state's own text is
  // used.
  const heading = (showTitle && trivia?.title) || displayText;
  // Null seconds mean that no state with a duration has come yet, so the clock runs towards the
  // trivia's start instead. A 0 is a real value and still shows. hideCountdown affects just the
  // running seconds, not the countdown to the start.
  return (
    <View style={styles.header}>
      {heading ? (
        <KivoText type="header" bold centered numberOfLines={null}>
          {heading}
        </KivoText>
      ) : null}
      {detailsText ? (
        <TriviaDetails text={detailsText} countsPeople={triviaState.showTotalRemainingIcon} />
      ) : null}
      {secondsRemaining === null
        ? trivia && <CountdownDisplay dateTime={trivia.startTime} preText="" textType="heading2" />
        : !hideCountdown && <RotatingText type="heading1" bold text={clockOf(secondsRemaining)} />}
      {showStartTime && trivia && (
        <KivoText type="heading4" color="secondary" bold>
          {MomentTools.GetScheduledGameTime(trivia.startTime)}
        </KivoText>
      )}
      {state === TriviaStates.NotStarted && (
        <PulsingImage emojiId={trivia?.triviaEmoji} size={48} style={styles.emoji} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignSelf: 'stretch', alignItems: 'center', gap: 8 },
  emoji: { marginVertical: 16 },
});
