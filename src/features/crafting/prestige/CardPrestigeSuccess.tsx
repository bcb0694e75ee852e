/*
 * Moves a reveal stage from the crown to the card as soon as the props bring one; it keeps no
 * state of its own. The Continue button comes together with the card, so the user cannot go on
 * from here before there is one.
 */
import type { EntityCard, PrestigedCard } from '@/api/records/cards';
import { CardInTheMaking } from '@/features/crafting/reveal/CardInTheMaking';
import { CardMintedDisplay } from '@/features/crafting/reveal/CardMintedDisplay';
import { RevealStage } from '@/features/crafting/reveal/RevealStage';
import { RevealTitle } from '@/features/crafting/reveal/RevealTitle';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

interface CardPrestigeSuccessProps {
  prestigedCard?: EntityCard;
  /**
   * The title waits for both this and the card, so a card that comes without it is shown untitled.
   */
  prestigeSuccessInfo?: PrestigedCard['successInfo'];
  onClose: () => unknown;
}

/** A turning crown, and then the new prestige card. */
export function CardPrestigeSuccess({
  prestigedCard,
  prestigeSuccessInfo,
  onClose,
}: CardPrestigeSuccessProps) {
  return (
    <RevealStage
      above={prestigedCard && prestigeSuccessInfo && <RevealTitle {...prestigeSuccessInfo} />}
      below={prestigedCard && <PrimaryButton text="Continue" size="lg" onPress={onClose} />}
    >
      {prestigedCard ? (
        <CardMintedDisplay card={prestigedCard} />
      ) : (
        <CardInTheMaking icon="crown" turns={2} turnMs={1000} />
      )}
    </RevealStage>
  );
}
