/*
 * Runs short series of actions against FavoriteBadges, with the server call mocked, and compares
 * the last order sent with the one expected.
 */
import { range } from 'es-toolkit';
import { Api } from '@/api/Api';
import { FavoriteBadges } from './FavoriteBadges';

/**
 * The action is the name of the method called. Clear takes no badge, so its id has no effect.
 */
type Step = [action: 'Add' | 'Swap' | 'Remove' | 'Clear', id: number];

const badge = (id: number) => ({ id, label: '' });

// biome-ignore format: a table
const cases: [string, number, Step[], number[] | undefined][] = [
  ['a 25th takes the last place', 24, [['Add', 99]], [...range(1, 24), 99]],
  ['a favourite moves to the end of a full list', 24, [['Add', 1]], [...range(2, 25), 1]],
  ['two change places', 3, [['Swap', 1], ['Swap', 3]], [3, 2, 1]],
  ['the same one twice sends nothing', 3, [['Swap', 1], ['Swap', 1], ['Swap', 2]], undefined],
  ['a removed one is no longer selected', 3, [['Swap', 1], ['Remove', 1], ['Swap', 2], ['Swap', 3]], [3, 2]],
  ['a reset alone sends nothing', 3, [['Clear', 0]], undefined],
];

test.each(cases)('%s', async (_name, count, steps, sent) => {
  // The spy outlives a case, so its calls are cleared; otherwise the cases that send nothing would
  // see an earlier call.
  const update = jest.spyOn(Api.User, 'UpdateBadgePriority').mockClear().mockResolvedValue(true);
  const favorites = new FavoriteBadges(async () => []);
  // For 3 this gives 3, 2, 1, 0: the wrong order, which Set has to sort, and a priority of 0,
  // which it has to drop.
  const badges = range(count, -1, -1).map((id) => ({ ...badge(id), priority: id }));
  favorites.Set([{ category: '', badges }]);
  for (const [action, id] of steps) {
    favorites[action](badge(id));
    // Lets pending promises settle before the next step.
    await new Promise((resolve) => setTimeout(resolve));
  }
  // Undefined on both sides when nothing was sent.
  expect(update.mock.lastCall?.[0].badgePriority).toEqual(
    sent?.map((id, index) => ({ id, priority: index + 1 })),
  );
});
