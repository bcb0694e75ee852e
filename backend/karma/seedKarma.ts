import { KarmaTypes, UserStatuses } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Fans } from '../comments/Fans';
import type { Match } from '../games/simulator/Match';
import { hashOf, Random } from '../Random';
import { seeded } from '../seeded';
import type { World } from '../World';
import type { KarmaEntry } from './Karma';

const habits = [
  'courtside',
  'bleacher',
  'overtime',
  'halftime',
  'tailgate',
  'rally',
  'upperdeck',
  'sixthman',
];
const names = ['ada', 'bruno', 'cleo', 'dario', 'esme', 'finn', 'gus'];

/** People who fill the boards, and never say a word. */
export class Regulars {
  readonly all: readonly Account[];

  constructor(world: World) {
    const userNames = habits.flatMap((habit) => names.map((name) => `${habit}_${name}`));
    this.all = userNames.map((userName) => {
      const account = world.accounts.create({ userName });
      const karma = 1000 + (hashOf(userName) % 6000);
      Object.assign(account.user, { status: UserStatuses.Verified, avatarKey: userName, karma });
      return account;
    });
  }
}

/** What was earned in a game before anybody asked: much by a few, a little by most. */
export function earlierKarmaIn(world: World, { game }: Match): KarmaEntry[] {
  const random = new Random(hashOf(`karma ${game.id}`));
  const earning = (most: number) => (account: Account) => ({
    account,
    amount: Math.ceil(random.next() ** 2 * most),
    type: KarmaTypes.Comment,
    gameId: game.id,
    createdAt: game.dateTime,
  });
  const members = [seeded.users.mara, seeded.users.theo].flatMap((id) => world.accounts.get(id) ?? []);
  return [
    ...world.of(Fans).all.map(earning(420)),
    ...world.of(Regulars).all.map(earning(150)),
    ...members.map(earning(60)),
  ];
}
