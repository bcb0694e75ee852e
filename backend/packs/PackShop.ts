/*
 * Works out which packs a person can have and what they cost now, from the packs opened so far,
 * the reservations and the schedule. Packs come from three places: a season's shelf, a single
 * player or team, and a single game. The method asked chooses among them for a request, and a
 * reservation is a game's pack with other terms. A pack that cannot be had may still be returned
 * with an objection, so whoever sells or opens one has to look at that first.
 */
import type { Id } from '../../src/api/records/common';
import { ActivityEntities, type SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { SetKey } from '../cards/CardSet';
import { Cards } from '../cards/Cards';
import { isOf, momentsOf } from '../cards/Moment';
import type { Match } from '../games/simulator/Match';
import { nameOf } from '../passes/Pass';
import { Seasons } from '../seasons/Seasons';
import { found } from '../server/found';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import type { PackOffer } from './PackOffer';
import { Packs } from './Packs';
import { type Reservation, Reservations } from './Reservations';

/** How a request names a pack. */
export interface PackWish {
  /**
   * All are optional, because each kind of pack needs others: a reservation needs only its id, a
   * player's pack needs the entity as well as the season.
   */
  sport?: string;
  season?: Id;
  gameId?: Id;
  entityId?: Id;
  reservationId?: Id;
}

const threeCards = [1, 1, 1];
/**
 * The 2 at the end is what keeps the promise of at least one Uncommon card.
 */
const fiveCards = [1, 1, 1, 1, 2];

const titleOf = ({ game }: Match) => `${game.awayTeam.key} @ ${game.homeTeam.key}`;

/** Which packs there are, and what they cost by now. */
export class PackShop {
  private readonly world: World;

  constructor(world: World) {
    this.world = world;
  }

  /** The person's reserved ones first. */
  shelf(account: Account, key: SetKey): PackOffer[] {
    const { sport, season, moments } = this.world.of(Cards).set(key);
    // Holds the packs that everybody opened in this season. The starter pack looks for the person
    // among the openers, while the price of the performance pack counts them all.
    const opened = this.world.of(Packs).opened(key);
    const sold = (kind: string) => opened.filter((pack) => pack.kind === kind);
    // Spread first into each pack of the shelf, so that a later field, such as the performance
    // pack's own moments, replaces it.
    const plain = { sport, season, moments: () => moments };
    // Reservations are kept for all games together, so those of another sport or season are taken
    // out here.
    const reserved = this.world
      .of(Reservations)
      .of(account)
      .map((reservation) => this.reserved(reservation))
      .filter((offer) => offer.sport === sport && offer.season === season);
    // The performance pack costs 150 and 10 more for each one opened this season: after seven it
    // is 150 + 10 * 7 = 220.
    return [
      ...reserved,
      {
        ...{ ...plain, kind: 'general', name: 'General Pack', cost: 100, leastRarities: fiveCards },
        description: 'Five cards from this season, at least one of them Uncommon or better.',
      },
      {
        ...{ ...plain, kind: 'starter', name: 'Starter Pack', cost: 0, leastRarities: threeCards },
        description: 'Three cards to begin the season with.',
        objection: sold('starter').some(({ opener }) => opener === account)
          ? 'You have had this season’s starter pack.'
          : undefined,
      },
      {
        ...{ ...plain, kind: 'performance', name: 'Performance Pack', leastRarities: [1, 2, 3] },
        description: 'Three cards of whole games, at least one of them Rare or better.',
        cost: 150 + 10 * sold('performance').length,
        isCostDynamic: true,
        // Narrows the draw to whole-game performances, which the description promises.
        moments: () => moments.filter(({ entityType }) => entityType === ActivityEntities.PlayerBoxScore),
      },
      {
        ...{ ...plain, kind: 'premium', name: 'Premium Pack', cost: 600, leastRarities: [1, 2, 2, 3, 4] },
        description: 'Five cards and a booster. The last card is Epic or better.',
        hasBooster: true,
        isWarned: true,
      },
      {
        ...{ ...plain, kind: 'founders', name: 'Founders Pack', cost: 250, leastRarities: [3, 3, 3] },
        description: 'Three cards, all of them Rare or better.',
        objection: 'Sold out for this season.',
      },
    ];
  }

  /** None for a player or a team whose last games hold nothing that is worth a card. */
  ofEntity(key: SetKey, entityType: string | undefined, entityId: Id | undefined): PackOffer[] {
    const { directory, schedule } = this.world;
    const isTeam = entityType === ActivityEntities.Team;
    // An id that is missing or not a number becomes NaN and finds nobody, so the answer is an
    // empty list and not an error.
    const who = (isTeam ? directory.teams : directory.players).get(Number(entityId));
    if (!who || who.sport !== key.sport) return [];
    const season = this.world.of(Seasons).yearOf(key.season);
    // Only players have a position. A player's games are found through their team, a team's
    // through its own id.
    const teamId = 'position' in who ? who.teamId : who.id;
    // Takes the team's last three regular fixtures as the season lists them, or fewer if there are
    // not that many, and keeps the moments that belong to this player or team.
    const moments = schedule.archive
      .season(key.sport, season)
      .regularFixtures.filter(({ home, away }) => home.id === teamId || away.id === teamId)
      .slice(-3)
      .flatMap(({ id }) => momentsOf(schedule.numbered(id)))
      .filter((moment) => isOf(moment, String(entityType), who.id));
    if (moments.length === 0) return [];
    return [
      {
        ...{
          sport: key.sport,
          season,
          entityId: who.id,
          name: nameOf(who),
          cost: 200,
          leastRarities: threeCards,
        },
        kind: isTeam ? 'team' : 'player',
        description: `Three plays or performances of ${nameOf(who)}. Each raises the level of your card.`,
        // Gives the list found above, so it is not worked out again when the cards are drawn.
        moments: () => moments,
      },
    ];
  }

  /**
   * The price starts at 80 and rises by 5 for each pack sold, so after four it is 80 + 5 * 4 =
   * 100. A game with none left still gets an offer, with an objection on it.
   */
  ofGame(match: Match): PackOffer {
    const reservations = this.world.of(Reservations);
    return {
      ...{ kind: 'game', sport: match.game.sport, season: Number(match.game.season), match },
      name: titleOf(match),
      description: 'Five cards from this game alone.',
      leastRarities: fiveCards,
      cost: 80 + 5 * reservations.soldOf(match),
      isCostDynamic: true,
      objection: reservations.leftOf(match) > 0 ? undefined : 'This game has no packs left.',
      // Read when it is called and not when the offer is made, so a draw sees the game as it is by
      // then.
      moments: () => momentsOf(match),
    };
  }

  /**
   * Finds the one pack that a request means. A reservation id goes before everything else, and the
   * kind is then not looked at.
   */
  asked(account: Account, kind: string, wish: PackWish): PackOffer {
    const key = { sport: wish.sport as SportTypes, season: wish.season };
    if (wish.reservationId) {
      // Searches only the person's own reservations, so the id of someone else's is treated like
      // one that does not exist.
      const own = this.world.of(Reservations).all.filter(({ owner }) => owner === account);
      return this.reserved(found(own, String(wish.reservationId), 'reservation'));
    }
    if (kind === 'game') return this.ofGame(this.world.schedule.asked(wish));
    // Every kind other than 'team' is looked up as a player; the comparison of kinds below still
    // has to match.
    const entityType = kind === 'team' ? ActivityEntities.Team : ActivityEntities.Player;
    const offers = wish.entityId ? this.ofEntity(key, entityType, wish.entityId) : this.shelf(account, key);
    const offer = offers.find((each) => each.kind === kind);
    // Also reached when the kind and the rest of the wish do not fit, such as 'team' without an
    // entity, since the shelf holds no such pack.
    if (!offer) throw new Refusal(404, 'There is no such pack.');
    return offer;
  }

  /**
   * Builds on the game's current offer and replaces its terms: a reserved pack costs nothing more
   * to open. The objection is replaced even by undefined, so a game that has no packs left does
   * not block one already reserved. Having opened it goes before having to wait.
   */
  private reserved({ id, match, isOpened }: Reservation): PackOffer {
    const wait = match.isOver ? undefined : 'It can be opened once the game is over.';
    const objection = isOpened ? 'You have opened this pack.' : wait;
    return { ...this.ofGame(match), reservationId: id, cost: 0, isCostDynamic: false, objection };
  }
}
