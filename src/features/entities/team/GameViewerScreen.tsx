/*
 * Loads the games for the route's params once as a whole and shows them as a feed. The answer
 * passes from Fetch to the handler of the same name, which turns it into rows, and replacing the
 * rows is what has the list drawn again.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { GameModel } from '@/models/sports/GameModel';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Loaded } from '@/ui/feedback/Loaded';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { FeedTools } from '@/ui/lists/feed/FeedTools';

/** All games between two teams. */
@FetchEnabled
@observer
export class GameViewerScreen extends ScreenComponent<ScreenProps<'GameViewer'>> {
  /**
   * Observed by reference: assign a new array, as a push into this one would go unnoticed.
   */
  @observableRef private accessor rows: FeedItem[] = [];

  Fetch = { Default: () => Api.Game.GetGamesForTeam(this.props.route.params) };

  /**
   * Keys must match those of Fetch. An answer without games is passed on as undefined.
   */
  HandleFetch: FetchHandlers<GameViewerScreen> = {
    Default: ({ games }) => {
      this.rows = FeedTools.AggregateGamesForDefault({
        games: games?.map((game) => new GameModel(game)),
      });
    },
  };

  /**
   * The feed is given as a function, so it isn't created until Loaded calls for it.
   */
  override render() {
    return (
      <Loaded load={this.Load()}>{() => <Feed items={this.rows} scrollViewStyle={styles.list} />}</Loaded>
    );
  }
}

const styles = StyleSheet.create({ list: { paddingBottom: 120 } });
