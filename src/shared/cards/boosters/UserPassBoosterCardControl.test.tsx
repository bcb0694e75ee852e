/*
 * Follows one choice through the booster control: loading, opening on the pass's rarity, pressing
 * two tiles and receiving the answer. The toggle request is held open by the test, so the second
 * press lands while the first is still under way.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { Api } from '@/api/Api';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { button, press } from '@/ui/modals/testing';
import { UserPassBoosterCardControl } from './UserPassBoosterCardControl';

it("opens on the pass's booster, and sends one choice at a time", async () => {
  const statBoostKeyInfo = ['pts', 'ast'].map((label) => ({
    statBoostKey: label,
    count: 1,
    info: [{ label, boostValue: 2 }],
  }));
  const rarityGroups = [
    { key: 1, rarity: 1, label: 'Common' },
    { key: 3, rarity: 3, label: 'Rare', statBoostKeyInfo },
  ];
  jest.spyOn(Api.UserPass, 'GetBoosterCardInfo').mockResolvedValue({ boosterCardInfo: { rarityGroups } });
  // The promise's constructor replaces this at once with its resolver, which lets the test decide
  // when the server answers.
  let reply = (_: object) => {};
  const toggle = jest.spyOn(Api.UserPass, 'ToggleBoosterCardRarity').mockReturnValue(
    new Promise((resolve) => {
      reply = resolve as never;
    }),
  );
  const onConfirm = jest.fn();
  // The rarity is text here and a number in the groups, so the pressed state below also covers
  // that difference.
  const boosterCardInfo = { rarity: '3', statBoostKey: 'ast' };
  const pass = { id: 5, entityType: ActivityEntities.Player, sport: SportTypes.NBA, boosterCardInfo };
  render(<UserPassBoosterCardControl pass={pass} onConfirm={onConfirm} />);
  await screen.findByText('pts');
  expect(button(/ast/).getAttribute('aria-pressed')).toBe('true');

  press(/pts/);
  press(/ast/);
  await waitFor(() => expect(toggle).toHaveBeenCalled());
  await act(async () => reply({ success: true, userPass: { id: 5 } }));
  expect(toggle.mock.calls).toEqual([[{ userPassId: 5, rarity: 3, statBoostKey: 'pts' }]]);
  expect(onConfirm).toHaveBeenCalledWith({ userPass: { id: 5 } });
});
