/*
 * Drives SuggestionSearch with typed words under fake timers and checks what it publishes.
 * Requests for people are held open in a list, so that each test decides when and how they end.
 * Emojis come from the real EmojiStore, whose query must be reset once the word is gone.
 */
import { Api } from '@/api/Api';
import { EmojiStore } from '@/models/fans/EmojiStore';
import { getInlineInfo } from './inlineText';
import { SuggestionSearch } from './SuggestionSearch';

// Replaces the secret storage for everything imported here: reads find nothing and writes do
// nothing.
jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
jest.useFakeTimers();

type Users = Awaited<ReturnType<typeof Api.User.SearchMentions>>;

/**
 * One entry per request, in the order asked, with the means to settle it.
 */
let asked: { query: string; answer(...names: string[]): void; fail(): void }[];
let search: SuggestionSearch;

const type = (word: string) => search.follow(getInlineInfo(word));
/**
 * Matches the delay of the debounce in SuggestionSearch; a longer delay there needs a longer pause
 * here. The async variant also lets promise callbacks run.
 */
const pause = () => jest.advanceTimersByTimeAsync(200);
const shown = () => [search.mentions.map(({ userName }) => userName), search.isLoading];

beforeEach(() => {
  asked = [];
  search = new SuggestionSearch();
  jest.spyOn(Api.User, 'SearchMentions').mockImplementation(
    ({ query }) =>
      new Promise((resolve, fail) => {
        const answer = (...names: string[]) => resolve(names.map((userName) => ({ userName })) as Users);
        asked.push({ query, answer, fail });
      }),
  );
});

test('people are searched once the typing pauses, and a late answer changes nothing', async () => {
  // Both words fall within one delay, so only the last is asked for, as 'm'.
  for (const word of ['@', '@m']) type(word);
  await pause();
  type('@ma');
  await pause();
  expect(asked.map(({ query }) => query)).toEqual(['m', 'ma']);

  asked[0].answer('mo');
  await pause();
  expect(shown()).toEqual([[], true]);
  asked[1].answer('mara');
  await pause();
  expect(shown()).toEqual([['mara'], false]);

  // A failed request ends the loading but keeps the earlier people.
  type('@mar');
  await pause();
  asked[2].fail();
  await pause();
  expect(shown()).toEqual([['mara'], false]);
});

test('a mention that is given up is not searched', async () => {
  type('@m');
  // Giving up the word cancels the waiting call before it reaches the Api.
  type('');
  await pause();
  expect([asked, search.isLoading]).toEqual([[], false]);
});

test('emojis are searched while their word stands, and no longer', async () => {
  await EmojiStore.LoadCatalogue();
  type(':');
  // A bare trigger matches the whole catalogue, cut to the search's limit of 20.
  expect(search.emojis).toHaveLength(20);
  type(':fire');
  expect(search.emojis.map(({ name }) => name)).toContain('fire');
  type('');
  expect([search.emojis, EmojiStore.IsSearching]).toEqual([[], false]);
});
