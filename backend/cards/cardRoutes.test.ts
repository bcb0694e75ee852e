/** @jest-environment node */
import type { EntityCard } from '../../src/api/records/cards';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { Cards } from './Cards';
import { momentsOf } from './Moment';

const { legendary, locked, sevenCopies, twoCopies } = seeded.cards;

/**
 * The tests share this one world and change it: after the sale test, two of Mara's cards are gone.
 */
const backend = testBackend();
const mara = TestClient.as(backend, seeded.users.mara);

test.each([
  [ActivityEntities.Play, 'plays', 'play', seeded.games.NHL.final],
  [ActivityEntities.PlayerBoxScore, 'playerboxscores', 'playerBoxScore', seeded.games.MLB.final],
])(
  'the page of a %s counts its cards, also before anybody has asked for cards',
  async (type, path, field, game) => {
    const match = backend.world.schedule.numbered(game.gameId);
    const ids = momentsOf(match)
      .filter(({ entityType }) => entityType === type)
      .map(({ entityId }) => entityId);
    const counts = [];
    // The pages are read before this test calls mintedFrom, so their counts cannot lean on a
    // lookup made here.
    for (const id of ids) counts.push((await mara.send(`GET /${path}/${id}`)).body[field].cardCount);
    const minted = (entityId: number) =>
      backend.world.of(Cards).mintedFrom({ ...match.game, entityType: type, entityId });
    expect(counts).toEqual(ids.map((id) => minted(id).length));
    // Without this, a game whose cards were never minted would pass, as zeros equal zeros. With no
    // ids at all, Math.max gives -Infinity and fails too.
    expect(Math.max(...counts)).toBeGreaterThan(0);
  },
);

test('a sale pays what was offered, once; one locked card refuses all of it', async () => {
  const account = backend.world.accounts.asked(seeded.users.mara);
  const { virtualCurrencyBalance, cardCount = 0 } = account.user;
  const cardIds = [String(twoCopies), locked];
  const sell = async () => (await mara.send('PUT /quicksellcardsbulk', { cardIds })).body.success;
  // The objection is asked for the selection as a whole, so the one lock also keeps the other card
  // from being sold.
  expect(await sell()).toBe(false);

  // The route toggles, so this call takes the lock off.
  await mara.send(`PUT /collecting/${locked}/untouchable`);
  const { info } = (await mara.send('POST /quicksellcardsbulkinfo', { cardIds })).body;
  // The second sale meets cards that are already destroyed. It must change nothing, which is why
  // one amount and two cards are expected below.
  expect([await sell(), await sell()]).toEqual([true, false]);
  expect(account.user).toMatchObject({
    virtualCurrencyBalance: virtualCurrencyBalance + Number(info.amountDisplay.replace(',', '')),
    cardCount: cardCount - 2,
  });
  expect((await mara.send(`GET /collectingcards/${locked}`)).status).toBe(404);
});

test("nobody locks or sells another's card", async () => {
  const ines = TestClient.as(backend, seeded.users.ines);
  expect((await ines.send(`PUT /collecting/${legendary}/untouchable`)).status).toBe(403);
  // A lock on a foreign card is refused by status, while a sale returns its objection as an answer
  // with success false.
  expect((await ines.send(`PUT /quicksellcard/${legendary}`)).body.success).toBe(false);
});

test("a play's cards come in both orders, and the viewer's alone", async () => {
  const { entityType, entityId } = backend.world.of(Cards).asked(sevenCopies).moment;
  // Calls itself with the offset moved on by what has come, until a page is empty. A list of 7
  // takes two requests, the second of them empty.
  async function list(view: string, offset = 0): Promise<EntityCard[]> {
    const path = `/collectingcards/${entityType}/entityId/${entityId}?view=${view}&offset=${offset}`;
    const { cards } = (await mara.send(`GET ${path}`)).body;
    return cards.length > 0 ? [...cards, ...(await list(view, offset + cards.length))] : [];
  }
  const latest = await list('latest');
  expect(latest.length).toBeGreaterThanOrEqual(7);
  // An exact mirror is expected even where cards share a createdAt, since the route turns one
  // sorted list around and does not sort a second way.
  expect(await list('oldest')).toEqual([...latest].reverse());
  expect(await list('owned')).toEqual(latest.filter(({ userId }) => userId === seeded.users.mara));
});
