/*
 * Hands a list of games to the shared Switcher and supplies what it draws: a strip on top and a
 * GameScreen as the page. The params it was opened with are kept for its whole life, and picks
 * flow back through the switcher's callbacks. The screen also remembers the tab of each game, so
 * that a page drawn again can start where it was left.
 */
import { noop } from 'es-toolkit';
import { observer } from 'mobx-react';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { ScoresSocketManager } from '@/core/screens/ContentSocketManagers';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { WindowStore } from '@/core/stores/WindowStore';
import { GameScreen } from '@/features/game/GameScreen';
import type { GameTabIds } from '@/features/game/tabs/gameTabList';
import { gameKeyOf } from '@/models/sports/gameKeyOf';
import { RoutingTools } from '@/navigation/links/RoutingTools';
import { RoutingTypes } from '@/navigation/links/RoutingTypes';
import type { GameInfo } from '@/navigation/ScreenParams';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Switcher, type SwitcherPosition } from '@/shared/switcher/Switcher';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { GameSwitcherSelector } from './GameSwitcherSelector';
import { LeaderStrip } from './LeaderStrip';

/** The games of a list, one at a time. Its own connection keeps the scores in the strip current. */
@SocketEnabled(SocketTypes.Scores, ScoresSocketManager)
@observer
export class GameSwitcherScreen extends ScreenComponent<ScreenProps<'GameSwitcher'>> {
  /**
   * Read once. A pick on the web changes the route's params later, and the list, the first item
   * and the asked tab must not move with them.
   */
  private readonly opened = this.props.route.params;
  /** A field: pages and strip are drawn inside the switcher, where `props` may not be read. */
  private readonly navigation = this.props.navigation;
  /** The tab that each game was left on, by its key. */
  private readonly defaultGameTabs = new Map<string, GameTabIds>();

  /**
   * Absent values become null here, taken from the params at opening and not from the current
   * route.
   */
  get Params() {
    const { sport = null, defaultGameTab = null } = this.opened;
    return { sport, defaultGameTab };
  }

  // The strip reads the games where its connection's standing listeners put them.
  SocketHandlers: SocketHandlers<'Scores'> = { InitialData: noop };

  /**
   * On the web the picked game is written into the route's params. Elsewhere a pick leaves the
   * route alone.
   */
  private readonly handlePick = (gameInfo: GameInfo) => {
    if (AppConfig.IsWeb) this.navigation.setParams({ gameInfo });
  };

  /**
   * The tournament strip follows the selected game, while the strip of games highlights the marked
   * one and reports presses through pick.
   */
  private readonly renderStrip = ({ selected, marked, pick }: SwitcherPosition<GameInfo>) => {
    const { gameInfos, isTournament } = this.opened;
    const style = [WindowStore.TopInsetPaddingWithConditionalBuffer, ThemeStore.LightBottomBorderStyle];
    return isTournament ? (
      <LeaderStrip gameInfo={selected} navigation={this.navigation} style={style} />
    ) : (
      <GameSwitcherSelector gameInfos={gameInfos} selectedGameInfo={marked} onChange={pick} style={style} />
    );
  };

  /**
   * The tab asked for at opening goes to a page that is on stage while it is drawn. A page drawn
   * off stage gets its remembered tab, or 'Default' if it has none. Opened with 'Stats', the
   * visible game starts on 'Stats' and a fresh neighbour on 'Default'. The map is not observable,
   * so noting a tab redraws nothing.
   */
  private readonly renderPage = ({ gameId, sport }: GameInfo, isOffStage: () => boolean) => {
    const key = gameKeyOf({ gameId, sport });
    const asked = isOffStage() ? undefined : (this.opened.defaultGameTab as GameTabIds | undefined);
    return (
      <GameScreen
        gameId={gameId}
        sport={sport}
        navigation={this.navigation}
        isOffStage={isOffStage}
        defaultTab={asked ?? this.defaultGameTabs.get(key) ?? 'Default'}
        onGameTabChange={(tab) => this.defaultGameTabs.set(key, tab)}
      />
    );
  };

  /**
   * Without a gameInfo the first game of the list is the initial one. Keys come from gameKeyOf
   * here as in the tab map, so both identify a game by id and sport.
   */
  override render() {
    const { gameInfos, gameInfo = gameInfos[0] } = this.opened;
    return (
      <Switcher
        items={gameInfos}
        initialItem={gameInfo}
        keyOf={gameKeyOf}
        pathOf={({ gameId: id, sport }) =>
          RoutingTools.GetPath({ type: RoutingTypes.Game, params: { id, sport } })
        }
        renderStrip={this.renderStrip}
        renderPage={this.renderPage}
        onPick={this.handlePick}
      />
    );
  }
}
