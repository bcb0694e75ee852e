import { computed, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { GameRecord } from '@/api/records/content';
import { AppConfig } from '@/core/AppConfig';
import { FetchEnabled, type FetchMembers } from '@/core/FetchEnabled';
import { HomeStore } from '@/core/HomeStore';
import { TimeStore } from '@/core/TimeStore';
import { WindowStore } from '@/core/WindowStore';
import { AppErrorButton } from '@/ui/AppErrorButton';
import { KivoText } from '@/ui/KivoText';
import { Spinner } from '@/ui/Spinner';
import { StyleConstants } from '@/ui/StyleConstants';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { GameRow } from './GameRow';

export interface HomeScreenClass extends FetchMembers {}

/** Today's games, until the home tab is built. */
export class HomeScreenClass extends Component {
  @observableRef accessor games: readonly GameRecord[] = [];
  @observable accessor day: string | null = null;

  Fetch = { Default: () => Api.Home.GetHome({ sport: HomeStore.Sport }) };
  HandleFetch = {
    Default: ({ latestDayContent, latestDay }: Awaited<ReturnType<typeof Api.Home.GetHome>>) => {
      this.games = latestDayContent?.games ?? [];
      this.day = latestDay;
    },
  };

  @computed get time() {
    return TimeStore.NowSeconds.format('h:mm:ss A');
  }

  private renderContent() {
    if (this.games.length > 0) return this.games.map((game) => <GameRow key={game.id} game={game} />);
    if (this.FetchFailed.Default) {
      return (
        <AppErrorButton
          text="Try again"
          message="Kivo cannot be reached. Please check your connection."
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
    return (
      <ScrollView
        contentContainerStyle={[styles.content, WindowStore.TopInsetPaddingWithBuffer]}
        refreshControl={
          <RefreshControl
            refreshing={Boolean(this.Refreshing.Default)}
            onRefresh={() => this.Request('Default', { isRefresh: true })}
          />
        }
      >
        <View style={[StyleConstants.Row, styles.header]}>
          <TouchableIcon name="menu" aria-label="Menu" onPress={() => HomeStore.ToggleMainMenu()} />
          <KivoText type="heading3" bold role="heading" style={styles.title}>
            Today
          </KivoText>
          <KivoText type="label" color="secondary">
            {this.time}
          </KivoText>
        </View>
        {this.renderContent()}
        <KivoText type="fine" color="secondary" centered style={styles.notice}>
          {AppConfig.ApiEndpoint}
        </KivoText>
      </ScrollView>
    );
  }
}

export const HomeScreen = FetchEnabled(observer(HomeScreenClass));

const styles = StyleSheet.create({
  content: { paddingBottom: StyleConstants.ScreenPadding },
  header: { padding: StyleConstants.ScreenPadding, gap: 12 },
  title: { flex: 1 },
  notice: { marginTop: 32 },
});
