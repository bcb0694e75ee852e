/*
 * Writes a rank with a coloured arrow and the size of its change behind it, as one run of text.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { StringTools } from '@/core/tools/StringTools';
import { KivoText, type TextType } from '@/ui/text/KivoText';

interface RankDisplayProps {
  rankDisplay?: string;
  /** Positive is up. */
  rankDelta?: number | null;
  type?: TextType;
  style?: StyleProp<TextStyle>;
}

/** A rank, and how far it has risen or fallen. */
export function RankDisplay({ rankDisplay, rankDelta, type = 'label', style }: RankDisplayProps) {
  // The arrow carries the sign, so the number is made absolute: -3 gives a red ▼ and 3. A delta of
  // 0 or null adds nothing.
  return (
    <KivoText type={type} color="secondary" style={style}>
      {rankDisplay}
      {rankDelta ? (
        <KivoText type={type} color={rankDelta > 0 ? 'green' : 'red'}>
          {rankDelta > 0 ? ' ▲' : ' ▼'}
          {StringTools.GetNumberAbbreviation(Math.abs(rankDelta))}
        </KivoText>
      ) : null}
    </KivoText>
  );
}
