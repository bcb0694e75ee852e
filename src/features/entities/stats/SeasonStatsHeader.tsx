/*
 * Draws the line above a card's figures: a conference selector where there is a choice, a title,
 * and whatever the card adds at the right. It holds no state, as a choice goes up through
 * onConferenceChange and comes back as other statsInfo.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SeasonStatsInfo } from '@/api/records/stats';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { SelectorButton } from '@/ui/buttons/SelectorButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface SeasonStatsHeaderProps {
  statsInfo: SeasonStatsInfo;
  conferences: readonly string[];
  onConferenceChange: (conference: string) => void;
  /** At the right. */
  children?: ReactNode;
}

export function SeasonStatsHeader(props: SeasonStatsHeaderProps) {
  const { statsInfo, conferences, onConferenceChange, children } = props;
  const options = conferences.map((id) => ({ id, label: id }));
  // Undefined if the shown stats belong to none of the conferences; the menu then opens without a
  // selected value.
  const selected = options.find(({ id }) => id === statsInfo.conference);
  // One conference is no choice: the selector goes and the title changes from the year's label to
  // the season's.
  const hasChoice = options.length > 1;
  const choose = async () => {
    const answer = await ModalStore.Modals.Menu({ selectedValue: selected?.id, options });
    // A dismissed menu or an empty answer leaves the conference as it was.
    if (answer.confirmed && answer.value) onConferenceChange(answer.value);
  };
  return (
    <View style={styles.header}>
      {hasChoice && <SelectorButton selectedOption={selected} onPress={choose} style={styles.selector} />}
      <KivoText type="bigBody" color="secondary" bold style={styles.title}>
        {hasChoice ? statsInfo.yearLabel : statsInfo.seasonLabel}
      </KivoText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { ...StyleConstants.Row, height: 40, gap: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  selector: { paddingHorizontal: 0 },
  title: { flex: 1 },
});
