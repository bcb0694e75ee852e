import { compact } from 'es-toolkit';
import type { Id } from '@/api/records/common';
import type { TradedEntity } from '@/api/records/marketplace';
import type { UserPassRecord } from '@/api/records/passes';
import { ActivityEntities, CardMarketplaceListingTypes } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenParams } from '@/navigation/ScreenParams';
import type { MenuOption } from '@/ui/menus/MenuOption';

type TradedPass = TradedEntity & { card: UserPassRecord };

/** What differs between a listing and an offer. */
interface Trade {
  /** Whose cards go with the pass, and by what right the user sees them. */
  collection: { userId: Id } & Pick<
    ScreenParams['EntityCollectionDisplay'],
    'listingId' | 'offerId' | 'source'
  >;
  openMarketData: () => unknown;
}

const { Play, PlayerBoxScore, Player, Team } = ActivityEntities;

async function openMenu({ card, sport, season, entityType, entityId }: TradedPass, trade: Trade) {
  const options: MenuOption<typeof Play | typeof PlayerBoxScore | 'marketdata'>[] = compact([
    { label: 'View plays', icon: 'eye', value: Play },
    { label: 'View performances', icon: 'stats', value: PlayerBoxScore },
    card.showMarketData && { label: 'Market data', icon: 'barChart', value: 'marketdata' },
  ]);
  const choice = await ModalStore.Modals.Menu({
    options,
    header: card.label ? compact([card.label, card.seasonDisplay]).join(' ') : 'Card',
    headerPressParams: { entityType, entityId, sport, season },
  });
  if (!choice.confirmed) return;
  if (choice.value === 'marketdata') return trade.openMarketData();
  Navigation.EntityCollectionDisplay.Push({
    ...{ ...trade.collection, sport, season, entityType: choice.value },
    ...{ hideViewToggle: true, disableFilterControls: true, disableOverallViewChange: true },
    headerLabel: choice.value === Play ? 'Plays' : 'Performances',
    defaultFilter: { entityType, entityId, label: card.label ?? '' },
  });
}

/** A full pass opens a menu of the cards that go with it; a serial number leads to its player or team. */
export function pressTradedPass(traded: TradedPass, trade: Trade): void {
  const { listingType, sport, entityType, entityId } = traded;
  if (listingType === CardMarketplaceListingTypes.UserPassFull) openMenu(traded, trade);
  else if (entityType === Team) Navigation.Team.Push({ sport, teamId: entityId });
  else if (entityType === Player) Navigation.Player.Push({ sport, playerId: entityId });
}
