/*
 * Drives a mounted RecyclerListView through layout and scroll events and checks which rows are
 * mounted, where they stand and how often they are drawn. Rows print their id, so the text on
 * screen tells which row a view holds. Most expected ranges follow from the margins in ListWindow:
 * 0.2 of a view behind, 0.25 ahead, and 0.1 more once a drawing is due. In a view of 400 these are
 * 80, 100 and 40.
 */
import { act, render, screen } from '@testing-library/react';
import { range } from 'es-toolkit';
import { createRef, useState } from 'react';
import { Text } from 'react-native';
import { ErrorService } from '@/core/ErrorService';
import { ListDataProvider } from './ListDataProvider';
import { ListLayoutProvider } from './ListLayoutProvider';
import { RecyclerListView, type RecyclerListViewProps } from './RecyclerListView';
import { layOut, scroll } from './testing';

type Row = { id: number; type: string; value?: string };

const rowsOf = (ids: number[]): Row[] => ids.map((id) => ({ id, type: 'Row' }));
const shown = () => screen.queryAllByTestId('row').map((row) => Number(row.textContent));
/**
 * The parent of the text is the view that carries the row's place. getByText throws unless exactly
 * one element matches, so this also fails for a row that is mounted twice.
 */
const containerOf = (id: number) => screen.getByText(String(id)).parentElement as HTMLElement;

/**
 * Keeps the id of its first drawing. If its state were handed on to another row, the old id would
 * show.
 */
function Stateful({ id }: { id: number }) {
  const [firstId] = useState(id);
  return <Text testID="row">{firstId}</Text>;
}

/** Rows of 100. */
function mount(data: Row[], props: Partial<RecyclerListViewProps<Row, string, undefined>> = {}) {
  const dataProvider = new ListDataProvider({ data, rowHasChanged: (a, b) => a.value !== b.value });
  const layoutProvider = new ListLayoutProvider({
    getLayoutTypeForIndex: (index) => dataProvider.getDataForIndex(index).type,
    // The height is written into the object that was passed in, since ListWindow reads it back
    // from there.
    setLayoutForType: ({ dimension }) => Object.assign(dimension, { height: 100 }),
  });
  const rowRenderer = jest.fn((_: string, { id }: Row) => <Text testID="row">{id}</Text>);
  const list = createRef<RecyclerListView<Row>>();
  render(
    <RecyclerListView
      testID="list"
      ref={list}
      dataProvider={dataProvider}
      layoutProvider={layoutProvider}
      rowRenderer={rowRenderer}
      {...props}
    />,
  );
  const view = screen.getByTestId('list');
  const setRows = (rows: Row[]) => act(() => void dataProvider.SetData(rows));
  return { view, list: list.current as RecyclerListView<Row>, rowRenderer, setRows };
}

/** In a view of 400. */
function show(...args: Parameters<typeof mount>) {
  const mounted = mount(...args);
  layOut(mounted.view, { height: 400 });
  return mounted;
}

// The spies sit on shared objects such as console and HTMLElement.prototype, and would otherwise
// last into later tests.
afterEach(() => jest.restoreAllMocks());

// The tops cover small steps, leaps, the last rows and the way back. At 250000, rows are wanted
// from 249920 up to 250540, which is 2499 to 2505: seven, the upper bound here.
test.each([{}, { Row: true }])('mounts a view and a half of 5,000 rows, stateless: %j', (statelessTypes) => {
  const { view, list } = show(rowsOf(range(5000)), { statelessTypes });
  for (const top of [1, 2, 3, 2500, 4995, 4994, 7, 1]) {
    scroll(view, top * 100);
    expect(shown()).toEqual(expect.arrayContaining(range(top, top + 4)));
    expect(shown().length).toBeLessThanOrEqual(7);
    expect(list.visibleItemIndices).toEqual(range(top, top + 4));
    expect(containerOf(top).style.top).toBe(`${top * 100}px`);
  }
});

// At the top the unused margin behind is added ahead: 800 + 200 + 80 + 160 = 1240, so row 12 at
// 1200 is the last of 13. The height of 0 is ignored, as for a hidden list.
test('follows the size of its view, but not to nothing', () => {
  const { view } = show(rowsOf(range(100)));
  layOut(view, { height: 800 });
  layOut(view, { height: 0 });
  expect(shown()).toEqual(range(13));
});

test('starts at the given row, and comes back into the rows when they get fewer', () => {
  const { view, setRows } = show(rowsOf(range(100)), { initialRenderIndex: 50 });
  expect([view.scrollTop, shown()]).toEqual([5000, range(49, 56)]);
  // Three rows fill 300 of the 400, so the start of the view is clamped to 0 however far the
  // offset had gone.
  setRows(rowsOf(range(3)));
  expect(shown()).toEqual([0, 1, 2]);
});

test('draws only the row that changed or came into reach', () => {
  const { view, rowRenderer, setRows } = show(rowsOf(range(100)));
  rowRenderer.mockClear();
  setRows(rowsOf(range(100)).map((row) => (row.id === 2 ? { ...row, value: 'new' } : row)));
  // Needs rows up to 580, and those mounted reach 700: nothing is drawn. At 240 the need is 740,
  // which brings in row 7.
  scroll(view, 40);
  scroll(view, 240);
  expect(rowRenderer.mock.calls.map(([, row]) => row.id)).toEqual([2, 7]);
});

test('no row inherits the state of another', () => {
  const { view } = show(rowsOf(range(100)), { rowRenderer: (_, { id }) => <Stateful id={id} /> });
  scroll(view, 2000);
  expect(shown()).toEqual(range(19, 26));
});

