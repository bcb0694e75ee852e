/*
 * Checks the pass store and the card together: how a second record merges into a stored pass, when
 * a private nickname is dropped, and which callback a menu's answer reaches. The modals are
 * replaced by mocks that answer at once, so one press runs the path from card to callback. The
 * store outlives a test, so it is cleared before each one.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { UserPassRecord } from '@/api/records/passes';
import { SportTypes } from '@/constants/SharedConstants';
import { GlobalUserStore } from '@/core/accounts/GlobalUserStore';
import { UserPassStore } from '@/models/cards/UserPassStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { UserPassCard } from './UserPassCard';

/**
 * Both records have id 3, so processing one after the other reaches the same stored pass. This one
 * lacks the nickname and the booster.
 */
const bare = { id: 3, entity: { id: 7, sport: SportTypes.NBA } };
const record = { ...bare, label: 'Imani Chen', nickname: 'Ice', boosterCardInfo: { rarity: 2 } };
const process = (item: UserPassRecord) => UserPassStore.Process({ registrationId: 1, items: [item] })[0];

/**
 * Each answer is laid over a confirmed one, so leaving out the settings still gives that modal the
 * answer { confirmed: true }.
 */
function answering(choice: object, settings?: object) {
  const [UserPassControl, UserPassSettings] = [choice, settings].map((answer) =>
    jest.fn().mockResolvedValue({ confirmed: true, ...answer }),
  );
  jest.replaceProperty(ModalStore, 'Modals', { ...ModalStore.Modals, UserPassControl, UserPassSettings });
}

beforeEach(() => UserPassStore.Clear());
afterEach(() => jest.restoreAllMocks());

test('a whole record without a booster takes it off and keeps the nickname; a few fields keep both', () => {
  const pass = process(record);
  pass.update({ earnedDisplay: '12' });
  expect(pass.boosterCardInfo).toEqual({ rarity: 2 });
  // This compares identity: the stored pass is changed in place, so holders of it see the update.
  expect(process(bare)).toBe(pass);
  expect([pass.boosterCardInfo, pass.nickname]).toEqual([null, 'Ice']);
});

test("a private nickname does not outlive its owner's session", () => {
  process(record);
  GlobalUserStore.Clear();
  expect(process(bare).nickname).toBeUndefined();
});

test.each([
  ['a booster', { value: 'boostercard', userPass: { id: 3, nickname: 'Fire' } }, undefined],
  ['its settings', { value: 'manage' }, { pass: { id: 3, nickname: 'Fire' } }],
])('a change by %s shows on the card and is reported', async (_, choice, settings) => {
  answering(choice, settings);
  const onPassUpdated = jest.fn();
  render(<UserPassCard pass={process(record)} onPassUpdated={onPassUpdated} />);
  fireEvent.click(screen.getByText('Ice'));
  await screen.findByText('Fire');
  expect(onPassUpdated).toHaveBeenCalledWith({ pass: { id: 3, nickname: 'Fire' } });
});

// Waiting for the resale report first gives the flow time to finish. Checked right after the
// click, the last expectation would pass before anything had been answered.
test('a pass that was resold in its settings is reported as that alone', async () => {
  answering({ value: 'manage' }, { isResold: true });
  const [onPassUpdated, onPassResold] = [jest.fn(), jest.fn()];
  render(<UserPassCard pass={record} onPassUpdated={onPassUpdated} onPassResold={onPassResold} />);
  fireEvent.click(screen.getByText('Ice'));
  await waitFor(() => expect(onPassResold).toHaveBeenCalledWith({ userPassId: 3 }));
  expect(onPassUpdated).not.toHaveBeenCalled();
});
