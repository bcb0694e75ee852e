import type { Account } from '../accounts/Account';
import { Fans } from '../comments/Fans';
import { seeded } from '../seeded';
import type { World } from '../World';
import type { Tie } from './Connections';

/** All the fans follow mara. theo and three of them are her friends, two more have asked; ines knows nobody. */
export function seedConnections(
  world: World,
  tieAt: (account: Account, tie: Tie, other: Account, time: number) => void,
): void {
  const [mara, theo] = [seeded.users.mara, seeded.users.theo].map((id) => world.accounts.asked(id));
  const fans = world.of(Fans).all;
  let time = Date.now() - 60 * 86_400_000;
  const tie = (account: Account, kind: Tie, others: readonly Account[]) => {
    for (const other of others) {
      time += 7 * 3_600_000;
      tieAt(account, kind, other, time);
    }
  };
  tie(mara, 'followers', [theo, ...fans]);
  tie(mara, 'following', [theo, ...fans.slice(0, 6)]);
  tie(mara, 'friends', [theo, ...fans.slice(0, 3)]);
  tie(theo, 'following', fans.slice(2, 5));
  tie(mara, 'requests', fans.slice(6, 8));
}
