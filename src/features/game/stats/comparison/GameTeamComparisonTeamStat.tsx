import { View } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';

export function GameTeamComparisonTeamStat({ label, display }: { label: string; display: string }) {
  return (
    <View>
      <KivoText type="fine" color="secondary" uppercase centered>
        {label}
      </KivoText>
      <KivoText bold centered>
        {display}
      </KivoText>
    </View>
  );
}
