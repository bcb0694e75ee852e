import type { PlayerRecord } from '@/api/records/stats';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import type { TextColor } from '@/ui/theme/ThemeStore';

/** The lines under a player's name, as the server words and styles them. */
export function PlayerDetails({ details }: Pick<PlayerRecord, 'details'>) {
  return details?.map(({ text, bold, color, type }) => (
    <KivoText key={text} bold={bold} color={color as TextColor} type={type as TextType} numberOfLines={2}>
      {text}
    </KivoText>
  ));
}
