/*
 * Shows card trades in three shapes: an open one with a booster, a lopsided one, and one whose
 * card has since been burned. The trades are fixed records built at module load, and the buttons
 * only raise a toast, so pressing them changes no trade.
 */
import { range } from 'es-toolkit';
import type { CardTrade, CardTradeSide } from '@/api/records/cards';
import { ToastStore } from '@/core/stores/ToastStore';
import { UserCardTradeItem } from '@/features/marketplace/trades/UserCardTradeItem';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { boosterOf, cardOf } from '@/gallery/sampleCards';
import { user } from '@/gallery/sampleData';

/**
 * The copies of cardOf() get the ids 0 to count - 1, which keeps them distinct within a side;
 * sideOf(6) yields ids 0 to 5 and sideOf(0) an empty list. Ids do repeat between the two sides of
 * a trade. The extra fields come last, so they replace defaults such as the empty boosters.
 */
const sideOf = (count: number, fields?: Partial<CardTradeSide>): CardTradeSide => ({
  user,
  userLabel: 'gives',
  cards: range(count).map((id) => ({ ...cardOf(), id })),
  boosters: [],
  ...fields,
});

const trades: Record<string, CardTrade> = {
  'Open, with a booster': {
    infoLabel: 'Proposed',
    isOpen: true,
    canNudge: true,
    from: sideOf(1, { boosters: [boosterOf()] }),
    to: sideOf(1),
  },
  'One card for six': { infoLabel: 'Completed', timestampLabel: 'Mar 1', from: sideOf(1), to: sideOf(6) },
  'Prestiged since': { infoLabel: 'Completed', from: sideOf(0, { burned: [{ cardId: 1 }] }), to: sideOf(1) },
};

const tell = () => ToastStore.Info({ message: 'Pressed' });
const actions = { onAcceptOrCancel: tell, onDecline: tell, onCounter: tell, onNudge: tell };

export function TradeSamples() {
  return (
    <Samples>
      <Section title="Trades">
        {Object.entries(trades).map(([label, trade]) => (
          <Sample key={label} label={label} isWide>
            <UserCardTradeItem trade={trade} {...actions} />
          </Sample>
        ))}
      </Section>
    </Samples>
  );
}
