/*
 * Tests the card's face together with the menu and the stores behind it: which options are
 * offered, how locks and listings change them, how a refused lock is taken back, and what is drawn
 * for each kind of card. Cards come from `cardOf` and belong to user 1, the account that is made
 * active before each test. Locks live in the shared `UntouchableStore`, outside the cards and the
 * components, so it is cleared each time. `choose` drives the real `openCardMenu` with a mocked
 * menu that answers at once.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { EntityCard } from '@/api/records/cards';
import type { CardListing } from '@/api/records/marketplace';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { GlobalUserStore } from '@/core/accounts/GlobalUserStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { UntouchableStore } from '@/models/cards/UntouchableStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { CompactEntityCardDisplay } from './CompactEntityCardDisplay';
import { EntityCardDisplay } from './EntityCardDisplay';
import { type CardMenuProps, cardMenu } from './face/cardMenu';
import { openCardMenu } from './face/openCardMenu';
import { ListingModel } from './marketplace/ListingModel';

const theo = { id: '2', userName: 'theo' };
/**
 * Spread into `cardOf`, this makes the card belong to an account other than the active one.
 */
const others = { userId: theo.id, user: theo };

/**
 * Each call returns a new object, by default with the same id 7. The tests use this to tell a card
 * that is fetched again, with an equal id, from another card. The defaults allow listing, quick
 * selling and offers.
 */
const cardOf = (fields?: Partial<EntityCard>): EntityCard => ({
  id: 7,
  userId: '1',
  createdAt: '2025-03-01T20:00:00Z',
  entityType: ActivityEntities.Play,
  entityId: 70,
  sport: SportTypes.NBA,
  rarity: 1,
  design: { background: 'art' },
  collectingCategoryId: 1,
  collectingCategoryLabel: 'Dunks',
  traits: [],
  value: 8.25,
  prestige: 0,
  canList: true,
  canQuickSell: true,
  canOffer: true,
  attributionInfo: { label: 'Windmill' },
  ...fields,
});

/**
 * The query returns null for a missing element where `getByRole` would throw, so the helper can
 * also confirm that a lock is gone.
 */
const isLockShown = () => screen.queryByRole('img', { name: 'Untouchable' }) !== null;
const toast = () => ToastStore.toasts[0]?.message;

/** Answers the card's menu with the value, and waits for what follows. */
function choose(value: string, card: EntityCard, modals = {}) {
  // Confirms the given value whether or not the real menu would offer it for this card.
  const Menu = jest.fn().mockResolvedValue({ confirmed: true, value });
  // `modals` is spread last, so a test can add the dialog that follows the menu. The
  // `restoreAllMocks` after each test puts the property back.
  jest.replaceProperty(ModalStore, 'Modals', { ...ModalStore.Modals, Menu, ...modals });
  // Waiting inside `act` lets the store changes and redraws that follow the choice finish before
  // the test looks.
  return act(() => openCardMenu(card, {}, new ScreenshotTaker()));
}

beforeEach(() => {
  jest.spyOn(AuthStore, 'UserId', 'get').mockReturnValue('1');
  // Without this a lock on card 7 would carry over to the next test, as most of them use that id.
  UntouchableStore.Clear();
});
afterEach(() => jest.restoreAllMocks());

const noop = () => {};

// The last column lists the options in order, with a bar after the last one of a section: "list
// quicksell| view" means that a section of two is followed by one that starts with `view`.
test.each<[string, Partial<EntityCard>, CardMenuProps, string]>([
  ['an own card', {}, {}, 'list quicksell| view untouchable history listings expand| share'],
  [
    "another's",
    { ...others, showMarketData: true },
    {},
    'offer marketdata| view viewmember history listings expand| share',
  ],
  [
    "another's that is kept",
    { ...others, entityUntouchable: true },
    { canExpand: false },
    'view viewmember history listings| share',
  ],
  [
    'a card in a picker',
    {},
    { onToggleCard: noop },
    'toggle view untouchable history listings expand| share',
  ],
  ['a preview', others, { isMinted: false, onSetCard: noop }, 'set view'],
])('the menu of %s', (_, fields, props, expected) => {
  const { options } = cardMenu(cardOf(fields), props);
  expect(options.map(({ value, isLastOfSection }) => value + (isLastOfSection ? '|' : '')).join(' ')).toBe(
    expected,
  );
});

test('a card can be sold as soon as its lock is off, and no longer once it is on', () => {
  const offersSale = (card: EntityCard) =>
    cardMenu(card, {}).options.some(({ value }) => value === 'quicksell');
  // Of the three cards, 7 is locked, 8 is open, and 9 is both locked and marked
  // `entityUntouchable`.
  const locked = cardOf({ untouchable: true, canQuickSell: false });
  const open = cardOf({ id: 8 });
  const keptByPass = cardOf({ id: 9, untouchable: true, entityUntouchable: true, canQuickSell: false });
  const cards = [locked, open, keptByPass];
  expect(cards.map(offersSale)).toEqual([false, true, false]);
  UntouchableStore.Set(locked.id, false);
  UntouchableStore.Set(open.id, true);
  UntouchableStore.Set(keptByPass.id, false);
  // Card 7 can now be sold although its record still says `canQuickSell: false`, so a lock changed
  // on the device outweighs that flag. Card 9 stays unsellable because `entityUntouchable` is not
  // lifted with the lock.
  expect(cards.map(offersSale)).toEqual([true, false, false]);
  const isCalledLocked = (card: EntityCard) => cardMenu(card, {}).subDescription?.includes('Untouchable');
  // The text under the menu's title follows the lock alone: card 9 is not called untouchable once
  // its own lock is off.
  expect(cards.map(isCalledLocked)).toEqual([false, true, false]);
});

