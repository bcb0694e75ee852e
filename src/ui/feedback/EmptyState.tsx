/*
 * Shows an icon and a phrase where a list is empty, or a spinner while it loads, with `children`
 * below in both cases. `displayType` picks an entry of `displays`, and `displayIcon` and
 * `displayPhrase` each replace their half of it.
 */
import { observer } from 'mobx-react';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EmptyEncouragingPhrases, EmptyPhrases } from '@/constants/AccountTexts';
import type { IconName } from '@/constants/IconName';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { Spinner } from './Spinner';

/** Of several phrases each panel shows one. */
const displays = {
  empty: { icon: 'kivo', phrases: EmptyPhrases },
  emptyEncouraging: { icon: 'kivo', phrases: EmptyEncouragingPhrases },
  emptyChallenges: { icon: 'swords', phrases: ['Your challenges will show here.\nGood luck!'] },
  emptyChallengeLeaderboard: { icon: 'swords', phrases: ['Not enough time played in this game yet.'] },
  emptyBrawlers: { icon: 'joystick', phrases: ['Be the first brawler'] },
  emptyPassHolders: { icon: 'pass', phrases: ['Be the first holder'] },
  emptyGroups: { icon: 'group', phrases: ['Groups allow you to chat on Kivo'] },
} as const;

export interface EmptyStateProps {
  displayType?: keyof typeof displays;
  displayIcon?: IconName;
  /**
   * Falls back with `??`, so an empty string counts as a phrase and shows none of the defaults.
   */
  displayPhrase?: string;
  /**
   * Shown under the phrase, and like it not while loading.
   */
  displayInstructions?: string | null;
  isLoading?: boolean;
  /** In place of the middle. */
  isNearTop?: boolean;
  /** Below the rest, also while loading. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Stands where a list has nothing to show, or nothing yet. */
export const EmptyState = observer(function EmptyState(props: EmptyStateProps) {
  const { displayType = 'empty', displayIcon, displayPhrase, displayInstructions, isLoading } = props;
  // The default stands in for undefined only. Should another value without an entry arrive at run
  // time, `display?.` leaves the phrase out instead of throwing.
  const display = displays[displayType];
  // `Math.random` is handed over uncalled, so React runs it for the first render and keeps the
  // result: the phrase does not change each time the panel is drawn. The chance is kept rather
  // than an index, so it fits a list of any length: 0.7 picks index 3 of five phrases and index 0
  // of one.
  const [chance] = useState(Math.random);
  // Later styles win: `nearTop` takes back the panel's `flexGrow`, and the caller's `style` comes
  // last. `centered` is left off while loading, as the spinner then brings its own spacing.
  return (
    <View
      style={[styles.panel, !isLoading && styles.centered, props.isNearTop && styles.nearTop, props.style]}
    >
      {isLoading ? (
        <Spinner useDefaultSpacing />
      ) : (
        <>
          <Icon name={displayIcon ?? display?.icon} size={80} fill={ThemeStore.Colors.Gray2} />
          <KivoText type="bigBody" color="secondary" bold centered numberOfLines={null} style={styles.phrase}>
            {displayPhrase ?? display?.phrases[Math.floor(chance * display.phrases.length)]}
          </KivoText>
          {displayInstructions && (
            <KivoText color="secondary" centered numberOfLines={null} style={styles.instructions}>
              {displayInstructions}
            </KivoText>
          )}
        </>
      )}
      {props.children}
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { flexGrow: 1 },
  centered: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  nearTop: { flexGrow: 0, marginTop: 48 },
  phrase: { marginTop: 12 },
  instructions: { marginTop: 4 },
});
