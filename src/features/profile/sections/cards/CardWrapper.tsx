/*
 * Draws one featured item inside the shared carousel wrapper, picking the card or the pass
 * component by its display type. Any other type leaves the wrapper empty. The remaining props, the
 * item's place in the carousel, go straight to the wrapper.
 */
import type { FeaturedCard } from '@/api/records/albums';
import { ActivityEntities } from '@/constants/SharedConstants';
import { EntityCardDisplay } from '@/shared/cards/EntityCardDisplay';
import { type CarouselPlace, DynamicCardWrapper } from '@/shared/cards/packs/DynamicCardWrapper';
import { UserPassCard } from '@/shared/cards/UserPassCard';

interface CardWrapperProps extends CarouselPlace {
  featured: FeaturedCard;
  /** Only for the owner. */
  onRemoveCard?: (featured: FeaturedCard) => unknown;
  /** It has been sold. */
  onRefresh: () => unknown;
}

export function CardWrapper({ featured, onRemoveCard, onRefresh, ...place }: CardWrapperProps) {
  const { displayType, card } = featured;
  // Stays undefined when the caller gives no handler, so the card below receives none either.
  const remove = onRemoveCard && (() => onRemoveCard(featured));
  return (
    <DynamicCardWrapper {...place}>
      {displayType === ActivityEntities.Card && (
        <EntityCardDisplay card={card} onRemoveCard={remove} onCardQuickSold={onRefresh} />
      )}
      {displayType === ActivityEntities.UserPass && (
        <UserPassCard pass={card} onRemoveCard={remove} onPassResold={onRefresh} />
      )}
    </DynamicCardWrapper>
  );
}
