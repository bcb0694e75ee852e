import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Linking } from 'react-native';
import { Api } from '@/api/Api';
import { RequestError } from '@/api/RequestError';
import type { ContentDocument, InlineItem } from '@/api/records/documents';
import type { UserRecord } from '@/api/records/users';
import { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ClipboardService } from '@/core/ClipboardService';
import { ErrorService } from '@/core/ErrorService';
import { fillSlots, type Slots } from '@/core/slots';
import { ProductStore } from '@/core/stores/ProductStore';
import { type LinkParams, RoutingTools } from '@/navigation/links/RoutingTools';
import type { RoutingTypes } from '@/navigation/links/RoutingTypes';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { ClientContentTools } from './ClientContentTools';
import { Content } from './Content';
import type { NodeProps } from './richContentSlots';

jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));

/** Like a real poll, it keeps what it was mounted with. */
function Poll({ node }: NodeProps<'Poll'>) {
  // The initial state is computed once per mount, so the text goes stale unless the component is
  // mounted anew.
  return useState(`poll ${node.pollId} of ${AuthStore.UserId}`)[0];
}

const words = (text: string): InlineItem => ({ type: 'Text', text });
/**
 * Given params override the defaults, so a test names only what matters to it. The path comes from
 * the app's own `GetPath`, which keeps writing and parsing in step.
 */
const link = (type: RoutingTypes, params: LinkParams = {}, display?: string): InlineItem => ({
  type: 'KivoLink',
  path: RoutingTools.GetPath({ type, params: { id: 7, sport: SportTypes.NBA, ...params } }),
  display,
});
const paragraph = (...children: InlineItem[]) => ({ type: 'Paragraph', children }) as const;
const saying = (...items: InlineItem[]): ContentDocument => ({ nodes: [paragraph(...items)] });
const shown = () => document.body.textContent;

/**
 * Only the poll draws anything; the others are empty.
 */
const RichContentComponents = {
  Poll,
  EntityCardDisplay: () => null,
  PlayerRatingContestEmbed: () => null,
  UserPassCard: () => null,
};

beforeEach(() => fillSlots(() => ({ RichContentComponents }) as unknown as Slots));
// This also puts back the `Modals` property that one test replaces.
afterEach(() => jest.restoreAllMocks());

// Each row holds the expected word, the link and whether it gets a card. The two can differ:
// "scorebook" has a word but no card. A fixed word also beats the link's own text, so "The final"
// reads "momentum". The `__proto__` row checks that a second piece is not looked up among an
// object's inherited members.
test.each<[string, InlineItem, boolean]>([
  ['play', link('Play'), true],
  ['post', link('Post'), false],
  ['comment', link('Play', { nestedId: 3 }), false],
  ['Mara', link('Player', { nestedId: '2024_x' }, 'Mara'), true],
  ['fighter', link('Team', { sport: SportTypes.UFC }), true],
  ['momentum', link('Game', { nestedId: 'momentum' }, 'The final'), true],
  ['scorebook', link('Game', { nestedId: 'scorebook' }), false],
  ['lineup', link('PlayerRatingContest', { nestedId: '1001' }, 'Mine'), true],
  ['comment', link('Game', { nestedId: '__proto__' }), false],
  ['link', { type: 'KivoLink', path: '/no/such/thing' }, false],
])('a link reads "%s", and alone in its paragraph may become a card', (word, item, isCard) => {
  render(<Content content={saying(item)} />);
  expect(shown()).toBe(word);
  expect(Boolean(ClientContentTools.GetRichEmbedParamsFromNode(paragraph(item)))).toBe(isCard);
  // The same link with a "!" beside it is no longer alone, so it never becomes a card.
  expect(ClientContentTools.GetRichEmbedParamsFromNode(paragraph(item, words('!')))).toBeNull();
});

test('paragraphs flow as one text, and what only a newer app knows is left out', () => {
  const mention: InlineItem = { type: 'Mention', name: 'mara' };
  const content = {
    nodes: [paragraph(words('Hi'), mention), paragraph({ type: 'Gif' } as never, words('Bye'))],
  };
  const { rerender } = render(<Content content={content} />);
  expect(shown()).toBe('Hi @mara\nBye');
  // Names are compared exactly, capitals included.
  expect(
    ['mara', 'Mara'].map((userName) => ClientContentTools.GetHasMentionForUser({ content, userName })),
  ).toEqual([true, false]);

  rerender(<Content content={{ nodes: [{ type: 'constructor' } as never, ...content.nodes] }} />);
  // The unknown node draws nothing, yet the document is no longer text only. Its paragraphs become
  // separate blocks, so the line break between them goes.
  expect(shown()).toBe('Hi @maraBye');
});

// Up to two emojis are large and three are medium. A fourth, or switching interaction off, brings
// back the small size.
test.each([
  [2, true, '120px'],
  [3, true, '88px'],
  [4, true, '20px'],
  [2, false, '20px'],
])('%i emojis alone, interactive %s, are %s wide', (count, interactive, width) => {
  render(
    <Content
      content={saying(...Array(count).fill({ type: 'Emoji', emojiId: 'fire' }))}
      interactive={interactive}
    />,
  );
  // The width is set on the element around the picture, not on the `img` itself.
  expect(document.querySelector('img')?.parentElement?.style.width).toBe(width);
});

