/*
 * Checks how a page of content sections is put together: which sections a capped page shows and in
 * what order, when the cap is lifted, where "View more" leads and what the note on official data
 * says. Sections go through ContentDisplayTools first, so the tests begin from records as the API
 * gives them.
 */
import { act, render } from '@testing-library/react';
import { observable, runInAction } from 'mobx';
import { Text } from 'react-native';
import type { ContentSection } from '@/api/records/home';
import { ActivityEntities, PlayFeedViewFrames, SportTypes } from '@/constants/SharedConstants';
import { HomeStore } from '@/core/stores/HomeStore';
import { Navigation } from '@/navigation/Navigation';
import { ContentCap } from './ContentCap';
import { ContentDisplay } from './ContentDisplay';
import { ContentDisplayTools } from './ContentDisplayTools';
import { OfficialDataDisplay } from './OfficialDataDisplay';
import { viewMoreOf } from './viewMoreOf';

jest.useFakeTimers();

const { Play, News, Post, PlayerBoxScore, TeamBoxScore, Game } = ActivityEntities;
const { NBA, NFL, All } = SportTypes;
const prepare = (items: ContentSection[]) =>
  ContentDisplayTools.GetItemFromContent({ content: { items }, contentRegistrationId: 1 });

test('the cap cuts before priority sections are pulled out, and a section without rows has no title', async () => {
  const posts = [{ id: 1, postId: 1, display: 'post' }];
  // A to D have a post each, and B and D are priority. E has no plays, and F is a game section
  // that holds only posts, so neither has rows and neither title may appear.
  const item = prepare([
    ...[...'ABCD'].map((header) => ({ entityType: Post, header, posts, isPriority: 'BD'.includes(header) })),
    { entityType: Play, header: 'E', plays: [] },
    { entityType: Game, header: 'F', posts },
  ]);
  const page = (isCapped: boolean) => (
    <ContentDisplay item={item} isCapped={isCapped}>
      <Text>*</Text>
    </ContentDisplay>
  );
  const { container, rerender } = render(page(true));
  // Leaves just the section letters and the star of the child, so the string is the order on the
  // page.
  const order = () => container.textContent?.replace(/[^A-F*]/g, '');
  expect(order()).toBe('*A');
  await act(() => jest.advanceTimersByTimeAsync(50));
  // The cap lets A, B and C through, and B then moves above the child. D is fourth and stays out
  // although it is priority; lifting the cap brings it in next to B.
  expect(order()).toBe('B*AC');
  rerender(page(false));
  expect(order()).toBe('BD*AC');
});

test.each([
  ['is scrolled', { scrollOffsetY: 1, contentHeight: 900 }, false],
  ['fits the view', { contentHeight: 800 }, false],
  ['is longer than the view', { contentHeight: 900 }, true],
])('the cap of a page that %s', (_, change, isCapped) => {
  // A content height of 0 means not yet measured. It is less than 800, yet must not count as
  // fitting.
  const view = observable({ scrollOffsetY: 0, height: 800, contentHeight: 0 });
  const cap = new ContentCap();
  // Watching begins before the change, so the cap has to react to it. At 800 the content just fits
  // and the cap goes; at 900 it stays until a scroll.
  cap.Watch(view);
  runInAction(() => Object.assign(view, change));
  expect(cap.IsCapped).toBe(isCapped);
});

/**
 * The range begins and ends on the same day, so only that day's plays are asked for.
 */
const only = (day: string) => ({
  viewFrame: PlayFeedViewFrames.Custom,
  viewFrameInfo: { beforeDate: day, afterDate: day },
});

// Each row changes the default section, plays of the NBA. A section's own day wins over the
// page's, and without either the plays open by week. Null stands for a section that leads nowhere.
test.each<[Partial<ContentSection>, string | undefined, object | null]>([
  [{}, 'page', only('page')],
  [{ day: 'own' }, 'page', only('own')],
  [{}, undefined, { viewFrame: PlayFeedViewFrames.Week }],
  [{ entityType: News }, 'page', { viewFrame: undefined }],
  [{ entityType: PlayerBoxScore }, 'page', { headerLabel: undefined }],
  [
    { entityType: PlayerBoxScore, experience: 'rookie', header: 'Rookies' },
    'page',
    { headerLabel: 'Rookies' },
  ],
  [{ entityType: TeamBoxScore }, 'page', null],
  [{ entityType: Post }, 'page', null],
  [{ sport: undefined }, 'page', null],
  [{ viewMoreDisabled: true }, 'page', null],
])('"View more" of %j on the day %s opens %j', (fields, day, params) => {
  const push = jest.fn();
  for (const screen of [Navigation.ExplorePlays, Navigation.ExplorePerformances, Navigation.ExploreNews])
    jest.spyOn(screen, 'Push').mockImplementation(push);
  const [section] = prepare([{ entityType: Play, header: '', sport: NBA, ...fields }]).items;
  viewMoreOf(section, day)?.();
  // Flattened, the calls give one object of params for each push. Arrays must match in length, so
  // the empty list also proves that nothing was opened.
  expect(push.mock.calls.flat()).toMatchObject(params ? [params] : []);
});

test.each([
  [NBA, 'Scores are late', true],
  [NFL, 'Official NFL Data', true],
  [All, 'Official Data', false],
])("with a message about Home's sport, the note of %s reads %s", (sport, text, isPressable) => {
  // The message belongs to the NBA alone: the NFL keeps its standard text, and the note for all
  // sports cannot be pressed.
  HomeStore.SetDataMessage({ sport: NBA, dataMessage: 'Scores are late' });
  const { container, queryByRole } = render(<OfficialDataDisplay sport={sport} />);
  expect([container.textContent, Boolean(queryByRole('button'))]).toEqual([text, isPressable]);
});
