import { Api } from '@/api/Api';
import type { GameKey } from '@/api/records/games';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { askForLocation } from '@/core/tools/askForLocation';
import type { GameModel } from '@/models/sports/GameModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { GeolocationExports } from '@/platform/device/GeolocationExports';
import { PositionDenied } from '@/platform/device/position';
import { GameDisplayTools } from '@/shared/games/GameDisplayTools';

const PositionTimeoutMs = 20_000;

const NoticeableMs = 1500;
/** By then the position and the request have both come to an end. */
const LongestMs = 90_000;

/** Null after a toast. */
async function findPosition() {
  try {
    await askForLocation();
  } catch {
    ToastStore.Error({ message: 'Please check your device settings to enable location for Kivo' });
    return null;
  }
  return GeolocationExports.getCurrentPosition({ timeout: PositionTimeoutMs }).catch(({ message }: Error) => {
    const isDenied = !message || message === PositionDenied;
    ToastStore.Error({
      message: isDenied ? 'Please check your device settings to enable location for Kivo.' : message,
    });
    return null;
  });
}

async function checkIn(game: GameKey) {
  const userId = AuthStore.UserId;
  const position = await findPosition();
  // Finding it can take long enough for somebody else to be signed in.
  if (!position || AuthStore.UserId !== userId) return;
  const answer = await send(Api.Game.CheckIn({ ...game, ...position }));
  if (answer) ToastStore.Success({ message: answer.message });
}

/** What a person can do about a game. Each tells of its own outcome. */
export class GameService {
  static async SendKivoMoment(game: GameKey) {
    const answer = await send(Api.Game.SendKivoMoment(game));
    if (answer) ToastStore.Info({ message: answer.message });
  }

  static async MuteNotifications(game: GameKey) {
    const answer = await send(Api.Game.MuteNotifications(game));
    if (answer) ToastStore.Success({ message: answer.message });
  }

  static async Vault({ game }: { game: GameModel }) {
    if (!(await AuthStore.VerifyLoggedIn())) return;
    return ModalStore.Modals.VaultContent({
      contentId: game.id,
      type: ActivityEntities.Game,
      sport: game.sport,
    });
  }

  /** The drawer has closed by now, so only a toast can show that it is under way. */
  static async HandleCheckIn(game: GameKey) {
    const notice = { message: 'Checking in...', delay: LongestMs };
    const timer = setTimeout(() => ToastStore.Info(notice), NoticeableMs);
    await checkIn(game).finally(() => clearTimeout(timer));
    // Not every outcome has a toast that takes its place.
    const left = ToastStore.toasts.find(({ message }) => message === notice.message);
    if (left) ToastStore.Remove(left.id);
  }

  static async EnableNotifications({ game, sport }: { game: GameModel; sport: SportTypes }) {
    await Navigation.NotificationEntity.Push({
      category: sport,
      breakout: ActivityEntities.Game,
      entityId: game.id,
      header: GameDisplayTools.GetGameDisplayString(game) ?? undefined,
    });
  }
}
