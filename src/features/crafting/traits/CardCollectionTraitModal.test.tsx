/*
 * These tests drive the trait modal against a small fake server, in which `filled` holds the id of
 * the trait that card 7 fills. The grid is replaced by two buttons that call its callbacks
 * directly. Time stands still until `pass` moves it, and `moveCard` returns while the one-second
 * fill is still under way, so a test can look at the state both before and after the answer.
 */
import { fireEvent, screen } from '@testing-library/react';
import { delay } from 'es-toolkit';
import { Api } from '@/api/Api';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { answerModals, cardOf, stopClock, toast } from '@/features/crafting/testing';
import type { TileOptions } from '@/shared/cards/viewer/CardRow';
import { isDisabled, press, showModal } from '@/ui/modals/testing';
import { CardCollectionTraitModal } from './CardCollectionTraitModal';

/**
 * One id is a number and the other a string, so the tabs come out right only if ids are compared
 * across types: the modal opens on 2, while this list has '2'.
 */
const traits = [
  { id: 1, label: 'Corner' },
  { id: '2', label: 'Clutch' },
];
const mockCard = cardOf(7, { traits });

jest.mock('@/shared/cards/viewer/EntityCollectionCardViewer', () => ({
  EntityCollectionCardViewer: ({ onSetCard, onCardQuickSold }: TileOptions) => (
    <>
      <button type="button" aria-label="Fill card" onClick={() => onSetCard?.(mockCard)} />
      <button type="button" aria-label="Quick sell" onClick={() => onCardQuickSold?.(mockCard.id)} />
    </>
  ),
}));

/**
 * It registers hooks, so it is called once at the top of the file and not within a test.
 */
const pass = stopClock();

/** Opens "Clutch" and moves the card there from "Corner", which takes the server a second. */
async function moveCard(success: boolean) {
  const questions = answerModals();
  let filled = 1;
  // The answer is built from `filled` at the moment of the call, so a reload after the fill sees
  // the card under its new trait.
  jest.spyOn(Api.Collecting, 'GetCollectionTraitInfo').mockImplementation(async ({ tagId }) => ({
    info: { indexedCard: tagId === filled ? mockCard : null, hasCards: true, cardIndexMap: { 7: filled } },
  }));
  jest.spyOn(Api.Collecting, 'AddCardToIndex').mockImplementation(async ({ tagId }) => {
    await delay(1000);
    // Made a number because the mock above compares with `===`.
    if (success) filled = Number(tagId);
    return { success, message: success ? undefined : 'No' };
  });
  showModal(CardCollectionTraitModal, {
    ...{ sport: SportTypes.NBA, season: 2025, entityType: ActivityEntities.Play, userId: 'mara' },
    ...{ collectingCategoryId: 1, categoryLabel: 'Threes', categoryTraits: traits, canManage: true },
    ...{ tagId: 2, label: 'Clutch' },
  });
  // Lets the first load answer, as a fill without loaded info does nothing.
  await pass(0);
  press('Fill card');
  // Enough for the question to be answered and the request to start, with most of its 1000 ms
  // still to go.
  await pass(100);
  return questions;
}

const slot = () => screen.getByTestId('trait-slot').textContent;

test('a card is moved here after a question', async () => {
  const questions = await moveCard(true);
  expect(screen.getAllByRole('tab').map((tab) => tab.textContent)).toEqual(['Clutch', 'Corner']);
  expect(questions).toMatchObject([{ text: expect.stringMatching(/for "Corner" in .* to "Clutch"\?$/) }]);
  expect(isDisabled('Done')).toBe(true);
  await pass(1000);
  expect(slot()).toMatch(/#7Selected card$/);
  expect(isDisabled('Done')).toBe(false);
});

test('the card leaves its slot when it is sold from the grid', async () => {
  await moveCard(true);
  await pass(1000);
  jest.spyOn(Api.Collecting, 'GetCollectionTraitInfo').mockResolvedValue({ info: { hasCards: false } });
  press('Quick sell');
  await pass(100);
  expect(slot()).toBe('Open packs or trade to fill this trait');
});

test('a refused fill changes nothing', async () => {
  await moveCard(false);
  await pass(1000);
  expect([slot(), toast()?.message]).toEqual(['Select a card to fill this trait', 'No']);
});

test('a fill that ends under another tab shows there as the server has it', async () => {
  await moveCard(true);
  fireEvent.click(screen.getByRole('tab', { name: 'Corner' }));
  await pass(100);
  // The server still has the card under "Corner" at this point. A second later `filled` is 2, and
  // the reload finds the slot empty.
  expect(slot()).toMatch(/#7/);
  await pass(1000);
  expect(slot()).toBe('Select a card to fill this trait');
});
