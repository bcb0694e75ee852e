import { StyleSheet } from 'react-native';
import type { StatTotal } from '@/api/records/boxScores';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenParams } from '@/navigation/ScreenParams';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { RankDisplay } from './RankDisplay';

/** Whose leaderboard a total opens. */
export type StatScope = Omit<ScreenParams['AdvancedStatLeaderboard'], 'statType'>;

interface AdvancedStatTotalProps extends StatScope {
  stat: StatTotal;
  type: TextType;
}

export function AdvancedStatTotal({ stat, type, ...scope }: AdvancedStatTotalProps) {
  const { id, display, label, rankDisplay, rankDelta } = stat;
  return (
    <KivoTouchable
      role="link"
      hitSlop={null}
      onPress={() => Navigation.AdvancedStatLeaderboard.Push({ statType: id, ...scope })}
      style={styles.total}
    >
      <KivoText type={type} bold>
        {display}
        {label ? <KivoText type="fine" color="secondary" normal uppercase>{` ${label}`}</KivoText> : null}
      </KivoText>
      {rankDisplay ? <RankDisplay rankDisplay={rankDisplay} rankDelta={rankDelta} /> : null}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({ total: { paddingHorizontal: 8, paddingVertical: 4 } });
