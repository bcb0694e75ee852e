/*
 * Loads the home content for one sport and shows the games of its latest day in a list that can be
 * pulled to refresh. The fetch handler puts the answer in content, an observable reference, and
 * renderGames draws from it. A pull goes through the same Default request as the first load,
 * marked as a refresh.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { ContentPage } from '@/api/records/home';
import { SocketTypes, type SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled, type SocketProps } from '@/core/screens/SocketEnabled';
import { HomeStore } from '@/core/stores/HomeStore';
import { RefreshControl, ScrollView } from '@/platform/ScrollView';
import { GamesItem } from '@/shared/games/grid/GamesItem';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface TodaysGamesProps extends SocketProps {
  /** Fixed for the life of the list: key it by the sport. */
  sport: SportTypes;
}

/** The games of the day. The connection keeps their shared models current, and each tile follows its own. */
@SocketEnabled(SocketTypes.Home)
@FetchEnabled
@observer
export class TodaysGames extends ScreenComponent<TodaysGamesProps> {
  /**
   * Replaced as a whole by each answer. Only the reference is observed, so a change inside the
   * object would not redraw the list.
   */
  @observableRef private accessor content: ContentPage | undefined;

  Fetch = { Default: () => Api.Home.GetHome({ sport: this.props.sport }) };

  HandleFetch: FetchHandlers<TodaysGames> = {
    Default: ({ latestDayContent }) => {
      this.content = latestDayContent;
    },
  };

  get Params() {
    // A getter, so each read takes the cohort that HomeStore holds at that moment.
    return { sport: this.props.sport, cohort: HomeStore.Cohort };
  }

  private readonly refresh = () => this.Request('Default', { isRefresh: true });

  private renderGames() {
    // Missing content and an empty list of games end in the same empty state; the fallback object
    // lets both be read without a separate test.
    const { games, config } = this.content ?? {};
    if (!games?.length) return <EmptyState displayPhrase="No games today" />;
    return <GamesItem games={games} config={config} />;
  }

  override render() {
    return (
      <ScrollView
        contentContainerStyle={styles.games}
        refreshControl={
          <RefreshControl refreshing={Boolean(this.Refreshing.Default)} onRefresh={this.refresh} />
        }
      >
        <Loaded load={this.Load()}>{() => this.renderGames()}</Loaded>
      </ScrollView>
    );
  }
}

/**
 * flexGrow lets the content fill the screen when there is little to show, while a long list can
 * still grow past it.
 */
const styles = StyleSheet.create({
  games: { flexGrow: 1, paddingVertical: StyleConstants.ScreenPadding },
});
