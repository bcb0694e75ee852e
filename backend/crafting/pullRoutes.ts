/*
 * Lets a person see how many free cards wait for them and reveal these one by one. The list tells
 * only the id and sport of a pull, as its card is not drawn until the reveal. A separate route for
 * development grants further pulls.
 */
import type { CardPullInfo, EntityCard } from '../../src/api/records/cards';
import type { SuccessAnswer } from '../../src/api/records/common';
import type { SportTypes } from '../../src/constants/SharedConstants';
import { Cards } from '../cards/Cards';
import { lookOf, rarities } from '../cards/rarities';
import { seeded } from '../seeded';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Pulls } from './Pulls';

/**
 * Worked out once when the module loads, since the looks depend on the rarities alone and not on
 * the person.
 */
const designs = rarities.map(({ level }) => lookOf(level).design);

export function pullRoutes(route: Route, world: World): void {
  const pulls = world.of(Pulls);
  const cards = world.of(Cards);

  route('GET /cardpulls', ({ account }): { info: CardPullInfo } => {
    const waiting = pulls.waiting(account);
    return {
      info: {
        pulls: waiting.map(({ id, sport }) => ({ id, sportLabel: sport })),
        detailText: 'Each pull is one free card, of any rarity.',
        callToAction: 'Tap the card to reveal it',
        backgroundSources: designs.map(({ background }) => background),
        traitSources: designs.flatMap(({ trait }) => trait ?? []),
      },
    };
  });

  // Sending this again for the same pull answers with the same card, because reveal keeps what it
  // minted.
  route('PUT /cardpulls/:cardPullId', ({ account, params }): { card: EntityCard } => ({
    card: cards.record(pulls.reveal(account, params.cardPullId), account),
  }));
}

export function pullDevRoutes(route: Route, world: World): void {
  route('POST /_dev/pulls', ({ body }): SuccessAnswer => {
    // A missing body or field falls back to the seeded person and sport, so an empty request
    // works.
    const { userId = seeded.users.mara, sport = seeded.sport } =
      body<{ userId: string; sport: SportTypes }>() ?? {};
    world.of(Pulls).grant(world.accounts.asked(userId), world.of(Cards).set({ sport }).sport);
    return { success: true };
  });
}
