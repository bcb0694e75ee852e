/** @jest-environment node */
import type { AlbumContentRecord } from '../../src/api/records/albums';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { Cards } from '../cards/Cards';
import { toPlainText } from '../richText';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

/**
 * The tests share one backend, so what one changes is still there for the next.
 */
const backend = testBackend();
const [mara, theo] = [seeded.users.mara, seeded.users.theo].map((id) => TestClient.as(backend, id));

// Theo sends all of these. Something he may see but not change gives 403, while a hidden album, or
// a row looked up among his own, gives 404.
test.each([
  ['GET /albums/2/content', {}, 404],
  ['PUT /albums/1', { name: 'Mine' }, 403],
  ['DELETE /cardalbums/1', {}, 403],
  [`PUT /albums/${seeded.playId}/type/${ActivityEntities.Play}/multi`, { albumIds: [1] }, 403],
  ['DELETE /userfeaturedcardrows', { row: 1 }, 404],
])('%s is refused to another person', async (operation, body, status) => {
  expect((await theo.send(operation, body)).status).toBe(status);
});

test('a save names all the albums that hold an item, and captions those that get it', async () => {
  const item = `${seeded.playId}/type/${ActivityEntities.Play}`;
  // Saves, then reads the captions back from the vault as pairs of album id and plain text.
  const captionsAfter = async (albumIds: number[], text: string) => {
    await mara.send(`PUT /albums/${item}/multi`, { albumIds, text });
    const { contents } = (await mara.send(`GET /vault/${item}`)).body;
    return contents.map(({ albumId, caption }: AlbumContentRecord) => [albumId, toPlainText(caption)]);
  };
  const first = 'The one that got away';
  // An empty text leaves the seeded caption alone.
  expect(await captionsAfter([1], '')).toEqual([[1, first]]);
  // Only album 3 gets the item now, so album 1 keeps its caption.
  expect(await captionsAfter([1, 3], 'Ouch')).toEqual([
    [1, first],
    [3, 'Ouch'],
  ]);
  // Both hold the item already, so the text goes to both.
  expect(await captionsAfter([1, 3], 'Still')).toEqual([
    [1, 'Still'],
    [3, 'Still'],
  ]);
});

test('a card that changes hands leaves the galleries and rows of its former owner', async () => {
  const { world } = backend;
  const cardId = seeded.cards.legendary;
  // Transfers in the store alone, without touching galleries or rows, so the gaps below must come
  // from reading.
  world.of(Cards).transfer(world.of(Cards).asked(cardId), world.accounts.asked(seeded.users.theo));

  const { cards } = (await theo.send('GET /cardalbums/1/content')).body.content;
  // The gap stays where the card was, and the next card keeps its place.
  expect(cards['0_0']).toBeUndefined();
  expect(cards['0_1'].card).toMatchObject({ entity: {}, user: { userName: 'mara' } });
  expect((await theo.send(`GET /userfeaturedcards/${seeded.users.mara}?row=1`)).body.cards).toHaveLength(2);
  // The gallery is her own, so this refusal is about the card.
  expect((await mara.send('PUT /cardalbums/1/content', { cards: [{ cardId, row: 0, col: 0 }] })).status).toBe(
    403,
  );
});
