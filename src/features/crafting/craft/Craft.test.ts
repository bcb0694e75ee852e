/*
 * Exercises Craft without any view: first the values that it derives from a selection, then whole
 * runs of Submit against a mocked CraftCard. The clock is under the tests' control, so the waits
 * in a craft can be checked to the millisecond.
 */
import { Api } from '@/api/Api';
import type { CraftInfo, CraftItem, EntityCard } from '@/api/records/cards';
import { CraftingRequirementTypes, SportTypes } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { answerModals, cardOf, stopClock, toast } from '@/features/crafting/testing';
import { Craft } from './Craft';

/**
 * Energy from 100 to 150 can be crafted unless a test says otherwise. Cards get the ids 1, 2, 3
 * and so on, since Toggle would take a repeated id as a deselection.
 */
function craftOf(cards: Partial<EntityCard>[], item?: Partial<CraftItem>, info?: Partial<CraftInfo>) {
  const craft = new Craft({
    sport: SportTypes.NBA,
    season: 2025,
    item: { id: 1, cost: 50, energyRequired: 100, energyCap: 150, ...item } as CraftItem,
    craftInfo: {
      hasCrafts: true,
      craftLimitReachedMessage: 'Limit',
      energyCapExceededMessage: 'Cap',
      ...info,
    },
  });
  for (const [index, card] of cards.entries()) craft.Toggle(cardOf(index + 1, card));
  return craft;
}

const pass = stopClock();

// Both ends of the range count: 100 and 150 pass, 151 does not. The 29 guards the order of the
// arithmetic, as 29 / 100 * 100 comes to slightly less than 29 and would be floored to 28. In the
// last row the used-up limit goes before the cap.
test.each([
  [29, true, 29, false, undefined],
  [100, true, 100, true, undefined],
  [150, true, 100, true, undefined],
  [151, true, 100, false, 'Cap'],
  [151, false, 100, false, 'Limit'],
])('%i energy, with crafts left %s', (energy, hasCrafts, energyFillPercentage, canCraft, disabledMessage) => {
  expect(craftOf([{ energy }], {}, { hasCrafts })).toMatchObject({
    energyFillPercentage,
    canCraft,
    disabledMessage,
  });
});

// With no cards the lower bound holds; 95 and -70 average 82.5 by absolute value, floored to 82;
// 99 is cut to the upper bound of 90.
test.each([
  [[], 60],
  [[95, -70], 82],
  [[99, 99], 90],
])('cards rated %j promise %i', (values, rating) => {
  const cards = values.map((value) => ({ value }));
  expect(craftOf(cards, {}, { rewardMinRatingBounds: [60, 90] }).rewardMinRating).toBe(rating);
});

test('requirements are named one after the other, also when their numbers come as text', () => {
  const { CollectingCategory, Trait } = CraftingRequirementTypes;
  const craft = craftOf([{ energy: 100 }], {
    additionalRequirements: [
      { type: CollectingCategory, id: '4', count: '1', label: 'a block' },
      { type: Trait, id: '7', count: 1, label: 'a buzzer beater' },
    ],
  });
  const steps = [{ collectingCategoryId: 4 }, { tagIds: [7] }].map((fields, index) =>
    cardOf(index + 2, fields),
  );
  // The last step toggles the first of these cards a second time, which takes it out again and
  // brings back its requirement.
  const messages = [...steps, steps[0]].map((card) => {
    craft.Toggle(card);
    return craft.disabledMessage;
  });
  expect(messages).toEqual(['Requires a buzzer beater', undefined, 'Requires a block']);
});

test('a double press crafts once, and the card waits for the pickaxe', async () => {
  answerModals();
  const request = jest.spyOn(Api.Collecting, 'CraftCard').mockResolvedValue({ card: cardOf(9) });
  const craft = craftOf([{ energy: 20 }], { energyRequired: 20 });
  void craft.Submit();
  void craft.Submit();
  // 20 energy makes a wait of 2000 + 60 * 20 = 3200 ms, so one millisecond before that the card is
  // still held back.
  await pass(3199);
  expect(craft).toMatchObject({ isCrafting: true, reward: null });
  await pass(1);
  expect(craft).toMatchObject({ isCrafting: false, reward: { card: { id: 9 } } });
  expect(request).toHaveBeenCalledTimes(1);
});

test.each([
  ['stays', false, undefined],
  ['was swiped away', true, 'Yours'],
])('the toast of a craft whose sheet %s', async (_, isLeft, message) => {
  answerModals();
  jest.spyOn(Api.Collecting, 'CraftCard').mockResolvedValue({ card: cardOf(9), message: 'Yours' });
  const success = jest.spyOn(ToastStore, 'Success');
  const craft = craftOf([{ energy: 100 }]);
  const leave = craft.Show();
  void craft.Submit();
  // The sheet goes while the craft is under way; the wait of 2000 + 60 * 100 = 8000 ms ends within
  // the 8100 that pass in all.
  await pass(100);
  if (isLeft) leave();
  await pass(8000);
  expect(success.mock.lastCall?.[0]?.message).toBe(message);
});

test.each([
  ['an error', () => Promise.reject({ statusCode: 400, message: 'Too poor' }), 'Too poor'],
  ['an answer without a card', async () => ({ message: 'Sold out' }), 'Sold out'],
])('%s is told without the wait, and the selection stays', async (_, answer, message) => {
  answerModals();
  jest.spyOn(Api.Collecting, 'CraftCard').mockImplementation(answer);
  const craft = craftOf([{ energy: 100 }]);
  void craft.Submit();
  // Just the 300 ms of a failure pass here, far short of the 8000 that a success would take.
  await pass(300);
  expect(toast()).toMatchObject({ message, icon: 'close' });
  expect(craft).toMatchObject({ isCrafting: false, reward: null, canCraft: true });
});
