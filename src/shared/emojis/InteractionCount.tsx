/*
 * Renders an abbreviated count, either as plain text or as text that rolls when it changes, and
 * defines the look options that the buttons and the summary pass down to it.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { StringTools } from '@/core/tools/StringTools';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';

export interface CountLook {
  /** Changes roll into place. */
  isDynamic?: boolean;
  isCompact?: boolean;
}

interface InteractionCountProps extends CountLook {
  count?: number | null;
  color?: 'primary' | 'secondary';
  style?: StyleProp<TextStyle>;
}

/** The number beside a button of the interaction row; none for 0. */
export function InteractionCount(props: InteractionCountProps) {
  const { count, color = 'secondary', isDynamic, isCompact, style } = props;
  // Also covers a count that is null or undefined.
  if (!count) return null;
  const text = StringTools.GetNumberAbbreviation(count);
  // Shared by both branches, so switching `isDynamic` changes the movement but not the type,
  // colour or weight.
  const look = { type: isCompact ? 'timestamp' : 'label', color, bold: true } as const;
  return isDynamic ? (
    <RotatingText {...look} text={text} isThrottled textStyle={style} />
  ) : (
    <KivoText {...look} style={style}>
      {text}
    </KivoText>
  );
}
