import type { CardAlbumSlot, FeaturedCardRecord } from '../../src/api/records/albums';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Cards } from '../cards/Cards';
import { passRecordOf } from '../passes/Pass';
import { Passes } from '../passes/Passes';
import type { World } from '../World';

/** A card and a pass may share an id. */
export type CardName = Pick<CardAlbumSlot, 'cardId' | 'isUserPass'>;

/** A card or a pass that somebody shows. Nothing if it is not theirs, or no longer. */
export function shownCard(
  world: World,
  owner: Account,
  { cardId, isUserPass }: CardName,
  viewer?: Account,
): FeaturedCardRecord | undefined {
  if (isUserPass) {
    const pass = world
      .of(Passes)
      .of(owner)
      .find(({ id }) => id === Number(cardId));
    return pass && { ...passRecordOf(pass, viewer), displayType: ActivityEntities.UserPass };
  }
  const card = world.of(Cards).find(cardId);
  if (!card || card.isDestroyed || card.owner !== owner) return undefined;
  return { ...world.of(Cards).record(card, viewer), displayType: ActivityEntities.Card };
}
