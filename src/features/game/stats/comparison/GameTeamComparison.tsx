/*
 * Stacks the sections shown for a game before it is played: the two teams with their standings,
 * broadcast info, previous meetings, compared stats and details. One flag decides whether the game
 * has two known sides, and the parts that need both team ids hang on it. The standings of each
 * side are used twice, for the figures under its logo and for the rows of the stat comparison.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GameTeamComparison as Comparison, GameStatsMetadata } from '@/api/records/games';
import { sectionStyle } from '@/features/game/stats/gameWidgets';
import type { GameModel } from '@/models/sports/GameModel';
import { Navigation } from '@/navigation/Navigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { GameBroadcastInfoWidget } from './GameBroadcastInfoWidget';
import { GameDetailsWidget } from './GameDetailsWidget';
import { GameHeadToHeadWidget } from './GameHeadToHeadWidget';
import { GameTeamComparisonTeam } from './GameTeamComparisonTeam';
import { PreviousMeetings } from './PreviousMeetings';

interface GameTeamComparisonProps {
  game: GameModel;
  /**
   * Only passed on, to the broadcast and details widgets, which are rendered even when it is null.
   */
  metadata: GameStatsMetadata | null;
  gameTeamComparison: Comparison;
  style?: StyleProp<ViewStyle>;
}

/** The two sides of a game that is still to come. */
export const GameTeamComparison = observer(function GameTeamComparison(props: GameTeamComparisonProps) {
  const { game, metadata, style } = props;
  // Either standings may be absent. The optional chaining below then hands an undefined list to
  // the head-to-head widget, which draws nothing.
  const { awayTeamStandings: away, homeTeamStandings: home, previousMeetings } = props.gameTeamComparison;
  const { sport, awayTeamId, homeTeamId } = game;
  // A tournament has no two sides, and an id may still be unknown. Comparing with null rather than
  // testing for truth lets an id of 0 through, and it narrows both ids for the links below.
  const hasSides = !game.isTournament && awayTeamId != null && homeTeamId != null;
  return (
    <View style={style}>
      {hasSides && (
        <View style={[sectionStyle, styles.sides, ThemeStore.Borders.Gray0]}>
          <GameTeamComparisonTeam sport={sport} teamId={awayTeamId} team={game.awayTeam} standings={away} />
          <KivoText type="heading3" color="secondary" style={styles.at}>
            @
          </KivoText>
          <GameTeamComparisonTeam sport={sport} teamId={homeTeamId} team={game.homeTeam} standings={home} />
        </View>
      )}
      <GameBroadcastInfoWidget metadata={metadata} style={sectionStyle} />
      {hasSides && <PreviousMeetings games={previousMeetings} style={sectionStyle} />}
      <GameHeadToHeadWidget
        game={game}
        header="Team comparison"
        awayStatValues={away?.statValues}
        homeStatValues={home?.statValues}
        style={[sectionStyle, hasSides && styles.open]}
      />
      {hasSides && (
        <TextButton
          text="View full comparison"
          onPress={() =>
            Navigation.TeamCompare.Push({ sport, teamId: homeTeamId, opponentTeamId: awayTeamId })
          }
          style={styles.compare}
        />
      )}
      <GameDetailsWidget game={game} metadata={metadata} style={[sectionStyle, styles.open]} />
    </View>
  );
});

/**
 * `open` takes away the line that sectionStyle draws, so it has to come after it in a style array.
 * The stat comparison loses its line only when the button follows, so that the two read as one
 * section; the details lose theirs as the last in the stack.
 */
const styles = StyleSheet.create({
  sides: { flexDirection: 'row', paddingTop: 16 },
  at: { lineHeight: 48 },
  open: { borderBottomWidth: 0 },
  compare: { alignSelf: 'center', marginTop: 4, marginBottom: 12 },
});
