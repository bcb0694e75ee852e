/*
 * Shows an age beside an eye with a count, each of which can be left out. The count is either the
 * one passed in or, in a replay, one that the hook makes up and raises on a timer. Both go through
 * the same abbreviation, and the resulting string serves the screen and the spoken label alike.
 */
import { randomInt } from 'es-toolkit';
import { memo, useContext, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TimeValue } from '@/core/tools/MomentTools';
import { StringTools } from '@/core/tools/StringTools';
import { readAsOne } from '@/platform/input/readingOrder';
import { Icon } from '@/ui/icons/Icon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { TextType } from './KivoText';
import { RotatingText } from './RotatingText';
import { Timestamp } from './Timestamp';

interface ImpressionCountProps {
  impressionCount?: number | null;
  timestamp?: TimeValue | null;
  /** In place of "Now". */
  soonText?: string;
  /** What is replayed seems to happen now, with a count that runs up by itself. */
  isReplay?: boolean;
  showImpressionCount?: boolean;
  type?: TextType;
  style?: StyleProp<ViewStyle>;
}

const ReplayStepMs = 2000;

/**
 * Called in every case, since hooks may not be conditional, but the timer runs only during a
 * replay. When a replay ends the count stays, and a later one goes on from there.
 */
function useReplayCount(isReplay: boolean) {
  // The upper bound is exclusive, so the start and each step lie between 100 and 199. From 150,
  // three steps lead to somewhere between 450 and 747.
  const [count, setCount] = useState(() => randomInt(100, 200));
  useEffect(() => {
    if (!isReplay) return;
    const timer = setInterval(() => setCount((last) => last + randomInt(100, 200)), ReplayStepMs);
    // Stops the timer on unmount or when the replay ends, so that no two run at once.
    return () => clearInterval(timer);
  }, [isReplay]);
  return count;
}

/** How old something is, and how often it has been seen. */
export const ImpressionCount = memo(function ImpressionCount(props: ImpressionCountProps) {
  const {
    impressionCount,
    timestamp,
    soonText,
    isReplay = false,
    showImpressionCount = true,
    type = 'timestamp',
    style,
  } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  const replayImpressionCount = useReplayCount(isReplay);
  // A missing count reads as zero; a replay ignores the count passed in.
  const count = StringTools.GetNumberAbbreviation(isReplay ? replayImpressionCount : (impressionCount ?? 0));
  return (
    <View style={[StyleConstants.Row, style]}>
      {timestamp ? (
        <Timestamp
          timestamp={timestamp}
          soonText={soonText}
          type={type}
          isReplay={isReplay}
          style={styles.time}
        />
      ) : null}
      {showImpressionCount && (
        <View {...readAsOne} role="img" aria-label={`Views, ${count}`} style={StyleConstants.Row}>
          <Icon name="eye" size={10} fill={secondaryTextColor} style={styles.eye} />
          <RotatingText text={count} type={type} color="secondary" bold={false} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ time: { marginRight: 8 }, eye: { marginRight: 2 } });
