/*
 * Draws a day on which the person ranked; a press opens that day's ranking in the KarmaRank modal,
 * with the row's label as its header.
 */
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { FeedRowProps } from '@/ui/lists/feed/feedRowSpecs';
import { KivoText } from '@/ui/text/KivoText';
import { PlacingRow } from './PlacingRow';

export function RankedUserDayItem(props: FeedRowProps<'RankedUserDayItem'>) {
  const { rank, amount, label, day, style } = props;
  return (
    <PlacingRow
      rank={rank}
      amount={amount}
      onPress={() => void ModalStore.Modals.KarmaRank({ day, header: label })}
      style={style}
    >
      <KivoText bold>{label}</KivoText>
    </PlacingRow>
  );
}
