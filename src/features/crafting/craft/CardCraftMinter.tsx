/*
 * Shows one of two things on a reveal stage, by whether a reward card has been handed in: the
 * turning pickaxe while there is none, and the finished card from then on. It keeps no state, so
 * the swap comes wholly from the parent's new props.
 */
import type { CraftItem, EntityCard } from '@/api/records/cards';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { CardInTheMaking } from '@/features/crafting/reveal/CardInTheMaking';
import { CardMintedDisplay } from '@/features/crafting/reveal/CardMintedDisplay';
import { RevealStage } from '@/features/crafting/reveal/RevealStage';
import { RevealTitle } from '@/features/crafting/reveal/RevealTitle';
import { KivoText } from '@/ui/text/KivoText';

interface CardCraftMinterProps {
  item: CraftItem;
  rewardCard?: EntityCard;
  rewardMessage?: string;
}

/**
 * The floor under a turn's length, which shrinks by 5 ms per energy: 100 energy gives 500 ms, 160
 * gives 200, and without the floor 200 energy would give 0.
 */
const QuickestTurnMs = 200;

/** A pickaxe that turns the faster the more energy goes in, and then the crafted card. */
export function CardCraftMinter({ item, rewardCard, rewardMessage }: CardCraftMinterProps) {
  const message = rewardMessage ? (
    <KivoText type="label" color="secondary" centered numberOfLines={null}>
      {rewardMessage}
    </KivoText>
  ) : null;
  return (
    <RevealStage above={<RevealTitle header={item.label} subHeader={item.subLabel} />} below={message}>
      {rewardCard ? (
        <CardMintedDisplay card={rewardCard} />
      ) : (
        <CardInTheMaking
          icon="pickaxe"
          iconOpacity={0.1}
          turns={4}
          turnMs={Math.max(QuickestTurnMs, 1000 - 5 * item.energyRequired)}
          onTurn={HapticFeedbackTools.LightImpact}
          backgroundSource={item.backgroundSource}
        />
      )}
    </RevealStage>
  );
}
