import { delay, range } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { team } from '@/gallery/sampleData';
import { TeamImage } from '@/ui/images/TeamImage';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { PagedTab, type PagedTabPageProps } from '@/ui/tabs/PagedTab';
import { TabbedComponent } from '@/ui/tabs/TabbedComponent';
import { TabScreenWrapper } from '@/ui/tabs/TabScreenWrapper';
import { TabsEnabled } from '@/ui/tabs/TabsEnabled';
import { KivoText } from '@/ui/text/KivoText';

/** Waits a little, as for the server. */
const listOf = (name: string, total: number, pageSize = total) =>
  new PagedList({
    request: async ({ offset }: Cursor<FeedItem>): Promise<FeedItem[]> => {
      await delay(100);
      return range(offset + 1, Math.min(offset + pageSize, total) + 1).map((id) => ({
        type: 'GeneralListItem',
        id,
        label: `${name} ${id}`,
      }));
    },
    itemsOf: (rows) => rows,
  });

const FeedPage = ({ list, ...tab }: PagedTabPageProps & { list: PagedList<FeedItem> }) => (
  <PagedTab {...tab} list={list}>
    {(items, options) => <Feed {...options} items={items} />}
  </PagedTab>
);

@TabsEnabled
class TeamTabs extends TabbedComponent<object, 'Default' | 'Games' | 'Players'> {
  private readonly plays = listOf('Play', 1000, 40);
  private readonly games = listOf('Game', 1000);
  private readonly players = listOf('Player', 3);

  Tabs = [
    { id: 'Default', label: 'Feed' },
    { id: 'Games', label: 'Games' },
    { id: 'Players', label: 'Players' },
  ] as const;
  TabToComponent = { Default: FeedPage, Games: FeedPage, Players: FeedPage };
  TabProps = { Default: { list: this.plays }, Games: { list: this.games }, Players: { list: this.players } };

  get Default() {
    return this.plays.Items;
  }

  get Games() {
    return this.games.Items;
  }

  get Players() {
    return this.players.Items;
  }
}

/** Three feeds under a collapsing header: one that comes in pages, a long one and a short one. */
export const TabSamples = observer(function TabSamples() {
  const [wrapper, setWrapper] = useState<TabScreenWrapper<typeof TeamTabs> | null>(null);
  return (
    <TabScreenWrapper ref={setWrapper} tabsComponent={TeamTabs} headerMinHeight={KeptHeight}>
      <Animated.View style={[styles.header, wrapper?.defaultHeaderStyle]}>
        <TeamImage team={team} size={96} />
        <KivoText type="heading2" bold>
          Port Alder Herons
        </KivoText>
        <KivoText color="secondary">31-12, first in the West</KivoText>
      </Animated.View>
      {wrapper?.isScrolledDown && (
        <Animated.View style={[styles.condensed, wrapper.condensedHeaderStyle]}>
          <TeamImage team={team} />
          <KivoText bold>Herons</KivoText>
        </Animated.View>
      )}
    </TabScreenWrapper>
  );
});

const KeptHeight = 40;

const styles = StyleSheet.create({
  header: { height: 240, alignItems: 'center', justifyContent: 'center', gap: 8 },
  condensed: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: KeptHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
});
