/** @jest-environment node */
import { sumBy } from 'es-toolkit';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { playedSports } from '../games/simulator/createMatch';
import { passRecordOf } from '../passes/Pass';
import { Passes } from '../passes/Passes';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { type Card, kindOf } from './Card';
import { Cards } from './Cards';
import { selectCards } from './selectCards';

const { sport } = seeded;
const backend = testBackend();
let cards: Cards;
let mara: Account;
let theo: Account;

// Asked for once and shared: a card held or moved in one test stays so in the later ones.
beforeAll(() => {
  cards = backend.world.of(Cards);
  [mara, theo] = [seeded.users.mara, seeded.users.theo].map((id) => backend.world.accounts.asked(id));
});

it('finds a seeded card by its id alone, with as many copies as its name says', () => {
  // `asked` gets no sport or season here, so the card's set must follow from the range its id lies
  // in. The copies are then counted by kind among Mara's cards of the current season.
  const copiesOf = (id: number) => {
    const kind = kindOf(cards.asked(id, mara));
    return cards.of(mara, { sport }).filter((card) => kindOf(card) === kind).length;
  };
  const { sevenCopies, threeCopies, twoCopies } = seeded.cards;
  expect([sevenCopies, threeCopies, twoCopies].map(copiesOf)).toEqual([7, 3, 2]);
  expect(() => cards.asked('nonsense')).toThrow('no such card');
});

it('keeps both counts and the slots right through minting, moving and destroying', () => {
  // One order three times over makes three cards of the same kind, so their mint numbers must
  // follow each other.
  const [kept, moved, destroyed] = cards.mint(
    theo,
    Array(3).fill({ moment: cards.asked(seeded.cards.legendary).moment, rarity: 4 }),
  );
  expect(moved.mintNumber).toBe(kept.mintNumber + 1);
  const [trait] = kept.moment.traits;
  cards.fillSlot(kept, trait.id);
  // Both cards have the same owner, category and trait, so this empties the slot of `kept`. The
  // transfer then clears the slot of `moved`, which is why both are expected to be undefined
  // below.
  cards.fillSlot(moved, trait.id);
  cards.transfer(moved, mara);
  cards.destroy(theo, [destroyed]);

  expect([kept.indexTagId, moved.indexTagId]).toEqual([undefined, undefined]);
  expect(() => cards.asked(destroyed.id)).toThrow('no such card');
  // The count on the account is kept by adding and subtracting, so it is compared with a fresh
  // count of the cards in every sport. Asking for a sport also makes its set if there is none yet.
  const held = sumBy(playedSports, (each) => cards.of(theo, { sport: each }).length);
  expect(theo.user.cardCount).toBe(held);
}, 60_000);

it('destroys nothing if one card is locked, held, foreign or named twice', () => {
  const free = cards.asked(seeded.cards.legendary);
  const held = cards.asked(seeded.cards.prestiged);
  // Puts the card on hold for the loop below. A held card does not count as locked, so it is
  // refused for the hold itself.
  cards.hold(mara, held);
  const [ofLockedPass] = cards
    .of(mara, { sport })
    .filter((card) => cards.record(card, mara).entityUntouchable);
  const [foreign] = cards.of(theo, { sport });
  // The free card comes first in each pair, so destroying one by one would already have taken it
  // before the refusal. The last pair names it twice.
  for (const other of [cards.asked(seeded.cards.locked), ofLockedPass, held, foreign, free]) {
    expect(() => cards.destroy(mara, [free, other])).toThrow(/card/);
  }
  expect(free.isDestroyed).toBeFalsy();
});

it.each<[Record<string, string>, (card: Card) => boolean]>([
  [{ rarity: '4', collectingCategoryId: '1' }, (card) => card.rarity === 4 && card.moment.category.id === 1],
  [
    { filterEntityType: ActivityEntities.Team, filterEntityId: '302' },
    ({ moment }) => moment.team.id === 302,
  ],
  [{ filterCustomType: 'ownedTeams' }, ({ moment }) => moment.team.id === seeded.teamId],
  [{ filterRatingBounds: '[4,6]' }, ({ moment }) => moment.value >= 4 && moment.value <= 6],
  [{ filterTagIds: '[304]' }, ({ moment }) => /dunk/i.test(moment.attribution.label)],
])('selects by %j', (query, fits) => {
  // The expected cards come from the same list by a plain test on each card, apart from the
  // query's own way of selecting.
  const all = cards.of(mara, { sport });
  const selected = selectCards(backend.world, all, query, mara);
  // Without this, a query that matches nothing would pass whenever the test on the cards matches
  // nothing either.
  expect(selected).not.toEqual([]);
  // `sort` compares the ids as text. That agrees with the oldest-first order of `all` as long as
  // the ids, all from one set, have equally many digits.
  expect(selected.map(({ id }) => id).sort()).toEqual(all.filter(fits).map(({ id }) => id));
});

it("shows a private pass's nickname to its owner only", () => {
  const pass = backend.world.of(Passes).asked(seeded.passes.private);
  // The same pass is recorded for two viewers: its owner gets the nickname, and the other gets
  // null instead of a missing field.
  expect([mara, theo].map((viewer) => passRecordOf(pass, viewer).nickname)).toEqual(['The Professor', null]);
  expect(mara.user.passes).toContainEqual(
    expect.objectContaining({ id: pass.id, nickname: 'The Professor' }),
  );
});
