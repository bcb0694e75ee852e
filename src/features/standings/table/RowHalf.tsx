/*
 * Wraps one half of a standings row in a link that pushes the team's page, and plays a flash in it
 * when the row starts out highlighted. The caller supplies the content and a style that is laid
 * over the shared one.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { TeamStanding } from '@/api/records/standings';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Flash } from '@/ui/feedback/Flash';

export interface HalfProps {
  standing: TeamStanding;
  isHighlighted: boolean;
}

interface RowHalfProps extends HalfProps {
  'aria-label'?: string;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What both halves of a row share: the height that lines them up, the press and the flash. */
export function RowHalf(props: RowHalfProps) {
  const { teamId, sport } = props.standing;
  // Taken from the prop at mount only. A later change of `isHighlighted` starts no flash, and a
  // completed one does not come back on re-render.
  const [isFlashing, setIsFlashing] = useState(props.isHighlighted);
  return (
    <KivoTouchable
      role="link"
      aria-label={props['aria-label']}
      hitSlop={null}
      onPress={() => Navigation.Team.Push({ teamId, sport })}
      style={[styles.half, props.style]}
    >
      {isFlashing && <Flash duration={2000} onComplete={() => setIsFlashing(false)} />}
      {props.children}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({ half: { height: 72 } });
