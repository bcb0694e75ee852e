import type { HomeUpdateInfo } from '../../src/api/sockets/SocketPayloads';
import { SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { pathTo } from '../links';
import { toRichText } from '../richText';
import { seeded } from '../seeded';

const { NFL, NHL, MLB, Soccer } = SportTypes;

/** One with each kind of action, and one with none. */
const updatesBySport: Partial<Record<SportTypes, HomeUpdateInfo[]>> = {
  [NFL]: [
    {
      id: 1,
      content: toRichText('The Game of the Night is going down to the wire.'),
      path: pathTo('Game', seeded.games.NFL.clutch.gameId, NFL),
    },
    { id: 2, content: toRichText('Press Home once more to move on to your next sport.') },
  ],
  [MLB]: [
    {
      id: 3,
      content: toRichText('New to the pitch clock? Read how it works.'),
      url: 'https://example.com/pitch-clock',
    },
  ],
  [NHL]: [{ id: 4, content: toRichText('Hockey is back. Pick your team!'), sportFavorite: NHL }],
  [Soccer]: [{ id: 5, content: toRichText('Goals now show how they were built up.') }],
};

/** The notices on top of a sport's home tab. Each is shown to a person until they have dismissed it. */
export class HomeUpdates {
  private readonly seen = new PerAccount(() => new Set<number>());

  pending(account: Account, sport: SportTypes): HomeUpdateInfo[] {
    return updatesBySport[sport]?.filter(({ id }) => !this.seen.of(account).has(id)) ?? [];
  }

  dismiss(account: Account, id: number): void {
    this.seen.of(account).add(id);
  }
}
