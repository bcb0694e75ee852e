/** @jest-environment node */
import { ActivityEntities, CardMarketplaceListingTypes } from '../../src/constants/SharedConstants';
import { Cards } from '../cards/Cards';
import { Fans } from '../comments/Fans';
import { Balances } from '../currency/Balances';
import { cardLot } from '../marketplace/Lot';
import { usualPriceOf } from '../marketplace/prices';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { Offers } from './Offers';
import { offersDomain } from './offersDomain';

const { users } = seeded;
const { sevenCopies } = seeded.cards;

/**
 * One backend serves all the tests below, so what one changes the next one sees. The first three
 * therefore make their offers on different cards: sevenCopies, then the ids one and two above it.
 */
const backend = testBackend();
const [mara, theo, ines] = [users.mara, users.theo, users.ines].map((id) => TestClient.as(backend, id));

const accountOf = (name: 'mara' | 'theo' | 'ines') => backend.world.accounts.asked(users[name]);
/**
 * Read anew on each call, mara's first, so that a test can compare before and after.
 */
const balances = () => (['mara', 'theo'] as const).map((name) => accountOf(name).user.virtualCurrencyBalance);
const held = (name: 'theo' | 'ines') => backend.world.of(Balances).held(accountOf(name));

const offer = (client: TestClient, cardId: number, offerAmount: number) =>
  client.send('POST /cardmarketplaceoffers', {
    listingType: CardMarketplaceListingTypes.Card,
    cardId,
    offerAmount,
    durationInHours: 24,
  });
const act = async (client: TestClient, id: number, action: string, body?: object) =>
  (await client.send(`PUT /cardmarketplaceoffers/${id}/${action}`, body)).body.success;
/**
 * Gives the names of the flags that are set, so an expected list also proves that the others are
 * off.
 */
const flagsOf = async (client: TestClient, id: number) => {
  const { offer: record } = (await client.send(`GET /cardmarketplaceoffers/${id}`)).body;
  return ['canToggle', 'canCounter', 'canCancel'].filter((flag) => record[flag]);
};

test('offer, counter, accept: card and Zib change hands once, and a rival gets their hold back', async () => {
  const [maras, theos] = balances();
  const { id } = (await offer(theo, sevenCopies, 30)).body.offer;
  // A rival offer for the same card: its hold of 25 has to end when the card goes to theo.
  await offer(ines, sevenCopies, 25);
  expect([held('theo'), held('ines')]).toEqual([30, 25]);
  expect([await flagsOf(mara, id), await flagsOf(theo, id)]).toEqual([
    ['canToggle', 'canCounter'],
    ['canCancel'],
  ]);
  // Theo proposed the amount, so accepting it is out of turn and gives success false. Ines is no
  // party to the offer and gets a 403 instead.
  expect(await act(theo, id, 'accept')).toBe(false);
  expect((await ines.send(`PUT /cardmarketplaceoffers/${id}/accept`)).status).toBe(403);

  // A counter has to be above the 30 offered, so 30 itself is refused and 45 passes. After it the
  // turn flags change sides.
  expect(await act(mara, id, 'counter', { counterAmount: 30 })).toBe(false);
  expect(await act(mara, id, 'counter', { counterAmount: 45 })).toBe(true);
  expect([await flagsOf(mara, id), await flagsOf(theo, id)]).toEqual([['canCancel'], ['canToggle']]);
  // The calls are awaited one after the other: mara now waits on her own counter, theo accepts it,
  // and his second accept finds the offer closed.
  expect([
    await act(mara, id, 'accept'),
    await act(theo, id, 'accept'),
    await act(theo, id, 'accept'),
  ]).toEqual([false, true, false]);

  expect(backend.world.of(Cards).asked(sevenCopies).owner).toBe(accountOf('theo'));
  // The counter of 45 is what is paid, not the first 30, and neither buyer has anything held any
  // more.
  expect([...balances(), held('theo'), held('ines')]).toEqual([maras + 45, theos - 45, 0, 0]);
  const { items } = (
    await theo.send(`GET /marketplace/fmv/${sevenCopies}/recent-activity?mineOnly=true&statuses=sold`)
  ).body;
  expect(items[0]).toMatchObject({
    amountDisplay: '45',
    mineAccentColor: 'green',
    navigation: { offerId: id },
  });
});

