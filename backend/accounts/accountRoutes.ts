import type { FastifyInstance } from 'fastify';
import { TwoFactorTypes, UserAuthTypes } from '../../src/constants/SharedConstants';
import { accountOf } from '../server/createRestServer';
import type { World } from '../World';
import { isPassword } from './passwords';
import { veiled } from './signInRoutes';

const wrongCode = { success: false, message: 'That code is wrong or has expired.' };

interface NewCredential {
  type: UserAuthTypes;
  email?: string;
  phonePrefix?: string;
  phoneNumber?: string;
}

/** The account settings: how to reach and recognise a person, and leaving. */
export function accountRoutes(app: FastifyInstance, world: World): void {
  const { accounts, codes } = world;
  const changes = new Map<string, NewCredential>();

  app.get('/useraccount', async (request) => {
    const { user, email, phoneNumber, phonePrefix, twoFactorType } = accountOf(request);
    const numOtherDevices = accounts.devicesOf(user.id).length - 1;
    return {
      accountInfo: {
        email,
        phoneNumber,
        phonePrefix,
        tfaType: twoFactorType,
        tfaLabel: twoFactorType ? 'On: you get a code at each sign-in.' : 'Off',
        tfaInstructions: 'Choose where we send the code when you sign in.',
        loggedInDeviceDetails: `This device and ${numOtherDevices} more`,
        numOtherDevices,
      },
    };
  });

  app.put('/userlogoutotherdevices', async (request) => {
    accounts.signOutOthers(accountOf(request).user.id, request.session?.deviceId);
    return { success: true };
  });

  app.post<{ Body: { tfaType?: TwoFactorTypes | null } }>('/twofactorauthentication', async (request) => {
    const account = accountOf(request);
    const type = request.body.tfaType ?? account.twoFactorType;
    const sentTo = type === TwoFactorTypes.PhoneNumber ? account.phoneNumber : account.email;
    if (!sentTo) return { info: { success: false, message: 'Add a phone number or email first.' } };
    codes.send(`twofactor ${account.user.id}`, sentTo);
    return { info: { success: true, confirmCredential: veiled(sentTo) } };
  });

  app.put<{ Body: { tfaAuthCode?: string; tfaType?: TwoFactorTypes | null } }>(
    '/twofactorauthentication',
    async (request) => {
      const account = accountOf(request);
      if (!codes.use(`twofactor ${account.user.id}`, request.body.tfaAuthCode)) return wrongCode;
      account.twoFactorType = request.body.tfaType ?? null;
      return {
        success: true,
        message: `Two-factor authentication is ${account.twoFactorType ? 'on' : 'off'}`,
      };
    },
  );

  // A new address or number takes two codes: one sent to it, one to where the account is known already.
  app.post<{ Body: NewCredential }>('/initializemanageauth', async (request) => {
    const { user, email, phoneNumber } = accountOf(request);
    const credential = request.body;
    const added = credential.type === UserAuthTypes.Email ? credential.email : credential.phoneNumber;
    const known = email ?? phoneNumber;
    if (!added || !known) return { success: false, message: 'Enter where we can reach you.' };
    if (accounts.find(added)) return { success: false, message: 'That is already in use.' };
    changes.set(user.id, credential);
    codes.send(`credential ${user.id}`, added);
    codes.send(`owner ${user.id}`, known);
    return { success: true, confirmCredential: added, validateCredential: veiled(known) };
  });

  app.put<{ Querystring: { code?: string; manageAuthCode?: string } }>(
    '/verifymanageauthcredential',
    async (request) => {
      const account = accountOf(request);
      const { id } = account.user;
      const { code, manageAuthCode } = request.query;
      const credential = changes.get(id);
      const areRight = codes.check(`credential ${id}`, code) && codes.check(`owner ${id}`, manageAuthCode);
      if (!credential || !areRight) return wrongCode;
      codes.use(`credential ${id}`, code);
      codes.use(`owner ${id}`, manageAuthCode);
      changes.delete(id);
      const { type, ...values } = credential;
      Object.assign(account, values);
      return { success: true, message: 'Your account is up to date' };
    },
  );

  app.post('/userdeletionauthcode', async (request) => {
    const { user, email, phoneNumber } = accountOf(request);
    codes.send(`deletion ${user.id}`, email ?? phoneNumber ?? '');
    return { success: true };
  });

  app.put<{ Body: { password?: string; deletionAuthCode?: string } }>(
    '/userdeleteaccount',
    async (request) => {
      const { user, passwordHash } = accountOf(request);
      const { password = '', deletionAuthCode } = request.body;
      const isRight = passwordHash !== null && (await isPassword(password, passwordHash));
      if (!isRight || !codes.use(`deletion ${user.id}`, deletionAuthCode)) return { success: false };
      accounts.remove(user.id);
      return { success: true };
    },
  );
}
