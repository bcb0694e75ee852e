import type { HomeUpdateInfo } from '../../src/api/sockets/SocketPayloads';
import { SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { pathTo } from '../links';
import { toRichText } from '../richText';
import { seeded } from '../seeded';

/** News of the app, the same in every sport: the card stays while its reader moves on to the next. */
const updates: HomeUpdateInfo[] = [
  {
    id: 1,
    content: toRichText('Is your stream behind? You can now slow a game down to match it.'),
    path: pathTo('Game', seeded.liveGame.gameId, seeded.sport),
  },
  {
    id: 2,
    content: toRichText('Golf has a new leaderboard. Pick your players!'),
    sportFavorite: SportTypes.Golf,
  },
  { id: 3, content: toRichText('Press Home once more to move on to your next sport.') },
];

/** The notices on top of the home tab. Each is shown to a person until they have dismissed it. */
export class HomeUpdates {
  private readonly seen = new PerAccount(() => new Set<number>());

  pending(account: Account): HomeUpdateInfo[] {
    return updates.filter(({ id }) => !this.seen.of(account).has(id));
  }

  dismiss(account: Account, id: number): void {
    this.seen.of(account).add(id);
  }
}
