/*
 * Times the typing of emoji names letter by letter, once with a bare filter over the whole
 * catalogue and once with the query of the store. The two ways take turns in each round, and each
 * figure is the mean of one keystroke.
 */
import { mapValues } from 'es-toolkit';
import { autorun } from 'mobx';
import { EmojiStore } from '@/models/fans/EmojiStore';
import { type Figures, report } from './support/report';

const Rounds = 15;
/**
 * Each word becomes its prefixes: fire gives f, fi, fir and fire. The four words make 15 + 4 + 11
 * + 11 = 41 keystrokes.
 */
const keystrokes = ['face_with_tears', 'fire', 'flag_greece', 'man_running'].flatMap((word) =>
  [...word].map((_, index) => word.slice(0, index + 1)),
);

test('typing the name of an emoji', async () => {
  await EmojiStore.LoadCatalogue();
  const all = EmojiStore.AllEmojis;
  // The suggestions, and an open picker.
  const stop = autorun(() => [EmojiStore.SearchEmojis, EmojiStore.Rows]);

  const ways: Record<string, (query: string) => unknown> = {
    'a bare filter over names and tags': (query) =>
      all.filter(({ name, tags }) => name.includes(query) || tags?.some((tag) => tag.includes(query))),
    'the store, with rows and comparing': EmojiStore.SetQuery,
  };
  const measured = mapValues(ways, (): Figures[] => []);
  for (let round = 0; round < Rounds; round++) {
    for (const [name, type] of Object.entries(ways)) {
      const start = performance.now();
      for (const query of keystrokes) type(query);
      measured[name].push({ ms: (performance.now() - start) / keystrokes.length });
    }
  }
  // Must come after the rounds, since the autorun is what has the store's results worked out on
  // each change.
  stop();
  report(`One keystroke in ${all.length} emojis`, measured);
});
