/** @jest-environment node */
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

const backend = testBackend();

// Each row names the list's path, the field of the answer that holds it, and the view.
test.each([
  ['plays', 'plays', 'Top'],
  ['performances', 'playerBoxScores', 'Recent'],
  ['performances', 'playerBoxScores', 'Lowest'],
])(
  "the second page of a squad's %s (%s, %s) goes on from the first",
  async (list, field, view) => {
    const mara = TestClient.as(backend, seeded.users.mara);
    const page = async (cursor = {}) => {
      const query = new URLSearchParams({ view, viewFrame: 'Week', ...cursor });
      return (await mara.send(`GET /squads/${seeded.squadId}/${list}?${query}`)).body[field];
    };
    const first = await page();
    // The plays route reads beforeCreatedAt and the performances route beforeDateTime, so one
    // cursor carries both. A field that the record lacks is sent as the text "undefined".
    const { id, value, createdAt, dateTime } = first.at(-1);
    const second = await page({
      beforeId: id,
      beforeValue: value,
      beforeCreatedAt: createdAt,
      beforeDateTime: dateTime,
    });
    expect(second).not.toEqual([]);
    // The sizes agree only if no id comes twice, within a page or across the two.
    expect(new Set([...first, ...second].map((each) => each.id)).size).toBe(first.length + second.length);
  },
  60_000,
);