test('an address that is no web page is copied, not opened', async () => {
  const open = jest.spyOn(Linking, 'openURL');
  const copy = jest.spyOn(ClipboardService, 'Copy').mockResolvedValue();
  render(<Content content={saying({ type: 'Link', path: 'javascript:alert(1)' })} />);
  await act(async () => fireEvent.click(screen.getByRole('link')));
  expect(open).not.toHaveBeenCalled();
  expect(copy).toHaveBeenCalledWith({ text: 'javascript:alert(1)' });
});

// Both links have a second piece and the store agrees to open a thread each time. Only "12" can be
// a comment, since "scorebook" is a known word and so navigates.
test.each([
  ['12', 1, 0],
  ['scorebook', 0, 1],
])(
  'on the page of its game, a link to "%s" opens %i threads and %i screens',
  (nestedId, threads, screens) => {
    jest.spyOn(ProductStore, 'GetShouldOpenCommentReplyModal').mockReturnValue(true);
    const openThread = jest.fn();
    jest.replaceProperty(ModalStore, 'Modals', { ...ModalStore.Modals, CommentReply: openThread });
    const navigate = jest.spyOn(Navigation, 'NavigateToPath').mockImplementation();
    render(<Content content={saying(link('Game', { nestedId }))} />);
    fireEvent.click(screen.getByRole('link'));
    expect([openThread.mock.calls.length, navigate.mock.calls.length]).toEqual([threads, screens]);
  },
);

// Both changes leave the poll at the same index with the same node type. Without the poll's id and
// the user's in its key, React would keep the mounted one and its old text.
test('a poll starts afresh for another poll and for another account', async () => {
  const signIn = (userId: string) =>
    act(() =>
      AuthStore.Login({
        info: { id: userId } as UserRecord,
        authInfo: { userId, token: 't', deviceId: 'd' },
      }),
    );
  await signIn('mara');
  const { rerender } = render(<Content content={{ nodes: [{ type: 'Poll', pollId: 1 }] }} />);
  rerender(<Content content={{ nodes: [{ type: 'Poll', pollId: 2 }] }} />);
  expect(shown()).toBe('poll 2 of mara');
  // No rerender is asked for here: the change of account alone must replace the poll.
  await signIn('theo');
  expect(shown()).toBe('poll 2 of theo');
});

test('a broken document is reported, and does not spoil the next one in its place', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.spyOn(ErrorService, 'CaptureException').mockImplementation();
  // A null item makes the paragraph throw while drawing, which the error boundary catches and
  // reports.
  const { rerender } = render(<Content content={saying(null as never)} />);
  expect(shown()).toMatch(/An error has occured/);
  expect(report).toHaveBeenCalledTimes(1);
  // The new document is a new `resetKey`, which lets the boundary draw its children again.
  rerender(<Content content={saying(words('Fine'))} />);
  expect(shown()).toBe('Fine');
});

describe('a link card', () => {
  const card = (type: RoutingTypes, id = 1) => (
    <Content content={saying(link(type, { id }))} richContentEnabled />
  );
  // The name is made from the requested id, so the text shows which album was fetched.
  const serveAlbums = () =>
    jest
      .spyOn(Api.Vault, 'GetAlbumInfo')
      .mockImplementation(async ({ albumId }) => ({ albumInfo: { id: albumId, name: `Album ${albumId}` } }));

  test('follows an edit to another link', async () => {
    serveAlbums();
    const { rerender } = await act(async () => render(card('Album', 1)));
    // The card's params are part of its key, so the second album gets a fresh card rather than the
    // first one's state.
    await act(async () => rerender(card('Album', 2)));
    expect(shown()).toMatch(/^Album 2/);
  });

  test('offers another try when the server cannot be reached', async () => {
    jest.spyOn(console, 'log').mockImplementation();
    // Only the first request fails. Later ones fall back to the implementation set by
    // `serveAlbums`, so the retry succeeds.
    serveAlbums().mockRejectedValueOnce(new TypeError('Failed to fetch'));
    await act(async () => render(card('Album')));
    expect(shown()).not.toMatch(/not found/);
    fireEvent.click(screen.getByText('Try again'));
    await screen.findByText('Album 1');
  });

  // A 404 and an empty answer read the same, while `updatedRequired` has a text of its own.
  test.each([
    ['Content not found', () => Promise.reject(new RequestError(404))],
    ['Content not found', async () => ({})],
    ['Update app to view content', async () => ({ updatedRequired: true })],
  ])('says "%s" when there is nothing to show', async (text, answer) => {
    jest.spyOn(Api.Collecting, 'GetCardById').mockImplementation(answer as never);
    await act(async () => render(card('Card')));
    // The whole text is compared, so a "Try again" beside it would fail the test.
    expect(shown()).toBe(text);
  });

  test('of a lineup that is gone says so, and offers no other try', async () => {
    jest.spyOn(Api.Game, 'GetPlayerRatingContestEmbed').mockRejectedValue(new RequestError(404));
    await act(async () => render(card('PlayerRatingContest')));
    expect(shown()).toBe('Content not found');
  });
});
