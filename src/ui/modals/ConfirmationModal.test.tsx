/*
 * Checks when the confirm button is blocked and what the modal answers once it is not. Both tables
 * give the props and then the texts for the fields, in the order the fields appear.
 */
import { fireEvent } from '@testing-library/react';
import { ConfirmationModal } from './ConfirmationModal';
import { isDisabled, press, showModal } from './testing';

const fields = () => [...document.querySelectorAll('input')];
const type = (texts: string[]) => {
  for (const [index, value] of texts.entries()) fireEvent.change(fields()[index], { target: { value } });
};
const gate = { confirmationPhrase: 'resell' };
const secrets = { returnConfirmationPhrase: true, returnSecondaryConfirmationPhrase: true };

// The phrase must match in case and spacing, and with two secrets neither may be empty.
test.each([
  [gate, ['']],
  [gate, ['Resell']],
  [gate, ['resell ']],
  [secrets, ['hunter2', '']],
  [secrets, ['', '1234']],
  [{ ...gate, returnConfirmationPhrase: true }, ['other']],
])('%j cannot be confirmed with %j', (props, texts) => {
  showModal(ConfirmationModal, props);
  type(texts);
  expect(isDisabled('Yes')).toBe(true);
});

// An empty phrase asks for nothing, so no field is shown. The accented name is typed as a letter
// plus a combining accent and still matches its one-character form.
test.each([
  [{ confirmationPhrase: '' }, [], {}],
  [gate, ['resell'], {}],
  [{ confirmationPhrase: 'Jos\u00e9' }, ['Jose\u0301'], {}],
  [secrets, [' hunter2', '1234'], { confirmationPhrase: ' hunter2', secondaryConfirmationPhrase: '1234' }],
])('%j with %j answers %j', async (props, texts, values) => {
  const { answer } = showModal(ConfirmationModal, props);
  expect(fields()).toHaveLength(texts.length);
  type(texts);
  press('Yes');
  expect(await answer).toEqual(values);
});

test('a password is masked, a code is not', () => {
  showModal(ConfirmationModal, secrets);
  expect(fields().map((field) => field.type === 'password')).toEqual([true, false]);
});
