/*
 * Keeps extra skins for each account and reads or changes a face, which is either a skin's
 * displayInfo or the account's own user record. Callers pass an optional skin id and need not know
 * which of the two they get. Changes to a skin stay in this store, while changes to the profile go
 * through the world's accounts.
 */
import type { Id } from '../../src/api/records/common';
import type { SkinMap, SkinRecord, UserRecord } from '../../src/api/records/users';
import type { Account, Session } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import type { World } from '../World';

type Face = Partial<UserRecord>;

/** Further faces of a person's profile. */
export class Skins extends PerAccount<SkinMap> {
  private readonly world: World;
  /**
   * One counter serves all accounts, so no two skins share an id. The first is 1.
   */
  private lastId = 0;

  constructor(world: World) {
    super(() => ({}));
    this.world = world;
  }

  add(account: Account): SkinRecord {
    const skins = this.of(account);
    this.lastId += 1;
    // The priority is worked out before the new skin is stored, so a person's first skin gets 0
    // and the second 1.
    skins[this.lastId] = {
      id: this.lastId,
      skinId: this.lastId,
      userId: account.user.id,
      isActive: false,
      priority: Object.keys(skins).length,
      displayInfo: { name: account.user.name, following: [], additionalInfo: {} },
    };
    return skins[this.lastId];
  }

  find(account: Account, skinId: Id | undefined): SkinRecord | undefined {
    // A missing id becomes NaN, which equals nothing, so no skin is found and the callers fall
    // back to the profile.
    return Object.values(this.of(account)).find(({ id }) => id === Number(skinId));
  }

  /** The skin that is named, or else the profile itself. */
  face(account: Account, skinId: Id | undefined): Face {
    return this.find(account, skinId)?.displayInfo ?? account.user;
  }

  changeFace<Fields extends Face>(
    session: Session,
    skinId: Id | undefined,
    change: (face: Face) => Fields,
  ): Fields {
    const skin = this.find(session.account, skinId);
    // The callback sees the current face and returns just the fields to replace; the others are
    // kept by the merge below.
    const fields = change(this.face(session.account, skinId));
    if (skin) skin.displayInfo = { ...skin.displayInfo, ...fields };
    else this.world.accounts.change(session, fields);
    return fields;
  }
}