test('a higher offer takes the place of the first, and its hold ends with its time', async () => {
  const cardId = sevenCopies + 1;
  await offer(theo, cardId, 30);
  // The same amount again is refused with a 400. A higher one replaces the first, so 40 is held
  // and not 30 + 40 = 70.
  expect((await offer(theo, cardId, 30)).status).toBe(400);
  const { id } = (await offer(theo, cardId, 40)).body.offer;
  expect(held('theo')).toBe(40);
  // The index works because ids are given out from 1 in the order of the list. The new end lies in
  // 1970, so the offer has run out at once.
  backend.world.of(Offers).all[id - 1].expiresAt = new Date(0).toISOString();
  expect([await act(mara, id, 'accept'), held('theo')]).toEqual([false, 0]);
});

test('a counter that the buyer cannot pay stays open', async () => {
  const { id } = (await offer(theo, sevenCopies + 2, 30)).body.offer;
  // The counter is far above what theo can pay. His failed accept leaves the offer open and still
  // his to answer, and the lack of canCounter shows that the counter stands.
  await act(mara, id, 'counter', { counterAmount: 9_000_000 });
  expect([await act(theo, id, 'accept'), await flagsOf(theo, id)]).toEqual([false, ['canToggle']]);
});

test('an offer for a pass lists the cards that go along, also once they have', async () => {
  // This offer comes from the seeds, which hold an open one for mara's pass.
  const { offers } = (await mara.send('GET /cardmarketplace/user/offers?view=incoming&status=open')).body;
  const { id, sport, season, entityType, entityId } = offers.find(
    (each: { isUserPass?: boolean }) => each.isUserPass,
  );
  const path = `/collectingcards/${sport}/season/${season}/entity/${ActivityEntities.Play}/user/${seeded.users.mara}/cards`;
  const count = async (query = '') =>
    (await mara.send(`GET ${path}?filterEntityType=${entityType}&filterEntityId=${entityId}${query}`)).body;
  const { cards, cardCount } = await count();
  // An untouchable card does not go along with the pass, so the offer covers one card fewer than
  // mara has.
  await mara.send(`PUT /collecting/${cards[0].id}/untouchable`);
  expect((await count(`&offerId=${id}`)).cardCount).toBe(cardCount - 1);
  expect(await act(mara, id, 'accept')).toBe(true);
  // After the sale the offer still lists the cards that went, while mara's own count is down to
  // the one untouchable card.
  expect([(await count(`&offerId=${id}`)).cardCount, (await count()).cardCount]).toEqual([cardCount - 1, 1]);
});

// The shares fall on the three sides of a fan's limits: the full price is accepted, anything from
// half of it upwards is countered, and less is declined.
test.each([
  [1, { status: 'accepted' }],
  [0.7, { status: 'open', counter: expect.any(Number) }],
  [0.3, { status: 'rejected' }],
])('a fan answers %d times the usual price', (share, expected) => {
  const { world } = backend;
  const cards = world.of(Cards);
  const { moment } = cards.asked(sevenCopies);
  // A fresh card is minted for a fan, so that the seller who has to answer is a fan.
  const lot = cardLot(cards.mint(world.of(Fans).all[0], [{ moment, rarity: 1 }])[0]);
  // Rounded up, so that a share of 1 never lands just below the usual price, where the fan would
  // counter.
  const made = world.of(Offers).make(accountOf('ines'), lot, Math.ceil(usualPriceOf(lot) * share), 24, {});
  // Puts the last change far enough back that the fan's thinking time is over when the tick runs.
  made.changedAt = new Date(0).toISOString();
  offersDomain.tick?.(world);
  expect(made).toMatchObject(expected);
});
