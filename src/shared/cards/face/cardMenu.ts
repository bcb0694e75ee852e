/*
 * Works out the texts and choices of one card's menu from its record, the props of the place that
 * shows it, and the stores for the signed-in user, locks and listings. cardMenu writes the header
 * and descriptions, and takes the options from optionsOf, which filters a fixed table by
 * conditions. Nothing is carried out here: a row carries a CardChoice, which openCardMenu maps to
 * an action.
 */
import { compact } from 'es-toolkit';
import type { EntityCard } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import type { UserRecord } from '@/api/records/users';
import { ActivityEntityDisplay } from '@/constants/EntityDisplay';
import { AuthStore } from '@/core/accounts/AuthStore';
import { isSameId } from '@/core/tools/isSameId';
import { MomentTools } from '@/core/tools/MomentTools';
import { ListedCardStore } from '@/models/cards/ListedCardStore';
import { UntouchableStore } from '@/models/cards/UntouchableStore';
import type { MenuRow } from '@/ui/menus/MenuOption';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** What the place where a card stands adds to its menu, and takes away. */
export interface CardMenuProps {
  /** The owner, for a record that names none. */
  user?: UserRecord | null;
  /** False for a preview of a card that nobody owns yet. */
  isMinted?: boolean;
  /** False for no listing, selling or offering. */
  canTransfer?: boolean;
  canToggleUntouchable?: boolean;
  canExpand?: boolean;
  /** Makes it the menu of a picker. */
  onToggleCard?: (card: EntityCard) => unknown;
  /**
   * Has an effect only together with onToggleCard, as it words the toggle row.
   */
  isSelected?: boolean;
  /** For a featured card. */
  onRemoveCard?: (card: EntityCard) => unknown;
  /** Fills a trait's slot. */
  onSetCard?: (card: EntityCard) => unknown;
  /**
   * Called with the card's id after a listing made from this menu was confirmed.
   */
  onCardListed?: (cardId: Id) => unknown;
  /** Called wherever it was sold: from this menu, or from that of its own page above. */
  onCardQuickSold?: (cardId: Id) => unknown;
}

/**
 * openCardMenu types its table of actions by this union, so a value added here does not compile
 * until it has an action there.
 */
export type CardChoice =
  | 'toggle'
  | 'removefeatured'
  | 'set'
  | 'list'
  | 'quicksell'
  | 'offer'
  | 'marketdata'
  | 'view'
  | 'viewmember'
  | 'untouchable'
  | 'history'
  | 'listings'
  | 'expand'
  | 'share';

/**
 * isLastOfSection marks the row that closes a section. As rows can be filtered out, some carry it
 * on the condition that the row after them is absent.
 */
type CardOption = MenuRow & { value: CardChoice; isLastOfSection?: boolean };

/**
 * A function, so that the theme's colour is read when a menu is built and not once on loading.
 */
const inPrimaryColor = () => ({ labelColor: 'primary', iconFill: ThemeStore.Colors.Primary }) as const;

export const toggleOption = (isSelected?: boolean): CardOption => ({
  value: 'toggle',
  label: isSelected ? 'Remove card' : 'Select card',
  icon: isSelected ? 'close' : 'checkmark',
  ...inPrimaryColor(),
});

/**
 * The order of the table is the order of the menu. View has no condition, so the result is never
 * empty.
 */
