/*
 * Shows how many plays the filter holds back, as a row that can be pressed.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { StringTools } from '@/core/tools/StringTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { LivePlays } from './LivePlays';

interface HiddenPlaysRowProps {
  /**
   * The feed is passed instead of the number, so that the count is read in this observer and a
   * change renders this row without the whole page.
   */
  feed: LivePlays;
  onPress: () => void;
}

/** Counts what the filter has kept out. */
export const HiddenPlaysRow = observer(function HiddenPlaysRow({ feed, onPress }: HiddenPlaysRowProps) {
  const { gray0Border } = useContext(ThemeContext);
  const count = feed.numHiddenPlays;
  // With nothing hidden the row takes no room at all.
  if (count === 0) return null;
  return (
    <KivoTouchable role="button" hitSlop={null} onPress={onPress} style={[styles.row, gray0Border]}>
      <KivoText color="primary" bold>
        {`${count} ${StringTools.Pluralize({ count, label: 'filtered play' })}`}
      </KivoText>
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  row: { height: 40, alignItems: 'center', justifyContent: 'center', borderBottomWidth: 1 },
});
