/*
 * Sets what passes cost, what a resale pays and how many one may hold, and words the offers that
 * quote these figures. The texts take their amounts from the same functions that the charge and
 * the payment use.
 */
import type { PassInfo, UpsellInfo } from '../../src/api/records/passes';
import { AllEmojis } from '../../src/constants/Emojis';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import type { Pass } from './Pass';

type Kind = Pick<Pass, 'entityType' | 'sport'>;

/** Of one kind, in a sport's season. */
export const mostPasses = 8;

/** A mint names no price, so nothing that can change between the page and the press may bear on it. */
export function costOf({ entityType, sport }: Kind): number {
  // Golf is checked first, so its player and team cards are both free; elsewhere a player costs
  // 200 and anything else 400.
  if (sport === SportTypes.Golf) return 0;
  return entityType === ActivityEntities.Player ? 200 : 400;
}

/** Likewise for a resale. */
export const resaleOf = ({ cost }: Pass) => Math.floor(cost / 2);

export function upsellInfoOf(kind: Kind, label: string): UpsellInfo {
  // At 400 the buyer gets a warning with a phrase to confirm; at 200 neither warning nor alert; at
  // 0 only the alert.
  const cost = costOf(kind);
  const mintWarning = {
    message: `This card costs ${cost} Zib, and reselling it brings half of that back.`,
    confirmationPhrase: 'confirm',
  };
  return {
    header: 'Yours all season',
    subHeader: `What the ${label} card brings`,
    upsells: [
      {
        emojiId: AllEmojis.Fire,
        text: 'Earn Zib',
        description: 'Every game pays, and a great one pays more.',
      },
      {
        emojiId: AllEmojis.FramedPicture,
        text: 'Level it up',
        description: 'Cards from packs raise its rarity.',
      },
      {
        emojiId: AllEmojis.Disguise,
        text: 'Make it your own',
        description: 'Give it a nickname and a picture, and wear it in the comments.',
      },
    ],
    alert: cost === 0 ? 'Golf cards are free this season.' : undefined,
    mintWarning: cost >= 400 ? mintWarning : undefined,
  };
}

/**
 * The amount rests on the cost stored with the pass, not on today's price: 400 gives 200, and a
 * free card gives 0. Callers leave this out for a pass that the marketplace holds.
 */
export function resellInfoOf(pass: Pass): PassInfo['resellInfo'] {
  const amountLabel = `${resaleOf(pass)} Zib`;
  return {
    header: 'Resell',
    detailText: 'You get half of what the card cost, and keep what it has earned.',
    message: `Kivo pays ${amountLabel} for this card.`,
    canResell: true,
    amountLabel,
  };
}
