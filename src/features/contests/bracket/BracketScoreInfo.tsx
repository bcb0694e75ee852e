/*
 * Shows the user's scores in a bracket as a row of value and label pairs behind the user's avatar.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BracketEntryInfo } from '@/api/records/contests';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { OwnAvatar } from './OwnAvatar';

interface BracketScoreInfoProps extends Pick<BracketEntryInfo, 'scoreInfos'> {
  /**
   * Styles the values alone; labels keep their small type.
   */
  valueType?: TextType;
  style?: StyleProp<ViewStyle>;
}

export function BracketScoreInfo({ scoreInfos, valueType, style }: BracketScoreInfoProps) {
  // Null, undefined and an empty list all draw nothing, so the avatar is not left alone. Labels
  // serve as keys below, so they must differ within one list.
  if (!scoreInfos?.length) return null;
  return (
    <View style={[styles.row, style]}>
      <OwnAvatar />
      {scoreInfos.map(({ label, value }) => (
        <View key={label} style={styles.pair}>
          <KivoText type={valueType} bold>
            {value}
          </KivoText>
          <KivoText type="timestamp" color="secondary">
            {label}
          </KivoText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, gap: 6 },
  pair: { flexDirection: 'row', alignItems: 'baseline', gap: 3 },
});
