/*
 * Draws one entry of a bracket in a form that depends on its number of games. One game is shown as
 * a boxed row; otherwise the two teams stand below a line with dates and score, and a press shows
 * or hides the games beneath them.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StandingsBracketEntry } from '@/api/records/standings';
import type { SportTypes } from '@/constants/SharedConstants';
import { AnimationTools } from '@/ui/AnimationTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { LineWidth } from './StandingsBracketConnector';
import { StandingsBracketGameRow } from './StandingsBracketGameRow';
import { StandingsBracketTeamRow } from './StandingsBracketTeamRow';

interface StandingsBracketMatchupProps {
  entry: StandingsBracketEntry;
  sport: SportTypes;
  /** The line that comes in from the round before. */
  hasStub: boolean;
}

/** A single game, or a series that opens into its games. */
export const StandingsBracketMatchup = observer(function StandingsBracketMatchup({
  entry,
  sport,
  hasStub,
}: StandingsBracketMatchupProps) {
  // Stands above the early return, because React needs the same hooks at every render.
  const [isExpanded, setIsExpanded] = useState(false);
  const { Borders, Backgrounds } = ThemeStore;
  // Missing gameDetails count as no games, which leads to the form with two team rows.
  const games = (entry.gameDetails ?? []).map(({ game }) => (
    <StandingsBracketGameRow key={game.id} game={game} sport={sport} />
  ));
  // Placed against the View that holds it: the game's box, or the team rows alone. So it points at
  // the middle of the teams and stays there when the series opens.
  const stub = hasStub && <View style={[styles.stub, Backgrounds.TextSecondary]} />;
  if (games.length === 1) {
    return (
      <View>
        {stub}
        <View style={[styles.games, Borders.Primary]}>{games}</View>
      </View>
    );
  }

  const toggle = () => {
    AnimationTools.LayoutDefault();
    setIsExpanded(!isExpanded);
  };
  // With 0 games there is no handler, as there is nothing to open.
  return (
    <View>
      <KivoTouchable hitSlop={null} onPress={games.length > 0 ? toggle : undefined}>
        <View style={styles.head}>
          <KivoText type="timestamp" color="secondary" bold>
            {entry.gameDatesDisplay}
          </KivoText>
          <KivoText type="timestamp" color="secondary" bold>
            {entry.scoreTitle}
          </KivoText>
        </View>
        <View>
          {stub}
          <StandingsBracketTeamRow entry={entry} side="away" />
          <StandingsBracketTeamRow entry={entry} side="home" />
        </View>
      </KivoTouchable>
      {isExpanded && <View style={[styles.games, Borders.Gray1]}>{games}</View>}
    </View>
  );
});

/**
 * A left of -8 and a width of 8 end the stub exactly at the matchup's edge.
 */
const styles = StyleSheet.create({
  games: { paddingHorizontal: 16, borderWidth: 1, borderRadius: 8 },
  head: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 4, paddingRight: 16 },
  stub: { position: 'absolute', left: -8, top: '50%', width: 8, height: LineWidth },
});
