/*
 * Keeps each account's squads in memory and checks a wish before it touches any of them. Creating
 * and updating go through the same check, which turns the ids sent into player objects from the
 * directory, so a stored squad holds players and not ids. Routes first fetch a squad with `asked`,
 * which searches the caller's own list alone, and then change it.
 */
import { uniq } from 'es-toolkit';
import type { Id } from '../../src/api/records/common';
import type { SquadRecord } from '../../src/api/records/stats';
import type { SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import type { Player } from '../directory/Directory';
import { listOf } from '../listOf';
import { found } from '../server/found';
import { Refusal } from '../server/Refusal';
import { visibleText } from '../visibleText';
import type { World } from '../World';

interface Squad extends SquadRecord {
  players: Player[];
}

export interface SquadWish {
  name?: string;
  playerIds?: Id[];
}

/** Each person's named lists of players, the newest first. */
export class Squads {
  private readonly world: World;
  private readonly byAccount = new PerAccount<Squad[]>(() => []);
  /**
   * One counter serves all accounts, and a deleted squad's id is not given out again.
   */
  private nextId = 1;

  constructor(world: World) {
    this.world = world;
  }

  of(account: Account): readonly Squad[] {
    return this.byAccount.of(account);
  }

  /** Somebody else's is not found. */
  asked(account: Account, squadId: string): Squad {
    return found(this.of(account), squadId, 'squad');
  }

  create(account: Account, sport: SportTypes | undefined, wish: SquadWish): Squad {
    if (!sport) throw new Refusal(400, 'A squad needs a sport.');
    // The check comes first in the literal, so a refused wish uses up no id.
    const squad = { ...this.checked(sport, wish), id: this.nextId++, sport };
    this.byAccount.of(account).unshift(squad);
    return squad;
  }

  update(squad: Squad, wish: SquadWish): Squad {
    // The squad is changed in place, so the account's list shows it at once. A refused wish throws
    // before anything is assigned, and the sport stays as it was.
    return Object.assign(squad, this.checked(squad.sport, wish));
  }

  delete(account: Account, squadId: string): void {
    const squads = this.byAccount.of(account);
    squads.splice(squads.indexOf(this.asked(account, squadId)), 1);
  }

  private checked(sport: SportTypes, wish: SquadWish) {
    const name = visibleText(wish.name);
    const playerIds = listOf(wish.playerIds);
    if (!name || playerIds.length === 0) throw new Refusal(400, 'A squad needs a name and a player.');
    // Ids become numbers before doubles are dropped, so 7, "7" and 9 give two players.
    const players = uniq(playerIds.map(Number)).map((id) => {
      const player = this.world.directory.players.get(id);
      // An unknown id has no sport to compare, so it is refused just like a player of another
      // sport.
      if (player?.sport !== sport) throw new Refusal(400, `There is no ${sport} player ${id}.`);
      return player;
    });
    return { name, players };
  }
}
