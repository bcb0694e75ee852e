/*
 * Shows the drawer of a game: a strip of on/off cells, which waits for the fetched settings, above
 * a list of rows that is there as soon as the game is in the store. Fetch asks for the settings
 * and the live activity's state together, and HandleFetch puts both into observables that the
 * render reads. Cells act through handlers here, while rows go through gameActions. On the web
 * there are no cells, and alerts become a row of the list.
 */
import { compact } from 'es-toolkit';
import { observable, observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { GameKey, GameSettings } from '@/api/records/games';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { LiveActivityServiceClient } from '@/core/LiveActivityServiceClient';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { GameStore } from '@/models/sports/GameStore';
import { Loaded } from '@/ui/feedback/Loaded';
import { Settling } from '@/ui/feedback/Settling';
import { Spinner } from '@/ui/feedback/Spinner';
import { Menu } from '@/ui/menus/Menu';
import { MenuRowHeight } from '@/ui/menus/MenuItem';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { GameService } from './GameService';
import { type GameChoice, gameActions, gameMenuOptions } from './gameMenu';
import { MenuButton, type MenuButtonProps } from './MenuButton';

interface GameSettingsModalProps extends ModalProps<{ value: 'share' }>, GameKey {
  /** The game has a market in which the user may trade. */
  hasMarket?: boolean;
  /**
   * Not enough for the cell by itself: the device must support live activities and somebody must
   * be logged in.
   */
  liveActivityEnabled?: boolean;
}

/**
 * Without a known state the text is 'Off'.
 */
const status = (isOn?: boolean) => ({ statusText: isOn ? 'On' : 'Off', statusActive: isOn });

/** A game's menu. It stays open under whatever its rows open, and answers only when the game is to be shared. */
@FetchEnabled
@observer
export class GameSettingsModal extends ScreenComponent<GameSettingsModalProps> {
  private readonly gameKey = { gameId: this.props.gameId, sport: this.props.sport };
  /**
   * Settled once when the menu is created; login is looked at on each render instead, as it may
   * change while the menu is open.
   */
  private readonly hasLiveActivity = this.props.liveActivityEnabled && LiveActivityServiceClient.IsSupported;

  /**
   * Replaced as a whole and never changed in place, so observing the reference is enough.
   */
  @observableRef private accessor settings: GameSettings = {};
  @observable private accessor liveActivityRegistered = false;
  /**
   * True while a start or an end is under way; the cell shows a spinner for it.
   */
  @observable private accessor toggleLiveActivity = false;

  /**
   * Undefined when the store does not have the game; the handlers and render below allow for that.
   */
  private get game() {
    return GameStore.GetGame(this.gameKey);
  }

  private get showLiveActivityButton() {
    return this.hasLiveActivity && AuthStore.LoggedIn;
  }

  Fetch = {
    // The order of the two results is the one HandleFetch takes apart. Without live activities the
    // second is a falsy value and nothing is asked.
    Default: () =>
      Promise.all([
        Api.Game.GetGameSettings(this.gameKey),
        this.hasLiveActivity && LiveActivityServiceClient.IsRegistered(this.gameKey),
      ]),
  };

  HandleFetch: FetchHandlers<GameSettingsModal> = {
    Default: ([settings, isRegistered]) => {
      this.settings = settings ?? {};
      this.liveActivityRegistered = Boolean(isRegistered);
    },
  };

  /**
   * Closes first and does not wait for the check-in, which needs just the key and reports through
   * toasts.
   */
  private readonly handleCheckIn = () => {
    this.props.onClose();
    GameService.HandleCheckIn(this.gameKey);
  };

  private readonly handleAlerts = () => {
    const { game } = this;
    HapticFeedbackTools.LightImpact();
    if (game) GameService.EnableNotifications({ game, sport: game.sport });
    this.props.onClose();
  };

  /**
   * Turns the activity on or off and shows the state that really came of it. An end that succeeds
   * gives false at once. An end that fails asks again whether the game is registered, so the cell
   * may stay 'On'. A start gives its own result.
   */
  private readonly _handleLiveActivityPress = async () => {
    const { game, gameKey } = this;
    if (!game) return;
    runInAction(() => {
      this.toggleLiveActivity = true;
    });
    HapticFeedbackTools.LightImpact();
    // An end that fails says nothing, and may or may not have taken the activity away.
    const isOn = this.liveActivityRegistered
      ? !(await LiveActivityServiceClient.EndLiveActivity({ game })) &&
        (await LiveActivityServiceClient.IsRegistered(gameKey))
      : await LiveActivityServiceClient.StartLiveActivity(gameKey);
    // What follows an await is outside any earlier action, so the change needs a new one; both
    // fields change in one go.
    runInAction(() => {
      this.toggleLiveActivity = false;
      this.liveActivityRegistered = Boolean(isOn);
    });
  };

  /**
   * Sharing has no entry in gameActions and must be answered first. It also works without a game
   * in the store, while the other choices then do nothing.
   */
  private readonly handleChoice = (choice: GameChoice) => {
    const { game } = this;
    if (choice === 'share') return this.props.onConfirm({ value: choice });
    return game && gameActions[choice](game);
  };

  /**
   * Handed to Loaded as a function, so it reads the settings when the cells are drawn. Conditions
   * that do not hold leave a falsy entry, which compact drops.
   */
  private readonly renderCells = () => {
    const { showCheckInButton, checkInDisplay, isCheckedIn, showNotificationsButton, isAlertsEnabled } =
      this.settings;
    const cells = compact<MenuButtonProps | false | undefined>([
      showCheckInButton && {
        icon: 'ticket',
        label: 'Check in',
        statusText: checkInDisplay,
        statusActive: isCheckedIn,
        hasCheckmark: isCheckedIn,
        onPress: this.handleCheckIn,
      },
      this.showLiveActivityButton && {
        icon: 'play',
        label: 'Live activity',
        ...status(this.liveActivityRegistered),
        isLoading: this.toggleLiveActivity,
        onPress: this._handleLiveActivityPress,
      },
      showNotificationsButton && {
        icon: 'bell',
        label: 'Alerts',
        ...status(isAlertsEnabled),
        onPress: this.handleAlerts,
      },
    ]);
    // An empty strip would still draw its bottom border.
    if (AppConfig.IsWeb || cells.length === 0) return null;
    return (
      <View style={[styles.cells, ThemeStore.Borders.Gray0]}>
        {cells.map((cell, index) => (
          <MenuButton key={cell.label} {...cell} isFirst={index === 0} />
        ))}
      </View>
    );
  };

  override render() {
    const { game } = this;
    // Undefined until the settings have come, so on the web the alerts row joins later and pushes
    // the rows about.
    const offered = { hasMarket: this.props.hasMarket, hasAlerts: this.settings.showNotificationsButton };
    const options = game ? gameMenuOptions(game, offered) : [];
    // The drawer grows upwards: the rows from that one on keep their place.
    const numRaised = options.findIndex(({ value }) => value === 'polls');
    return (
      <DrawerScrollView>
        <Loaded
          load={this.Load()}
          placeholder={this.showLiveActivityButton ? <Spinner style={styles.spinner} /> : null}
        >
          {this.renderCells}
        </Loaded>
        <Menu options={options} onConfirm={this.handleChoice} />
        {AppConfig.IsWeb && (
          <Settling after={offered.hasAlerts} style={{ height: MenuRowHeight * numRaised }} />
        )}
      </DrawerScrollView>
    );
  }
}

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', borderBottomWidth: 1 },
  spinner: { height: 77 },
});
