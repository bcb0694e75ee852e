/*
 * Stores a password as `salt:key`, both in hex, where scrypt derives the key from the normalized
 * password and a random salt. Checking splits that string, derives again with the stored salt and
 * compares the keys.
 */
import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { MinPasswordLength } from '../../src/constants/SharedConstants';
import { Refusal } from '../server/Refusal';
import { textOf } from '../visibleText';

const deriveKey = promisify<string, Buffer, number, Buffer>(scrypt);

/** Keyboards differ in how they write the same letter. */
const derive = (password: string, salt: Buffer) => deriveKey(password.normalize(), salt, 32);

export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${(await derive(password, salt)).toString('hex')}`;
}

export async function isPassword(password: string | undefined, hash: string): Promise<boolean> {
  const [salt = '', key = ''] = hash.split(':');
  // `timingSafeEqual` throws on buffers of unequal length; a hash made by `hashPassword` gives 32
  // bytes on both sides.
  return timingSafeEqual(await derive(textOf(password), Buffer.from(salt, 'hex')), Buffer.from(key, 'hex'));
}

export async function hashNewPassword(password: string | undefined): Promise<string> {
  if (textOf(password).length < MinPasswordLength) {
    throw new Refusal(400, `A password needs at least ${MinPasswordLength} characters.`);
  }
  return hashPassword(textOf(password));
}
