/*
 * Registers the routes by which a signed-in person sees and changes how they are reached, ends
 * their other sessions and deletes their account. Setting the second factor, adding an address and
 * leaving each take two requests: the first sends a code under a purpose that holds the user's id,
 * and the second spends it before the account changes. Between the two, a new address waits in a
 * map in memory.
 */
import type { RefusableAnswer, SuccessAnswer } from '../../src/api/records/common';
import type { AccountInfo, CredentialAnswer } from '../../src/api/records/users';
import { CountryCodes } from '../../src/constants/CountryCodes';
import { TwoFactorTypes } from '../../src/constants/SharedConstants';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { type Account, factorAddressOf } from './Account';
import { isEmail, isPhoneNumber } from './addresses';
import { Codes, veiled } from './Codes';
import { isPassword } from './passwords';

const wrongCode = { success: false, message: 'That code is wrong or has expired.' };
const noAddress = { success: false, message: 'Add a phone number or email first.' };

/** The account settings: how to reach and recognise a person, and leaving. */
export function accountRoutes(route: Route, world: World): void {
  const { accounts } = world;
  const codes = world.of(Codes);
  // By user id, so a second request replaces the address of the first. Entries have no lifetime of
  // their own: the codes' ten minutes limit them.
  const changes = new Map<string, Partial<Account>>();

  route('GET /useraccount', ({ account }): { accountInfo: AccountInfo } => {
    const { user, email, phoneNumber, phonePrefix, twoFactorType } = account;
    // The session that asks is counted too: three sessions give 2, and a single one gives 0, which
    // reads as "Only this device" below.
    const numOtherDevices = accounts.devicesOf(user.id).length - 1;
    return {
      accountInfo: {
        email,
        phoneNumber,
        phonePrefix,
        tfaType: twoFactorType,
        tfaLabel: twoFactorType ? 'On: you get a code at each sign-in.' : 'Off',
        tfaInstructions: 'Choose where we send the code when you sign in.',
        loggedInDeviceDetails: numOtherDevices
          ? `This device and ${numOtherDevices} more`
          : 'Only this device',
        numOtherDevices,
      },
    };
  });

  route('PUT /userlogoutotherdevices', ({ session, account }): SuccessAnswer => {
    accounts.signOutOthers(account.user.id, session.deviceId);
    return { success: true };
  });

  route('POST /twofactorauthentication', ({ account, body }): { info: CredentialAnswer } => {
    const { tfaType } = body<{ tfaType: TwoFactorTypes | null }>();
    // Turning the factor off sends no type, so the code goes to where the present factor sends its
    // own, or by e-mail if there is none.
    const sentTo = factorAddressOf(account, tfaType ?? account.twoFactorType ?? TwoFactorTypes.Email);
    if (!sentTo) return { info: noAddress };
    codes.send(`twofactor ${account.user.id}`, sentTo);
    return { info: { success: true, confirmCredential: veiled(sentTo) } };
  });

  route('PUT /twofactorauthentication', ({ account, body }): RefusableAnswer => {
    const { tfaAuthCode, tfaType = null } = body<{ tfaAuthCode: string; tfaType: TwoFactorTypes | null }>();
    // It would ask for codes that go nowhere, and keep the owner out.
    if (tfaType && !factorAddressOf(account, tfaType)) return noAddress;
    // After five wrong codes within an hour this throws a 429, even for the right code.
    if (!codes.use(`twofactor ${account.user.id}`, tfaAuthCode)) return wrongCode;
    account.twoFactorType = tfaType;
    return { success: true, message: `Two-factor authentication is ${tfaType ? 'on' : 'off'}` };
  });

  // A new address or number takes two codes: one sent to it, one to where the account is known already.
  route('POST /initializemanageauth', ({ account, body }): CredentialAnswer => {
    const { user, email, phoneNumber } = account;
    const sent = body<{ email: string; phonePrefix: string; phoneNumber: string }>();
    // A known country prefix decides that the number is read; otherwise the e-mail address is.
    const isNumber = CountryCodes.some(({ prefix }) => prefix === sent.phonePrefix);
    const added = (isNumber ? sent.phoneNumber : sent.email) ?? '';
    const known = email ?? phoneNumber;
    if (!known || !(isNumber ? isPhoneNumber : isEmail)(added))
      return { success: false, message: 'Enter where we can reach you.' };
    const prefix = isNumber ? `+${sent.phonePrefix}` : '';
    // With its prefix, 3125550142 is looked up as +13125550142, so the same digits in another
    // country do not count as taken.
    if (accounts.find(prefix + added)) return { success: false, message: 'That is already in use.' };
    changes.set(user.id, isNumber ? { phoneNumber: added, phonePrefix: sent.phonePrefix } : { email: added });
    codes.send(`credential ${user.id}`, added);
    codes.send(`owner ${user.id}`, known);
    return {
      success: true,
      confirmCredential: `${prefix} ${added}`.trim(),
      validateCredential: veiled(known),
    };
  });

  route('PUT /verifymanageauthcredential', ({ account, query }): RefusableAnswer => {
    const { id } = account.user;
    const { code, manageAuthCode } = query;
    const credential = changes.get(id);
    // Both are checked before either is used up: if the second is mistyped, the first still works
    // on the next try.
    const areRight = codes.check(`credential ${id}`, code) && codes.check(`owner ${id}`, manageAuthCode);
    if (!credential || !areRight) return wrongCode;
    codes.use(`credential ${id}`, code);
    codes.use(`owner ${id}`, manageAuthCode);
    changes.delete(id);
    // Only the fields that were asked for are replaced: a new number leaves the e-mail address as
    // it was.
    Object.assign(account, credential);
    return { success: true, message: 'Your account is up to date' };
  });

  route('POST /userdeletionauthcode', ({ account }): SuccessAnswer => {
    const { user, email, phoneNumber } = account;
    codes.send(`deletion ${user.id}`, email ?? phoneNumber ?? '');
    return { success: true };
  });

  route('PUT /userdeleteaccount', async ({ account, body }): Promise<SuccessAnswer> => {
    const { user, passwordHash } = account;
    const { password, deletionAuthCode } = body<{ password: string; deletionAuthCode: string }>();
    // An account without a password hash is refused here too. As this comes before the code, a
    // wrong password does not use the code up.
    const isRight = passwordHash !== null && (await isPassword(password, passwordHash));
    if (!isRight) throw new Refusal(400, 'That password is wrong.');
    if (!codes.use(`deletion ${user.id}`, deletionAuthCode)) throw new Refusal(400, wrongCode.message);
    // Ends all of the person's sessions, the asking one included, as no device is named to be
    // kept.
    accounts.remove(user.id);
    return { success: true };
  });
}
