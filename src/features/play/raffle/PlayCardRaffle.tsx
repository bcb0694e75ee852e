/*
 * Shows a raffle in two halves: the card to be won, and either the way in or the winners. The data
 * comes twice, in the raffle's record and as live values from the parent, and is merged here on
 * each render. As soon as either source names winners, their list takes the place of the entry
 * half, whose state goes with it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CardRaffle, RaffleWinners } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { CompactEntityCardDisplay } from '@/shared/cards/CompactEntityCardDisplay';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { RaffleEntry } from './RaffleEntry';
import { RaffleWinnerList } from './RaffleWinnerList';

interface PlayCardRaffleProps {
  cardRaffle: CardRaffle;
  playId: Id;
  /** As it was pushed last, which may have been before the record came. */
  totalEntryCount?: number | null;
  winnersInfo?: RaffleWinners | null;
  /**
   * Handed on to the entry half, which calls it when an entry brings no answer.
   */
  onNotEntered: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** The raffle for a card of the play. It remembers the user's entries: give each raffle its own key. */
export function PlayCardRaffle({ cardRaffle, playId, onNotEntered, style, ...live }: PlayCardRaffleProps) {
  // Pushed winners go before those of the record, and an empty push still hides the record's.
  const winnersInfo = live.winnersInfo ?? cardRaffle.winnersInfo;
  // The larger count wins, whichever source is older: 40 pushed and 55 in the record give 55. A
  // missing count is taken as 0.
  const totalEntryCount = Math.max(live.totalEntryCount ?? 0, cardRaffle.totalEntryCount ?? 0);
  return (
    <ErrorBoundary>
      <View style={[styles.raffle, style]}>
        <View style={styles.half}>
          <KivoTextHeader>{cardRaffle.header}</KivoTextHeader>
          <CompactEntityCardDisplay card={cardRaffle.unmintedCardInfo} isMinted={false} canInteract={false} />
        </View>
        <View style={styles.half}>
          {winnersInfo?.users?.length ? (
            <RaffleWinnerList winnersInfo={winnersInfo} />
          ) : (
            <RaffleEntry {...{ cardRaffle, playId, totalEntryCount, onNotEntered }} />
          )}
        </View>
      </View>
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({
  raffle: { ...StyleConstants.ItemPadding, flexDirection: 'row', gap: 12 },
  half: { flex: 1, gap: 8 },
});
