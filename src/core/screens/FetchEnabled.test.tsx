/*
 * Mounts a small screen under `FetchEnabled` and follows its flags through loads, refreshes,
 * failures, account switches and closing. The mock `load` answers for the default request, each
 * drawing writes the flags as words into `seen`, and `scoresScreen` lets a test call the instance
 * directly. The mocks and `seen` are reset before each test, but the account id and `shownTurn`
 * carry over from one test to the next.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { RequestError } from '@/api/RequestError';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { presentTurn, shownTurn } from './AccountFollower';
import { FetchEnabled, type FetchHandlers, type FetchOptions } from './FetchEnabled';
import { ScreenComponent } from './ScreenComponent';

// Jest lifts this call above the imports, so the factory has to require mobx itself. The store
// must be observable, or the account follower would not notice a changed `UserId`.
jest.mock('@/core/accounts/AuthStore', () => ({ AuthStore: require('mobx').observable({ UserId: 'mara' }) }));

interface Props {
  defaultRequest?: string;
}

const load = jest.fn<Promise<{ scores: string[] }>, [FetchOptions]>();
const handleError = jest.fn();
const seen: string[] = [];
let scoresScreen: Scores;

/**
 * Decorators apply from the bottom up: `observer` wraps the plain class, and the fetching wrapper
 * extends the result.
 */
@FetchEnabled
@observer
class Scores extends ScreenComponent<Props> {
  @observable accessor scores: string[] = [];

  constructor(props: Props) {
    super(props);
    scoresScreen = this;
  }

  Fetch = { Default: load, Settled: async () => 2 };
  HandleFetch: FetchHandlers<Scores> = {
    Default: ({ scores }) => {
      this.scores = scores;
      // Thrown after the scores are assigned, this stands for an answer that arrives well but
      // breaks its handler.
      if (!scores.length) throw new Error('a match has no scores');
    },
    Settled: () => {},
  };
  HandleFetchError = { Default: handleError };

  override render() {
    // Here 'loaded' means `HasFetched`, which is also set when the handler throws.
    // `Load().HasLoaded` is stricter and needs a handler that succeeded.
    const state = [
      this.Fetching.Default && 'loading',
      this.Refreshing.Default && 'refreshing',
      this.FetchFailed.Default && 'failed',
      this.HasFetched.Default && 'loaded',
      ...this.scores,
    ].filter(Boolean);
    seen.push(state.join(' '));
    return <p>{state.join(' ')}</p>;
  }
}

beforeEach(() => {
  seen.length = 0;
  handleError.mockReset();
  load.mockReset().mockResolvedValue({ scores: ['3:1'] });
  jest.spyOn(console, 'log').mockImplementation();
});

const shown = () => screen.getByText(/.*/, { selector: 'p' }).textContent;
/**
 * An empty async act lets the waiting promise callbacks run and React draw their results.
 */
const settle = () => act(async () => {});

test('goes from loading to loaded, and through a refresh, without a state between', async () => {
  render(<Scores />);
  await settle();
  load.mockResolvedValue({ scores: ['3:2'] });
  act(() => void scoresScreen.Request('Default', { isRefresh: true }));
  await settle();
  act(() => void scoresScreen.Request('Default', { isRefresh: true, silentRefresh: true }));
  await settle();
  // The first entry is the drawing before the mount. Flags and scores change in one action, so no
  // entry shows 'loaded' without its score, and the silent refresh differs from the visible one
  // only by the missing 'refreshing'.
  expect(seen).toEqual([
    '',
    'loading',
    'loaded 3:1',
    'loading refreshing loaded 3:1',
    'loaded 3:2',
    'loading loaded 3:2',
    'loaded 3:2',
  ]);
});

// `HasFetched` is set before the handler runs, so a broken handler leaves 'failed loaded' and a
// rejected request only 'failed'.
test.each([
  ['the request', () => load.mockRejectedValue(new Error('offline')), 'failed'],
  ['its handler', () => load.mockResolvedValue({ scores: [] }), 'failed loaded'],
])('shows a failure of %s until the next try', async (_part, breakIt, state) => {
  breakIt();
  render(<Scores />);
  await settle();
  expect(shown()).toBe(state);
  expect(handleError).toHaveBeenCalledTimes(1);

  load.mockResolvedValue({ scores: ['1:0'] });
  await act(() => scoresScreen.Request());
  expect(shown()).toBe('loaded 1:0');
});

/** Leaves each request under way until the test answers it. */
function holdAnswers() {
  // In the order of the requests: index 0 belongs to the one that the mount sends.
  const answers: ((...scores: string[]) => Promise<void>)[] = [];
  load.mockImplementation(
    () => new Promise((resolve) => answers.push((...scores) => act(async () => resolve({ scores })))),
  );
  return answers;
}

test.each<[string, FetchOptions, string]>([
  ['never stands under a newer request', {}, 'loaded new'],
  ['counts beside a request with another key', { key: 'March' }, 'loaded old'],
])('a late answer %s', async (_, options, state) => {
  const answers = holdAnswers();
  render(<Scores />);
  act(() => void scoresScreen.Request('Default', options));
  // The newer request is answered first. Without a key it has displaced the older one, whose
  // answer is then ignored; with 'March' both count, and the one that arrives last stands.
  await answers[1]('new');
  await answers[0]('old');
  expect(shown()).toBe(state);
});

test('a next page that overtakes a refresh starts from the beginning in its place', () => {
  holdAnswers();
  render(<Scores />);
  act(() => void scoresScreen.Request('Default', { isRefresh: true }));
  // This request has the same missing key as the refresh, so it displaces it and takes over its
  // `isRefresh`.
  act(() => void scoresScreen.Request());
  expect(load.mock.lastCall?.[0].isRefresh).toBe(true);
});

