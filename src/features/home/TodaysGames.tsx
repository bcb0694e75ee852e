import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { RefreshControl, ScrollView, StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { GameRecord } from '@/api/records/content';
import { SocketTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { FetchEnabled, type FetchMembers } from '@/core/screens/FetchEnabled';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { HomeStore } from '@/core/stores/HomeStore';
import { AppErrorButton } from '@/ui/feedback/AppErrorButton';
import { Spinner } from '@/ui/feedback/Spinner';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { GameRow } from './GameRow';

interface TodaysGamesProps {
  navigation?: { addListener(event: 'focus' | 'blur', listener: () => void): () => void };
}

declare interface TodaysGamesClass extends FetchMembers {}

class TodaysGamesClass extends Component<TodaysGamesProps> {
  @observableRef accessor games: readonly GameRecord[] = [];

  Fetch = { Default: () => Api.Home.GetHome({ sport: HomeStore.Sport }) };
  HandleFetch = {
    Default: ({ latestDayContent }: Awaited<ReturnType<typeof Api.Home.GetHome>>) => {
      this.games = latestDayContent?.games ?? [];
    },
  };

  get Params() {
    return { sport: HomeStore.Sport, cohort: HomeStore.Cohort };
  }

  private renderGames() {
    if (this.games.length > 0) return this.games.map((game) => <GameRow key={game.id} game={game} />);
    if (this.FetchFailed.Default) {
      return (
        <AppErrorButton
          text="Try again"
          message={`Kivo cannot be reached at ${AppConfig.ApiEndpoint}. Please check your connection.`}
          onPress={() => this.Request()}
          style={styles.notice}
        />
      );
    }
    if (!this.HasFetched.Default) return <Spinner useDefaultSpacing />;
    return (
      <KivoText centered color="secondary" style={styles.notice}>
        No games today
      </KivoText>
    );
  }

  override render() {
    const refresh = () => this.Request('Default', { isRefresh: true });
    return (
      <ScrollView
        contentContainerStyle={styles.games}
        refreshControl={<RefreshControl refreshing={Boolean(this.Refreshing.Default)} onRefresh={refresh} />}
      >
        {this.renderGames()}
        <KivoText type="fine" color="secondary" centered style={styles.notice}>
          {AppConfig.ApiEndpoint}
        </KivoText>
      </ScrollView>
    );
  }
}

export const TodaysGames = FetchEnabled(SocketEnabled(SocketTypes.Home)(observer(TodaysGamesClass)));

const styles = StyleSheet.create({
  games: { paddingBottom: StyleConstants.ScreenPadding },
  notice: { marginTop: 32 },
});
