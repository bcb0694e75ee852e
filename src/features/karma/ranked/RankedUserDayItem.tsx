import { ModalStore } from '@/navigation/modals/ModalStore';
import type { FeedRowProps } from '@/ui/lists/feed/feedRowSpecs';
import { KivoText } from '@/ui/text/KivoText';
import { PlacingRow } from './PlacingRow';

export function RankedUserDayItem({ rank, amount, label, day }: FeedRowProps<'RankedUserDayItem'>) {
  return (
    <PlacingRow
      rank={rank}
      amount={amount}
      onPress={() => void ModalStore.Modals.KarmaRank({ day, header: label })}
    >
      <KivoText bold>{label}</KivoText>
    </PlacingRow>
  );
}
