/*
 * Draws a team page with three tabs under a header that is 240 high and may shrink to 40. TeamTabs
 * gets rows through Fetch, and HandleFetch puts them in the observable list of the same name; the
 * ids Default, Games and Players tie the tabs, their components and both maps together. One page
 * component serves the three tabs. TabSamples keeps the mounted wrapper in state, because both
 * header layouts take their animated styles from it.
 */
import { delay, range } from 'es-toolkit';
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { type Ref, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { team } from '@/gallery/sampleData';
import { Loaded } from '@/ui/feedback/Loaded';
import { TeamImage } from '@/ui/images/TeamImage';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { TabbedComponent, type TabPageProps } from '@/ui/tabs/TabbedComponent';
import { TabScreenWrapper } from '@/ui/tabs/TabScreenWrapper';
import { TabScrollComponent } from '@/ui/tabs/TabScrollComponent';
import { TabsEnabled } from '@/ui/tabs/TabsEnabled';
import { KivoText } from '@/ui/text/KivoText';

/** Stands for the server. */
async function getRows(name: string, count: number, from = 0): Promise<FeedItem[]> {
  await delay(100);
  // The end of range is exclusive, hence the + 1: a count of 40 from 40 gives the ids 41 to 80.
  return range(from + 1, from + count + 1).map((id) => ({
    type: 'GeneralListItem',
    id,
    label: `${name} ${id}`,
  }));
}

const FeedPage = observer(function FeedPage(props: TabPageProps<FeedItem> & { ref: Ref<never> }) {
  // Until the first rows are there, the tab still needs something that scrolls with the header, so
  // Loaded sits in a TabScrollComponent and has no content of its own.
  if (props.load.HasLoaded) return <Feed {...props} />;
  return (
    <TabScrollComponent {...props}>
      <Loaded load={props.load}>{() => null}</Loaded>
    </TabScrollComponent>
  );
});

@TabsEnabled
@FetchEnabled
class TeamTabs extends TabbedComponent<object, 'Default' | 'Games' | 'Players'> {
  @observableRef accessor Default: FeedItem[] = [];
  @observableRef accessor Games: FeedItem[] = [];
  @observableRef accessor Players: FeedItem[] = [];

  Tabs = [
    { id: 'Default', label: 'Feed' },
    { id: 'Games', label: 'Games' },
    { id: 'Players', label: 'Players' },
  ] as const;
  TabToComponent = { Default: FeedPage, Games: FeedPage, Players: FeedPage };
  TabProps = {};
  /**
   * These two fetch their whole list at once, starting at id 1, so reaching the end must not fetch
   * again: it would bring the same rows.
   */
  override OnEndReachedDisabled = { Games: true, Players: true };

  Fetch = {
    Default: () => getRows('Play', 40, this.Default.length),
    Games: () => getRows('Game', 1000),
    Players: () => getRows('Player', 3),
  };

  HandleFetch: FetchHandlers<TeamTabs> = {
    Default: (rows) => {
      // Builds a new array, since observableRef reacts to a new reference and not to a push. The
      // grown length is also where the next page starts.
      this.Default = [...this.Default, ...rows];
    },
    Games: (rows) => {
      this.Games = rows;
    },
    Players: (rows) => {
      this.Players = rows;
    },
  };
}

/** Three feeds under a collapsing header: one that comes in pages, a long one and a short one. */
export const TabSamples = observer(function TabSamples() {
  // The setter serves as the ref, so mounting leads to another render in which the wrapper's
  // styles are there. Until then it is null and the header has just its fixed style.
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

/**
 * Shared by the wrapper's minimum and the condensed bar, which therefore fills exactly what stays.
 * Keep it above styles, which reads it while the module loads.
 */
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
