/*
 * Shows the soccer visuals on fixed sample data: single plays, pass maps and lineups. Each entry
 * of soccerPlays becomes a section that draws the same play twice, at page size and with the card
 * settings. The pass maps are drawn once for each team, and both maps in a sample get the same
 * teamId and homeTeamId, which is how they learn the side. Nothing here holds state, so the output
 * follows from the module constants and the window width.
 */
import { keyBy, range } from 'es-toolkit';
import { StyleSheet } from 'react-native';
import type { GameRecord } from '@/api/records/content';
import type { PlayerChartInfo } from '@/api/records/performanceCharts';
import { AllEmojis } from '@/constants/Emojis';
import { WindowStore } from '@/core/stores/WindowStore';
import { PlayerPassMatrix } from '@/features/boxScore/charts/PlayerPassMatrix';
import { SoccerTeamPassingMatrix } from '@/features/boxScore/charts/SoccerTeamPassingMatrix';
import { SoccerLineupWidget } from '@/features/game/stats/lineups/SoccerLineupWidget';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { awayTeam, homeTeam, lineup, passers, soccerPlays } from '@/gallery/sampleSoccer';
import { SoccerPlayContextDisplay } from '@/shared/visuals/soccer/SoccerPlayContextDisplay';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const { sport, id: homeTeamId } = homeTeam;
/**
 * The cast lets the record carry just these fields. A widget that starts reading another one will
 * find undefined here without a compile error.
 */
const game = { id: 5162, sport, homeTeam, awayTeam, homeTeamScore: 3, awayTeamScore: 3 } as GameRecord;

/**
 * The first passer is the player under study and the rest are the teammates around him, so the
 * order of passers matters.
 */
const [player, ...teamPositions] = passers;
/**
 * The chosen player's fields are spread at the top level and repeated under player. The 14
 * coordinates are spread out by remainders, with x from 58 to 87 and y from 12 to 36: index 5
 * gives 58 + 35 % 30 = 63 and 12 + 55 % 25 = 17.
 */
const activity: PlayerChartInfo = {
  playerPassMatrix: { ...player, player, teamPositions },
  playCoordinates: range(14).map((index) => [58 + ((index * 7) % 30), 12 + ((index * 11) % 25)]),
  plottablePlays: [{ x: 90, y: 42, emojiId: AllEmojis.SoccerBall }],
};

/**
 * One rating with a colour and an award, and one with neither, to show both forms.
 */
const ratings = [
  { id: 5162_09, playerId: 1, value: 8.4, valueColor: '#1F9D55', awardEmoji: '⭐' },
  { id: 5162_02, playerId: 2, value: 1.2 },
];

/**
 * Spread last onto the card version of a play. Without the const assertion the font type would
 * widen to string and lose its literal type.
 */
const inCard = { isExpanded: true, playDiameter: 14, playItemFontType: 'ultraFine' } as const;

export function SoccerSamples() {
  const width = WindowStore.Width - 2 * StyleConstants.ScreenPadding;
  return (
    <Samples>
      {Object.entries(soccerPlays).map(([title, play]) => (
        <Section key={title} title={title}>
          <Sample label="on its page" isWide>
            <SoccerPlayContextDisplay play={play} viewWidth={width} fieldHorizontalMargin={0} />
          </Sample>
          <Sample label="in a card" isWide>
            <SoccerPlayContextDisplay play={play} viewWidth={width} fieldHorizontalMargin={0} {...inCard} />
          </Sample>
        </Section>
      ))}
      <Section title="Pass maps">
        {Object.entries({ home: homeTeamId, away: awayTeam.id }).map(([side, teamId]) => (
          <Sample key={side} label={`a player and the team, ${side}`} isWide>
            <PlayerPassMatrix
              additionalInfo={activity}
              playerBoxScore={{ sport, teamId, homeTeamId }}
              style={styles.map}
            />
            <SoccerTeamPassingMatrix
              teamPassingMatrix={keyBy(passers, ({ playerId }) => playerId)}
              teamId={teamId}
              homeTeamId={homeTeamId}
              style={styles.edgeToEdge}
            />
          </Sample>
        ))}
      </Section>
      <Section title="Lineups">
        <Sample label="the same three for both, and no bench at home" isWide>
          <SoccerLineupWidget
            game={game}
            awayBoxScore={lineup}
            homeBoxScore={{ lineup: lineup.lineup }}
            playerBoxScores={ratings}
            style={styles.edgeToEdge}
          />
        </Sample>
      </Section>
    </Samples>
  );
}

/**
 * The maps take back half of ScreenPadding on each side, the other widgets the whole of it.
 */
const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -StyleConstants.ScreenPadding },
  map: { marginHorizontal: -StyleConstants.ScreenPadding / 2 },
});
