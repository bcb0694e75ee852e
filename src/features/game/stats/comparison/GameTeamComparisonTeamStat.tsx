/*
 * Stacks a small uppercase label over a bold value, both centred, and prints the two strings just
 * as they are given, without any formatting of its own.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';

interface GameTeamComparisonTeamStatProps {
  label: string;
  display: string;
  style?: StyleProp<ViewStyle>;
}

export function GameTeamComparisonTeamStat({ label, display, style }: GameTeamComparisonTeamStatProps) {
  return (
    <View style={style}>
      <KivoText type="fine" color="secondary" uppercase centered>
        {label}
      </KivoText>
      <KivoText bold centered>
        {display}
      </KivoText>
    </View>
  );
}
