/*
 * Puts a member's name and emblems above the handle and flair. Both texts have fallbacks, so a
 * null user still gives the same two rows while a profile loads. Whether the flair can be pressed
 * is left to `UserScreenEmojiFlair`, which gets `onFlairPress` unchanged.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import { visibleText } from '@/core/tools/visibleText';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { UserScreenEmojiFlair } from './UserScreenEmojiFlair';

export interface UserScreenNameDisplayProps {
  user: UserRecord | null;
  /** For the owner, who may choose the flair. */
  onFlairPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

export function UserScreenNameDisplay({ user, onFlairPress, style }: UserScreenNameDisplayProps) {
  return (
    <View style={style}>
      <View style={styles.name}>
        <KivoText bold role="heading" numberOfLines={2} style={[styles.text, styles.large]}>
          {visibleText(user?.name) || user?.userName || '-'}
        </KivoText>
        <EmblemDisplay emblemIds={user?.emblemIds} />
      </View>
      <View style={styles.handle}>
        <KivoText color="secondary" style={styles.text}>
          @{user?.userName || '-'}
        </KivoText>
        <UserScreenEmojiFlair user={user} onPress={onFlairPress} />
      </View>
    </View>
  );
}

/**
 * `flexShrink` makes a long name or handle give way to what stands beside it in the row.
 */
const styles = StyleSheet.create({
  name: { ...StyleConstants.Row, gap: 4 },
  handle: { ...StyleConstants.Row, gap: 6 },
  text: { flexShrink: 1 },
  large: { fontSize: 22, lineHeight: 24 },
});
