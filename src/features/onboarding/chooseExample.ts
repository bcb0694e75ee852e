import { delay } from 'es-toolkit';
import { Api } from '@/api/Api';
import type { OnboardingInfo } from '@/api/records/users';

const PatienceMs = 3000;

/** The best play of the user's new favourites if it comes in time, else the example that everybody gets. */
export function chooseExample(fallback: OnboardingInfo): Promise<OnboardingInfo> {
  const timeUp = delay(PatienceMs).then(() => fallback);
  const favorite = Api.User.GetUserFavoriteTopPlay().then(
    (info) => (info.play && info.gameId ? info : fallback),
    () => timeUp,
  );
  return Promise.race([favorite, timeUp]);
}
