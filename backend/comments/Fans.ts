import { AllEmojis } from '../../src/constants/Emojis';
import type { Account } from '../accounts/Account';
import type { Game } from '../games/simulator/played';
import { seededGroupsOf } from '../groups/seedGroups';
import { hashOf, type Random } from '../Random';
import type { World } from '../World';
import { Supporters } from './Supporters';

const seedFans = [
  { userName: 'benchmob', name: 'Dev Raman', karma: 8420, flairId: AllEmojis.Fire },
  { userName: 'row_zz', name: 'Callie Brandt', karma: 1930 },
  { userName: 'boxscorebea', name: 'Bea Okafor', karma: 22140, emblemIds: ['verified'] },
  { userName: 'uncle_lou', name: 'Lou Petrakis', karma: 5075, flairId: AllEmojis.Goat },
  { userName: 'nightshiftnico', name: 'Nico Alvarez', karma: 1210 },
  // A player himself: his bio links to this account.
  { userName: 'tapedontlie', name: 'Ivo Tanaka-Hill', karma: 13660, emblemIds: ['champion'] },
  { userName: 'jojo', name: 'Joanna Park', karma: 2480, flairId: AllEmojis.Rocket },
  { userName: 'suffering_since_the_old_arena', name: 'Walt Dombrowski', karma: 3301 },
  { userName: 'kenji.k', name: 'Kenji Kato', karma: 1745 },
  { userName: 'awaydayamy', name: 'Amy Oduya', karma: 6890, emblemIds: ['founder'] },
  { userName: 'zonedefense', name: 'Priya Sundaresh', karma: 4012, flairId: AllEmojis.Brick },
  { userName: 'hottakehal', name: 'Hal Jensen', karma: 1004 },
];

/** The people who do the talking. Nobody can sign in as one of them. */
export class Fans {
  readonly all: readonly Account[];
  private readonly world: World;

  constructor(world: World) {
    this.world = world;
    this.all = seedFans.map((fan) => {
      const { userName } = fan;
      const account = world.accounts.create({ userName });
      const groups = seededGroupsOf(userName);
      Object.assign(account.user, fan, { avatarKey: userName, groups });
      return account;
    });
  }

  /** One of them, who answers somebody else. Two in three take a side in a game, and keep to it. */
  pick(random: Random, game?: Game, answered?: Account): Account {
    const fan = random.pick(this.all.filter((each) => each !== answered));
    const team = game && [game.homeTeam, game.awayTeam].at(hashOf(`${game.id} ${fan.user.id}`) % 3);
    if (team) this.world.of(Supporters).pick(fan, game, team);
    return fan;
  }
}
