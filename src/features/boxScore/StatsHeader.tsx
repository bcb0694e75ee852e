import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayScoreDisplay, type ScoredGame } from '@/shared/games/PlayScoreDisplay';
import { Spinner } from '@/ui/feedback/Spinner';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { Breakouts } from './Breakouts';

interface StatsHeaderProps {
  breakouts: Breakouts;
  /** Its score stands at the end. */
  game?: ScoredGame | null;
  /** At the end, without a game. */
  action?: ReactNode;
  /** After the app's name. */
  children?: ReactNode;
}

/** The line above a performance's figures. It names the app, for those who get a picture of them. */
export const StatsHeader = observer(function StatsHeader({
  breakouts,
  game,
  action,
  children,
}: StatsHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.details}>
        <KivoText bold color="secondary">
          Kivo App
        </KivoText>
        {children}
        {breakouts.breakoutInfo.isFetchingBreakouts && <Spinner style={styles.spinner} />}
      </View>
      {game ? <PlayScoreDisplay game={game} type="bigBody" size={20} canNavigate /> : action}
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    ...StyleConstants.Row,
    gap: 8,
    minHeight: 28,
    marginTop: 8,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  details: { ...StyleConstants.Row, flex: 1 },
  spinner: { marginLeft: 8 },
});
