/*
 * Sets the down-and-distance text and a small field side by side in a row, where the field takes
 * the width the text leaves. Both parts read the play's additionalInfo, so the row depends on that
 * record.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayModel } from '@/models/sports/PlayModel';
import { FootballDownAndDistance } from '@/shared/games/FootballDownAndDistance';
import { FootballFieldDisplay } from '@/shared/visuals/football/FootballFieldDisplay';
import { isFromScrimmage } from '@/shared/visuals/football/placeOnField';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface FootballPlayDisplayProps {
  play: PlayModel;
  style?: StyleProp<ViewStyle>;
}

/** Down and distance, beside the play's way over the field. */
export const FootballPlayDisplay = observer(function FootballPlayDisplay(props: FootballPlayDisplayProps) {
  const { additionalInfo, expandedInfo } = props.play;
  // Without additionalInfo, or for a play that isFromScrimmage turns down, nothing is rendered,
  // not even an empty row with the caller's style.
  if (!additionalInfo || !isFromScrimmage(additionalInfo)) return null;
  return (
    <View style={[StyleConstants.Row, props.style]}>
      <FootballDownAndDistance additionalInfo={additionalInfo} expandedInfo={expandedInfo} />
      <FootballFieldDisplay additionalInfo={additionalInfo} style={styles.field} />
    </View>
  );
});

const styles = StyleSheet.create({ field: { flex: 1 } });
