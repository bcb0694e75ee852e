/*
 * Fills the body of the grid while no batters are listed, with a small drawing and two lines of
 * text. It keeps the width of a nine-inning grid and pads the part beyond the window, following
 * WindowStore when the width changes.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { WindowStore } from '@/core/stores/WindowStore';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PaperText } from './PaperText';
import { gridWidth, Paper } from './paper';

/**
 * At nine innings the grid is 168 + 9 × 58 + 5 × 36 = 870 wide. A window of 390 gives a right
 * padding of 480 plus both screen paddings; one with room for everything gives 0.
 */
export const ScorebookEmptyState = observer(function ScorebookEmptyState() {
  // Centred in what is in view: on a phone the middle of the grid is not.
  const outOfView = Math.max(0, gridWidth(9) - WindowStore.Width + 2 * StyleConstants.ScreenPadding);
  return (
    <View style={[styles.empty, { paddingRight: outOfView }]}>
      <Svg width={48} height={48} fill="none" strokeWidth={1.5}>
        <Circle cx={24} cy={24} r={22} stroke={Paper.brown} opacity={0.5} />
        <Path d="M8 18Q24 12 40 18M8 30Q24 36 40 30" stroke={Paper.rust} opacity={0.6} />
      </Svg>
      <PaperText type="bigBody" bold ink={Paper.brown} style={styles.title}>
        No at-bats yet
      </PaperText>
      <PaperText ink={Paper.brown}>The card fills as the game unfolds.</PaperText>
    </View>
  );
});

const styles = StyleSheet.create({
  empty: { minWidth: gridWidth(9), alignItems: 'center', paddingVertical: 32 },
  title: { marginTop: 12, marginBottom: 4 },
});
