/*
 * Lays out a feed entry as text on the left and a picture on the right, and makes the whole row
 * pressable when it has somewhere to lead.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Timestamp } from '@/api/records/common';
import { MomentTools } from '@/core/tools/MomentTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface UserFeedRowProps {
  createdAt: Timestamp;
  /**
   * The time is nested in the same text, so it counts towards this limit and is cut off with the
   * end of a long entry.
   */
  numberOfLines: number;
  picture: ReactNode;
  /**
   * Without it the row is disabled, but looks the same.
   */
  onPress?: () => unknown;
  /** The text, which the time follows. */
  children: ReactNode;
}

export function UserFeedRow({ createdAt, numberOfLines, picture, onPress, children }: UserFeedRowProps) {
  return (
    <KivoTouchable hitSlop={null} isDisabled={!onPress} onPress={onPress} style={styles.row}>
      <KivoText numberOfLines={numberOfLines} style={styles.text}>
        {children} <KivoText color="secondary">{MomentTools.GetFromNow(createdAt)}</KivoText>
      </KivoText>
      {picture}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, minHeight: 48, marginBottom: 8 },
  text: { flex: 1, marginRight: 8 },
});
