/*
 * Loads the players of one game and lists them as pressable rows. Fetch asks the API, HandleFetch
 * stores the answer, and render draws from the stored list once Loaded lets it. To keep mounting
 * cheap the list starts out capped, and a marker at its end lifts the cap when reached.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { PlayerRecord } from '@/api/records/stats';
import type { IconName } from '@/constants/IconName';
import type { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { PageEnd } from '@/ui/lists/PageEnd';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { GameVisualizerPlayer, type PlayerPick } from './GameVisualizerPlayer';

interface GamesPlayerVisualizerGameProps {
  gameId: Id;
  sport: SportTypes;
  type: string;
  icon: IconName;
  onPlayerPress: (pick: PlayerPick) => unknown;
}

/** Three pages are mounted at a time: each draws no more rows than this until their end comes near. */
const FirstRows = 12;

@FetchEnabled
@observer
export class GamesPlayerVisualizerGame extends ScreenComponent<GamesPlayerVisualizerGameProps> {
  /**
   * Tracked by reference only: the list is replaced as a whole, so changing it in place would not
   * cause a render.
   */
  @observableRef private accessor players: readonly PlayerRecord[] = [];
  @observable private accessor isCapped = true;

  /**
   * Hands over the whole props. This is the one place where type is used here; the rows do not
   * depend on it.
   */
  Fetch = { Default: () => Api.Game.GetPlayersForGame(this.props) };

  /**
   * Shares the key Default with Fetch. An answer without players becomes an empty list, which
   * render can slice and count.
   */
  HandleFetch: FetchHandlers<GamesPlayerVisualizerGame> = {
    Default: ({ players }) => {
      this.players = players ?? [];
    },
  };

  /**
   * Bound, so it can be passed as a bare callback. Nothing sets the cap again while the page stays
   * mounted.
   */
  @actionBound private uncap() {
    this.isCapped = false;
  }

  /**
   * With 30 players the first 12 are drawn and the end marker is mounted, since 30 > 12. Reaching
   * it draws all 30 and removes the marker. With 12 or fewer, or before loading, there is no
   * marker.
   */
  override render() {
    const { gameId, sport, icon, onPlayerPress: onPress } = this.props;
    const players = this.isCapped ? this.players.slice(0, FirstRows) : this.players;
    return (
      <ScreenScrollView contentContainerStyle={styles.content}>
        <Loaded load={this.Load()}>
          {() =>
            players.length === 0 ? (
              <EmptyState displayPhrase="No players" />
            ) : (
              players.map((player) => (
                <GameVisualizerPlayer
                  key={player.id}
                  player={player}
                  gameId={gameId}
                  sport={sport}
                  icon={icon}
                  onPress={onPress}
                />
              ))
            )
          }
        </Loaded>
        {this.players.length > players.length && <PageEnd onReached={this.uncap} />}
      </ScreenScrollView>
    );
  }
}

const styles = StyleSheet.create({ content: { paddingTop: 16, paddingBottom: 120 } });
