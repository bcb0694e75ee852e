import { PredictionTicketDisplay } from '@/features/markets/positions/PredictionTicketDisplay';
import { Navigation } from '@/navigation/Navigation';
import type { RichContentProps } from '@/shared/richText/richContentSlots';

/** A position that was shared into a post, a comment or a message. */
export function PredictionPositionEmbed({
  positionEmbed,
  style,
}: RichContentProps['PredictionPositionEmbed']) {
  const open = () => Navigation.Push('PredictionPosition', { ledgerId: positionEmbed.id });
  return <PredictionTicketDisplay position={positionEmbed} size="sm" onPress={open} style={style} />;
}
