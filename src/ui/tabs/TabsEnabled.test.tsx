import { act, fireEvent, render, screen } from '@testing-library/react';
import { observableRef } from 'mobx';
import { Component, createRef } from 'react';
import { Text } from 'react-native';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { testAs } from '@/core/testAs';
import { Loaded } from '@/ui/feedback/Loaded';
import { TabbedComponent, type TabPageProps } from './TabbedComponent';
import { TabsEnabled } from './TabsEnabled';

const ask = jest.fn<Promise<string[]>, [string]>();

class Page extends Component<TabPageProps<string> & { note?: string }> {
  scrollOffsetY = this.props.initialOffset;

  override render() {
    const { load, items, note } = this.props;
    return <Loaded load={load}>{() => <Text>{[...items, note].join(' ')}</Text>}</Loaded>;
  }
}

type Id = 'Default' | 'Markets' | 'Stats';

@TabsEnabled
@FetchEnabled
class GameTabs extends TabbedComponent<{ hasMarket?: boolean }, Id> {
  @observableRef accessor Default: string[] = [];
  @observableRef accessor Markets: string[] = [];
  @observableRef accessor Stats: string[] = [];

  get Tabs() {
    const ids: Id[] = this.observedProps.hasMarket ? ['Default', 'Markets', 'Stats'] : ['Default', 'Stats'];
    return ids.map((id) => ({ id, label: id, hasOptions: id === 'Default' }));
  }

  TabToComponent = {};
  TabProps = { Stats: {} };
  override SharedTabComponent = Page;
  override SharedTabProps = { note: 'shared' };
  override OnEndReachedDisabled = { Stats: true };
  override OnTabChange = jest.fn();

  Fetch = { Default: () => ask('Default'), Markets: () => ask('Markets'), Stats: () => ask('Stats') };
  HandleFetch: FetchHandlers<GameTabs> = {
    Default: (items) => (this.Default = [...this.Default, ...items]),
    Markets: (items) => (this.Markets = [...this.Markets, ...items]),
    Stats: (items) => (this.Stats = [...this.Stats, ...items]),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  ask.mockReset().mockImplementation(async (id) => [id.toLowerCase()]);
});

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const inView = () => screen.getByRole('tabpanel').textContent?.trim();

async function press(name: Id) {
  fireEvent.click(screen.getByRole('tab', { name }));
  await settle();
}

async function open(props: GameTabs['props'] = {}) {
  const ref = createRef<GameTabs>();
  const { rerender } = render(<GameTabs ref={ref} {...props} />);
  await settle();
  const tabs = ref.current as GameTabs;
  return {
    tabs,
    page: (id: Id) => tabs.TabRefs[id] as Page,
    async change(changed: GameTabs['props']) {
      rerender(<GameTabs ref={ref} {...props} {...changed} />);
      await settle();
    },
  };
}

test('a tab is mounted and requested at its first visit, and its own props shut out the shared ones', async () => {
  const { page } = await open();
  expect(inView()).toBe('default shared');
  expect(page('Stats')).toBeUndefined();
  await press('Stats');
  expect(inView()).toBe('stats');
  await press('Default');
  await press('Stats');
  expect(ask.mock.calls).toEqual([['Default'], ['Stats']]);
  expect([page('Default').props.isVisible, page('Stats').props.isVisible]).toEqual([false, true]);
});

test('a tab whose request failed asks again at the next visit', async () => {
  jest.spyOn(console, 'log').mockImplementationOnce(() => {});
  const { page } = await open();
  ask.mockRejectedValueOnce(new Error('offline'));
  await press('Stats');
  expect(page('Stats').props.load.HasFailed).toBe(true);
  await press('Default');
  await press('Stats');
  expect(inView()).toBe('stats');
});

test('a press on the selected tab counts only where it has options; a start on a later tab is told once', async () => {
  const { tabs } = await open({ defaultTab: 'Stats' });
  for (const id of ['Stats', 'Default', 'Default'] as const) await press(id);
  expect(tabs.OnTabChange.mock.calls).toEqual([
    ['Stats', 'Stats'],
    ['Default', 'Stats'],
    ['Default', 'Default'],
  ]);
});

test('a tab that joins leaves the page in view as it is, and pages and refreshes like the others', async () => {
  const { tabs, page, change } = await open();
  await press('Stats');
  const stats = page('Stats');
  await change({ hasMarket: true });
  expect(page('Stats')).toBe(stats);
  expect(page('Markets')).toBeUndefined();
  expect(tabs.tabsRef).toHaveProperty('swipeable.page', 2);

  await press('Markets');
  const markets = page('Markets');
  act(() => [markets, stats].forEach(({ props }) => void props.onEndReached?.()));
  await settle();
  expect([tabs.Markets, tabs.Stats]).toEqual([['markets', 'markets'], ['stats']]);

  act(tabs.HandleRefresh.Markets);
  await settle();
  expect(page('Markets')).not.toBe(markets);
  expect(inView()).toBe('markets shared');
});

test('a tab that is not in the list counts as the default one', async () => {
  const { change } = await open({ defaultTab: 'Markets' });
  expect(inView()).toBe('default shared');
  await change({ hasMarket: true });
  expect(inView()).toBe('markets shared');
  await change({ hasMarket: false });
  expect(inView()).toBe('default shared');
});

/** Stats was left at 300, Markets never seen; then the feed is left at `y`. */
async function offsetsAfterLeavingAt(y: number) {
  const { tabs, page } = await open({ hasMarket: true, headerHeight: 200, defaultTab: 'Stats' });
  page('Stats').scrollOffsetY = 300;
  await press('Default');
  page('Default').scrollOffsetY = y;
  act(tabs.OnNextTab);
  await settle();
  return [page('Default'), page('Markets'), page('Stats')].map(({ props }) => props.offset);
}

test.each([
  [120.4, [121, 121, 121]],
  [500, [500, 200, 300]],
  [-40, [0, 0, 0]],
])('under a header of 200, leaving a page at %d puts the pages at %j', async (y, offsets) => {
  expect(await offsetsAfterLeavingAt(y)).toEqual(offsets);
});

test('a page that is scrolled while it loads gets its feed under the header as it stands', async () => {
  ask.mockReturnValue(new Promise((resolve) => setTimeout(resolve, 1500, [])));
  const { page } = await open({ headerHeight: 200 });
  page('Default').scrollOffsetY = 80;
  await settle();
  expect(page('Default').props.initialOffset).toBe(80);
});

describe('in the web edition', () => {
  testAs('web');

  test('the header stands still, and every page keeps its own place', async () => {
    expect(await offsetsAfterLeavingAt(120)).toEqual([120, 0, 300]);
  });
});

test.each([
  [500, 200],
  [50, 50],
])('new content of a page at %d starts at %d', async (y, offset) => {
  const { tabs, page } = await open({ headerHeight: 200 });
  const scrollToOffset = jest.fn();
  Object.assign(page('Default'), { scrollOffsetY: y, scrollToOffset });
  act(() => tabs.ScrollResetTab('Default', ['other']));
  expect(scrollToOffset).toHaveBeenCalledWith({ y: offset });
  expect(inView()).toBe('other shared');
});
