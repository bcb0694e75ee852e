/*
 * Follows two pending changes through each pair of answers, in both orders of arrival, and checks
 * what is shown meanwhile and what is left in the copy.
 */
import { type Copy, Unsaved } from './Unsaved';

type Follows = readonly string[];

/**
 * Adding through a Set leaves a list that has the name already unchanged.
 */
const follow = (name: string) => (follows: Follows) => [...new Set([...follows, name])];

/** Two changes, and their answers in the order of arrival. */
test.each<[string, [first: boolean, second: boolean], Follows]>([
  ['both are accepted', [true, true], ['news', 'first', 'second']],
  ['only the first is', [true, false], ['news', 'first']],
  ['only the second is', [false, true], ['news', 'second']],
  ['neither is', [false, false], ['news']],
])(
  'two changes hold over the news until they are answered; then, if %s, that remains',
  (_, answers, left) => {
    for (const isOvertaken of [false, true]) {
      let follows: Follows = [];
      const unsaved = new Unsaved<Follows>();
      const copy: Copy<Follows> = {
        sent: () => follows,
        accept: (change) => {
          follows = change(follows);
        },
      };
      const shown = ['first', 'second'].map((name) => unsaved.show(copy, follow(name)));
      follows = ['news'];
      expect(unsaved.over(follows)).toEqual(['news', 'first', 'second']);

      // When the second answer comes first, an accepted change waits: it is written only after the
      // first has ended, so the order of making is kept.
      for (const index of isOvertaken ? [1, 0] : [0, 1]) shown[index].end(answers[index]);
      expect([follows, unsaved.over(follows)]).toEqual([left, left]);
    }
  },
);
