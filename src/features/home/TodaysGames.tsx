import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import { SocketTypes, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled, type SocketProps } from '@/core/screens/SocketEnabled';
import { HomeStore } from '@/core/stores/HomeStore';
import type { GameModel } from '@/models/GameModel';
import { GameStore } from '@/models/GameStore';
import { RefreshControl, ScrollView } from '@/platform/ScrollView';
import { GameDisplayTools } from '@/shared/games/GameDisplayTools';
import { GameItem } from '@/shared/games/GameItem';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface TodaysGamesProps extends SocketProps {
  /** Fixed for the life of the list: key it by the sport. */
  sport: SportTypes;
}

/** The games of the day. The connection keeps their shared models current, and each row follows its own. */
@SocketEnabled(SocketTypes.Home)
@FetchEnabled
@observer
export class TodaysGames extends ScreenComponent<TodaysGamesProps> {
  @observableRef accessor games: readonly GameModel[] = [];

  Fetch = { Default: () => Api.Home.GetHome({ sport: this.props.sport }) };

  HandleFetch: FetchHandlers<TodaysGames> = {
    Default: ({ latestDayContent }) => {
      const games = latestDayContent?.games ?? [];
      this.games = games
        .flatMap(({ id, sport }) => GameStore.GetGame({ sport, gameId: id }) ?? [])
        .sort((a, b) => GameDisplayTools.SortGames(a, b, AuthStore.Following));
    },
  };

  get Params() {
    return { sport: this.props.sport, cohort: HomeStore.Cohort };
  }

  private readonly refresh = () => this.Request('Default', { isRefresh: true });

  private renderGames() {
    if (this.games.length === 0) return <EmptyState displayPhrase="No games today" />;
    return this.games.map((game) => <GameItem key={game.id} game={game} detail="time" />);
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

const styles = StyleSheet.create({
  games: { flexGrow: 1, paddingBottom: StyleConstants.ScreenPadding },
});