test.each<[string, (listing: CardListing) => unknown]>([
  ['it is withdrawn', (listing) => new ListingModel(listing).TakeCancellation()],
  ['another account is active', () => GlobalUserStore.Clear()],
])('a card that was just listed can be neither listed again nor sold, until %s', async (_, end) => {
  const card = cardOf({ id: 10 });
  const ways = () => cardMenu(card, {}).options.map(({ value }) => value);
  // Ends an hour from now, so the listing is still running throughout the test.
  const listing = { id: 1, card, endsAt: new Date(Date.now() + 3_600_000).toISOString() } as CardListing;
  const CreateCardMarketplaceListing = jest.fn().mockResolvedValue({ confirmed: true, listing });
  await choose('list', card, { CreateCardMarketplaceListing });
  expect(ways()).not.toContain('list');
  expect(ways()).not.toContain('quicksell');

  // With the lookup of the listing failing, the options can come back only through the
  // cancellation or the change of account, not through a fresh answer from the server.
  jest.spyOn(Api.Collecting, 'GetCardMarketplaceListing').mockRejectedValue(new Error('Offline'));
  // One way of ending returns a promise and the other may not; `await` takes both.
  await end(listing);
  expect(ways()).toEqual(expect.arrayContaining(['list', 'quicksell']));
});

test('a lock follows its card, not the face that showed it, until the card is fetched again', async () => {
  jest.spyOn(Api.Collecting, 'ToggleCardUntouchable').mockResolvedValue({ success: true });
  const card = cardOf();
  const { rerender } = render(<EntityCardDisplay card={card} />);
  await choose('untouchable', card);
  expect(isLockShown()).toBe(true);

  // The same mounted face is given another card. A lock kept in the component's state would
  // wrongly stay visible here.
  rerender(<EntityCardDisplay card={cardOf({ id: 8 })} />);
  expect(isLockShown()).toBe(false);
  // This object never had an `untouchable` flag, so the lock that returns comes from the store,
  // found by the card's id.
  rerender(<EntityCardDisplay card={card} />);
  expect(isLockShown()).toBe(true);

  const CreateCardMarketplaceListing = jest.fn();
  // As the mocked menu answers `list` regardless, this reaches the check that comes after the
  // choice: a toast appears and the listing dialog is never opened.
  await choose('list', card, { CreateCardMarketplaceListing });
  expect([toast(), CreateCardMarketplaceListing.mock.calls]).toEqual([
    'Remove untouchable before listing',
    [],
  ]);

  // A new record of card 7 without a lock replaces the one set on the device. This works because
  // the toggle has settled by now; the next test shows that it does not while the request is under
  // way.
  act(() => void UntouchableStore.Process([cardOf()]));
  expect(isLockShown()).toBe(false);
});

test.each([
  ['refuses', async () => ({ success: false, message: 'It is listed.' }), /It is listed/],
  ['never hears of it', () => Promise.reject(new Error('Offline')), /check your connection/],
])('a lock shows at once, and goes if the server %s', async (_, answer, told) => {
  // Keeps whatever the failing request logs out of the test output.
  jest.spyOn(console, 'log').mockImplementation();
  const card = cardOf();
  let wasLocked = false;
  jest.spyOn(Api.Collecting, 'GetCardById').mockResolvedValue({ card });
  jest.spyOn(Api.Collecting, 'ToggleCardUntouchable').mockImplementation(() => {
    // Also over a list that is fetched meanwhile.
    UntouchableStore.Process([card]);
    // Read inside the mocked request, thus before any answer exists. It must be true even though
    // an unlocked record has just been processed.
    wasLocked = UntouchableStore.Get(card);
    return answer() as never;
  });
  await choose('untouchable', card);
  // Locked during the request, and unlocked again after the refusal or the failure.
  expect([wasLocked, UntouchableStore.Get(card)]).toEqual([true, false]);
  expect(toast()).toMatch(told);
});

// All rows get six traits, of which a player's box score shows four. In its pattern the texts run
// together without spaces: the category "Dunks", the value 8.25 shown as 8.3, then "55%" and "FG".
// The last kind has no body of its own and draws the request to update.
test.each([
  [ActivityEntities.Play, 6, /Windmill/],
  [ActivityEntities.PlayerBoxScore, 4, /^Dunks8.355%FG/],
  [ActivityEntities.TeamBoxScore, 6, /Please update your app to view this card/],
])('the card of a %s shows %i of six traits, and its body', (entityType, shownTraits, text) => {
  const traits = [1, 2, 3, 4, 5, 6].map((id) => ({ id, label: 'Trait', iconName: 'hologram' }));
  const statValues = [{ type: 'fg', label: 'FG', value: 55, isPercentage: true }] as never;
  render(
    <EntityCardDisplay
      card={cardOf({ entityType, traits, attributionInfo: { label: 'Windmill', statValues } })}
    />,
  );
  expect(screen.getAllByRole('img', { name: 'Trait' })).toHaveLength(shownTraits);
  expect(document.body.textContent).toMatch(text);
});

// The card names theo while the prop names ines: the card's own user has to win.
test("a tile's owner line opens the person whom it names", async () => {
  const push = jest.spyOn(Navigation.User, 'Push').mockResolvedValue(undefined);
  render(
    <CompactEntityCardDisplay card={cardOf(others)} user={{ id: '3', userName: 'ines' }} showUserInfo />,
  );
  fireEvent.click(screen.getByRole('link', { name: /theo/ }));
  await waitFor(() => expect(push).toHaveBeenCalledWith({ userName: 'theo' }));
});