test('the views at the start serve a scroll through a mix of types', () => {
  const types = ['Header', 'Play', 'Play', 'Notice', 'Play'];
  const rows = range(200).map((id) => ({ id, type: types[id % types.length] }));
  const { view } = show(rows, { statelessTypes: { Header: true, Play: true, Notice: true } });
  const views = new Set<HTMLElement>();
  for (const top of range(0, 9000, 50)) {
    scroll(view, top);
    for (const id of shown()) views.add(containerOf(id));
  }
  // Seven rows in succession hold at most two of Header, two of Notice and five of Play, so nine
  // views are enough even if none changes its type.
  expect(views.size).toBeLessThanOrEqual(9);
});

test('high rows come one by one in a scroll, and all at once after a leap', () => {
  const { view, rowRenderer } = show(rowsOf(range(100)));
  layOut(view, { height: 800 });
  const cameWith = (top: number) => {
    rowRenderer.mockClear();
    scroll(view, top);
    return rowRenderer.mock.calls.map(([, { id }]) => id);
  };
  // Rows of 100 are high here, being over a tenth of 800, so a drawing ends after one. At 350 the
  // surplus reaches row 14 too, but 13 comes alone; 351 needs nothing new. At 5000 no kept row is
  // near, and all 13 come together.
  expect([350, 351, 410].map(cameWith)).toEqual([[13], [], [14]]);
  expect(cameWith(5000)).toEqual(range(48, 61));
});

test('a row that fails is reported and blank, and the next one in its view is not', () => {
  // React logs errors that a boundary catches, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.spyOn(ErrorService, 'CaptureException').mockImplementation();
  const rowRenderer = (_: string, { id }: Row) => {
    if (id === 1) throw new Error('Broken row');
    return <Text testID="row">{id}</Text>;
  };
  const { view } = show(rowsOf(range(100)), { rowRenderer, statelessTypes: { Row: true } });
  expect(shown()).toEqual([0, 2, 3, 4, 5, 6]);
  scroll(view, 2000);
  expect(shown()).toEqual(range(19, 26));
  expect(report).toHaveBeenCalledTimes(1);
});

describe('measured rows', () => {
  const measured = { nonDeterministicTypes: { Row: true } };

  // Row 1 stands at 100, so a measure taken at 101 is not of its settled place. A difference of 3
  // is within the tolerance, 4.2 is not, and the place comes out in whole pixels: 204.
  test.each([
    ['moves the later rows', { y: 100, height: 104.2 }, 204],
    ['by 3 is let pass', { y: 100, height: 103 }, 200],
    ['away from its place is let pass', { y: 101, height: 150 }, 200],
  ])('another height %s', (_, layout, top) => {
    show(rowsOf(range(100)), measured);
    layOut(containerOf(1), layout);
    expect(containerOf(2).style.top).toBe(`${top}px`);
  });

  test('beyond the view push the later ones by the time they can be seen', () => {
    const { view } = show(rowsOf(range(100)), measured);
    layOut(containerOf(5), { y: 500, height: 150 });
    // Row 5 begins at 500, past the view's end at 400, so its growth waits undrawn. At 120 the
    // view ends at 520: no other rows are needed, yet the misplaced ones must now be drawn.
    scroll(view, 120);
    expect(containerOf(6).style.top).toBe('650px');
  });

  test('follow each other at first, and are then placed just where they stood', () => {
    const measure = jest.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(102);
    const rows = range(100).map((id) => ({ id, type: id % 2 ? 'Other' : 'Row' }));
    const { view } = mount(rows, { ...measured, statelessTypes: { Row: true } });
    expect([shown().slice(0, 4), containerOf(3).style.top]).toEqual([[0, 1, 2, 3], '']);
    expect(measure).not.toHaveBeenCalled();
    layOut(view, { height: 400 });
    // Rows 0 and 2 are measured at 102, while row 1 is of a type with a fixed height: 102 + 100 +
    // 102. Here even a difference of 2 is taken over, or the rows would jump as they get their
    // places.
    expect(containerOf(3).style.top).toBe('304px');
  });

  test('keep their height when others come in before them', () => {
    const { setRows } = show(rowsOf([1, 2]), measured);
    layOut(containerOf(1), { height: 150 });
    setRows(rowsOf([0, 1, 2]));
    // Sizes are kept by key. Kept by index, the 150 would go to row 0 and put row 1 at 150.
    expect([containerOf(1).style.top, containerOf(2).style.top]).toEqual(['100px', '250px']);
  });

  test('above the view do not push what is being read', () => {
    const { view } = show(rowsOf(range(100)), measured);
    scroll(view, 2000);
    // Row 19 ends at 2000, just where the view begins, so it counts as above it. Its growth of 60
    // goes to the offset as well, and row 20 stays at the top edge.
    layOut(containerOf(19), { y: 1900, height: 160 });
    expect([view.scrollTop, containerOf(20).style.top]).toEqual([2060, '2060px']);
  });
});

test('tells of its end once for each approach or page, also if the rows never filled the view', async () => {
  const onEndReached = jest.fn();
  const { view, setRows } = show(rowsOf(range(2)), { onEndReached });
  // The check for the end runs in a microtask, which the async act lets finish. Rows of 200 and
  // then 300 leave the view unfilled and give a call each; 2000 is more than a view away and
  // clears the mark.
  for (const count of [3, 20]) await act(async () => setRows(rowsOf(range(count))));
  expect(onEndReached).toHaveBeenCalledTimes(2);
  for (const offset of [1300, 1400, 1600]) scroll(view, offset);
  expect(onEndReached).toHaveBeenCalledTimes(3);
  // Offset 0 leaves 1600, more than a view, which arms the call again for the same 20 rows.
  for (const offset of [0, 1600]) scroll(view, offset);
  expect(onEndReached).toHaveBeenCalledTimes(4);
});