function optionsOf(card: EntityCard, props: CardMenuProps): CardOption[] {
  // Just an undefined prop takes these defaults: a place that passes nothing gets the full menu,
  // and has to pass false to take something away.
  const { isMinted = true, canTransfer = true, canToggleUntouchable = true, canExpand = true } = props;
  const isOwn = isSameId(card.userId, AuthStore.UserId);
  const isPicking = Boolean(props.onToggleCard);
  // Listing, quick selling and offering all depend on this.
  const isTransferable = isMinted && canTransfer && !isPicking;
  const takesOffers = card.canOffer && !card.untouchable && !card.entityUntouchable;
  // The store's present word, which can differ from the record's. Say a card was fetched while
  // locked, with untouchable true and canQuickSell false: once the store says it is unlocked,
  // `false || true` lets it be quick sold, if it is not listed and its entity is not untouchable.
  const isLocked = UntouchableStore.Get(card);
  // The lock is not asked about here, so a locked card may still show List; openListing then turns
  // it down with a message.
  const canList = card.canList && !ListedCardStore.Has(card.id);
  // The record's word is of when it was fetched: its own lock may have kept the card from being sold.
  const canQuickSell =
    !isLocked &&
    !card.entityUntouchable &&
    !ListedCardStore.Has(card.id) &&
    (card.canQuickSell || card.untouchable);
  // Market data closes the trading section where it is shown; otherwise the quick sell or offer
  // row has to.
  const endsTrading = !card.showMarketData;

  // Conditions count by being truthy, so a callback or a user record serves as one. For a preview
  // with isMinted false and no callbacks, View alone is left.
  const offers: [isOffered: unknown, option: CardOption][] = [
    [isPicking, toggleOption(props.isSelected)],
    [
      props.onRemoveCard,
      { value: 'removefeatured', label: 'Remove featured card', icon: 'close', ...inPrimaryColor() },
    ],
    [props.onSetCard, { value: 'set', label: 'Fill card', icon: 'checkmark' }],
    [
      isTransferable && isOwn && canList,
      { value: 'list', label: 'List', icon: 'bank', isLastOfSection: !canQuickSell },
    ],
    [
      isTransferable && isOwn && canQuickSell,
      { value: 'quicksell', label: 'Quick sell', icon: 'lightning', isLastOfSection: endsTrading },
    ],
    [
      isTransferable && !isOwn && takesOffers,
      { value: 'offer', label: 'Offer', icon: 'virtualCurrency', isLastOfSection: endsTrading },
    ],
    [
      isMinted && card.showMarketData,
      { value: 'marketdata', label: 'Market data', icon: 'barChart', isLastOfSection: true },
    ],
    [
      true,
      { value: 'view', label: `View ${ActivityEntityDisplay[card.entityType] ?? ''}`.trim(), icon: 'eye' },
    ],
    [
      isMinted && !isOwn && !isPicking && (card.user ?? props.user),
      { value: 'viewmember', label: 'View member', icon: 'user' },
    ],
    [
      isMinted && isOwn && canToggleUntouchable,
      {
        value: 'untouchable',
        label: isLocked ? 'Remove untouchable' : 'Set untouchable',
        icon: isLocked ? 'unlock' : 'lock',
      },
    ],
    [isMinted, { value: 'history', label: 'History', icon: 'clock' }],
    [isMinted, { value: 'listings', label: 'Listings', icon: 'gavel', isLastOfSection: !canExpand }],
    [isMinted && canExpand, { value: 'expand', label: 'Expand', icon: 'expand', isLastOfSection: true }],
    [isMinted, { value: 'share', label: 'Share', icon: 'share' }],
  ];
  return offers.filter(([isOffered]) => isOffered).map(([, option]) => option);
}

/**
 * Leaves out empty parts, so that no bullet stands beside a gap. The header passes its value
 * through String because a numeric 0 would be dropped, while "0" is kept.
 */
const joined = (...parts: (string | false | undefined)[]) => compact(parts).join(StyleConstants.BulletSpaced);

/** The texts and options of a card's menu. */
export function cardMenu(card: EntityCard, props: CardMenuProps) {
  const { traitLabels, prestige } = card;
  return {
    header: joined(
      card.collectingCategoryLabel,
      String(card.value),
      Boolean(prestige) && `Prestige ${prestige}`,
    ),
    description: traitLabels?.length ? `Traits: ${traitLabels.join(', ')}` : null,
    subDescription:
      props.isMinted === false
        ? null
        : joined(
            `Opened ${MomentTools.GetReadableTimestamp(card.createdAt)}`,
            UntouchableStore.Get(card) && 'Untouchable',
            card.prestigeMintNumberDisplay,
          ),
    options: optionsOf(card, props),
  };
}
