/*
 * Shows texts that change while on screen, and timestamps of different ages. One counter, raised
 * by an interval, drives the rolling samples, each of which derives its text from it. The clock
 * takes its time from TimeStore instead, so the button that stops the counter does not stop the
 * clock.
 */
import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TimeStore } from '@/core/stores/TimeStore';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { Timestamp } from '@/ui/text/Timestamp';

const downs = ['1st & 10', '2nd & 7', '3rd & 7', '4th & 12'];
const plays = ['Jump ball', 'Chen-Reyes drives and scores with the left hand', 'Timeout Port Alder'];

/**
 * Holds no state itself: the counter lives in RollingTexts, so its ticks do not render the
 * timestamps again.
 */
export function LiveSamples() {
  return (
    <Samples>
      <RollingTexts />
      <Times />
    </Samples>
  );
}

/**
 * Everything but the clock follows from `turn`. At turn 3 the scores are 100 and 98 + 1 * 3 = 101,
 * the down is '4th & 12', the price is $1206.75, the throttled number is 14739 and the play is the
 * first one again.
 */
function RollingTexts() {
  const [turn, setTurn] = useState(0);
  const [isRunning, setIsRunning] = useState(true);
  // Runs again only when `isRunning` flips. The cleanup clears the old interval on a stop and on
  // unmount, so two never run together.
  useEffect(() => {
    if (!isRunning) return;
    // The updater form is needed because this callback outlives many renders; reading `turn` from
    // the closure would give the same old number on every tick.
    const timer = setInterval(() => setTurn((turn) => turn + 1), 1500);
    return () => clearInterval(timer);
  }, [isRunning]);

  return (
    <Section title="Rolling texts">
      <Sample label="scores">
        <View style={styles.score}>
          <RotatingText type="heading1Light" bold text={97 + turn} />
          <KivoText type="heading1Light">-</KivoText>
          <RotatingText type="heading1Light" bold text={98 + Math.floor(turn / 2) * 3} />
        </View>
      </Sample>
      <Sample label="clock">
        <Clock />
      </Sample>
      <Sample label="words">
        <RotatingText bold color="secondary" text={downs[turn % downs.length]} />
      </Sample>
      <Sample label="price">
        <RotatingText type="header" color="green" bold text={`$${(1204.5 + turn * 0.75).toFixed(2)}`} />
      </Sample>
      <Sample label="throttled">
        <RotatingText type="flair" bold isThrottled text={14_700 + turn * 13} />
      </Sample>
      <Sample label="long, centred, all lines" isWide>
        <RotatingText type="heading4" bold centered numberOfLines={null} text={plays[turn % plays.length]} />
      </Sample>
      <PrimaryButton size="sm" text={isRunning ? 'Stop' : 'Go on'} onPress={() => setIsRunning(!isRunning)} />
    </Section>
  );
}

/** Runs down, ten minutes at a time. */
const Clock = observer(() => {
  // The remainder runs from 0 to 599, so `left` runs from 599 down to 0 and then starts over at
  // 9:59. With a remainder of 475, `left` is 124 and shows as 2:04; the padding keeps the seconds
  // at two digits.
  const left = 599 - (TimeStore.NowSeconds.unix() % 600);
  return (
    <View style={styles.score}>
      <RotatingText type="heading3" text={Math.floor(left / 60)} />
      <KivoText type="heading3">:</KivoText>
      <RotatingText type="heading3" text={String(left % 60).padStart(2, '0')} />
    </View>
  );
});

/**
 * Ages in minutes, with 1440 to a day. The last, 800,000, is about 555 days, or a year and a half.
 */
const ages = {
  'half a minute': 0.5,
  minutes: 12,
  hours: 180,
  days: 3 * 1440,
  weeks: 20 * 1440,
  years: 800_000,
};

function Times() {
  return (
    <Section title="Times">
      {Object.entries(ages).map(([label, minutes]) => {
        // Counted back from the moment of rendering, so the samples keep their ages whenever the
        // page is opened.
        const timestamp = dayjs().subtract(minutes, 'minute').toISOString();
        return (
          <Sample key={label} label={label}>
            <Timestamp timestamp={timestamp} />
            <Timestamp timestamp={timestamp} shorthand type="timestamp" />
          </Sample>
        );
      })}
    </Section>
  );
}

const styles = StyleSheet.create({ score: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
