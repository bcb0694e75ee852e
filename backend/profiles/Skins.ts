/*
 * Keeps up to five extra faces per account, each with its own name, pictures and details. `add`
 * creates one from defaults, and `changeFace` edits either a skin or the profile itself: it finds
 * the target, lets a callback work out the changed fields from the current face, and stores them
 * there.
 */
import type { Id } from '../../src/api/records/common';
import type { SkinMap, SkinRecord, UserRecord } from '../../src/api/records/users';
import type { Account, Session } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';

type Face = Partial<UserRecord>;

const mostSkins = 5;

/** Further faces of a person's profile. */
export class Skins extends PerAccount<SkinMap> {
  private readonly world: World;
  /**
   * Counted across all accounts, so no two people's skins share an id.
   */
  private lastId = 0;

  constructor(world: World) {
    super(() => ({}));
    this.world = world;
  }

  /** It takes over the name alone: what it leaves out would show the profile's own. */
  add(account: Account, face?: Face): SkinRecord {
    const skins = this.of(account);
    const priorities = Object.values(skins).map(({ priority = 0 }) => priority);
    if (priorities.length >= mostSkins) throw new Refusal(400, `A profile has at most ${mostSkins} skins.`);
    const blank = {
      avatarKey: null,
      bannerKey: null,
      extraBannerKeys: [],
      flairId: null,
      following: [],
      additionalInfo: {},
    };
    this.lastId += 1;
    // The priority is the highest so far plus one: 0 for a first skin, and 4 after 0, 1 and 3.
    // Using the number of skins instead could repeat a priority after a deletion.
    skins[this.lastId] = {
      id: this.lastId,
      skinId: this.lastId,
      userId: account.user.id,
      isActive: false,
      priority: Math.max(-1, ...priorities) + 1,
      displayInfo: { name: account.user.name, ...blank, ...face },
    };
    return skins[this.lastId];
  }

  /**
   * Searches the account's own skins alone, so the id of another person's skin finds nothing. A
   * missing id becomes NaN, which equals no id.
   */
  find(account: Account, skinId: Id | undefined): SkinRecord | undefined {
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
    // Without this, an edit meant for a deleted skin would land on the profile, since `face` falls
    // back to it.
    if (skinId && !skin) throw new Refusal(400, 'That skin has been deleted.');
    const fields = change(this.face(session.account, skinId));
    // The merge is shallow: a callback that changes `additionalInfo` must return the whole of it.
    if (skin) skin.displayInfo = { ...skin.displayInfo, ...fields };
    else this.world.accounts.change(session, fields);
    return fields;
  }
}
