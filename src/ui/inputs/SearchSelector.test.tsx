/*
 * Drives the selector through its text field, rows and chips, with fake timers and a mocked
 * `Api.User.Search`. Each search is kept in `asked` until a test settles it by its index, so
 * answers can come late, out of order or as failures. `beforeEach` empties that list, which makes
 * index 0 the first request of the test at hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ComponentProps, createRef } from 'react';
import { Api } from '@/api/Api';
import { SearchSelector } from './SearchSelector';
import type { Suggestion, SuggestionProps } from './searches';

jest.useFakeTimers();

let asked: { query: string; resolve(users: Suggestion<'user'>[]): void; reject(error: Error): void }[];

const Row = ({ suggestion, onChoose, isSelected, isDisabled }: SuggestionProps<'user'>) => (
  <input
    type="checkbox"
    name={suggestion.userName}
    checked={isSelected}
    disabled={isDisabled}
    onChange={() => onChoose('', suggestion)}
  />
);

/**
 * Renders the selector and returns a reader of its chosen names. The reader goes through the ref
 * at the time of the call, so it sees later choices too.
 */
function show(props: Partial<ComponentProps<typeof SearchSelector<'user'>>> = {}) {
  const ref = createRef<SearchSelector<'user'>>();
  render(<SearchSelector ref={ref} type="user" suggestionComponent={Row} {...props} />);
  return () => ref.current?.items.map(({ userName }) => userName);
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } });
const rows = () => screen.queryAllByRole<HTMLInputElement>('checkbox');
const names = () => rows().map(({ name }) => name);
const queries = () => asked.map(({ query }) => query);
/**
 * The keys are built as the selector builds those of `defaultUsers`, so a found user can match one
 * chosen from the start.
 */
const answer = (request: number, ...found: string[]) =>
  act(async () =>
    asked[request].resolve(
      found.map((userName) => ({ userName, key: `User_${userName}` }) as Suggestion<'user'>),
    ),
  );

async function searchFor(query: string) {
  type(query);
  await pass(500);
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  asked = [];
  jest
    .spyOn(Api.User, 'Search')
    .mockImplementation(
      ({ query }) => new Promise((resolve, reject) => asked.push({ query, resolve, reject })),
    );
});

test('fast typing asks once, and clearing asks at once and does not bring the old query back', async () => {
  show();
  for (const text of ['İ', 'İv', 'İvo']) {
    type(text);
    await pass(300);
  }
  // The last key came at 600 ms and the clock stands at 900, so these 200 ms complete its pause of
  // 500.
  await pass(200);
  type('mara');
  type('');
  expect(queries()).toEqual(['', 'ivo', '']);
  await pass(1000);
  expect(asked).toHaveLength(3);
});

test('an answer to an older query is never shown, whenever it comes', async () => {
  show({ ignoredKeys: ['User_me'] });
  type('t');
  // Request 0 was for the empty query of the first load, and the field already holds 't'.
  await answer(0, 'mara');
  expect(names()).toEqual([]);
  await pass(500);
  await searchFor('th');
  // Empty, but for 't' while 'th' is being searched, so it may not lead to the message.
  await answer(1);
  expect(screen.queryByText('No results')).toBeNull();
  await searchFor('the');
  await answer(3, 'theo', 'me');
  await answer(2, 'thalia');
  expect(names()).toEqual(['theo']);
});

test('a failure says so and can be tried again; only an answer says "No results"', async () => {
  show({ hideWhenEmpty: true });
  // `hideWhenEmpty` keeps the first, empty query from the server, so this search is request 0.
  await searchFor('smith');
  await act(async () => asked[0].reject(new Error('Offline')));
  expect(screen.queryByText('No results')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
  await pass(50);
  await answer(1);
  expect(queries()).toEqual(['smith', 'smith']);
  expect(document.body.textContent).toBe('No results');
});

test('choices are collected, and a second press or one on the chip takes them back', async () => {
  // 'mara' is chosen already, so pressing all three rows takes that one back and adds the other
  // two.
  const items = show({ defaultUsers: [{ userName: 'mara' }] });
  await answer(0, 'mara', 'theo', 'ines');
  for (const row of rows()) fireEvent.click(row);
  expect(items()).toEqual(['theo', 'ines']);
  fireEvent.click(screen.getByRole('button', { name: 'Remove theo' }));
  await pass(50);
  expect(items()).toEqual(['ines']);
});

test('a single choice disables the other rows', async () => {
  show({ isSingleSelect: true });
  await answer(0, 'mara', 'theo');
  fireEvent.click(rows()[1]);
  // The chosen row stays enabled, or the choice could not be undone.
  expect(rows().map(({ disabled }) => disabled)).toEqual([true, false]);
});

test('with onSelect the caller keeps the choices', async () => {
  const onSelect = jest.fn();
  const items = show({ onSelect, selectedKeyMap: { User_mara: true } });
  await answer(0, 'mara', 'theo');
  fireEvent.click(rows()[1]);
  expect(onSelect).toHaveBeenCalledWith(expect.objectContaining({ userName: 'theo' }));
  expect(items()).toEqual([]);
  expect(rows().map(({ checked }) => checked)).toEqual([true, false]);
});
