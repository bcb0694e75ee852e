/** @jest-environment node */
import { sumBy } from 'es-toolkit';
import { AllEmojis } from '../../src/constants/Emojis';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

/**
 * Both cases run against this one backend, so what the first leaves behind is still there for the
 * second.
 */
const backend = testBackend();
const mara = TestClient.as(backend, seeded.users.mara);

describe.each([
  ['playerBoxScore', seeded.playerBoxScoreId, '/performancevaluebreakdown', { playerId: seeded.playerId }],
  [
    'teamBoxScore',
    seeded.teamBoxScoreId,
    '/teamboxscores/performancevaluebreakdown',
    { teamId: seeded.teamId },
  ],
])('a %s', (name, id, breakdownPath, whose) => {
  const path = `/${name.toLowerCase()}s/${id}`;
  const card = async () => (await mara.send(`GET ${path}/light`)).body;

  it('keeps the last reaction of a person while the game goes on', async () => {
    // Two are sent by the same person because the second has to replace the first.
    for (const emojiId of [AllEmojis.Brick, AllEmojis.Pin]) await mara.send(`POST ${path}/emojis/${emojiId}`);
    // The game moves on before the card is read, so the reaction has to outlast that step.
    backend.world.schedule.playOn(backend.world.schedule.asked(seeded.liveGame));
    const { [name]: boxScore, emojiUsages } = await card();
    expect(boxScore).toMatchObject(whose);
    expect(emojiUsages).toEqual([{ [`${name}Id`]: id, emojiId: AllEmojis.Pin }]);
    expect(boxScore.emojis).toContainEqual(expect.objectContaining({ emojiId: AllEmojis.Pin, count: 1 }));
    // The replaced emoji must be gone from the list, not left there with a count of 0.
    expect(boxScore.emojis).not.toContainEqual(expect.objectContaining({ emojiId: AllEmojis.Brick }));
  });

  it('has a rating that its plays add up to', async () => {
    const { items, info } = (await mara.send(`GET ${breakdownPath}/${id}`)).body;
    expect(info.rating).toBe((await card())[name].value);
    // With a rating of 0, an empty list of items would pass the sum below.
    expect(info.rating).not.toBe(0);
    expect(sumBy<{ value: number }>(items, ({ value }) => value)).toBeCloseTo(info.rating);
  });
});
