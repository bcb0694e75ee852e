import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line, Path } from 'react-native-svg';
import type { GameRecord } from '@/api/records/content';
import type { MomentumInfo } from '@/api/records/games';
import { isSameId } from '@/core/tools/isSameId';
import { ChartAreaFill } from '@/ui/charts/ChartAreaFill';
import { KivoImage } from '@/ui/images/KivoImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { momentumHeight, momentumPaths } from './momentumPaths';

interface MomentumDrawingProps {
  game: GameRecord;
  momentumInfo: MomentumInfo;
  width: number;
  /** Without the lesser events. */
  isCondensed?: boolean;
}

const MarkerSize = 12;

function teamImageSize(height: number) {
  if (height <= 40) return 14;
  return height <= 100 ? 16 : 24;
}

/** Periods, curve, crests and the markers of events. Away is up, home is down. */
export const MomentumDrawing = observer(function MomentumDrawing(props: MomentumDrawingProps) {
  const { game, momentumInfo, width, isCondensed } = props;
  const { gray2, secondaryTextColor } = useContext(ThemeContext);
  const height = momentumHeight(momentumInfo);
  const periodStarts = (momentumInfo.momentumAxis ?? [])
    .filter(({ renderVerticalAxis }) => renderVerticalAxis)
    .map(({ x }) => `M${(x / 100) * width},0V${height}`);
  const events = (momentumInfo.momentumEvents ?? []).filter(({ fullView }) => !(isCondensed && fullView));
  const paths = momentumPaths(momentumInfo.momentum ?? [], width, height);
  const crestSize = teamImageSize(height);
  // In a low chart each crest keeps to its own half.
  const crestInset = Math.min(8, height / 2 - crestSize);
  return (
    <View style={styles.drawing}>
      <Svg aria-hidden width={width} height={height}>
        {periodStarts.length > 0 && <Path d={periodStarts.join('')} stroke={gray2} strokeDasharray="5,5" />}
        {paths.line !== '' && (
          <>
            <Line x1={0} x2={width} y1={height / 2} y2={height / 2} stroke={gray2} />
            <ChartAreaFill
              gradientId="awayGradient"
              color={game.awayTeam?.primaryColorKivo || '#000055'}
              areaPath={paths.away}
              gradientDirection="up"
            />
            <ChartAreaFill
              gradientId="homeGradient"
              color={game.homeTeam?.primaryColorKivo || '#550000'}
              areaPath={paths.home}
            />
            <Path d={paths.line} stroke={secondaryTextColor} fill="none" />
          </>
        )}
      </Svg>
      <View style={[styles.crests, { top: crestInset, bottom: crestInset }]}>
        <TeamImage team={game.awayTeam} size={crestSize} />
        <TeamImage team={game.homeTeam} size={crestSize} />
      </View>
      {events.map(({ x, teamId, emojiId, zIndex }, index) => (
        <KivoImage
          // biome-ignore lint/suspicious/noArrayIndexKey: events have no id, and new ones come last.
          key={index}
          emojiId={emojiId}
          size={MarkerSize}
          style={[
            isSameId(teamId, game.homeTeamId) ? styles.homeEvent : styles.awayEvent,
            { left: x * width - MarkerSize / 2, zIndex },
          ]}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  // Keeps the stacking of the markers to itself, under the scrub line.
  drawing: { zIndex: 0, pointerEvents: 'none' },
  crests: { position: 'absolute', left: 0, justifyContent: 'space-between' },
  awayEvent: { position: 'absolute', top: 4 },
  homeEvent: { position: 'absolute', bottom: 4 },
});
