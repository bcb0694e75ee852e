/*
 * Drives the prestige modals and the list with a stopped clock and mocked Api calls. One group
 * covers the list: counting down a row, paging after a creation, and prestiging all. The other
 * covers the creator: picking, repeated rounds and a failed request. Mocks and modal answers are
 * set before the press that needs them, and time moves only through pass, so the waits are
 * measured against the delays in PrestigeDraft.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { range } from 'es-toolkit';
import type { ComponentProps } from 'react';
import { Api } from '@/api/Api';
import { SportTypes } from '@/constants/SharedConstants';
import { answerModals, cardOf, stopClock, toast } from '@/features/crafting/testing';
import { isDisabled, press, showModal } from '@/ui/modals/testing';
import { CardPrestigeCreatorModal } from './CardPrestigeCreatorModal';
import { CardPrestigeModal } from './CardPrestigeModal';
import { PrestigeList } from './PrestigeList';

const pass = stopClock();

/**
 * The press only starts the work; its promises and animations need the clock to move before the
 * result can be checked.
 */
async function pressAndWait(name: string, ms = 100) {
  press(name);
  await pass(ms);
}

describe('the list', () => {
  // Each number becomes one row with that many copies, and three copies make one prestige card.
  async function showList(...counts: number[]) {
    const possibilities = counts.map((count, id) => ({ id, count, card: cardOf(id + 1) }));
    const request = jest.spyOn(Api.Collecting, 'GetCardPrestigePossibilities').mockResolvedValue({
      info: { possibilities, cardsRequiredToPrestige: 3, prestigeAllEnabled: true },
    });
    const onClose = jest.fn();
    const props = { sport: SportTypes.NBA, season: 2025, level: 1, defaultView: 'ready', onClose };
    render(<CardPrestigeModal {...(props as unknown as ComponentProps<typeof CardPrestigeModal>)} />);
    await pass(0);
    return { request, onClose };
  }

  test('a row counts off what was created, and the list loads anew if that is not told', async () => {
    const { request } = await showList(7);
    // The server allows it and the view is 'ready', but one row is not enough for the button.
    expect(screen.queryByText('All')).toBeNull();
    // The creator closes without telling a number, so the row cannot be counted down and a second
    // request follows.
    answerModals(null);
    await pressAndWait('Create');
    expect(request).toHaveBeenCalledTimes(2);

    // Two creations use up 2 * 3 = 6 of the 7 copies: 1 is owned and 2 more are needed, without a
    // further request.
    answerModals({ numCreated: 2 });
    await pressAndWait('Create');
    expect(screen.getByTestId('prestige-possibility').textContent).toMatch(
      /1 card ownedFind more2 more needed$/,
    );
    expect(request).toHaveBeenCalledTimes(2);
  });

  test('no row is skipped when a used-up one leaves the pages of the server', async () => {
    const rows = range(4).map((id) => ({ id, count: 3, card: cardOf(id + 1) }));
    // Serves pages of two from the live array, so a row removed below also moves the later ones
    // forward.
    jest.spyOn(Api.Collecting, 'GetCardPrestigePossibilities').mockImplementation(async ({ before = 0 }) => ({
      info: { possibilities: rows.slice(before, before + 2) },
    }));
    const list = new PrestigeList({ sport: SportTypes.NBA, season: 2025, level: 1 });
    await list.possibilities.Reset();
    // The server now holds 1, 2, 3. Asked from offset 2 it would give only row 3, and row 2 would
    // be lost; the noted creation makes it start at 1.
    rows.shift();
    list.NoteCreation();
    await list.possibilities.LoadMore();
    expect(list.possibilities.Items.map(({ id }) => id)).toEqual([0, 1, 2, 3]);
  });

  // The message is shown either way, but only a success closes the modal.
  test.each([
    [true, 'checkmark', 1],
    [false, 'close', 0],
  ])('"All" answered with success %s', async (success, icon, closings) => {
    answerModals();
    jest.spyOn(Api.Collecting, 'StartPrestigeAll').mockResolvedValue({ success, message: 'Heard' });
    const { onClose } = await showList(3, 4);
    await pressAndWait('All');
    expect(toast()).toMatchObject({ message: 'Heard', icon });
    expect(onClose).toHaveBeenCalledTimes(closings);
  });
});

describe('the creation', () => {
  async function showCreator(copies: number) {
    // Confirms the question that Submit asks before it sends anything.
    answerModals();
    jest.spyOn(Api.Collecting, 'GetCardPrestigeCreationInfo').mockResolvedValue({
      info: { cards: range(1, copies + 1).map((id) => cardOf(id)), cardsRequiredToPrestige: 3 },
    });
    const shown = showModal(CardPrestigeCreatorModal, { cardId: 1, level: 1 });
    await pass(0);
    return shown;
  }

  async function tap(serial: string) {
    fireEvent.click(screen.getByText(serial));
    await pass(100);
  }

  test('goes round for as long as there are copies, and then tells how many were made', async () => {
    const create = jest.spyOn(Api.Collecting, 'CreatePrestigedCard').mockResolvedValue({ card: cardOf(99) });
    const { answer } = await showCreator(7);
    // Copies 1, 2 and 3 are preselected, so a fourth is refused until one is taken out.
    await tap('#7');
    expect(toast()?.message).toBe('Please remove an existing card');
    await tap('#1');
    expect(isDisabled('Prestige')).toBe(true);
    await tap('#7');
    for (const _ of range(2)) {
      // A creation lasts at least 1000 ms, so at 999 the card must not show yet.
      await pressAndWait('Prestige', 999);
      expect(screen.queryByText('#99')).toBeNull();
      // Brings the wait to 1999 ms, past the longest delay of 1800.
      await pass(1000);
      await pressAndWait('Continue', 2000);
    }
    // The first round leaves 1, 4, 5 and 6, of which the first three are preselected. After the
    // second only 6 is left, too few for a third.
    expect(create.mock.calls.map(([{ cardIds }]) => cardIds)).toEqual([
      [2, 3, 7],
      [1, 4, 5],
    ]);
    expect(await answer).toEqual({ numCreated: 2 });
  });

  test('a failure takes the overlay away and keeps the selection', async () => {
    jest
      .spyOn(Api.Collecting, 'CreatePrestigedCard')
      .mockRejectedValue({ statusCode: 400, message: 'Locked' });
    await showCreator(3);
    // Less than the shortest delay of a success: a failure is not held back by it.
    await pressAndWait('Prestige', 900);
    expect(toast()?.message).toBe('Locked');
    expect(screen.queryByTestId('card-in-the-making')).toBeNull();
    // The three copies are still picked, so the same request can be sent again at once.
    expect(isDisabled('Prestige')).toBe(false);
  });
});
