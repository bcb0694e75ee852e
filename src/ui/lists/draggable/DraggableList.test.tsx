/*
 * Drags rows by calling the list's handlers through its ref, without gestures, and reads the
 * labels twice: during the drag, when a placeholder may add a second copy, and after the drop.
 */
import { act, render, screen } from '@testing-library/react';
import { createRef, useState } from 'react';
import { scroll } from '@/ui/lists/testing';
import { DraggableList } from './DraggableList';

const list = createRef<DraggableList<string>>();
const order = () =>
  screen
    .getAllByText(/^[A-H]$/)
    .map((label) => label.textContent)
    .join('');

/**
 * Holds the order for the list, which would otherwise show the old one again after a drop.
 */
function Letters() {
  const [letters, setLetters] = useState([...'ABCDEFGH']);
  return (
    <DraggableList
      ref={list}
      isConfigurable
      entities={letters}
      items={letters.map((id) => ({ type: 'GeneralListItem', id, label: id }))}
      onUpdateEntities={({ newEntities }) => setLetters(newEntities)}
    />
  );
}

function drag(id: string, offsetY: number) {
  act(() => list.current?.handleDragStart({ id }));
  act(() => list.current?.handleDrag({ offsetY }));
  const meanwhile = order();
  act(() => list.current?.handleDragEnd());
  return [meanwhile, order()];
}

// A moved by 900 would go 23 rows down, which is cut to 8, the place behind the last of eight
// letters.
test.each([
  ['C', -1, 'ACBCDEFGH', 'ACBDEFGH'],
  ['C', -41, 'CABCDEFGH', 'CABDEFGH'],
  ['B', 40, 'ABCDEFGH', 'ABCDEFGH'],
  ['B', 41, 'ABCBDEFGH', 'ACBDEFGH'],
  ['A', -90, 'ABCDEFGH', 'ABCDEFGH'],
  ['A', 900, 'ABCDEFGHA', 'BCDEFGHA'],
])('%s dragged by %d shows as %s and drops as %s', (id, offsetY, ...expected) => {
  render(<Letters />);
  expect(drag(id, offsetY)).toEqual(expected);
});

// 170 points up count as five rows, but E has only four above it, so it lands at place 0.
test('a new first row shows although the list is scrolled', () => {
  const { container } = render(<Letters />);
  const view = [...container.querySelectorAll('div')].find((each) => Object.hasOwn(each, 'scrollToEnd'));
  scroll(view as HTMLElement, 80);
  expect(drag('E', -170)).toEqual(['EABCDEFGH', 'EABCDFGH']);
});
