/*
 * Draws a team's passing map: lines between players who passed to each other, under a picture of
 * each player at their place. Players without a usable place are removed first, and both lines and
 * pictures are made from what remains. All places go through the same layout function, turned by
 * whether the team is at home, so that a line ends at the centre of the pictures it joins.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import type { TeamPassingInfo } from '@/api/records/performanceCharts';
import { isSameId } from '@/core/tools/isSameId';
import { FramedPitch } from '@/shared/visuals/soccer/FramedPitch';
import { isPlaced } from '@/shared/visuals/soccer/pitch';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PassMapAvatar } from './PassMapAvatar';
import { PassMapMargin, passLine, passLinesOf, passMapLayout } from './passMap';

interface SoccerTeamPassingMatrixProps extends TeamPassingInfo {
  style?: StyleProp<ViewStyle>;
}

/** A team at its average places, joined by lines that grow with the passes between two players. */
export const SoccerTeamPassingMatrix = observer(function SoccerTeamPassingMatrix(
  props: SoccerTeamPassingMatrixProps,
) {
  const { teamPassingMatrix, teamId, homeTeamId, style } = props;
  // Without a matrix the heading goes too, so no empty section is left behind.
  if (!teamPassingMatrix) return null;
  const { size, pointOf } = passMapLayout(isSameId(teamId, homeTeamId));
  // Only the values are used; each player carries an own id, which the keys below rely on.
  const players = Object.values(teamPassingMatrix).filter(isPlaced);
  // The passes of a pair are added up over both directions, so two players share one line at most,
  // and the largest total sets the scale for the opacity.
  const { lines, maxPasses } = passLinesOf(players);
  // Opacity grows from 0.2 towards 0.9: with a top total of 7, a pair with 3 passes gets 0.2 + 0.7
  // * 3 / 7 = 0.5. The division can't meet an empty list, as it runs only for lines that exist.
  // The pictures come after the lines and cover their ends.
  return (
    <View style={style}>
      <View style={styles.header}>
        <KivoTextHeader>Activity</KivoTextHeader>
      </View>
      <FramedPitch {...size} style={styles.pitch}>
        <Svg {...size}>
          {lines.map(({ a, b, totalPasses }) => (
            <Line
              key={`${a.playerId} ${b.playerId}`}
              {...passLine(pointOf(a), pointOf(b), totalPasses)}
              opacity={0.2 + (0.7 * totalPasses) / maxPasses}
            />
          ))}
        </Svg>
        {players.map((player) => (
          <PassMapAvatar
            key={player.playerId}
            player={player}
            at={pointOf(player)}
            playerBoxScoreId={player.playerBoxScoreId}
          />
        ))}
      </FramedPitch>
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    ...StyleConstants.Row,
    minHeight: 22,
    marginBottom: 8,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  pitch: { marginHorizontal: PassMapMargin },
});
