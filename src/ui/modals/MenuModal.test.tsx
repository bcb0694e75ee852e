/*
 * Checks what the plain menu and the accordion answer, and which rows they mark. Both are given
 * the same three options.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { AccordionMenuModal } from './AccordionMenuModal';
import { MenuModal } from './MenuModal';
import { press, showModal } from './testing';

/**
 * One option whose value is null, one with only an id, and one with a second control.
 */
const options = [
  { id: null, value: null, label: 'All', category: 'General' },
  { id: 7, name: 'Seven', category: 'Numbers' },
  {
    value: 'album',
    label: 'Album',
    category: 'General',
    controlParams: { label: 'Edit', controlValue: 'edit' },
  },
];
/**
 * The prefix match finds plain menu items and radio items alike.
 */
const labels = (selector = '') =>
  [...document.querySelectorAll(`[role^=menuitem]${selector}`)].map((row) => row.textContent);
const marked = () => labels('[role=menuitemradio][aria-checked=true]');

test.each([
  ['Seven', { value: 7 }],
  ['All', { value: null }],
  ['Edit', { value: 'album', controlValue: 'edit' }],
])('a press on "%s" answers %j', async (text, values) => {
  // No `selectedValue` is given, so no row is marked, not even after a press.
  const { answer } = showModal(MenuModal, { options });
  fireEvent.click(screen.getByText(text));
  expect(await answer).toEqual(values);
  expect(marked()).toEqual([]);
});

test('null can be the selected value, and the mark follows a press', async () => {
  // Null is a selection here, unlike undefined, so the row with the null value is marked.
  showModal(MenuModal, { options, selectedValue: null });
  expect(marked()).toEqual(['All']);
  fireEvent.click(screen.getByText('Seven'));
  await waitFor(() => expect(marked()).toEqual(['Seven']));
});

test('an accordion opens at the selected option, shows one category, and drops a control value', async () => {
  const { answer } = showModal(AccordionMenuModal, {
    options,
    categories: ['General', 'Numbers'],
    selectedValue: 7,
  });
  // 7 belongs to "Numbers", so that category is open and its one row is marked.
  expect([labels(), marked()]).toEqual([['Seven'], ['Seven']]);
  press('General');
  fireEvent.click(await screen.findByText('Edit'));
  expect(labels()).not.toContain('Seven');
  expect(await act(() => answer)).toEqual({ value: 'album' });
});
