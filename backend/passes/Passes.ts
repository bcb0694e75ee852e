import { sortBy } from 'es-toolkit';
import type { Id } from '../../src/api/records/common';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { Player, Team } from '../directory/Directory';
import { found } from '../server/found';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import type { Pass, PassSettings } from './Pass';

/** Who made a play or had a game, and in which season. */
interface Makers {
  player: Player;
  team: Team;
  season: number;
}

/** Who holds which pass. `passRecordOf` gives its record. */
export class Passes {
  /** Oldest first. */
  readonly all: Pass[] = [];
  /** Who held which when the backend started, and what it had earned: everybody's made-up past tells of these. */
  atStart: readonly (Pick<Pass, 'owner' | 'earned'> & { pass: Pass })[] = [];
  private readonly world: World;
  private readonly serialNumbers = new Map<string, number>();
  private lastId = 0;

  constructor(world: World) {
    this.world = world;
  }

  of(owner: Account): Pass[] {
    return this.all.filter((pass) => pass.owner === owner);
  }

  /** Everybody's passes of a player or a team. */
  ofEntity(who: Player | Team, season: number): Pass[] {
    return this.all.filter((pass) => pass.who === who && pass.season === season);
  }

  find(owner: Account | undefined, who: Player | Team, season: number): Pass | undefined {
    return this.ofEntity(who, season).find((pass) => pass.owner === owner);
  }

  /** The pass that a request names; with an owner, it must be theirs. */
  asked(id: Id | undefined, owner?: Account): Pass {
    const pass = found(this.all, String(id), 'card');
    if (owner && pass.owner !== owner) throw new Refusal(403, 'That card is not yours.');
    return pass;
  }

  /** The person's passes that bear on a card's moment: its player's and its team's. */
  holding(owner: Account, { player, team, season }: Makers): Pass[] {
    return this.of(owner).filter((pass) => pass.season === season && [player, team].includes(pass.who));
  }

  /** Whether an untouchable pass keeps the person's cards of that moment. */
  keeps(owner: Account, moment: Makers): boolean {
    return this.holding(owner, moment).some(({ untouchable }) => untouchable);
  }

  /** Who calls this has booked the cost. */
  mint(owner: Account, who: Player | Team, season: number, fields: Pick<Pass, 'cost'> & Partial<Pass>): Pass {
    this.refuseSecond(owner, who, season);
    const series = `${who.id} ${season}`;
    const serialNumber = (this.serialNumbers.get(series) ?? 0) + 1;
    this.serialNumbers.set(series, serialNumber);
    this.lastId += 1;
    const pass: Pass = {
      ...{ id: this.lastId, owner, who, sport: who.sport, season, serialNumber },
      ...{ createdAt: new Date().toISOString(), boostPoints: 0, earned: 0 },
      entityType: 'position' in who ? ActivityEntities.Player : ActivityEntities.Team,
      ...firstSettings,
      ...fields,
    };
    this.all.push(pass);
    this.tell(owner);
    return pass;
  }

  change(pass: Pass, fields: Partial<PassSettings & Pick<Pass, 'serialNumber' | 'earned'>>): void {
    Object.assign(pass, fields);
    this.tell(pass.owner);
  }

  /** New cards raise their owner's passes by their ratings. Gives the passes that moved. */
  boost(owner: Account, moments: readonly (Makers & { value: number })[]): Pass[] {
    const moved = new Set<Pass>();
    for (const moment of moments) {
      for (const pass of this.holding(owner, moment)) {
        pass.boostPoints += Math.abs(moment.value);
        moved.add(pass);
      }
    }
    return [...moved];
  }

  /** Its level goes along, the former owner's settings do not. */
  transfer(pass: Pass, to: Account): void {
    this.refuseSecond(to, pass.who, pass.season);
    const from = pass.owner;
    Object.assign(pass, firstSettings, { owner: to });
    this.tell(from);
    this.tell(to);
  }

  destroy(pass: Pass): void {
    this.all.splice(this.all.indexOf(this.asked(pass.id)), 1);
    this.tell(pass.owner);
  }

  private refuseSecond(owner: Account, who: Player | Team, season: number): void {
    if (this.find(owner, who, season)) throw new Refusal(400, 'Nobody can hold the same card twice.');
  }

  /**
   * A person's record lists their passes, the newest season's last: clients take the last nickname of a player.
   * Every device hears of it, also the one that asked.
   */
  private tell(account: Account): void {
    const passes = sortBy(this.of(account), ['season']).map(
      ({ id, entityType, who, sport, nickname, entityAvatar }) => ({
        ...{ id, entityType, sport, nickname, entityAvatar },
        entityId: who.id,
      }),
    );
    this.world.accounts.change({ account }, { passes });
  }
}

const firstSettings: PassSettings = {
  nickname: null,
  entityAvatar: null,
  userAvatar: null,
  isPrivate: false,
  commentAvatarEnabled: false,
  untouchable: false,
  booster: null,
  backgroundSource: null,
};
