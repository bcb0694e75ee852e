/*
 * Loads one game's feed by the `gameId` and `sport` in its props and passes the plays to a
 * function given as its child. Request and handler both sit under the key `Default`; the handler
 * fills the shared stores first and then `plays`, which draws the component again.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { GameKey } from '@/api/records/games';
import { GameFeedViews } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { GameStore } from '@/models/sports/GameStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import { Loaded } from '@/ui/feedback/Loaded';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** Loads a game of the local backend, and draws what its owner makes of the plays from edge to edge. */
@ContentRegistrationEnabled
@FetchEnabled
@observer
export class SamplePlays extends ScreenComponent<GameKey & { children: (plays: PlayModel[]) => ReactNode }> {
  /**
   * Observed by reference: assigning a new array redraws, pushing into this one does not.
   */
  @observableRef accessor plays: PlayModel[] = [];

  Fetch = {
    Default: () => {
      const { gameId, sport } = this.props;
      return Api.Game.GetGameFeed({ gameId, sport, view: GameFeedViews.All });
    },
  };

  HandleFetch: FetchHandlers<SamplePlays> = {
    Default: ({ game, plays, emojiUsages }) => {
      const registrationId = this.ContentRegistrationId;
      GameStore.AddGames({ games: [game] });
      this.plays = PlayStore.Process({ registrationId, items: plays, emojiUsages });
    },
  };

  /**
   * `plays` is read here rather than inside the callback, since that runs later, under `Loaded`,
   * where this observer would not track it.
   */
  override render() {
    const { plays } = this;
    const { children } = this.props;
    return (
      <View style={styles.edgeToEdge}>
        <Loaded load={this.Load()}>{() => children(plays)}</Loaded>
      </View>
    );
  }
}

/**
 * Takes back the horizontal padding that a Section adds.
 */
const styles = StyleSheet.create({
  edgeToEdge: { flex: 1, marginHorizontal: -StyleConstants.ScreenPadding },
});