test('after a reset that fails, the old content does not pass for the new, and a retry replaces it', async () => {
  render(<Scores />);
  await settle();
  load.mockRejectedValueOnce(new Error('offline'));
  await act(() => scoresScreen.Request('Default', { isReset: true }));
  expect(scoresScreen.Load()).toMatchObject({ HasLoaded: false, HasFailed: true });
  // Retry repeats the options of the failed request, so the reset is again a refresh from the
  // start.
  await act(async () => scoresScreen.Load().Retry());
  expect(load.mock.lastCall?.[0].isRefresh).toBe(true);
  expect(scoresScreen.Load()).toMatchObject({ HasLoaded: true, HasFailed: false });
});

test.each([
  ['is renewed when the connection returns', new Error('offline'), 'loaded 2:0'],
  ['stays for good if it is gone', new RequestError(404), 'failed loaded 3:1'],
])('a pull that fails keeps the content and says so; what is shown %s', async (_, error, state) => {
  render(<Scores />);
  await settle();
  // With an error handler the component would deal with the failure itself: no toast, and no
  // repeat when the connection returns.
  Object.assign(scoresScreen, { HandleFetchError: undefined });
  load.mockRejectedValueOnce(error);
  await act(() => scoresScreen.Request('Default', { isRefresh: true }));
  // `Load` also marks the request as shown, without which the return of the connection would not
  // repeat it.
  expect(scoresScreen.Load()).toMatchObject({ HasLoaded: true, HasFailed: false });
  expect(ToastStore.toasts.length).toBe(1);
  load.mockResolvedValue({ scores: ['2:0'] });
  await act(async () => window.dispatchEvent(new Event('online')));
  expect(shown()).toBe(state);
});

test('a next page that fails says so, and is asked for as such when the connection returns', async () => {
  render(<Scores />);
  await settle();
  Object.assign(scoresScreen, { HandleFetchError: undefined });
  // Called only for its side effect: it marks the request as shown.
  scoresScreen.Load();
  load.mockRejectedValueOnce(new Error('offline'));
  await act(() => scoresScreen.Request('Default', { isNextPage: true }));
  expect(ToastStore.toasts.length).toBe(1);
  await act(async () => window.dispatchEvent(new Event('online')));
  // Without the load of the mount, two calls remain: the failed page and its repeat, which has not
  // become a refresh.
  expect(load.mock.calls.slice(1)).toEqual([[{ isNextPage: true }], [{ isNextPage: true }]]);
});

test.each([
  ['shows is loaded anew', true],
  ['does not show, and which may send something, is not repeated', false],
])('after an account switch, a request that the view %s', async (_, isShown) => {
  render(<Scores />);
  await act(() => scoresScreen.Request('Settled'));
  if (isShown) scoresScreen.Load('Settled');
  // Each switch appends to the id, so the next row starts from a different account and switches
  // again. With `shownTurn` still undefined, the new account's load starts at once.
  act(() => void runInAction(() => Object.assign(AuthStore, { UserId: `${AuthStore.UserId} 2` })));
  await waitFor(() => expect(shown()).toBe('loaded 3:1'));
  // The default request runs at the mount and again after the switch. The switch clears
  // `HasFetched.Settled`, and only a repeat of that request sets it again.
  expect([load.mock.calls.length, Boolean(scoresScreen.HasFetched.Settled)]).toEqual([2, isShown]);
});

test('a view that an account switch closes asks for nothing as the new account', async () => {
  runInAction(() => shownTurn.set(presentTurn()));
  const { unmount } = render(<Scores />);
  await settle();
  // `shownTurn` still names the former account, so the screen has left it but may not load for the
  // new one.
  act(() => runInAction(() => Object.assign(AuthStore, { UserId: `${AuthStore.UserId} 2` })));
  // In this state the request is only remembered, and `load` is not called.
  await act(() => scoresScreen.Request());
  unmount();
  // The new turn would start the remembered request, had the unmount not stopped the follower.
  runInAction(() => shownTurn.set(presentTurn()));
  await settle();
  expect(load).toHaveBeenCalledTimes(1);
});

test('after closing, an answer changes nothing and a failure is still told', async () => {
  const answers: { resolve(answer: { scores: string[] }): void; reject(error: Error): void }[] = [];
  load.mockImplementation(() => new Promise((resolve, reject) => answers.push({ resolve, reject })));
  const { unmount } = render(<Scores />);
  // The key keeps this request beside that of the mount, so both are still under way when the view
  // closes.
  act(() => void scoresScreen.Request('Default', { key: 2 }));
  unmount();

  answers[0].resolve({ scores: ['late'] });
  answers[1].reject(new Error('offline'));
  await settle();
  expect(scoresScreen.scores).toEqual([]);
  expect(handleError).toHaveBeenCalledTimes(1);
});

test.each([
  [{ Fetch: {} }, 'Fetch object with a Default property is required'],
  [{ HandleFetch: {} }, 'should have a HandleFetch entry for every Fetch entry'],
])('refuses to mount with %j', (declaration, message) => {
  jest.spyOn(console, 'error').mockImplementation(); // React has not rendered this instance.
  // The constructor fills in the declarations, so they can be replaced before the mount checks
  // them.
  const instance = Object.assign(new Scores({}), declaration);
  expect(() => instance.componentDidMount?.()).toThrow(message);
});

test('refuses to be applied twice', () => {
  // `Scores` is already wrapped, so its prototype has a `Request`, by which the outer wrapper
  // knows it.
  const Twice = FetchEnabled(Scores);
  expect(() => new Twice({}).componentDidMount?.()).toThrow('should not already be fetch enabled');
});
