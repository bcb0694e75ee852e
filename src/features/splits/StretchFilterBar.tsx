/*
 * Draws the controls that edit a StretchFilters instance: location pills beside an opponent
 * picker, and a second row of pills for the number of games. It holds no choice of its own. Each
 * press goes to a setter of the shared filters, and as both components are observers, the new
 * values come back through a render. Asking for new games is left to whoever watches the filters.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SportTypes } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Icon } from '@/ui/icons/Icon';
import { TeamImage } from '@/ui/images/TeamImage';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import type { StretchFilters } from './StretchFilters';

interface StretchFilterBarProps {
  filters: StretchFilters;
  /**
   * Needed just to narrow the team search; the filters themselves don't know the sport.
   */
  sport: SportTypes;
}

const OpponentControl = observer(function OpponentControl({ filters, sport }: StretchFilterBarProps) {
  const { primaryColor, secondaryTextColor } = useContext(ThemeContext);
  const { opponentTeam } = filters;
  // Waits for the search modal to close. A search that was not confirmed leaves the present
  // opponent in place, so clearing it is the work of the close icon.
  const choose = async () => {
    const result = await ModalStore.Modals.TeamSearch({ sport });
    // A copy, as choosing the same opponent again asks again.
    if (result.confirmed) filters.setOpponent({ ...result.team });
  };
  if (!opponentTeam) {
    return (
      <KivoTouchable hitSlop={null} onPress={choose} style={styles.opponent}>
        <KivoText type="bigBody" bold color="primary">
          All opponents
        </KivoText>
        <Icon name="caretDown" size={14} fill={primaryColor} style={styles.caret} />
      </KivoTouchable>
    );
  }
  // The whole row opens the search again, while the close icon inside it has a press handler of
  // its own that sets the opponent to null.
  return (
    <KivoTouchable hitSlop={null} onPress={choose} style={styles.opponent}>
      <KivoText bold color="primary">
        vs
      </KivoText>
      <TeamImage team={opponentTeam} size={20} style={styles.logo} />
      <KivoText bold color="primary" style={styles.name}>
        {opponentTeam.name}
      </KivoText>
      <TouchableIcon
        name="close"
        aria-label="Remove the opponent"
        size={16}
        fill={secondaryTextColor}
        onPress={() => filters.setOpponent(null)}
        style={styles.remove}
      />
    </KivoTouchable>
  );
});

/** Where the games were played and against whom, and under that how many. */
export const StretchFilterBar = observer(function StretchFilterBar({
  filters,
  sport,
}: StretchFilterBarProps) {
  const border = ThemeStore.LightBottomBorderStyle;
  return (
    <>
      <View style={[StyleConstants.Row, border]}>
        <PillToggle
          options={filters.options}
          value={filters.location}
          onChange={filters.setLocation}
          style={styles.locations}
        />
        <OpponentControl filters={filters} sport={sport} />
      </View>
      {filters.numGamesOptions.length > 0 && (
        <PillToggle
          options={filters.numGamesOptions}
          value={filters.numGames}
          onChange={filters.setNumGames}
          style={border}
        />
      )}
    </>
  );
});

/**
 * The pills take the width that the opponent leaves, and the opponent may take at most 55% of the
 * row. Within it the name is what shrinks, so a long one does not push the close icon out.
 */
const styles = StyleSheet.create({
  locations: { flexGrow: 1, flexBasis: 0 },
  opponent: {
    ...StyleConstants.Row,
    maxWidth: '55%',
    height: 40,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  caret: { marginLeft: 4 },
  logo: { marginHorizontal: 6 },
  name: { flexShrink: 1 },
  remove: { marginLeft: 8 },
});
