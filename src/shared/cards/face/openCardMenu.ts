/*
 * Shows a card's menu, waits for the choice, and carries it out. openCardMenu sets up an action
 * for each choice before the menu opens, but runs just the one whose value comes back; a menu
 * closed without a value does nothing. Locking, listing and opening the entity's page have
 * functions of their own, and they read or update the same lock and listing stores that cardMenu
 * asks.
 */
import { Api } from '@/api/Api';
import type { EntityCard } from '@/api/records/cards';
import { ActivityEntities, CardMarketplaceListingTypes } from '@/constants/SharedConstants';
import { save } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { ListedCardStore } from '@/models/cards/ListedCardStore';
import { UntouchableStore } from '@/models/cards/UntouchableStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareService } from '@/shared/sharing/ShareService';
import { type CardChoice, type CardMenuProps, cardMenu } from './cardMenu';

/** The lock shows at once. */
async function toggleUntouchable(card: EntityCard) {
  const wasLocked = UntouchableStore.Get(card);
  // This stops only the setting of a lock. Removing one goes through whatever the entity's flag
  // says.
  if (!wasLocked && card.entityUntouchable)
    return ToastStore.Info({ message: 'This player or team is already untouchable.' });

  const { id: cardId } = card;
  // Show runs while the arguments are evaluated, so the lock has changed before the request goes
  // out. The last function fetches the card anew and hands it to the store, which replaces the
  // assumed state with the server's.
  const answer = await save(
    UntouchableStore.Show(card, !wasLocked),
    () => Api.Collecting.ToggleCardUntouchable({ cardId }),
    async () => UntouchableStore.Process([(await Api.Collecting.GetCardById({ cardId })).card]),
  );
  if (answer) ToastStore.Info({ message: answer.message });
}

/** Answers whether the card was listed, or the offer made. */
async function openListing(card: EntityCard, type: 'list' | 'offer') {
  // Offers come through here as well as listings. The false keeps onCardListed from being called.
  if (UntouchableStore.Get(card)) {
    ToastStore.Error({ message: 'Remove untouchable before listing' });
    return false;
  }
  const listingType = CardMarketplaceListingTypes.Card;
  const { id: cardId } = card;
  const { confirmed, listing } = await ModalStore.Modals.CreateCardMarketplaceListing({
    listingType,
    cardId,
    type,
  });
  // Recorded together with its end, so that cardMenu, which asks this store, can leave out List
  // the next time.
  if (listing) ListedCardStore.Add(cardId, listing.endsAt);
  return confirmed;
}

/**
 * An entity type other than these three opens nothing.
 */
function openEntity({ entityType, entityId, sport }: EntityCard) {
  if (entityType === ActivityEntities.Play) Navigation.Play.Push({ playId: entityId, sport });
  else if (entityType === ActivityEntities.PlayerBoxScore)
    Navigation.PlayerBoxScore.Push({ playerBoxScoreId: entityId, sport });
  else if (entityType === ActivityEntities.TeamBoxScore)
    Navigation.TeamBoxScore.Push({ teamBoxScoreId: entityId, sport });
}

/** Asks what to do with a card, and does it. */
export async function openCardMenu(card: EntityCard, props: CardMenuProps, taker: ScreenshotTaker) {
  const { id: cardId, entityType, entityId } = card;
  // Has the same fallback as the condition for "View member" in cardMenu; the two must agree, or
  // the row would show and do nothing.
  const owner = card.user ?? props.user;

  const actions: Record<CardChoice, () => unknown> = {
    toggle: () => props.onToggleCard?.(card),
    removefeatured: () => props.onRemoveCard?.(card),
    set: () => props.onSetCard?.(card),
    list: async () => (await openListing(card, 'list')) && props.onCardListed?.(cardId),
    quicksell: () => ModalStore.Modals.QuickSellCards({ cardId }),
    offer: () => openListing(card, 'offer'),
    marketdata: () => ModalStore.Modals.CardMarketplaceFmv({ cardId }),
    view: () => openEntity(card),
    viewmember: () => owner && Navigation.User.Push({ userId: owner.id, userName: owner.userName }),
    untouchable: () => toggleUntouchable(card),
    history: () => ModalStore.Modals.CardHistory({ cardId }),
    listings: () => ModalStore.Modals.EntityCardListings({ entityType, entityId }),
    expand: () => Navigation.EntityCardViewer.Push({ cardId }),
    // The picture is taken once Share is chosen, and has to be ready before ShareCard is called
    // with it.
    share: async () => ShareService.ShareCard({ cardId, screenshotInfo: await taker.Take() }),
  };

  const { value } = await ModalStore.Modals.Menu(cardMenu(card, props));
  if (value) await actions[value]();
}
