import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { clipped } from '@/platform/views/clipped';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { KivoText } from './KivoText';

interface BulletLineProps {
  children: ReactNode;
  /** Goes to a second line if it does not fit. */
  more?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Two texts with a dot between them, which is not seen where the second begins a line. */
export const BulletLine = ({ children, more, style }: BulletLineProps) => (
  <View style={[clipped, style]}>
    <View style={styles.line}>
      <View style={styles.part}>{children}</View>
      {more ? (
        <View style={styles.part}>
          <KivoText color="secondary" style={styles.bullet}>
            {StyleConstants.Bullet}
          </KivoText>
          {more}
        </View>
      ) : null}
    </View>
  </View>
);

const BulletWidth = 13;

const styles = StyleSheet.create({
  // At the start of a line, the room of a dot lies outside.
  line: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -BulletWidth },
  part: { flexDirection: 'row', maxWidth: '100%', paddingLeft: BulletWidth },
  bullet: { position: 'absolute', left: 0, width: BulletWidth, textAlign: 'center' },
});
