/*
 * Wraps collapsed comments in one pressable block that opens their subject. The header and the
 * short line under it need the entity; without it only the comments are drawn. When the header is
 * hidden the line stays, so that it can carry on the thread from the block above.
 */
import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CommentEntityRecord } from '@/api/records/comments';
import { type EntityLink, Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { usePressPause } from '@/ui/buttons/usePressPause';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { CommentEntityHeader } from './CommentEntityHeader';

interface EntityThreadProps {
  /** What a press opens. */
  link: EntityLink;
  entity?: CommentEntityRecord | null;
  /** The block above has named the entity already. */
  hideHeader?: boolean;
  /** Collapsed comments. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Comments that hang from the name of what they are about, and lead there. */
export function EntityThread({ link, entity, hideHeader, children, style }: EntityThreadProps) {
  const { gray1Border } = useContext(ThemeContext);
  const counts = usePressPause(1000);
  const open = () => {
    // `counts` is asked at each press, and only if it agrees is the link opened.
    if (counts()) void Navigation.NavigateToEntity(link);
  };
  return (
    <KivoTouchable onPress={open} hitSlop={null} style={[styles.block, style]}>
      {entity && !hideHeader && (
        <CommentEntityHeader entityType={link.type} entity={entity} style={styles.header} />
      )}
      {entity && <View style={[styles.line, gray1Border]} />}
      {children}
    </KivoTouchable>
  );
}

/**
 * The line's margin of 13 equals the offset in `CommentCollapsed`, and both sit inside the same
 * left padding, so the pieces meet in one vertical line. Change them together.
 */
const styles = StyleSheet.create({
  block: { paddingLeft: 24, paddingRight: StyleConstants.ScreenPadding },
  header: { marginLeft: 2 },
  line: { height: 6, marginLeft: 13, borderLeftWidth: 1 },
});
