import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface FeatProps {
  image: ReactNode;
  name?: string;
  figure: string | number;
  /** Such as when it happened. */
  detail?: string | null;
  style?: StyleProp<ViewStyle>;
  /** At the end of the line. */
  children?: ReactNode;
}

/** What a team or a player has done: a lead, a run or a streak. */
export function Feat({ image, name, figure, detail, style, children }: FeatProps) {
  return (
    <View style={[styles.row, style]}>
      {image}
      <View style={styles.texts}>
        <KivoText type="timestamp" color="secondary" style={styles.name}>
          {name}
        </KivoText>
        <View style={styles.line}>
          <KivoText bold>{figure}</KivoText>
          {detail ? (
            <KivoText type="label" color="secondary" style={styles.texts}>
              {detail}
            </KivoText>
          ) : null}
          {children}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, flexShrink: 1, gap: 8 },
  texts: { flexShrink: 1 },
  name: { maxWidth: 90 },
  line: { ...StyleConstants.Row, gap: 4 },
});
