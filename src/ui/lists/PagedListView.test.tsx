/*
 * Runs PagedListView with a real PagedList and Feed on top of a mocked request that hands out
 * prepared answers. The tests look at the text on screen, and count requests to tell whether the
 * list asked on by itself or waited.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { range } from 'es-toolkit';
import { Text } from 'react-native';
import { PagedList } from '@/core/screens/PagedList';
import { Feed } from './feed/Feed';
import { PagedListView } from './PagedListView';

/** Each answer is the ids of a page, or null for a failure. After the last the list has ended. */
function show(...answers: (number[] | null)[]) {
  // Answers are used up in order. Null throws, while the undefined of an emptied array becomes an
  // empty page.
  const request = jest.fn(async () => {
    const ids = answers.shift();
    if (ids === null) throw new Error('Offline');
    return ids ?? [];
  });
  const list = new PagedList({ request, itemsOf: (ids: number[]) => ids.map((id) => ({ id })) });
  render(
    <PagedListView list={list} empty={<Text>Nothing here</Text>}>
      {(rows, options) => (
        <Feed
          {...options}
          items={rows.map(({ id }) => ({ type: 'TextButtonItem', id, text: `Row ${id}` }))}
        />
      )}
    </PagedListView>,
  );
  return request;
}

test('asks on until its view is filled, also past a page with nothing new', async () => {
  const request = show([0], [0], [1], range(2, 200));
  await screen.findByText('Row 2');
  // Row 2 comes with the fourth answer, so the repeated [0] did not stop the asking. The 198 rows
  // of that answer do.
  expect(request).toHaveBeenCalledTimes(4);
});

test('a failed first page is no empty list', async () => {
  show(null, []);
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText('Nothing here')).toBeNull();
  fireEvent.click(retry);
  await screen.findByText('Nothing here');
});

test('a failed next page keeps the rows, and waits to be asked again', async () => {
  const request = show([0], null, [1]);
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText('Row 0')).not.toBeNull();
  // The first page and the failed one make two. The third answer stays unused until the click.
  expect(request).toHaveBeenCalledTimes(2);
  fireEvent.click(retry);
  await screen.findByText('Row 1');
});
