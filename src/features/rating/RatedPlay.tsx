/*
 * Shows one play as a row: a button that opens it, its context and description in the middle, and
 * its value at the end. The context and the description are each left out when the play lacks
 * them, whereas the value falls back to 0, so the last column is filled in every row.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { PlayRecord } from '@/api/records/content';
import type { SportTypes } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import { PlayContextDisplay } from '@/shared/plays/PlayContextDisplay';
import { KivoValue } from '@/shared/stats/KivoValue';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** A play with its share of a rating. */
export const RatedPlay = observer(function RatedPlay({
  play,
  sport,
}: {
  play: PlayRecord;
  /**
   * Goes into the link to the play. It comes from the list and not from the play record.
   */
  sport: SportTypes;
}) {
  // The label serves twice, as the visible text and as part of the button's accessible name.
  // Without it the aria-label is undefined and the button is left with its text, "Play".
  const { id, display, label, value } = play;
  return (
    <View style={[styles.row, ThemeStore.LightBottomBorderStyle]}>
      <TextButton
        text="Play"
        aria-label={label ? `Play: ${label}` : undefined}
        onPress={() => void Navigation.Play.Push({ playId: id, sport })}
      />
      <View style={styles.middle}>
        {display && (
          <PlayContextDisplay play={play} type="timestamp" hideScoreDisplay hideKivoValue hideTimestamp />
        )}
        {label ? (
          <KivoText numberOfLines={null} color={display?.isEmphasized ? 'primary' : 'default'}>
            {label}
          </KivoText>
        ) : null}
      </View>
      <KivoValue value={value ?? 0} precision={100} style={styles.value} />
    </View>
  );
});

const { Row, ScreenPadding } = StyleConstants;

/**
 * The middle takes up the free width and the value reserves at least 60, which keeps short figures
 * from shifting the column from row to row.
 */
const styles = StyleSheet.create({
  row: { ...Row, gap: ScreenPadding, paddingHorizontal: ScreenPadding, paddingVertical: 8 },
  middle: { flex: 1, gap: 2 },
  value: { minWidth: 60, justifyContent: 'flex-end' },
});
