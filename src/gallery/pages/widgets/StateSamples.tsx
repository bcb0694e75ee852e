/*
 * Shows what the interface displays when there is no content: spinners and result marks, a part
 * that fails, empty panels and toasts. Most samples are drawn from two tables, one of panel types
 * and one of toast records, so a new case is a new entry there. The toasts go through the shared
 * ToastStore, while the one tip is drawn in place.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Toast as ToastRecord, ToastStore } from '@/core/stores/ToastStore';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { emojiId, longText } from '@/gallery/sampleData';
import { Indicator } from '@/ui/badges/Indicator';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { Spinner } from '@/ui/feedback/Spinner';
import { Tip } from '@/ui/feedback/Tip';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/**
 * `as const` keeps each entry as its literal type; without it they would widen to string and no
 * longer name particular display types.
 */
const panels = [
  'empty',
  'emptyEncouraging',
  'emptyChallenges',
  'emptyChallengeLeaderboard',
  'emptyBrawlers',
  'emptyPassHolders',
  'emptyGroups',
] as const;

/**
 * Partial records, since each sets just the fields its case needs. The key is only the button's
 * text and React key and is no part of the toast. The long one joins the long text to itself, and
 * the lasting one sets its own `delay`.
 */
const toasts: Record<string, Partial<ToastRecord>> = {
  success: { message: 'Link copied', icon: 'checkmark' },
  error: { message: 'There was an issue. Please check your connection or try again later.', icon: 'close' },
  notice: { message: 'mara replied to you', emojiId, source: 'assets/user/default/Medium/1001_mara.webp' },
  'too long': { message: `${longText} ${longText}`, icon: 'trophy' },
  lasting: { message: 'Flick me away', delay: 600_000 },
  tip: { message: 'Hold a play to react to it.', isTip: true },
};

export const StateSamples = observer(function StateSamples() {
  // Each press of a toast button hands the store the same record object, not a fresh copy. The
  // handlers of the "clear" mark and of the tip are empty, so pressing them changes nothing on
  // this page. Panels stand in a bordered box of fixed size, which shows how texts of different
  // lengths fit the same space.
  return (
    <Samples>
      <Section title="Waiting, right, wrong" isStaged>
        <Sample label="spinner">
          <Spinner />
        </Sample>
        <Sample label="loading">
          <Indicator isLoading style={styles.slot} />
        </Sample>
        <Sample label="success">
          <Indicator type="success" style={styles.slot} />
        </Sample>
        <Sample label="error">
          <Indicator type="error" style={styles.slot} />
        </Sample>
        <Sample label="clear">
          <Indicator onPress={() => {}} style={styles.slot} />
        </Sample>
        <Sample label="a part that may fail">
          <ErrorBoundary fallback={<KivoText>This takes its place.</KivoText>}>
            <Fragile />
          </ErrorBoundary>
        </Sample>
      </Section>
      <Section title="Nothing to show">
        {panels.map((displayType) => (
          <Sample key={displayType} label={displayType}>
            <View style={[styles.panel, ThemeStore.Borders.Gray1]}>
              <EmptyState displayType={displayType} />
            </View>
          </Sample>
        ))}
        <Sample label="own texts, too long">
          <View style={[styles.panel, ThemeStore.Borders.Gray1]}>
            <EmptyState
              displayIcon="search"
              displayPhrase={longText}
              displayInstructions="Try another name."
            />
          </View>
        </Sample>
        <Sample label="loading" isStaged>
          <View style={[styles.panel, ThemeStore.Borders.Gray1]}>
            <EmptyState isLoading />
          </View>
        </Sample>
      </Section>
      <Section title="Toasts">
        {Object.entries(toasts).map(([label, toast]) => (
          <PrimaryButton key={label} size="sm" text={label} onPress={() => ToastStore.Add(toast)} />
        ))}
        <Sample label="a tip on a screen">
          <Tip toast={{ message: 'Hold a play to react to it.' }} onGotIt={() => {}} />
        </Sample>
      </Section>
    </Samples>
  );
});

/**
 * Fails on demand to make the surrounding ErrorBoundary show its fallback.
 */
function Fragile() {
  const [isBroken, setIsBroken] = useState(false);
  // Thrown while rendering, because React error boundaries do not catch errors from event
  // handlers; the press therefore only sets the flag and the next render throws. The fallback then
  // replaces this component and its state is lost, so a fresh mount starts unbroken.
  if (isBroken) throw new Error('broken on purpose');
  return <PrimaryButton size="sm" text="Break" onPress={() => setIsBroken(true)} />;
}

const styles = StyleSheet.create({
  slot: { width: 40, height: 40 },
  panel: { width: 320, height: 280, borderWidth: 1, borderRadius: 8 },
});
