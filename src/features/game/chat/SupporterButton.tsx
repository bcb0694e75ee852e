/*
 * Draws a pill with a team's crest and its supporter count, filled more strongly when it is the
 * selected side. It keeps no state: the parent decides selection, count and whether it can be
 * pressed.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import type { TeamRecord } from '@/api/records/stats';
import { StringTools } from '@/core/tools/StringTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface SupporterButtonProps {
  team?: TeamRecord | null;
  /** Null while it is not known. */
  count: number | null;
  isSelected: boolean;
  /**
   * This and onPress are not picked out by name below; they reach the touchable through the rest
   * object.
   */
  isDisabled: boolean;
  onPress: () => unknown;
}

/** A team's crest, with the number of those who back it. */
export function SupporterButton({ team, count, isSelected, ...press }: SupporterButtonProps) {
  // The text colour has to switch together with the background, or the count would be hard to read
  // on the selected fill.
  const { primaryBackground, primary33Background } = useContext(ThemeContext);
  return (
    <KivoTouchable
      {...press}
      hitSlop={null}
      aria-label={team?.name}
      aria-selected={isSelected}
      style={[styles.pill, isSelected ? primaryBackground : primary33Background]}
    >
      <TeamImage team={team} size={24} />
      <KivoText bold color={isSelected ? 'onPrimary' : 'primary'}>
        {count === null ? '-' : StringTools.GetNumberAbbreviation(count)}
      </KivoText>
    </KivoTouchable>
  );
}

/**
 * Half the height as radius gives round ends, so change 36 and 18 together. With flex 1, pills in
 * one row share its width.
 */
const styles = StyleSheet.create({
  pill: {
    ...StyleConstants.Row,
    flex: 1,
    justifyContent: 'center',
    gap: 8,
    minWidth: 120,
    height: 36,
    borderRadius: 18,
  },
});
