/*
 * Decides which rows a game's menu has and what each of them does. The options carry a value, and
 * the same value is the key of the action, so the menu can look one up from the other. Slowmode
 * and replay first ask for a number and act on a confirmed answer; the other rows go straight to a
 * screen, a modal or a service. The rows depend on the state of the game, the account and the
 * platform.
 */
import { compact } from 'es-toolkit';
import { Api } from '@/api/Api';
import { mayFail } from '@/api/tools/mayFail';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { StatsStore } from '@/core/stores/StatsStore';
import { ToastStore } from '@/core/stores/ToastStore';
import type { GameModel } from '@/models/sports/GameModel';
import { LongestSlowmodeSeconds, SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { MenuOption } from '@/ui/menus/MenuOption';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { GameService } from './GameService';

const keyOf = ({ id, sport }: GameModel) => ({ gameId: id, sport });

async function chooseSlowmode(game: GameModel) {
  // A game that has a delay gets through even when it is no longer in progress, so the delay can
  // still be taken off.
  if (!game.isInProgress && !game.isSlowmode) {
    ToastStore.Info({
      message: game.isFinal ? 'The game is over' : 'Slowmode is available when the game begins',
    });
    return;
  }
  // Starts from the delay in force, or else from the one last used.
  const answer = await ModalStore.Modals.SingleRange({
    header: 'Slowmode',
    rangeLabel: 'seconds',
    rangeMin: 5,
    rangeMax: LongestSlowmodeSeconds,
    rangeIncrement: 5,
    defaultValue: SlowmodeStore.GetSlowmodeSeconds(keyOf(game)) ?? SlowmodeStore.lastSlowmodeSeconds,
  });
  if (!answer.confirmed) return;
  // A notification would tell what the delay holds back, whichever account of the device it is for.
  if (answer.rangeValue && !game.isSlowmode) {
    // Neither this nor the requests below are awaited: the delay is set at once, whatever becomes
    // of them.
    GameService.MuteNotifications(keyOf(game));
    // The first account is the current one, muted by the line above. The others need their own
    // authInfo: with Mara and Ines on the device, the loop sends for Ines.
    const [, ...others] = AuthStore.accounts;
    for (const { authInfo } of others) mayFail(Api.Game.MuteNotifications({ ...keyOf(game), authInfo }));
  }
  // No value means no delay, so this also switches slowmode off.
  SlowmodeStore.SetSlowmode({ ...keyOf(game), day: game.day, seconds: answer.rangeValue });
}

async function chooseReplay(game: GameModel) {
  const answer = await ModalStore.Modals.SingleRange({
    header: 'Replay game feed',
    rangeLabel: 'plays',
    rangeMin: 3,
    rangeMax: 40,
    rangeIncrement: 1,
    defaultValue: 6,
  });
  // Without a number of plays there is nothing to replay, even if the answer was confirmed.
  if (answer.confirmed && answer.rangeValue) {
    await Navigation.Game.Push({ ...keyOf(game), replayNumPlays: answer.rangeValue });
  }
}

/** What the rows do. Sharing is left to the bar, which has the picture. */
export const gameActions = {
  predictions: () => Navigation.Predictions.Push(),
  alerts: (game) => GameService.EnableNotifications({ game, sport: game.sport }),
  polls: (game) => ModalStore.Modals.GameCompete(keyOf(game)),
  slowmode: chooseSlowmode,
  // For the current account alone, unlike the start of a delay.
  mute: (game) => GameService.MuteNotifications(keyOf(game)),
  kivomoment: (game) => GameService.SendKivoMoment(keyOf(game)),
  replay: chooseReplay,
  album: (game) => GameService.Vault({ game }),
} satisfies Record<string, (game: GameModel) => Promise<unknown>>;

/**
 * An option with a new value needs an action above, or the type does not allow it; 'share' is the
 * one exception.
 */
export type GameChoice = keyof typeof gameActions | 'share';

export function gameMenuOptions(game: GameModel, offered: { hasMarket?: boolean; hasAlerts?: boolean }) {
  // Null stands for no delay; otherwise the row is coloured to show that one is on.
  const hasDelay = SlowmodeStore.GetSlowmodeSeconds(keyOf(game)) !== null;
  const canSendMoment = Boolean(game.isInProgress && AuthStore.Flags.isAdmin);
  // The rows above Polls come and go. GameSettingsModal looks up the index of Polls to count them,
  // so that row has to be in every list.
  return compact<MenuOption<GameChoice> | false | undefined>([
    offered.hasMarket &&
      StatsStore.PredictionsEnabled && { label: 'Predictions', value: 'predictions', icon: 'crystalBall' },
    AppConfig.IsWeb && offered.hasAlerts && { label: 'Alerts', value: 'alerts', icon: 'bell' },
    { label: 'Polls', value: 'polls', icon: 'poll', isLastOfSection: true },
    {
      label: 'Slowmode',
      value: 'slowmode',
      icon: 'turtle',
      ...(hasDelay && { iconFill: ThemeStore.PrimaryColor, labelColor: 'primary' }),
    },
    { label: 'Mute notifications', value: 'mute', icon: 'bellSlash' },
    canSendMoment && { label: 'Kivo Moment', value: 'kivomoment', icon: 'kivo' },
    game.isInProgressOrFinal && { label: 'Replay', value: 'replay', icon: 'repeat' },
    { label: 'Add to album', value: 'album', icon: 'bookmark' },
    { label: 'Share', value: 'share', icon: 'share', isLastOfSection: canSendMoment },
  ]);
}
