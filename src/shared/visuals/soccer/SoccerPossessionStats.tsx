import { observer } from 'mobx-react';
import { View } from 'react-native';
import type { PlayModel } from '@/models/PlayModel';
import { ChartStatValue } from '@/shared/stats/ChartStatValue';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** The figures of the possession that led to a play. */
export const SoccerPossessionStats = observer(function SoccerPossessionStats({ play }: { play: PlayModel }) {
  const { stats, contributors } = play.additionalInfo?.possessionStats ?? {};
  if (!contributors?.length) return null;
  return (
    <View style={StyleConstants.Row}>
      {stats?.map((stat) => (
        <ChartStatValue key={stat.label} value={stat.value} stat={stat} type="comment" />
      ))}
    </View>
  );
});
