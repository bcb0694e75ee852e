/*
 * Lets an owner change how a pass looks and is shown, lock it, or resell it. Every route first
 * finds the pass by id and account together, and the plain settings then go through one shared
 * helper. Locking and reselling ask the marketplace first. The upload of pictures is registered by
 * a function of its own, since it has to wait for a file.
 */
import type { RefusableAnswer, SuccessAnswer } from '../../src/api/records/common';
import type { PassBackground, PassCustomization } from '../../src/api/records/passes';
import { CardMarketplaceListingTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { passBackgroundOf, rarities } from '../cards/rarities';
import { Balances } from '../currency/Balances';
import { Lots } from '../marketplace/Lots';
import { Uploads } from '../media/Uploads';
import type { Route } from '../server/Route';
import { visibleText } from '../visibleText';
import type { World } from '../World';
import { levelOf, nameOf, type Pass, type PassSettings, passRecordOf } from './Pass';
import { Passes } from './Passes';
import { resaleOf } from './terms';

const longestNickname = 24;

/** The look of each rarity that the pass has reached. */
const backgroundsOf = (pass: Pass): PassBackground[] =>
  rarities
    .slice(0, levelOf(pass).level)
    .map(({ level, label }) => ({ id: level, key: label, source: passBackgroundOf(level) }));

/** What only a pass's owner may do. */
export function settingsRoutes(route: Route, world: World): void {
  const passes = world.of(Passes);

  // The lookup comes first, so a pass that cannot be found for this account stops the request
  // before anything is written.
  function change(id: string, account: Account, fields: Partial<PassSettings>): SuccessAnswer {
    passes.change(passes.asked(id, account), fields);
    return { success: true };
  }

  route('PUT /userpasses/:id/nickname', ({ params, body, account }): SuccessAnswer => {
    const nickname = visibleText(body<PassSettings>().nickname, longestNickname);
    // An empty name is stored as null, which is how a nickname is removed.
    return change(params.id, account, { nickname: nickname || null });
  });

  // Boolean turns a missing or odd value into true or false, so a request without the field makes
  // the pass public.
  route(
    'PUT /userpasses/:id/private',
    ({ params, body, account }): SuccessAnswer =>
      change(params.id, account, { isPrivate: Boolean(body<PassSettings>().isPrivate) }),
  );

  route(
    'PUT /userpasses/:id/commentavatar',
    ({ params, body, account }): SuccessAnswer =>
      change(params.id, account, {
        commentAvatarEnabled: Boolean(body<PassSettings>().commentAvatarEnabled),
      }),
  );

  route(
    'DELETE /userpasses/:id/entityavatar',
    ({ params, account }): SuccessAnswer => change(params.id, account, { entityAvatar: null }),
  );

  // Clears the picture kept for comments; the one on the card itself has the route above.
  route(
    'DELETE /userpasses/:id/useravatar',
    ({ params, account }): SuccessAnswer => change(params.id, account, { userAvatar: null }),
  );

  route(
    'PUT /userpasses/:id/untouchable',
    ({ params, account }): RefusableAnswer & { untouchable: boolean } => {
      const pass = passes.asked(params.id, account);
      // A card on the marketplace keeps its present state, and the answer repeats it so that the
      // client can put its switch back.
      if (world.of(Lots).isHeld(pass))
        return {
          success: false,
          untouchable: pass.untouchable,
          message: 'That card is on the marketplace.',
        };
      // The request carries no value: each call flips the state, so sending it twice ends where it
      // began.
      const untouchable = !pass.untouchable;
      const message = untouchable ? 'This card and its play cards are untouchable' : 'No longer untouchable';
      return { ...change(params.id, account, { untouchable }), untouchable, message };
    },
  );

  route('GET /userpasses/:id/customization', ({ params, account }): PassCustomization => {
    const pass = passes.asked(params.id, account);
    return {
      pass: passRecordOf(pass, account),
      backgroundInstructions: 'Each rarity that this card reaches unlocks a background.',
      backgroundOptions: backgroundsOf(pass),
    };
  });

  route('PUT /userpasses/:id/customization', ({ params, body, account }): RefusableAnswer => {
    const { backgroundKey } = body<{ backgroundKey: string }>();
    // The client sends a key, and the source is looked up among the unlocked backgrounds, so no
    // other picture can be set this way. At level 3 the first three rarities count, which needs
    // the rarities in ascending order.
    const background = backgroundsOf(passes.asked(params.id, account)).find(
      ({ key }) => key === backgroundKey,
    );
    if (!background) return { success: false, message: 'That background is not unlocked yet.' };
    return change(params.id, account, { backgroundSource: background.source });
  });

  route('PUT /userpasses/:id/resell', ({ params, account }): RefusableAnswer => {
    const pass = passes.asked(params.id, account);
    const listingType = CardMarketplaceListingTypes.UserPassFull;
    // The same check as for a full listing decides here, so whatever bars a sale there, such as an
    // untouchable pass, bars a resale too.
    const message = world.of(Lots).sellerObjection(account, { listingType, pass });
    if (message) return { success: false, message };
    // Once destroyed, the pass is no longer found, so a repeated request gets a 404 instead of a
    // second payment. The object in hand still gives the cost and name for the booking.
    passes.destroy(pass);
    world.of(Balances).book(account, resaleOf(pass), `Resold the ${nameOf(pass.who)} card`);
    return { success: true };
  });
}

export function avatarRoutes(route: Route, world: World): void {
  route(
    'POST /userpasses/:id/entityavatar',
    async ({ params, query, request, account }): Promise<{ avatar: string }> => {
      const passes = world.of(Passes);
      // Looked up before the upload is kept, so no file is stored for a pass that the account
      // cannot change.
      const pass = passes.asked(params.id, account);
      const avatar = await world.of(Uploads).keep(request, 'avatar', 'userpassentity');
      // A comment picture goes to userAvatar, which comments use when the card's own picture is
      // private or not enabled; any other type replaces the card's picture.
      passes.change(pass, query.type === 'comment' ? { userAvatar: avatar } : { entityAvatar: avatar });
      return { avatar };
    },
  );
}
